import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const episode2: Row[] = [beat(100), think(101, '这是第二集。'), beat(379), beat(380)];
