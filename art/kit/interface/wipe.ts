/** The curtain that wipes one scene away and brings the next: night, with sparks along both edges. */
import { colours } from '#art/kit/colours';
import { type Picture, picture } from '#art/picture';
import { blend, spark } from './parts';

const { night, plum, violet, lamp, glow: light } = colours;

/** Both ends keep this width when the middle is stretched. */
const END = 200;
const MIDDLE = 64;
const HEIGHT = 1624;

const edge = (): string => {
  const sparks = Array.from({ length: 26 }, (_, i) => {
    const x = 20 + ((i * 67) % 150);
    const y = 30 + i * 62;
    return spark(x, y, 5 + ((i * 7) % 13), i % 3 ? lamp : light);
  });
  return (
    blend(
      [[violet, 0], [plum, 0.75], night],
      paint => `<rect width="${END}" height="${HEIGHT}" fill="${paint}"/>`,
      '',
    ) + sparks.join('')
  );
};

export const wipe = (): Picture =>
  picture(
    END * 2 + MIDDLE,
    HEIGHT,
    () =>
      `<rect x="${END}" width="${MIDDLE}" height="${HEIGHT}" fill="${night}"/>${edge()}` +
      `<g transform="translate(${END * 2 + MIDDLE} 0) scale(-1 1)">${edge()}</g>`,
  );
