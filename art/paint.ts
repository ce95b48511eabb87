/** Paints a drawing on a canvas: as much of SVG as the drawings use. What lies outside the picture costs nothing. */
import { type Canvas, createCanvas, GlobalFonts, Path2D, type SKRSContext2D } from '@napi-rs/canvas';
import { comicFont, PICTURE_FONT } from './font';
import { type Element, read, type Values } from './markup';
import {
  type Box,
  boxIn,
  common,
  either,
  isEmpty,
  type Matrix,
  moved,
  nowhere,
  same,
  scaleOf,
  times,
  wider,
} from './matrix';
import type { Drawing } from './picture';

// Happens on loading, before any text is measured or drawn, since `takeFont` asks for the font by
// this name.
GlobalFonts.register(comicFont, PICTURE_FONT);

/** A canvas that shows a window of the picture. */
interface Sheet {
  canvas: Canvas;
  on: SKRSContext2D;
  /**
   * In whole pixels of the picture. The canvas begins at its left upper corner, so whatever is
   * drawn has to be shifted back by that much.
   */
  window: Box;
  /** How the canvas moves what is drawn now. */
  matrix?: Matrix;
  /** Nothing lies on it yet: light has nothing below to reach, and needs no layer. */
  isBlank: boolean;
}
/** Where something is drawn, and what its groups said about it. */
interface Place {
  sheet: Sheet;
  /**
   * Leads from the element's measures to pixels of the whole picture, not of the sheet; `reach`
   * takes the window off.
   */
  matrix: Matrix;
  look: Values;
}
type Rule = 'evenodd' | 'nonzero';

/**
 * Rounds outwards, so that layers lie on whole pixels and are not smeared when they are laid down:
 * 2.3 to 9.1 becomes 2 to 10, a canvas 8 wide.
 */
const sheetFor = ([left, top, right, bottom]: Box): Sheet => {
  const window = [Math.floor(left), Math.floor(top), Math.ceil(right), Math.ceil(bottom)] as const;
  const canvas = createCanvas(window[2] - window[0], window[3] - window[1]);
  const on = canvas.getContext('2d');
  // SVG's own limit; a canvas would start with 10 and draw longer spikes. `reachOf` counts on it.
  on.miterLimit = 4;
  return { canvas, on, window, isBlank: true };
};

/**
 * A unit behind the number is ignored. `otherwise` stands in for a missing value, not for one that
 * cannot be read.
 */
const number = (value: string | undefined, otherwise = 0): number =>
  value === undefined ? otherwise : Number.parseFloat(value);
/** Moves what comes next to its place. */
const reach = (sheet: Sheet, matrix: Matrix): void => {
  // Compares by identity, which spares a call for shapes in the same group. Whoever changes the
  // canvas's transform in another way must clear `sheet.matrix`.
  if (sheet.matrix === matrix) return;
  const [a, b, c, d, e, f] = matrix;
  sheet.on.setTransform(a, b, c, d, e - sheet.window[0], f - sheet.window[1]);
  sheet.matrix = matrix;
};
/** Letters on a level line would be pushed to whole pixels, away from their own outline. */
const slope = 0.0005;
const takeFont = ({ on }: Sheet, look: Values): void => {
  on.font = `${number(look['font-size'], 16)}px "${PICTURE_FONT}"`;
  on.letterSpacing = `${number(look['letter-spacing'])}px`;
};
/** Draws only inside a path. */
const within = (sheet: Sheet, matrix: Matrix, path: Path2D, draw: () => void): void => {
  sheet.on.save();
  reach(sheet, matrix);
  sheet.on.clip(path);
  draw();
  sheet.on.restore();
  // `restore` brings back an older transform, so what the sheet remembers no longer holds.
  sheet.matrix = undefined;
};

/**
 * These paint nothing where they stand; others refer to them by id.
 */
