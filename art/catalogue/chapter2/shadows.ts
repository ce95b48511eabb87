/** What becomes of him from the second day on: his shadow, his colour, his weight. */
import { flurry, petal } from '#art/kit/effects/air';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { dark } from '#art/kit/people/silhouette';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/** The sun falls on two of them, and on the floor there is one. */
const oneShadow = (): Drawing => {
  const hers = { stance: 'standing', seen: 'front', at: [0, 0], height: 1250 } as const;
  return stack(
    flood(WIDTH, HEIGHT, '#d89a70', '#a8653f'),
    [-4, -3, -2, -1, 0, 1, 2, 3, 4]
      .map(
        i =>
          `<path d="M${375 + i * 100} 0L${375 + i * 290} 1624" stroke="#8a4f34" stroke-width="7" stroke-opacity=".5"/>`,
      )
      .join(''),
    '<path d="M40 0H710L840 1624H-90z" fill="#ffe9a8" fill-opacity=".5"/>',
    `<g transform="translate(556 440) skewX(-8) scale(1 -.32)" opacity=".66">${dark(person('lira', hers), '#4a2a4c')}</g>`,
    at(556, 450, person('lira', { ...hers, light: 'day' })),
    at(
      196,
      450,
      person('varen', {
        wearing: 'modern',
        stance: 'standing',
        seen: 'front',
        at: [0, 0],
        height: 1350,
        light: 'day',
      }),
    ),
  );
};

const note = (x: number, y: number, turn: number, colour: string, ...text: Drawing[]): Drawing =>
  at(x, y, `<path d="M-150 -84H150V90H-150z" fill="${colour}" ${pen()}/>${text.join('')}`, 1, turn);

/** She can read her fridge through him. */
const seeThrough = (share: number, his: Partial<Expression>): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#bfe4e8', '#7fb8c8'),
    `<path d="M0 470H750" ${pen(9)}/><path d="M696 140V430M696 520V860" ${pen(30)}/><path d="M696 140V430M696 520V860" stroke="#f4f8fa" stroke-width="17" stroke-linecap="round"/>`,
    note(
      270,
      360,
      -5,
      '#fff6c8',
      words('买菜！', 0, 0, 84, '#e0503c'),
      words('（不是买外套）', 0, 60, 40, '#5a3a48'),
    ),
    note(
      430,
      690,
      5,
      '#ffd8e0',
      words('胃药', 0, -4, 70, '#3a5a4c'),
      words('一天两次 H.', 0, 58, 42, '#3a5a4c'),
    ),
    `<g opacity="${share}">${closeUp('varen', {
      wearing: 'modern',
      at: [375, 460],
      head: 385,
      look: { yaw: 12, pitch: -4, tilt: 4 },
      mood: { lean: 0, ...his },
      light: 'day',
    })}</g>`,
  );

/** A breeze, and he goes where it goes. */
const drifts = (): Drawing =>
  stack(
    behind('shoppingStreet', 3, { time: 'day', at: [900, 1000], zoom: 1.3 }),
    flurry({ width: WIDTH, height: 900, bit: petal, colours: ['#8fbf6a', '#c8a84a'], count: 26, size: 24 }),
    '<path d="M740 330q-160 -30 -280 10M750 560q-120 -20 -190 4M700 230q-90 -20 -150 0" fill="none" stroke="#ffffff" stroke-width="9" stroke-linecap="round" stroke-opacity=".8"/>',
    '<ellipse cx="560" cy="898" rx="90" ry="17" fill="#3a2a5c" fill-opacity=".45"/>',
    `<g opacity=".8" transform="rotate(-19 250 800)">${person('varen', {
      wearing: 'modern',
      stance: 'striding',
      facing: 'right',
      at: [250, 825],
      height: 600,
      look: { tilt: 8 },
      mood: { open: 0.9, brow: 0.4, smile: 0.1 },
      light: 'day',
    })}</g>`,
    person('lira', {
      stance: 'pointing',
      at: [560, 896],
      height: 590,
      look: { yaw: 30 },
      eyes: 'ahead',
      mood: 'surprised',
      light: 'day',
    }),
  );

/** For a moment there is nobody in front of the hospital, and somebody has seen it. */
const gone = (): Drawing =>
  stack(
    behind('hospitalTower', 4, { time: 'day', at: [1000, 800], zoom: 1.3 }),
    closeUp('nurseMei', {
      at: [580, 480],
      head: 230,
      look: { yaw: 26, pitch: -2 },
      eyes: 'ahead',
      mood: { open: 1.3, brow: 1, gape: 0.6, smile: -0.2, lean: 0 },
      light: 'day',
    }),
    `<g opacity=".3">${closeUp('varen', { wearing: 'modern', at: [270, 420], head: 390, look: { yaw: -20 }, mood: 'surprised' })}</g>`,
  );

/** She doesn't hear him. He is there. */
const noSteps = (share: number): Drawing =>
  stack(
    behind('hospitalTower', 4, { time: 'day', at: [1700, 800], zoom: 1.2 }),
    `<g opacity="${share}">${person('varen', {
      wearing: 'modern',
      stance: 'standing',
      seen: 'front',
      at: [580, 1030],
      height: 780,
      mood: { open: 0.7, frown: -0.8, smile: -0.3 },
      light: 'day',
    })}</g>`,
    closeUp('lira', {
      at: [260, 410],
      head: 390,
      look: { yaw: 20, pitch: -10, tilt: -4 },
      mood: { open: 0.8, frown: 0.3, brow: -0.1, smile: -0.6, lean: 0, gaze: [0.9, 0] },
      light: 'day',
    }),
  );

export const thinner = {
  ...inFolder('pack/chapter2/bg_3', {
    oneShadow: whole(oneShadow),
    seeThrough: whole(() => seeThrough(0.5, { open: 1, brow: 0.3, smile: 0 })),
    paler: whole(() => seeThrough(0.3, { open: 0.6, smile: 0.9, frown: -0.7, squint: 0.4 })),
    drifts: whole(drifts),
    gone: whole(gone),
  }),
  ...inFolder('pack/chapter2/bg_4', {
    noSteps: whole(() => noSteps(0)),
    follows: piece([420, 210, 330, 850], () => noSteps(0.5)),
  }),
};
