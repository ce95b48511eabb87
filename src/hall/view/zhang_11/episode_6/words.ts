import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const episode6: Row[] = [beat(100), think(101, '这是Varen的路。'), beat(569), beat(570)];
