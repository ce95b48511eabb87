/** What her hands do in Varen's endings: on the glass between them, on a cheek that he has owed her since May, under a hand that has grown cold. */
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp, type Portrait } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, stack } from '#art/kit/shapes';
import { keptSlice } from '#art/kit/things/cake';
import { steam } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];
const lanterns = { rim: '#ffd08a', air: '#ff9a6a', strength: 0.24 };

/** Half of it is left, and it is hot. */
const potato = (): Drawing =>
  stack(
    surface(path('-60,150 -86,20 -70,-90 0,-120 76,-90 88,20 60,150'), dyed('#a84a5c'), { depth: 24 }),
    surface(path('-70,-70 -40,-120 0,-104 44,-126 78,-66 40,-30 0,-44 -40,-28'), dyed('#ffb84a'), {
      depth: 16,
    }),
    surface(path('-92,30! 96,30! 74,190! -70,190!'), dyed('#f0e0c4'), { depth: 14 }),
    at(0, -110, steam(110, 170, 0.8)),
  );

const offered = (isPinched = false, his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('shoppingStreet', 8, { time: 'night', at: [1500, 812], zoom: 1.3 }),
    glow(420, 460, 520, '#ffc88a', 0.45),
    lit(
      closeUp('varen', {
        wearing: 'modern',
        at: [440, 440],
        head: 460,
        look: { yaw: -34, pitch: -4, tilt: -12 },
        mood: { open: 0, smile: 0.8, lean: 0, frown: -0.5, brow: 0.3, blush: 0.5, ...his },
      }),
      lanterns,
      1,
    ),
    closeHand('lira', {
      hold: isPinched ? 'pinch' : 'reach',
      wrist: isPinched ? [326, 738] : [110, 800],
      angle: isPinched ? -50 : -46,
      arm: 128,
      long: 230,
      light: lanterns,
    }),
    at(560, 1330, potato(), 1.2, 8),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'cup',
      wrist: [716, 1500],
      angle: 216,
      arm: 30,
      long: 250,
      light: lanterns,
    }),
  );

/** His was always warm. Now it is a hand like everybody's, with flour on it. */
const borrowed = (): Drawing =>
  stack(
    behind('cakeShop', 8, { height: 700, time: 'day', at: [1500, 600], zoom: 1.6 }),
    surface(path('-20,420! 770,400! 770,1700! -20,1700!'), fabrics.wood, { depth: 12 }),
    glow(375, 640, 520, '#fff0c8', 0.55),
    closeHand('lira', { hold: 'offer', wrist: [262, 742], angle: -18, arm: 150, long: 330, light: 'lamp' }),
    closeHand('varen', {
      wearing: 'baker',
      hold: 'rest',
      wrist: [752, 500],
      angle: 152,
      long: 350,
      shadow: 0.5,
      part: 'hand',
    }),
    at(400, 1420, keptSlice(), 1.7),
  );

interface Glass {
  /** Whose hands lie on it. */
  his?: boolean;
  hers?: Portrait['wearing'];
  look?: Portrait['look'];
  mood?: Partial<Expression>;
  /** His sleeve does, as in every game. */
  smokes?: boolean;
}

/** He stands on the other side of it, in his own city. */
const behindGlass = ({ his, hers, look, mood, smokes }: Glass): Drawing =>
  stack(
    place('gameCity', { width: WIDTH, height: HEIGHT, time: 'night', at: [1350, 800], zoom: 1.3 }),
    glow(400, 420, 560, '#ffb45a', 0.6),
    lit(
      closeUp('varen', {
        wearing: 'game',
        at: [430, 400],
        head: 400,
        look,
        mood,
        reach: his ? [{ to: [246, 746], hold: 'stop', angle: -92 }] : [],
      }),
      lanterns,
      1,
    ),
    smokes ? at(655, 880, steam(80, 380, 1)) : '',
    '<path d="M-20 -20H250L-20 700z M420 -20H520L40 1230V980z" fill="#ffffff" fill-opacity=".1"/>',
    `<path d="M-20 -20H770V1700H-20z M34 60V1560H716V60z" fill="#1c1834" fill-rule="evenodd"/>`,
    hers
      ? closeHand('lira', {
          wearing: hers,
          hold: 'flat',
          wrist: [236, 890],
          angle: -86,
          arm: 112,
          long: 262,
          light: lanterns,
        })
      : '',
  );
const known: Glass = {
  his: true,
  look: { yaw: 10, pitch: 2, tilt: -5 },
  mood: { open: 0.75, smile: 0.9, lean: 0, brow: 0.4, frown: -0.6, blush: 0.5 },
};
/** Very straight, as he stands for everybody. */
const stranger: Glass = {
  look: { yaw: 8, pitch: 6 },
  mood: { open: 0.85, smile: 0, lean: 0 },
  smokes: true,
};

/** Where her hand lies on it. */
const onGlass = [0, 560, 420, 1064] as const;
const whole = (draw: () => Drawing) => picture(WIDTH, HEIGHT, draw);
const file = (name: string): string => `pack/chapter11/bg_5/vr/hand/${name}.png`;

export const hands: Catalogue = {
  [file('offered')]: whole(() => offered()),
  [file('pinched')]: patch(
    whole(() => offered(true, { open: 0.5, smile: 0.9 })),
    0,
    400,
    640,
    560,
  ),
  [file('onTheGlass')]: whole(() => behindGlass(known)),
  [file('meets')]: patch(
    whole(() => behindGlass({ ...known, hers: 'finals' })),
    ...onGlass,
  ),
  [file('stranger')]: whole(() => behindGlass(stranger)),
  // Nobody's hand comes to meet hers.
  [file('alone')]: patch(
    whole(() => behindGlass({ ...stranger, hers: 'hisCoat' })),
    ...onGlass,
  ),
  [file('greets')]: patch(
    whole(() =>
      behindGlass({ ...stranger, mood: { open: 0.95, smile: 1, lean: 0, brow: 0.4, frown: -0.4 } }),
    ),
    270,
    330,
    320,
    300,
  ),
  [file('borrowed')]: whole(borrowed),
};