const definitions = /^(defs|clipPath|mask|pattern|filter|linearGradient|radialGradient)$/;
/** One shape can be laid on the picture as it is; several would light each other. */
const isSingle = ({ name, is, inside }: Element): boolean => {
  // A stroke counts as a second shape, because it overlaps the fill. Text and `use` are never
  // single.
  if (name !== 'g') return /^(path|rect|circle|ellipse)$/.test(name) && !is.stroke;
  const seen = inside.filter(part => !definitions.test(part.name));
  return seen.length === 1 && seen.every(part => !part.is['mix-blend-mode'] && isSingle(part));
};
const known: Values = { white: '#ffffff', black: '#000000' };
/**
 * Puts the opacity into the colour as two more digits, for a gradient's stops: `#f80` at 0.5
 * becomes `#ff880080`. Of the colour names, it knows white and black.
 */
const clear = (colour: string, opacity: number): string => {
  const long = known[colour] ?? (colour.length === 4 ? colour.replace(/\w/g, '$&$&') : colour);
  const alpha = Math.round(opacity * 255).toString(16);
  return long + alpha.padStart(2, '0');
};
const movedPath = (path: Path2D, [a, b, c, d, e, f]: Matrix): Path2D => {
  const result = new Path2D();
  result.addPath(path, { a, b, c, d, e, f });
  return result;
};

const outlineOf = (name: string, is: Values): Path2D => {
  const path = new Path2D();
  const [left, top, right, bottom] = boxOf(name, is);
  const [width, height] = [right - left, bottom - top];
  if (name !== 'rect')
    path.ellipse(left + width / 2, top + height / 2, width / 2, height / 2, 0, 0, Math.PI * 2);
  else if (is.rx || is.ry) {
    // One radius stands in for the other if that is missing, and neither may be more than half of
    // its side.
    const [x, y] = [number(is.rx ?? is.ry), number(is.ry ?? is.rx)];
    path.roundRect(left, top, width, height, { x: Math.min(x, width / 2), y: Math.min(y, height / 2) });
  } else path.rect(left, top, width, height);
  return path;
};
/** Where a shape lies that is no path. */
const boxOf = (name: string, is: Values): Box => {
  const [x, y] = [number(is.x), number(is.y)];
  if (name === 'rect') return [x, y, x + number(is.width), y + number(is.height)];
  const [cx, cy, rx, ry] = [number(is.cx), number(is.cy), number(is.rx ?? is.r), number(is.ry ?? is.r)];
  return [cx - rx, cy - ry, cx + rx, cy + ry];
};

/** A picture in the picture, with measures of its own. */
const frameOf = (is: Values): { frame: Box; matrix: Matrix } => {
  const [left, top] = [number(is.x), number(is.y)];
  const [x, y, wide, tall] = is.viewBox?.split(' ').map(Number) ?? [
    0,
    0,
    number(is.width),
    number(is.height),
  ];
  const [width, height] = [number(is.width, wide), number(is.height, tall)];
  let [across, down] = [width / (wide as number), height / (tall as number)];
  // The smaller scale wins, so everything fits, and the spare room is shared by both sides. A `0 0
  // 4 4` view in a frame of 40 by 20 is scaled by 5 and moved 10 to the right.
  if (is.preserveAspectRatio !== 'none') across = down = Math.min(across, down);
  const [spareX, spareY] = [width - (wide as number) * across, height - (tall as number) * down];
  return {
    frame: [left, top, left + width, top + height],
    matrix: [
      across,
      0,
      0,
      down,
      left + spareX / 2 - (x as number) * across,
      top + spareY / 2 - (y as number) * down,
    ],
  };
};

/**
 * Serves one drawing: its caches hang on that drawing's elements and path texts. `paint` decides
 * whether an element needs a layer, `clipped` sets its edge, and `content` draws it or goes down
 * into its parts, back to `paint`.
 */
class Painter {
  readonly whole: Element;
  private named: Map<string, Element>;
  private outlines = new Map<string, Path2D>();
  private boxes = new Map<Element, Box>();
  private gradients = new Map<Element, CanvasGradient>();

  constructor(drawing: Drawing) {
    const { whole, named } = read(drawing);
    this.whole = whole;
    this.named = named;
  }

