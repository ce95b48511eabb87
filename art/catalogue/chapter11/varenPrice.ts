/** What the rainy night cost: a boy who has lost something, and another one who pays for it. */
import { flame, focusLines } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, nightSky, stars } from '#art/kit/outdoors/sky';
import { framed, shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, little, shoulder } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { cup } from '#art/kit/things/decoration';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const file = (name: string): string => `pack/chapter11/bg_6/${name}.png`;

const HIGH = 1624;
const boy = { years: 8, big: 1.35, wearing: 'game' } as const;

/** The thread of light that leads from him to her. */
export const thread = (way: string): Drawing =>
  `<path d="${way}" fill="none" stroke="#ff9a4a" stroke-width="18" stroke-opacity=".35" stroke-linecap="round"/><path d="${way}" fill="none" stroke="#fff3c0" stroke-width="6" stroke-linecap="round"/>`;

/** Six floors without a lift; somebody has been put to bed on the top one. */
const house = (): Drawing =>
  stack(
    at(0, 1262, houses(750, 300, '#2a2f62', '#ffd98a', 9, 0.25)),
    `<path d="M140 560H610V1650H140z" fill="#4a4a84" ${pen(8)}/><path d="M110 520H640V570H110z" fill="#7a5a80" ${pen(7)}/>`,
    Array.from({ length: 18 }, (_, i) => {
      const [x, y] = [182 + (i % 3) * 138, 620 + Math.floor(i / 3) * 168];
      const isHers = i === 1;
      return stack(
        isHers ? glow(x + 52, y + 58, 230, '#ffcf7a', 0.85) : '',
        `<path d="M${x} ${y}h104v116h-104z" fill="${isHers ? '#ffe6a8' : '#242a5c'}" ${pen(6)}/><path d="M${x + 52} ${y}v116" ${pen(5)}/>`,
      );
    }).join(''),
    `<path d="M0 1560H750V2200H0z" fill="#2a3160"/><path d="M60 1590q120 -14 240 0M420 1606q110 -12 220 0" fill="none" ${pen(7, '#6f86c8')}/>`,
  );

const inBed = (): Drawing =>
  stack(
    place('bedroom', { width: 700, height: 730, time: 'night', at: [1850, 900], zoom: 1.5 }),
    dim(700, 730, 0.25, '#141a4c'),
    glow(520, 260, 420, '#ffcf8a', 0.6),
    closeUp('littleHalden', {
      wearing: 'raincoat',
      facing: 'left',
      mood: { open: 0.9, smile: 0.2, blush: 0.2, tears: 0.6 },
      look: { yaw: 34, pitch: -10 },
      eyes: 'ahead',
      at: [530, 330],
      head: 300,
      light: 'lamp',
    }),
    closeUp('littleLira', {
      wearing: 'pyjamas',
      facing: 'right',
      mood: { open: 0.9, smile: 0.1, wry: 0.6 },
      look: { yaw: -22, pitch: 8 },
      eyes: 'ahead',
      at: [210, 440],
      head: 310,
      light: 'lamp',
    }),
    `<path d="M-10 640Q180 560 360 620T710 610V740H-10z" fill="#e8809a" ${pen(7)}/>`,
  );

const onTheStairs = (): Drawing => {
  const steps = Array.from({ length: 7 }, (_, i) => {
    const y = 250 + i * 78;
    return `<path d="M${-10} ${y}H710V${y + 78}H-10z" fill="${i % 2 ? '#5a5a8c' : '#6a6a9c'}" ${pen(5, '#34345c')}/><path d="M-10 ${y}H710v12H-10z" fill="#9a9ac4"/>`;
  }).join('');
  return stack(
    flood(700, 740, '#4a4a80', '#2c2c5c'),
    `<path d="M250 -20H450V250H250z" fill="#8a5a4a" ${pen(8)}/>`,
    glow(350, 60, 330, '#ffdf9e', 0.75),
    steps,
    glow(350, 470, 330, '#ffb06a', 0.35),
    little('varen', {
      ...boy,
      stance: 'knees',
      facing: 'left',
      mood: { open: 0.9, smile: -0.1, wry: 0.4 },
      look: { yaw: 26, pitch: 6 },
      at: [390, 660],
      height: 560,
      light: 'night',
      furniture: false,
    }),
    `<path d="M240 668q70 30 160 22q120 -2 150 -22q-40 40 -150 44q-110 0 -160 -44z" fill="#8fb0e8" fill-opacity=".6"/>`,
  );
};

