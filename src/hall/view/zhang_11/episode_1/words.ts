import { think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const episode1: Row[] = [beat(100), think(101, '这是第一集。'), beat(389), beat(390)];
