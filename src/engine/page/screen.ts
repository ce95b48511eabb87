/** The canvas: draws the stage scaled evenly and centred, moves the engine's clock, and reports fingers. */
import 'pixi.js/filters';
import 'pixi.js/sprite-nine-slice';
import 'pixi.js/text';
import { type Container, WebGLRenderer } from 'pixi.js';
import { clock } from '../clock';
import { pointer } from '../pointer';
import { storage } from '../storage';

/** More pixels than this a point cost a phone's battery and show the reader nothing. */
const SHARPEST = 2;

/** The canvas in the page and the size of the stage that it shows. */
export const screen = { canvas: undefined as HTMLCanvasElement | undefined, width: 0, height: 0 };

let isOver = false;

/** Opens the page anew. Until it has gone, nothing moves any more. */
export function reopen(): void {
  isOver = true;
  location.reload();
}

export async function showStage(root: Container, width: number, height: number): Promise<void> {
  const renderer = new WebGLRenderer();
  // The parts of the renderer that the game uses are imported above; without this it would fetch the rest.
  await renderer.init({ width, height, background: '#ffffff', manageImports: false });
  const canvas = renderer.canvas as HTMLCanvasElement;
  Object.assign(screen, { canvas, width, height });
  const fit = (): void => {
    const scale = Math.min(window.innerWidth / width, window.innerHeight / height);
    // The renderer counts in stage pixels, so its resolution carries the scale and texts stay sharp.
    renderer.resize(width, height, scale * Math.min(window.devicePixelRatio, SHARPEST));
    canvas.style.width = `${width * scale}px`;
    canvas.style.height = `${height * scale}px`;
  };
  // Else a finger that rests on an iPhone opens a menu of the browser.
  canvas.style.cssText =
    'position:fixed;inset:0;margin:auto;touch-action:none;user-select:none;' +
    '-webkit-user-select:none;-webkit-touch-callout:none';
  fit();
  window.addEventListener('resize', fit);
  reportFingers(canvas);
  window.addEventListener('pagehide', () => storage.flush());
  document.addEventListener('visibilitychange', () => storage.flush());

  let last = performance.now();
  const frame = (now: number): void => {
    if (isOver) return;
    // The next frame is asked for first, so that an error in this one does not stop the game.
    requestAnimationFrame(frame);
    clock.advance(Math.max(now - last, 0));
    last = now;
    renderer.render(root);
    // Until there is something to draw, the page keeps its own dark background.
    if (!canvas.isConnected && root.renderGroup.instructionSet.instructionSize > 0)
      document.body.append(canvas);
  };
  requestAnimationFrame(frame);
}

/** Where an event of the page lies on the stage. */
function place(event: PointerEvent, canvas: HTMLCanvasElement): [x: number, y: number] {
  const { left, top, width, height } = canvas.getBoundingClientRect();
  return [((event.clientX - left) / width) * screen.width, ((event.clientY - top) / height) * screen.height];
}

/**
 * One finger counts. One that only rests on the glass, as of a hand that holds the phone, gives way to the next; one
 * that swipes does not.
 */
function reportFingers(canvas: HTMLCanvasElement): void {
  let finger: number | undefined;
  const follow = (name: 'pointermove' | 'pointerup' | 'pointercancel', act: FingerAct): void =>
    canvas.addEventListener(name, event => {
      if (event.pointerId === finger) act(...place(event, canvas), event);
    });
  canvas.addEventListener('pointerdown', event => {
    // A primary finger is alone on the glass, whatever became of the one before.
    if (pointer.isSwiping && !event.isPrimary) return;
    pointer.cancel();
    finger = event.pointerId;
    // Captured, a mouse is heard outside the canvas as a finger is.
    canvas.setPointerCapture(finger);
    pointer.down(...place(event, canvas));
  });
  follow('pointermove', (x, y, event) => {
    const isOutside = x < 0 || y < 0 || x >= screen.width || y >= screen.height;
    const isLifted = event.buttons === 0;
    pointer.move(x, y);
    if (isOutside || isLifted) pointer.cancel();
  });
  follow('pointerup', (x, y) => pointer.up(x, y));
  follow('pointercancel', () => pointer.cancel());
  canvas.addEventListener('contextmenu', event => event.preventDefault());
}

type FingerAct = (x: number, y: number, event: PointerEvent) => void;