/** A hundred and four of them, in rows. */
const choosing = (): Drawing => {
  const faces = Array.from({ length: 24 }, (_, i) => {
    const [x, y] = [40 + (i % 6) * 106, 60 + Math.floor(i / 6) * 110];
    const isHe = i === 9;
    const colours = ['#5f7fb8', '#7fb89a', '#b88fc8', '#c8a86a'];
    return stack(
      isHe ? glow(x + 45, y + 45, 120, '#ffb45a', 0.95) : '',
      `<rect x="${x}" y="${y}" width="90" height="90" rx="12" fill="${isHe ? '#ffdf9e' : colours[i % 4]}" ${pen(5)}/>`,
      isHe
        ? ''
        : `<path d="M${x + 14} ${y + 84}q0 -30 31 -30t31 30z" fill="#2a2a54" fill-opacity=".6"/><circle cx="${x + 45}" cy="${y + 36}" r="19" fill="#2a2a54" fill-opacity=".6"/>`,
    );
  }).join('');
  return stack(
    flood(700, 690, '#1a1c48', '#2f2a5c'),
    faces,
    framed(
      { x: 358, y: 170, width: 90, height: 90 },
      stack(
        flood(90, 90, '#ffdf9e', '#ff9a5a'),
        closeUp('varen', { wearing: 'game', mood: { smile: 0.2 }, at: [46, 48], head: 74 }),
      ),
    ),
    shoulder('lira', { years: 16, at: [330, 610], head: 360, light: 'screen' }),
  );
};

/** The line that he says to everybody. */
const greeting = (): Drawing =>
  stack(
    flood(700, 780, '#2a1c50', '#c8605a'),
    glow(350, 300, 460, '#ffcf7a', 0.85),
    closeUp('varen', {
      wearing: 'game',
      mood: { open: 0.95, smile: 0.9, squint: 0.3, brow: 0.4, frown: -0.4, blush: 0.3 },
      look: { yaw: 10, pitch: 2 },
      at: [350, 330],
      head: 430,
      light: 'lamp',
    }),
    `<path d="M0 0H700V780H0z M26 26V754H674V26z" fill="#26233d" fill-rule="evenodd"/>`,
  );

/** For a boy they have no faces, only coats. */
const theyCome = (): Drawing =>
  stack(
    flood(680, 500, '#1c2048', '#3a3468'),
    (['watchman', 'hunter', 'sunglassesMan'] as const)
      .map((who, i) =>
        person(who, {
          stance: i === 1 ? 'standing' : 'pocket',
          facing: i < 2 ? 'right' : 'left',
          at: [110 + i * 230, 850 + (i % 2) * 40],
          height: 1010,
          light: 'night',
        }),
      )
      .join(''),
    dim(680, 500, 0.3, '#0c1030'),
    glow(340, 480, 200, '#ff9a4a', 0.8),
    little('varen', {
      ...boy,
      stance: 'knees',
      facing: 'left',
      look: { yaw: 10, pitch: 14 },
      mood: 'afraid',
      at: [350, 500],
      height: 330,
      furniture: false,
    }),
  );

const pleaseStepAside = (): Drawing =>
  stack(
    flood(680, 500, '#4a4880', '#2c2c5c'),
    closeUp('quorin', {
      years: 36,
      facing: 'left',
      mood: { open: 0.9, smile: 0.5 },
      look: { yaw: 26, pitch: -14 },
      eyes: 'ahead',
      at: [460, 220],
      head: 300,
      light: 'night',
    }),
    at(250, 440, cup('#e8f0ff', true), 7),
    closeHand('quorin', { hold: 'take', wrist: [404, 422], angle: 190, arm: 40, long: 190, light: 'night' }),
  );

