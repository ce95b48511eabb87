/** The large surfaces that windows are made of: night pages, paper sheets, the recap's script. */
import { colours } from '#art/kit/colours';
import { glow } from '#art/kit/light';
import { at } from '#art/kit/shapes';
import { type Drawing, type Picture, picture } from '#art/picture';
import { icon } from './icons';
import { blend, inset, spark, surface, write } from './parts';

const { night, plum, violet, mauve, lamp, glow: light, amber, rose, paper, ink } = colours;

/** A row of roofs with few lit windows, along the foot of a page. */
const roofs = (width: number, y: number): Drawing => {
  const houses = Array.from({ length: Math.floor(width / 62) }, (_, i) => {
    const high = 46 + ((i * 53) % 90);
    const lit = i % 5 === 3;
    return (
      `<path d="M${i * 62} ${y}V${y - high}L${i * 62 + 28} ${y - high - (i % 3) * 12}L${i * 62 + 58} ${y - high}V${y}Z" fill="${night}" opacity=".55"/>` +
      `<rect x="${i * 62 + 20}" y="${y - high + 18}" width="14" height="18" rx="3" fill="${lit ? lamp : violet}" opacity="${lit ? 1 : 0.5}"/>`
    );
  });
  return houses.join('');
};

/** The whole page of a menu window. */
export const page = (height: number, width = 750): Picture =>
  picture(width, height, () => {
    const x = 4;
    const wide = width - x * 2;
    const sky = surface({
      x,
      width: wide,
      height,
      radius: 44,
      fill: ['#4a2d64', plum, '#2a1a40'],
      edge: lamp,
    });
    const stars = [
      [92, 60, 6],
      [640, 92, 8],
      [560, 40, 4],
      [210, 34, 5],
      [690, 230, 5],
      [56, 330, 5],
    ].map(([left = 0, top = 0, size = 0]) => spark(left, top, size, mauve));
    return (
      sky +
      glow(width / 2, 0, 300, amber, 0.25) +
      stars.join('') +
      at(x + 6, 0, roofs(wide - 12, height - 8)) +
      at(x, 0, inset(wide, height, 13, 32, lamp, 'opacity=".28"'))
    );
  });

/** A panel of paper, for what is written in dark letters. */
export const sheet = (width: number, height: number): Picture =>
  picture(width, height, () => {
    const x = width > 700 ? 34 : 0;
    const wide = width - x * 2;
    return (
      at(x, 0, surface({ y: 8, width: wide, height: height - 8, radius: 34, fill: [amber, rose] })) +
      at(
        x,
        0,
        surface({
          width: wide,
          height: height - 8,
          radius: 34,
          fill: [paper, '#ffefd8'],
          edge: ink,
          edgeWidth: 5,
        }),
      ) +
      at(x, 0, inset(wide, height - 8, 12, 24, lamp, 'opacity=".7"'))
    );
  });

/** Where a note is written: lines of a book, light on dark. */
export const notePaper = (width: number, height: number): Picture =>
  picture(
    width,
    height,
    () =>
      surface({
        width,
        height,
        radius: 28,
        fill: [
          [violet, 0.85],
          [plum, 0.9],
        ],
        edge: lamp,
        edgeWidth: 3,
      }) +
      `<path d="M44 16V${height - 16}" stroke="${rose}" stroke-width="3" opacity=".5"/>` +
      [0.2, 0.4, 0.6, 0.8]
        .map(share => `<circle cx="24" cy="${height * share}" r="7" fill="${night}"/>`)
        .join(''),
  );

/** The recap: a script on paper. Its head stays as it is, the rest stretches down to the foot. */
export const scriptPage = (): Picture =>
  picture(
    750,
    817,
    () =>
      `<path d="M30 817V54Q30 14 70 14H680Q720 14 720 54V817Z" fill="${ink}"/>` +
      `<path d="M35 817V56Q35 19 72 19H678Q715 19 715 56V817Z" fill="${paper}"/>` +
      blend(
        [violet, plum],
        paint => `<path d="M35 132V56Q35 19 72 19H678Q715 19 715 56V132Z" fill="${paint}"/>`,
      ) +
      `<path d="M35 132H715" stroke="${lamp}" stroke-width="5"/>` +
      icon('recap', 262, 76, light, 1.1) +
      write('前情回顾', 394, 74, { size: 46, fill: light }),
  );

export const scriptFoot = (): Picture =>
  picture(750, 69, () => {
    const foot = (side: number, down: number) =>
      `M${side} 0H${750 - side}V${down - 36}Q${750 - side} ${down} ${714 - side} ${down}H${side + 36}Q${side} ${down} ${side} ${down - 36}Z`;
    return `<path d="${foot(30, 62)}" fill="${ink}"/><path d="${foot(35, 57)}" fill="${paper}"/>`;
  });
