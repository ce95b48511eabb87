/** Sound through Web Audio, which browsers allow from the reader's first tap on. */
import type { PlayingSound, PlayOptions, Sound } from '../platform';
import { sounds } from '../sound';
import { fetchFile, jsonOf } from './files';

/** By the sound's bare name, where its loop begins and ends in seconds: files have a little silence at the ends. */
type Loops = Record<string, { start: number; end: number } | undefined>;

/** Up to this level sounds pass unchanged; above it they are pressed together, to 1 at most. */
const KNEE = 0.7;
/** The loudest sum that the curve covers. */
const LOUDEST = 3;
const STEPS = 4096;
/** How long a device may take until it sounds again, in ms. */
const WAKING = 1000;

let context: AudioContext | undefined;
let output: AudioNode | undefined;
let loops: Promise<Loops | undefined> | undefined;

function loudspeaker(): AudioContext {
  context ??= new AudioContext();
  return context;
}

/** Rounds off the sum of several loud sounds. Cut at full scale, it would crackle. */
function outputOf(audio: AudioContext): AudioNode {
  if (output) return output;
  const curve = Float32Array.from({ length: 2 * STEPS + 1 }, (_, i) => rounded((i / STEPS - 1) * LOUDEST));
  output = new GainNode(audio, { gain: 1 / LOUDEST });
  output.connect(new WaveShaperNode(audio, { curve })).connect(audio.destination);
  return output;
}

export function rounded(sample: number): number {
  const over = Math.abs(sample) - KNEE;
  if (over <= 0) return sample;
  return Math.sign(sample) * (KNEE + (1 - KNEE) * Math.tanh(over / (1 - KNEE)));
}

/** Without Web Audio the game is silent. */
const isMute = (): boolean => globalThis.AudioContext === undefined;

const wake = (): void => {
  if (!document.hidden && !isMute()) void loudspeaker().resume();
  sounds.unlock();
};

export async function loadSound(path: string): Promise<Sound | undefined> {
  if (isMute()) return undefined;
  // Kept as it comes, because decoded it is ten times as large and a chapter has hundreds of voices.
  const file = await fetchFile(path, found => found);
  return file && { play: options => play(path, file, options) };
}

function play(path: string, file: ArrayBuffer, { volume, loop, ended }: PlayOptions): PlayingSound {
  const audio = loudspeaker();
  const gain = new GainNode(audio, { gain: volume });
  gain.connect(outputOf(audio));
  let source: AudioBufferSourceNode | undefined;
  let isStopped = false;
  const end = (): void => {
    gain.disconnect();
    if (!isStopped) ended();
    isStopped = true;
  };
  /**
   * After a phone call the sound can stand still under the open page. Then it ends as if it had been heard. Whoever
   * comes back to the page hears the rest of it, once the device has woken.
   */
  const watch = (ms: number, stoodStill = false): void => {
    setTimeout(() => {
      if (isStopped) return;
      if (document.hidden || audio.state === 'running') watch(ms);
      else if (stoodStill) end();
      else watch(WAKING, true);
    }, ms);
  };
  const start = async (): Promise<void> => {
    const [buffer, points] = await Promise.all([audio.decodeAudioData(file.slice(0)), loop && loopOf(path)]);
    if (isStopped) return;
    source = new AudioBufferSourceNode(audio, { buffer, loop });
    if (points) Object.assign(source, { loopStart: points.start, loopEnd: points.end });
    source.onended = end;
    source.connect(gain);
    source.start();
    if (!loop) watch(buffer.duration * 1000);
  };
  start().catch(error => {
    console.warn(`Not a sound: ${path}`, error);
    ended();
  });
  return {
    get volume() {
      return gain.gain.value;
    },
    set volume(value) {
      // In steps of a frame a fade would be heard as a buzz.
      gain.gain.setTargetAtTime(value, audio.currentTime, 0.015);
    },
    stop() {
      isStopped = true;
      source?.stop();
    },
  };
}

async function loopOf(path: string): Promise<Loops[string]> {
  loops ??= fetchFile('res/music/loops.json', file => jsonOf(file) as Loops);
  const found = await loops;
  // The network may be back when the next music starts.
  if (!found) loops = undefined;
  return found?.[path.replace(/^.*\/|\.\w+$/g, '')];
}

/** Called once, when the page opens. */
export function listenForFirstTap(): void {
  // Before the canvas hears the tap, so that what the tap asks for is already heard.
  for (const name of ['pointerup', 'keydown']) window.addEventListener(name, wake, { capture: true });
  document.addEventListener('visibilitychange', () => {
    void (document.hidden ? context?.suspend() : context?.resume());
  });
}