  paint(element: Element, { sheet, matrix: outer, look }: Place): void {
    const { name, is } = element;
    // `extent` has the element's own transform in it already, so the outer matrix belongs here and
    // not the moved one.
    if (definitions.test(name) || isEmpty(common(boxIn(outer, this.extent(element, look)), sheet.window)))
      return;
    const place = { sheet, matrix: moved(outer, is.transform), look };
    const blend = is['mix-blend-mode'];
    // These have to be finished before they meet what lies below. With an opacity, a fill and its
    // stroke, or the parts of a group, would otherwise show through each other; a plain filled
    // shape gets by with `globalAlpha`.
    const isLayer =
      is.mask ||
      is.filter ||
      (is['clip-path'] && element.blends) ||
      (is.opacity && (is.stroke || /^(g|use|text)$/.test(name)));
    if (isLayer || (blend && blend !== 'destination-out' && !isSingle(element)))
      this.layer(element, place, outer);
    else {
      // Stays set while the element is drawn, and has to go back afterwards, or the next one would
      // blend too.
      if (blend) sheet.on.globalCompositeOperation = blend as GlobalCompositeOperation;
      this.clipped(element, place);
      if (blend) sheet.on.globalCompositeOperation = 'source-over';
    }
  }

  /** The whole group first, then all of it at once onto what lies below. */
  private layer(element: Element, { sheet, matrix, look }: Place, outer = matrix): void {
    const { is } = element;
    // The deviation is given in the drawing's measures, but the filter works in pixels.
    const blur = number(this.find(is.filter)?.inside[0]?.is.stdDeviation) * scaleOf(matrix);
    // Keeps a margin of three deviations round the window, since colour from out there still
    // bleeds in. Cut off at the window, the blur would fade along the picture's edge.
    const seen = common(boxIn(outer, this.extent(element, look)), wider(sheet.window, blur * 3));
    if (isEmpty(seen)) return;
    const layer = sheetFor(seen);
    // The opacity is taken out here because `lay` applies it to the finished layer; otherwise it
    // would count twice.
    this.clipped({ ...element, is: { ...is, opacity: undefined } }, { sheet: layer, matrix, look });
    const mask = this.find(is.mask);
    if (mask) {
      const cover = sheetFor(seen);
      for (const part of mask.inside) this.paint(part, { sheet: cover, matrix, look: {} });
      // What counts is how opaque the mask is, not how bright: the layer stays where something was
      // painted on the cover.
      this.lay(layer, cover, 'destination-in');
    }
    this.lay(sheet, layer, is['mix-blend-mode'], number(is.opacity, 1), blur);
  }

  private lay(sheet: Sheet, layer: Sheet, blend = 'source-over', opacity = 1, blur = 0): void {
    const { on, window } = sheet;
    sheet.isBlank = false;
    on.save();
    // Both canvases are counted in pixels here, so no transform may apply. `restore` brings the
    // old one back, and `sheet.matrix` stays true.
    on.resetTransform();
    on.globalAlpha = opacity;
    on.globalCompositeOperation = blend as GlobalCompositeOperation;
    if (blur) on.filter = `blur(${blur}px)`;
    on.drawCanvas(layer.canvas, layer.window[0] - window[0], layer.window[1] - window[1]);
    on.restore();
  }

  private clipped(element: Element, place: Place): void {
    const edge = this.find(element.is['clip-path']);
    if (edge) within(place.sheet, place.matrix, this.edge(edge), () => this.content(element, place));
    else this.content(element, place);
  }

  private content(element: Element, { sheet, matrix, look }: Place): void {
    const { name, is, inside } = element;
    // The group's own words win over those from further out. Without any, the same object is
    // passed on.
    const inner = { sheet, matrix, look: element.look ? { ...look, ...element.look } : look };
    if (name === 'g') for (const part of inside) this.paint(part, inner);
    else if (name === 'use') {
      const what = this.named.get(is.href?.slice(1) ?? '');
      if (what) this.paint(what, inner);
    } else if (name === 'svg') {
      const { frame, matrix: view } = frameOf(is);
      const edge = new Path2D();
      edge.rect(frame[0], frame[1], frame[2] - frame[0], frame[3] - frame[1]);
      // The frame is cut in the outer measures, while the parts are drawn in those of the view.
      within(sheet, matrix, edge, () => {
        for (const part of inside) this.paint(part, { ...inner, matrix: times(matrix, view) });
      });
    } else if (name === 'text') this.words(element, inner);
    else this.shape(element, inner);
  }

