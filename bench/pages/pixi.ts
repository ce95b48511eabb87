/** The same swarm, moved by hand with nothing but PixiJS. */
import { Container, Sprite, WebGLRenderer } from 'pixi.js';
import { loadDot } from './picture';
import { GROUPS, goal, PERIOD, PICTURES, place, SIZE, watched } from './swarm';

const renderer = new WebGLRenderer();
// As many pixels as the engine draws in the bench's window.
await renderer.init({ width: 750, height: 1624, resolution: 0.5, background: '#ffffff' });
document.body.append(renderer.canvas);
const texture = await loadDot();
const stage = new Container();
const groups = Array.from({ length: GROUPS }, () => {
  const group = stage.addChild(new Container());
  for (let j = 0; j < PICTURES; j++) {
    const sprite = group.addChild(new Sprite(texture));
    sprite.setSize(SIZE, SIZE);
    sprite.position.copyFrom(place(j));
  }
  return group;
});

const start = performance.now();
const frame = (now: number): void => {
  requestAnimationFrame(frame);
  const passed = Math.max(now - start, 0) / PERIOD;
  const round = Math.floor(passed);
  const share = passed - round;
  for (let i = 0; i < GROUPS; i++) {
    const [from, to] = [goal(i, round), goal(i, round + 1)];
    groups[i].x = from.x + (to.x - from.x) * share;
    groups[i].y = from.y + (to.y - from.y) * share;
  }
  renderer.render(stage);
  watched.frames += 1;
};
requestAnimationFrame(frame);

watched.onePixelMoves = count => {
  const strip = stage.addChild(new Sprite(texture));
  for (let i = 0; i < count; i++) strip.y -= 1;
  strip.destroy();
};
