import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const words: Row[] = [beat(1300), think(1423, '这是一个结局。'), beat(1429), beat(1430, 'end card')];
