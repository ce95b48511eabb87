import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const episode4: Row[] = [beat(100), think(101, '这是第四集。'), beat(148), beat(149)];
