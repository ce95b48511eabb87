/** Episode 1, nine stops by bus: the driver has seen who follows them, and at the last stop it drives by. */
import { behind, HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { van, vanBehind } from './vehicles';

/** A wide mirror over the windscreen. */
const mirror = (): Drawing =>
  stack(
    `<path d="M-8 -110V-70H8V-110z" fill="#3a3448" ${pen(5)}/>`,
    `<rect x="-150" y="-76" width="300" height="152" rx="30" fill="#b8d4e4" ${pen(14, '#3a3448')}/>`,
    '<path d="M-142 30H142V44Q138 68 116 68H-116Q-138 68 -142 44z" fill="#7a7890"/>',
    at(20, 58, vanBehind(), 0.4),
  );

const atTheWheel = (): Drawing =>
  stack(
    behind('shoppingStreet', 6, { time: 'day', at: [1353, 900], zoom: 1.2 }),
    '<path d="M0 0H750V190H0z M0 190H44V900H0z" fill="#d8c8ac"/><path d="M0 180H750v16H0z" fill="#6a5a50"/>',
    `<path d="M250 1000V560Q250 470 340 470H560Q650 470 650 560V1000z" fill="#3f7fb0" ${pen(7)}/>`,
    closeUp('passerBy', {
      at: [510, 440],
      head: 330,
      look: { yaw: 22, pitch: 4 },
      mood: { open: 0.95, brow: 0.6, smile: 0.5 },
      light: 'day',
    }),
    at(236, 330, mirror(), 0.86),
    `<ellipse cx="420" cy="930" rx="250" ry="190" fill="none" ${pen(46)}/><ellipse cx="420" cy="930" rx="250" ry="190" fill="none" stroke="#5a5470" stroke-width="32"/>`,
    closeHand('passerBy', { hold: 'clasp', wrist: [176, 880], angle: -70, arm: 100, long: 130 }),
    closeHand('passerBy', { hold: 'clasp', wrist: [664, 880], angle: -110, arm: 80, long: 130, left: true }),
    at(0, 960, flood(WIDTH, HEIGHT - 960, '#5a5068', '#2c2638')),
    `<path d="M190 1190H560V1420H190z" fill="#1c1a2c" ${pen(7)}/>`,
    words('下一站', 375, 1280, 50, '#ffb04a'),
    words('第七站', 375, 1370, 76, '#ffb04a'),
  );

/** Without a drop on her shoes. */
const drivesBy = (): Drawing =>
  stack(
    behind('shoppingStreet', 4, { time: 'day', at: [1353, 900], zoom: 1.1 }),
    at(0, 640, flood(WIDTH, HEIGHT - 640, '#8a88a4', '#5a5878')),
    '<ellipse cx="500" cy="790" rx="230" ry="20" fill="#c8dcf0"/>',
    at(470, 770, van(), 1.15),
    '<path d="M0 830H750V1624H0z" fill="#c4bcc8"/><path d="M0 1010H750M0 1250H750M250 840L170 1010M520 840L560 1010M330 1010L290 1250M640 1010L700 1250M120 1250L30 1624M470 1250L500 1624" stroke="#a89fb0" stroke-width="6"/><path d="M0 822H750v22H0z" fill="#ece6ee"/>',
    person('lira', {
      stance: 'standing',
      from: 130,
      at: [150, 880],
      height: 610,
      light: 'day',
    }),
  );

export const nineStops = inFolder('pack/chapter6/bg_1/bus', {
  driver: whole(atTheWheel),
  drivesBy: whole(drivesBy),
});
