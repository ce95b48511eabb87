/** What tempts the reader on: a farewell at the end of every chapter, and banners for the side stories. */
import { colours } from '#art/kit/colours';
import { type PlaceName, place } from '#art/kit/places/place';
import type { Time } from '#art/kit/tone';
import { type Drawing, type Picture, picture, through, uid } from '#art/picture';
import { icon } from './icons';
import { blend, inset, spark, write } from './parts';
import type { Moment } from './picture-card';

const { night, plum, violet, lamp, glow: light, paper, ink, amber } = colours;

/** A place, perhaps somebody who has stayed, and a word for the way. */
export const farewell = (
  where: PlaceName,
  time: Time,
  words: string,
  stays: () => Drawing = () => '',
): Picture =>
  picture(610, 830, () => {
    const scene =
      place(where, { width: 610, height: 830, time }) +
      stays() +
      blend(
        [[plum, 0], [night, 0.9], night],
        paint => `<rect y="470" width="610" height="360" fill="${paint}"/>`,
      );
    return (
      `<rect width="610" height="830" rx="44" fill="${lamp}"/>` +
      through(
        610,
        830,
        scene,
        fill => `<rect x="8" y="8" width="594" height="814" rx="38" fill="${fill}"/>`,
      ) +
      inset(610, 830, 20, 28, light, 'opacity=".5"') +
      write('本章完', 305, 650, { size: 34, fill: lamp }) +
      write(words, 305, 712, { size: 50, fill: paper, outline: night, outlineWidth: 8 }) +
      icon('next', 305, 772, lamp, 1.3)
    );
  });

export const banner = (moment: Moment, width: number, height: number, title: string, line: string): Picture =>
  picture(width, height, () => {
    const pane = uid('pane');
    // A low banner shows the same heads, only smaller.
    const scale = Math.min(width * 0.47, height * 1.7) / 750;
    const left = width - 750 * scale;
    const face = moment.closeUp[1] * scale;
    return (
      `<clipPath id="${pane}"><rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="${height * 0.14}"/></clipPath>` +
      `<g clip-path="url(#${pane})">` +
      `<g transform="translate(${left} ${height * 0.5 - face}) scale(${scale})">${moment.paint()}</g>` +
      blend([violet, plum], paint => `<rect width="${left + 1}" height="${height}" fill="${paint}"/>`, '') +
      blend(
        [plum, [plum, 0]],
        paint => `<rect x="${left}" width="${200 * scale}" height="${height}" fill="${paint}"/>`,
        '',
      ) +
      `</g><rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="${height * 0.14}" fill="none" stroke="${lamp}" stroke-width="5"/>` +
      spark(width * 0.06, height * 0.22, height * 0.07, light) +
      write(title, width * 0.06, height * 0.42, {
        size: height * 0.25,
        fill: light,
        align: 'start',
        outline: ink,
      }) +
      write(line, width * 0.06, height * 0.72, { size: height * 0.15, fill: amber, align: 'start' })
    );
  });
