/** The tree under which two children once shared a summer: a crape myrtle, green and in blossom from June on. */
import { dice } from '#art/kit/light';
import { foliage } from '#art/kit/outdoors/street';
import { at, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

export const PINKS = ['#ffd0dc', '#ff9ab8', '#fff0f4'];

const flower = (x: number, y: number, size: number, colour: string): Drawing =>
  `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${size.toFixed(2)})" fill="${colour}"><circle cy="-9" r="8"/><circle cx="9" cy="-3" r="8"/><circle cx="6" cy="8" r="8"/><circle cx="-6" cy="8" r="8"/><circle cx="-9" cy="-3" r="8"/><circle r="5" fill="#ffd24a"/></g>`;

/** A crown round 0, 0, `width` by `height`, full of flowers. */
export const crown = (width: number, height: number, seed: number): Drawing => {
  const roll = dice(seed + 40);
  const count = Math.round((width * height) / 5200);
  return stack(
    foliage(width, height, '#7aa86c', seed),
    Array.from({ length: 9 }, (_, i) => {
      const way = i * 2.4;
      const far = Math.sqrt(i / 9) * 0.4;
      return at(
        Math.cos(way) * far * width,
        Math.sin(way) * far * height - height * 0.04,
        foliage(width * 0.34, height * 0.3, '#f79ab8', seed + i),
      );
    }).join(''),
    Array.from({ length: count }, (_, i) => {
      const way = roll() * 6.283;
      const far = Math.sqrt(roll()) * 0.42;
      return flower(
        Math.cos(way) * far * width,
        Math.sin(way) * far * height,
        0.7 + roll() * 0.7,
        PINKS[i % 3] as string,
      );
    }).join(''),
  );
};

/** Stands on 0, 0 and is about 900 high. */
export const blossomTree = (seed: number): Drawing =>
  stack(
    `<path d="M-40 0Q-20 -200 -36 -340Q-120 -420 -170 -500L-140 -520Q-80 -450 -20 -410Q-10 -480 -20 -560H16Q12 -470 26 -400Q90 -450 140 -530L168 -506Q120 -410 34 -330Q20 -180 46 0z" fill="#8a5a58" ${pen(6, '#5a3444')}/>`,
    at(-150, -560, crown(420, 330, seed)),
    at(160, -590, crown(420, 320, seed + 1)),
    at(0, -720, crown(520, 360, seed + 2)),
  );
