import openReader from '@echogarden/espeak-ng-emscripten';
import { describe, expect, it } from 'vitest';
import { allPaths } from '../paths';
import { effects } from './effects';
import { hear } from './hearing';
import { loopOf, makeSound, soundLength } from './index';
import { drawEffect } from './kit/effect';
import { loudness } from './kit/level';
import { type Pcm, RATE } from './kit/pcm';
import { lineOf } from './lines';
import { tracks } from './music';
import { playTrack } from './music/track';
import { speakerOf } from './voices/cast';
import { moodOf } from './voices/moods';
import { phrasesOf, phrasesSeconds, spelt } from './voices/phrases';
import { speak } from './voices/speech';

const effect = (name: string): Pcm => drawEffect(name, effects[name]);
const says = (who: string, line: string): Promise<Pcm> => {
  const speaker = speakerOf(`res/yuyin/${who}/clip.mp3`);
  if (!speaker) throw new Error(`Nobody speaks for ${who}`);
  return speak(phrasesOf(line), speaker, line);
};

describe('a sound', () => {
  it.each<[string, number, number, () => Pcm | Promise<Pcm>]>([
    ['a click', -40, -24, () => effect('audio_mouseclick')],
    ['thunder', -26, -18, () => effect('audio_thunder_01')],
    ['rain in the city', -40, -34, () => effect('audio_amb_city')],
    [
      'a laugh',
      -26,
      -18,
      () => drawEffect('laugh', moodOf('voice_laugh_big_qingB_male_03') ?? { parts: [] }),
    ],
    ['the music at home', -32, -20, () => playTrack('music_01', tracks.music_01)],
    ['Varen', -24, -15, () => says('vr', '你的窗帘先动手的。')],
    ['Kexa', -24, -15, () => says('kx', '稳了！我宣布稳了！……谁关的灯？')],
  ])('is as loud as its kind, clips nowhere and begins and ends softly: %s', async (_, from, to, draw) => {
    const sound = await draw();
    const { peak, moment } = loudness(sound);
    expect(moment).toBeGreaterThan(from);
    expect(moment).toBeLessThan(to);
    expect(peak).toBeLessThan(-3);
    for (const channel of sound) {
      expect(Math.abs(channel[0])).toBeLessThan(0.001);
      expect(Math.abs(channel[channel.length - 1])).toBeLessThan(0.001);
    }
  });

  it.each(['music_09', 'audio_amb_mall'])('goes round without a seam: %s', name => {
    const [channel] = tracks[name] ? playTrack(name, tracks[name]) : effect(name);
    const loop = loopOf(`res/${name}.mp3`) ?? { start: 0, end: 0 };
    const [start, end] = [Math.round(loop.start * RATE), Math.round(loop.end * RATE)];
    // Decoders put up to 50 ms of silence in front, so the sides have to agree for a while.
    for (let i = -2000; i < 2500; i += 7) expect(channel[end + i]).toBeCloseTo(channel[start + i], 2);
  });

  it.each([
    '你睡。灯我看着。',
    '我没有迷路。是你的城市站错了地方。',
    '手给我。……量脉搏而已。一百一。你刚才跑了？',
  ])('takes about as long as foretold: %s', async line => {
    const speaker = speakerOf('res/yuyin/hd/clip.mp3');
    const real = (await says('hd', line))[0].length / RATE;
    expect(speaker && phrasesSeconds(phrasesOf(line), speaker) / real).toBeCloseTo(1, 0.7);
  });

  it.each([
    ['（广播）请进来。', '请进来'],
    ['那儿子呢？', '那儿子呢'],
    ['女儿在这儿玩儿。', '女儿在这里玩'],
  ])('leaves out what is not said, and what the reader would say in English: %s', (line, spoken) => {
    expect(phrasesOf(line).map(({ text }) => text)).toEqual([spoken]);
  });

  it.each(['res/audio/common/audio_phone.ogg', 'res/yuyin/chapter1/voice_death_chengC_male_01.mp3'])(
    'is an MP3 of the length that the headless game is told: %s',
    async path => {
      const file = (await makeSound(path)) ?? new Uint8Array();
      expect(mp3Seconds(file) * 1000).toBeCloseTo(soundLength(path) ?? 0, -2.3);
    },
  );

  it('is a voice that one knows again: three semitones lie between any two speakers', async () => {
    const line = '在我们那里，烧了东西，要留下来还。';
    const heard = await Promise.all(
      ['trq', 'hd', 'vr', 'kx'].map(async who => hear(await says(who, line), 14)),
    );
    const steps = heard.slice(1).map(({ pitch }, n) => 12 * Math.log2(pitch / heard[n].pitch));
    expect(Math.min(...steps)).toBeGreaterThan(3);
  });

  it('says every line in Chinese', async () => {
    const reader = await openReader();
    const worker = new reader.eSpeakNGWorker();
    worker.set_voice('cmn', '');
    // As fast as it can: nobody listens.
    worker.set_rate(450);
    const isForeign = (text: string): boolean => {
      let found = false;
      worker.synthesize(spelt(text), (_, events) => {
        found ||= events.some(({ id }) => id === '(en)');
        return found;
      });
      return found;
    };
    const lines = new Set(allPaths().flatMap(path => lineOf(path) ?? []));
    expect(lines.size).toBeGreaterThan(100);
    expect([...lines].filter(line => phrasesOf(line).some(({ text }) => isForeign(text)))).toEqual([]);
  });

  it('exists for every path of the game', () => {
    const silent = allPaths().filter(path => path.endsWith('.mp3') && soundLength(path) === undefined);
    expect(silent).toEqual([]);
  });

  it('is nothing for a path that nobody knows', async () => {
    expect(await makeSound('res/audio/common/audio_no_such_thing.mp3')).toBeUndefined();
  });
});

/** Walks from frame to frame, as a decoder does. */
function mp3Seconds(file: Uint8Array): number {
  const rates = { full: [44100, 48000, 32000], half: [22050, 24000, 16000] };
  const kilobits = {
    full: [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320],
    half: [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160],
  };
  let seconds = 0;
  for (let at = 0; at + 4 <= file.length; ) {
    if (file[at] !== 0xff || file[at + 1] < 0xe0) throw new Error(`No frame at byte ${at}`);
    const kind = file[at + 1] & 8 ? 'full' : 'half';
    const samples = kind === 'full' ? 1152 : 576;
    const rate = rates[kind][(file[at + 2] >> 2) & 3];
    const padding = (file[at + 2] >> 1) & 1;
    at += Math.floor((samples * 125 * kilobits[kind][file[at + 2] >> 4]) / rate) + padding;
    seconds += samples / rate;
  }
  return seconds;
}
