/** Sounds without words: a hum, a laugh, a sigh, in the voice that the file's name describes. */
import type { Curve } from '../kit/curve';
import type { Effect, Part } from '../kit/effect';
import { around, randomFor } from '../kit/random';

interface Sound {
  mouth: string;
  last: number;
  /** Against the speaker's own pitch. */
  hz: readonly number[];
  volume?: Curve;
  breath?: Curve;
  at?: number;
}

/** A row of short bursts, each a little lower than the one before: every laugh is one. */
const laugh = (times: number, every: number, mouth: string, from: number, breath: Curve): Sound[] =>
  Array.from({ length: times }, (_, n) => ({
    mouth,
    last: every * 0.72,
    at: n * every * (1 + n * 0.03),
    hz: [from * 0.96 ** n, from * 0.96 ** n * 1.06, from * 0.96 ** n * 0.9],
    volume: [0, 1 - n * 0.11, 0.6 - n * 0.06, 0],
    breath,
  }));

const soft = [0, 0.8, 1, 0.8, 0.4, 0];
const struck = [0, 1, 0.8, 0.5, 0.2, 0];

const moods: Record<string, readonly Sound[]> = {
  a_astonished: [
    { mouth: 'ea', last: 0.4, hz: [1.15, 1.6, 1.45, 1.2], volume: struck, breath: [0.5, 0.15, 0.3] },
  ],
  a_uncertain: [{ mouth: 'aa', last: 0.46, hz: [1, 0.95, 1.08, 1.4], volume: soft, breath: 0.2 }],
  wa_surprised: [
    { mouth: 'uaaa', last: 0.62, hz: [0.95, 1.5, 1.4, 1.15], volume: soft, breath: [0.15, 0.2, 0.4] },
  ],
  awkward_long: [
    { mouth: 'ee', last: 0.5, hz: [1, 0.97, 0.95], volume: soft, breath: 0.25 },
    { mouth: 'em', last: 0.55, at: 0.62, hz: [0.95, 0.9, 0.86], volume: soft, breath: 0.3 },
  ],
  awkward_short: [{ mouth: 'em', last: 0.42, hz: [1.04, 0.98, 0.9], volume: soft, breath: 0.25 }],
  en_long: [{ mouth: 'emmm', last: 0.85, hz: [1.02, 0.97, 0.9, 0.86], volume: soft, breath: 0.15 }],
  en_short: [{ mouth: 'em', last: 0.32, hz: [1.1, 0.95, 0.86], volume: struck, breath: 0.15 }],
  en_uncertain: [{ mouth: 'emm', last: 0.5, hz: [0.95, 0.92, 1.05, 1.38], volume: soft, breath: 0.15 }],
  hengji_awkward: [
    { mouth: 'mem', last: 0.3, hz: [1.1, 1.3, 1.15], volume: soft, breath: 0.25 },
    { mouth: 'mem', last: 0.45, at: 0.33, hz: [1.15, 1.25, 0.95], volume: soft, breath: 0.3 },
  ],
  laugh_small: laugh(4, 0.17, 'e', 1.18, [0.75, 0.3, 0.7]),
  laugh_big: laugh(7, 0.19, 'a', 1.45, [0.6, 0.15, 0.5]),
  sneer: [
    { mouth: 'm', last: 0.16, hz: [1, 0.9], volume: struck, breath: 0.9 },
    { mouth: 'ee', last: 0.24, at: 0.15, hz: [1.08, 0.95, 0.85], volume: struck, breath: [0.7, 0.3, 0.6] },
  ],
  unhappy: [
    { mouth: 'e', last: 0.1, hz: [1, 1], volume: [0, 0.6, 0.3], breath: 0.95 },
    { mouth: 'emm', last: 0.42, at: 0.07, hz: [1.18, 1, 0.82], volume: struck, breath: 0.2 },
  ],
  lose: [
    {
      mouth: 'aae',
      last: 0.95,
      hz: [1.05, 0.95, 0.8, 0.72],
      volume: [0, 1, 0.8, 0.5, 0.2, 0],
      breath: [0.35, 0.6, 0.95],
    },
  ],
  death: [{ mouth: 'aeeu', last: 1.05, hz: [1.45, 1.2, 0.9, 0.7], volume: struck, breath: [0.25, 0.4, 0.9] }],
};

/** Young, grown and middle-aged voices; a letter tells three of each apart. */
const ages: Record<string, { male: number; female: number }> = {
  qing: { male: 142, female: 262 },
  cheng: { male: 120, female: 226 },
  zhong: { male: 106, female: 198 },
};
const letters: Record<string, number> = { A: 1.07, B: 1, C: 0.93 };

/** `voice_laugh_small_qingA_male_04`: mood, age and letter, gender, take. */
export function moodOf(name: string): Effect | undefined {
  const match = /^voice_(\w+)_(qing|cheng|zhong)([ABC])_(male|female)_\d+$/.exec(name);
  const sounds = match && moods[match[1]];
  if (!sounds) return undefined;
  const [, , age, letter, gender] = match;
  // Every take is somebody's next try at the same sound.
  const random = randomFor(name);
  const pitch = ages[age][gender as 'male' | 'female'] * letters[letter] * around(random, 0.04);
  const pace = around(random, 0.1);
  const head = (gender === 'female' ? 1.17 : 1) * letters[letter] ** 0.4;
  return {
    parts: sounds.map(
      (sound): Part => ({
        ...sound,
        last: sound.last * pace,
        at: (sound.at ?? 0) * pace,
        hz: sound.hz.map(share => share * pitch * around(random, 0.03)),
        head,
      }),
    ),
    room: 'bedroom',
    level: 1,
  };
}
