/** Episode 1, from machine five to the top of the steps: a key, a bridge, three who run, and two eyes. */
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { cloud, sky } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { flight } from './steps';

/** Nobody knows him yet. */
const masked = { wearing: 'unknown' } as const;

export const keycap = (letter: string, colour = '#fff2dc'): Drawing =>
  stack(
    `<rect x="-112" y="-104" width="224" height="226" rx="26" fill="#b89a94" ${pen(6)}/><rect x="-90" y="-96" width="180" height="180" rx="24" fill="${colour}"/>`,
    words(letter, 0, 20, 90, '#5a3a54'),
  );

/** It has been loose since May, and everybody who comes here knows it by that. */
const brokenKey = (isGuarded = false): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#4a2c50', '#241434', 10),
    glow(380, 470, 480, '#ff9a5a', 0.5),
    [-20, 220, 700].map((x, i) => at(x, 470, keycap(['Q', 'W', 'R'][i] ?? ''))).join(''),
    [
      [-80, 230],
      [160, 230],
      [400, 230],
      [640, 230],
      [40, 710],
      [280, 710],
      [520, 710],
      [760, 710],
      [100, 950],
      [340, 950],
      [580, 950],
    ]
      .map(([x = 0, y = 0], i) => at(x, y, keycap(['2', '3', '4', '5', 'A', 'S', 'D', 'F'][i] ?? '')))
      .join(''),
    `<rect x="350" y="368" width="220" height="220" rx="20" fill="#1a0e28"/><path d="M420 440h80v80h-80z M440 400v160M480 400v160" fill="#c8a88a" ${pen(5, '#6a4a58')}/>`,
    at(476, 452, keycap('E', '#ffd27a'), 1, 15),
    // what she would need for five minutes
    at(
      430,
      1390,
      `<path d="M-20 -14H210L236 -6V6L210 14H-20z" fill="#c8d0dc" ${pen(5)}/><rect x="-210" y="-36" width="200" height="72" rx="34" fill="#ff8a4a" ${pen(6)}/><path d="M-180 -10H-50M-180 12H-50" stroke="#c8502a" stroke-width="8" stroke-linecap="round"/>`,
      1,
      -14,
    ),
    isGuarded
      ? closeHand('teoric', {
          ...masked,
          left: true,
          hold: 'cover',
          wrist: [640, 720],
          angle: -128,
          arm: 56,
          long: 360,
        })
      : closeHand('lira', { hold: 'point', wrist: [250, 830], angle: -62, arm: 112, long: 330 }),
  );

/** He hasn't come along. */
const overTheBridge = (): Drawing =>
  stack(
    sky(WIDTH, 760, 'day'),
    glow(460, 330, 420, '#fff3c0', 0.9),
    at(60, 200, cloud(300, '#ffffff', '#d4e8f6', 4)),
    at(470, 130, cloud(260, '#ffffff', '#d4e8f6', 8)),
    '<path d="M-10 566Q375 530 760 566V620H-10z" fill="#7fb884"/>',
    [60, 190, 600, 720].map((x, i) => at(x, 590, streetTree('#6fb478', i + 3, 200))).join(''),
    '<path d="M-10 580H760V1640H-10z" fill="#5fb0cc"/><path d="M-10 640h120M20 720h90M640 650h120M660 760h90M-10 820h70M690 880h70" stroke="#dff6fa" stroke-width="7" stroke-linecap="round"/>',
    // the deck, as long as one sentence
    `<path d="M392 584H468L950 1640H-90z" fill="#f0e6d6" ${pen(6, '#a4988a')}/>`,
    [620, 680, 780, 940, 1180]
      .map(y => {
        const half = 38 + (y - 584) * 0.46;
        return `<path d="M${430 - half} ${y}H${430 + half}" stroke="#d4c6b2" stroke-width="${2 + (y - 584) / 90}"/>`;
      })
      .join(''),
    [-1, 1]
      .map(side => {
        const x = (from: number): number => 430 + side * from;
        return `<path d="M${x(40)} 584L${x(520)} 1640H${x(960)}L${x(640)} 1100L${x(46)} 540z" fill="#e0d4c4" ${pen(6, '#8a7f78')}/><path d="M${x(46)} 540L${x(640)} 1100" stroke="#fbf6ec" stroke-width="22"/>`;
      })
      .join(''),
    person('teoric', { ...masked, stance: 'standing', at: [430, 670], height: 260, light: 'day' }),
    shoulder('lira', { at: [190, 800], head: 440, soft: 0, light: 'day' }),
  );

/** Nobody has ever seen him run. */
const threeRun = (): Drawing =>
  stack(
    sky(WIDTH, 620, 'day'),
    `<path d="M-10 500Q200 440 400 490T760 480V${HEIGHT}H-10z" fill="#7fb884"/>`,
    [70, 230, 540, 690].map((x, i) => at(x, 640, streetTree('#5fa870', i + 2, 300))).join(''),
    flight(WIDTH, 540, HEIGHT + 10, 300, 12),
    [
      [520, 800, 70],
      [250, 840, 76],
      [380, 1420, 190],
    ]
      .map(
        ([x, y, r = 0]) =>
          `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.16}" fill="#6a5468" fill-opacity=".35"/>`,
      )
      .join(''),
    person('sunglassesMan', {
      stance: 'towardsUs',
      at: [520, 800],
      height: 420,
      mood: 'angry',
      light: 'day',
    }),
    person('bigFan', {
      stance: 'towardsUs',
      facing: 'right',
      at: [250, 840],
      height: 450,
      mood: 'angry',
      light: 'day',
    }),
    person('toothpickMan', {
      stance: 'towardsUs',
      at: [400, 1420],
      height: 1130,
      mood: { gape: 0.9, wide: 0.6, brow: 0.7, frown: -0.8, open: 0.8, blush: 1 },
      light: 'day',
    }),
  );

/** Between the cap and the mask. */
const eyes = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#8fc8ee', '#ffe6c0'),
    closeUp('teoric', {
      ...masked,
      at: [385, 500],
      head: 790,
      look: { yaw: 8, pitch: 2 },
      mood: { open: 0.85, frown: 0.3, lean: 0 },
      light: 'day',
    }),
  );

export const wayHome = inFolder('pack/chapter11/bg_1/walk', {
  brokenKey: whole(() => brokenKey()),
  guarded: whole(() => brokenKey(true)),
  overTheBridge: whole(overTheBridge),
  threeRun: whole(threeRun),
  eyes: whole(eyes),
});
