/** Messages and what is around them: the rows of a messenger, its field and buttons, a chat in a window. */
import { colours } from '#art/kit/colours';
import { breakLines } from '#art/kit/effects/balloon';
import { icon } from '#art/kit/interface/icons';
import { blend, spark, surface, write } from '#art/kit/interface/parts';
import { closeUp, type PersonName } from '#art/kit/people/person';
import { at } from '#art/kit/shapes';
import { type Drawing, type Picture, picture, uid } from '#art/picture';
import type { Message } from '#game/common/kit/chat/messages';

const { night, plum, violet, mauve, lamp, glow: light, amber, paper, sand, ink } = colours;

const FACE = 72;
const SIZE = 30;
const LEADING = 38;
const LONGEST = 14;

/** A face in a round window. */
export const avatar = (who: PersonName, size: number, back: string = sand): Drawing => {
  const clip = uid('avatar');
  const middle = size / 2;
  return (
    `<clipPath id="${clip}"><circle cx="${middle}" cy="${middle}" r="${middle - 3}"/></clipPath>` +
    `<circle cx="${middle}" cy="${middle}" r="${middle - 1}" fill="${lamp}"/>` +
    `<g clip-path="url(#${clip})"><rect width="${size}" height="${size}" fill="${back}"/>` +
    `${closeUp(who, { at: [middle, size * 0.53], head: size * 0.76, bottom: size })}</g>`
  );
};

const measure = (line: string): number =>
  [...line].reduce((sum, letter) => sum + (letter.charCodeAt(0) < 256 ? 0.56 : 1), 0) * SIZE;

/** Somebody has spoken it. */
const waves = (x: number, y: number): Drawing =>
  `<path d="M${x} ${y - 5}v10M${x + 11} ${y - 14}v28M${x + 22} ${y - 8}v16M${x + 33} ${y - 3}v6" stroke="${amber}" stroke-width="6" stroke-linecap="round"/>`;

/** A row of a messenger: a face, and what it says. Her own stand on the right. */
export const message = ({ text, isMine, height, voice }: Message, who: PersonName): Picture => {
  const lines = breakLines(text, LONGEST);
  const indent = voice ? 48 : 0;
  const width = Math.max(...lines.map(measure)) + 52 + indent;
  const tall = lines.length * LEADING + 28;
  const scale = Math.min(1, (height - 2) / Math.max(tall, FACE));
  const whole = width + FACE + 26;
  const left = isMine ? 0 : FACE + 26;
  const tail = isMine
    ? `M${width - 8} 22L${width + 13} 34L${width - 8} 44Z`
    : `M${left + 8} 22L${left - 13} 34L${left + 8} 44Z`;
  const fill = isMine ? [light, lamp] : [paper, sand];
  return picture(Math.ceil(whole * scale), height, () => {
    const words = lines.map((line, i) =>
      write(line, left + 26 + indent, 14 + LEADING * (i + 0.5), { size: SIZE, fill: ink, align: 'start' }),
    );
    return (
      `<g transform="scale(${scale})">` +
      `<path d="${tail}" fill="${isMine ? light : paper}"/>` +
      surface({
        x: left,
        width,
        height: tall,
        radius: 24,
        fill,
        edge: isMine ? amber : '#ead2ae',
        edgeWidth: 3,
      }) +
      words.join('') +
      (voice ? waves(left + 28, tall / 2) : '') +
      at(isMine ? whole - FACE : 0, 0, avatar(who, FACE)) +
      '</g>'
    );
  });
};

const RULE = 750;
export const divider = (): Picture =>
  picture(RULE, 3, () => `<rect width="${RULE}" height="3" fill="${mauve}" opacity=".35"/>`);

/** What a messenger is written on: warm paper, with lamps so faint that nobody reads them. */
export const chatPaper = (): Picture =>
  picture(750, 1624, () => {
    const lamps = Array.from({ length: 40 }, (_, i) =>
      icon(
        'lamp',
        75 + (i % 5) * 150 + (Math.floor(i / 5) % 2) * 75,
        110 + Math.floor(i / 5) * 205,
        amber,
        1.1,
      ),
    );
    return (
      blend(['#fffdf8', '#fdf3e4', '#f7e3cd'], paint => `<rect width="750" height="1624" fill="${paint}"/>`) +
      `<g opacity=".09">${lamps.join('')}</g>`
    );
  });

/** Where the reader writes. */
export const field = (isOpen: boolean): Picture =>
  picture(515, 64, () =>
    surface({
      width: 515,
      height: 64,
      radius: 22,
      fill: isOpen ? [paper, sand] : ['#efe6ea', '#e3d8de'],
      edge: isOpen ? amber : mauve,
      edgeWidth: 3,
    }),
  );

export const sendButton = (isLit: boolean): Picture =>
  picture(163, 64, () => {
    const letters = isLit ? ink : '#9b8aa3';
    return (
      surface({
        width: 163,
        height: 64,
        radius: 32,
        fill: isLit ? [light, lamp, amber] : ['#efe6ea', '#ddd0d8'],
        edge: isLit ? paper : mauve,
        edgeWidth: 3,
      }) +
      write('发送', 72, 32, { size: 32, fill: letters }) +
      icon('right', 126, 32, letters, 0.9)
    );
  });

/** One of two things that she could write; lit while it is touched. */
export const offer = (text: string, isPressed = false): Picture =>
  picture(
    554,
    100,
    () =>
      surface({
        width: 554,
        height: 92,
        radius: 30,
        fill: isPressed ? [light, lamp, amber] : [paper, sand],
        edge: amber,
        edgeWidth: 4,
      }) +
      breakLines(text, LONGEST)
        .map((line, i, { length }) =>
          write(line, 277, 46 + (i - (length - 1) / 2) * 36, { size: length > 1 ? 29 : 32, fill: ink }),
        )
        .join(''),
  );

/** Out of the messenger. */
export const backButton = (): Picture =>
  picture(96, 60, () => `<g transform="translate(34 30) scale(-1.3 1.3)">${icon('right', 0, 0, ink)}</g>`);

/** An empty row, while the other one is still speaking. */
export const recording = (who: PersonName): Picture =>
  picture(
    350,
    78,
    () =>
      surface({
        x: FACE + 26,
        width: 250,
        height: 72,
        radius: 24,
        fill: [sand, sand],
        edge: '#ead2ae',
        edgeWidth: 3,
      }) + at(0, 0, avatar(who, FACE)),
  );

/** The window of a chat that lies over a scene. */
export const chatWindow = (): Picture =>
  picture(
    712,
    628,
    () =>
      surface({
        width: 712,
        height: 628,
        radius: 34,
        fill: [
          [violet, 0.97],
          [plum, 0.97],
          [night, 0.97],
        ],
        edge: lamp,
      }) +
      `<path d="M24 522H688" stroke="${lamp}" stroke-width="3" opacity=".4"/>` +
      spark(30, 28, 12) +
      spark(682, 28, 12),
  );

export const windowField = (): Picture =>
  picture(448, 60, () =>
    surface({ width: 448, height: 60, radius: 20, fill: [night, plum], edge: mauve, edgeWidth: 3 }),
  );

export const windowSend = (isLit: boolean): Picture =>
  picture(
    200,
    84,
    () =>
      surface({
        y: 10,
        width: 200,
        height: 66,
        radius: 33,
        fill: isLit ? [light, lamp, amber] : [plum, night],
        edge: isLit ? paper : mauve,
        edgeWidth: 3,
      }) + write('发送', 100, 43, { size: 32, fill: isLit ? ink : mauve }),
  );
