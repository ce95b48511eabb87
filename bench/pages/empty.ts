/** The least that a page with PixiJS can do: one picture. */
import { Application, Sprite } from 'pixi.js';
import { loadDot } from './picture';

const app = new Application();
await app.init({ width: 750, height: 1624, background: '#ffffff' });
document.body.append(app.canvas);
app.stage.addChild(new Sprite(await loadDot()));
