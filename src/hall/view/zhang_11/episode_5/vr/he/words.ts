import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const words: Row[] = [beat(300), think(394, '这是一个结局。'), beat(419), beat(420, 'end card')];
