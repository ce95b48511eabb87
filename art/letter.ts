/** Draws a letter of a TrueType font anew. */

type Point = readonly [x: number, y: number];

/** What an entry in the font's list of tables says. */
const [BEGINS, LENGTH] = [8, 12];

const entryOf = (font: Buffer, table: string): number => {
  const count = font.readUInt16BE(4);
  const entries = Array.from({ length: count }, (_, i) => 12 + i * 16);
  const entry = entries.find(at => font.toString('latin1', at, at + 4) === table);
  if (entry === undefined) throw new Error(`The font has no table ${table}`);
  return entry;
};

/** One line round the letter, from point to point. */
function glyph(points: readonly Point[]): Buffer {
  const [xs, ys] = [0, 1].map(axis => points.map(point => point[axis]));
  const ways = (places: number[]): number[] => places.map((place, i) => place - (places[i - 1] ?? 0));
  const box = [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
  const words = (numbers: number[]): Buffer => Buffer.from(Int16Array.from(numbers).buffer).swap16();
  return Buffer.concat([
    words([1, ...box, points.length - 1, 0]),
    Buffer.alloc(points.length, 1),
    words([...ways(xs), ...ways(ys)]),
  ]);
}

/** For a font that counts A to Z from 1 and a to z from 53, and ends with its outlines. `width` is how far the next letter is. */
export function withLetter(font: Buffer, letter: string, width: number, points: readonly Point[]): Buffer {
  const begins = (table: string): number => font.readUInt32BE(entryOf(font, table) + BEGINS);
  const number = letter.charCodeAt(0) - (letter > 'Z' ? 44 : 64);
  const places = begins('loca');
  const outlines = entryOf(font, 'glyf');
  const drawn = glyph(points);
  const [from, to] = [number, number + 1].map(i => begins('glyf') + font.readUInt32BE(places + i * 4));
  const result = Buffer.concat([font.subarray(0, from), drawn, font.subarray(to)]);
  const growth = result.length - font.length;
  const grow = (at: number): unknown => result.writeUInt32BE(font.readUInt32BE(at) + growth, at);
  grow(outlines + LENGTH);
  for (let i = number + 1; i <= font.readUInt16BE(begins('maxp') + 4); i++) grow(places + i * 4);
  result.writeUInt16BE(width, begins('hmtx') + number * 4);
  result.writeInt16BE(Math.min(...points.map(([x]) => x)), begins('hmtx') + number * 4 + 2);
  return result;
}
