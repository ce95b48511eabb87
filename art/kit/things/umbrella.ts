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
  return `${stick}<g transform="translate(0 ${-high})">${canopy}</g>`;
};
