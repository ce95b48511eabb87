/** Streets of Chengdu: small shops under flats, trees, scooters; in the rain everything shines twice. */
import { blend, dice, glow, lamplight } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { rain, sky } from '#art/kit/outdoors/sky';
import {
  floorsAbove,
  lanterns,
  type Shop,
  scooter,
  shopFront,
  streetLamp,
  streetTree,
} from '#art/kit/outdoors/street';
import { stack } from '#art/kit/shapes';
import { grade, regrade, type Time } from '#art/kit/tone';
import { type Drawing, uid } from '#art/picture';
import { underUmbrella } from './folk';
import { type Frame, HIGH, type Place, type Planes, WIDE } from './planes';
import { stage } from './stage';

/**
 * Depth of the shop fronts. With the lens of 1116 it gives 1116 / 620 = 1.8 pixels per centimetre,
 * the same 1.8 that sets the horizon in `row`, so the three numbers have to change together.
 */
const far = 620;
/**
 * Picture height at which the shop fronts meet the pavement.
 */
const ground = 1010;

/**
 * Lays the shops side by side from left to right and builds the whole street around them. `wet`
 * adds the reflection, puddles, umbrellas and rain, and lights lamps and lanterns even by day.
 */
const row = (shops: readonly Shop[], time: Time, frame: Frame, wet: boolean): Planes => {
  const colour = grade(time, 'outside');
  // The eye is 150 high, which is 270 pixels at the depth of the fronts. The horizon therefore
  // goes to 1010 - 270 = 740, and `line` below comes out at 1010 again.
  const set = stage({ frame, eye: [0, 150, 0], centre: [WIDE / 2, ground - 150 * 1.8], lens: 1116 }, colour);
  const { colour: c, floor, stand, shine, look } = set;
  const scale = look([0, 0, far]).scale;
  const line = look([0, 0, far]).y;
  // Also decides about the lanterns, which burn above 0.2: on a wet day, but not on a dry one.
  const lit = time === 'day' ? (wet ? 0.4 : 0.1) : 0.65;
  // One roll serves two steps: each shop takes a number for its height, and in the wet each puddle
  // then takes two for its place.
  const roll = dice(shops.length + 3);
  // Left edge of the next shop. The picture shows about 752 to either side at this depth, so the
  // row begins just outside it.
  let x = -770;
  const fronts = shops
    .map((shop, i) => {
      const middle = x + shop.width / 2;
      x += shop.width;
      // Gives 250, 370 or 490 of flats above a shop.
      const above = 250 + Math.floor(roll() * 3) * 120;
      // The flats are graded as a finished drawing, so they get the plain wall colour. Of the shop
      // front only the wall is graded, and its sign and lit inside stay bright at night.
      const dark = regrade(floorsAbove(shop.width, above, shop.wall, i + 3, lit), c);
      const front = shopFront({ ...shop, wall: c(shop.wall) }, i + 5);
      return `<g transform="translate(${middle} 0)"><g transform="translate(0 -300)">${dark}</g>${front}</g>`;
    })
    .join('');
  const id = uid('fronts');
  // The fronts all lie at one depth and face us, so one scale and one shift put the whole row in
  // perspective. The id lets the reflection use the same group again.
  const wall = `<g id="${id}" transform="translate(${WIDE / 2} ${line}) scale(${scale})">${fronts}</g>`;
  // Flips the fronts about their foot: y becomes 2020 - y, so 1010 stays where it is and 830 lands
  // on 1190. The tint over it darkens the ground as well.
  const mirror = wet
    ? `<g opacity=".42"><g transform="translate(0 ${line * 2}) scale(1 -1)"><use href="#${id}"/></g></g>${blend('multiply', `<rect y="${line}" width="${WIDE}" height="${HIGH - line}" fill="${time === 'day' ? '#8fa2c8' : '#5a5aa0'}" opacity=".5"/>`)}`
    : '';
  const joints = Array.from({ length: 30 }, (_, i) =>
    floor(-900 + i * 62, 0, 330).rect(0, 0, 2, far - 330, c('#7a7a98'), 'opacity=".45"'),
  ).join('');
  // From far to near: paving down to 330, the kerb down to 318, then the road. The lower edge of
  // the picture meets the ground at a depth of about 189, so the road's near end at 110 is out of
  // sight.
  const pavement = stack(
    `<rect y="${line}" width="${WIDE}" height="${HIGH - line}" fill="${c('#b9b2c0')}"/>`,
    joints,
    floor(-1000, 0, 318).rect(0, 0, 2000, 12, c('#e4dcd8')),
    floor(-1000, 0, 110).rect(0, 0, 2000, 208, c('#6a6a88')),
    [-800, -480, -160, 160, 480]
      .map(u => floor(u, 0.2, 204).rect(0, 0, 170, 9, c('#f4ead0'), 'opacity=".7"'))
      .join(''),
  );
  /** Where one crosses, and what lies on a road. */
  const road = stack(
    [0, 1, 2, 3, 4, 5, 6]
      .map(i => floor(-30 + i * 44, 0.3, 122).rect(0, 0, 24, 182, c('#f4ead0'), 'opacity=".75"'))
      .join(''),
    floor(-210, 0.3, 150).disc(0, 0, 26, c('#4f4f70')),
    floor(-210, 0.4, 150).disc(0, 0, 21, c('#7a7a98')),
    floor(430, 0.3, 170).disc(0, 0, 26, c('#4f4f70')),
    floor(430, 0.4, 170).disc(0, 0, 21, c('#7a7a98')),
  );
  // Flat ellipses sized by their distance: at a depth of 400 the scale is 2.79, which makes a
  // puddle 112 by 20 pixels in radius.
  const puddles = wet
    ? Array.from({ length: 16 }, () => {
        const spot = look([roll() * 1500 - 750, 0, 150 + roll() * 400]);
        return `<ellipse cx="${spot.x.toFixed(0)}" cy="${spot.y.toFixed(0)}" rx="${(40 * spot.scale).toFixed(0)}" ry="${(7 * spot.scale).toFixed(0)}" fill="#dcecff" fill-opacity=".2"/><ellipse cx="${spot.x.toFixed(0)}" cy="${spot.y.toFixed(0)}" rx="${(16 * spot.scale).toFixed(0)}" ry="${(2.6 * spot.scale).toFixed(0)}" fill="none" stroke="#ffffff" stroke-width="3" stroke-opacity=".5"/>`;
      }).join('')
    : '';
  // Lamps go through `shine`, which leaves their colours ungraded; the trees below go through
  // `stand` and darken with the hour.
  const lamps: Drawing = [-215, 300]
    .map(at => shine([at, 0, 430], streetLamp('#ffd890', time !== 'day' || wet)))
    .join('');
  const trees = [-60, 500].map((at, i) => stand([at, 0, 520], streetTree('#5fa070', i + 2, 300))).join('');
  const strings = [-640, -150, 330].map(at => shine([at, 372, 470], lanterns(420, 7, lit > 0.2))).join('');
  // These belong to the street itself and are part of the middle plane, so the `people` given to
  // `place` are painted over them.
  const people = wet
    ? `${stand([60, 0, 470], underUmbrella('student', '#e8605a'))}${stand([420, 0, 400], underUmbrella('teaSeller', '#5fb0b8'))}`
    : `${stand([300, 0, 420], scooter('#ff8a6a'))}${[
        [-420, 380],
        [-90, 410],
        [20, 350],
        [150, 300],
        [210, 390],
        [480, 340],
      ]
        .map(([u = 0, z = 0], i) =>
          stand(
            [u, 0, z],
            `<path d="M-7 -2q6 -7 14 0q-7 6 -14 0z" fill="${i % 2 ? '#e8b04a' : '#8fb060'}"/>`,
          ),
        )
        .join('')}`;
  // The pavement has to come before the fronts and their reflection, which would otherwise vanish
  // under it; the puddles lie on top of both.
  return {
    back: `${sky(WIDE, line, time)}<g transform="translate(0 ${line - 900})">${houses(WIDE, 800, c(wet ? '#a0aec4' : '#a8bcd4'), '#ffe2a0', 12, lit * 0.7)}</g>${pavement}${road}${wall}${mirror}${puddles}`,
    middle: `${trees}${stand([-20, 0, 520], scooter('#6fb8b0'))}${lamps}${people}${strings}`,
    front: `${wet ? rain(WIDE, HIGH, 210, 5, 100, 3.4) : ''}${time === 'day' ? blend('soft-light', glow(1300, 500, 1400, wet ? '#ffdcb0' : '#fff0c0', 0.7)) : lamplight(1350, 700, 1100, 0.7)}`,
  };
};

