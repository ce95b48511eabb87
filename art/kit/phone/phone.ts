/** Phones: in the hand with their messages, and on the whole screen when somebody calls. */
import { colours } from '#art/kit/colours';
import { icon } from '#art/kit/interface/icons';
import { blend, spark, surface, write } from '#art/kit/interface/parts';
import { glow } from '#art/kit/light';
import type { PersonName } from '#art/kit/people/person';
import { at, dim, pen, stack, words } from '#art/kit/shapes';
import { type Drawing, type Picture, picture, through, uid } from '#art/picture';
import { avatar } from './chat';

const { night, plum, violet, mauve, lamp, glow: light, amber, rose, paper, sand, ink, halden } = colours;

const WIDTH = 620;
const HEIGHT = 1228;

/** A city at night, as somebody has it on the phone. */
const wallpaper = (width: number, height: number): Drawing => {
  const houses = Array.from({ length: 9 }, (_, i) => {
    const tall = 130 + ((i * 83) % 190);
    const x = (i * width) / 9;
    const windows = Array.from({ length: 6 }, (_, n) =>
      (i * 7 + n * 5) % 4 === 0
        ? `<rect x="${x + 14 + (n % 2) * 26}" y="${height - tall + 26 + Math.floor(n / 2) * 40}" width="12" height="16" rx="2"/>`
        : '',
    );
    return (
      `<rect x="${x}" y="${height - tall}" width="${width / 9 + 2}" height="${tall}" fill="${i % 2 ? '#271740' : '#2f1c4a'}"/>` +
      `<g fill="${lamp}">${windows.join('')}</g>`
    );
  });
  return (
    blend(
      [night, plum, violet, '#b06a72'],
      paint => `<rect width="${width}" height="${height}" fill="${paint}"/>`,
    ) +
    glow(width * 0.78, height * 0.46, width * 0.42, light, 0.5) +
    `<circle cx="${width * 0.78}" cy="${height * 0.46}" r="${width * 0.07}" fill="${light}"/>` +
    [
      [0.2, 0.12, 9],
      [0.44, 0.3, 6],
      [0.12, 0.42, 7],
      [0.88, 0.46, 6],
      [0.34, 0.08, 5],
    ]
      .map(([x = 0, y = 0, size = 0]) => spark(x * width, y * height, size))
      .join('') +
    houses.join('')
  );
};

const status = (width: number, time: string): Drawing =>
  write(time, 62, 34, { size: 26, fill: paper }) +
  `<rect x="${width - 84}" y="22" width="44" height="22" rx="6" fill="none" stroke="${paper}" stroke-width="3"/>` +
  `<rect x="${width - 79}" y="27" width="22" height="12" rx="2" fill="${lamp}"/>`;

/** A phone that somebody holds up. What it shows is drawn from the screen's own corner, 572 wide. */
export const phone = (time: string, shows: Drawing = ''): Picture =>
  picture(WIDTH, HEIGHT, () => {
    const clip = uid('screen');
    const [width, height] = [WIDTH - 48, HEIGHT - 56];
    return (
      surface({
        width: WIDTH,
        height: HEIGHT,
        radius: 72,
        fill: ['#4a3560', '#22152f'],
        edge: mauve,
        edgeWidth: 5,
      }) +
      `<clipPath id="${clip}"><rect width="${width}" height="${height}" rx="52"/></clipPath>` +
      `<g transform="translate(24 28)"><g clip-path="url(#${clip})">${wallpaper(width, height)}${shows}${status(width, time)}</g></g>` +
      `<rect x="${WIDTH / 2 - 70}" y="44" width="140" height="30" rx="15" fill="#150c1f"/>`
    );
  });

/** A message has come. */
export const notice = (who: PersonName, name: string, text: string): Picture =>
  picture(
    564,
    136,
    () =>
      surface({
        x: 10,
        y: 4,
        width: 544,
        height: 118,
        radius: 30,
        fill: [paper, sand],
        edge: lamp,
        edgeWidth: 3,
        lift: 10,
      }) +
      at(28, 23, avatar(who, 80)) +
      write(name, 128, 42, { size: 30, fill: ink, align: 'start' }) +
      write('现在', 528, 42, { size: 22, fill: mauve, align: 'end' }) +
      write(text, 128, 84, { size: 28, fill: plum, align: 'start' }),
  );

/** A call on the whole screen: where somebody rings from, their name, and a face of 258 by 258. */
export const calling = (name: string, where: Drawing, face: Drawing): Drawing =>
  stack(
    where,
    dim(750, 1624, 0.66, '#0c1840'),
    glow(375, 520, 420, '#8fd0ff', 0.5),
    words(name, 375, 330, 76, '#ffffff'),
    at(
      246,
      389,
      through(258, 258, face, fill => `<circle cx="129" cy="129" r="122" fill="${fill}" ${pen(9, paper)}/>`),
    ),
  );

export const slideTrack = (): Picture =>
  picture(410, 106, () =>
    surface({
      width: 410,
      height: 106,
      radius: 53,
      fill: [
        [night, 0.75],
        [plum, 0.75],
      ],
      edge: mauve,
      edgeWidth: 3,
    }),
  );

export const slideKnob = (): Picture =>
  picture(
    96,
    96,
    () =>
      glow(48, 48, 48, light, 0.6) +
      blend(
        [light, lamp, amber],
        paint => `<circle cx="48" cy="48" r="42" fill="${paint}" stroke="${paper}" stroke-width="4"/>`,
      ) +
      icon('phone', 48, 48, ink, 1.1),
  );

/** To be tapped: green takes the call. */
export const callButton = (): Picture =>
  picture(
    180,
    180,
    () =>
      glow(90, 90, 90, '#8fe0bd', 0.5) +
      blend(
        ['#7ed6b0', halden],
        paint => `<circle cx="90" cy="90" r="66" fill="${paint}" stroke="${paper}" stroke-width="5"/>`,
      ) +
      icon('phone', 90, 90, paper, 1.7),
  );

export const callHint = (text = '点击接听'): Picture =>
  picture(190, 50, () => write(text, 95, 25, { size: 34, fill: paper }));

export const unread = (size = 18): Picture =>
  picture(size, size, () => `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 1}" fill="${rose}"/>`);
