/** The shape of a whole figure, taken from its drawing. */
import type { Drawing } from '#art/picture';

const value = (tag: string, name: string): string => new RegExp(` ${name}="([^"]*)"`).exec(tag)?.[1] ?? '';
const isFaint = (tag: string): boolean => / (?:fill-)?opacity=| filter=| fill="none"/.test(tag);

/** Everything that covers something, without colours; what is only painted on a form is left out. */
export const silhouette = (drawing: Drawing): Drawing => {
  const clips = new Map<string, string>();
  const drawn = new Set<string>();
  const groups: { open: string; shapes: string[] }[] = [{ open: '', shapes: [] }];
  /** How deep we are in something that covers nothing, and in definitions. */
  let [hidden, defs, clip] = [0, 0, ''];
  for (const [, name = '', tag = ''] of drawing.matchAll(/<(\/?\w+)([^>]*)>/g)) {
    if (/^(clipPath|defs|mask|pattern)$/.test(name)) {
      defs++;
      if (name === 'clipPath') clip = value(tag, 'id');
    } else if (/^\/(clipPath|defs|mask|pattern)$/.test(name)) defs--;
    else if (defs) {
      if (clip && name === 'path') clips.set(clip, value(tag, 'd'));
      clip = '';
    } else if (name === 'g') {
      const edge = value(tag, 'clip-path');
      if (hidden || isFaint(tag) || drawn.has(clips.get(edge.slice(5, -1)) ?? '')) hidden++;
      else {
        const move = value(tag, 'transform');
        const open = `<g${move && ` transform="${move}"`}${edge && ` clip-path="${edge}"`}>`;
        groups.push({ open, shapes: [] });
      }
    } else if (name === '/g') {
      if (hidden) hidden--;
      else {
        const { open, shapes } = groups.pop() as (typeof groups)[0];
        if (shapes.length) groups.at(-1)?.shapes.push(open, ...shapes, '</g>');
      }
    } else if (!hidden && !isFaint(tag) && /^(path|circle|ellipse|rect)$/.test(name)) {
      const d = value(tag, 'd');
      if (d ? drawn.has(d) : / fill="url/.test(tag)) continue;
      if (d) drawn.add(d);
      const move = value(tag, 'transform');
      groups
        .at(-1)
        ?.shapes.push(
          d
            ? `<path d="${d}"${move && ` transform="${move}"`}/>`
            : `<${name}${tag.replace(/ (?:fill|stroke)[\w-]*="[^"]*"/g, '')}>`,
        );
    }
  }
  return groups[0]?.shapes.join('') ?? '';
};

/** Somebody of whom one sees only the outline. */
export const dark = (figure: Drawing, colour = '#1a1236'): Drawing =>
  `<g fill="${colour}">${silhouette(figure)}</g>`;
