/** Episode 3, after midnight: he sits on her windowsill, until there is nothing but the curtain; and then he is small. */
import { ember, flurry } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { people } from '#art/kit/people/cast/cast';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, little } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, patch, picture, view } from '#art/picture';
import { nearer } from '../album/story/backdrop';

const [WIDTH, HEIGHT] = [750, 1624];

const lamp = { rim: '#ffd8a0', air: '#a04a78', strength: 0.3 };

const sill = (): Drawing =>
  place('dormitory', { width: WIDTH, height: HEIGHT, time: 'night', at: [1540, 742], zoom: 2 });

const him = (mood: Partial<Expression> = {}): Drawing =>
  lit(
    person('varen', {
      wearing: 'modern',
      stance: 'knees',
      furniture: false,
      from: 58,
      at: [582, 1215],
      height: 1950,
      look: { yaw: 14, pitch: -8, tilt: -6 },
      mood: { smile: 0.3, open: 0.75, frown: -0.6, brow: 0.3, lean: 0, ...mood },
    }),
    { rim: '#4a3c68', air: '#7a3c8c', strength: 0.36, left: true },
    1,
  );

/** He looks out over the edge, and holds on to it. */
const inPocket = (mood: Partial<Expression>): Drawing => {
  const { skin, line } = people.varen.face.complexion;
  const finger = (x: number, turn: number): Drawing =>
    at(
      x,
      0,
      `<path d="M-8 -14q8 -9 16 0v26q-8 11 -16 0z" fill="${skin}" stroke="${line}" stroke-width="2.4"/>`,
      1,
      turn,
    );
  return stack(
    inside(
      'M-200 -300H200V92H-200z',
      closeUp('varen', {
        wearing: 'modern',
        at: [0, 0],
        head: 200,
        look: { yaw: 16, pitch: 16, tilt: -8 },
        eyes: 'ahead',
        mood: { open: 0.95, brow: 0.6, frown: -0.5, smile: 0.3, lean: 0, blush: 0.5, ...mood },
        bottom: 200,
      }),
    ),
    surface(path('-124,84! 0,96 122,72! 130,250 96,300 -70,314 -118,270'), dyed('#f8b83a'), {
      depth: 14,
      more: '<path d="M-122 116Q0 130 124 104M-106 126Q-106 280 -62 298Q30 304 88 284Q114 240 112 112" fill="none" stroke="#a8601c" stroke-width="4" stroke-dasharray="13 8"/>',
    }),
    at(
      0,
      96,
      [-92, -74, -56].map((x, i) => finger(x, i * 3 - 4)).join('') +
        [62, 80, 98].map((x, i) => at(0, -10, finger(x, i * 3 - 8))).join(''),
    ),
  );
};

const pocket = (his: Partial<Expression> = {}, hers: Partial<Expression> = {}): Drawing =>
  stack(
    behind('dormitory', 8, { time: 'night', at: [1500, 700], zoom: 1.7 }),
    nearer(
      1.14,
      [420, 500],
      closeUp('lira', {
        at: [300, 270],
        head: 430,
        look: { yaw: -20, pitch: -22, tilt: 10 },
        eyes: 'ahead',
        mood: {
          open: 0.8,
          smile: 0.9,
          frown: -0.6,
          brow: 0.5,
          blush: 0.7,
          lean: 0,
          gaze: [0, -0.3],
          ...hers,
        },
        light: lamp,
        bottom: 1480,
      }),
      glow(480, 640, 280, '#ffc86a', 0.85),
      at(480, 640, inPocket(his), 1, 3),
    ),
  );

/** As large as a charm, and as proud as ever. */
const onHerHand = (): Drawing =>
  stack(
    closeHand('lira', { hold: 'offer', wrist: [110, 560], angle: -6, arm: 160, long: 430, light: lamp }),
    little('varen', {
      stance: 'hip',
      mood: { open: 0.7, brow: 0.4, smile: 0.3 },
      look: { yaw: 10, pitch: 6 },
      at: [390, 528],
      height: 400,
      big: 2.5,
      wearing: 'modern',
      light: lamp,
    }),
  );

/** What is left of somebody for a while. */
const embers = (): Drawing =>
  flurry({
    width: WIDTH,
    height: 900,
    bit: ember,
    colours: ['#ffd27a', '#ff9a4a', '#fff0c0'],
    count: 46,
    size: 15,
  });

const whole = (draw: () => Drawing) => picture(WIDTH, HEIGHT, draw);
const onIt = (mood: Partial<Expression>) => whole(() => sill() + him(mood));
/** Where his face is. */
const face = [275, 330, 230, 220] as const;
const file = (name: string): string => `pack/chapter6/bg_2/sill/${name}.png`;

export const onTheSill: Catalogue = {
  [file('sill')]: view(WIDTH, HEIGHT, sill),
  [file('him')]: view(WIDTH, 1400, () => him()),
  [file('softly')]: patch(onIt({ smile: 0.8, open: 0.68, blush: 0.6, brow: 0.5 }), ...face),
  // The light that he has spent.
  [file('tired')]: patch(
    onIt({ smile: 0.15, open: 0.36, frown: -0.9, brow: 0.2, gaze: [0.3, -0.4] }),
    ...face,
  ),
  [file('embers')]: picture(WIDTH, 900, embers),
  'pack/chapter6/bg_2/qrole.png': view(620, 760, onHerHand),
  [file('pocket')]: whole(() => pocket()),
  // He hears her heart.
  [file('listens')]: patch(
    whole(() =>
      pocket(
        { open: 1.05, blush: 1, smile: 0, gaze: [0.6, 0] },
        { open: 1.05, blush: 1, smile: 0.1, brow: 0.7 },
      ),
    ),
    220,
    280,
    380,
    460,
  ),
};
