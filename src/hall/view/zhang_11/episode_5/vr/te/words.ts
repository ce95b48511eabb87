import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const words: Row[] = [beat(500), think(658, '这是一个结局。'), beat(669), beat(670, 'end card')];
