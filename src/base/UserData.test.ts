import { expect, test } from 'vitest';
import { type Game, startGame } from '../../tests/headless/game';
import type * as reader from '../../tests/headless/reader';

const open = (storage = new Map<string, string>()): Promise<Game<typeof reader>> =>
  startGame<typeof reader>({ entry: 'tests/headless/reader.ts', storage });

/** Remembers what storage held after every single write. */
class Journal extends Map<string, string> {
  readonly states: Map<string, string>[] = [];

  override set(key: string, value: string): this {
    super.set(key, value);
    this.states?.push(new Map(this));
    return this;
  }

  override delete(key: string): boolean {
    const known = super.delete(key);
    this.states.push(new Map(this));
    return known;
  }
}

/** Everything that a reader would miss. */
function seen({ UserData }: typeof reader): { place: object; won: (string | null)[] } {
  const { chapterId, episodeId, step, index, state } = UserData.userCmd;
  const { itemPos, haoganStr, noteStr, cgHeartStr } = UserData;
  return {
    place: { chapterId, episodeId, step, index, state, itemPos },
    won: [haoganStr, noteStr, cgHeartStr],
  };
}

test('a page that stops after any single write opens at the same row, with all that was won', async () => {
  const device = new Journal();
  const game = await open(device);
  const { UserData, SaveTools } = game.inside;
  const card = { id: 1, name: '初见', state: 0, shareid: 7, roletype: 1, hot: 0 };
  UserData.initCGAllHeart([card]);
  const swipeTo = (itemPos: number, step: number): void => {
    UserData.itemPos = itemPos;
    UserData.setStep(step);
  };
  const series = [
    () => UserData.setStep(120),
    () => UserData.setIndex(1),
    () => {
      UserData.saveHaoGanProgress(2, 5, 0, 0);
      UserData.setIndex(2);
    },
    () => swipeTo(-700, 130),
    () => {
      UserData.itemPos = -712;
      SaveTools.saveAutoProgress();
    },
    () => swipeTo(40, 121),
    () => {
      UserData.saveCGHeartItem(7, 1);
      UserData.setStep(130);
    },
    () => {
      UserData.saveNoteProgress();
      UserData.localSaveChapterInfo('10002');
      UserData.userCmd.chapterId = 10002;
      UserData.userCmd.episodeId = 1;
      UserData.setIndex(0);
    },
    () => {
      UserData.saveHaoGanProgress(1, 0, 5, 0);
      UserData.setIndex(2);
    },
  ];
  await game.advance(100);
  for (const change of series) {
    const before = seen(game.inside);
    device.states.length = 0;
    change();
    await game.advance(100);
    const after = seen(game.inside);
    expect(device.states.length).toBeGreaterThan(0);
    for (const left of device.states) {
      const again = seen((await open(left)).inside);
      expect([before.place, after.place]).toContainEqual(again.place);
      // Whoever is past a choice, a card or a chapter's end still has it.
      const isPast = JSON.stringify(again.place) === JSON.stringify(after.place);
      expect(isPast ? [after.won] : [before.won, after.won]).toContainEqual(again.won);
    }
  }
});
