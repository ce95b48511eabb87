import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const words: Row[] = [beat(900), think(1004, '这是一个结局。'), beat(1019), beat(1020, 'end card')];
