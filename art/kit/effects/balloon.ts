/** A speech balloon that is as large as its words need. */
import { colours } from '#art/kit/colours';
import { type Drawing, type Picture, picture } from '#art/picture';

/**
 * Shout and think have outlines of their own, whisper dashes the rim and dark swaps the colours;
 * all four get more padding than plain.
 */
export type Mood = 'plain' | 'shout' | 'think' | 'whisper' | 'dark';
type Tail = 'left' | 'right' | 'up-left' | 'up-right' | 'none';

export interface Balloon {
  text: string;
  tail?: Tail;
  mood?: Mood;
  /** Characters in a line at most. */
  line?: number;
  /** Height of a character. */
  size?: number;
}

const { ink } = colours;
const segmenter = new Intl.Segmenter('zh', { granularity: 'word' });

/** Words with the marks that belong to them: no line begins with a comma or ends with an opening quote. */
const atoms = (text: string): string[] => {
  const list: string[] = [];
  for (const { segment } of segmenter.segment(text)) {
    const last = list.at(-1);
    // breakLines breaks only between atoms, so a mark glued to its neighbour here can't be parted
    // from it later.
    if (last !== undefined && (/^[，。！？、：；…—～’”）]/.test(segment) || /[‘“（]$/.test(last)))
      list[list.length - 1] = last + segment;
    else list.push(segment);
  }
  return list;
};

/** Lines of about equal length that end where one would breathe. */
export const breakLines = (text: string, most: number): string[] =>
  text.split('\n').flatMap(part => {
    const parts = atoms(part);
    // The length each line aims at: 12 characters with `most` 8 need 2 lines, so 6 each. The
    // second test case then splits 5 and 7 at the comma for a cost of 1 + 1, while 6 and 6 without
    // a pause would cost 3.
    const even = part.length / Math.ceil(part.length / most);
    /** The best way to set the first so many words. */
    const best: { cost: number; lines: string[] }[] = [{ cost: 0, lines: [] }];
    for (let end = 1; end <= parts.length; end += 1) {
      // `best[start]` holds the cheapest way to set the first `start` words, so each way adds one
      // last line, from word `start` up to `end`, to a solved beginning. The new entry must be
      // pushed only after this map, or the index would no longer equal the number of words.
      const ways = best.map(({ cost, lines }, start) => {
        const line = parts.slice(start, end).join('');
        const pause = end === parts.length || /[，。！？…]$/.test(line) ? 0 : 3;
        // The limit is soft: with `most` 8 a line of 9 costs nothing extra and one of 10 costs 20.
        // A single atom that is longer still stays whole.
        const tooLong = Math.max(0, line.length - most - 1) * 20;
        return { cost: cost + (line.length - even) ** 2 + pause + tooLong, lines: [...lines, line] };
      });
      best.push(ways.reduce((a, b) => (b.cost < a.cost ? b : a)));
    }
    // An empty paragraph has no atoms, so the loop never runs and it yields no line at all; a
    // blank line in the text disappears.
    return best.at(-1)?.lines ?? [];
  });

/** Half-width letters take little more than half a character. */
const measure = (line: string): number =>
  [...line].reduce((sum, letter) => sum + (letter.charCodeAt(0) < 256 ? 0.56 : 1), 0);

/**
 * The path lies around 0, 0. For shout and think, `square` pushes the diagonal points outwards, by
 * about 1.19 at 45 degrees for shout, which turns the ellipse into a rounded rectangle with space
 * for the corners of the text.
 */