  private shape(element: Element, place: Place): void {
    const { is } = element;
    const { sheet, matrix, look } = place;
    const { on } = sheet;
    const path = this.outline(element);
    // The shape's own fill comes first, then that of its groups, then black, as in SVG.
    const fill = is.fill ?? look.fill ?? '#000000';
    if (fill !== 'none') {
      const paint = this.find(fill);
      const rule = is['fill-rule'] === 'evenodd' ? 'evenodd' : 'nonzero';
      reach(sheet, matrix);
      on.globalAlpha = number(is.opacity, 1) * number(is['fill-opacity'] ?? look['fill-opacity'], 1);
      // A gradient without `gradientUnits` runs from 0 to 1 across the shape and needs
      // `fillAcross`; one with them is taken in the drawing's own measures.
      if (paint?.name === 'pattern') this.fillWith(paint, path, place);
      else if (paint && !paint.is.gradientUnits) this.fillAcross(this.gradient(paint), path, rule, sheet);
      else {
        on.fillStyle = paint
          ? this.gradient(paint)
          : fill === 'currentColor'
            ? (is.color ?? look.color ?? '')
            : fill;
        on.fill(path, rule);
      }
    }
    sheet.isBlank = false;
    if ((is.stroke ?? look.stroke ?? 'none') === 'none') return;
    // `look` goes first, so that the shape's own values win.
    this.takePen({ ...look, ...is }, sheet, matrix);
    on.stroke(path);
  }

  private takePen(is: Values, sheet: Sheet, matrix: Matrix): void {
    const { on } = sheet;
    const paint = this.find(is.stroke);
    // Has to come before the stroke, because the transform scales the line's width and dashes too.
    reach(sheet, matrix);
    on.globalAlpha = number(is.opacity, 1) * number(is['stroke-opacity'], 1);
    on.strokeStyle = paint
      ? this.gradient(paint)
      : ((is.stroke === 'currentColor' ? is.color : is.stroke) ?? '');
    on.lineWidth = number(is['stroke-width'], 1);
    on.lineCap = (is['stroke-linecap'] ?? 'butt') as CanvasLineCap;
    on.lineJoin = (is['stroke-linejoin'] ?? 'miter') as CanvasLineJoin;
    // An empty list also clears the dashes of the line before.
    on.setLineDash(is['stroke-dasharray']?.split(/[ ,]+/).map(Number) ?? []);
  }

  /** A gradient that reaches from edge to edge of whatever it fills. */
  private fillAcross(gradient: CanvasGradient, path: Path2D, rule: Rule, sheet: Sheet): void {
    // Tight, so that bends which lie outside of the curve do not stretch the gradient.
    const [left, top, right, bottom] = path.computeTightBounds();
    const [width, height] = [right - left, bottom - top];
    if (!width || !height) return;
    // Stretches the canvas until 0 to 1 covers the shape, and the path is shrunk by as much in
    // return. In a shape from 100 to 300, x = 150 becomes 0.25 and lands on 150 again, a quarter
    // of the way along the gradient.
    sheet.on.transform(width, 0, 0, height, left, top);
    // The transform was changed past `reach`, which has to set it anew for the next shape.
    sheet.matrix = undefined;
    sheet.on.fillStyle = gradient;
    sheet.on.fill(movedPath(path, [1 / width, 0, 0, 1 / height, -left / width, -top / height]), rule);
  }

