import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const episode8: Row[] = [beat(100), think(101, '这是Teoric的路。'), beat(629), beat(630)];
