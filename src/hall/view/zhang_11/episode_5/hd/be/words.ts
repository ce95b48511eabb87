import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const words: Row[] = [beat(700), think(832, '这是一个结局。'), beat(849), beat(850, 'end card')];
