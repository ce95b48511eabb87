/*
 * Plays whole chats through `Messenger` in a headless game, with taps and advanced time standing
 * in for the reader. `thread` builds the messages, `start` puts the chat on the stage and logs the
 * host's callbacks in `told`, and `seen` reads back which pictures show. The times advanced
 * between taps have to fit the pauses and typing speeds of the chat classes.
 */
import { expect, test } from 'vitest';
import { type Game, startGame } from '../../../../tests/headless/game';
import type * as widgets from '../../../../tests/headless/widgets';
import type { Messenger, MessengerScript } from './Messenger';
import type { Message } from './messages';

type Widgets = Game<typeof widgets>;

const open = (): Promise<Widgets> => startGame<typeof widgets>({ entry: 'tests/headless/widgets.ts' });

/** "tmt": theirs, mine, theirs; the messages are called 1, 2, 3. */
function thread({ inside: { me, them, written } }: Widgets, order: string, more: Partial<Message> = {}) {
  // `more` reaches only their messages. The folder is named after `order`, so a picture's path
  // tells which thread it belongs to.
  const write = (side: string, i: number): Message =>
    side === 'm' ? me(`${i + 1}`, '十二个字的一句话，太长了。') : them(`${i + 1}`, '……', more);
  return written(`${order}/`, ...[...order].map(write));
}

async function start(game: Widgets, script: Omit<MessengerScript, 'title'>) {
  const told: string[] = [];
  const { stage, create } = game.engine;
  const chat = stage.addChild(
    create(
      game.inside.Messenger,
      { title: 'Halden', ...script },
      {
        clicked: () => told.push('click'),
        picked: number => told.push(`pick ${number}`),
        closed: () => told.push('closed'),
      },
    ),
  );
  // Pictures come with the next frame.
  await game.advance(50);
  return { chat, told };
}

/** The pictures of the messages that can be seen. */
const seen = (game: Widgets): string[] =>
  (game.find('box_item').children as { visible: boolean; bubble?: { skin: string; visible: boolean } }[])
    .filter(item => item.visible && item.bubble?.visible)
    .map(item => item.bubble?.skin ?? '');

const write = async (game: Widgets): Promise<void> => {
  await game.tapOn(game.find('btn_input'));
  await game.tapOn(game.find('btn_send'));
};

/**
 * `bar` is private, hence the cast through `unknown`.
 */
const fieldOf = (chat: Messenger): string =>
  (chat as unknown as { bar: { txt_input: { text: string } } }).bar.txt_input.text;

test('the reader writes the lines of the heroine, and the answers take a while', async () => {
  const game = await open();
  const { chat, told } = await start(game, { thread: thread(game, 'tmtt') });
  // Nothing is written yet, so the button takes no touch: no message appears and `told` gets no
  // click.
  await game.tapOn(game.find('btn_send'));
  expect(seen(game)).toEqual(['tmtt/1.png']);
  await game.tapOn(game.find('btn_input'));
  expect(fieldOf(chat)).toBe('十二个字的一句话，...');
  await game.tapOn(game.find('btn_send'));
  expect(seen(game)).toHaveLength(2);
  await game.advance(500);
  // Still inside the 800 ms pause: both the field and the button are off, so this adds neither a
  // message nor a click.
  await write(game);
  expect(seen(game)).toHaveLength(2);
  await game.advance(300);
  expect(seen(game)).toHaveLength(3);
  // Two pauses of 800 ms: the first brings the fourth message, the second finds none left and ends
  // the chat.
  await game.advance(1600);
  expect([seen(game).length, fieldOf(chat)]).toEqual([4, '对话已结束']);
  await game.tapOn(game.find('btn_back'));
  expect(told).toEqual(['click', 'click', 'closed']);
});

test('her first line can be picked, and the second pick leads into another thread', async () => {
  const game = await open();
  const pick = ['a.png', 'b.png'] as const;
  const { told } = await start(game, {
    thread: thread(game, 'tmt'),
    picks: { offers: [pick, pick], second: thread(game, 'tmmt') },
  });
  await game.tapOn(game.find('btn2'));
  expect([seen(game), told]).toEqual([
    ['tmmt/1.png', 'tmmt/2.png'],
    ['pick 2', 'click'],
  ]);
  // Past the 800 ms pause the second thread's next line is hers too; with the picks used up, the
  // field offers it.
  await game.advance(900);
  await write(game);
  expect(seen(game)).toHaveLength(3);
});

test('a voice message is recorded first, and speaks when it is touched', async () => {
  const game = await open();
  await start(game, { thread: thread(game, 'tt', { voice: 'res/yuyin/trq/Chap11_1.ogg' }), pause: 2000 });
  expect(seen(game)).toHaveLength(1);
  expect(game.find('hot').x).toBeGreaterThan(game.find('bubble').width);
  // The 2000 ms pause is over, but the second message is still recording: five characters at 300
  // ms each.
  await game.advance(2100);
  expect(seen(game)).toHaveLength(1);
  await game.advance(1500);
  expect(seen(game)).toHaveLength(2);
  await game.tapOn(game.find('bubble'));
  expect(game.world.sounding).toHaveLength(1);
});

test('a chat of others is only read, tap by tap', async () => {
  const game = await open();
  await start(game, { thread: thread(game, 'ttt'), isReadOnly: true });
  const found: number[] = [];
  for (let i = 0; i < 4; i++) {
    await game.tap(375, 800);
    // Ignored, because the column takes no touch for 500 ms after a tap that shows a message.
    await game.tap(375, 800);
    found.push(seen(game).length);
    await game.advance(500);
  }
  expect([found, game.find('btn_back').visible]).toEqual([[2, 3, 3, 3], true]);
});
