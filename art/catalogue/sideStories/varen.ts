/** Varen's days on ice and before a screen: he sits down, is held, and laughs until midnight. */
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';
import { gamepad, penguin } from '../album/keepsakes';

const [WIDTH, HEIGHT] = [750, 1624];
const ice = { rim: '#ffffff', air: '#a8d0ff', strength: 0.2 };

const rink = (): Drawing =>
  stack(
    behind('iceRink', 7, { height: 760, time: 'day', at: [1350, 600], zoom: 1.4 }),
    at(0, 700, flood(WIDTH, HEIGHT - 700, '#e4f4ff', '#a8cdec')),
    '<path d="M-20 900Q300 980 770 860M-20 1200Q420 1080 770 1260M60 1430Q360 1280 770 1400" fill="none" stroke="#ffffff" stroke-width="8"/>',
  );

/** “您的冰在跑。” The smallest one on the ice has something to lend. */
const sits = (): Drawing =>
  stack(
    rink(),
    '<ellipse cx="300" cy="1010" rx="330" ry="40" fill="#5f86b8" fill-opacity=".4"/>',
    person('varen', {
      wearing: 'ice',
      stance: 'crossLegged',
      facing: 'right',
      mood: { open: 1, brow: 0.5, smile: -0.2, lean: 0, frown: -0.4 },
      look: { yaw: -30, pitch: 4 },
      eyes: 'ahead',
      at: [270, 1010],
      height: 1340,
      furniture: false,
      light: ice,
    }),
    person('littleSkater', {
      facing: 'left',
      mood: 'joking',
      look: { yaw: 40, pitch: -4 },
      eyes: 'ahead',
      at: [610, 1040],
      height: 560,
      light: ice,
    }),
    at(500, 1040, penguin(), 1.7),
  );

/** The ground has stopped running; he has not let go. */
const held = (his: Partial<Expression> = {}): Drawing =>
  stack(
    rink(),
    glow(420, 420, 460, '#ffffff', 0.6),
    lit(
      closeUp('varen', {
        wearing: 'ice',
        at: [470, 420],
        head: 420,
        look: { yaw: 14, pitch: -6, tilt: 10 },
        mood: { open: 0.6, smile: 0.6, lean: 0, frown: -0.4, brow: 0.3, blush: 0.7, ...his },
      }),
      ice,
      1,
    ),
    lit(closeUp('lira', { seen: 'back', at: [220, 620], head: 400, look: { yaw: 180, tilt: 8 } }), ice, 1),
    closeHand('varen', {
      wearing: 'ice',
      hold: 'back',
      wrist: [590, 1270],
      angle: 190,
      arm: 16,
      long: 260,
      shadow: 0.5,
      light: ice,
    }),
  );

const lateLamp = { rim: '#ffcf8a', air: '#8a5ac8', strength: 0.25 };

/** One minute to twelve; they have no strength left to get up. */
const onHerFloor = (his: Partial<Expression> = {}, hers: Partial<Expression> = {}): Drawing =>
  stack(
    behind('bedroom', 7, { time: 'night', at: [700, 700], zoom: 1.3 }),
    glow(640, 300, 420, '#ffcf8a', 0.5),
    lit(
      closeUp('varen', {
        wearing: 'modern',
        at: [236, 440],
        head: 370,
        look: { yaw: -20, pitch: 2, tilt: 12 },
        mood: { open: 0.6, squint: 0.3, smile: 0.9, lean: 0, frown: -0.5, blush: 0.5, ...his },
      }),
      lateLamp,
      1,
    ),
    lit(
      closeUp('lira', {
        at: [530, 530],
        head: 340,
        look: { yaw: 22, pitch: 4, tilt: -12 },
        mood: { open: 0.7, smile: 0.8, lean: 0, blush: 0.8, brow: 0.3, ...hers },
      }),
      lateLamp,
      1,
    ),
    // a blanket over four knees
    surface(
      path('-30,1120 110,1050 270,1100 420,1060 590,1046 790,1130! 790,1700! -30,1700!'),
      dyed('#e8809a'),
      {
        depth: 34,
        folds: [
          [path('120,1070 180,1200 150,1420'), 26],
          [path('580,1060 640,1220 610,1440'), 26],
        ],
      },
    ),
    at(380, 1330, gamepad('#e4604a'), 1.1, -8),
  );

const whole = (draw: () => Drawing) => picture(WIDTH, HEIGHT, draw);

export const varenOnIce: Catalogue = {
  'pack/chapter13/ice/sits.png': whole(sits),
  'pack/chapter13/ice/held.png': whole(() => held()),
  'pack/chapter13/ice/knows.png': patch(
    whole(() => held({ open: 0, smile: 0.8 })),
    300,
    320,
    380,
    360,
  ),
};

export const varenAtMidnight: Catalogue = {
  'pack/chapter14/late/floor.png': whole(() => onHerFloor()),
  // Five minutes, he says.
  'pack/chapter14/late/asks.png': patch(
    whole(() => onHerFloor({ open: 0.75, squint: 0, smile: 0.3, gaze: [0.7, 0.2] })),
    90,
    360,
    290,
    300,
  ),
};
