/*
 * Plays the menus in a headless game: a test starts from chosen stored records, taps controls by
 * name, advances the clock and then reads user data, storage or shown texts. The records decide
 * what is unlocked and whether there is a place to lose, so they are given before the start. Where
 * a state is hard to reach by tapping, a test writes to UserData or the stored records directly
 * and lets the menus react. Waits are in game time and have to outlast the opening of windows and
 * the loading of chapters.
 */
import { expect, test } from 'vitest';
import { measure } from '#art/pack';
import type { Control } from '#engine';
import type { StepTable } from '#game/common/chapter/StepTable';
import { leftAt, remembers } from '../../tests/headless/device';
import { type Game, startGame } from '../../tests/headless/game';
import type * as inside from '../../tests/headless/inside';

type Opened = Game<typeof inside>;

/** The title is ready, on a device that remembers these records. */
async function openTitle(records: Record<string, unknown> = {}): Promise<Opened> {
  const game = await startGame({ storage: remembers(records), measure });
  await game.advance(4500);
  return game;
}

/**
 * Each name is looked up only after the tap before it has had 600 to take effect, so a name may
 * belong to a window that an earlier one opens.
 */
async function tap(game: Opened, ...names: string[]): Promise<void> {
  for (const name of names) {
    await game.tapOn(game.find(name));
    await game.advance(600);
  }
}

/**
 * A key that was never stored gives null, because the text 'null' is parsed in its place.
 */
const record = (game: Opened, key: string) => JSON.parse(game.storage.get(key) ?? 'null');
const textOf = (control: Control): string => (control as unknown as { text: string }).text;
/**
 * Hidden children are left out, so an index counts visible rows only, from 0.
 */
const rows = (game: Opened, list: string): Control[] => game.find(list).children.filter(row => row.visible);
/**
 * Goes depth first. A hidden control drops its whole subtree, and empty texts are left out, so
 * index 0 is the first text that can be seen.
 */
const textsIn = (control: Control): string[] =>
  control.visible ? [textOf(control) ?? '', ...control.children.flatMap(textsIn)].filter(Boolean) : [];

const finished = (...chapters: number[]) => ({ note: chapters.map(chapterId => ({ chapterId })) });

test('a locked chapter says what to read first; an open one begins, also after an early one was read again', async () => {
  // Four chapters are finished while chapterKey points back at 10002. The fifth must be open all
  // the same, so what is unlocked follows the finished chapters and not that key.
  const game = await openTitle({ _noteStr: finished(10001, 10002, 10003, 10004), chapterKey: 10002 });
  await tap(game, 'btn_menu', 'btn_zhang');
  const { chapterlist } = game.inside.UserData;
  expect(chapterlist.filter(row => row.state === 1).map(row => row.chapter)).toEqual([
    10001, 10002, 10003, 10004, 10005,
  ]);
  // With this flag the chapter opens from the tap alone; without it a place in the story would
  // bring up a question first.
  game.inside.UserData.isNewGame = true;
  await game.tapOn(rows(game, 'list_chapter')[4]);
  await game.advance(5000);
  expect(game.inside.UserData.userCmd).toMatchObject({ chapterId: 10005, episodeId: 1, index: 0 });

  const fresh = await openTitle();
  await tap(fresh, 'btn_menu', 'btn_zhang');
  // Nothing is finished here, so the second row, at index 1, is still locked.
  await fresh.tapOn(rows(fresh, 'list_chapter')[1]);
  expect(textOf(fresh.find('txt_context'))).toBe('阅读上一章后解锁本章~');
});

