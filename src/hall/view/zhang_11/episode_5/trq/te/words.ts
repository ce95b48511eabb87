import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const words: Row[] = [beat(1700), think(1749, '这是一个结局。'), beat(1759), beat(1760, 'end card')];
