/** Where chapter 2 happens: at home, in the street, in the mall, at the hospital. */
import { ember, flurry, paper, petal } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { panorama } from '#art/kit/panorama';
import { closeUp, person } from '#art/kit/people/person';
import { dark } from '#art/kit/people/silhouette';
import { type PlaceName, place } from '#art/kit/places/place';
import { at, fade, flood, pen, stack, words } from '#art/kit/shapes';
import { neon } from '#art/kit/things/decoration';
import { steam } from '#art/kit/things/kitchen';
import { bubbleTea } from '#art/kit/things/props';
import type { Time } from '#art/kit/tone';
import { type Catalogue, type Drawing, patch, picture, through, view } from '#art/picture';
import { figurine, raincoats, redUmbrella } from './things';

const HIGH = 1624;
const ink = pen();

/** A place at full height, and what stands in it. */
const background = (
  name: PlaceName,
  time: Time,
  spot: readonly [number, number],
  zoom = 1,
  ...more: (() => Drawing)[]
) =>
  view(750, HIGH, () =>
    stack(place(name, { width: 750, height: HIGH, time, at: spot, zoom }), ...more.map(draw => draw())),
  );

/** The poster that half the town walks past: he has never smiled at so many people. */
const poster = (width: number, height: number): Drawing => {
  const inside = stack(
    flood(width, height, '#2a1236', '#c8382c'),
    glow(width * 0.62, height * 0.42, height * 0.75, '#ffb45a', 0.9),
    flurry({ width, height, bit: ember, colours: ['#ffd27a', '#ff8a4a'], count: 40, size: height * 0.03 }),
    closeUp('varen', {
      at: [width * 0.64, height * 0.42],
      head: height * 0.62,
      look: { yaw: 18 },
      mood: { smile: 1, open: 0.9, wry: 0.3 },
      bottom: height + 20,
    }),
    fade(width, height * 0.55, height * 0.45, '#1a0a26'),
    words('夜归', width * 0.2, height * 0.34, height * 0.26, '#ffe0a0'),
    words('全城都在等你回来', width * 0.5, height * 0.9, height * 0.105, '#ffffff'),
    `<rect x="4" y="4" width="${width - 8}" height="${height - 8}" fill="none" stroke="#f4e0c0" stroke-width="8"/>`,
  );
  return through(width, height, inside, fill => `<rect width="${width}" height="${height}" fill="${fill}"/>`);
};

/** Eggs in a pan that hides the pot of two evenings ago. */
const eggs = (count: number) => (): Drawing =>
  stack(
    `<ellipse cx="375" cy="1010" rx="250" ry="40" fill="#3a1a20" fill-opacity=".4"/><path d="M600 900L790 820l14 34L616 946z" fill="#4a3440" ${ink}/><ellipse cx="375" cy="930" rx="262" ry="112" fill="#2f2a3c" ${ink}/><ellipse cx="375" cy="918" rx="232" ry="90" fill="#54485e"/>`,
    [
      [230, 900],
      [350, 862],
      [486, 878],
      [290, 962],
      [420, 948],
      [540, 930],
    ]
      .slice(-count)
      .map(([x, y], i) =>
        at(
          x,
          y,
          `<path d="M-62 4q-8 -34 34 -36q40 -14 62 8q38 10 22 36q-20 30 -62 24q-50 6 -56 -32z" fill="#fffdf4" stroke="#e8c890" stroke-width="5"/><circle cy="-4" r="23" fill="#ffb52e"/><ellipse cx="-8" cy="-12" rx="8" ry="5" fill="#fff2b8"/>`,
          0.9,
          i * 50,
        ),
      )
      .join(''),
    at(375, 860, steam(360, 420, 0.5)),
  );

/** On the shelf over her desk: the photo and the figure that he asks about. */
const shelf = (): Drawing =>
  stack(
    '<path d="M-10 640h470v20H-10z" fill="#a8654a"/><path d="M-10 660h470v12H-10z" fill="#6a3a3a"/>',
    `<g transform="translate(96 640) skewX(-10)" opacity=".45">${dark(person('varen', { wearing: 'game', stance: 'hip', at: [0, 0], height: 236 }), '#4a2a4c')}</g>`,
    at(258, 640, raincoats(), 0.34),
    at(76, 640, figurine(), 0.4),
    '<path d="M-20 0L520 0L760 1624H180z" fill="#ffe9a8" fill-opacity=".16"/>',
  );

