/** Reads the markup of a drawing: as much of SVG as the drawings use. */
import type { Drawing } from './picture';

export type Values = Record<string, string | undefined>;
export interface Element {
  name: string;
  is: Values;
  inside: Element[];
  /** What a group says for everything in it, if it says anything. */
  look?: Values;
  /** Is light laid on something within it? It must not reach what lies below. */
  blends?: boolean;
}

const handedDown = /^(fill|stroke|font|text-anchor|color$|letter)/;
const lookOf = (is: Values): Values | undefined => {
  const own = Object.entries(is).filter(([name]) => handedDown.test(name));
  return own.length ? Object.fromEntries(own) : undefined;
};

const valuesOf = (tag: string): Values => {
  const values: Values = {};
  const parts = tag.split('"');
  for (let index = 0; index + 1 < parts.length; index += 2)
    values[(parts[index] as string).trim().slice(0, -1)] = parts[index + 1];
  for (const rule of values.style?.split(';') ?? []) {
    const [name = '', value] = rule.split(':');
    values[name.trim()] = value?.trim();
  }
  return values;
};

const signs: Values = { lt: '<', gt: '>', quot: '"', amp: '&' };
/** Spaces in a row count as one. */
const plain = (text: string): string =>
  text.replace(/[ \n\t]+/g, ' ').replace(/&(\w+);/g, (all, name: string) => signs[name] ?? all);

/** The whole of it, and everything that has an id. */
export const read = (drawing: Drawing): { whole: Element; named: Map<string, Element> } => {
  const whole: Element = { name: 'g', is: {}, inside: [] };
  const named = new Map<string, Element>();
  const open = [whole];
  for (const [, end, name = '', tag = '', text = ''] of drawing.matchAll(/<(\/?)(\w+)([^>]*)>([^<]*)/g)) {
    if (end) open.pop();
    else {
      const element: Element = { name, is: valuesOf(tag), inside: [] };
      if (element.is.id) named.set(element.is.id, element);
      if (element.is['mix-blend-mode']) for (const around of open) around.blends = true;
      open.at(-1)?.inside.push(element);
      if (/^(g|use|text|tspan)$/.test(name)) element.look = lookOf(element.is);
      if (!tag.endsWith('/')) open.push(element);
    }
    const around = open.at(-1) as Element;
    if (text && /^(text|tspan)$/.test(around.name))
      around.inside.push({ name: 'words', is: { words: plain(text) }, inside: [] });
  }
  return { whole, named };
};
