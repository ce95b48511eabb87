/*
 * Drives BaseSoundPlay through a headless game whose clock moves only by advance, so that fades,
 * voice ends and the 8-second wait fall on exact times. The tests read the results from three
 * places: the STOPAUTO events, the list of what sounds in the world, and the volumes of the
 * engine.
 */
import { expect, test } from 'vitest';
import { type Game, startGame } from '../../../tests/headless/game';
import type * as widgets from '../../../tests/headless/widgets';

const open = (lengths: Record<string, number> = {}): Promise<Game<typeof widgets>> =>
  startGame<typeof widgets>({
    entry: 'tests/headless/widgets.ts',
    // Sounds last 1 second unless a test gives a length; missing.mp3 has none. The tests ask for
    // .ogg voices, but lengths go by the .mp3 path.
    measure: path => (path === 'missing.mp3' ? undefined : { ms: lengths[path] ?? 1000 }),
  });

/** When auto-play was let go, in seconds from now. */
function released({ inside, engine }: Game<typeof widgets>): number[] {
  const { EventCenter } = inside;
  const times: number[] = [];
  const start = engine.clock.now;
  EventCenter.instance.on(EventCenter.STOPAUTO, times, (isStopped: boolean) => {
    if (!isStopped) times.push(Math.round((engine.clock.now - start) / 1000));
  });
  return times;
}

// The 10-second voice outlasts the wait: at 8 seconds stopWaiting still finds it speaking and
// waits again, so the only release comes from its end at 10.
test.each([
  ['of 3 seconds', { 'voice.mp3': 3000 }, [3]],
  ['of 10 seconds', { 'voice.mp3': 10000 }, [10]],
])('a voice %s lets auto-play go on at its end', async (_length, lengths, times) => {
  const game = await open(lengths);
  const heard = released(game);
  game.inside.BaseSoundPlay.instance.playYuYinSound('voice.ogg');
  await game.advance(12000);
  expect(heard).toEqual(times);
});

test('only the next voice calls off the wait for a voice that was cut short', async () => {
  const game = await open({ 'a.mp3': 5000, 'b.mp3': 3000 });
  const { instance } = game.inside.BaseSoundPlay;
  const heard = released(game);
  instance.playYuYinSound('a.ogg');
  await game.advance(2000);
  // Cuts a off at 2 seconds and restarts the wait; b ends at 5 and clears it, so nothing more is
  // heard up to 11.
  instance.playYuYinSound('b.ogg');
  await game.advance(1000);
  expect(game.world.sounding).toEqual(['b.mp3']);
  await game.advance(8000);
  expect(heard).toEqual([5]);
  instance.playYuYinSound('missing.ogg');
  // The tone replaces the voice but leaves its wait running: asked for at 11, it runs out at 19,
  // when the 1-second tone is long over.
  instance.playYuQISound('tone.ogg');
  await game.advance(9000);
  expect(heard).toEqual([5, 19]);
});

test('music fades before the next track starts, and the one asked for last wins', async () => {
  const game = await open();
  const { instance } = game.inside.BaseSoundPlay;
  const play = async (track: string, ms: number): Promise<string[]> => {
    instance.playMusic(`${track}.mp3`);
    await game.advance(ms);
    return game.world.sounding;
  };
  expect(await play('a', 100)).toEqual(['a.mp3']);
  // The fade takes 1500 ms, so a still sounds after 1400. Asking for a again cancels the fade, and
  // b never starts.
  expect(await play('b', 1400)).toEqual(['a.mp3']);
  expect(await play('a', 3000)).toEqual(['a.mp3']);
  expect(game.world.heard).toEqual(['a.mp3']);
  await play('b', 500);
  // c arrives 500 ms into the fade from a to b and only replaces the remembered path; the fade
  // ends 1000 ms later and starts c.
  expect(await play('c', 1100)).toEqual(['c.mp3']);
  instance.playMusic('a.mp3');
  // Stopping in the middle of a fade must also forget the track that was due next.
  instance.clearAllSound();
  await game.advance(3000);
  expect(game.world.sounding).toEqual([]);
});

test('music that is asked for while the sound is off is there when it comes on', async () => {
  const game = await open();
  const { instance } = game.inside.BaseSoundPlay;
  const { sounds } = game.engine;
  game.storage.set('totalSoundVol', '0');
  instance.onShow();
  instance.playMusic('a.mp3');
  await game.advance(100);
  expect([sounds.musicVolume, sounds.effectVolume]).toEqual([0, 0]);
  game.engine.storage.set('totalSoundVol', '1');
  // Unmuting resumes the path that LoopingSound remembered while the volume was 0.
  instance.onShow();
  expect([sounds.musicVolume, sounds.effectVolume]).toEqual([1, 1]);
  expect(game.world.sounding).toEqual(['a.mp3']);
});

test('music steps back while somebody speaks, and stays there from one voice to the next', async () => {
  const game = await open({ 'a.mp3': 1000, 'b.mp3': 1000 });
  const { instance } = game.inside.BaseSoundPlay;
  const { sounds } = game.engine;
  instance.playYuYinSound('a.ogg');
  await game.advance(400);
  const behind = sounds.musicBehind;
  expect(behind).toBeLessThan(0.8);
  // Cuts in at 400 ms, before a has ended, so the music must not rise in between; b ends at 1400
  // ms, and then it returns to 1.
  instance.playYuYinSound('b.ogg');
  await game.advance(300);
  expect(sounds.musicBehind).toBe(behind);
  await game.advance(2000);
  expect(sounds.musicBehind).toBe(1);
});
