/** A room: eight delays that feed each other, as soft or as long as the place is. */
import { Filter } from './filter';
import { mix, type Pcm, RATE, silence } from './pcm';

export interface Room {
  /** Share of the room in the sound. */
  wet: number;
  /** Time until the echo is gone. */
  last: number;
  /** 1 is a living room, 3 a hall. */
  size: number;
  /** How much of the treble the walls swallow, 0 to 1. */
  soft: number;
}

export const rooms = {
  bedroom: { wet: 0.12, last: 0.35, size: 0.6, soft: 0.55 },
  corridor: { wet: 0.22, last: 0.9, size: 1.2, soft: 0.45 },
  hall: { wet: 0.28, last: 1.6, size: 2, soft: 0.5 },
  arena: { wet: 0.35, last: 2.4, size: 3, soft: 0.55 },
  dream: { wet: 0.45, last: 2.2, size: 2.2, soft: 0.3 },
} satisfies Record<string, Room>;

const DELAYS = [0.0113, 0.0139, 0.0161, 0.0187, 0.0211, 0.0233, 0.0263, 0.0293];

/** Only the echo of `sound`, always in stereo, and without the bass, which would drone. */
export function echo(sound: Pcm, room: Room): Pcm {
  const [left, right] = [sound[0], sound[1] ?? sound[0]];
  const lines = DELAYS.map(delay => new Float32Array(Math.round(delay * room.size * 1.7 * RATE)));
  const fall = lines.map(line => 10 ** ((-3 * line.length) / (room.last * RATE)));
  const places = lines.map(() => 0);
  const damped = lines.map(() => 0);
  const out = silence(left.length / RATE, 2);
  const wait = Math.round(0.008 * room.size * RATE);
  const [thinLeft, thinRight] = [new Filter('high', 220), new Filter('high', 220)];
  for (let i = 0; i < left.length; i++) {
    const inLeft = thinLeft.run(i < wait ? 0 : left[i - wait]);
    const inRight = thinRight.run(i < wait ? 0 : right[i - wait]);
    let sum = 0;
    for (let n = 0; n < 8; n++) {
      const heard = lines[n][places[n]];
      damped[n] = heard + (damped[n] - heard) * room.soft;
      sum += damped[n];
    }
    sum /= 4;
    let wetLeft = 0;
    let wetRight = 0;
    for (let n = 0; n < 8; n++) {
      const line = lines[n];
      if (n % 2 === 0) wetLeft += n % 4 === 0 ? damped[n] : -damped[n];
      else wetRight += n % 4 === 1 ? damped[n] : -damped[n];
      line[places[n]] = (damped[n] - sum) * fall[n] + (n % 2 === 0 ? inLeft : inRight);
      places[n] = places[n] + 1 === line.length ? 0 : places[n] + 1;
    }
    out[0][i] = wetLeft * 0.5;
    out[1][i] = wetRight * 0.5;
  }
  return out;
}

/** Puts the sound into the room; it has to bring the time that the echo needs. */
export function inRoom(sound: Pcm, room: Room): Pcm {
  const wet = echo(sound, room);
  return sound.map((channel, side) => {
    const whole = channel.map(sample => sample * (1 - room.wet / 2));
    mix(whole, wet[side], 0, room.wet);
    return whole;
  });
}
