/** Episode 2's comic: fire against somebody who only snaps his fingers, and the one who steps between them. */

import { flame, focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { dice, glow } from '#art/kit/light';
import { framed, strip } from '#art/kit/panel';
import { halves } from '#art/kit/panorama';
import { dogTrots } from '#art/kit/people/dog';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place, scenery } from '#art/kit/places/place';
import { HIGH, WIDE } from '#art/kit/places/planes';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, uid, view } from '#art/picture';

const street = scenery('shoppingStreet', 'day');
const fire = { wearing: 'modern' } as const;
const officer = { wearing: 'officer' } as const;

/** Row before row of flames, the nearest ones the smallest. */
const wallOfFire = (width: number, height: number): Drawing => {
  const roll = dice(4);
  const rows = [
    [0.45, 0.42, 5],
    [0.72, 0.42, 6],
    [1, 0.5, 5],
    [1, 0.3, 8],
    [1, 0.18, 12],
  ] as const;
  return rows
    .flatMap(([floor, tall, count]) =>
      Array.from({ length: count }, (_, i) => {
        const x = ((i + roll() * 0.6) / (count - 0.5)) * width;
        return at(x, height * floor, flame(height * tall * (0.75 + roll() * 0.35)), 1, (roll() - 0.5) * 10);
      }),
    )
    .join('');
};

const darkened = (width: number, height: number, spot: readonly [number, number], zoom: number): Drawing =>
  stack(street(width, height, spot, zoom), dim(width, height, 0.45, '#1c1446'));

const panels: Catalogue = {
  // 302: he is calm, and then he is not.
  'pack/chapter4/bg_2/man1.png': strip(700, 1010, () => [
    framed(
      { width: 700, height: 1000 },
      stack(
        darkened(700, 1000, [1500, 700], 2),
        closeUp('varen', {
          ...fire,
          mood: { open: 0.8 },
          look: { yaw: -16 },
          at: [350, 470],
          head: 700,
          light: 'dusk',
        }),
      ),
    ),
  ]),
  'pack/chapter4/bg_2/man2.png': strip(700, 1010, () => [
    framed(
      { width: 700, height: 1000 },
      stack(
        flood(700, 1000, '#4a1020', '#ff7a3a'),
        at(350, 1040, flame(900), 1.1),
        closeUp('varen', {
          ...fire,
          mood: 'angry',
          look: { yaw: -16 },
          at: [350, 470],
          head: 700,
          light: { rim: '#ffd27a', air: '#ff5a2a', strength: 0.5 },
        }),
      ),
    ),
  ]),
  'pack/chapter4/bg_2/mainbg3.png': picture(706, 1184, () =>
    framed({ width: 706, height: 1184 }, flood(706, 1184, '#2a0c28', '#8a1f24')),
  ),
  'pack/chapter4/bg_2/xian2.png': picture(690, 1164, () =>
    focusLines(690, 1164, [345, 600], '#ffb45a', 0.55),
  ),
  'pack/chapter4/bg_2/huobg.png': picture(640, 980, () => at(320, 970, flame(940))),
  'pack/chapter4/bg_2/role2.png': picture(620, 620, () =>
    person('varen', {
      ...fire,
      stance: 'catching',
      from: 195,
      at: [300, 900],
      height: 780,
      light: { rim: '#ffe08a', air: '#ff5a2a', strength: 0.5 },
    }),
  ),
  // 303: he lets go.
  'pack/chapter4/bg_2/man3_1.png': strip(750, 1293, () => [
    framed(
      { x: 25, y: 20, width: 700, height: 1273 },
      stack(
        flood(700, 1273, '#ff9a3a', '#c82c24', 60),
        streaks(700, 1273, '#ffe08a', 62, 70),
        person('varen', {
          ...fire,
          stance: 'pointing',
          mood: 'angry',
          eyes: 'ahead',
          at: [470, 1360],
          height: 1150,
          light: { rim: '#fff0b0', air: '#ff6a2a', strength: 0.45 },
        }),
        at(96, 540, flame(330), 1.2, -78),
        at(130, 520, sparks(260, '#ffe9a0', 30)),
      ),
    ),
  ]),
  'pack/chapter4/bg_2/man3_2.png': strip(750, 1155, () => [
    framed(
      { x: 25, width: 700, height: 1125 },
      stack(
        darkened(700, 1125, [900, 800], 1.3),
        glow(350, 560, 700, '#ff7a2a', 0.9),
        [0, 1, 2, 3, 4, 5].map(i => at(700 - i * 130, 330 + i * 84, flame(380 + i * 50), 1, -112)).join(''),
        at(360, 800, soundWord('呼——', 190, { fill: '#ffe08a', rim: '#b8241c', tilt: 24 })),
      ),
    ),
  ]),
  'pack/chapter4/bg_2/xian3_1.png': picture(724, 1277, () => streaks(724, 1277, '#ffffff', 62, 16, 11)),
  'pack/chapter4/bg_2/xian3_2.png': picture(724, 1155, () => streaks(724, 1155, '#ffffff', 34, 16, 12)),
  // 304: and somebody only snaps his fingers.
  'pack/chapter4/bg_2/man4.png': strip(704, 1900, () => [
    framed(
      { x: 2, y: 20, width: 700, height: 620 },
      stack(
        flood(700, 620, '#12202c', '#2f6a70', 80),
        glow(60, 320, 420, '#ff8a3a', 0.9),
        closeUp('halden', {
          ...officer,
          mood: { open: 0.72, brow: -0.1 },
          look: { yaw: 22, pitch: -3 },
          eyes: 'ahead',
          at: [390, 330],
          head: 640,
          light: { rim: '#ffb46a', air: '#5fb0a0', strength: 0.4, left: true },
        }),
      ),
    ),
    framed(
      { x: 2, y: 670, width: 700, height: 1210 },
      stack(
        flood(700, 1210, '#0c1a24', '#3f8a84', 80),
        focusLines(700, 1210, [330, 640], '#8fe0c8', 0.7),
        glow(330, 640, 420, '#d8fff0', 0.5),
      ),
    ),
  ]),
  'pack/chapter4/bg_2/man4_1.png': picture(620, 760, () =>
    closeHand('halden', {
      ...officer,
      hold: 'pinch',
      wrist: [320, 560],
      angle: -84,
      long: 430,
      light: 'night',
    }),
  ),
  'pack/chapter4/bg_2/xian4.png': picture(260, 200, () =>
    stack(
      at(120, 110, sparks(100, '#c8fff0', 18)),
      at(130, 60, soundWord('啪', 92, { fill: '#ffffff', rim: '#1f5a54' })),
    ),
  ),
};

