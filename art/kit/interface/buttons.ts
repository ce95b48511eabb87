/** Things to tap: round buttons over the story, answers, plates with a word. */
import { colours } from '#art/kit/colours';
import { glow } from '#art/kit/light';
import { type Picture, picture } from '#art/picture';
import { icon, type Sign } from './icons';
import { blend, inset, spark, surface, write } from './parts';

const { night, plum, violet, lamp, glow: light, amber, rose, paper, ink } = colours;

/** Over the story: there, but never in the way. */
export const roundButton = (sign: Sign, size = 84): Picture =>
  picture(size, size, () => {
    const middle = size / 2;
    return (
      blend(
        [
          [violet, 0.9],
          [night, 0.9],
        ],
        paint =>
          `<circle cx="${middle}" cy="${middle}" r="${middle - 5}" fill="${paint}" stroke="${lamp}" stroke-width="3"/>`,
      ) + icon(sign, middle, middle, paper, size / 88)
    );
  });

/** Reads on by itself: `lit` while it does. */
export const pace = (sign: Sign, word: string, lit: boolean): Picture =>
  picture(
    88,
    88,
    () =>
      surface({
        width: 88,
        height: 88,
        radius: 26,
        fill: lit
          ? [light, amber]
          : [
              [violet, 0.9],
              [night, 0.9],
            ],
        edge: lit ? paper : lamp,
        edgeWidth: 3,
      }) +
      icon(sign, 44, 34, lit ? ink : paper, 0.85) +
      write(word, 44, 67, { size: 21, fill: lit ? ink : paper }),
  );

/** An answer comes in from the right edge of the screen and stays fast to it. */
export const answer = (pressed: boolean): Picture =>
  picture(580, 76, () => {
    const shape = 'M30 3H590V73H30Q3 73 3 46V30Q3 3 30 3Z';
    return (
      blend(
        pressed
          ? [rose, amber]
          : [
              [violet, 0.97],
              [plum, 0.97],
            ],
        paint => `<path d="${shape}" fill="${paint}" stroke="${pressed ? light : lamp}" stroke-width="4"/>`,
        pressed ? '' : undefined,
      ) +
      `<path d="M26 12H580" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".16"/>` +
      glow(29, 38, 26, lamp, pressed ? 0.9 : 0.5) +
      spark(29, 38, 13, pressed ? paper : lamp)
    );
  });

interface Plate {
  width: number;
  height: number;
  word?: string;
  size?: number;
  /** `first` is what most readers want to tap. */
  rank?: 'first' | 'second' | 'light';
}

export const plate = ({ width, height, word = '', size = height * 0.42, rank = 'first' }: Plate): Picture =>
  picture(width, height, () => {
    const face = height - 7;
    const [fill, side, edge, letters] = {
      first: [[light, lamp, amber], '#b9602a', paper, ink],
      second: [[violet, plum], night, lamp, paper],
      light: [[paper, colours.sand], '#cfae8c', paper, ink],
    }[rank] as [string[], string, string, string];
    return (
      surface({ y: 7, width, height: face, radius: face / 2, fill: [side, side] }) +
      surface({ width, height: face, radius: face / 2, fill, edge, edgeWidth: 3 }) +
      `<path d="M${face * 0.5} ${face * 0.2}H${width - face * 0.5}" stroke="#fff" stroke-width="${face * 0.08}" stroke-linecap="round" opacity=".4"/>` +
      write(word, width / 2, face / 2 + 1, { size, fill: letters })
    );
  });

/** A small cross on a disc: closes a window, a banner, a card. */
export const closer = (size: number): Picture =>
  picture(size, size, () => {
    const middle = size / 2;
    return (
      `<circle cx="${middle}" cy="${middle}" r="${middle - 3}" fill="${paper}" stroke="${plum}" stroke-width="3"/>` +
      icon('close', middle, middle, plum, size / 76)
    );
  });

/** The two looks of a switch: its track, and its knob. */
export const track = (on: boolean): Picture =>
  picture(
    174,
    62,
    () =>
      surface({
        width: 174,
        height: 62,
        radius: 31,
        fill: on ? [amber, lamp] : [night, plum],
        edge: on ? light : violet,
      }) + inset(174, 62, 9, 22, on ? light : violet, 'opacity=".5"'),
  );

export const knob = (on: boolean): Picture =>
  picture(
    50,
    50,
    () =>
      (on ? glow(25, 25, 25, light, 1) : '') +
      `<circle cx="25" cy="25" r="20" fill="${on ? paper : '#a0a8c6'}" stroke="${on ? amber : night}" stroke-width="3"/>` +
      icon('lamp', 25, 25, on ? amber : plum, 0.62),
  );
