import { expect, test } from 'vitest';
import { measure } from '#art/pack';
import { writtenPaths } from '#art/paths';
import { Box, picturesOf, startEngine, View } from '#engine';
import type { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import type { StepTable } from '#game/common/chapter/StepTable';
import { audio } from '#game/common/soundinfo/SoundInfo';
import { World } from '../headless/world';
import { checkBalloons } from './balloons';
import { checkScripts, checkWords } from './check';
import { type ManagerClass, scenesOf } from './steps';

startEngine(new World({}).platform(() => {}));

interface Chapter {
  classes: Record<string, object>;
}

const chapters = Object.entries(
  import.meta.glob<Chapter>('../../src/hall/view/zhang_*/index.ts', { eager: true }),
).map(([path, { classes }]) => [Number(/zhang_(\d+)/.exec(path)?.[1]), classes] as const);

const sizeOf = (path: string): { width: number; height: number } => {
  const size = measure(path);
  return size && 'width' in size ? size : { width: 0, height: 0 };
};

/** The clips of all chapters, since some are heard again in a later one. */
const clips = new Set(
  Array.from({ length: 11 }, (_, i) => `YuYinInfo${i + 1}`).flatMap(table =>
    audio.names(table).flatMap(list => audio.expand(table, list).map(clip => clip.url)),
  ),
);
/** Chapter 8 has no lists, and chapter 11 none of its tones: whatever somebody can say is there. */
const isUnlisted = (number: number, path: string): boolean =>
  number === 8 || (number === 11 && /\/(voice|audio)_/.test(path));
const hasClip =
  (number: number) =>
  (path: string): boolean =>
    clips.has(path) || (isUnlisted(number, path) && measure(path) !== undefined);

const written = new Set(writtenPaths());
const emptyStage = (): View => {
  const stage = new View();
  return Object.assign(stage, { above: stage.addChild(new Box()), standIns: stage.addChild(new Box()) });
};

test.each(chapters)('chapter %i: the build has every picture that its scenes show', (number, classes) => {
  const Manager = classes[`ChapterManger_${number}`] as ManagerClass;
  const { episodes } = new Manager(new Box()).chapter;
  const places = Object.values(episodes).flatMap(Episode => new Episode(new Box()).pictures());
  const parts = scenesOf(Manager).flatMap(({ overlays }) => picturesOf(overlays, emptyStage()));
  expect([...places, ...parts].filter(path => !written.has(path))).toEqual([]);
});

test.each(chapters)('chapter %i: every row can be read, heard and reached', (number, classes) => {
  const { story } = (classes[number === 1 ? 'StepInfo' : `StepInfo${number}`] ?? {}) as typeof StepTable;
  const Manager = classes[`ChapterManger_${number}`] as new (home: object) => BaseChapterMange;
  expect(checkWords(story, hasClip(number))).toEqual([]);
  expect(checkScripts(Manager)).toEqual([]);
  expect(checkBalloons(Manager, sizeOf)).toEqual([]);
});
