import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const words: Row[] = [beat(1100), think(1210, '这是一个结局。'), beat(1219), beat(1220, 'end card')];
