/** An umbrella that somebody holds up; the middle of the hand is at 0, 0. */
import { colours } from '#art/kit/colours';
import { ramp } from '#art/kit/light';
import { pen } from '#art/kit/shapes';
import { darker, lighter } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

const { ink } = colours;
const line = pen();

/** `width` from tip to tip, its lower edge `high` above the hand. */
export const umbrella = (width: number, high: number, cloth: string): Drawing => {
  // Half the width, so the outermost tips lie at -w and w.
  const w = width / 2;
  const h = width * 0.25;
  // `shade` goes into the drawing as markup of its own, while `fill` is what the cloth's fill
  // attribute names; the canopy needs both.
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
  // Goes on from the right tip without a move of its own, so the path before it has to end at `w`
  // 0. After `slice(1)`, `tips[i]` is the tip before this one. The bend lies halfway between the
  // two and is pulled up by 0.17 of `h`: for a width of 400, the piece from 200 0 to 128 12 is
  // `Q164 -11 128 12`.
  const rim = tips
    .slice(1)
    .map(([x = 0, y = 0], i) => {
      const [px = 0, py = 0] = tips[i] ?? [];
      return `Q${(px + x) / 2} ${Math.round((py + y) / 2 - h * 0.17)} ${x} ${y}`;
    })
    .join('');
  // The two outer tips are left out, because the edge of the cloth runs there already.
  const ribs = tips
    .slice(1, -1)
    .map(([x = 0, y]) => `M0 ${-h}Q${x * 0.86} ${-h * 0.8} ${x} ${y}`)
    .join('');
  // Hangs the drops 10, 50 and 90 below their tips in turn, so that they do not fall in one row.
  const drops = tips
    .map(([x, y = 0], i) => `M${x} ${y + 10 + (i % 3) * 40}q13 22 0 30q-13 -8 0 -30z`)
    .join('');
  // What comes later covers what came before: the dark inner side and the spike, then the cloth,
  // its ribs, the gleam and the drops.
  const canopy = `<path d="M${-w} 0Q0 ${h * 0.5} ${w} 0Q0 ${-h * 0.5} ${-w} 0z" fill="${darker(cloth, 0.5)}" ${line}/><path d="M-6 ${-h - 34}h12v40h-12z" fill="${ink}"/>
    ${shade}<path d="M${-w} 0Q${-w * 0.86} ${-h * 0.94} 0 ${-h}Q${w * 0.86} ${-h * 0.94} ${w} 0${rim}z" fill="${fill}" ${line}/><path d="${ribs}" fill="none" stroke="${darker(cloth, 0.35)}" stroke-width="5"/>
    <path d="M${-w * 0.7} ${-h * 0.42}Q${-w * 0.5} ${-h * 0.78} ${-w * 0.12} ${-h * 0.86}" fill="none" stroke="#ffffff" stroke-width="12" stroke-linecap="round" stroke-opacity=".7"/><path d="${drops}" fill="#e6f4ff" stroke="#7fa8d0" stroke-width="3"/>`;
  // The light line, 11 wide, lies on the dark one, 22 wide, which leaves a dark edge of 5.5 on
  // both sides.
  const stick = ['#3a2340', '#d8d4ec']
    .map(
      (colour, i) =>
        `<path d="M0 ${-high}V96" stroke="${colour}" stroke-width="${22 - i * 11}" stroke-linecap="round"/>`,
    )
    .join('');
  // The stick comes first, so that the canopy hides its upper end.
  return `${stick}<g transform="translate(0 ${-high})">${canopy}</g>`;
};

/** One that is rolled up, its strap buttoned; it lies to the right with its handle, 700 long, its middle at 0, 0. */
export const rolledUp = (cloth: string): Drawing =>
  `<path d="M-350 0h100M150 0H270" stroke="${ink}" stroke-width="22" stroke-linecap="round"/><path d="M-348 0h100M150 0H270" stroke="#d8d4ec" stroke-width="11" stroke-linecap="round"/>
    <path d="M256 0H310q50 0 50 -46t-46 -42" fill="none" stroke="${ink}" stroke-width="42" stroke-linecap="round"/><path d="M256 0H310q50 0 50 -46t-46 -42" fill="none" stroke="#a8683c" stroke-width="29" stroke-linecap="round"/><path d="M262 -6H308q38 -2 42 -36" fill="none" stroke="#e0a878" stroke-width="7" stroke-linecap="round"/>
    <path d="M-272 -7Q-90 -42 140 -52L184 -36L166 -16L192 2L166 20L182 42L140 52Q-90 42 -272 7z" fill="${cloth}" ${line}/><path d="M-240 6Q-60 34 140 50L180 40L168 22Q-20 24 -240 6z" fill="${darker(cloth, 0.28)}"/><path d="M-230 -5Q-60 -12 160 -16M-180 7Q0 14 164 20" fill="none" stroke="${darker(cloth, 0.42)}" stroke-width="5"/><path d="M-200 -14Q-60 -34 120 -43" fill="none" stroke="${lighter(cloth, 0.5)}" stroke-width="9" stroke-linecap="round"/>
    <path d="M44 -50h46q12 50 0 100h-46q12 -50 0 -100z" fill="${darker(cloth, 0.2)}" ${line}/><circle cx="72" cy="-4" r="15" fill="#ffe08a" ${pen(5)}/>`;
