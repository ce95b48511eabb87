import type { Row } from '#game/common/kit/story';

export const episode3: Row[] = [];
