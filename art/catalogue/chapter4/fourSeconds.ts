/** Episode 1: four seconds of a recording, and a drawer that stays shut. */
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { inFolder, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { monitor } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';

/**
 * Both pictures flood this whole area first and then run their broad shapes past it: the desk edge
 * and the drawer fronts' ledge go from x -20 to 770, so their ends and outlines fall outside the
 * 750 that is seen. Later entries in a stack are painted over earlier ones, which is why the hand
 * closes both lists.
 */
const [WIDTH, HEIGHT] = [750, 1624];

/** Her hero, who does not move. */
const paused = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#0c0e2a', '#1c1e4a'),
    at(
      -120,
      190,
      monitor(
        1000,
        620,
        stack(
          battlefield(1000, 620, person('varen', { wearing: 'game', height: 260, at: [-66, 50] }), ''),
          '<path d="M0 0H1000V620H0z" fill="#10103a" fill-opacity=".2"/>',
          '<path d="M580 36H616V136H580z M644 36H680V136H644z" fill="#ffffff"/>',
        ),
      ),
    ),
    '<path d="M-20 900H770V1640H-20z" fill="#24264e"/><path d="M-20 900H770V912H-20z" fill="#7fb0ff"/>',
    closeHand('teoric', {
      wearing: 'club',
      hold: 'point',
      wrist: [560, 790],
      angle: -122,
      arm: 58,
      long: 240,
      light: 'screen',
    }),
  );

/** His hand lies on it. It has the number of the machine whose recording nobody has found. */
const drawer = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#1a1c44', '#2a2c5c'),
    glow(375, 120, 520, '#7fc4ff', 0.5),
    at(90, -290, monitor(570, 440, battlefield(570, 440, '', ''))),
    surface(path('-20,330! 770,330! 770,1700! -20,1700!'), dyed('#46508a'), { depth: 10 }),
    `<path d="M-20 270H770V340H-20z" fill="#6a78b4" ${pen(7)}/><path d="M-20 274H770V286H-20z" fill="#9fd4ff"/>`,
    [400, 900].map(y => `<path d="M60 ${y}H690V${y + 450}H60z" fill="#56629e" ${pen(8)}/>`).join(''),
    `<path d="M250 560Q250 620 375 620Q500 620 500 560" fill="none" ${pen(34)}/><path d="M250 560Q250 620 375 620Q500 620 500 560" fill="none" stroke="#c4d4f0" stroke-width="20"/>`,
    at(
      160,
      500,
      `<path d="M-50 -50H50V50H-50z" fill="#fff4d0" ${pen(5)}/>${words('5', 0, 30, 84, '#3a3a6c')}`,
      1,
      -6,
    ),
    closeHand('teoric', {
      wearing: 'club',
      hold: 'rest',
      wrist: [590, 420],
      angle: 146,
      arm: -42,
      long: 290,
      light: 'screen',
    }),
  );

/**
 * The functions are handed over uncalled. In paused the tint comes before the two bars, so the
 * bars stay pure white; they are 36 wide with a gap of 28, centred on x 630 of the screen. In
 * drawer the fronts start at y 400 and 900 and are 450 tall, so the first ends at 850 and a gap of
 * 50 shows. The handle and the numbered label belong to the upper one, and the hand at y 420 is
 * painted over it.
 */
export const fourSeconds = inFolder('pack/chapter4/bg_1/fourSeconds', {
  paused: whole(paused),
  drawer: whole(drawer),
});
