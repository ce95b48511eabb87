import { expect, test } from 'vitest';
import { clock, ENGINE_FRAME, Image, openStage, stage, startEngine } from '#engine';
import { pixi } from '../../../tests/headless/pixi';
import { World } from '../../../tests/headless/world';
import { fade, Transition } from './Transition';

const frames = async (count: number): Promise<void> => {
  for (let i = 0; i < count; i++) {
    clock.advance(ENGINE_FRAME);
    await new Promise(resolve => setImmediate(resolve));
  }
};

test.each([
  { picture: 'late', darkFor: 20 },
  { picture: 'missing', darkFor: 55 },
])(
  'the screen stays dark for a $picture picture beneath it, but not for ever',
  async ({ picture, darkFor }) => {
    let arrive = (): void => {};
    const loadPicture = () =>
      new Promise<InstanceType<typeof pixi.Texture>>(resolve => {
        arrive = () => resolve(new pixi.Texture());
      });
    startEngine({ ...new World({}).platform(() => {}), loadPicture });
    openStage(750, 1624);
    const maskbg = stage.addChild(Object.assign(new Image(), { alpha: 0 }));
    const covered = (): void => void Object.assign(stage.addChild(new Image()), { skin: picture });
    new Transition().run({}, { maskbg }, { ...fade, mask: undefined }, { covered });
    await frames(30 + darkFor);
    expect(maskbg.alpha).toBe(1);
    if (picture === 'late') arrive();
    await frames(25);
    expect(maskbg.alpha).toBe(0);
  },
);
