import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const words: Row[] = [beat(1500), think(1639, '这是一个结局。'), beat(1649), beat(1650, 'end card')];
