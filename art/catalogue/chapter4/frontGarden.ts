/** Where he waits before every match: a meadow high above the map, and far away the wall with a lamp for everybody. */
import { dice, glow, ramp } from '#art/kit/light';
import { driftingCloud, moon, nightSky, ridge, stars } from '#art/kit/outdoors/sky';
import { at, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/** The reader sees the stretch that begins here. */
const LEFT = 1500;

/** Thousands of lamps in rows, and one that is out. */
const wall = (): Drawing => {
  // One run of rolls serves the whole wall, row by row. A lit lamp takes two, first size and then
  // colour, so a change to the counts reshuffles the lamps that follow.
  const roll = dice(12);
  const lamps = Array.from({ length: 9 }, (_, row) =>
    Array.from({ length: 64 }, (_, i) => {
      // Odd rows shift by 10, half the spacing, so the lamps sit like bricks.
      const x = 1360 + i * 20 + (row % 2) * 10;
      // The wave depends on x alone, so the rows bend together and stay 17 apart.
      const y = 560 + row * 17 + Math.sin(x / 240) * 10;
      // The middle row, at x 1360 + 27 * 20 = 1900 and y about 638, close to the centre of the
      // glow behind the wall.
      const isOut = row === 4 && i === 27;
      // With radius 13 the dark lamp is far bigger than a lit one, at most 5.4, yet stops short of
      // its neighbours 20 away.
      return isOut
        ? `<circle cx="${x}" cy="${y.toFixed(0)}" r="13" fill="#171338"/>`
        : `<circle cx="${x}" cy="${y.toFixed(0)}" r="${(3 + roll() * 2.4).toFixed(1)}" fill="${roll() > 0.3 ? '#ffd98a' : '#ffb45a'}"/>`;
    }).join(''),
  ).join('');
  return stack(
    glow(1900, 630, 760, '#ffb45a', 0.45, 0.3),
    '<path d="M1300 540Q1900 500 2707 548V760H1300z" fill="#2c2862"/><path d="M1300 540Q1900 500 2707 548v14Q1900 514 1300 554z" fill="#5a4f94"/>',
    lamps,
  );
};

/** The map from above: river, roads and woods. */
const map = (): Drawing => {
  // The first value is markup that must go into the drawing, because the path's fill depends on
  // it.
  const [ground, fill] = ramp([
    [0, '#3a4a88'],
    [1, '#2a5a74'],
  ]);
  const roll = dice(5);
  const woods = Array.from({ length: 120 }, () => {
    // The power below 1 pushes trees towards the viewer: a roll of 0.5 gives about 0.62, so y is
    // near 1039 instead of 990.
    const [x, y] = [roll() * 2707, 780 + roll() ** 0.7 * 420];
    // Nearer trees are larger, from about 16 at y 780 to about 51 at y 1200.
    const size = 14 + (y - 760) / 12;
    return `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)})"><circle r="${size.toFixed(0)}" fill="#23526a"/><circle cx="${(-size * 0.25).toFixed(0)}" cy="${(-size * 0.3).toFixed(0)}" r="${(size * 0.62).toFixed(0)}" fill="#3a7a80"/></g>`;
  }).join('');
  return stack(
    `${ground}<path d="M0 740H2707V1300H0z" fill="${fill}"/>`,
    '<path d="M1180 740Q1640 800 1700 900Q1780 1010 2260 1060Q2560 1100 2707 1240V1300H2200Q2160 1160 1780 1120Q1420 1070 1440 960Q1440 850 1000 740z" fill="#7fc4e8"/><path d="M1400 790Q1600 840 1640 930Q1700 1050 2200 1100" fill="none" stroke="#e4f8ff" stroke-width="9" stroke-linecap="round" stroke-dasharray="60 90"/>',
    '<path d="M0 1120Q900 900 1500 860T2707 780" fill="none" stroke="#a89ac8" stroke-width="30" stroke-opacity=".75"/><path d="M1900 1300Q2060 1000 2040 760" fill="none" stroke="#a89ac8" stroke-width="24" stroke-opacity=".7"/>',
    woods,
  );
};

const meadow = (): Drawing => {
  const roll = dice(8);
  const blades = Array.from({ length: 520 }, () => {
    const [x, y] = [roll() * 2707, 1190 + roll() * 430];
    const tall = 30 + (y - 1150) / 7;
    // Leans run from about -8 to 18, so most blades bend to the right.
    const lean = (roll() - 0.3) * 26;
    // The way back is 9 - lean, so the foot stays about 9 wide whatever the lean: 6 out and 3 back
    // for a lean of 6.
    return `<path d="M${x.toFixed(0)} ${y.toFixed(0)}q${(lean / 3).toFixed(0)} ${(-tall * 0.6).toFixed(0)} ${lean.toFixed(0)} ${(-tall).toFixed(0)}q4 ${(tall * 0.4).toFixed(0)} ${(9 - lean).toFixed(0)} ${tall.toFixed(0)}z" fill="${roll() > 0.5 ? '#4f9a84' : '#357a78'}"/>`;
  }).join('');
  const flowers = Array.from({ length: 60 }, () => {
    const [x, y] = [roll() * 2707, 1210 + roll() * 380];
    return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${(4 + roll() * 5).toFixed(0)}" fill="${roll() > 0.4 ? '#ffe9b0' : '#ff9a7a'}"/>`;
  }).join('');
  return stack(
    '<path d="M0 1240Q700 1150 1360 1190Q1800 1120 2300 1200Q2500 1230 2707 1210V1624H0z" fill="#2a6670"/><path d="M0 1240Q700 1150 1360 1190Q1800 1120 2300 1200Q2500 1230 2707 1210v16Q2500 1246 2300 1216Q1800 1136 1360 1206Q700 1166 0 1256z" fill="#8fd0a8"/>',
    blades,
    flowers,
  );
};

/**
 * Painted from far to near: the map hides the wall's foot below y 740, and the meadow hides the
 * map's lower edge. LEFT moves the moon and its glow; the wall and its dark lamp have fixed
 * places.
 */
export const frontGarden = (): Drawing =>
  stack(
    nightSky(2707, 1624, '#c07a94'),
    stars(2707, 520, 130, 21, 3),
    at(LEFT + 560, 230, glow(0, 0, 330, '#ffe6b0', 0.6) + moon(96)),
    at(1300, 330, driftingCloud(760, 150, '#8a72b8', '#5a4590', 4)),
    at(2140, 400, driftingCloud(620, 130, '#9a7ab4', '#6a4f94', 9)),
    at(0, 440, ridge(2707, 320, '#4a4290', 6, '#8a6aa8')),
    wall(),
    map(),
    meadow(),
  );
