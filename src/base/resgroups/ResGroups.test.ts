import { beforeEach, expect, test, vi } from 'vitest';
import { loader, startEngine } from '#engine';
import { UserData } from '#game/base/UserData';
import * as voices from '#game/common/yuyin/YuYinInfos';
import { World } from '../../../tests/headless/world';
import type { ChapterFiles } from './ResGroups';

const files = Object.assign(
  {},
  ...Object.values(import.meta.glob('../../hall/view/*/files.ts', { eager: true })),
) as Record<string, ChapterFiles>;

beforeEach(() => startEngine(new World({}).platform(() => {})));

const readerIsIn = (chapterId: number, episodeId: number): void =>
  void Object.assign(UserData.userCmd, { chapterId, episodeId });

test('a chapter brings what the reader sees first, in whatever episode', () => {
  for (const [name, chapter] of Object.entries(files)) {
    const all = chapter.getConfigs();
    expect(all, name).not.toEqual([]);
    for (const episode of [1, 2, 3, 4]) {
      readerIsIn(10001, episode);
      expect(all, name).toEqual(expect.arrayContaining([...chapter.getFirstConfigs()]));
    }
  }
});

test('the end of an episode frees what it and those before it leave behind, and says how much', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  const release = vi.spyOn(loader, 'release');
  const freed = [0, 1, 2, 3].map(episode => {
    readerIsIn(10001, episode);
    release.mockClear();
    files.ResGroupsConfigs1.clearTextureRes();
    expect(log.mock.lastCall).toEqual([`clearTextureRes____${release.mock.calls.length}`]);
    return release.mock.calls.flat();
  });
  expect(freed[0]).toEqual([]);
  for (const episode of [1, 2, 3]) {
    expect(freed[episode]).toEqual(expect.arrayContaining(freed[episode - 1]));
    expect(freed[episode].length).toBeGreaterThan(freed[episode - 1].length);
  }
});

test.each([
  [10010, 2, ['YuYinInfo10']],
  [10011, 3, []],
  [10011, 6, ['YuYinInfo11']],
  [10011, 9, []],
  [10012, 1, []],
])('in chapter %i, episode %i these speak: %j', (chapter, episode, speaking) => {
  readerIsIn(chapter, episode);
  const tables = Object.entries(voices).filter(([, one]) => one.getCurrEposodeArr().length > 0);
  expect(tables.map(([name]) => name)).toEqual(speaking);
});

test('the endings of the chosen route are loaded, and no others', () => {
  readerIsIn(10011, 5);
  const route = vi.spyOn(UserData, 'getCurrHaoGanData');
  const endings = [1, 2, 3, 7].map(lead => {
    route.mockReturnValue(lead);
    const clips = voices.YuYinInfo11.getCurrEposodeArr();
    return [...new Set(clips.flatMap(({ url }) => /Chap([a-z]+E)_/i.exec(url)?.[1] ?? []))];
  });
  expect(endings).toEqual([
    ['VrBE', 'VrHE', 'VrTE'],
    ['HDBE', 'HDHE', 'HDTE'],
    ['TRQBE', 'TRQHE', 'TRQTE'],
    [],
  ]);
});