  /** What is seen through a shape; a small pattern comes again and again. */
  private fillWith(pattern: Element, path: Path2D, { sheet, matrix }: Place): void {
    const { is, inside, blends } = pattern;
    const [width, height] = [number(is.width), number(is.height)];
    const [left, top, right, bottom] = path.getBounds();
    /** The first one that is seen; a hair's breadth is not. */
    const first = (start: number, size: number, from: number): number =>
      start + Math.floor((from - start) / size + 0.02) * size;
    const tile = { name: 'g', is: {}, inside, blends };
    within(sheet, matrix, path, () => {
      // Starts with the tile that holds the left edge: tiles 4 wide from 0 on, under a shape that
      // begins at 10, start at 8. From 7.95 they start at 8 too, as the sliver before it is under
      // a fiftieth of a tile.
      for (let x = first(number(is.x), width, left); x < right - width * 0.02; x += width)
        for (let y = first(number(is.y), height, top); y < bottom - height * 0.02; y += height) {
          const place = { sheet, matrix: times(matrix, [1, 0, 0, 1, x, y]), look: {} };
          // Light in a pattern may reach its own tile but not the picture below, hence the layer;
          // on a blank sheet there is nothing to reach.
          if (blends && !sheet.isBlank) this.layer(tile, place);
          else this.content(tile, place);
        }
    });
  }

  private find(value: string | undefined): Element | undefined {
    // Expects the form `url(#a)` and looks up `a`. For a plain colour it gives nothing, by which
    // callers tell the two apart.
    return value?.startsWith('url') ? this.named.get(value.slice(5, -1)) : undefined;
  }

  private gradient(element: Element): CanvasGradient {
    const old = this.gradients.get(element);
    if (old) return old;
    const { name, is, inside } = element;
    const [cx, cy, r] = [number(is.cx, 0.5), number(is.cy, 0.5), number(is.r, 0.5)];
    // Made on `palette` and not on a sheet, so that one gradient serves all layers.
    const gradient =
      name === 'linearGradient'
        ? palette.createLinearGradient(number(is.x1), number(is.y1), number(is.x2, 1), number(is.y2))
        : palette.createRadialGradient(cx, cy, 0, cx, cy, r);
    for (const { is: stop } of inside)
      gradient.addColorStop(
        number(stop.offset),
        clear(stop['stop-color'] ?? 'black', number(stop['stop-opacity'], 1)),
      );
    this.gradients.set(element, gradient);
    return gradient;
  }

  private edge({ inside }: Element): Path2D {
    const [only] = inside;
    // The short way for a single part. It may be the cached outline itself, so callers must not
    // add to it.
    if (only && inside.length === 1 && !only.is.transform) return this.outline(only);
    const path = new Path2D();
    for (const part of inside) path.addPath(movedPath(this.outline(part), moved(same, part.is.transform)));
    return path;
  }

  /** A form's outline comes again for its line, its shadow and its light: it is read once. */
  private outline({ name, is }: Element): Path2D {
    // Shapes without path data are built anew; those with it are kept under the text of `d`, so
    // equal paths share one outline.
    if (is.d === undefined) return outlineOf(name, is);
    const path = this.outlines.get(is.d) ?? new Path2D(is.d);
    this.outlines.set(is.d, path);
    return path;
  }

  private words(element: Element, { sheet, matrix: level, look }: Place): void {
    const { is, inside } = element;
    let [x, y] = [number(is.x), number(is.y)];
    // Tilts the line round its own start, which therefore stays in place; 400 further on, the
    // letters lie 0.2 lower.
    const matrix = times(level, [1, slope, 0, 1, 0, -slope * x]);
    const write = (words: string, own: Values): void => {
      takeFont(sheet, look);
      const wide = sheet.on.measureText(words).width;
      // The space behind the last letter is taken off before centring, or the words would sit too
      // far left.
      const left =
        x -
        (wide - number(look['letter-spacing'])) * ({ middle: 0.5, end: 1 }[own['text-anchor'] ?? ''] ?? 0);
      const line = (on: Sheet): void => {
        takeFont(on, look);
        this.takePen({ ...own, 'stroke-opacity': undefined }, on, matrix);
        on.on.strokeText(words, left, y);
      };
      const outline = (): void => {
        if (!own.stroke || own.stroke === 'none') return;
        const strength = number(own['stroke-opacity'], 1);
        // A full line can go straight onto the sheet; a fainter one is drawn at full strength on a
        // layer, which then fades as a whole.
        if (strength === 1) {
          line(sheet);
          return;
        }
        // each letter has a line of its own, and they must not show through each other
        const seen = common(boxIn(level, this.reachOf(element, look)), sheet.window);
        const layer = sheetFor(seen);
        line(layer);
        this.lay(sheet, layer, undefined, strength);
      };
      // The line goes under the letters if `paint-order` says so, otherwise over them.
      if (is['paint-order'] === 'stroke') outline();
      const { fill = '#000000' } = own;
      if (fill !== 'none') {
        const paint = this.find(fill);
        reach(sheet, matrix);
        sheet.on.globalAlpha = number(own['fill-opacity'], 1);
        sheet.on.fillStyle = paint ? this.gradient(paint) : fill;
        sheet.on.fillText(words, left, y);
        sheet.isBlank = false;
      }
      if (is['paint-order'] !== 'stroke') outline();
      // The next piece of text follows where this one ends, unless it has an x of its own.
      x += wide;
    };
    for (const part of inside) {
      [x, y] = [number(part.is.x, x), number(part.is.y, y)];
      if (part.name === 'words') write(part.is.words ?? '', look);
      else for (const { is: own } of part.inside) write(own.words ?? '', { ...look, ...part.look });
    }
  }