test('a chapter of the list opens over a place in the story only when the reader says so', async () => {
  const game = await openTitle({ _saveStr: leftAt(10005, 1, 466) });
  // A copy, because userCmd may be changed in place; comparing the object with itself would pass
  // whatever happened.
  const place = (): object => ({ ...game.inside.UserData.userCmd });
  const before = place();
  await tap(game, 'btn_menu', 'btn_zhang');
  await game.tapOn(rows(game, 'list_chapter')[0]);
  await tap(game, 'btn_quit');
  // Waits as long after the refusal as after the consent below, so that a chapter loading late
  // would still be noticed.
  await game.advance(5000);
  expect(place()).toEqual(before);
  await game.tapOn(rows(game, 'list_chapter')[0]);
  await tap(game, 'btn_go');
  await game.advance(5000);
  expect(game.inside.UserData.userCmd.chapterId).toBe(10001);
});

test('after an ending a chapter opens without a question: there is no place to lose', async () => {
  const game = await openTitle({ _saveStr: leftAt(10011, 5, 240) });
  game.inside.UserData.isNewGame = true;
  await tap(game, 'btn_menu', 'btn_zhang');
  await game.tapOn(rows(game, 'list_chapter')[0]);
  await game.advance(5000);
  expect(game.inside.UserData.userCmd.chapterId).toBe(10001);
});

test('a place is saved into a slot, and the reader comes back to it', async () => {
  const game = await openTitle();
  const { UserData } = game.inside;
  await tap(game, 'btn_start');
  UserData.userCmd.episodeId = 2;
  UserData.itemPos = -120;
  UserData.setStep(30);
  await tap(game, 'btn_save');
  // The first slot belongs to the automatic save and refuses. Its notice has to be tapped away
  // before the second slot can be chosen.
  await game.tapOn(rows(game, 'panel_cun')[0]);
  expect(textOf(game.find('txt_context'))).toBe('此位置为自动存档，不能手动保存');
  await tap(game, 'txt_context');
  await game.tapOn(rows(game, 'panel_cun')[1]);
  await tap(game, 'btn_go');
  expect(record(game, '_saveStr').cunlist[1]).toMatchObject({
    isCun: 1,
    episodeId: 2,
    step: 30,
    itemPos: -120,
  });

  const later = await game.reload();
  await later.advance(4500);
  // Moves the running place to episode 3, step 2, so that episode 2, step 30 can only have come
  // out of the slot.
  later.inside.UserData.userCmd.episodeId = 3;
  later.inside.UserData.setStep(2);
  await tap(later, 'btn_menu', 'btn_zhang', 'btnCun', 'btnRead');
  // The automatic slot and the one saved by hand; empty slots are not offered for reading.
  expect(rows(later, 'panel_read')).toHaveLength(2);
  await later.tapOn(rows(later, 'panel_read')[1]);
  await tap(later, 'btn_go');
  await later.advance(5000);
  expect(later.inside.UserData.userCmd).toMatchObject({ chapterId: 10001, episodeId: 2, step: 30 });
  expect(later.find('btn_huigu').visible).toBe(true);
});

/**
 * One stored choice, at step 206 of chapter 10010, episode 3. Only the option taken varies.
 */
const routeTaken = (selectid: number) => ({
  haogan: [{ chapterId: 10010, episodeId: 3, step: 206, vr: 0, hd: 1, tqr: 0, selectid }],
});

// Each case gives the stored chapter, episode, step and index, then the place expected. Episode 9
// of 10005 does not exist, so that slot falls back to episode 1, step 100.
test.each([
  ['the story has grown since', [10005, 1, 110, 14], [10005, 1, 110]],
  ['the chapter no longer has that episode', [10005, 9, 110, 10], [10005, 1, 100]],
  ['another lead has been chosen since', [10011, 6, 150, 45], [10011, 6, 151]],
] as const)('a slot is taken up, although %s', async (_, [chapterId, episodeId, step, index], place) => {
  // The slot stands alone in the stored list, yet its id of 2 puts it in the second row, which is
  // why index 1 is tapped below.
  const slot = { ...leftAt(chapterId, episodeId, step, index).cunlist[0], id: 2 };
  const game = await openTitle({ _saveStr: { cunlist: [slot] }, _haoganStr: routeTaken(2) });
  await tap(game, 'btn_menu', 'btn_zhang', 'btnCun', 'btnRead');
  await game.tapOn(rows(game, 'panel_read')[1]);
  await tap(game, 'btn_go');
  await game.advance(5000);
  // Taken off UserData and called by itself, so getCurrHaoGanData must work without `this`.
  const { userCmd, getCurrHaoGanData } = game.inside.UserData;
  expect([userCmd.chapterId, userCmd.episodeId, userCmd.step]).toEqual(place);
  // The slot wins over the stored choice: option 2 was stored, but a slot in episode 6 of 10011
  // turns it into 1. The other two slots leave it at 2.
  expect(getCurrHaoGanData(10010, 3, 206)).toBe(episodeId === 6 ? 1 : 2);
});

