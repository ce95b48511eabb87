/** Things that people keep, hold or share. The middle of each is at 0, 0 unless it says otherwise. */
import { dice, glow, ramp } from '#art/kit/light';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/**
 * A run of attributes, not an element: it goes inside a tag, so a shape that takes it must not set
 * its own stroke, stroke width, line join or cap, because a repeated attribute breaks the markup.
 * The line is centred on the outline, so 3 of its 6 units lie outside the shape, and it shrinks or
 * grows with whatever scale the drawing is given.
 */
const edge = 'stroke="#3a2340" stroke-width="6" stroke-linejoin="round" stroke-linecap="round"';

/** The last slice, kept for whoever comes late. */
export const slice = (): Drawing =>
  `<ellipse cx="0" cy="84" rx="190" ry="40" fill="#ffffff" ${edge}/><path d="M-130 -30L120 -70L140 40L-120 80z" fill="#ffe6b0" ${edge}/><path d="M-126 14L132 -22L134 0L-124 38z" fill="#ff8fa0"/><path d="M-130 -30L10 -96L120 -70z" fill="#fff6f0" ${edge}/><path d="M-130 -30L120 -70L122 -46q-24 26 -44 4q-24 30 -48 8q-28 28 -50 8q-24 24 -54 4q-30 14 -54 -8z" fill="#fff6f0"/>
   <path d="M-10 -92q-40 -10 -30 -52q30 -34 66 -8q24 36 -10 62q-14 8 -26 -2z" fill="#e4403a" ${edge}/><path d="M-22 -142q10 -24 24 -6q22 -12 20 8" fill="#5fa060" ${edge}/>`;

/**
 * The handles are stroked twice along the same path, dark at 30 and gold at 18, which leaves (30 -
 * 18) / 2 = 6 of dark on either side, as wide as the cup's own outline. They must come before the
 * cup, whose body hides their open ends.
 */
export const trophy = (): Drawing =>
  `${glow(0, -60, 260, '#ffe08a', 0.9)}<path d="M-96 -150q-90 -10 -70 70q14 50 84 54M96 -150q90 -10 70 70q-14 50 -84 54" fill="none" stroke="#3a2340" stroke-width="30"/><path d="M-96 -150q-90 -10 -70 70q14 50 84 54M96 -150q90 -10 70 70q-14 50 -84 54" fill="none" stroke="#ffd24a" stroke-width="18"/>
   <path d="M-112 -190h224q0 200 -84 240v50h40v44h-136v-44h40v-50q-84 -40 -84 -240z" fill="#ffc83a" ${edge}/><path d="M40 -186h70q0 200 -84 240q30 -90 14 -240z" fill="#e89a2c"/><path d="M-84 -170q0 110 40 170" fill="none" stroke="#fff6c8" stroke-width="16" stroke-linecap="round"/>`;

/**
 * Counts from the upper left corner, not from the middle: pieces are spread over 750 across and
 * 1100 down. The seed alone decides the scatter, so two showers on one picture need two different
 * seeds.
 */
export const confetti = (seed = 5): Drawing => {
  // One roller serves all the pieces, and each takes three rolls in a fixed order: across, down,
  // turn. One more roll, or another order, moves the pieces that follow.
  const roll = dice(seed);
  // The piece is a slanted parallelogram, which looks the same after half a turn, so 180 degrees
  // cover every slant. Colours go round by index: piece 7 takes 7 % 5 = 2, the light blue. Without
  // the empty join, the list would put commas between the paths.
  return Array.from(
    { length: 64 },
    (_, i) =>
      `<path transform="translate(${(roll() * 750).toFixed(0)} ${(roll() * 1100).toFixed(0)}) rotate(${(roll() * 180).toFixed(0)})" d="M-12 -6h24l4 12h-24z" fill="${['#ffd24a', '#ff6f8a', '#7fd6ff', '#ffffff', '#b89aff'][i % 5]}"/>`,
  ).join('');
};

/**
 * The name is written last, over the shaded side of a body 108 wide. At size 44 two full-width
 * characters take about 88 of that, so a longer name runs over the sides. The steam is white and
 * see-through and needs something darker behind it.
 */
