/** Houses from afar: a town with lit windows, and the storeys and upturned roofs of old ones. */
import { dice } from '#art/kit/light';
import { type Colour, darker, grade, lighter, mix, type Time } from '#art/kit/tone';
import { type Drawing, uid } from '#art/picture';
import { rain, sky } from './sky';

/** A row of houses with lit windows, standing on the bottom edge: no two have the same roof. */
export const houses = (
  width: number,
  height: number,
  colour: Colour,
  lights: Colour,
  seed: number,
  share = 0.3,
): Drawing => {
  const roll = dice(seed);
  const box = (x: number, y: number, w: number, h: number): string =>
    `M${x.toFixed(1)} ${y.toFixed(1)}h${w.toFixed(1)}v${h.toFixed(1)}h${(-w).toFixed(1)}z`;
  let x = -10;
  let row = '';
  while (x < width) {
    const w = Math.min(width, height * 2.4) * (0.06 + roll() * 0.09);
    const h = height * (0.45 + roll() * 0.55);
    const tint = mix(colour, '#000022', roll() * 0.2);
    const top = height - h;
    const step = w / 5;
    const kind = Math.floor(roll() * 4);
    const upper = kind === 1 ? step * 2.6 : 0;
    const roof = [
      box(x - step * 0.15, top, w + step * 0.3, step * 0.4),
      box(x + step * 0.8, top - upper, w - step * 1.6, upper) +
        box(x + w / 2 - 1, top - upper - step * 2, 2, step * 2),
      `M${x.toFixed(1)} ${(top + 1).toFixed(1)}l${w.toFixed(1)} ${(-step * 1.6).toFixed(1)}v${(step * 1.6).toFixed(1)}z`,
      box(x + step * 0.8, top - step * 1.1, step * 1.3, step * 0.9) +
        box(x + step * 3.4, top - step * 2.4, 2, step * 2.4),
    ][kind];
    // Some burn in pairs, some as bands from wall to wall.
    const wide = roll() > 0.7 ? 1 : 0.6;
    let [bright, dull] = ['', ''];
    for (let y = top + step; y < height - step; y += step * 1.25)
      for (let i = 0; i < 4; i += 1) {
        const pane = box(x + step * (0.65 + i), y, step * wide, step * (wide === 1 ? 0.5 : 0.75));
        const luck = roll();
        if (luck < share * 0.6) bright += pane;
        else if (luck < share) dull += pane;
      }
    row += `<path d="${box(x, top, w, h)}${roof}" fill="${tint}"/><path d="${box(x, top, w * 0.2, h)}" fill="${lighter(tint, 0.12)}"/><path d="${box(x + w * 0.86, top, w * 0.14, h)}" fill="${mix(tint, '#0c0a30', 0.22)}"/>${bright && `<path d="${bright}" fill="${lights}"/>`}${dull && `<path d="${dull}" fill="${lights}" fill-opacity=".5"/>`}`;
    x += w + roll() * 4;
  }
  return row;
};

/** What a large window shows. */
export const town = (
  width: number,
  height: number,
  { time, seed, rains }: { time: Time; seed: number; rains: boolean },
): Drawing => {
  const colour = grade(time, 'outside');
  const id = uid('pane');
  return `<clipPath id="${id}"><rect width="${width}" height="${height}"/></clipPath><g clip-path="url(#${id})">
    ${sky(width, height, time)}<g transform="translate(0 ${height * 0.3})">${houses(width, height * 0.7, colour('#8fa3c0'), '#ffe2a0', seed, time === 'day' ? 0.12 : 0.5)}</g>
    <rect y="${height * 0.86}" width="${width}" height="${height * 0.14}" fill="${colour('#6f86a6')}"/>
    ${rains ? rain(width, height, 40, seed, height * 0.12, height * 0.007) : ''}</g>`;
};

/** A roof with upturned corners, `width` at the eaves, standing on 0. */
export const oldRoof = (width: number, height: number, colour: Colour, rim: Colour): Drawing => {
  const w = width / 2;
  const ribs = Array.from({ length: 13 }, (_, i) => {
    const t = (i - 6) / 6;
    return `<path d="M${(t * w * 0.5).toFixed(0)} ${-height}Q${(t * w * 0.62).toFixed(0)} ${(-height * 0.3).toFixed(0)} ${(t * w * 0.94).toFixed(0)} ${(-Math.abs(t) * height * 0.14).toFixed(0)}"/>`;
  }).join('');
  return `<path d="M${-w * 0.52} ${-height}h${w * 1.04}Q${w * 0.68} ${-height * 0.22} ${w * 1.12} ${-height * 0.3}Q${w * 0.9} ${height * 0.04} ${w * 0.5} ${height * 0.04}H${-w * 0.5}Q${-w * 0.9} ${height * 0.04} ${-w * 1.12} ${-height * 0.3}Q${-w * 0.68} ${-height * 0.22} ${-w * 0.52} ${-height}z" fill="${colour}"/>
    <g fill="none" stroke="${darker(colour, 0.3)}" stroke-width="${Math.max(3, width / 120)}">${ribs}</g>
    <path d="M${-w * 0.56} ${-height}h${w * 1.12}v${-height * 0.1}h${-w * 1.12}z" fill="${lighter(colour, 0.18)}"/>
    <path d="M${-w * 1.12} ${-height * 0.3}Q${-w * 0.9} ${height * 0.04} ${-w * 0.5} ${height * 0.04}H${w * 0.5}Q${w * 0.9} ${height * 0.04} ${w * 1.12} ${-height * 0.3}" fill="none" stroke="${rim}" stroke-width="${Math.max(3, width / 70)}" stroke-linecap="round"/>`;
};

/** A storey under such a roof: red pillars, lit paper windows. */
export const storey = (width: number, height: number, pillar: Colour, light: Colour, bays = 5): Drawing => {
  const step = width / bays;
  return `<rect x="${-width / 2}" y="${-height}" width="${width}" height="${height}" fill="${darker(pillar, 0.45)}"/>${Array.from(
    { length: bays },
    (_, i) => {
      const x = -width / 2 + i * step;
      return `<rect x="${(x + step * 0.14).toFixed(1)}" y="${(-height * 0.9).toFixed(1)}" width="${(step * 0.76).toFixed(1)}" height="${(height * 0.66).toFixed(1)}" fill="${light}"/><path d="M${(x + step * 0.52).toFixed(1)} ${(-height * 0.9).toFixed(1)}v${(height * 0.66).toFixed(1)}M${(x + step * 0.14).toFixed(1)} ${(-height * 0.56).toFixed(1)}h${(step * 0.76).toFixed(1)}" stroke="${darker(pillar, 0.3)}" stroke-width="${Math.max(3, step * 0.05).toFixed(1)}"/>`;
    },
  ).join(
    '',
  )}${Array.from({ length: bays + 1 }, (_, i) => `<rect x="${(-width / 2 + i * step - step * 0.06).toFixed(1)}" y="${-height}" width="${(step * 0.13).toFixed(1)}" height="${height}" fill="${pillar}"/>`).join('')}
    <rect x="${-width / 2 - step * 0.1}" y="${-height * 0.14}" width="${width + step * 0.2}" height="${height * 0.1}" fill="${lighter(pillar, 0.2)}"/>`;
};