test.each([
  ['goes on', false, async (game: Opened) => tap(game, 'btn_start')],
  [
    'begins anew with another chapter',
    true,
    async (game: Opened) => {
      await tap(game, 'btn_menu', 'btn_zhang');
      await game.tapOn(rows(game, 'list_chapter')[0]);
      await tap(game, 'btn_go');
      await game.advance(5000);
    },
  ],
  [
    'begins anew with a new game',
    true,
    async (game: Opened) => {
      // Set before the tap, since the same button otherwise goes on from the saved place.
      game.inside.UserData.isNewGame = true;
      await tap(game, 'btn_start');
    },
  ],
])('the recap %s', async (_how, isNew, read) => {
  const huigu = [{ chapterId: 10005, episodeId: 1, step: 101, flag: 0 }];
  const game = await openTitle({ _saveStr: leftAt(10005, 1, 466), _huiguStr: { huigu } });
  await read(game);
  // A missing record gives undefined, which equals neither true nor false. So even a new beginning
  // must leave a record, only without the old step.
  expect(game.storage.get('_huiguStr')?.includes('"step":101')).toBe(!isNew);
});

test('the recap tells who said what, as far as it was read, and skips what it does not know', async () => {
  // `more` is spread last, so it can replace the chapter, as the entry with chapter 4 does.
  const line = (step: number, flag: number, more = {}) => ({
    chapterId: 10001,
    episodeId: 2,
    step,
    flag,
    ...more,
  });
  const game = await openTitle({
    _huiguStr: {
      huigu: [line(25, 1), line(29, 0), line(44, 0), line(9999, 0), line(1, 0, { chapterId: 4 })],
    },
  });
  const { GameStateManger, GameStateType } = game.inside;
  GameStateManger.instance.changeGameStateTo(GameStateType.GS_huigu);
  await game.advance(100);
  // The expected words are taken from the step table itself, so a change to the script does not
  // break the test.
  const episode = game.engine.registry.find<typeof StepTable>('StepInfo')?.episode(2);
  const said = (step: number, lines: number): string =>
    episode
      ?.find(row => row.step === step)
      ?.dialogArr.slice(0, lines)
      .join('') ?? '';
  const script = rows(game, 'panel_txt').map(row => textOf(row.children[0]));
  // A flag is the index of the last line read: 1 at step 25 shows two lines, 0 at step 29 shows
  // one. Step 9999 and chapter 4 are not known and leave no row.
  expect(script.join('')).toBe(`Lira：${said(25, 2)}Varen：${said(29, 1)}空白：${said(44, 1)}`);
});

const card = (shareid: number, roletype: number, id: number, more = {}) => ({
  ...{ id, name: '', state: 1, shareid, roletype, hot: 1 },
  ...more,
});

