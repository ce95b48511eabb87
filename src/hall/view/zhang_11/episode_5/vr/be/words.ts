import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const words: Row[] = [beat(100), think(230, '这是一个结局。'), beat(239), beat(240, 'end card')];