  /** How far something reaches in the measures of what is around it. */
  extent(element: Element, look: Values): Box {
    const old = this.boxes.get(element);
    if (old) return old;
    const { is } = element;
    const matrix = moved(same, is.transform);
    // Three deviations hold nearly all of a blur, and `layer` keeps the same margin.
    const blur = number(this.find(is.filter)?.inside[0]?.is.stdDeviation) * 3;
    const edge = this.find(is['clip-path']);
    const own = wider(this.reachOf(element, element.look ? { ...look, ...element.look } : look), blur);
    const box = boxIn(matrix, edge ? common(own, wider(this.edge(edge).getBounds(), 1)) : own);
    this.boxes.set(element, box);
    return box;
  }

  private reachOf({ name, is, inside }: Element, look: Values): Box {
    if (definitions.test(name)) return nowhere;
    if (name === 'g') {
      let all = nowhere;
      for (const part of inside) all = either(all, this.extent(part, look));
      return all;
    }
    if (name === 'use') {
      const what = this.named.get(is.href?.slice(1) ?? '');
      return what ? this.extent(what, look) : nowhere;
    }
    // Whatever reaches over the frame is cut off, so the parts need not be measured.
    if (name === 'svg') return frameOf(is).frame;
    const stroke = is.stroke ?? look.stroke ?? 'none';
    // At a mitre limit of 4, a spike reaches at most two line widths from its corner, so a stroke
    // of 5 adds 11. The extra 1 keeps level and upright lines from counting as empty.
    const line = stroke === 'none' ? 1 : 1 + number(is['stroke-width'] ?? look['stroke-width'], 1) * 2;
    if (name !== 'text')
      return wider(is.d ? this.outline({ name, is, inside }).getBounds() : boxOf(name, is), line);
    const size = number(look['font-size'], 16);
    // A generous guess instead of a measurement: three letters at size 16 give 64 to either side,
    // which leaves room for any `text-anchor`. A part that is not plain words counts as 20
    // letters.
    const long = size * (1 + inside.reduce((sum, part) => sum + (part.is.words?.length ?? 20), 0));
    const [x, y] = [number(is.x), number(is.y)];
    return wider([x - long, y - size * 1.5, x + long, y + size * 3], line);
  }
}
/**
 * Nothing is painted on it; it lends its context for making gradients.
 */
const palette = createCanvas(1, 1).getContext('2d');

export const paint = (drawing: Drawing, width: number, height: number): Canvas => {
  const painter = new Painter(drawing);
  const sheet = sheetFor([0, 0, width, height]);
  painter.paint(painter.whole, { sheet, matrix: same, look: {} });
  return sheet.canvas;
};

/** How far a drawing reaches. */
export const extentOf = (drawing: Drawing): Box => {
  const painter = new Painter(drawing);
  // Measures without painting. A drawing with nothing to see gives `nowhere`, whose edges are
  // infinite.
  return painter.extent(painter.whole, {});
};
