/** The world laughs at her, he offers her a deal, and a tower waits. */
import { burst, flame, focusLines, sparks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { handInSleeve } from '#art/kit/hands/grips';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { driftingCloud } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { framed, strip } from '#art/kit/panel';
import { place } from '#art/kit/places/place';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { far, looming, near, type Stand, shadow } from '#art/kit/stands';
import { neon } from '#art/kit/things/decoration';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { hisHand, lira, street, varen } from './confessionPeople';
import { comments, daySky, keepOut, receipt } from './things';
import { clubTower } from './tower';

const door = (): Drawing =>
  '<path d="M0 0L170 30L150 440L-30 400z" fill="#a8643a" stroke="#3a2340" stroke-width="8" stroke-linejoin="round"/><path d="M26 40l110 20l-8 130l-110 -20z M12 220l110 20l-8 150l-110 -20z" fill="#8a4a2c"/><circle cx="6" cy="216" r="13" fill="#ffd27a" stroke="#3a2340" stroke-width="5"/>';

const whisperer = (name: Parameters<typeof near>[0], stand: Stand): Drawing =>
  near(name, { light: looming, ...stand });

const mockers: Catalogue = {
  // 210: the voices of two years and of two days.
  'pack/chapter5/bg_1/long3_1.png': strip(700, 1176, () => [
    framed(
      { width: 700, height: 600, bottom: [0, 50] },
      stack(
        flood(700, 650, '#1a1038', '#4a2a68'),
        whisperer('reporter', {
          x: 118,
          y: 250,
          scale: 1.15,
          view: 'right',
          expression: 'cold',
          gaze: [7, 8],
          tilt: 12,
        }),
        whisperer('passerBy', { x: 604, y: 250, scale: 1.1, view: 'left', expression: 'laugh', tilt: -10 }),
        glow(352, 520, 260, '#ffe0a0', 0.7),
        far('lira', { x: 352, y: 900, scale: 0.36, expression: 'sad', pose: 'pockets', tilt: -6 }),
      ),
    ),
    framed(
      { y: 632, width: 700, height: 544, top: [0, 50] },
      stack(
        flood(700, 544, '#2a1c50', '#6a3a78', 20),
        at(
          70,
          60,
          '<rect width="300" height="560" rx="34" fill="#0e0a24" stroke="#8a7ac0" stroke-width="8"/>',
        ),
        `<svg x="84" y="78" width="272" height="480" viewBox="0 0 272 480">${flood(272, 480, '#23306a', '#8a4a86')}${near('lira', { x: 136, y: 190, scale: 0.62, expression: 'sad', gaze: [0, 8] })}</svg>`,
        at(330, 120, comments(['代打吧', '剧本，散了', '她谁啊？', '开挂了吧', '女的？？'], 340, 80)),
      ),
    ),
  ]),
  'pack/chapter5/bg_1/long3_2.png': strip(700, 1253, () => [
    framed(
      { y: 20, width: 700, height: 600, bottom: [0, -40] },
      // Two years ago: a door that was not quite shut.
      stack(
        flood(700, 600, '#140c2e', '#33205a'),
        '<path d="M470 0h150l60 600H430z" fill="#ffe2a0"/>',
        glow(550, 320, 420, '#ffd27a', 0.75),
        shadow('staff', { x: 560, y: 640, scale: 0.36 }, '#5a3a5c'),
        shadow('ostan', { x: 640, y: 660, scale: 0.36 }, '#6a4868'),
        '<path d="M620 0h80v600h-20z" fill="#2a1a4a"/>',
        near('lira', {
          x: 140,
          y: 430,
          scale: 0.84,
          view: 'right',
          expression: 'sad',
          gaze: [7, -2],
          tilt: 5,
          light: looming,
        }),
      ),
    ),
    framed(
      { y: 600, width: 700, height: 653, top: [40, 0] },
      stack(
        flood(700, 653, '#8a3a8c', '#ff9ac0', 30),
        focusLines(700, 653, [470, 260], '#ffffff', 1),
        near('mirela', {
          x: 460,
          y: 300,
          scale: 1.25,
          view: 'left',
          expression: 'smile',
          pose: 'think',
          tilt: -6,
        }),
      ),
    ),
  ]),
  // 211: “This time we do not hide.”
  'pack/chapter5/bg_1/long4.png': strip(700, 600, () => [
    framed(
      { width: 700, height: 592 },
      stack(
        flood(700, 592, '#33205a', '#ff7a4a', 60),
        focusLines(700, 592, [370, 290], '#ffd9a0', 0.7),
        at(370, 290, sparks(260, '#ffe08a', 18)),
        at(120, 420, hisHand('open'), 1.12, 74),
        at(610, 190, `<g transform="scale(-1 1)">${handInSleeve('open', '#f5b544')}</g>`, 0.98, -104),
      ),
    ),
  ]),
  'pack/chapter5/bg_1/rolebg4.png': picture(700, 1008, () =>
    framed(
      { width: 700, height: 1008 },
      stack(
        flood(700, 1008, '#7a1c3c', '#ff8a3a'),
        focusLines(700, 1008, [350, 560], '#ffd27a', 0.75),
        at(110, 1030, flame(620)),
        at(600, 1030, flame(720)),
        at(350, 560, sparks(470, '#ffe08a', 26, 5)),
        varen({ x: 350, y: 570, scale: 1.45, expression: 'smile', tilt: -4 }),
      ),
    ),
  ),
  ...Object.fromEntries(
    [...'反击吧少女'].map((word, i) => [
      `pack/chapter5/bg_1/txtbg${i + 1}.png`,
      picture(160, 160, () =>
        at(
          80,
          80,
          `${burst(78, '#ffffff', '#7a1c3c', 11, i + 3)}${soundWord(word, 84, { fill: '#e4402c', rim: '#fff3c8', halo: '#ffffff', tilt: i % 2 ? 7 : -7 })}`,
        ),
      ),
    ]),
  ),
};

const deal: Catalogue = {
  // 212: one day, and a door if need be.
  'pack/chapter5/bg_1/long5_1.png': strip(700, 1252, () => [
    framed(
      { width: 700, height: 650, bottom: [0, -40] },
      stack(
        street(700, 650, 1560),
        dim(700, 650, 0.1, '#ff9a5a'),
        lira({ x: 520, y: 400, scale: 0.98, view: 'west', expression: 'cold', tilt: 6 }),
        varen({ x: 215, y: 340, scale: 1.05, view: 'east', expression: 'smile', tilt: 5 }),
      ),
    ),
    framed(
      { y: 634, width: 700, height: 618, top: [40, 0] },
      stack(
        flood(700, 618, '#ffe08a', '#ff9a5a', 20),
        focusLines(700, 618, [520, 330], '#ffffff', 0.8),
        at(470, 130, door(), 1, 14),
        far('varen', {
          x: 170,
          y: 610,
          scale: 0.34,
          clothes: 'modern',
          view: 'right',
          pose: 'kick',
          expression: 'neutral',
        }),
      ),
      at(560, 520, burst(110, '#ffffff', '#3a2340', 13) + soundWord('砰！', 92, { fill: '#ffd24a' })),
    ),
  ]),
  'pack/chapter5/bg_1/long5_2.png': strip(700, 1847, () => [
    framed(
      { y: 30, width: 700, height: 610 },
      stack(
        street(700, 610, 1700, 1.9),
        dim(700, 610, 0.16, '#ff9a5a'),
        glow(620, 140, 520, '#fff0c0', 0.8),
        at(96, 130, door(), 1.02, 9),
        at(
          196,
          330,
          `<path d="M0 0l20 34" stroke="#3a2340" stroke-width="5"/><path d="M6 34h92v56H6l-20 -28z" fill="#fffaf0" stroke="#3a2340" stroke-width="6" stroke-linejoin="round"/>${words('¥800', 50, 74, 32, '#c23a30')}`,
          1.15,
          6,
        ),
        lira({
          x: 486,
          y: 290,
          scale: 1.06,
          view: 'right',
          expression: 'shy',
          pose: 'think',
          tilt: 6,
          gaze: [-8, 6],
        }),
      ),
    ),
    framed(
      { y: 670, width: 700, height: 600, bottom: [0, 40] },
      stack(
        flood(700, 640, '#7a1c3c', '#d8503a', 20),
        focusLines(700, 640, [250, 260], '#ff9a6a', 0.9),
        at(120, 40, receipt(), 1, -7),
        at(196, 690, hisHand('keys'), 1.25, 6),
      ),
      at(560, 130, soundWord('唰！', 118, { tilt: 8 })),
    ),
    framed(
      { y: 1290, width: 700, height: 557, top: [0, 40] },
      stack(
        street(700, 557, 1100, 1.5),
        varen({ x: 190, y: 160, scale: 0.72, view: 'right', expression: 'surprised', gaze: [5, 7] }),
        lira({ x: 505, y: 310, scale: 1.08, view: 'left', expression: 'laugh', tilt: -8 }),
      ),
    ),
  ]),
};

const gate: Catalogue = {
  // 216: how high it is.
  'pack/chapter5/bg_1/long6.png': strip(700, 1371, () => [
    framed(
      { width: 700, height: 1371 },
      stack(
        daySky(700, 1371),
        glow(110, 150, 420, '#fff6d0', 0.9),
        at(-60, 330, driftingCloud(360, 130, '#ffffff', '#cfe8f8', 4)),
        at(470, 210, driftingCloud(330, 110, '#ffffff', '#cfe8f8', 7)),
        at(0, 700, houses(330, 560, '#9fb8d8', '#e8f6ff', 4, 0.4)),
        at(480, 760, houses(260, 500, '#8fa8cc', '#e8f6ff', 9, 0.4)),
        clubTower(700, 1240),
        '<path d="M0 1180h700v191h-700z" fill="#c8b8c8"/><path d="M0 1174h700v14h-700z" fill="#f4e4d8"/>',
        [30, 640].map((x, i) => at(x, 1230, streetTree('#6fb478', i + 3, 330))).join(''),
        near('lira', { x: 236, y: 1190, scale: 0.72, view: 'back' }),
        near('varen', { x: 470, y: 1130, scale: 0.78, view: 'back', clothes: 'modern' }),
        glow(120, 1000, 520, '#fff0c0', 0.35),
      ),
    ),
  ]),
  // 217: a line on the ground.
  'pack/chapter5/bg_1/long7_1.png': strip(700, 1020, () => [
    framed(
      { width: 700, height: 580, bottom: [0, -40] },
      stack(
        daySky(700, 580),
        '<path d="M0 90h700v490h-700z" fill="#dfe6f4"/><path d="M0 90h700v16h-700z" fill="#5f8fc0"/>',
        [40, 220, 400, 580]
          .map(
            x =>
              `<path d="M${x} 130h150v450h-150z" fill="#9fc8e4"/><path d="M${x} 130h60l-60 200z" fill="#ffffff" fill-opacity=".5"/>`,
          )
          .join(''),
        at(212, 176, keepOut(), 0.82),
        lira({ x: 112, y: 176, scale: 0.62, view: 'right', expression: 'neutral', gaze: [8, 3] }),
        varen({ x: 576, y: 176, scale: 0.78, view: 'left', expression: 'neutral', gaze: [-7, 5], tilt: -4 }),
      ),
    ),
    framed(
      { y: 566, width: 700, height: 454, top: [34, 0] },
      stack(
        flood(700, 454, '#d8d0e0', '#b8a8c4'),
        '<path d="M330 0h44l60 454h-70z" fill="#ffc83a"/>',
        far('lira', { x: 190, y: 420, scale: 0.92 }),
        far('varen', { x: 560, y: 420, scale: 0.98, clothes: 'modern' }),
      ),
    ),
  ]),
  'pack/chapter5/bg_1/long7_2.png': strip(700, 1788, () => [
    framed(
      { y: 20, width: 700, height: 840, bottom: [0, 50] },
      stack(
        flood(700, 890, '#fff0c8', '#ffb88a'),
        at(430, 300, neon('KORVA', 92, '#4fb8f0')),
        shadow('ostan', { x: 540, y: 760, scale: 0.25 }, '#d99a8a'),
        shadow('fenno', { x: 470, y: 770, scale: 0.24, pose: 'wave' }, '#e0a490'),
        glow(350, 330, 620, '#ffffff', 0.75),
        '<path d="M0 780h700v110H0z" fill="#f0c8a8"/><path d="M0 0h90v890H0z M610 0h90v890h-90z" fill="#5f8fc0"/><path d="M90 0h16v890H90z M594 0h16v890h-16z" fill="#dff2ff"/><path d="M0 0h60L20 890H0z M640 0h40l-30 890h-40z" fill="#ffffff" fill-opacity=".3"/>',
        lira({ x: 290, y: 480, scale: 1.12, view: 'left', expression: 'smile', tilt: -7 }),
      ),
    ),
    framed(
      { y: 890, width: 700, height: 898, top: [0, 50] },
      stack(
        place('shoppingStreet', { width: 700, height: 898, time: 'day', at: [1800, 760], zoom: 1.3 }),
        glow(330, 460, 520, '#ffd27a', 0.7),
        varen({ x: 330, y: 480, scale: 1.2, expression: 'smile', tilt: -4 }),
        at(560, 880, hisHand('open'), 0.8, 10),
        at(574, 650, flame(110)),
        '<path d="M0 0L250 0L40 898H0z M420 0h60L270 898h-60z" fill="#ffffff" fill-opacity=".13"/>',
      ),
    ),
  ]),
};

export const challenge: Catalogue = { ...mockers, ...deal, ...gate };