export const thermos = (name = '趁热'): Drawing =>
  `<path d="M-54 -100h108v190q-54 24 -108 0z" fill="#6fae91" ${edge}/><path d="M18 -100h36v190q-18 10 -36 12z" fill="#4f8a70"/><path d="M-60 -152h120v56h-120z" fill="#fffaf0" ${edge}/><path d="M-30 -176q-16 -40 6 -66t0 -56M16 -176q-16 -40 6 -66" fill="none" stroke="#ffffff" stroke-width="12" stroke-linecap="round" stroke-opacity=".7"/>${words(name, 0, 18, 44, '#fffaf0')}`;

/** Lies in front, 640 × 380: one line of it is still empty. */
export const registration = (answer: string): Drawing =>
  `<path d="M-310 -170h620v360h-620z" fill="#fffaf0" ${edge}/><path d="M-310 -170h620v70h-620z" fill="#3f9f7f"/>${words('挂号单', 0, -118, 46, '#ffffff')}${words('患者：Lira', -150, -40, 38, '#3a2340')}${words('与患者关系', -180, 40, 38, '#8a7a9c')}<path d="M-70 58h340" stroke="#c8bcd8" stroke-width="5"/>${words(answer, 100, 42, 54, '#e4503a')}`;

/** A window in the dark; `inside` is drawn in its frame, 300 × 380. */
export const litWindow = (inside: Drawing): Drawing => {
  // The gradient comes in two halves: the definition has to be put into the same output as the
  // rectangle, or the fill points at nothing.
  const [definition, fill] = ramp([
    [0, '#ffe6a8'],
    [1, '#ffb86a'],
  ]);
  // Measured from the pane's upper left corner, so the glow sits at 150, 190, the middle of 300 ×
  // 380. The nested svg cuts off whatever of `inside` reaches past the pane; glow, frame and sill
  // stay outside it because they are larger. Frame and sill come last and lie over the pane's
  // surroundings.
  return `${definition}${glow(150, 190, 420, '#ffc86a', 0.75)}<svg width="300" height="380" viewBox="0 0 300 380"><rect width="300" height="380" fill="${fill}"/>${inside}</svg><path d="M-12 -12h324v404h-324z" fill="none" stroke="#3a2340" stroke-width="18"/><path d="M-34 392h368v26h-368z" fill="#5a4468"/>`;
};

/** Water up to the chest, from the lower edge. */
export const water = (y: number, colour = '#5fc4dc'): Drawing =>
  `<path d="M0 ${y}q90 -34 190 0t190 0t190 0t190 0V1624H0z" fill="${colour}" fill-opacity=".82"/><path d="M0 ${y}q90 -34 190 0t190 0t190 0t190 0" fill="none" stroke="#ffffff" stroke-width="9"/><g fill="none" stroke="#ffffff" stroke-width="8" stroke-linecap="round" stroke-opacity=".7"><path d="M90 ${y + 120}q60 -24 130 0M430 ${y + 90}q70 -26 150 0M240 ${y + 220}q60 -22 120 0"/></g>`;

/** The lamp that says good night. */
export const lamp = (isLit = true): Drawing =>
  `${isLit ? glow(0, -60, 330, '#ffd27a', 0.95) : ''}<path d="M-14 0h28v130h-28z" fill="#a8643a" ${edge}/><path d="M-80 130h160v24h-160z" fill="#a8643a" ${edge}/><path d="M-70 -150h140l50 150h-240z" fill="#ffe6a8" ${edge}/>`;

/**
 * Only the body takes the given colour. The cross is always cream and the buttons blue and yellow,
 * so a cream body would swallow the cross. Both arms of the cross are 56 long and meet at -84,
 * -10; move them together.
 */
export const gamepad = (colour: string): Drawing =>
  `<path d="M-150 -60Q0 -110 150 -60Q190 60 150 110Q110 140 70 60H-70Q-110 140 -150 110Q-190 60 -150 -60z" fill="${colour}" ${edge}/><path d="M-112 -10h56M-84 -38v56" stroke="#fffaf0" stroke-width="18" stroke-linecap="round"/><circle cx="72" cy="-24" r="17" fill="#7fd6ff"/><circle cx="106" cy="10" r="17" fill="#ffe08a"/>`;

