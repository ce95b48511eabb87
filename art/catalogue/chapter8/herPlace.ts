/** Episode 1: breakfast comes to her desk, and at half past nine nobody sits there. */
import { behind, HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { chairBack, keyboard } from '#art/kit/things/desk';
import { steam } from '#art/kit/things/kitchen';
import type { Drawing } from '#art/picture';

const bun = (x: number, y: number, size: number): Drawing =>
  at(
    x,
    y,
    `<path d="M-84 40Q-92 -46 0 -58Q92 -46 84 40Q0 70 -84 40z" fill="#fff6e8" ${pen(5)}/><path d="M0 -56Q-16 -40 -46 -30M0 -56Q-6 -34 -14 -18M0 -56Q10 -34 20 -18M0 -56Q18 -42 50 -30" fill="none" stroke="#d8b898" stroke-width="5" stroke-linecap="round"/>`,
    size,
  );

export const bag = (rim: string): Drawing =>
  stack(
    surface(path('-150,-150! 150,-160! 166,150! -160,150!'), dyed('#a8784a'), { depth: 10 }),
    bun(-62, -150, 0.86),
    bun(70, -140, 0.9),
    surface(path(`-156,-100! ${rim} 160,-112! 172,160! -168,160!`), dyed('#d8a870'), { depth: 14 }),
    '<path d="M-124 -60L-100 140M112 -70L126 130M-40 10L20 34M50 70L10 120" fill="none" stroke="#a87848" stroke-width="5" stroke-opacity=".6"/>',
  );
/** She has bitten off a piece of the bag, too. */
export const BITTEN = '-60,-108! -44,-70 -16,-58 8,-74 18,-108!';

const desk = (beyond: Drawing, breakfast: Drawing): Drawing =>
  stack(
    behind('newTrainingRoom', 7, { time: 'day', at: [1180, 700], zoom: 1.5 }),
    beyond,
    at(0, 640, flood(WIDTH, HEIGHT - 640, '#dfe8f6', '#93a6cc')),
    `<path d="M0 640H${WIDTH}" ${pen(8, '#7fb8e8')}/>`,
    distant('<ellipse cx="250" cy="738" rx="200" ry="22" fill="#2a3a6c" fill-opacity=".5"/>', 7),
    at(230, 590, breakfast, 0.94),
    at(375, 1260, keyboard(330, 290, 190, true)),
  );

/** At half past six he puts it there without a word. */
const brings = (): Drawing =>
  stack(
    desk('', stack(at(0, -190, steam(200, 200, 0.8)), bag('0,-104!'))),
    closeHand('teoric', {
      wearing: 'club',
      hold: 'grip',
      wrist: [456, 462],
      angle: 150,
      arm: -24,
      long: 210,
      light: 'lamp',
    }),
  );

const waits = (): Drawing =>
  desk(distant(at(520, 420, chairBack('#8fd8ff', '#e0e6f2'), 0.8), 3), bag(BITTEN));

export const herPlace = inFolder('pack/chapter8/bg_1/breakfast', {
  brings: whole(brings),
  waits: whole(waits),
});