// Cards with shareid 0 are recognised by roletype and id instead: 2 and 2 become card 15, 3 and 1
// become card 8. A stored card with state 0 stays locked.
test.each([
  ['nothing stored', undefined, []],
  ['an empty list', [], []],
  [
    'a list without the side stories',
    [card(1, 1, 1), card(2, 4, 1, { hot: 0 }), card(3, 1, 2, { state: 0 })],
    [1, 2],
  ],
  ['cards from before they had pictures', [card(0, 2, 2), card(0, 3, 1)], [15, 8]],
])('the gallery keeps what was unlocked: %s', async (_, cgheart, unlocked) => {
  // No record at all and a record with an empty list are different starts, and both must end in
  // the full set of 43.
  const game = await openTitle(cgheart ? { _cgHeartStr: { cgheart } } : {});
  const cards: ReturnType<typeof card>[] = record(game, '_cgHeartStr').cgheart;
  expect(cards).toHaveLength(43);
  const open = cards.filter(({ state }) => state === 1).map(({ shareid }) => shareid);
  // Numbers are sorted here as text, 15 before 8, which does no harm as both sides are sorted
  // alike. The copy keeps the table of cases unchanged.
  expect(open.sort()).toEqual([...unlocked].sort());
});

test('a card stored earlier has the name of today, and is new even if it was touched while it was locked', async () => {
  // A first start writes the complete list of locked cards, which is then aged: every card gets an
  // outdated name and hot 1.
  const { cgheart } = record(await openTitle(), '_cgHeartStr');
  const old = cgheart.map((one: object) => ({ ...one, name: 'Toeric', hot: 1 }));
  const game = await openTitle({ _cgHeartStr: { cgheart: old } });
  game.inside.UserData.saveCGHeartItem(8, 3);
  await game.advance(100);
  const found = record(game, '_cgHeartStr').cgheart.find((one: { shareid: number }) => one.shareid === 8);
  // Unlocking sets hot back to 0, which marks the card as new.
  expect(found).toMatchObject({ name: 'Teoric . 地表最强', state: 1, hot: 0 });
});

test('the diary holds the chapters that were read, and of the last one the routes that were taken', async () => {
  const game = await openTitle({
    _noteStr: finished(10002, 10011, 10012),
    _haoganStr: routeTaken(2),
    _cgHeartStr: { cgheart: [card(33, 5, 8)] },
  });
  await tap(game, 'btn_menu', 'btn_biji');
  expect(record(game, '_bijiHotStr').bijihot).toHaveLength(25);
  for (const lead of ['btn_role2', 'btn_role3']) {
    await tap(game, lead);
    expect(rows(game, 'list_note')).toHaveLength(7);
  }
  await game.tapOn(rows(game, 'list_note')[0]);
  await game.advance(400);
  expect(textsIn(game.find('txt_context'))[0].length).toBeGreaterThan(10);
  // Opening one note marks that note alone; going through the tabs and lists before it marked
  // nothing.
  expect(record(game, '_bijiHotStr').bijihot.filter(({ hot }: { hot: number }) => hot === 1)).toHaveLength(1);
});

test('the diary has as many notes about each of the four as the book has room for', async () => {
  const { notes } = await import('./note/notes');
  const all = notes.flat();
  const about = [1, 2, 3, 4].map(whose => all.filter(note => note.roleType === whose).length);
  // These add up to 70, the number of different texts required below, so two notes with the same
  // text would be noticed.
  expect(about).toEqual([23, 14, 15, 18]);
  expect(all.filter(({ context }) => context.length < 11 || context.length > 108)).toEqual([]);
  expect(new Set(all.map(({ context }) => context)).size).toBe(70);
});

test('affection becomes hearts, and the most devoted reader gets all four', async () => {
  const game = await openTitle();
  const hearts = (lead: 'vr' | 'hd' | 'tqr', points: number): number => {
    const choice = {
      chapterId: 10001,
      episodeId: 1,
      step: 1,
      selectid: 1,
      vr: 0,
      hd: 0,
      tqr: 0,
      [lead]: points,
    };
    // An entry without points must count as nothing and not spoil the sum of the others.
    const damaged = { chapterId: 10001 };
    game.engine.storage.set('_haoganStr', JSON.stringify({ haogan: [damaged, choice] }));
    return game.inside.heartsOf(lead);
  };
  // A heart spans six points here: 6 still gives one, 7 gives two, and 19 reaches the fourth. For
  // hd the hearts begin at 1, 4, 6 and 8.
  expect([0, 1, 6, 7, 12, 13, 18, 19, 20].map(points => hearts('vr', points))).toEqual([
    0, 1, 1, 2, 2, 3, 3, 4, 4,
  ]);
  expect([0, 1, 3, 4, 5, 6, 7, 8, 9].map(points => hearts('hd', points))).toEqual([
    0, 1, 1, 2, 2, 3, 3, 4, 4,
  ]);
});

