/** Every track by the name of its file. */
import { everyday, street, title, trial } from './everyday';
import { loss, love, tender, unrest } from './feelings';
import { match, nightCity, tension } from './night';
import type { Track } from './track';

/**
 * The type takes any string as a key, so a misspelt name still compiles. The numbers 05 and 10
 * have no entry here.
 */
export const tracks: Record<string, Track> = {
  music_zhujiemian: title,
  music_01: everyday,
  music_02: street,
  music_03: trial,
  music_04: tender,
  music_06: loss,
  music_07: nightCity,
  music_08: match,
  music_09: unrest,
  music_11: love,
  music_12: tension,
};