const outline = (w: number, h: number, mood: Mood): Drawing => {
  const [a, b] = [w / 2, h / 2];
  if (mood === 'shout') {
    const points = 22;
    return `M${Array.from({ length: points * 2 }, (_, i) => {
      const t = (i / points) * Math.PI;
      const r = i % 2 ? 0.86 : 1 + (i % 3) * 0.035;
      const square = 1 / (Math.abs(Math.cos(t)) ** 4 + Math.abs(Math.sin(t)) ** 4) ** 0.25;
      return `${(Math.cos(t) * a * r * square * 0.98).toFixed(1)} ${(Math.sin(t) * b * r * square * 0.98).toFixed(1)}`;
    }).join('L')}z`;
  }
  if (mood === 'think') {
    const bumps = 11;
    const at = (i: number) => {
      const t = (i / bumps) * Math.PI * 2;
      const square = 1 / (Math.abs(Math.cos(t)) ** 3.4 + Math.abs(Math.sin(t)) ** 3.4) ** (1 / 3.4);
      return `${(Math.cos(t) * a * 0.93 * square).toFixed(1)} ${(Math.sin(t) * b * 0.93 * square).toFixed(1)}`;
    };
    return `M${at(0)}${Array.from({ length: bumps }, (_, i) => `A${(a * 0.36).toFixed(0)} ${(b * 0.42).toFixed(0)} 0 0 1 ${at(i + 1)}`).join('')}z`;
  }
  const k = 0.78;
  return `M${-a} 0C${-a} ${-b * k} ${-a * k} ${-b} 0 ${-b}S${a} ${-b * k} ${a} 0S${a * k} ${b} 0 ${b}S${-a} ${b * k} ${-a} 0z`;
};

/**
 * Both the depth of the spike below `foot` and the room added to the picture's height, so the two
 * change together.
 */
const LONG_TAIL = 44;

/** The balloon as it stands: its picture includes the tail. */
export const balloon = ({ text, tail = 'none', mood = 'plain', line = 8, size = 42 }: Balloon): Picture => {
  const lines = breakLines(text, line);
  const loud = mood === 'shout' ? 1.12 : 1;
  const font = size * loud;
  const step = font * 1.26;
  // Three full-width characters at size 42 in a plain balloon give 3 × 42 + 92 = 218. With no
  // lines the inner maximum is -Infinity, and the 150 takes over.
  const w = Math.max(150, Math.max(...lines.map(measure)) * font + (mood === 'plain' ? 92 : 124));
  const h = Math.max(118, lines.length * step + (mood === 'plain' ? 74 : 106));
  const room = tail === 'none' ? 0 : LONG_TAIL;
  const up = tail.startsWith('up');
  const side = tail.endsWith('left') ? -1 : 1;
  const dark = mood === 'dark';
  const [paper, rim, letters] = dark ? ['#1c1830', '#a9b6e8', '#f4f6ff'] : ['#ffffff', ink, ink];
  const foot = h / 2 - 9;
  const spike =
    mood === 'think'
      ? `M${side * w * 0.24} ${foot + 14}a12 10 0 1 0 .1 0zM${side * w * 0.32} ${foot + 34}a7 6 0 1 0 .1 0z`
      : `M${side * w * 0.12} ${foot - 2}Q${side * w * 0.22} ${foot + 24} ${side * w * 0.36} ${foot + LONG_TAIL}Q${side * w * 0.34} ${foot + 16} ${side * w * 0.29} ${foot - 10}z`;
  const pointer = tail === 'none' ? '' : `<path d="${spike}" transform="scale(1 ${up ? -1 : 1})"/>`;
  const dash = mood === 'whisper' ? 'stroke-dasharray="16 13"' : '';
  const shape = `<path d="${outline(w, h, mood)}"/>`;
  const words = lines
    .map(
      (row, i) => `<text y="${((i - (lines.length - 1) / 2) * step + font * 0.35).toFixed(1)}">${row}</text>`,
    )
    .join('');
  // The rim is stroked round balloon and tail first and the paper filled over both, which hides
  // the line where they meet and leaves 5 of the 10 units visible. An upward tail moves everything
  // down by `room`.
  return picture(
    Math.ceil(w + 20),
    Math.ceil(h + room + 20),
    () =>
      `<g transform="translate(${w / 2 + 10} ${h / 2 + 10 + (up ? room : 0)})" stroke-linejoin="round">
      <g fill="#2a1240" fill-opacity=".2" transform="translate(4 7)">${shape}${pointer}</g>
      <g fill="${rim}" stroke="${rim}" stroke-width="10" ${dash}>${shape}${pointer}</g><g fill="${paper}">${shape}${pointer}</g>
      <g font-family="ZCOOL KuaiLe" font-size="${font}" text-anchor="middle" fill="${letters}">${words}</g></g>`,
  );
};
