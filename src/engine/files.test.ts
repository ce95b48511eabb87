import { type Sprite, TexturePool } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { World } from '../../tests/headless/world';
import { clock, ENGINE_FRAME } from './clock';
import { Box } from './control';
import { Image } from './image';
import { Label } from './label';
import { loader } from './loader';
import { pictures } from './pictures';
import { usePlatform } from './platform';
import { pointer } from './pointer';
import { Skeleton } from './skeleton';
import { sounds } from './sound';
import { stage } from './stage';

const doll = {
  parts: [
    { name: 'hand', parent: 'arm', frame: [0, 0, 20, 20], pivot: [10, 0], x: 0, y: 50 },
    { name: 'arm', frame: [20, 0, 20, 50], pivot: [10, 0], x: 5, y: -300 },
  ],
  animations: [
    {
      ms: 100,
      tracks: [
        {
          part: 'arm',
          property: 'rotation',
          keys: [
            [0, 0],
            [100, 90],
          ],
        },
      ],
    },
    { ms: 200, tracks: [] },
  ],
  poses: { raised: [['arm', 'rotation', 90]] },
};
/** The same doll, with its hand in a second picture. */
const pair = { ...doll, parts: [{ ...doll.parts[0], picture: 1 }, doll.parts[1]] };

const world = new World({
  measure: path => (path.includes('missing') ? undefined : { width: 200, height: 100, ms: 100 }),
  files: { 'doll.sk': doll, 'pair.sk': pair, 'broken.sk': undefined },
});
const warnings: string[] = [];
usePlatform(world.platform(line => warnings.push(line)));

const frames = async (count: number): Promise<void> => {
  for (let i = 0; i < count; i++) {
    world.advance(ENGINE_FRAME);
    clock.advance(ENGINE_FRAME);
    await new Promise(resolve => setImmediate(resolve));
  }
};

beforeEach(async () => {
  warnings.length = 0;
  stage.removeChildren();
  await frames(2);
});

const picture = (look: Partial<Image>): Image => Object.assign(new Image(), look);

test('a picture takes its own size and its anchor when it arrives', async () => {
  const late = stage.addChild(picture({ anchorX: 0.5, anchorY: 1, x: 300, y: 300, skin: 'late.png' }));
  expect([late.width, late.node.pivot.x]).toEqual([0, 0]);
  await frames(1);
  expect([late.width, late.node.pivot.x, late.node.pivot.y, late.x]).toEqual([200, 100, 100, 300]);
});

test('a released picture stays while it is shown, goes with it, and loads again when it is shown again', async () => {
  await new Promise<void>(complete => loader.load([{ url: 'a.png', type: 'image' }], { complete }));
  const shown = stage.addChild(new Box()).addChild(picture({ skin: 'a.png' }));
  loader.release('a.png');
  loader.release('a.png');
  loader.release('never loaded.png');
  await frames(2);
  expect([shown.width, pictures.count]).toEqual([200, 1]);

  // Moved to the top, it is off the stage for a moment.
  stage.addChild(shown);
  await frames(2);
  expect(pictures.count).toBe(1);

  stage.removeChild(shown);
  await frames(2);
  expect([shown.width, pictures.count]).toEqual([200, 0]);

  stage.addChild(shown);
  await frames(2);
  expect(pictures.count).toBe(1);
});

test('a load always ends, whatever is missing', async () => {
  const shares: number[] = [];
  await new Promise<void>(complete =>
    loader.load(
      [
        { url: 'missing.png', type: 'image' },
        { url: 'broken.sk', type: 'arraybuffer' },
        { url: 'girl.png', type: 'atlas' },
      ],
      { progress: share => shares.push(share), complete },
    ),
  );
  expect(shares).toEqual([1 / 3, 2 / 3, 1]);
  expect(warnings).toHaveLength(1);
  await new Promise<void>(complete => loader.load([], { progress: share => shares.push(share), complete }));
  expect(shares.at(-1)).toBe(1);
});

test('music and ambience asked for before the first tap start with it, single effects do not', async () => {
  const music = sounds.playMusic('theme.ogg', { loop: true });
  const rain = sounds.playEffect('rain.ogg', { loop: true });
  rain?.stop();
  expect(sounds.playEffect('click.ogg')).toBeUndefined();
  await frames(2);
  expect(world.heard).toEqual([]);
  sounds.unlock();
  await frames(2);
  expect([world.sounding, music?.url]).toEqual([['theme.mp3'], 'theme.ogg']);
  music?.stop();
  expect([world.sounding, music?.isStopped]).toEqual([[], true]);
});

