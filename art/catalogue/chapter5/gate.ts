/** At the club's door: he may not go in, she has to. Cold glass, and one warm colour that is his. */
import { flame } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { driftingCloud } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { framed, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import { neon } from '#art/kit/things/decoration';
import type { Catalogue, Drawing } from '#art/picture';
import { her, him } from './street';
import { daySky, keepOut } from './things';
import { clubTower } from './tower';

/** The glass front, as one sees it when one stands before it. */
const entrance = (height: number): Drawing =>
  stack(
    daySky(700, height),
    `<path d="M0 90h700v${height - 90}h-700z" fill="#dfe6f4"/><path d="M0 90h700v16h-700z" fill="#5f8fc0"/>`,
    [40, 220, 400, 580]
      .map(
        x =>
          `<path d="M${x} 130h150v${height - 130}h-150z" fill="#9fc8e4"/><path d="M${x} 130h60l-60 200z" fill="#ffffff" fill-opacity=".5"/>`,
      )
      .join(''),
  );

/** What he has behind him when one looks back from the door. */
const square = (height: number): Drawing =>
  stack(
    daySky(700, height),
    at(-30, 380, houses(370, 330, '#9fb8d8', '#e8f6ff', 4, 0.4)),
    at(420, 350, houses(330, 360, '#8fa8cc', '#e8f6ff', 9, 0.4)),
    `<path d="M0 690h700v${height - 690}h-700z" fill="#c9c4d6"/><path d="M0 684h700v14h-700z" fill="#f4ecea"/>`,
    [60, 650].map((x, i) => at(x, 760, streetTree('#6fb478', i + 3, 440))).join(''),
  );

export const gate: Catalogue = {
  // 216: how high it is, and how small they are.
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
        clubTower(700, 1160),
        '<path d="M0 1100h700v271h-700z" fill="#c9c4d6"/><path d="M0 1094h700v14h-700z" fill="#f4ecea"/>',
        [30, 660].map((x, i) => at(x, 1150, streetTree('#6fb478', i + 3, 330))).join(''),
        '<path d="M-10 1290L710 1240V1262L-10 1314Z" fill="#ffc83a"/>',
        '<path d="M236 1330L480 1371H580L280 1326z M400 1326L600 1371H700L436 1322z" fill="#5a5484" fill-opacity=".4"/>',
        person('varen', { ...him, seen: 'back', stance: 'pocket', at: [250, 1336], height: 400 }),
        person('lira', { ...her, seen: 'back', at: [416, 1332], height: 360 }),
        glow(120, 1000, 520, '#fff0c0', 0.35),
      ),
    ),
  ]),
  // 217: a line on the ground.
  'pack/chapter5/bg_1/long7_1.png': strip(700, 1020, () => [
    framed(
      { width: 700, height: 580, bottom: [0, -40] },
      stack(
        entrance(580),
        at(212, 190, keepOut(), 0.82),
        person('lira', {
          ...her,
          stance: 'hip',
          facing: 'right',
          mood: { open: 0.75, squint: 0.3, wry: 0.8, smile: -0.2 },
          look: { yaw: -34 },
          eyes: 'ahead',
          at: [120, 1040],
          height: 980,
        }),
        person('varen', {
          ...him,
          mood: { open: 1.05, brow: 0.5, smile: 0.2 },
          look: { yaw: 30, pitch: -4 },
          eyes: 'ahead',
          at: [580, 1130],
          height: 1090,
        }),
      ),
    ),
    framed(
      { y: 566, width: 700, height: 454, top: [34, 0] },
      stack(
        flood(700, 454, '#d8d0e0', '#b8a8c4'),
        '<path d="M300 0h90l-30 454H230z" fill="#ffc83a"/><path d="M300 0h16l-60 454H230z" fill="#ffe9a0"/>',
        person('lira', { seen: 'side', stance: 'walking', at: [110, 420], height: 1300 }),
        person('varen', { wearing: 'modern', seen: 'side', at: [560, 420], height: 1460 }),
      ),
    ),
  ]),
  'pack/chapter5/bg_1/long7_2.png': strip(700, 1788, () => [
    framed(
      { y: 20, width: 700, height: 840, bottom: [0, 50] },
      stack(
        flood(700, 890, '#fff0c8', '#ffb88a'),
        at(430, 250, neon('KORVA', 92, '#4fb8f0')),
        '<path d="M0 780h700v110H0z" fill="#f0c8a8"/>',
        person('ostan', { stance: 'waving', at: [540, 810], height: 340 }),
        glow(350, 330, 620, '#ffffff', 0.75),
        person('lira', {
          stance: 'overShoulder',
          from: 150,
          mood: { open: 0.9, smile: 0.5, frown: -0.5, blush: 0.9 },
          look: { yaw: 44, pitch: 2 },
          at: [270, 1560],
          height: 1400,
          bottom: 900,
          light: 'room',
        }),
        '<path d="M0 0h90v890H0z M610 0h90v890h-90z" fill="#5f8fc0"/><path d="M90 0h16v890H90z M594 0h16v890h-16z" fill="#dff2ff"/><path d="M0 0h60L20 890H0z M640 0h40l-30 890h-40z" fill="#ffffff" fill-opacity=".3"/>',
      ),
    ),
    framed(
      { y: 890, width: 700, height: 898, top: [0, 50] },
      stack(
        square(898),
        glow(330, 460, 520, '#ffd27a', 0.7),
        sparkle(700, 898, 40, ['#ffd870', '#ff9a4a', '#fff6d8'], 12, 12),
        closeUp('varen', {
          wearing: 'modern',
          mood: { smile: 0.9, open: 0.85, squint: 0.45, brow: 0.4, frown: -0.7, blush: 0.45 },
          look: { yaw: 8, pitch: -6 },
          at: [380, 490],
          head: 440,
          light: 'lamp',
        }),
        closeHand('varen', {
          wearing: 'modern',
          hold: 'offer',
          wrist: [590, 870],
          angle: -96,
          long: 190,
          light: 'lamp',
        }),
        at(580, 690, flame(110)),
        '<path d="M0 0L250 0L40 898H0z M420 0h60L270 898h-60z" fill="#ffffff" fill-opacity=".13"/>',
        shoulder('lira', { at: [60, 800], head: 460, light: 'room' }),
      ),
    ),
  ]),
};
