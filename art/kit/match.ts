/** The game《夜归》as its players see it: a night street from above, heroes, lamps, four keys. */
import type { Drawing } from '#art/picture';
import { flame, sparks } from './effects/lines';
import { dice, glow, ramp } from './light';

const tower = (colour: string): Drawing => `${glow(0, -110, 130, colour, 0.8)}
  <ellipse cx="0" cy="0" rx="64" ry="24" fill="#171238"/><path d="M-40 0l12 -96h56l12 96q-40 18 -80 0z" fill="#5a4f94"/><path d="M8 -96h20l12 96q-16 8 -34 9z" fill="#3a3270"/><path d="M-46 -100q46 -34 92 0l-14 12h-64z" fill="#2c2660"/><path d="M0 -170q-24 34 0 60q24 -26 0 -60z" fill="${colour}"/>`;

/** Key, name and colour of her combination. */
const keys = [
  ['W', '留灯', '#ffcf70'],
  ['E', '远行', '#7fe0c8'],
  ['Q', '点火', '#ff7a4a'],
  ['R', '夜归', '#b89aff'],
] as const;

/** How a match stands: only pictures of one moment know that. */
export interface Standing {
  score: readonly [ours: number, theirs: number];
  time: string;
}

const plate = ({ score: [ours, theirs], time }: Standing): Drawing =>
  `<rect x="-150" y="18" width="300" height="56" rx="12" fill="#0d0c26" fill-opacity=".82"/><g font-family="ZCOOL KuaiLe" font-size="36" text-anchor="middle"><text x="-80" y="59" fill="#7fd0ff">${ours}</text><text y="57" font-size="28" fill="#ffffff">${time}</text><text x="80" y="59" fill="#ff8a7a">${theirs}</text></g>`;

export const battlefield = (
  width: number,
  height: number,
  hero: Drawing,
  rival: Drawing,
  standing?: Standing,
): Drawing => {
  const roll = dice(17);
  const [ground, groundFill] = ramp(
    [
      [0, '#23306e'],
      [0.5, '#3f5a8c'],
      [1, '#1c2250'],
    ],
    30,
  );
  const bushes = Array.from({ length: 26 }, () => {
    const [x, y] = [roll() * width, roll() * height];
    const side = (y - height * 0.86) / height + x / width;
    if (Math.abs(side) < 0.24) return '';
    return `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${(0.7 + roll() * 0.7).toFixed(2)})" fill="#2f6a6e"><ellipse cx="4" cy="22" rx="62" ry="16" fill="#10143a" fill-opacity=".5"/><circle cx="-30" cy="0" r="28"/><circle cx="26" cy="2" r="30"/><circle cx="0" cy="-16" r="34" fill="#3f8a80"/><circle cx="-8" cy="-26" r="14" fill="#6fb89a"/></g>`;
  }).join('');
  const hud = `${standing ? `<g transform="translate(${width / 2} 0)">${plate(standing)}</g>` : ''}
    <g transform="translate(18 ${height - 188})"><rect width="170" height="170" rx="10" fill="#0d0c26" fill-opacity=".85" stroke="#8f84d8" stroke-width="4"/><path d="M14 156L156 14M30 30q60 40 110 110" stroke="#5a74b8" stroke-width="12" fill="none"/><circle cx="98" cy="72" r="8" fill="#ffcf70"/><circle cx="126" cy="44" r="8" fill="#ff6a5a"/><circle cx="52" cy="118" r="7" fill="#7fd0ff"/></g>
    ${keys.map(([key, name, colour], i) => `<g transform="translate(${width - 92 - (3 - i) * 118} ${height - 92})"><circle r="50" fill="#0d0c26" fill-opacity=".85" stroke="${colour}" stroke-width="6"/><text y="6" font-size="46" font-family="ZCOOL KuaiLe" text-anchor="middle" fill="${colour}">${key}</text><text y="32" font-size="19" font-family="ZCOOL KuaiLe" text-anchor="middle" fill="#ffffff">${name}</text></g>`).join('')}`;
  return `${ground}<rect width="${width}" height="${height}" fill="${groundFill}"/>
    <path d="M${-width * 0.1} ${height}L${width * 0.86} ${-height * 0.04}H${width * 1.2}L${width * 0.34} ${height * 1.06}z" fill="#8f7fb8"/><path d="M${-width * 0.04} ${height}L${width * 0.92} ${-height * 0.04}H${width * 1.12}L${width * 0.26} ${height * 1.06}z" fill="#b09ac8" fill-opacity=".6"/>
    ${bushes}<g transform="translate(${width * 0.86} ${height * 0.28})">${tower('#ff6a5a')}</g><g transform="translate(${width * 0.12} ${height * 0.74})">${tower('#7fd0ff')}</g>
    <g transform="translate(${width * 0.64} ${height * 0.45})">${glow(0, -60, 220, '#ff5a4a', 0.5)}${rival}</g>
    <g transform="translate(${width * 0.36} ${height * 0.72})">${glow(0, -110, 300, '#ffb04a', 0.8)}${hero}</g>
    <g transform="translate(${width * 0.55} ${height * 0.53}) rotate(50)">${flame(190)}</g><g transform="translate(${width * 0.62} ${height * 0.4})">${sparks(130, '#ffd27a')}</g>${hud}`;
};
