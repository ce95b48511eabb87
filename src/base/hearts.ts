/** How close the reader has come to each of the three, in hearts. The endings are picked by the same measure. */
import { type Affection, records } from './records';

/** The affection at which the first, second, third and fourth heart begin. */
const STEPS: Record<keyof Affection, readonly number[]> = {
  vr: [1, 7, 13, 19],
  hd: [1, 4, 6, 8],
  tqr: [1, 7, 13, 19],
};

/** 0 to 4. */
export function heartsOf(lead: keyof Affection): number {
  // A damaged choice counts nothing, and the others stay.
  const affection = records.affection.list.reduce((sum, choice) => sum + (Number(choice[lead]) || 0), 0);
  return STEPS[lead].filter(step => affection >= step).length;
}
