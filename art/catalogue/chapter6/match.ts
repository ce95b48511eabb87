/** The comic of episode 2: he does not do what she presses, and what he leaves behind is a light. */
import { ember, flurry } from '#art/kit/effects/air';
import { flame, focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { dots } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { driftingCloud, ridge, stars } from '#art/kit/outdoors/sky';
import { shot, strip } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
import { type Catalogue, cut, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter6/bg_2/${name}.png`;
const city = scenery('gameCity', 'night');
const night = { light: 'night' } as const;

/** She plays in a headset that is not hers. */
const player = (mood: object, look: object, spot: [number, number], head: number): Drawing =>
  stack(
    closeUp('lira', { wearing: 'team', mood, look, eyes: 'ahead', at: spot, head, light: 'screen' }),
    at(
      spot[0],
      spot[1],
      `<path d="M-${head * 0.36} ${head * 0.06}Q-${head * 0.42} -${head * 0.54} 0 -${head * 0.54}Q${head * 0.42} -${head * 0.54} ${head * 0.36} ${head * 0.06}" fill="none" stroke="#1c2450" stroke-width="${head * 0.075}"/><path d="M-${head * 0.36} ${head * 0.06}Q-${head * 0.42} -${head * 0.54} 0 -${head * 0.54}Q${head * 0.42} -${head * 0.54} ${head * 0.36} ${head * 0.06}" fill="none" stroke="#e8f0ff" stroke-width="${head * 0.045}"/>${[-1, 1].map(side => `<ellipse cx="${side * head * 0.37}" cy="${head * 0.13}" rx="${head * 0.075}" ry="${head * 0.13}" fill="#3f7fd8" ${pen(6)}/>`).join('')}`,
    ),
  );

/** A small lamp that somebody has put on the ground. Stands on 0, 0. `left` is how much light it has. */
export const lamp = (size: number, left = 1): Drawing =>
  at(
    0,
    0,
    stack(
      glow(0, -60, 190 * left, '#ffcf70', 0.95 * left),
      `<ellipse rx="46" ry="12" fill="#140c2c" fill-opacity=".5"/><path d="M-30 -8h60v-14h-60z M-24 -22L-30 -92H30L24 -22z M-34 -92H34L18 -118H-18z" fill="#6a4a8c" ${pen(5)}/><path d="M-17 -28L-21 -86H21L17 -28z" fill="${left < 1 ? '#7a5a78' : '#fff0b0'}"/><path d="M0 ${-36 - 44 * left}q-16 ${24 * left} 0 ${44 * left}q16 ${-20 * left} 0 ${-44 * left}z" fill="#ff9a3a"/><path d="M-12 -118q12 -26 24 0" fill="none" ${pen(5)}/>`,
    ),
    size,
  );

/** He who has been told to stand, and does. */
const stander = (
  metre: number,
  spot: [number, number],
  mood: 'surprised' | 'afraid' = 'surprised',
): Drawing => person('boulder', { stance: 'standing', mood, at: spot, metre, ...night });

const rivals = (metre: number, x: number, y: number): Drawing =>
  (['thunder', 'lightning', 'archer'] as const)
    .map((who, i) =>
      person(who, {
        stance: 'running',
        facing: 'left',
        mood: 'angry',
        eyes: 'ahead',
        at: [x + i * metre * 0.7, y + (i % 2) * 26],
        metre,
        ...night,
      }),
    )
    .join('');

const fire = (x: number, y: number, size: number): Drawing =>
  stack(at(x, y, flame(size)), at(x, y - size * 0.4, sparks(size * 0.8, '#ffd27a', 26)));

const firstFight = strip(700, 2830, () => [
  // He does what she presses.
  shot(
    20,
    660,
    stack(
      city(700, 700, [900, 900], 1.3),
      focusLines(700, 700, [470, 330], '#ffb04a', 0.6),
      fire(520, 480, 330),
      person('varen', {
        stance: 'pointing',
        facing: 'right',
        mood: 'angry',
        eyes: 'ahead',
        at: [210, 660],
        metre: 300,
        ...night,
      }),
    ),
    { bottom: [0, 40] },
  ),
  // Three against one who stands.
  shot(
    740,
    600,
    stack(
      city(700, 640, [1700, 1000], 1.4),
      streaks(700, 640, '#ffffff', 0, 26),
      stander(250, [160, 600]),
      rivals(210, 380, 580),
    ),
    { top: [0, 40], bottom: [30, 0] },
  ),
  shot(
    1400,
    560,
    stack(
      flood(700, 600, '#2a3f9c', '#7fd0e8', 20),
      focusLines(700, 600, [430, 280], '#ffffff', 0.75),
      player({ open: 1.1, gape: 0.7, frown: 0.3, brow: 0.1 }, { yaw: 14 }, [440, 300], 430),
    ),
    { top: [30, 0], bottom: [0, 30] },
  ),
  shot(2004, 800, stepping(0), { top: [0, 0] }),
]);

/** The blow falls; he steps back, one step and another, and nobody has asked him to. */
function stepping(steps: number): Drawing {
  return stack(
    city(700, 820, [1300, 1000], 1.5),
    streaks(700, 820, '#ffe0a0', -24, 40),
    stander(270, [580, 770], 'afraid'),
    person('varen', {
      stance: steps ? 'striding' : 'standing',
      facing: steps ? 'right' : 'left',
      mood: { open: 0.8, frown: 0.4 },
      eyes: 'ahead',
      at: [[120, 250, 380][steps] as number, 770],
      metre: 330,
      ...night,
    }),
    steps ? at(120 + steps * 40, 640, soundWord('嗒', 90, { tilt: 6 })) : '',
  );
}

const strips: Catalogue = {
  [file('long1_1')]: cut(firstFight, 0, 0, 700, 1335),
  [file('long1_2')]: cut(firstFight, 0, 1335, 700, 1495),
  [file('bg1_1')]: picture(700, 800, () => shot(0, 800, stepping(1))),
  [file('bg1_2')]: picture(700, 800, () => shot(0, 800, stepping(2))),
  // She has pressed the right key.
  [file('long2')]: strip(700, 1800, () => [
    shot(
      20,
      560,
      stack(
        flood(700, 600, '#3f4a9c', '#1c2258', 20),
        at(350, 250, keyboard(330, 290, 340, true), 1.1),
        closeHand('lira', { wearing: 'team', hold: 'typing', wrist: [230, 560], angle: -76, long: 330 }),
        closeHand('lira', { wearing: 'team', hold: 'point', wrist: [520, 570], angle: -112, long: 330 }),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      640,
      640,
      stack(
        flood(700, 680, '#5f7fd8', '#a8e0f0', 20),
        dots(700, '#ffffff', 200, 680, { step: 22 }),
        player({ open: 1.25, brow: 0.6, gape: 0.2, frown: -0.2 }, { yaw: 0 }, [350, 350], 520),
      ),
      { top: [0, 40], bottom: [40, 0] },
    ),
    shot(
      1340,
      440,
      stack(
        city(700, 480, [1000, 1000], 1.6),
        person('varen', {
          stance: 'striding',
          seen: 'side',
          facing: 'right',
          at: [400, 440],
          metre: 215,
          ...night,
        }),
        streaks(700, 480, '#ffd27a', 0, 18),
      ),
      { top: [40, 0] },
    ),
  ]),
  // He is gone, and a lamp stands there.
  [file('long3')]: strip(700, 2000, () => [
    shot(
      20,
      600,
      stack(
        city(700, 640, [1500, 1050], 1.5),
        stander(260, [610, 600]),
        focusLines(700, 640, [410, 250], '#ffe0a0', 0.8),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      680,
      580,
      stack(
        flood(700, 620, '#f0b45a', '#c85a4a', 20),
        closeUp('toothpickMan', {
          mood: { open: 1.25, brow: 0.9, frown: -1, smile: -0.1, lean: 0, gape: 0.6 },
          look: { yaw: 26, tilt: 4 },
          at: [400, 290],
          head: 380,
          light: 'lamp',
        }),
      ),
      { top: [0, 40], bottom: [30, 0] },
    ),
    shot(
      1320,
      660,
      stack(flood(700, 700, '#0c0e2c', '#1c1a48'), stars(700, 360, 40, 3), at(350, 520, lamp(1.5))),
      {
        top: [30, 0],
      },
    ),
  ]),
  [file('bg3_2')]: picture(340, 440, () =>
    person('varen', {
      stance: 'catching',
      facing: 'left',
      mood: { open: 0.8, frown: 0.5 },
      eyes: 'ahead',
      at: [170, 430],
      metre: 205,
      ...night,
    }),
  ),
  [file('bg3_1')]: picture(420, 420, () =>
    stack(
      glow(250, 260, 170, '#8fe8ff', 0.9),
      '<path d="M0 0Q250 60 380 260Q410 330 350 372Q230 330 150 240Q60 130 0 0z" fill="#bff6ff"/><path d="M60 60Q240 130 344 280Q350 320 320 330Q190 240 60 60z" fill="#ffffff"/>',
      at(340, 330, sparks(80, '#bff6ff', 18)),
    ),
  ),
  [file('bg3_3')]: picture(200, 210, () => at(100, 196, lamp(1))),
  // One light is left, and she sees it.
  [file('long4')]: strip(700, 1320, () => [
    shot(
      0,
      780,
      stack(
        flood(700, 800, '#0c0e2c', '#232458'),
        stars(700, 300, 50, 9),
        at(0, 560, ridge(700, 240, '#1a1c48', 5, '#3a3c7c')),
        at(230, 690, lamp(0.8)),
        `<path d="M230 690Q360 740 620 800" fill="none" stroke="#ffcf70" stroke-width="6" stroke-opacity=".25"/>`,
      ),
      { bottom: [0, 30] },
    ),
    shot(
      830,
      470,
      stack(
        flood(700, 500, '#141a44', '#2a3070'),
        closeUp('lira', {
          mood: { open: 1.2 },
          look: { yaw: 0 },
          at: [350, 70],
          head: 1500,
          light: 'screen',
        }),
        at(98, 262, lamp(0.34)),
        at(532, 250, lamp(0.34)),
      ),
      { top: [0, 30] },
    ),
  ]),
  // The way home is short if somebody has left a light.
  [file('long5')]: strip(700, 1860, () => [
    shot(
      250,
      360,
      stack(
        flood(700, 400, '#1a1a4c', '#4a3a8c'),
        closeHand('lira', {
          wearing: 'team',
          hold: 'point',
          wrist: [540, 330],
          angle: -166,
          long: 300,
          light: 'screen',
        }),
        at(
          170,
          210,
          `<rect x="-80" y="-70" width="160" height="150" rx="24" fill="#b89aff" ${pen(8)}/><text y="40" font-family="ZCOOL KuaiLe" font-size="110" text-anchor="middle" fill="#2a1836">R</text>`,
        ),
        glow(170, 210, 200, '#d8c8ff', 0.6),
      ),
      { bottom: [0, 30] },
    ),
    shot(660, 560, stack(flood(700, 600, '#0c0e2c', '#1c1a48'), at(330, 500, lamp(1.2))), { top: [0, 30] }),
  ]),
  [file('bg5_3')]: picture(780, 610, () =>
    stack(
      glow(380, 330, 300, '#ffcf70', 0.95),
      at(380, 380, sparks(290, '#ffe9a0', 30)),
      person('varen', {
        stance: 'jumping',
        mood: { open: 0.9, smile: 0.6, frown: 0.3 },
        at: [370, 595],
        metre: 255,
        light: 'lamp',
      }),
    ),
  ),
  [file('bg5_4')]: view(740, 592, () =>
    stack(flood(740, 592, '#ff8a4a', '#5a2a8c', 60), focusLines(740, 592, [370, 290], '#ffffff', 0.35)),
  ),
  [file('bg5_1')]: picture(400, 592, () =>
    closeUp('varen', {
      mood: 'angry',
      look: { yaw: -44 },
      eyes: 'ahead',
      facing: 'right',
      at: [170, 250],
      head: 420,
    }),
  ),
  [file('bg5_2')]: picture(700, 592, () =>
    closeUp('thunder', { mood: 'surprised', look: { yaw: 44 }, eyes: 'ahead', at: [540, 270], head: 390 }),
  ),
  // Four letters: leave a light, go, strike, come home.
  [file('bg6_1')]: strip(700, 720, () => [
    shot(
      20,
      640,
      stack(
        flood(700, 680, '#5f7fd8', '#c8a8f0', 20),
        focusLines(700, 680, [350, 250], '#ffffff', 0.7),
        player({ open: 1, frown: 0.5, smile: 0.7, lean: 0.8 }, { yaw: -16 }, [350, 240], 380),
      ),
      { bottom: [0, 40] },
    ),
  ]),
  [file('bg7_1')]: picture(580, 940, () =>
    stack(shot(0, 460, stack(city(560, 460, [900, 1000], 1.4), varenStrikes(false)), { width: 560 }), ''),
  ),
  [file('bg7_2')]: picture(580, 470, () =>
    shot(
      0,
      460,
      stack(
        flood(560, 460, '#ffb04a', '#c8402a', 20),
        focusLines(560, 460, [330, 200], '#fff0b0', 0.5),
        varenStrikes(true),
      ),
      {
        width: 560,
      },
    ),
  ),
  [file('bg8_1')]: picture(520, 430, () => struck(false)),
  [file('bg8_2')]: picture(520, 430, () => struck(true)),
  [file('bg9_1')]: strip(700, 1160, () => [
    shot(
      20,
      1100,
      stack(
        city(700, 1100, [1353, 900], 1.1),
        dim(700, 1100, 0.2, '#1a1048'),
        person('varen', { stance: 'hip', seen: 'back', at: [250, 1040], metre: 350, ...night }),
        at(420, 1040, lamp(0.9)),
        flurry({
          width: 700,
          height: 1000,
          bit: ember,
          colours: ['#ffd27a', '#ff8a3a'],
          count: 50,
          size: 16,
        }),
      ),
    ),
  ]),
  [file('bg9_2')]: picture(260, 260, () =>
    at(130, 130, soundWord('灭', 170, { fill: '#8fe8ff', rim: '#1c2a66' })),
  ),
};

function varenStrikes(isLit: boolean): Drawing {
  return stack(
    isLit ? fire(400, 400, 300) : '',
    person('varen', {
      stance: 'pointing',
      facing: 'right',
      mood: 'angry',
      eyes: 'ahead',
      at: [170, 450],
      metre: 215,
      ...night,
    }),
  );
}

function struck(isHit: boolean): Drawing {
  const three = (['thunder', 'lightning', 'archer'] as const)
    .map((who, i) =>
      person(who, {
        stance: isHit ? 'thrown' : 'running',
        facing: 'left',
        mood: isHit ? 'surprised' : 'angry',
        at: [110 + i * 140, isHit ? 330 - i * 50 : 400],
        metre: isHit ? 130 : 165,
        ...night,
      }),
    )
    .join('');
  return shot(
    0,
    420,
    stack(
      isHit ? flood(510, 420, '#ffe06a', '#ff7a3a', 30) : city(510, 420, [1900, 1000], 1.5),
      isHit ? focusLines(510, 420, [250, 220], '#ffffff', 0.5) : '',
      three,
    ),
    { width: 510 },
  );
}

const pages: Catalogue = {
  [file('skey')]: view(750, HIGH, () => city(750, HIGH, [1353, 812])),
  [file('yun')]: picture(700, 260, () => driftingCloud(680, 230, '#9f8fe0', '#5a4aa8', 7)),
  // Mist over the street, and what stands in it.
  [file('shan')]: picture(750, HIGH, () => glow(375, 1330, 520, '#b8a8f0', 0.4, 0.3)),
  [file('ground')]: picture(750, HIGH, () => stack(at(110, 1420, lamp(1.1)), at(650, 1500, lamp(1.4)))),
  [file('mainbg2')]: view(750, HIGH, () =>
    stack(
      flood(750, HIGH, '#2a1a68', '#7a2f9c', 20),
      focusLines(750, HIGH, [375, 812], '#ffd24a', 0.9),
      audience(
        750,
        [
          [180, 0.6, 7],
          [420, 0.72, 6],
          [960, 0.8, 6],
          [1180, 0.9, 5],
          [1400, 1.05, 4],
        ],
        'wow',
      ),
      // Half of them sit on a balcony.
      `<path d="M-10 612H760V700H-10z" fill="#3a1c78" ${pen(8)}/><path d="M0 632H750" ${pen(10, '#ffd24a')}/>`,
    ),
  ),
  [file('bg10_1')]: picture(750, 640, () =>
    shot(
      0,
      620,
      stack(
        flood(700, 620, '#ff9a5a', '#8a2a4c', 40),
        closeUp('varen', {
          mood: { open: 0.9, smile: 0.5, frown: 0.3 },
          look: { yaw: -28, pitch: -10 },
          eyes: 'ahead',
          at: [250, 330],
          head: 470,
        }),
      ),
      { x: 25, bottom: [0, -120] },
    ),
  ),
  [file('bg10_2')]: picture(356, 1020, () =>
    shot(
      0,
      900,
      stack(
        flood(340, 1020, '#8fd0f0', '#3f5ac8', 40),
        player({ open: 1, smile: 0.8, frown: 0.4, gape: 0.3 }, { yaw: 28, pitch: 10 }, [190, 380], 360),
      ),
      { width: 340, top: [120, 0] },
    ),
  ),
};

export const match: Catalogue = { ...strips, ...pages };