test('a clip calls back at its own end, and never when it was stopped or is missing', async () => {
  const ended: string[] = [];
  sounds.playEffect('played.mp3', { ended: () => ended.push('played') });
  const stopped = sounds.playEffect('stopped.mp3', { ended: () => ended.push('stopped') });
  sounds.playEffect('missing.mp3', { ended: () => ended.push('missing') });
  await frames(1);
  stopped?.stop();
  await frames(5);
  expect([ended, sounds.playEffect('')]).toEqual([['played'], undefined]);
});

test.each([
  { files: 'sounds', atOnce: 3, ending: '.mp3', want: (url: string) => sounds.playEffect(url) },
  {
    files: 'pictures',
    atOnce: 3,
    ending: '.png',
    want: (url: string) => stage.addChild(picture({ skin: url })),
  },
  {
    files: 'more pictures',
    atOnce: 3,
    ending: '.jpg',
    want: (url: string) => loader.load([{ url, type: 'image' }], { complete() {} }),
  },
])(
  '$files come $atOnce at a time, except one that is wanted before its turn',
  async ({ atOnce, ending, want }) => {
    const asked: number[] = [];
    const arrivals: (() => void)[] = [];
    const usual = world.platform(() => {});
    const load = (path: string) => {
      asked.push(Number.parseInt(path, 10));
      return new Promise<undefined>(resolve => arrivals.push(() => resolve(undefined)));
    };
    usePlatform({ ...usual, loadSound: load, loadPicture: load });
    const numbers = Array.from({ length: atOnce + 3 }, (_, i) => i + 1);
    const [released, next, wanted] = numbers.slice(atOnce);
    loader.load(numbers.map(number => ({ url: number + ending, type: 'image' })));
    await frames(1);
    want(wanted + ending);
    loader.release(released + ending);
    for (const come of [arrivals[0], arrivals[atOnce]]) come();
    await frames(1);
    expect(asked).toEqual([...numbers.slice(0, atOnce), wanted, next]);
    // The others come, too, so that the next row of this table finds the road free.
    for (const come of arrivals) {
      come();
      await frames(1);
    }
    usePlatform(usual);
  },
);

test('what a broken network did not bring is fetched again when it is wanted again', async () => {
  const usual = world.platform(() => {});
  const asked: string[] = [];
  const fail = (path: string) => {
    asked.push(path);
    return Promise.resolve(undefined);
  };
  usePlatform({ ...usual, loadSound: fail, loadJson: fail });
  const figure = stage.addChild(new Skeleton());
  for (let time = 0; time < 2; time++) {
    sounds.playEffect('lost.mp3');
    figure.load('lost.sk');
    await frames(1);
  }
  expect(asked).toEqual(['lost.mp3', 'lost.sk', 'lost.mp3', 'lost.sk']);
  usePlatform(usual);
});

test('a gap on the stage is filled when the server has recovered, and until then holds nobody up', async () => {
  const usual = world.platform(() => {});
  const fail = () => Promise.resolve(undefined);
  usePlatform({ ...usual, loadPicture: fail, loadJson: fail });
  const late = stage.addChild(picture({ skin: 'fallen.png' }));
  const figure = stage.addChild(new Skeleton());
  figure.load('doll.sk');
  const isComplete = () => late.width === 200 && figure.animationCount === 2;
  await frames(1000);
  expect([isComplete(), loader.hasGaps]).toEqual([false, false]);
  usePlatform(usual);
  await frames(2000);
  expect(isComplete()).toBe(true);
});

