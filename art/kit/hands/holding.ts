/** Things that somebody holds up close, each with its hand and sleeve; the middle of the hand is at 0, 0. */
import { colours } from '#art/kit/colours';
import { ramp } from '#art/kit/light';
import type { PersonName } from '#art/kit/people/person';
import { pen } from '#art/kit/shapes';
import { near, type Stand } from '#art/kit/stands';
import { bigTea } from '#art/kit/things/closeups';
import { darker, lighter, mix } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

const { ink } = colours;
const line = pen();

interface Holder {
  skin?: string;
  sleeve?: string;
  /** Where the elbow is, seen from the hand. */
  elbow?: readonly [x: number, y: number];
}

/** The arm behind what is held, and four fingers in front of it. */
const held = (
  thing: Drawing,
  reach: number,
  { skin = '#ffe5d6', sleeve = '#f5b544', elbow: [x, y] = [-48, 296] }: Holder,
): Drawing => {
  const way = `M34 60Q${x * 0.4 + 30} ${y * 0.45} ${x} ${y}`;
  const fingers = [0, 1, 2, 3]
    .map(i => {
      const long = reach - Math.abs(i - 1.2) * 7;
      return `<rect x="${44 - long}" y="${-62 + i * 29}" width="${long}" height="31" rx="15.5" fill="${skin}" ${line}/><path d="M${52 - long} ${-50 + i * 29}h13" stroke="#f7b8ae" stroke-width="12" stroke-linecap="round"/>`;
    })
    .join('');
  return `<path d="${way}" fill="none" stroke="${ink}" stroke-width="108" stroke-linecap="round"/><path d="${way}" fill="none" stroke="${sleeve}" stroke-width="96" stroke-linecap="round"/><path d="M${70 + x * 0.1} 140Q${x * 0.4 + 62} ${y * 0.5} ${x + 36} ${y}" fill="none" stroke="${darker(sleeve, 0.16)}" stroke-width="30" stroke-linecap="round"/>
    <path d="M-24 66L96 40L104 92L-14 122z" fill="${lighter(sleeve, 0.25)}" ${line}/><path d="M14 -72Q84 -84 98 -26Q102 20 86 54L-10 72Q4 0 14 -66z" fill="${skin}" ${line}/><path d="M72 -44Q88 -10 76 40" fill="none" stroke="${mix(skin, '#c05f68', 0.34)}" stroke-width="12" stroke-linecap="round"/>
    ${thing}${fingers}<path d="M40 -60Q4 -92 -26 -78Q-36 -64 -16 -56Q10 -50 34 -30z" fill="${skin}" ${line}/>`;
};

/** `width` from tip to tip, its lower edge `high` above the hand. */
export const umbrellaInHand = (width: number, high: number, cloth: string, holder: Holder = {}): Drawing => {
  const w = width / 2;
  const h = width * 0.25;
  const [shade, fill] = ramp(
    [
      [0, lighter(cloth, 0.3)],
      [0.55, cloth],
      [1, darker(cloth, 0.22)],
    ],
    62,
  );
  /** Where the ribs end, from right to left. */
  const tips = [1, 0.64, 0.24, -0.2, -0.62, -1].map(t => [
    Math.round(t * w),
    Math.round((1 - t * t) * h * 0.2),
  ]);
  const rim = tips
    .slice(1)
    .map(([x = 0, y = 0], i) => {
      const [px = 0, py = 0] = tips[i] ?? [];
      return `Q${(px + x) / 2} ${Math.round((py + y) / 2 - h * 0.17)} ${x} ${y}`;
    })
    .join('');
  const ribs = tips
    .slice(1, -1)
    .map(([x = 0, y]) => `M0 ${-h}Q${x * 0.86} ${-h * 0.8} ${x} ${y}`)
    .join('');
  const drops = tips
    .map(([x, y = 0], i) => `M${x} ${y + 10 + (i % 3) * 40}q13 22 0 30q-13 -8 0 -30z`)
    .join('');
  const canopy = `<path d="M${-w} 0Q0 ${h * 0.5} ${w} 0Q0 ${-h * 0.5} ${-w} 0z" fill="${darker(cloth, 0.5)}" ${line}/><path d="M-6 ${-h - 34}h12v40h-12z" fill="${ink}"/>
    ${shade}<path d="M${-w} 0Q${-w * 0.86} ${-h * 0.94} 0 ${-h}Q${w * 0.86} ${-h * 0.94} ${w} 0${rim}z" fill="${fill}" ${line}/><path d="${ribs}" fill="none" stroke="${darker(cloth, 0.35)}" stroke-width="5"/>
    <path d="M${-w * 0.7} ${-h * 0.42}Q${-w * 0.5} ${-h * 0.78} ${-w * 0.12} ${-h * 0.86}" fill="none" stroke="#ffffff" stroke-width="12" stroke-linecap="round" stroke-opacity=".7"/><path d="${drops}" fill="#e6f4ff" stroke="#7fa8d0" stroke-width="3"/>`;
  const stick = ['#3a2340', '#d8d4ec']
    .map(
      (colour, i) =>
        `<path d="M0 ${-high}V96" stroke="${colour}" stroke-width="${22 - i * 11}" stroke-linecap="round"/>`,
    )
    .join('');
  return held(`${stick}<g transform="translate(0 ${-high})">${canopy}</g>`, 88, holder);
};

/** Milk tea, its straw up. */
export const teaInHand = (holder: Holder = {}): Drawing =>
  held(`<g transform="translate(-94 -190) scale(.66)">${bigTea()}</g>`, 104, holder);

/** Somebody who holds such a thing up beside the face. */
export const holdingUp = (
  name: PersonName,
  { x, y, scale = 1, turn = 0, ...stand }: Stand,
  thing: Drawing,
): Drawing =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${near(name, { ...stand, x: 0, y: 0, pose: 'stand' })}<g transform="translate(230 288) scale(.92)">${thing}</g></g>`;
