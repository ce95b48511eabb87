/** PixiJS in Node: containers, sprites and texts as in the page, and nothing is drawn. */
import './dom';

import * as pixi from 'pixi.js';
import { dom } from './dom';

pixi.DOMAdapter.set(dom as unknown as pixi.Adapter);
// PixiJS counts the letters of every text that it measures. Most of its time would go into doing that by the book.
pixi.CanvasTextMetrics.graphemeSegmenter = text => text.split('');

export { pixi };

/** PixiJS remembers the texts that it has measured, and with each of them the whole game it was shown in. */
// biome-ignore lint/complexity/useLiteralKeys: there is no other way to it
export const forgetTexts = (): void => pixi.CanvasTextMetrics['_measurementCache'].clear();
