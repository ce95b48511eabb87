/** The comic of episode 3: by the window, before it gets light. */
import { focusLines } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { shot, strip } from '#art/kit/panel';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { clock } from '#art/kit/things/decoration';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const file = (name: string): string => `pack/chapter6/bg_3/${name}.png`;
const room = scenery('dormitory', 'night');
const modern = { wearing: 'modern' } as const;
const moonlit = { rim: '#cfe0ff', air: '#2c3a9c', strength: 0.35 } as const;

const dark = (width: number, height: number, spot: readonly [number, number], zoom: number): Drawing =>
  stack(room(width, height, spot, zoom), dim(width, height, 0.42, '#141c5a'));

const wallClock = (): Drawing => at(350, 180, clock(4, 50), 9);

/** She has him by the coat. */
const holdingOn = varied('cheek', {
  his: {
    mood: { open: 0.75, brow: 0.5, frown: -0.9, smile: 0.5, lean: 0 },
    act: { lean: [0, 8, 14], left: ['1.46,5.42,0.45', 'cheek', '0,-1,0.7', '0.75,0.62,-0.1', '0.1,0,-1'] },
  },
  hers: {
    mood: { open: 1.05, brow: 0.5, frown: -1, smile: -0.2, blush: 0.3, tears: 1 },
    act: { left: ['@0.52,4.9,0.2', 'clasp', '0,-1,0.6', '1,0.1,0'], look: [0, 14, 0] },
  },
  order: 'his hers his.left hers.left',
});

/** The same moment twice: with him, and with nothing in her hand. */
const twoByTheWindow = (isThere: boolean): Drawing =>
  shot(
    0,
    1420,
    stack(
      dark(700, 1420, [1353, 760], 1.5),
      glow(350, 620, 520, '#bfd4ff', 0.6),
      isThere ? glow(470, 760, 420, '#ffb45a', 0.6) : '',
      together(
        { ...holdingOn, order: isThere ? holdingOn.order : 'hers' },
        {
          who: ['varen', 'lira'],
          wearing: ['modern', 'pyjamas'],
          at: [476, 1700],
          height: 1240,
          bottom: 1420,
          light: moonlit,
        },
      ),
      isThere ? '' : sparkle(700, 1420, 46, ['#ffcf70', '#ff9a5a'], 8, 20),
    ),
  );

export const byTheWindow: Catalogue = {
  [file('mainbg1')]: view(750, 1624, () => dark(750, 1624, [1353, 812], 1)),
  [file('pop09')]: picture(56, 54, () => at(28, 27, soundWord('嗒', 38, { rim: '#3a2c88' }))),
  // He is as large as ever, and that is why he has to go.
  [file('long1')]: strip(700, 2001, () => [
    shot(40, 360, stack(flood(700, 400, '#2c3478', '#141a4a'), wallClock()), { bottom: [0, 30] }),
    shot(
      450,
      640,
      stack(
        dark(700, 680, [1353, 640], 1.9),
        glow(430, 260, 380, '#bfd4ff', 0.7),
        closeUp('varen', {
          ...modern,
          mood: { open: 0.7, brow: 0.4, smile: 0.3 },
          look: { yaw: 26 },
          eyes: 'ahead',
          at: [480, 330],
          head: 390,
          light: moonlit,
        }),
      ),
      { top: [0, 30], bottom: [30, 0] },
    ),
    shot(
      1140,
      420,
      stack(
        flood(700, 460, '#3a4aa8', '#8f7fc8', 20),
        closeUp('lira', {
          wearing: 'pyjamas',
          mood: { open: 1, frown: 0.4, brow: -0.1, smile: -0.2 },
          look: { yaw: -14, pitch: 8 },
          at: [150, 250],
          head: 320,
          light: moonlit,
        }),
      ),
      { top: [30, 0] },
    ),
    `<path d="M6 1601H696V1994H6z" fill="#1a1c50" ${pen(8)}/>`,
  ]),
  // His hand comes for her eyes; she keeps them open.
  [file('bg1_2')]: picture(900, 390, () =>
    stack(
      flood(900, 390, '#5a4aa8', '#ffb08a', 60),
      closeHand('varen', {
        ...modern,
        hold: 'cover',
        wrist: [60, 330],
        angle: -20,
        long: 260,
        light: moonlit,
      }),
    ),
  ),
  [file('bg1_1')]: picture(690, 388, () =>
    closeUp('lira', {
      wearing: 'pyjamas',
      mood: { open: 1.2, brow: 0.2, frown: 0.2, smile: 0 },
      look: { yaw: 22 },
      eyes: 'ahead',
      at: [520, 170],
      head: 420,
      light: moonlit,
    }),
  ),
  [file('long2')]: strip(700, 1629, () => [
    shot(
      60,
      690,
      stack(
        flood(700, 720, '#1c2468', '#6a4aa8', 20),
        glow(360, 340, 420, '#ffb45a', 0.4),
        closeUp('varen', {
          ...modern,
          mood: { open: 0.8, brow: 0.6, frown: -0.8, smile: 0.1 },
          look: { yaw: 2 },
          at: [390, 380],
          head: 520,
          light: moonlit,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      800,
      800,
      stack(
        dark(700, 840, [1100, 900], 1.5),
        focusLines(700, 840, [330, 500], '#8fa8ff', 0.9),
        together('wrist', {
          who: ['varen', 'lira'],
          wearing: ['modern', 'pyjamas'],
          moods: ['surprised', 'angry'],
          at: [470, 800],
          height: 610,
          light: moonlit,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('long3')]: picture(700, 1440, () => twoByTheWindow(true)),
  [file('long3_1')]: picture(700, 1440, () => twoByTheWindow(false)),
};
