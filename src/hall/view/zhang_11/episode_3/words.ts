import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const episode3: Row[] = [beat(100), think(101, '这是第三集。'), beat(132), beat(133), beat(172)];
