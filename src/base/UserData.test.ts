import { expect, test } from 'vitest';
import { leftAt, remembers } from '../../tests/headless/device';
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

test.each([
  { reader: 'reads on', goOn: ({ UserData }: typeof reader) => UserData.setIndex(2) },
  { reader: 'looks at the page again', goOn: ({ UserData }: typeof reader) => UserData.isLeftBehind },
])('when the browser deletes the data and the reader $reader, nothing is lost', async ({ goOn }) => {
  const answers = { haogan: [{ chapterId: 10001, vr: 5 }] };
  const game = await open(remembers({ _saveStr: leftAt(10002, 2, 121), _haoganStr: answers }));
  game.storage.clear();
  goOn(game.inside);
  const before = seen(game.inside);
  const again = await game.reload();
  expect(seen(again.inside)).toEqual(before);
  expect(before).toMatchObject({ place: { chapterId: 10002 }, won: [JSON.stringify(answers), null, null] });
});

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

test('a move outside the story ends at its edge, and the state is that of the row', async () => {
  const { UserData } = (await open()).inside;
  const at = (move: () => void): number[] => {
    move();
    const { step, index, state } = UserData.userCmd;
    expect([UserData.Step, UserData.Index]).toEqual([step, index]);
    return [step, index, state];
  };
  expect(at(() => UserData.setStep(999))).toEqual([130, 2, 2]);
  expect(at(() => UserData.setStep(-5))).toEqual([0, 0, 0]);
  expect(at(() => UserData.setStep(125))).toEqual([125, 0, 0]);
  expect(at(() => UserData.setIndex(9))).toEqual([130, 2, 2]);
  expect(at(() => UserData.setIndex(-3))).toEqual([120, 0, 0]);
  UserData.userCmd.episodeId = 8;
  expect(at(() => UserData.setIndex(0))).toEqual([0, -1, 0]);
  expect(at(() => UserData.setIndex(-3))).toEqual([0, -1, 0]);
});

const SLOT = '"headbg":"","isCun":0,"chapterId":10001,"episodeId":1,"step":0,"index":0,"itemPos":0}';

test('records are written exactly as others read them', async () => {
  const game = await open();
  const { UserData, SaveTools } = game.inside;
  UserData.setStep(121);
  UserData.saveHaoGanProgress(1, 5, 0, 0);
  UserData.saveHaoGanProgress(2, 0, 5, 1);
  UserData.saveHuiGuLine(0);
  UserData.saveHuiGuLine(1);
  UserData.saveNoteProgress();
  UserData.saveNoteProgress();
  UserData.initCGAllHeart([{ id: 1, name: '初见', state: 0, shareid: 7, roletype: 1, hot: 0 }]);
  UserData.saveHeartHotItem(1, 1);
  UserData.initBijiHot([{ chapterId: 10001, id: 3, roleType: 4, hot: 0 }]);
  UserData.saveBijiHot({ chapterId: 10001, id: 3, roleType: 4 });
  UserData.initFanHot({ chapterId: 10012 });
  UserData.itemPos = 812.6;
  SaveTools.saveProgress(2);
  await game.advance(100);

  const text = (key: string): string | undefined => game.storage.get(key);
  expect(text('_haoganStr')).toBe(
    '{"haogan":[{"chapterId":10001,"episodeId":1,"step":121,"vr":0,"hd":5,"tqr":1,"selectid":2}]}',
  );
  expect(text('_huiguStr')).toBe('{"huigu":[{"chapterId":10001,"episodeId":1,"step":121,"flag":1}]}');
  expect(text('_noteStr')).toBe('{"note":[{"chapterId":10001}]}');
  expect(text('_cgHeartStr')).toBe(
    '{"cgheart":[{"id":1,"name":"初见","state":0,"shareid":7,"roletype":1,"hot":1}]}',
  );
  expect(text('_bijiHotStr')).toBe('{"bijihot":[{"chapterId":10001,"id":3,"roleType":4,"hot":1}]}');
  expect(text('_fanHotStr')).toBe('{"fanhot":{"chapterId":10012}}');
  const slots = text('_saveStr') ?? '';
  expect(slots).toContain(
    '{"id":2,"headbg":"","isCun":1,"chapterId":10001,"episodeId":1,"step":121,"index":1,"itemPos":812,"txtTime":"2024.1.1 12:0:0"}',
  );
  expect(slots).toContain(`{"id":3,"txtTime":"",${SLOT},{"id":4,"txtTime":"",${SLOT},{"id":5,${SLOT}`);
});