const street =
  (...more: Drawing[]) =>
  (): Drawing =>
    more.join('');

/** Whoever stops when a fire mage comes down the street. */
const onlookers = (): Drawing =>
  stack(
    person('fanGirl', { stance: 'phoning', seen: 'front', at: [240, 1330], metre: 300, mood: 'joking' }),
    person('student', { at: [420, 1290], metre: 285, mood: 'surprised', facing: 'right' }),
    person('grandpa', { stance: 'holding', at: [1010, 1320], metre: 300, mood: 'surprised' }),
    person('gamer', { stance: 'pointing', at: [1240, 1300], metre: 290, mood: 'joking' }),
  );

/** A hoarding with his face, and the doors of the mall. */
const posterWall = (): Drawing =>
  stack(
    '<rect x="103" y="282" width="760" height="808" fill="#5a4468"/><path d="M150 1090v60M820 1090v60" stroke="#3a2a48" stroke-width="22"/>',
    // Where the scene holds it before the reader's eyes.
    at(133, 312, poster(700, 450)),
    `<rect x="133" y="850" width="700" height="200" fill="#3a2a4c"/>${words('公测三周年 · 灯还亮着', 483, 970, 50, '#ffd9a0')}`,
    '<rect x="1150" y="300" width="860" height="850" fill="#d8cfe4"/><rect x="1150" y="300" width="860" height="150" fill="#4a3a78"/>',
    at(1580, 400, neon('时代商场', 92, '#ffb45a')),
    [1190, 1390, 1590, 1790]
      .map(
        x =>
          `<rect x="${x}" y="490" width="180" height="660" fill="#bfe4ee" stroke="#8a80a8" stroke-width="10"/><path d="M${x + 20} 500h60L${x + 20} 900z" fill="#ffffff" fill-opacity=".5"/>`,
      )
      .join(''),
  );

/** She has gone on, and he still stands there with his head down. Somebody lies at his feet. */
const waits = (): Drawing => {
  const stands = { wearing: 'game', stance: 'standing', seen: 'front', height: 900 } as const;
  return stack(
    at(-870, 0, posterWall()),
    `<g transform="translate(230 1226) skewX(-30) scale(1 -.26)" opacity=".5">${dark(person('varen', { ...stands, at: [0, 0] }), '#3a2a5c')}</g>`,
    person('varen', {
      ...stands,
      at: [230, 1236],
      light: 'day',
      look: { yaw: -10, pitch: -36 },
      eyes: 'ahead',
      mood: { open: 0.7, frown: 0.3, smile: -0.1 },
    }),
  );
};

/** The corner of the shop where a curtain hangs. */
const fittingRoom = (): Drawing =>
  stack(
    '<rect x="1430" y="300" width="640" height="860" fill="#f4dccb"/><rect x="1430" y="300" width="640" height="100" fill="#7a3a5a"/>',
    words('试衣间', 1750, 372, 62, '#ffe9c8'),
    '<rect x="1560" y="430" width="380" height="730" fill="#4a2036"/>',
    [0, 1, 2, 3, 4, 5]
      .map(
        i =>
          `<path d="M${1556 + i * 64} 430h68q-14 360 0 ${700 + (i % 2) * 14}h-68q14 -360 0 -${700 + (i % 2) * 14}z" fill="${i % 2 ? '#a83a58' : '#8a2c4c'}"/>`,
      )
      .join(''),
    '<path d="M1540 424h420v16h-420z" fill="#ffc869"/>',
    '<path d="M2070 560h420v14h-420z" fill="#8a5a48"/>',
    ['#4a6a9c', '#c8503c', '#e8b04a', '#5a8a6a', '#7a4a80']
      .map(
        (colour, i) =>
          `<path d="M${2110 + i * 78} 574l-26 30l-6 300h72l-6 -300z" fill="${colour}" stroke="#3a2340" stroke-width="4"/>`,
      )
      .join(''),
  );