/** He is ten. His arms do not reach far. */
const notAnInch = (): Drawing =>
  stack(
    flood(680, 500, '#e8a45a', '#8a3f5c'),
    focusLines(680, 500, [340, 250], '#ffd79a', 0.9),
    little('varen', {
      ...boy,
      stance: 'knees',
      facing: 'left',
      mood: 'surprised',
      at: [450, 500],
      height: 380,
      furniture: false,
    }),
    person('littleHalden', {
      wearing: 'raincoat',
      stance: 'standing',
      facing: 'left',
      mood: { frown: 0.8, smile: -0.4, tears: 0.8 },
      look: { yaw: 10, pitch: 8 },
      reach: [
        { to: [90, 300], hold: 'stop' },
        { to: [560, 290], hold: 'stop' },
      ],
      at: [320, 690],
      height: 640,
    }),
  );

const whatCanYouDo = (): Drawing =>
  stack(
    flood(680, 400, '#5a5890', '#34346a'),
    closeUp('quorin', {
      years: 36,
      facing: 'right',
      mood: { open: 0.8, smile: 0.2, wry: 0.7 },
      look: { yaw: -18, pitch: -8 },
      at: [210, 220],
      head: 290,
      light: 'night',
    }),
  );

const thermometer = (): Drawing =>
  stack(
    flood(680, 500, '#6f9ab0', '#3f5a84'),
    closeUp('littleHalden', {
      wearing: 'raincoat',
      facing: 'left',
      mood: { open: 1, smile: -0.2, blush: 1, tears: 0.6 },
      look: { yaw: 16, pitch: 10, tilt: -4 },
      at: [420, 290],
      head: 370,
    }),
  );

const eighteen = (): Drawing =>
  stack(
    place('bureau', { width: 680, height: 700, time: 'day', at: [1330, 780], zoom: 1.7 }),
    dim(680, 700, 0.2, '#2a2a5c'),
    person('quorin', {
      stance: 'holding',
      facing: 'right',
      mood: { open: 1.1, brow: 0.6, smile: 0.2 },
      look: { yaw: -24 },
      eyes: 'ahead',
      at: [180, 900],
      height: 720,
    }),
    person('halden', {
      years: 18,
      wearing: 'private',
      stance: 'bag',
      facing: 'left',
      mood: { open: 0.9, smile: 0 },
      look: { yaw: 30 },
      eyes: 'ahead',
      at: [500, 940],
      height: 780,
    }),
  );

const becauseOfMe = (): Drawing =>
  stack(
    flood(680, 600, '#3a3f78', '#7a5a80'),
    glow(230, 560, 330, '#ffb06a', 0.7),
    closeUp('lira', {
      facing: 'left',
      mood: { open: 0.8, smile: -0.3, tears: 1, brow: 0.3, frown: -0.6 },
      look: { yaw: 18, pitch: -18, tilt: 4 },
      at: [430, 250],
      head: 350,
      light: 'lamp',
    }),
    closeHand('lira', { hold: 'offer', wrist: [330, 600], angle: -120, long: 150 }),
    thread('M-20 520Q90 440 170 470T290 500'),
  );

/** Once out of the water, once out of a screen. */
const twoDoors = (): Drawing =>
  stack(
    flood(680, 600, '#2a4a94', '#0e1a4c'),
    glow(170, 430, 260, '#ff9a4a', 0.8),
    little('varen', {
      ...boy,
      stance: 'catching',
      mood: { smile: 0.5 },
      look: { pitch: 10 },
      at: [170, 640],
      height: 480,
    }),
    at(170, 150, flame(100)),
    `<path d="M400 -10H700V610H280z" fill="#f0a05a" ${pen(9)}/>`,
    glow(520, 260, 330, '#fff0c0', 0.8),
    person('varen', {
      wearing: 'game',
      stance: 'striding',
      facing: 'left',
      mood: { smile: 0.4 },
      look: { yaw: 20 },
      at: [520, 600],
      height: 520,
      light: 'lamp',
    }),
  );

const heCameAgain = (): Drawing =>
  stack(
    flood(680, 660, '#26285c', '#4a3468'),
    `<path d="M150 -10H560L620 670H90z" fill="#ffe6b0" fill-opacity=".22"/><path d="M230 -10H480L520 670H190z" fill="#fff6d8" fill-opacity=".24"/>`,
    glow(350, 330, 360, '#ffcf8a', 0.7),
    closeUp('varen', {
      wearing: 'modern',
      facing: 'left',
      mood: { open: 0, smile: 0.3 },
      look: { yaw: 14, tilt: 12 },
      at: [350, 300],
      head: 330,
      light: 'lamp',
    }),
    sparkle(680, 660, 22, ['#fff3c0', '#ffcf7a'], 7, 4),
  );