const cafe: Shop = {
  name: 'Tessel网咖 · 今日不掉线',
  width: 400,
  wall: '#5a3f78',
  accent: '#ff7f6a',
  inside: '#ffb872',
  goods: 'screens',
};
const noodles: Shop = {
  name: '老街面馆',
  width: 250,
  wall: '#b8665a',
  accent: '#e8483f',
  inside: '#ffd08a',
  goods: 'bowls',
};
/**
 * Stands in all three streets, as `noodles` does, so a new width moves the shops after it in each
 * of them.
 */
const flowers: Shop = {
  name: '花满',
  width: 230,
  wall: '#7fa890',
  accent: '#5fa07a',
  inside: '#ffe8c0',
  goods: 'flowers',
};
/**
 * The same name hangs in neon over `teaStall`, written out there a second time; a new name has to
 * go into both.
 */
const tea: Shop = {
  name: '随便甜',
  width: 240,
  wall: '#f0b8a0',
  accent: '#ff8f8f',
  inside: '#fff0c8',
  goods: 'cups',
};
const letters: Shop = {
  name: '旧书铺',
  width: 250,
  wall: '#8a7a9c',
  accent: '#5a7fb8',
  inside: '#ffe0a0',
  goods: 'books',
};
const coats: Shop = {
  name: '衣角',
  width: 260,
  wall: '#d0c4b8',
  accent: '#4f5a8a',
  inside: '#fff4dc',
  goods: 'clothes',
};
/**
 * Shares its name with the neon sign in `cakeShop`, which is a separate string.
 */
