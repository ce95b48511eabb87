/** Reads the markup of a drawing: as much of SVG as the drawings use. */
import type { Drawing } from './picture';

export type Values = Record<string, string | undefined>;
export interface Element {
  name: string;
  is: Values;
  inside: Element[];
  /** What a group says for everything in it, if it says anything. */
  look?: Values;
  /** True if something inside uses a blend mode. The group is then drawn on its own layer. */
  blends?: boolean;
}

const handedDown = /^(fill|stroke|font|text-anchor|color$|letter)/;
const lookOf = (is: Values): Values | undefined => {
  const own = Object.entries(is).filter(([name]) => handedDown.test(name));
  return own.length ? Object.fromEntries(own) : undefined;
};

const valuesOf = (tag: string): Values => {
  const values: Values = {};
  let start = 0;
  while (true) {
    const is = tag.indexOf('="', start);
    if (is < 0) break;
    const end = tag.indexOf('"', is + 2);
    values[tag.slice(start, is).trim()] = tag.slice(is + 2, end);
    start = end + 1;
  }
  for (const rule of values.style?.split(';') ?? []) {
    const [name = '', value] = rule.split(':');
    values[name.trim()] = value?.trim();
  }
  return values;
};

const painted =
  /^(g|svg|use|path|rect|circle|ellipse|text|tspan|defs|clipPath|mask|pattern|(linear|radial)Gradient|stop|filter|feGaussianBlur)$/;

const signs: Values = { lt: '<', gt: '>', quot: '"', amp: '&' };
/** Spaces in a row count as one. */
const plain = (text: string): string =>
  text.replace(/[ \n\t]+/g, ' ').replace(/&(\w+);/g, (all, name: string) => signs[name] ?? all);

/** The whole of it, and everything that has an id. */
export const read = (drawing: Drawing): { whole: Element; named: Map<string, Element> } => {
  const whole: Element = { name: 'g', is: {}, inside: [] };
  const named = new Map<string, Element>();
  const open = [whole];
  // looked for by hand: a picture has megabytes of it
  let start = drawing.indexOf('<');
  while (start >= 0) {
    const end = drawing.indexOf('>', start);
    const next = drawing.indexOf('<', end);
    if (drawing[start + 1] === '/') open.pop();
    else {
      const tag = drawing.slice(start + 1, end);
      const [name = ''] = /^\w+/.exec(tag) ?? [];
      if (!painted.test(name)) throw new Error(`Nothing paints <${name}> yet: teach it to art/paint.ts`);
      const element: Element = { name, is: valuesOf(tag.slice(name.length)), inside: [] };
      if (element.is.id) named.set(element.is.id, element);
      if (element.is['mix-blend-mode']) for (const around of open) around.blends = true;
      open.at(-1)?.inside.push(element);
      if (/^(g|use|text|tspan)$/.test(name)) element.look = lookOf(element.is);
      if (!tag.endsWith('/')) open.push(element);
    }
    const around = open.at(-1) as Element;
    if (next > end + 1 && /^(text|tspan)$/.test(around.name))
      around.inside.push({ name: 'words', is: { words: plain(drawing.slice(end + 1, next)) }, inside: [] });
    start = next;
  }
  return { whole, named };
};