/**
 * The wick ends at -116 and the flame reaches down to -114, so the tip is tucked into the flame,
 * which must therefore be drawn after it. The glow is centred on the flame at -150, not on the
 * drawing's middle.
 */
export const candle = (): Drawing =>
  `${glow(0, -150, 330, '#ffc86a', 0.9)}<path d="M-34 -90h68V60h-68z" fill="#fffaf0" ${edge}/><path d="M-34 -90q20 40 34 10t34 20" fill="none" stroke="#e8d0b0" stroke-width="9"/><path d="M0 -92v-24" ${edge}/><path d="M0 -210q-42 66 0 96q42 -30 0 -96z" fill="#ffb83a"/><path d="M0 -166q-20 34 0 50q20 -16 0 -50z" fill="#fff6d0"/>`;

/**
 * Dyed once when the module loads and shared by back, cushion and both arms of the seat, so that
 * all four match.
 */
const plush = dyed('#3a6ab0');

/** One of two in the first row, for whoever belongs to this player. */
export const familySeat = (name: string): Drawing =>
  [
    '<path d="M-112 452L-128 640M112 452L128 640" stroke="#120e30" stroke-width="22" stroke-linecap="round"/>',
    surface(path('-108,-118 0,-150 108,-118 136,60 132,400! -132,400! -136,60'), plush, {
      depth: 26,
      folds: [
        [path('-84,120 0,140 84,120'), 9],
        [path('-88,240 0,262 88,240'), 9],
      ],
    }),
    surface(path('-152,330 0,292 152,330 172,430 150,476 0,492 -150,476 -172,430'), plush, { depth: 22 }),
    surface(path('-182,200 -150,190 -138,220 -138,440 -186,440'), plush, { depth: 12 }),
    surface(path('182,200 150,190 138,220 138,440 186,440'), plush, { depth: 12 }),
    `<rect x="-92" y="-96" width="184" height="100" rx="10" fill="#fffaf0" stroke="#1c2a54" stroke-width="4"/>${words('家属席', 0, -54, 38, '#8a7a9c')}${words(name, 0, -13, 36, '#e4503a')}`,
  ].join('');

/** What stands before the first row, hung with the season's cloth. */
export const rail = (width: number, y: number): Drawing =>
  [
    surface(path(`0,${y}! ${width},${y}! ${width},1700! 0,1700!`), dyed('#4a3f98'), {
      depth: 24,
      folds: Array.from({ length: Math.ceil(width / 160) }, (_, index) => {
        // The first fold hangs at 110 and the others follow every 160. The count is rounded up: a
        // width of 750 gives 5 folds at 110, 270, 430, 590 and 750, so the last can fall on the
        // right edge or past it. Each sways 16 to the left, then 10 to the right, and stops 100
        // above the hem.
        const x = 110 + index * 160;
        return [path(`${x},${y + 34} ${x - 16},${y + 250} ${x + 10},1600`), 22];
      }),
    }),
    ...Array.from({ length: Math.round(width / 840) }, (_, index) =>
      words('总决赛', 420 + index * 840, y + 454, 150, '#8a7ad0', 'fill-opacity=".55"'),
    ),
    `<path d="M0 ${y - 16}H${width}V${y + 16}H0z" fill="#b0a0f0"/>`,
  ].join('');

/** What a child of five would lend to a mage. */
export const penguin = (): Drawing =>
  `<path d="M-34 0q-26 -60 -4 -118q16 -40 38 -40t38 40q22 58 -4 118z" fill="#3a4a78" stroke="#2a1836" stroke-width="5" stroke-linejoin="round"/><path d="M-22 -6q-16 -50 0 -92q22 -18 44 0q16 42 0 92z" fill="#ffffff"/><path d="M-10 -112h20l-10 16z M-30 0h26v12h-34z M30 0H4v12h34z" fill="#ffa63a" stroke="#2a1836" stroke-width="3" stroke-linejoin="round"/><circle cx="-13" cy="-122" r="5" fill="#2a1836"/><circle cx="13" cy="-122" r="5" fill="#2a1836"/><path d="M-44 -96H44" stroke="#e8604f" stroke-width="8" stroke-linecap="round"/>`;
