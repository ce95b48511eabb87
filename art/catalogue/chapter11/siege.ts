/** What the hall sees on its screens: a gate, and a lamp above it. */
import { ember, flurry } from '#art/kit/effects/air';
import { flame } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { stars } from '#art/kit/outdoors/sky';
import { person } from '#art/kit/people/person';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const LAMPS = {
  holds: height => flame(height * 0.16, '#4aa8e8', '#dff6ff'),
  'is broken': height => flame(height * 0.07, '#c8503a', '#ffb04a'),
  'is dark': height =>
    `<path d="M0 0q-30 -40 0 -${height * 0.05}t0 -${height * 0.06}" fill="none" stroke="#b8b0d8" stroke-width="12" stroke-linecap="round" stroke-opacity=".7"/>`,
} satisfies Record<string, (height: number) => Drawing>;
type State = keyof typeof LAMPS;

export const gate = (width: number, height: number, state: State = 'holds'): Drawing => {
  const isOpen = state === 'is broken';
  const [x, ground] = [width / 2, height * 0.78];
  return stack(
    flood(width, height, '#1c1650', '#7a4a9c'),
    stars(width, height * 0.5, 40, 12),
    state === 'is dark' ? '' : glow(x, height * 0.26, height * 0.34, isOpen ? '#ff6a5a' : '#8fd8ff', 0.9),
    `<path d="M-10 ${height * 0.42}H${width + 10}V${ground}H-10z" fill="#4a3f88" ${pen(8)}/>`,
    Array.from(
      { length: 8 },
      (_, i) => `<path d="M${(i * width) / 7 - 44} ${height * 0.42}v-46h64v46z" fill="#4a3f88" ${pen(7)}/>`,
    ).join(''),
    `<path d="M${x - 130} ${ground}V${height * 0.56}Q${x} ${height * 0.42} ${x + 130} ${height * 0.56}V${ground}z" fill="${isOpen ? '#ff9a5a' : '#8a5a4a'}" ${pen(10)}/>`,
    isOpen
      ? `<path d="M${x - 130} ${ground}L${x - 60} ${height * 0.6}L${x - 96} ${height * 0.52}L${x - 130} ${height * 0.56}z M${x + 130} ${ground}L${x + 40} ${height * 0.66}L${x + 100} ${height * 0.53}L${x + 130} ${height * 0.56}z" fill="#8a5a4a" ${pen(8)}/>`
      : `<path d="M${x} ${height * 0.49}V${ground}M${x - 126} ${height * 0.64}H${x + 126}M${x - 126} ${height * 0.72}H${x + 126}" ${pen(8)}/>`,
    `<path d="M${x - 50} ${height * 0.4}h100l-16 -60h-68z" fill="#2c2660" ${pen(7)}/>`,
    at(x, height * 0.36, LAMPS[state](height)),
    `<path d="M-10 ${ground}H${width + 10}V${height + 10}H-10z" fill="#2a2460"/><path d="M${x - 130} ${ground}H${x + 130}L${x + 260} ${height + 10}H${x - 260}z" fill="#8f7fb8"/>`,
  );
};

const rivals = ['archer', 'thunder', 'boulder'] as const;

/** Nobody comes past him. */
export const siege = (width: number, height: number): Drawing => {
  const ground = (x: number, y: number): [number, number] => [width * x, height * y];
  const metre = Math.min(height * 0.12, width * 0.17);
  return stack(
    gate(width, height),
    glow(...ground(0.5, 0.72), height * 0.2, '#ffb04a', 0.8),
    person('thunder', { stance: 'thrown', facing: 'right', at: ground(0.18, 0.91), metre }),
    person('boulder', { stance: 'stumbling', facing: 'left', at: ground(0.86, 0.94), metre }),
    [0.36, 0.64].map(x => at(...ground(x, 0.86), flame(metre * 1.4))).join(''),
    person('varen', { wearing: 'game', stance: 'hip', from: 0, at: ground(0.5, 0.86), metre }),
    person('archer', { stance: 'stumbling', facing: 'left', at: ground(0.3, 0.99), metre }),
  );
};

export const stormed = (width: number, height: number): Drawing =>
  stack(
    gate(width, height, 'is broken'),
    rivals
      .map((name, i) =>
        person(name, {
          stance: 'running',
          facing: i === 1 ? 'left' : 'right',
          at: [width * (0.2 + i * 0.3), height * 0.96],
          metre: height * 0.14,
        }),
      )
      .join(''),
    flurry({ width, height, bit: ember, colours: ['#ff9a5a', '#ffd27a'], count: 50, size: 14, seed: 4 }),
  );
