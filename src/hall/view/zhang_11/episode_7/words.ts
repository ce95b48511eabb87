import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const episode7: Row[] = [beat(100), think(101, '这是Halden的路。'), beat(579), beat(580)];
