/** The pictures that readers collect: a moment of the story behind glass, with its name. */
import { colours } from '#art/kit/colours';
import { at } from '#art/kit/shapes';
import { type Drawing, type Picture, picture, through } from '#art/picture';
import { blend, spark, write } from './parts';

const { night, plum, lamp, glow: light, paper } = colours;

const WIDTH = 750;
const HEIGHT = 1624;

export interface Moment {
  title: string;
  /** The line under the title. */
  colour: string;
  /** 750 × 1624; from 1320 down it lies under the title. */
  paint: () => Drawing;
  /** What a thumbnail shows: its middle and its width. */
  closeUp: readonly [x: number, y: number, width: number];
}

export const pictureCard = (moment: Moment): Picture =>
  picture(WIDTH, HEIGHT, () => {
    const scene =
      moment.paint() +
      blend(
        [
          [plum, 0],
          [night, 0.92],
        ],
        paint => `<rect y="1220" width="${WIDTH}" height="404" fill="${paint}"/>`,
      );
    return (
      blend(
        [paper, light, lamp],
        paint => `<rect width="${WIDTH}" height="${HEIGHT}" rx="52" fill="${paint}"/>`,
      ) +
      through(
        WIDTH,
        HEIGHT,
        scene,
        fill => `<rect x="20" y="20" width="710" height="1584" rx="36" fill="${fill}"/>`,
      ) +
      `<rect x="34" y="34" width="682" height="1556" rx="26" fill="none" stroke="${light}" stroke-width="3" opacity=".7"/>` +
      at(
        375,
        1480,
        spark(0, -74, 16, lamp) +
          write(moment.title, 0, 0, { size: 58, fill: light, outline: night, outlineWidth: 10 }),
      ) +
      `<path d="M215 1530H535" stroke="${moment.colour}" stroke-width="6" stroke-linecap="round"/>`
    );
  });

/** The square around the faces, for lists and save slots. */
export const thumbnail = (moment: Moment, size = 216): Picture => {
  const [x, y, wide] = moment.closeUp;
  const left = Math.min(Math.max(x - wide / 2, 40), WIDTH - 40 - wide);
  const top = y - wide * 0.52;
  return picture(
    size,
    size,
    () =>
      `<clipPath id="square"><rect width="${size}" height="${size}" rx="18"/></clipPath><g clip-path="url(#square)">` +
      `<g transform="scale(${size / wide}) translate(${-left} ${-top})">${moment.paint()}</g></g>`,
  );
};
