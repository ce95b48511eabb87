/** The hot-spring story: a door with two cups behind it, a corridor that is slippery, warm water, and stairs. */

import { glow } from '#art/kit/light';
import { oldRoof } from '#art/kit/outdoors/houses';
import { ridge, sky } from '#art/kit/outdoors/sky';
import { foliage, lanterns } from '#art/kit/outdoors/street';
import { messages } from '#art/kit/phone/sets';
import { inLight } from '#art/kit/places/inLight';
import { place } from '#art/kit/places/place';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import type { Time } from '#art/kit/tone';
import { type Catalogue, type Drawing, view } from '#art/picture';
import { congratulation } from '#game/hall/view/zhang_16/episode_1/words';
import { foldedSwans } from './sideStories/foldedSwans';
import { teoricInTheHills } from './sideStories/teoric';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter19/${name}`;

const cup = (x: number): Drawing =>
  at(
    x,
    790,
    stack(
      at(0, -54, steam(22, 80, 0.7)),
      `<path d="M-30 -48H30L22 0H-22z" fill="#ffffff" ${pen(5)}/><path d="M-28 -34H28L26 -22H-26z" fill="#e8604f"/>`,
    ),
  );

/** Paper windows, lit from inside. */
const paperWindow = (x: number, y: number, width: number, height: number): Drawing =>
  stack(
    `<path d="M${x} ${y}h${width}v${height}h-${width}z" fill="#fff0c8" ${pen(9, '#6a4038')}/>`,
    [1, 2, 3].map(i => `<path d="M${x + (width * i) / 4} ${y}v${height}" ${pen(5, '#8a5a48')}/>`).join(''),
    [1, 2].map(i => `<path d="M${x} ${y + (height * i) / 3}h${width}" ${pen(5, '#8a5a48')}/>`).join(''),
  );

const bambooFence = (): Drawing =>
  stack(
    Array.from(
      { length: 16 },
      (_, i) =>
        `<path d="M${820 + i * 42} ${820 + (i % 3) * 8}h38v230h-38z" fill="${i % 2 ? '#c8b078' : '#b89c64'}" ${pen(4)}/>`,
    ).join(''),
    '<path d="M820 880H1450V896H820z M820 980H1450V996H820z" fill="#7a5a48"/>',
  );

/** The door on the left, what one has come for on the right. */
const villa = (): Drawing =>
  stack(
    sky(1450, 900, 'day'),
    at(0, 330, ridge(1450, 330, '#8fa8b0', 8, '#dce8e0')),
    [960, 1150, 1360]
      .map((x, i) => at(x, 620, foliage(360, 420, i % 2 ? '#f0a8b4' : '#7fa880', i + 3)))
      .join(''),
    bambooFence(),
    '<path d="M0 1040H1450V1624H0z" fill="#b8a890"/><path d="M0 1040H1450V1056H0z" fill="#e8dcc0"/>',
    `<path d="M0 420H830V1100H0z" fill="#a8684c" ${pen(8)}/>`,
    at(400, 430, oldRoof(960, 240, '#4f5a78', '#c8a070')),
    glow(375, 760, 420, '#ffdf9a', 0.7),
    `<path d="M170 520H580V1100H170z" fill="#ffe2a8" ${pen(14, '#6a4038')}/><path d="M170 960H580V1100H170z" fill="#c8946a"/>`,
    paperWindow(250, 580, 250, 180),
    `<path d="M240 790H510L530 822H220z" fill="#a8603c" ${pen(6)}/><path d="M250 822h20v230h-20z M480 822h20v230h-20z" fill="#7a4438"/>`,
    cup(326),
    cup(424),
    `<path d="M170 520H250V1100H170z M500 520H580V1100H500z" fill="#8a4f40" ${pen(7)}/>`,
    '<path d="M170 520H580V600Q530 630 478 600Q426 630 375 600Q324 630 272 600Q220 630 170 600z" fill="#3f5f98"/>',
    words('汤', 375, 590, 62, '#ffffff'),
    paperWindow(630, 600, 160, 260),
    at(20, 446, lanterns(400, 5, true), 2),
    `<path d="M130 1100H620L690 1180H60z" fill="#d8c8ac" ${pen(6)}/>`,
    // the water
    `<ellipse cx="1180" cy="1240" rx="320" ry="96" fill="#8fd0cc" ${pen(7, '#6a6880')}/>`,
    [0, 1, 2, 3, 4, 5, 6, 7, 8]
      .map(i => {
        const a = Math.PI * (i / 8);
        return `<ellipse cx="${1180 + Math.cos(a) * 320}" cy="${1250 + Math.sin(a) * 96}" rx="58" ry="36" fill="${i % 2 ? '#8f8aa0' : '#a8a2b4'}" ${pen(5)}/>`;
      })
      .join(''),
    [1040, 1180, 1320].map(x => at(x, 1210, steam(70, 180, 0.6), 1.6)).join(''),
  );

/** Along the left wall, smaller and smaller. */
const slidingDoors = (): Drawing => {
  const top = (x: number): number => 90 + x * 1.55;
  const bottom = (x: number): number => 1270 - x * 2.2;
  const door = (near: number, far: number): Drawing => {
    const middle = (near + far) / 2;
    return stack(
      `<path d="M${near} ${top(near)}L${far} ${top(far)}V${bottom(far)}L${near} ${bottom(near)}z" fill="#fff3d4" ${pen(7, '#8a5a48')}/>`,
      `<path d="M${middle} ${top(middle)}V${bottom(middle)}M${near} 700L${far} 680" ${pen(4, '#a87858')}/>`,
    );
  };
  return door(30, 130) + door(150, 206);
};

/** A long floor, freshly polished, and a door that is not quite shut. */
const corridor = (): Drawing =>
  stack(
    flood(750, HIGH, '#e8c498', '#b87a58'),
    `<path d="M0 0H750L500 420H250z" fill="#8a5a48"/><path d="M250 420H500V860H250z" fill="#d8a878" ${pen(6)}/>`,
    `<path d="M0 0L250 420V860L0 ${HIGH}z" fill="#f0d4a8" ${pen(6)}/><path d="M750 0L500 420V860L750 ${HIGH}z" fill="#e4c090" ${pen(6)}/>`,
    `<path d="M250 860H500L750 ${HIGH}H0z" fill="#a8684c" ${pen(6)}/><path d="M340 860L250 ${HIGH}M410 860L500 ${HIGH}" ${pen(5, '#8a4f40')}/><path d="M330 880H430L540 ${HIGH}H230z" fill="#ffe6b8" fill-opacity=".35"/>`,
    slidingDoors(),
    `<g transform="translate(750 0) scale(-1 1)">${slidingDoors()}</g>`,
    glow(392, 640, 220, '#fff0b8', 0.9),
    `<path d="M296 500H454V860H296z" fill="#fff6d0" ${pen(7, '#6a4038')}/><path d="M296 500H416V860H296z" fill="#b8744f" ${pen(6, '#6a4038')}/><circle cx="398" cy="690" r="8" fill="#ffd27a"/>`,
    at(215, 330, lanterns(160, 3, true), 2),
  );

/** Fifteen steps, whoever counts them. */
const stairs = (): Drawing =>
  stack(
    sky(750, 900, 'day'),
    at(0, 260, ridge(750, 420, '#8fa8b0', 5, '#dce8e0')),
    at(90, 640, foliage(440, 460, '#6f9f78', 4)),
    at(680, 620, foliage(440, 480, '#f0a8b4', 7)),
    `<path d="M0 760H750V${HIGH}H0z" fill="#8fae84"/>`,
    `<path d="M196 420h40v360h-40z M514 420h40v360h-40z" fill="#c8503f" ${pen(6)}/>`,
    at(375, 440, oldRoof(480, 130, '#4f5a78', '#c8a070')),
    at(236, 470, lanterns(140, 3, true), 2),
    Array.from({ length: 15 }, (_, i) => {
      const y = (n: number) => 770 + n * 30 + n * n * 1.9;
      const half = 120 + i * 17;
      return `<path d="M${375 - half} ${y(i)}H${375 + half}V${y(i + 1)}H${375 - half}z" fill="#c8bca8" ${pen(4)}/><path d="M${375 - half} ${y(i)}H${375 + half}v${8 + i}H${375 - half}z" fill="#f0e6d0"/>`;
    }).join(''),
  );

const pool = (time: Time): Drawing => place('hotSpring', { width: 750, height: HIGH, time, at: [1800, 812] });

export const chapter16: Catalogue = {
  ...teoricInTheHills,
  ...foldedSwans,
  [file('screen1.png')]: inLight([375, 500], stairs),
  [file('screen2.png')]: view(1450, HIGH, villa),
  [file('screen3.png')]: view(750, HIGH, () => pool('day')),
  [file('screen3_night.png')]: view(750, HIGH, () => pool('night')),
  [file('screen4.png')]: inLight([375, 420], corridor, '#9a4a5c'),
  ...messages(congratulation, 'teoric'),
};
