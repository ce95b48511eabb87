/** rIrizivud, the city of eternal night: roofs over roofs, a lamp for everybody who is at home. */
import { blend, dice, glow, ramp } from '#art/kit/light';
import { oldRoof, storey } from '#art/kit/outdoors/houses';
import { cloud, moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { stack } from '#art/kit/shapes';
import { darker, mix } from '#art/kit/tone';
import { type Drawing, uid } from '#art/picture';
import { HIGH, type Place, WIDE } from './planes';

/** A house of the city: storeys that grow narrower, lit windows, upturned roofs. Stands on 0. */
const house = (width: number, storeys: number, wall: string, roll: () => number): Drawing => {
  // The height comes from the full width and stays the same for each storey, while the widths
  // shrink.
  const high = width * 0.36;
  const roof = darker(mix(wall, '#1a1f5c', 0.5), 0.25);
  return Array.from({ length: storeys }, (_, i) => {
    // Each storey loses 17% of the ground width, not of the one below: 1, 0.83, 0.66, 0.49. A
    // seventh would come out negative; the calls here ask for four at most.
    const w = width * (1 - i * 0.17);
    // One colour serves a whole storey. A lit storey takes a second roll and a dark one does not,
    // and the die belongs to the caller, so a change here shifts what is rolled afterwards. Rolls
    // must stay below 1, or the index would leave the list.
    const light = roll() > 0.25 ? ['#ffcf70', '#ffb45a', '#ffe2a0'][Math.floor(roll() * 3)] : '#4a4a8c';
    // A roof spans 0.94 to 1.46 of the storey height and the next storey starts at 1.36, so it
    // covers the top of the roof below and no gap shows.
    return `<g transform="translate(0 ${(-i * high * 1.36).toFixed(0)})">${storey(w * 0.8, high, wall, light as string, Math.max(3, Math.round(w / 70)))}<g transform="translate(0 ${(-high * 0.94).toFixed(0)})">${oldRoof(w, high * 0.52, roof, mix(roof, '#ffcf8a', 0.45))}</g></g>`;
  }).join('');
};

/** Roofs below a row, two ranks of them, to be repeated: 2 × `size` wide, `size` high. */
const lowTown = (size: number, wall: string): Drawing => {
  const roof = (x: number, y: number, w: number, lit: string) =>
    `<path d="M${x} ${y + w * 0.26}Q${x + w * 0.2} ${y + w * 0.22} ${x + w * 0.3} ${y}H${x + w * 0.7}Q${x + w * 0.8} ${y + w * 0.22} ${x + w} ${y + w * 0.26}z" fill="${darker(wall, 0.62)}"/><path d="M${x} ${y + w * 0.26}Q${x + w * 0.2} ${y + w * 0.22} ${x + w * 0.3} ${y}H${x + w * 0.7}Q${x + w * 0.8} ${y + w * 0.22} ${x + w} ${y + w * 0.26}" fill="none" stroke="${mix(wall, '#ffcf8a', 0.16)}" stroke-width="4" stroke-opacity=".6"/>
     ${[0.26, 0.42, 0.58].map(t => `<path d="M${x + w * t} ${y + w * 0.3}h${w * 0.12}v${w * 0.13}h${-w * 0.12}z" fill="${lit}" fill-opacity=".55"/>`).join('')}`;
  // The roofs stay inside the tile, since a pattern cuts off what crosses its edge: the rightmost
  // ends at 1.46 + 0.5 = 1.96 of the 2 sizes, the lowest windows at about 0.91 of the height.
  return stack(
    roof(size * 0.06, size * 0.04, size * 0.9, '#ffb45a'),
    roof(size * 1.08, size * 0.1, size * 0.8, '#5a52a0'),
    roof(size * 0.52, size * 0.54, size * 0.86, '#5a52a0'),
    roof(size * 1.46, size * 0.52, size * 0.5, '#ffcf70'),
  );
};

/** A row of such houses along a picture, standing on its lower edge, with solid ground below `base`. */
export const cityRow = (
  width: number,
  height: number,
  wall: string,
  size: number,
  seed: number,
  base = 0.62,
): Drawing => {
  const roll = dice(seed);
  const ground = height * base;
  // Houses start left of the picture and go on past its right edge, so that neither side is bare.
  let x = -size * 0.2;
  let row = '';
  while (x < width + size * 0.3) {
    const w = size * (0.75 + roll() * 0.5);
    const lamp = roll() > 0.4 ? glow(x + w * 0.55, ground - w * 0.16, w * 0.5, '#ff9a4a', 0.5) : '';
    // A house is centred on its own 0, hence x + w / 2. It may stand up to a tenth of `size` too
    // low; the ground painted later hides its foot. Four storeys are rare, as they need a roll of
    // about 0.88 or more.
    row += `<g transform="translate(${(x + w / 2).toFixed(0)} ${(ground + roll() * size * 0.1).toFixed(0)})">${house(w, 1 + Math.floor(roll() * 3.4), mix(wall, '#1a1550', roll() * 0.25), roll)}</g>${lamp}`;
    // Neighbours overlap by 14%. `size` has to be above zero, or x would never advance.
    x += w * 0.86;
  }
  const [definition, fill] = ramp([
    [0, darker(wall, 0.35)],
    [1, darker(wall, 0.75)],
  ]);
  // Shared by the plain ground and the roof pattern on it. It starts 4 higher to cover the seam
  // and is 4 taller to still end at the lower edge: with height 500 and base 0.9, 446 + 54 = 500.
  const below = `x="0" y="${(ground - 4).toFixed(0)}" width="${width}" height="${(height - ground + 4).toFixed(0)}"`;
  const town = uid('roofs');
  return `${row}${definition}<rect ${below} fill="${fill}"/><pattern id="${town}" patternUnits="userSpaceOnUse" y="${(ground + 24).toFixed(0)}" width="${size * 2}" height="${size}">${lowTown(size, wall)}</pattern><rect ${below} fill="url(#${town})"/>`;
};

/** Lamps that rise over the roofs, one for each of those who are out. */
const risingLamps = (width: number, height: number, count: number, seed: number): Drawing => {
  const roll = dice(seed);
  return Array.from({ length: count }, () => {
    const s = 0.4 + roll() * 1.2;
    return `<g transform="translate(${(roll() * width).toFixed(0)} ${(roll() * height).toFixed(0)}) scale(${s.toFixed(2)})">${glow(0, 0, 70, '#ffa04a', 0.7)}<path d="M-15 -18q15 -10 30 0l-4 36h-22z" fill="#ffb85a"/><path d="M-7 2q7 -14 14 0l-1 16h-12z" fill="#fff3c0"/></g>`;
  }).join('');
};

/** A street between two rows of houses, wet with light, that climbs towards the moon. */
export const gameCity: Place = () => {
  const [street, streetFill] = ramp([
    [0, '#c98a9c'],
    [0.3, '#5f4688'],
    [1, '#1c1644'],
  ]);
  const roll = dice(4);
  const stones = Array.from({ length: 90 }, () => {
    // The power pushes stones towards the viewer: a roll of 0.5 becomes about 0.62. Height in the
    // picture, spread and size all follow from t, which gives the perspective.
    const t = roll() ** 0.7;
    const y = 1110 + t * 510;
    const reach = 120 + t * 1500;
    const x = 1353 + (roll() - 0.5) * 2 * reach;
    return `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${(14 + t * 90).toFixed(0)}" ry="${(3 + t * 16).toFixed(0)}" fill="${roll() > 0.6 ? '#ffb87a' : '#8f7cc4'}" fill-opacity="${(0.1 + roll() * 0.22).toFixed(2)}"/>`;
  }).join('');
  // Sizes run from small to large because the nearer houses have to cover the farther ones.
  const side = (sign: 1 | -1) =>
    [0.42, 0.62, 1, 1.6]
      .map((size, i) => {
        const x = 1353 + sign * (250 + size * 560);
        // The right side is one step ahead in the change between 3 and 4 storeys, so facing houses
        // differ in height. The seeds are 7, 10, 13, 16 on the left and 9, 12, 15, 18 on the
        // right, so no two houses share one.
        return `<g transform="translate(${x} ${1090 + size * 130}) scale(${size * 1.02})">${house(760, 3 + ((i + (sign > 0 ? 1 : 0)) % 2), ['#5a4a9c', '#6a4a94', '#7a4a84', '#4a3472'][i] as string, dice(i * 3 + sign + 8))}</g>`;
      })
      .join('');
  return {
    back: stack(
      nightSky(WIDE, HIGH, '#d98a9c'),
      stars(WIDE, 900, 160, 3),
      glow(1353, 560, 1000, '#c85a9c', 0.6),
      glow(1353, 520, 430, '#ffc8a0', 0.7),
      `<g transform="translate(1353 520)">${moon(230)}</g>`,
      [
        [100, 420, 900],
        [1500, 300, 1000],
        [800, 700, 900],
      ]
        .map(
          ([x, y, w], i) =>
            `<g transform="translate(${x} ${y})" fill-opacity=".5">${cloud(w as number, '#8a78c8', '#4a3f8c', i + 4)}</g>`,
        )
        .join(''),
      `<g transform="translate(0 620)">${cityRow(WIDE, 500, '#6a58ac', 210, 5, 0.9)}</g>`,
      street,
      `<path d="M1233 1090h240L2707 1500V1624H0V1500z" fill="${streetFill}"/><path d="M0 1624V1440L1240 1086h226l1241 354v184z" fill="${streetFill}"/>`,
    ),
    middle: stack(side(-1), side(1), stones),
    front: `${risingLamps(WIDE, 1000, 26, 6)}${blend('soft-light', glow(1353, 900, 1300, '#ff9a7a', 0.5))}`,
  };
};