const cakes: Shop = {
  name: '留一块',
  width: 250,
  wall: '#e8a890',
  accent: '#c8605a',
  inside: '#ffe6b0',
  goods: 'cakes',
};

const corner: Shop = {
  name: '小卖部',
  width: 250,
  wall: '#d8a878',
  accent: '#e8605a',
  inside: '#fff0c0',
  goods: 'cups',
};
const barber: Shop = {
  name: '剪头发',
  width: 230,
  wall: '#9ab0a8',
  accent: '#4f8fb0',
  inside: '#f4f4e0',
  goods: 'books',
};
const seams: Shop = {
  name: '改裤脚',
  width: 240,
  wall: '#c89a9c',
  accent: '#8a6aa8',
  inside: '#ffe6c0',
  goods: 'clothes',
};
const buns: Shop = {
  name: '包子',
  width: 220,
  wall: '#e0bc8c',
  accent: '#f0a040',
  inside: '#ffdf9e',
  goods: 'bowls',
};

/** The rainy street before the internet cafe, which stands at its left end. */
export const cafeStreet: Place = (time, frame) =>
  row([cafe, noodles, flowers, letters, coats], time, frame, true);
/**
 * Dry whatever the caller asks for: `rains` is not taken, and `row` gets a fixed `false`. The six
 * shops end at 710.
 */
export const shoppingStreet: Place = (time, frame) =>
  row([tea, coats, cakes, letters, flowers, noodles], time, frame, false);
/** Where people live: small shops under flats, and everybody knows everybody. */
export const homeStreet: Place = (time, frame) =>
  row([corner, barber, buns, seams, flowers, noodles], time, frame, false);