test.each([
  'rubbish',
  'null',
  '[]',
  '{"other":[]}',
  '{"cunlist":7}',
  '{"cunlist":[null,{"id":1,"step":"x"}]}',
])('a record that holds %s is put aside, and good ones follow', async rubbish => {
  const keys = [
    '_saveStr',
    '_haoganStr',
    '_noteStr',
    '_huiguStr',
    '_cgHeartStr',
    '_bijiHotStr',
    '_fanHotStr',
  ];
  const game = await open(new Map(keys.map(key => [key, rubbish])));
  const { UserData } = game.inside;
  UserData.setStep(121);
  UserData.saveHaoGanProgress(3, 1, 1, 1);
  UserData.saveHuiGuLine(0);
  UserData.saveNoteProgress();
  UserData.saveCGHeartItem(7, 1);
  UserData.initBijiHot([{ chapterId: 10001, id: 3, roleType: 4, hot: 0 }]);
  UserData.initFanHot({ chapterId: 10012 });
  const { inside: again, storage } = await game.reload();
  expect(again.UserData.userCmd).toMatchObject({ chapterId: 10001, episodeId: 1, step: 121 });
  expect(again.UserData.getCurrHaoGanData(10001, 1, 121)).toBe(3);
  expect(JSON.parse(storage.get('_saveStr') ?? '').cunlist).toHaveLength(9);
  for (const key of ['_haoganStr', '_noteStr', '_huiguStr', '_cgHeartStr', '_fanHotStr'])
    expect(storage.get(`${key}_damaged`)).toBe(rubbish);
});

test.each([
  { chapterId: 'x', episodeId: 'x', Step: 'x' },
  { chapterId: '10001', episodeId: '9', Step: '121' },
  { _saveStr: '{"cunlist":[{"id":1,"isCun":1,"chapterId":10099,"episodeId":1,"step":121}]}' },
])('a reader whose place %j is in no story begins anew', async stored => {
  const { UserData } = (await open(new Map(Object.entries(stored)))).inside;
  expect(UserData.userCmd).toMatchObject({ chapterId: 10001, episodeId: 1, step: 0 });
});

const slot = (place: object): string => JSON.stringify({ cunlist: [{ id: 1, isCun: 1, ...place }] });
const keys = { chapterId: '10002', episodeId: '2', Step: '121', Index: '1' };

test.each([
  ['in its slot', { _saveStr: slot({ chapterId: 10002, episodeId: 2, step: 121, index: 1 }) }],
  [
    'at a row that the story lost',
    { _saveStr: slot({ chapterId: 10002, episodeId: 2, step: 113, index: 1 }) },
  ],
  ['without a slot', keys],
  ['with a damaged slot', { ...keys, _saveStr: slot({ chapterId: 'x', episodeId: 2, step: 121 }) }],
  ['with a slot of nowhere', { ...keys, _saveStr: slot({ chapterId: 10099, episodeId: 2, step: 121 }) }],
])('a place is found again: %s', async (_, stored) => {
  const { UserData } = (await open(new Map(Object.entries(stored)))).inside;
  expect(UserData.userCmd).toMatchObject({ chapterId: 10002, episodeId: 2, step: 121 });
});

test('a reader whose episode is gone begins its chapter', async () => {
  const { UserData } = (await open(new Map(Object.entries({ ...keys, episodeId: '4' })))).inside;
  expect(UserData.userCmd).toMatchObject({ chapterId: 10002, episodeId: 1, step: 120, index: 0 });
});

test('what another page of the game has won in the meantime stays', async () => {
  const game = await open();
  const { UserData } = game.inside;
  UserData.saveNoteProgress();
  await game.advance(100);
  game.storage.set('_noteStr', '{"note":[{"chapterId":10001},{"chapterId":10002}]}');
  UserData.userCmd.chapterId = 10003;
  UserData.saveNoteProgress();
  expect(UserData.noteStr).toBe('{"note":[{"chapterId":10001},{"chapterId":10002},{"chapterId":10003}]}');
});

test('reading an early chapter again locks no later one, and side stories open none', async () => {
  const { inside } = await open(
    new Map([
      ['chapterKey', '10003'],
      ['_noteStr', '{"note":[{"chapterId":10005},{"chapterId":10014},{"chapterId":10002}]}'],
    ]),
  );
  const opened = inside.UserData.chapterlist.filter(row => row.state === 1);
  expect(opened.at(-1)?.chapter).toBe(10006);
  expect(opened).toHaveLength(6);
});
