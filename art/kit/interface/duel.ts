/** The keys of a duel, lit and held, and the bar below its hint. */
import { colours } from '#art/kit/colours';
import { glow } from '#art/kit/light';
import { pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';

/**
 * Draws the four duel keys in two states and lists them, with the bar, under their file names;
 * each entry here holds the word, the held colour and the lit colour.
 */
const KEYS: Record<string, [word: string, colour: string, lit: string]> = {
  W: ['留灯', '#8a6420', '#ffcf70'],
  E: ['远行', '#1f6a5a', '#7fe0c8'],
  Q: ['点火', '#8a2f1c', '#ff7a4a'],
  R: ['夜归', '#4a3488', '#b89aff'],
};

/** Lit by default; held, it is dark. */
export const duelKey = (letter: string, isLit: boolean): Drawing => {
  // The cast hides a missing entry: a letter outside the table would throw here.
  const [word, dark, lit] = KEYS[letter] as [string, string, string];
  const [face, text] = isLit ? [lit, colours.ink] : [dark, '#ffffff'];
  // The base stays put while face, letter and word sit 6 units higher when lit (8 against 14), so
  // a held key looks pressed. Move all three together.
  return stack(
    isLit ? glow(75, 75, 75, lit, 0.6) : '',
    `<rect x="12" y="14" width="126" height="126" rx="26" fill="#0c0a24" ${pen(5)}/><rect x="16" y="${isLit ? 8 : 14}" width="118" height="114" rx="24" fill="${face}" ${pen(5)}/>`,
    words(letter, 75, isLit ? 78 : 84, 72, text),
    words(word, 75, isLit ? 110 : 116, 26, text),
  );
};

/**
 * The folder is joined as it stands and needs its own slash: 'a/' gives a/buleQ.png and
 * a/hotQ.png.
 */
export const duelKeys = (folder: string, tip: string): Catalogue => ({
  ...Object.fromEntries(
    [...'QWER'].flatMap(letter => [
      [`${folder}bule${letter}.png`, picture(150, 150, () => duelKey(letter, false))],
      [`${folder}hot${letter}.png`, picture(150, 150, () => duelKey(letter, true))],
    ]),
  ),
  [`${folder}${tip}.png`]: picture(
    745,
    64,
    () => '<rect width="745" height="64" rx="32" fill="#0c0a24" fill-opacity=".8"/>',
  ),
});
