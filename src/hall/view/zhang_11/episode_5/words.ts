import type { Row } from '#game/common/kit/story';
import { words as haldenBe } from './hd/be/words';
import { words as haldenHe } from './hd/he/words';
import { words as haldenTe } from './hd/te/words';
import { words as teoricBe } from './trq/be/words';
import { words as teoricHe } from './trq/he/words';
import { words as teoricTe } from './trq/te/words';
import { words as varenBe } from './vr/be/words';
import { words as varenHe } from './vr/he/words';
import { words as varenTe } from './vr/te/words';

/** The endings, one after the other. A reader sees one of them. */
export const episode5: Row[] = [
  ...varenBe,
  ...varenHe,
  ...varenTe,
  ...haldenBe,
  ...haldenHe,
  ...haldenTe,
  ...teoricBe,
  ...teoricHe,
  ...teoricTe,
];
