/** The two of them, fourteen years ago: she is six, he is ten. */
import type { Ask } from '#art/kit/people/person';
import { little } from '#art/kit/people/shots';
import type { Drawing } from '#art/picture';

const looks = {
  lira: { years: 6, wearing: 'dress' },
  halden: { years: 9, wearing: 'private' },
} as const;

/** Children have large heads on small bodies. */
export const child = (who: keyof typeof looks, ask: Ask): Drawing =>
  little(who, { ...looks[who], big: 1.35, ...ask });
