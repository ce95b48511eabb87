/** Chance that comes out the same on every machine: each sound seeds its own by name. */

export type Random = () => number;

export function randomFor(name: string): Random {
  let seed = 2166136261;
  for (const letter of name) seed = Math.imul(seed ^ (letter.codePointAt(0) ?? 0), 16777619);
  return () => {
    seed = (seed + 0x6d2b79f5) | 0;
    let mixed = Math.imul(seed ^ (seed >>> 15), 1 | seed);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

/** Somewhere around 1, at most `share` away from it. */
export const around = (random: Random, share: number): number => 1 + (random() * 2 - 1) * share;
