/** Episode 2, the last wave: she looks to her left, where thirty thousand people see nobody. */
import { focusLines } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';
import { lamp } from './match';
import { scenes } from './scenes';

const [WIDTH, HEIGHT] = [750, 1624];
const screen = { rim: '#a8e8ff', air: '#5a80ff', strength: 0.22 };
const fire = { rim: '#ffe0a0', air: '#ff8a4a', strength: 0.3 };

const booth = (): Drawing =>
  distant(scenes['pack/chapter6/bg_2/screen5.png']?.draw() ?? '', 7) + dim(WIDTH, HEIGHT, 0.25, '#101440');

/** Somebody left it on her table, on a day when it rained. */
const headset = (): Drawing => {
  const band = 'M76 24Q104 -150 -6 -219';
  return `<path d="${band}" fill="none" stroke="#1c2450" stroke-width="30"/><path d="${band}" fill="none" stroke="#e8f0ff" stroke-width="19"/><ellipse cx="76" cy="48" rx="36" ry="52" fill="#3f7fd8" ${pen(6)}/><path d="M62 20q-12 26 0 54" fill="none" stroke="#a8d0ff" stroke-width="6" stroke-linecap="round"/>`;
};

interface Moment {
  hers?: Partial<Expression>;
  /** He is there for her, with as much light as he has. */
  his?: Partial<Expression>;
  left?: number;
}

const him = (mood: Partial<Expression>, left: number): Drawing =>
  stack(
    glow(170, 440, 330, '#ff9a4a', 0.7 * left),
    `<g opacity="${0.5 + left * 0.4}">${closeUp('varen', {
      at: [176, 420],
      head: 370,
      facing: 'right',
      look: { yaw: -34, pitch: -6, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.85, smile: 0.4, frown: -0.4, brow: 0.2, lean: 0, ...mood },
      light: fire,
    })}</g>`,
    at(116, 1450, lamp(1.5, left)),
    inside(
      'M0 960H750V1624H0z',
      closeHand('varen', { hold: 'fist', wrist: [112, 1176], angle: 88, long: 130, light: fire }),
    ),
  );

const atHerSide = ({ hers, his, left = 1 }: Moment = {}): Drawing =>
  stack(
    booth(),
    his ? him(his, left) : '',
    closeUp('lira', {
      wearing: 'team',
      at: [560, 490],
      head: 370,
      seen: 'back',
      look: { yaw: 60, pitch: 0 },
      mood: { open: 0.95, smile: 0, lean: 0, gaze: [-0.9, -0.1], frown: -0.2, ...hers },
      light: screen,
    }),
    at(560, 490, headset()),
  );

/** It came in the second minute, and has been cold since the fourth. */
export const lunch = (): Drawing =>
  stack(
    surface(path('-210,-96! 196,-110! 226,110! -226,126!'), dyed('#f4f0fa'), { depth: 14 }),
    '<path d="M-186 -76L6 -82L4 96L-200 102z" fill="#fffdf6"/><path d="M26 -84L176 -88L186 4L26 10z" fill="#7ab85a"/><path d="M26 30L190 24L200 90L26 96z" fill="#c8643a"/>',
    '<circle cx="-98" cy="10" r="58" fill="#ffffff" stroke="#e0d8e8" stroke-width="5"/><circle cx="-92" cy="6" r="25" fill="#ffb82a"/><circle cx="-100" cy="-2" r="7" fill="#fff0b0"/>',
    '<path d="M-250 74L260 -40M-246 96L266 -14" stroke="#a8643a" stroke-width="11" stroke-linecap="round"/>',
  );

/** The only one of thirty thousand who misses it. */
const blink = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#fff0b8', '#ff9a4a'),
    focusLines(WIDTH, 1200, [375, 480], '#ffffff', 0.95),
    closeUp('kexa', {
      at: [375, 480],
      head: 560,
      look: { yaw: 10, pitch: 4, tilt: -8 },
      mood: {
        open: 0,
        squint: 0.9,
        frown: 0.6,
        brow: -0.1,
        smile: -0.2,
        gape: 1,
        wide: 1.2,
        teeth: 1,
        lean: 0,
        blush: 0.6,
      },
      light: { rim: '#ffffff', air: '#ffb060', strength: 0.4 },
      bottom: 1300,
    }),
    `<path d="M0 1150H750V1624H0z" fill="#7a2fb8"/><path d="M0 1150H750v22H0z" fill="#f4f0ff"/>`,
    at(385, 1330, lunch(), 1, 3),
  );

const seen: Partial<Expression> = { smile: 0.7, open: 0.85, blush: 0.5 };
const whole = (moment?: Moment) => picture(WIDTH, HEIGHT, () => atHerSide(moment));
const file = (name: string): string => `pack/chapter6/bg_2/left/${name}.png`;
/** Where he stands, and her face. */
const left = [0, 90, 440, 1480] as const;
const herFace = [400, 400, 210, 270] as const;

export const atHerLeft: Catalogue = {
  [file('alone')]: whole(),
  [file('him')]: patch(whole({ his: {} }), ...left),
  [file('seen')]: patch(whole({ his: {}, hers: seen }), ...herFace),
  [file('fights')]: patch(
    whole({
      his: { frown: 0.7, open: 0.95, smile: 0.7, lean: 0.8, brow: -0.1 },
      hers: { frown: 0.8, open: 0.9, brow: -0.1, smile: 0.3 },
    }),
    70,
    270,
    540,
    400,
  ),
  // He has no other light for the way home.
  [file('spent')]: patch(whole({ his: { smile: 0.9, open: 0.62, frown: -0.9 }, left: 0.3 }), ...left),
  [file('blink')]: picture(WIDTH, HEIGHT, blink),
};
