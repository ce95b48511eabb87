/** Episode 2: from the tower one sees both, the town below and the city that nobody below can see. */
import { dice, glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, nightSky, stars } from '#art/kit/outdoors/sky';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import type { Pose as Look } from '#art/kit/people/head/space';
import { type Light, lit } from '#art/kit/people/light';
import type { Couple } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { cityRow } from '#art/kit/places/gameCity';
import { at, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, through } from '#art/picture';

/** Above the town there is another one; two of its quarters are dark. */
export const cityInTheClouds = (): Drawing =>
  stack(
    glow(375, 400, 600, '#ffb45a', 0.75, 0.7),
    `<g transform="translate(40 240)">${through(670, 250, cityRow(670, 320, '#6a4a8c', 92, 12), fill => `<rect width="670" height="250" fill="${fill}"/>`)}</g>`,
    [230, 470].map(x => glow(x, 400, 92, '#160e38', 1, 1.1) + glow(x, 400, 92, '#160e38', 1, 1.1)).join(''),
    at(-90, 330, cloud(300, '#e8a8a8', '#3a2f78', 8)),
    at(-60, 560, cloud(460, '#ffd8b8', '#5a4a9c', 3)),
    at(300, 580, cloud(520, '#f0b8a8', '#4a3c8c', 6)),
  );
/** From far below it is small. */
const otherCity = (): Drawing => at(-36, 96, cityInTheClouds(), 0.68);

const onlyClouds = (): Drawing =>
  stack(
    at(-170, 250, cloud(290, '#5a4c9c', '#3a2f78', 8)),
    at(-40, 400, cloud(500, '#6a5aa8', '#3a2f78', 5)),
    at(40, 320, cloud(400, '#7a68b4', '#3a2f78', 9)),
    at(-130, 476, cloud(440, '#7a68b4', '#5a4a9c', 3)),
    at(130, 470, cloud(380, '#6a5aa8', '#4a3c8c', 6)),
  );

/** Somebody is still up everywhere. */
export const townAtNight = (): Drawing => {
  const roll = dice(6);
  const lamps = Array.from(
    { length: 46 },
    () =>
      `<circle cx="${(roll() * WIDTH).toFixed(0)}" cy="${(1120 + roll() * 480).toFixed(0)}" r="${(7 + roll() * 15).toFixed(0)}" fill="${roll() < 0.75 ? '#ffcf7a' : '#a8d8ff'}" fill-opacity="${(0.25 + roll() * 0.4).toFixed(2)}"/>`,
  );
  return (
    distant(
      glow(375, 1150, 620, '#ffa86a', 0.7, 0.4) +
        at(0, 1000, houses(WIDTH, 640, '#2a2668', '#ffd27a', 14, 0.7)),
      5,
    ) + lamps.join('')
  );
};

const rail = (): Drawing =>
  '<path d="M60 1300v340M420 1286v340" stroke="#2a2456" stroke-width="16"/><path d="M-10 1272L760 1238V1272L-10 1308z" fill="#2a2456"/><path d="M-10 1272L760 1238v9L-10 1282z" fill="#ffc890"/>';

/** He stands where the wind comes from, and holds on to the railing for both of them. */
const atTheRail = (his: Partial<Expression>, hers: Partial<Expression>): Couple => ({
  from: 90,
  above: 0,
  his: {
    cloth: { wind: 0.3 },
    mood: { open: 0.95, smile: 0.2, lean: 0, gaze: [0, -0.35], ...his },
    act: {
      hips: '0,4.04,0',
      lean: [0, -4, -4],
      look: [0, 12, 0],
      right: ['0.5,4,-0.8', 'relaxed', '-1,0,-0.6'],
      left: ['1.08,4.44,1.25', 'clasp', '-0.5,-1,0.8', '1,-0.1,0'],
      feet: [
        ['0.2,0.3,-0.3', '1,0,-0.2'],
        ['0.2,0.3,0.3', '1,0,0.2'],
      ],
    },
  },
  hers: {
    at: '0.75,0,0.9',
    cloth: { wind: 0.3 },
    mood: { open: 1.2, gape: 0.4, smile: 0.3, brow: 0.8, lean: 0, ...hers },
    act: {
      hips: '0,4,0',
      lean: [4, 4, 6],
      look: [0, 24, 0],
      right: ['0.3,4.5,-0.9', 'clasp', '-0.5,-1,-0.8', '-1,0.2,0'],
      left: ['@0.8,4.5,1.35', 'clasp', '-0.6,-1,0.6', '1,-0.2,-0.3'],
      feet: [
        ['0.1,0.3,-0.2', '1,0,0'],
        ['-0.2,0.3,0.25', '1,0,0'],
      ],
    },
  },
  order: 'his hers his.left hers.left',
});

interface Moment {
  his?: Partial<Expression>;
  hers?: Partial<Expression>;
  looks?: readonly [Partial<Look>?, Partial<Look>?];
  isOpen?: boolean;
}

const air = { air: '#4a3a9c', strength: 0.36, left: true };
const moonlight: Light = { ...air, rim: '#8fa0f0' };
const lamplight: Light = { ...air, rim: '#ffd27a' };

const bothCities = ({ his = {}, hers = {}, looks, isOpen = true }: Moment = {}): Drawing =>
  stack(
    nightSky(WIDTH, HEIGHT, '#c07a98'),
    stars(WIDTH, 600, 40, 5),
    isOpen ? otherCity() : onlyClouds(),
    townAtNight(),
    rail(),
    lit(
      together(atTheRail(his, hers), {
        who: ['halden', 'lira'],
        wearing: ['private'],
        at: [540, 2520],
        height: 2300,
        looks,
      }),
      isOpen ? lamplight : moonlight,
      1,
    ),
  );

const closed = (): Drawing =>
  bothCities({
    isOpen: false,
    hers: { gape: 0, smile: -0.2, open: 0.9, brow: 0.3, frown: -0.5 },
    looks: [undefined, { yaw: 66, pitch: -6 }],
  });

export const bothAlight: Catalogue = inFolder('pack/chapter9/bg_2/tower', {
  clouds: whole(closed),
  city: piece([0, 0, WIDTH, 920], () => bothCities()),
  // It was him.
  ashamed: piece([390, 150, 360, 530], () =>
    bothCities({
      his: { open: 0.3, smile: -0.4, frown: -0.9, gaze: [0, 0.6] },
      looks: [{ yaw: 80, pitch: -8 }],
    }),
  ),
});
