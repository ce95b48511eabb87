/** The club's tower from below: all lines run up to one point, and behind every window somebody trains. */
import { dice, glow } from '#art/kit/light';
import { closeUp } from '#art/kit/people/person';
import { at, flood, stack, words } from '#art/kit/shapes';
import { neon } from '#art/kit/things/decoration';
import { mix } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

const FLOORS = 12;

/** Its star, three floors high. 200 × 330. */
const banner = (): Drawing =>
  `<svg width="200" height="330" viewBox="0 0 200 330">${flood(200, 330, '#16204a', '#4f9fe0')}${closeUp('teoric', { wearing: 'club', look: { yaw: 20, pitch: 6 }, at: [104, 130], head: 170, bottom: 270 })}<path d="M0 262h200v68H0z" fill="#e4503a"/>${words('再来一局。', 100, 309, 36, '#ffffff')}</svg><path d="M0 0h200v330H0z" fill="none" stroke="#16204a" stroke-width="8"/>`;

/** Its foot stands on the lower edge. */
export const clubTower = (width: number, height: number): Drawing => {
  const [x, top] = [width * 0.54, height * 0.1];
  /** A point of the front (u from 0 to 1) or, beyond 1, of the side in shade. */
  const spot = (u: number, v: number): string => {
    const half = 66 + v * width * 0.4;
    const across = u <= 1 ? -1 + u * 1.34 : 0.34 + (u - 1) * 0.6;
    const drop = u <= 1 ? (1 - u) * 14 : (u - 1) * 16;
    return `${(x + half * across).toFixed(1)} ${(top + (height - top) * v + drop).toFixed(1)}`;
  };
  const field = (u: number, v: number, u2: number, v2: number): string =>
    stack('M', spot(u, v), 'L', spot(u2, v), 'L', spot(u2, v2), 'L', spot(u, v2), 'z');
  const roll = dice(21);
  const windows = Array.from({ length: FLOORS }, (_, i) => {
    const [v, v2] = [(i / FLOORS) ** 1.5, ((i + 0.74) / FLOORS) ** 1.5];
    const front = Array.from({ length: 5 }, (_, k) => {
      const glass = roll() > 0.74 ? '#ffe2a0' : mix('#8fd0f4', '#e4f6ff', roll());
      return `<path d="${field(k / 5 + 0.012, v, (k + 1) / 5 - 0.012, v2)}" fill="${glass}"/>`;
    }).join('');
    const side = Array.from(
      { length: 3 },
      (_, k) =>
        `<path d="${field(1.03 + k / 3, v, 1 + (k + 0.92) / 3, v2)}" fill="${mix('#4f7fb4', '#7fa8d4', roll())}"/>`,
    ).join('');
    return front + side;
  }).join('');
  const size = width / 700;
  return stack(
    `<path d="${field(-0.03, 0, 1, 1)}" fill="#2f4080"/><path d="${field(1, 0, 2.04, 1)}" fill="#1f2a5c"/>`,
    windows,
    `<path d="${field(0.3, 0, 0.46, 1)}" fill="#ffffff" fill-opacity=".3"/><path d="${field(0.52, 0, 0.56, 1)}" fill="#ffffff" fill-opacity=".25"/>
    <path d="${field(-0.06, -0.022, 1, 0)}" fill="#3a4c90"/><path d="${field(1, -0.022, 2.08, 0)}" fill="#26336c"/><path d="M${x - 8} ${top - 18}l4 -${top * 0.8}h8l4 ${top * 0.8}z" fill="#2a3566"/><circle cx="${x}" cy="${top * 0.2}" r="9" fill="#ff6a5a"/>`,
    at(x - width * 0.19, height * 0.46, banner(), size, -2),
    at(
      x - width * 0.05,
      height * 0.33,
      stack(
        glow(0, 0, 260, '#7fd6ff', 0.7),
        '<rect x="-176" y="-66" width="352" height="124" rx="12" fill="#1d2550" stroke="#8fe0ff" stroke-width="7"/>',
        at(0, 32, neon('KORVA', 98, '#8fe0ff')),
      ),
      Math.max(0.62, size),
      -3,
    ),
  );
};