const steppedBetween = (wearing: 'slippers' | 'barefoot'): Drawing =>
  person('lira', {
    wearing,
    stance: 'catching',
    seen: 'front',
    mood: { open: 0.2, brow: -0.3, frown: -0.6 },
    at: [390, 1100],
    height: 590,
    light: 'dusk',
  });

const leftFoot = (drawing: Drawing): Drawing => {
  const id = uid('foot');
  return `<clipPath id="${id}"><rect x="400" y="1010" width="120" height="120"/></clipPath><g clip-path="url(#${id})">${drawing}</g>`;
};

const pages: Catalogue = {
  'pack/chapter4/bg_2/mainbg1.png': view(750, HIGH, () =>
    stack(
      darkened(750, HIGH, [1400, 812], 1.05),
      glow(120, 1050, 620, '#ff7a2a', 0.75),
      glow(640, 1050, 620, '#5fd0b8', 0.6),
      streaks(750, HIGH, '#ffffff', -18, 12),
      person('varen', {
        ...fire,
        stance: 'standing',
        facing: 'right',
        mood: 'angry',
        look: { yaw: -40 },
        eyes: 'ahead',
        at: [160, 1480],
        height: 900,
        light: { rim: '#ffd27a', air: '#ff6a2a', strength: 0.35, left: true },
      }),
      at(60, 1080, flame(170)),
      person('halden', {
        ...officer,
        stance: 'standing',
        mood: { open: 0.8 },
        look: { yaw: 44 },
        eyes: 'ahead',
        at: [590, 1480],
        height: 920,
        light: { rim: '#a8fff0', air: '#3f8a9a', strength: 0.4 },
      }),
    ),
  ),
  // She has stepped between them. Nobody can see her yet.
  'pack/chapter4/bg_2/mainbg2.png': view(750, HIGH, () =>
    stack(
      street(750, HIGH, [1400, 812], 1.15),
      glow(380, 700, 760, '#fff3d0', 0.7),
      at(390, 560, sparks(190, '#ffb45a', 14)),
      steppedBetween('slippers'),
      // The left one has not come along.
      leftFoot(steppedBetween('barefoot')),
    ),
  ),
  'pack/chapter4/bg_2/huobg2.png': picture(800, 1800, () =>
    stack(flood(800, 1800, '#c82c24', '#ff8a2a'), wallOfFire(800, 1800)),
  ),
  'pack/chapter4/bg_2/role5.png': picture(520, 620, () =>
    person('varen', {
      ...fire,
      stance: 'stumbling',
      seen: 'back',
      at: [250, 900],
      height: 880,
      light: { rim: '#ffe08a', air: '#ff5a2a', strength: 0.4 },
    }),
  ),
};

const places: Catalogue = {
  'pack/chapter4/bg_2/screen11.png': picture(750, HIGH, () =>
    place('bedroomAfterFire', { width: 750, height: HIGH, time: 'day', at: [700, 812] }),
  ),
  // Somebody walks a dog: not a day on which people disappear.
  ...halves(
    'pack/chapter4/bg_2/screen2',
    () =>
      place('shoppingStreet', {
        width: WIDE,
        height: HIGH,
        time: 'day',
        people: stack(
          person('passerBy', { stance: 'walking', at: [2560, 1180], height: 560, light: 'day' }),
          dogTrots(2400, 1190, 0.46),
        ),
      }),
    'png',
  ),
  'pack/chapter4/bg_2/pop-22.png': picture(740, 620, () =>
    stack(
      at(370, 310, sparks(300, '#c8d8ff', 26)),
      at(370, 310, soundWord('轰！', 330, { fill: '#fff0a0', rim: '#4a2a8a' })),
    ),
  ),
};

export const duel: Catalogue = { ...places, ...panels, ...pages };