/** Two cups on the counter, and a straw too many. */
const counter = (): Drawing =>
  stack(
    flood(750, HIGH, '#ffd9b8', '#ff9a8a'),
    glow(375, 420, 620, '#fff4d0', 0.9),
    Array.from(
      { length: 9 },
      (_, i) => `<path d="M${i * 96 - 40} 0h96v150q-48 56 -96 0z" fill="${i % 2 ? '#fff6e8' : '#ff8f8f'}"/>`,
    ).join(''),
    at(375, 330, neon('随便甜', 112, '#ff6a6a')),
    words('喝到几分，算几分', 375, 440, 40, '#8a3a4c'),
    '<path d="M0 860h750v70H0z" fill="#fff6ea"/><path d="M0 930h750v694H0z" fill="#ff9a94"/>',
    Array.from({ length: 8 }, (_, i) => `<path d="M${i * 100} 930h50v694h-50z" fill="#ffb8ae"/>`).join(''),
    '<ellipse cx="250" cy="876" rx="90" ry="14" fill="#a84a4a" fill-opacity=".35"/><ellipse cx="470" cy="876" rx="90" ry="14" fill="#a84a4a" fill-opacity=".35"/>',
    bubbleTea(250, 470, 1.3, -3),
    bubbleTea(470, 470, 1.3, 3),
    // The third one lies there and waits.
    `<path d="M560 850L716 812" stroke="#38201c" stroke-width="26" stroke-linecap="round"/><path d="M560 850L716 812" stroke="#5fc4b4" stroke-width="17" stroke-linecap="round"/>`,
  );

const breakfast = (count: number) => background('diningRoom', 'day', [1314, 930], 1.3, eggs(count));

const leaves = (): Drawing =>
  flurry({ width: 2707, height: 1400, bit: petal, colours: ['#8fbf6a', '#c8a84a'], count: 70, size: 22 }) +
  flurry({ width: 2707, height: 1200, bit: paper, colours: ['#ffffff'], count: 9, size: 40, seed: 3 });

export const scenes: Catalogue = {
  'pack/chapter2/bg_1/screen3.png': view(750, HIGH, () =>
    place('diningRoom', {
      width: 750,
      height: HIGH,
      time: 'night',
      rains: true,
      at: [1314, 930],
      zoom: 1.3,
    }),
  ),
  'pack/chapter2/bg_2/screen6.png': background('livingRoom', 'day', [1400, 812]),
  ...panorama('pack/chapter2/bg_2/screen3', 'shoppingStreet', 'day', { people: onlookers }),
  ...panorama('pack/chapter2/bg_2/screen10', 'shoppingStreet', 'day', { people: posterWall }),
  'pack/chapter2/bg_2/waits.png': picture(750, HIGH, () =>
    place('shoppingStreet', { width: 750, height: HIGH, time: 'day', at: [1245, 812], people: waits() }),
  ),
  ...panorama('pack/chapter2/bg_2/screen9', 'mall', 'day', { people: fittingRoom }),
  ...panorama('pack/chapter2/bg_2/screen11', 'teaStall', 'day'),
  'pack/chapter2/bg_2/screen1.png': picture(750, HIGH, counter),
  'pack/chapter2/bg_3/screen11.png': background('bedroomAfterFire', 'day', [1560, 640], 1.5, shelf),
  ...panorama('pack/chapter2/bg_3/screen5', 'bedroomAfterFire', 'day'),
  'pack/chapter2/bg_3/screen3.png': breakfast(6),
  // He has eaten four of his five.
  'pack/chapter2/bg_3/lastEgg.png': patch(breakfast(1), 90, 790, 600, 260),
  ...panorama('pack/chapter2/bg_3/screen4', 'shoppingStreet', 'day', { people: street(leaves()) }),
  ...panorama('pack/chapter2/bg_3/screen12', 'hospitalTower', 'day'),
  'pack/chapter2/bg_4/screen10.png': background('consultingRoom', 'day', [1330, 812], 1, () =>
    at(170, 908, redUmbrella(), 0.54),
  ),
};
