import { beforeEach, expect, test, vi } from 'vitest';
import { startEngine } from '#engine';
import { UserData } from '#game/base/UserData';
import * as voices from '#game/common/yuyin/YuYinInfos';
import { World } from '../../../tests/headless/world';
import * as files from './ResGroupsConfigs';

beforeEach(() => startEngine(new World({}).platform(() => {})));

const readerIsIn = (chapterId: number, episodeId: number): void =>
  void Object.assign(UserData.userCmd, { chapterId, episodeId });

test.each([
  [1, files.ResGroupsConfigs1, 293],
  [4, files.ResGroupsConfigs4, 329],
  [11, files.ResGroupsConfigs11, 464],
  [12, files.ResGroupsConfigs12, 4],
])('chapter %i brings the pictures of all its episodes', (_, chapter, count) => {
  expect(chapter.getConfigs()).toHaveLength(count);
});

test.each([
  [0, 0],
  [1, 114],
  [2, 198],
  [3, 213],
  [4, 213],
])('the end of episode %i frees %i files of chapter 1, and says so', (episode, count) => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  readerIsIn(10001, episode);
  files.ResGroupsConfigs1.clearTextureRes();
  expect(log.mock.lastCall).toEqual([`clearTextureRes____${count}`]);
});

test.each([
  [10010, 2, 16],
  [10011, 3, 0],
  [10011, 6, 73],
  [10011, 9, 0],
  [10012, 1, 0],
])('chapter %i, episode %i speaks with %i clips', (chapter, episode, count) => {
  readerIsIn(chapter, episode);
  const lists = Object.values(voices).map(one => one.getCurrEposodeArr());
  expect(lists.flat()).toHaveLength(count);
});

test('the endings of the chosen route are loaded, and no others', () => {
  readerIsIn(10011, 5);
  const route = vi.spyOn(UserData, 'getCurrHaoGanData');
  const counts = [1, 2, 3, 7].map(lead => {
    route.mockReturnValue(lead);
    return voices.YuYinInfo11.getCurrEposodeArr().length;
  });
  expect(counts).toEqual([85, 60, 69, 0]);
});