test('a doll moves its limbs with what they hang on, and reports a real end only', async () => {
  const figure = stage.addChild(new Skeleton());
  const said: string[] = [];
  figure.visible = false;
  figure.load('doll.sk', came => said.push(`came ${came}`));
  await frames(1);
  expect([said, figure.animationCount, figure.visible]).toEqual([['came true'], 2, false]);

  figure.visible = true;
  figure.play(1, { ended: () => said.push('changed, so never') });
  figure.play(0, { ended: () => said.push('ended') });
  await frames(4);
  expect(said).toEqual(['came true', 'ended']);
  // The arm points to the left now, with the hand at its end.
  const [hand] = figure.node.children[0].children;
  const { x, y } = hand.toGlobal({ x: 10, y: 0 });
  expect([Math.round(x), Math.round(y)]).toEqual([-45, -300]);

  // A pose comes softly on top of whatever it does, and goes again.
  const turnOfArm = () => Math.round((figure.node.children[0].children[1].rotation * 180) / Math.PI);
  figure.play(1, { loop: true });
  figure.hold('raised');
  await frames(2);
  expect(turnOfArm()).toBeGreaterThan(0);
  expect(turnOfArm()).toBeLessThan(90);
  await frames(20);
  expect(turnOfArm()).toBe(90);
  figure.hold();
  await frames(20);
  expect(turnOfArm()).toBe(0);

  figure.load('broken.sk', came => said.push(`came ${came}`));
  await frames(1);
  expect(said.at(-1)).toBe('came false');
});

test('a doll is seen when the last of its pictures has come', async () => {
  const usual = world.platform(() => {});
  let come = (): void => {};
  const late = new Promise<void>(resolve => {
    come = resolve;
  });
  usePlatform({
    ...usual,
    loadPicture: async path => {
      if (path === 'pair2.png') await late;
      return usual.loadPicture(path);
    },
  });
  const figure = stage.addChild(new Skeleton());
  figure.load('pair.sk');
  await frames(2);
  const [limbs] = figure.node.children;
  expect(limbs.visible).toBe(false);
  come();
  await frames(2);
  expect(limbs.visible).toBe(true);
  usePlatform(usual);
});

test('a doll that is loaded before it is put on the stage says that it has come when it has', async () => {
  const figure = new Skeleton();
  const said: number[] = [];
  figure.load('doll.sk', () => said.push(figure.animationCount));
  stage.addChild(figure);
  await frames(1);
  expect(said).toEqual([2]);
});

test('a doll that was expected is whole in the frame in which it is shown', async () => {
  loader.expect(['pair.sk']);
  await frames(10);
  const figure = stage.addChild(new Skeleton());
  figure.load('pair.sk');
  await new Promise(resolve => setImmediate(resolve));
  expect(figure.node.children[0].visible).toBe(true);
});

test.each([
  { text: '你好，世界。', columns: 2, lines: ['你', '好，', '世', '界。'] },
  { text: '（你好）她说', columns: 3, lines: ['（你', '好）她', '说'] },
  { text: '我叫Varen你好', columns: 4, lines: ['我叫', 'Varen你', '好'] },
  { text: '章节选择', columns: 1, lines: ['章', '节', '选', '择'] },
  { text: 'a  b\n\nc', columns: 9, lines: ['a  b', '', 'c'] },
])('"$text" in $columns columns', ({ text, columns, lines }) => {
  const label = Object.assign(new Label(), { fontSize: 20, wordWrap: true, width: columns * 20, text });
  const [face] = label.node.children as unknown as { text: string }[];
  expect(face.text.split('\n')).toEqual(lines);
});

test('a button whose picture does not come can still be seen and tapped', async () => {
  pointer.watch(stage);
  const tapped = vi.fn();
  const lost = picture({ anchorX: 0.5, anchorY: 0.5, x: 300, y: 300, skin: 'missing.png' });
  lost.on('click', lost, tapped);
  stage.addChild(lost);
  await frames(1);
  pointer.down(330, 270);
  pointer.up(330, 270);
  expect([tapped.mock.calls.length, (lost.node as Sprite).texture === pictures.pale]).toEqual([1, true]);
});

test('a doll is one picture only while one sees through it, and then gives the memory back', async () => {
  const free = vi.spyOn(TexturePool, 'clear');
  const home = stage.addChild(new Box());
  const figure = home.addChild(new Skeleton());
  figure.load('doll.sk');
  await frames(2);
  figure.play(0, { loop: true });
  const [doll] = figure.node.children;
  const isOnePicture = [0.5, 0, 0.5, 1, 0.5].map(alpha => {
    home.alpha = alpha;
    clock.advance(ENGINE_FRAME);
    return doll.isCachedAsTexture;
  });
  home.removeSelf();
  expect([...isOnePicture, doll.isCachedAsTexture]).toEqual([true, false, true, false, true, false]);
  expect(free).not.toHaveBeenCalled();
  await frames(100);
  expect(free).toHaveBeenCalledTimes(1);
});
