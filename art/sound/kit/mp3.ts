/** Packs samples as MP3, the one format that phones of every make play. */
import { createMp3Encoder } from 'wasm-media-encoders';
import { type Pcm, RATE } from './pcm';

let encoder: ReturnType<typeof createMp3Encoder> | undefined;

/** `quality` from 0, the best, to 9, the smallest. */
export async function toMp3(sound: Pcm, quality: number, rate: 22050 | 44100 = RATE): Promise<Uint8Array> {
  encoder ??= createMp3Encoder();
  const mp3 = await encoder;
  mp3.configure({
    channels: sound.length === 2 ? 2 : 1,
    sampleRate: RATE,
    vbrQuality: quality,
    outputSampleRate: rate,
  });
  const body = Uint8Array.from(mp3.encode(sound));
  const end = mp3.finalize();
  const file = new Uint8Array(body.length + end.length);
  file.set(body);
  file.set(end, body.length);
  return file;
}