test('a phone number is confirmed by the code that was sent to it, and asked for only once', async () => {
  const calls: string[][] = [];
  // Stands in for the shell around the page and records its calls, from which the test learns the
  // code that was sent.
  globalThis.velmoraShell = {
    networkType: () => 1,
    call: (...call) => void calls.push(call),
    send() {},
    openWebView() {},
    closeWebView() {},
  };
  try {
    const game = await openTitle();
    const write = (name: string, text: string): unknown => Object.assign(game.find(name), { text });
    write('phoneInput', '1380013');
    await game.tapOn(game.find('seedBtn'));
    expect(calls.filter(([, method]) => method === 'seedPhone')).toEqual([]);
    await tap(game, 'txt_context');
    await tap(game, 'registerBtn', 'txt_context');
    expect(game.find('phoneInput').visible).toBe(true);

    write('phoneInput', '13800138000');
    await game.tapOn(game.find('seedBtn'));
    const [, , phone, code] = calls.find(([, method]) => method === 'seedPhone') ?? [];
    expect([phone, code]).toEqual(['13800138000', expect.stringMatching(/^[1-9]\d{3}$/)]);
    // The code is right but the number is another one, so this must not pass. Only with the first
    // number restored does the same code confirm it.
    write('yzmInput', code);
    write('phoneInput', '13900139000');
    await tap(game, 'registerBtn', 'txt_context');
    write('phoneInput', phone);
    await tap(game, 'registerBtn', 'txt_context', 'btn_start');
    expect(game.storage.get('registerKey')).toBe(phone);
    for (const secret of [phone, code]) expect(game.console.join()).not.toContain(secret);
  } finally {
    // The shell is global, so it is taken away even after a failure; otherwise later tests would
    // run with it.
    globalThis.velmoraShell = undefined;
  }
});

test.each([
  { over: 'a strip', step: 211, touched: 'iconbg', next: 211 },
  { over: 'an open choice', step: 466, touched: 'btn_1', next: 471 },
])(
  'whoever reads on by itself looks at a card over $over, and then goes on there',
  async ({ step, touched, next }) => {
    const game = await openTitle({
      _saveStr: leftAt(10005, 1, step),
      _cgHeartStr: { cgheart: [card(1, 1, 1)] },
    });
    await tap(game, 'btn_start');
    game.inside.UserData.isAuto = 1;
    await tap(game, 'btn_menu', 'btn_biji', 'btnSelect2');
    await game.tapOn(rows(game, 'list_beat')[0]);
    await game.advance(2500);
    await tap(game, 'closeShare', 'closebtn');
    await game.tap(40, 1500);
    await game.advance(600);
    expect(game.shown('automask')).toBeUndefined();
    await tap(game, touched);
    // Reading on behind the card would show here: the strip must still be at 211, and the choice
    // must still be open for btn_1 to lead from 466 to 471.
    expect(game.inside.UserData.userCmd.step).toBe(next);
  },
);

test('a scene that fails is heard of, and the reader can still leave it', async () => {
  const game = await openTitle({ _saveStr: leftAt(10005, 1, 107) });
  // Replaces the method on the class before btn_start needs it. Were the class not registered,
  // Object.assign would throw on undefined and the test would fail at once.
  Object.assign(game.engine.registry.find('ChapterManger_5')?.prototype, {
    SHOWAUTOCURRSTEP() {
      throw new Error('the scene is broken');
    },
  });
  await expect(tap(game, 'btn_start')).rejects.toThrow('the scene is broken');
  await tap(game, 'btn_menu', 'btn_zhang');
  expect(game.find('list_chapter').visible).toBe(true);
  expect(game.shown('btn_start')).toBeUndefined();
});
