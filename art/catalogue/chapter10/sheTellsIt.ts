/** Episode 3, after the match: next door the others are photographed, and here somebody stops smiling. */
import { glow } from '#art/kit/light';
import { HEIGHT, WIDTH, whole } from '#art/kit/moment';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp, type PersonName, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import type { ActName } from '#art/kit/people/stances/acts';
import type { StanceName } from '#art/kit/people/stances/flat';
import { place } from '#art/kit/places/place';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { chairBack } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, patch, through } from '#art/picture';

const team: readonly [name: PersonName, jumps: StanceName | ActName, x: number, y: number][] = [
  ['dorin', 'cheering', 40, 560],
  ['ivo', 'jumping', 190, 560],
  ['rik', 'cheering', 350, 560],
  ['lira', 'greeting', 270, 600],
];

/** Who has won. Three seconds ago they stood still. */
const winners = (areInTheAir: boolean): Drawing =>
  stack(
    flood(420, 620, '#fff8e8', '#ffd8a8'),
    team
      .map(([name, jumps, x, y]) =>
        person(name, {
          ...(areInTheAir ? { stance: jumps } : { seen: 'front' }),
          mood: 'joking',
          at: [x, y],
          metre: 250,
        }),
      )
      .join(''),
  );

const telephone = (isOn: boolean): Drawing => {
  const glass = (fill: string): Drawing => `<rect width="432" height="200" rx="12" fill="${fill}"/>`;
  const stream = (): Drawing =>
    stack(
      '<path d="M0 0H432V200H0z" fill="#ffe8c8"/>',
      at(60, -66, winners(false), 0.72),
      '<rect x="14" y="14" width="84" height="38" rx="9" fill="#e83a4c"/>',
      words('直播', 56, 43, 28, '#ffffff'),
      '<rect x="286" y="152" width="136" height="38" rx="9" fill="#2c2040" fill-opacity=".8"/>',
      words('慢 3 秒', 354, 181, 27, '#ffffff'),
    );
  return stack(
    `<rect x="-234" y="-118" width="468" height="236" rx="28" fill="#1c1834" ${pen(5, '#4a4070')}/>`,
    at(-216, -100, isOn ? through(432, 200, stream(), glass) : glass('#2c2848')),
  );
};

const lamplight = { rim: '#ffe8c0', air: '#6a3c78', strength: 0.3 };

const lounge = (mood: Partial<Expression>, isOn = false): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#c89878', '#7a4c5c'),
    '<path d="M430 190H760V900H430z" fill="#6a4250"/>',
    distant(
      at(
        448,
        210,
        through(
          320,
          660,
          winners(true) + glow(210, 110, 190, '#ffffff', 0.9),
          fill => `<rect width="320" height="660" fill="${fill}"/>`,
        ),
      ),
      4,
    ),
    lit(
      closeUp('mirela', {
        at: [290, 455],
        head: 500,
        look: { yaw: 12, pitch: -8, tilt: -4 },
        mood: { lean: 0, blush: 0.1, ...mood },
        bottom: 1200,
      }),
      lamplight,
      1,
    ),
    at(0, 1130, flood(WIDTH, HEIGHT - 1130, '#8a5a4c', '#4c2c40')),
    `<path d="M0 1130H${WIDTH}" ${pen(6, '#c08868')}/>`,
    at(450, 1325, telephone(isOn), 0.96, -8),
    isOn
      ? glow(450, 1325, 330, '#cfe8ff', 0.35)
      : // her sleeve comes over the edge of the table
        inside(
          'M-20 1127H770V1640H-20z',
          closeHand('mirela', {
            hold: 'rest',
            wrist: [290, 1300],
            angle: 30,
            arm: -146,
            long: 230,
            light: lamplight,
          }),
        ),
  );

/** What she has put on his desk. */
const pass = (): Drawing =>
  stack(
    `<path d="M-60 -88C-200 -128 -330 -60 -240 10S-170 150 -350 110" fill="none" ${pen(16, '#3a9cc8')}/>`,
    `<rect x="-110" y="-92" width="220" height="270" rx="20" fill="#fff8f0" ${pen(6)}/>`,
    '<path d="M-107 -40V-72q0 -17 17 -17H90q17 0 17 17v32z" fill="#3a9cc8"/>',
    inside(
      'M-72 -22H72V112H-72z',
      '<path d="M-72 -22H72V112H-72z" fill="#d8c8e8"/>' +
        closeUp('mirela', { at: [0, 50], head: 130, mood: { smile: 1 }, bottom: 130 }),
    ),
    words('Mirela', 0, 146, 38, '#3a3050'),
  );

const office = (mood: Partial<Expression> = {}): Drawing =>
  stack(
    distant(
      at(
        -40,
        -40,
        place('office', {
          width: WIDTH + 80,
          height: HEIGHT + 80,
          time: 'day',
          at: [1300, 760],
          zoom: 1.3,
        }),
      ),
      7,
    ),
    at(590, 800, chairBack('#3a9cc8'), 1.05, 3),
    lit(
      person('mirela', {
        stance: 'overShoulder',
        at: [270, 2890],
        height: 2650,
        mood: { smile: -0.25, lean: 0, open: 0.82, frown: -0.9, brow: 0.15, blush: 0.1, ...mood },
        bottom: HEIGHT,
      }),
      { rim: '#ffc27a', air: '#c8688a', strength: 0.3 },
      1,
    ),
    at(0, 1190, flood(WIDTH, HEIGHT - 1190, '#8a5648', '#4a2a3c')),
    `<path d="M0 1190H${WIDTH}" ${pen(7, '#d89868')}/>`,
    at(500, 1282, pass(), 0.72, 12),
  );

const silent: Partial<Expression> = { smile: -0.2, open: 0.7, frown: -1, brow: 0.25 };
const file = (name: string): string => `pack/chapter10/bg_3/tells/${name}.png`;

export const sheTellsIt: Catalogue = {
  [file('smiles')]: whole(() => lounge({ smile: 0.9, lean: 0.6, open: 0.85 })),
  // Her eyes are on her telephone.
  [file('stops')]: patch(
    whole(() => lounge({ ...silent, open: 0.55, gaze: [0.2, 0.9] })),
    130,
    380,
    300,
    320,
  ),
  [file('looks')]: patch(
    whole(() => lounge({ ...silent, open: 0.95 })),
    130,
    380,
    300,
    320,
  ),
  [file('stream')]: patch(
    whole(() => lounge(silent, true)),
    0,
    950,
    WIDTH,
    674,
  ),
  [file('leaves')]: whole(() => office()),
  [file('tear')]: patch(
    whole(() => office({ open: 0.95, tears: 0.5, smile: -0.05, frown: -0.6 })),
    60,
    430,
    330,
    400,
  ),
};
