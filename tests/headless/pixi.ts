/** PixiJS in Node: containers, sprites and texts as in the page, and nothing is drawn. */
import './dom';

import * as pixi from 'pixi.js';
import { dom } from './dom';

pixi.DOMAdapter.set(dom as unknown as pixi.Adapter);

export { pixi };
