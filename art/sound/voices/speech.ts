/** Speaks a line in somebody's voice. */
import openReader, { type Reader, type Worker } from '@echogarden/espeak-ng-emscripten';
import { Filter } from '../kit/filter';
import { amplify, loudness } from '../kit/level';
import { type Pcm, RATE, softenEnds } from '../kit/pcm';
import { type Random, randomFor } from '../kit/random';
import { inRoom } from '../kit/room';
import type { Speaker } from './cast';
import { humanise, READER_RATE } from './melody';
import { AFTER, BEFORE, type Phrase, spelt } from './phrases';

const LEVEL = -22;

let reader: Promise<{ module: Reader; worker: Worker }> | undefined;
const known = new Map<Speaker, string>();

async function open(): Promise<{ module: Reader; worker: Worker }> {
  const module = await openReader();
  return { module, worker: new module.eSpeakNGWorker() };
}

/** A throat of the speaker's own; the fifth source of sound is the one nearest to a human voice. */
function voiceOf(speaker: Speaker, module: Reader): string {
  const old = known.get(speaker);
  if (old) return old;
  const name = `cast${known.size}`;
  const size = Math.round(100 * speaker.head);
  const formants = [1, 2, 3, 4, 5].map(n => `formant ${n} ${size} 100 ${n < 3 ? 115 : 130}`);
  module.FS.writeFile(
    `/usr/share/espeak-ng-data/voices/!v/${name}`,
    [
      'language variant',
      `name ${name}`,
      'klatt 5',
      `pitch ${speaker.pitch.join(' ')}`,
      'flutter 5',
      ...formants,
    ].join('\n'),
  );
  known.set(speaker, `cmn+${name}`);
  return `cmn+${name}`;
}

export async function speak(phrases: readonly Phrase[], speaker: Speaker, name: string): Promise<Pcm> {
  reader ??= open();
  const { module, worker } = await reader;
  const random = randomFor(name);
  worker.set_voice(voiceOf(speaker, module), '');
  worker.set_volume(55);
  const parts: Float32Array[] = [new Float32Array(BEFORE * RATE)];
  phrases.forEach((phrase, n) => {
    const last = n === phrases.length - 1;
    if (phrase.text) parts.push(say(phrase, n / phrases.length, speaker, worker, random));
    const pause = last ? AFTER : phrase.pause * speaker.pause * (0.85 + random() * 0.3);
    parts.push(new Float32Array(Math.round(pause * RATE)));
  });
  const dry = new Float32Array(parts.reduce((sum, part) => sum + part.length, 0));
  let at = 0;
  for (const part of parts) {
    dry.set(part, at);
    at += part.length;
  }
  warm(dry, speaker, random);
  const sound = inRoom([dry], speaker.room);
  return softenEnds(amplify(sound, LEVEL - loudness(sound).whole), 0.02, 0.1);
}

/** One breath. Voices sink towards the end of a line, and short phrases take their time. */
function say(phrase: Phrase, place: number, speaker: Speaker, worker: Worker, random: Random): Float32Array {
  const length = [...phrase.text].length;
  const slow = speaker.pace * (length < 4 ? 1.08 : 1) * (0.97 + random() * 0.06);
  const loud = phrase.mark === '！' ? 8 : phrase.mark === '？' ? 5 : 0;
  worker.set_rate(Math.round(182 / slow));
  worker.set_pitch(Math.round(54 - 8 * place + loud + (random() - 0.5) * 5));
  worker.set_range(Math.round(speaker.range + loud));
  const pieces: Int16Array[] = [];
  worker.synthesize(spelt(phrase.text) + (phrase.mark === '？' ? '？' : '。'), piece => {
    if (piece.length > 0) pieces.push(piece);
    return false;
  });
  const raw = new Float32Array(pieces.reduce((sum, piece) => sum + piece.length, 0));
  let at = 0;
  for (const piece of pieces) for (const sample of piece) raw[at++] = sample / 32768;
  const spoken = humanise(trim(raw), sinkingOf(phrase), random);
  return softenEnds([doubled(spoken)], 0.004, 0.06)[0];
}

/** How far the voice falls at the end: it rises if the answer is yes or no, and stays up if more is to come. */
function sinkingOf({ text, mark }: Phrase): number {
  if (mark === '？') return /谁|什么|哪|怎|几|多/.test(text) ? -0.04 : -0.17;
  return mark === '，' || mark === '、' ? -0.02 : 0.06;
}

function trim(raw: Float32Array): Float32Array {
  const loud = (sample: number): boolean => Math.abs(sample) > 0.006;
  const end = raw.findLastIndex(loud);
  return raw.subarray(Math.max(0, raw.findIndex(loud) - 60), end + 200);
}

/** The reader delivers half as many samples as everything else here has. */
function doubled(raw: Float32Array): Float32Array {
  const out = new Float32Array(Math.floor((raw.length - 1) * (RATE / READER_RATE)));
  for (let i = 0; i < out.length; i++) {
    const whole = i >> 1;
    out[i] = i % 2 === 0 ? raw[whole] : (raw[whole] + raw[whole + 1]) / 2;
  }
  return out;
}

/** Chest, mouth and edge of the voice, air around the tone, and no hiss above it. */
function warm(sound: Float32Array, speaker: Speaker, random: Random): void {
  const [chest, mouth, edge] = speaker.colour.map(decibels => 10 ** (decibels / 20) - 1);
  const bands = [new Filter('band', 170, 0.7), new Filter('band', 900, 1), new Filter('band', 3000, 0.9)];
  const air = new Filter('band', 2600, 0.6);
  const [floor, roof] = [new Filter('high', 75), new Filter('low', 7600)];
  let level = 0;
  for (let i = 0; i < sound.length; i++) {
    const sample = sound[i];
    level += (Math.abs(sample) - level) * 0.002;
    const coloured =
      sample + bands[0].run(sample) * chest + bands[1].run(sample) * mouth + bands[2].run(sample) * edge;
    const breath = air.run(random() * 2 - 1) * level * speaker.breath;
    sound[i] = roof.run(floor.run(coloured + breath));
  }
}
