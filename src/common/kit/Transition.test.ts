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
  { what: 'comes late', comes: true, darkFor: 20 },
  { what: 'never comes', comes: false, darkFor: 60 },
])('the screen stays dark while a picture beneath it $what, but not for ever', async ({ comes, darkFor }) => {
  let arrive = (): void => {};
  const usual = new World({}).platform(() => {});
  const loadPicture = () =>
    new Promise<InstanceType<typeof pixi.Texture>>(resolve => {
      arrive = () => resolve(new pixi.Texture());
    });
  startEngine({ ...usual, loadPicture });
  openStage(750, 1624);
  const maskbg = stage.addChild(new Image());
  maskbg.alpha = 0;
  const covered = (): void => void Object.assign(stage.addChild(new Image()), { skin: what });
  new Transition().run({}, { maskbg }, { ...fade, mask: undefined }, { covered });
  await frames(30 + darkFor);
  expect(maskbg.alpha).toBe(1);
  if (comes) arrive();
  await frames(18);
  expect(maskbg.alpha).toBe(0);
});
