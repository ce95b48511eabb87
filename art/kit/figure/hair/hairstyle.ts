/** What a cut consists of: what hangs behind the head and what falls over the forehead. */
import { oval, symmetric } from '#art/kit/figure/draw';
import type { HairMass, Lock } from './hair';

export interface Hairstyle {
  back: HairMass;
  front: HairMass;
  /** Falls over the shoulder, in front of the body and behind the chin. */
  tail?: HairMass;
}

/** The short hair in the nape. */
export const nape = symmetric('0 -140, 80 -140, 112 -80, 110 -10, 106 50, 84 96, 40 100, 20 100, 0 100');

export const both = (locks: Lock[]): Lock[] =>
  locks.flatMap(([a, b, c, d, e, f, g, h, width]): Lock[] => [
    [-a, b, -c, d, -e, f, -g, h, width],
    [a, b, c, d, e, f, g, h, width],
  ]);

/** The dome of the hair down to the temples, open over the face up to the hairline. */
export const dome = (top: number, wide: number, hairline = 112): string =>
  symmetric(
    `0 ${-top}, ${wide * 0.62} ${-top}, ${wide} ${-top * 0.68}, ${wide} -44, ${wide} -20, ${wide - 4} 10, ${wide - 14} 30, ${wide - 22} 10, 100 -20, 96 -50, ${196 - hairline} ${8 - hairline}, 42 ${-hairline}, 0 ${-hairline}`,
  );

/** The same cut seen from behind: from the crown the strands fall to all sides. */
export const fromBehind = ({ back, front }: Hairstyle): HairMass => {
  const long = Math.max(...back.locks.map(([, , , , , , , tipY]) => tipY)) > 280;
  const low = long ? 250 : 104;
  return {
    caps: [...(back.caps ?? []), oval(0, -34, 122, 150)],
    locks: [
      ...back.locks,
      ...front.locks.filter(([, , , , , , tipX]) => Math.abs(tipX) > 132),
      ...[-96, 92, -66, 62, -34, 32, 0].map((x, i): Lock => {
        const tip = low + 26 - Math.abs(x) * 0.3 + (i % 2) * 12;
        return [x * 0.2, -128, x * 0.95, -104, x * 1.16, low * 0.4, x * 1.02, tip, 52];
      }),
    ],
    ring: front.ring,
  };
};