const iWillPlay = (): Drawing =>
  stack(
    flood(700, 890, '#ff8a4a', '#c8405a'),
    focusLines(700, 890, [350, 480], '#ffc88a', 0.85),
    closeUp('lira', {
      facing: 'right',
      mood: { open: 1, frown: 0.5, smile: 0.2, tears: 0.7 },
      look: { yaw: -14, pitch: 4 },
      at: [350, 480],
      head: 500,
      light: 'lamp',
    }),
  );

/** In the slippers in which she came. */
const away = (): Drawing =>
  stack(
    flood(700, 1180, '#3a3f78', '#5a4a80'),
    `<path d="M190 120H510V940H190z" fill="#fff6dc" ${pen(10)}/>`,
    glow(350, 520, 520, '#fff3d0', 0.9),
    `<path d="M0 940H700V1190H0z" fill="#34346a"/><path d="M190 940H510L620 1190H80z" fill="#fff3d0" fill-opacity=".5"/>`,
    person('lira', { stance: 'away', at: [350, 1090], height: 640, light: 'lamp' }),
  );

export const price: Catalogue = {
  [file('mainbg2')]: view(750, HIGH, () => nightSky(750, HIGH, '#5a5aa0')),
  [file('star1')]: picture(750, 620, () => stars(750, 620, 40, 6, 4)),
  [file('yun')]: picture(2050, 420, () =>
    [0, 560, 1200, 1650]
      .map((x, i) => at(x, 60 + (i % 2) * 90, cloud(380, '#8a90c8', '#5f66a4', i + 3)))
      .join(''),
  ),
  [file('mainbg4')]: picture(750, 2000, house),
  [file('mainbg3')]: view(750, HIGH, () =>
    stack(
      place('bureau', { width: 750, height: HIGH, time: 'day', at: [900, 812] }),
      dim(750, HIGH, 0.3, '#1c2250'),
      glow(60, 1180, 460, '#ffb06a', 0.6),
      person('halden', {
        wearing: 'officer',
        stance: 'standing',
        facing: 'right',
        look: { yaw: -28, pitch: -8 },
        eyes: 'ahead',
        at: [270, 1560],
        height: 780,
        light: 'room',
      }),
      person('lira', {
        stance: 'shy',
        facing: 'left',
        mood: { smile: -0.3, tears: 0.6 },
        look: { yaw: 26, pitch: 10 },
        eyes: 'ahead',
        at: [560, 1590],
        height: 640,
        light: 'room',
      }),
      thread('M-20 1260Q180 1400 330 1340T548 1290'),
    ),
  ),
  [file('tiao5')]: strip(700, 1509, () => [shot(0, 735, inBed()), shot(765, 740, onTheStairs())]),
  [file('tiao6')]: strip(700, 1509, () => [shot(0, 695, choosing()), shot(725, 780, greeting())]),
  [file('tiao7')]: strip(680, 1550, () => [
    shot(0, 500, theyCome(), { width: 680 }),
    shot(524, 500, pleaseStepAside(), { width: 680 }),
    shot(1048, 500, notAnInch(), { width: 680 }),
  ]),
  [file('tiao8')]: strip(680, 1650, () => [
    shot(0, 400, whatCanYouDo(), { width: 680 }),
    shot(424, 500, thermometer(), { width: 680 }),
    shot(948, 700, eighteen(), { width: 680 }),
  ]),
  [file('tiao9')]: strip(680, 1920, () => [
    shot(0, 600, becauseOfMe(), { width: 680 }),
    shot(626, 600, twoDoors(), { width: 680 }),
    shot(1252, 660, heCameAgain(), { width: 680 }),
  ]),
  [file('tiao10_1')]: strip(750, 930, () => [shot(0, 890, iWillPlay(), { x: 25 })]),
  [file('tiao10_2')]: strip(750, 1224, () => [shot(0, 1180, away(), { x: 25 })]),
};
