/** The sound cues of the chapters (1 to 11) and of the side stories. The first table is also the common one. */
import { audio, SoundInfo } from './SoundInfo';

function chapter(number: number): typeof SoundInfo {
  abstract class Cues extends SoundInfo {}
  return audio.give(`SoundInfo${number}`, Cues);
}

export class SoundInfo1 extends chapter(1) {}
export class SoundInfo2 extends chapter(2) {}
export class SoundInfo3 extends chapter(3) {}
export class SoundInfo4 extends chapter(4) {}
export class SoundInfo5 extends chapter(5) {}
export class SoundInfo6 extends chapter(6) {}
export class SoundInfo7 extends chapter(7) {}
export class SoundInfo8 extends chapter(8) {}
export class SoundInfo9 extends chapter(9) {}
export class SoundInfo10 extends chapter(10) {}
export class SoundInfo11 extends chapter(11) {}
export class SoundInfo12 extends chapter(12) {}
export class SoundInfo13 extends chapter(13) {}
export class SoundInfo14 extends chapter(14) {}
export class SoundInfo15 extends chapter(15) {}
export class SoundInfo16 extends chapter(16) {}
export class SoundInfo17 extends chapter(17) {}
export class SoundInfo18 extends chapter(18) {}
export class SoundInfo19 extends chapter(19) {}
export class SoundInfo20 extends chapter(20) {}
