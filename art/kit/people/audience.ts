/** Everybody else in a full room: small round people with one feeling for all of them. */
import { dice } from '#art/kit/light';
import type { Drawing } from '#art/picture';
import { type Fabric, surface } from './draw/fabric';
import { fabrics } from './draw/fabrics';
import { path, stroke } from './draw/geometry';

export type Feeling = 'plays' | 'wow' | 'stone' | 'away';

const hairs: readonly Fabric[] = [
  { light: '#5a4a6a', colour: '#342a48', shade: '#221a34', deep: '#140e20', line: '#0e0a18' },
  { light: '#c88a50', colour: '#94582e', shade: '#6a3a24', deep: '#40201a', line: '#241210' },
  { light: '#ff9ab0', colour: '#d85c84', shade: '#a03a64', deep: '#601e44', line: '#341028' },
  { light: '#ffe08a', colour: '#e8b040', shade: '#b87c2c', deep: '#74481e', line: '#3c2414' },
];
const skin: Fabric = {
  light: '#fff0dc',
  colour: '#ffdcc0',
  shade: '#eab090',
  deep: '#b0705c',
  line: '#4a2430',
};
const pale: Fabric = {
  light: '#ffffff',
  colour: '#e8ecf4',
  shade: '#b8c0d8',
  deep: '#7a84a8',
  line: '#2a2848',
};
const shirts = [fabrics.blue, fabrics.canvas, fabrics.knit, fabrics.satin];

const cuts = [
  '-92,10 -96,-50 -60,-100 0,-112 60,-100 96,-50 92,10 76,-30 30,-50 -20,-36 -70,-44',
  '-96,60 -104,-40 -64,-104 0,-116 64,-104 104,-40 96,60 78,-20 20,-44 -40,-30 -78,-16',
  '-92,0 -110,-60 -84,-90 -60,-134! -30,-110 10,-144! 36,-108 80,-120! 88,-70 104,-40 90,0 70,-40 0,-56 -66,-40',
];

const extra = (x: number, y: number, size: number, kind: number, feeling: Feeling): Drawing => {
  const hair = hairs[kind % 4] as Fabric;
  const flesh = feeling === 'stone' ? pale : skin;
  const faces: Record<Feeling, string> = {
    plays: `<circle cx="-32" cy="10" r="8" fill="#20142e"/><circle cx="32" cy="10" r="8" fill="#20142e"/>${stroke(path('-12,44 0,48 12,44'), 5, '#20142e', 0.5, 0.5)}`,
    wow: `<ellipse cx="-32" cy="6" rx="9" ry="15" fill="#20142e"/><ellipse cx="32" cy="6" rx="9" ry="15" fill="#20142e"/><ellipse cy="52" rx="17" ry="22" fill="#8a2438"/><ellipse cx="-56" cy="34" rx="14" ry="8" fill="#ff8a7a" fill-opacity=".6"/><ellipse cx="56" cy="34" rx="14" ry="8" fill="#ff8a7a" fill-opacity=".6"/>`,
    stone: `<circle cx="-32" cy="8" r="22" fill="#ffffff" stroke="#2a2848" stroke-width="5"/><circle cx="32" cy="8" r="22" fill="#ffffff" stroke="#2a2848" stroke-width="5"/><circle cx="-32" cy="8" r="3.5" fill="#2a2848"/><circle cx="32" cy="8" r="3.5" fill="#2a2848"/><path d="M-36 58q9 -14 18 0t18 0t18 0t18 0" fill="none" stroke="#2a2848" stroke-width="6" stroke-linecap="round"/><path d="M-70 -26v50M-58 -30v40M58 -30v40M70 -26v50" stroke="#5a64a0" stroke-width="5"/>`,
    away: '',
  };
  const head = surface(
    path('0,-96 60,-84 88,-30 84,30 50,80 0,96 -50,80 -84,30 -88,-30 -60,-84'),
    feeling === 'away' ? hair : flesh,
    { depth: 12 },
  );
  const phones = `<path d="M-92 0Q-96 -122 0 -124Q96 -122 92 0" fill="none" stroke="#20142e" stroke-width="15"/><path d="M-92 0Q-96 -122 0 -124Q96 -122 92 0" fill="none" stroke="#48c4c8" stroke-width="8"/><rect x="-108" y="-22" width="30" height="56" rx="14" fill="#48c4c8" stroke="#20142e" stroke-width="5"/><rect x="78" y="-22" width="30" height="56" rx="14" fill="#48c4c8" stroke="#20142e" stroke-width="5"/>`;
  return [
    `<g transform="translate(${x} ${y}) scale(${size})">`,
    surface(
      path('-120,220! -116,140 -70,96 0,90 70,96 116,140 120,220!'),
      shirts[(kind * 3 + 1) % 4] as Fabric,
      { depth: 12 },
    ),
    head,
    faces[feeling],
    feeling === 'away' ? '' : surface(path(cuts[kind % 3] as string), hair, { depth: 10 }),
    kind % 2 ? phones : '',
    '</g>',
  ].join('');
};

/** Rows of them, the nearest last; `more` draws what stands before each. */
export const audience = (
  width: number,
  rows: readonly (readonly [y: number, size: number, count: number])[],
  feeling: Feeling,
  more: (x: number, y: number, size: number, index: number) => string = () => '',
): Drawing => {
  const roll = dice(77);
  return rows
    .map(([y, size, count], row) =>
      Array.from({ length: count }, (_, index) => {
        const x = ((index + 0.5) / count) * (width + 30) - 15 + (row % 2 ? 26 : -10);
        const lift = (roll() - 0.5) * 40 * size;
        return (
          extra(x, y + lift, size, index * 5 + row * 3 + Math.floor(roll() * 3), feeling) +
          more(x, y, size, index)
        );
      }).join(''),
    )
    .join('');
};
