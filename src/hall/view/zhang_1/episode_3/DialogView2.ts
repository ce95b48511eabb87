import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import { tremble } from '#game/common/kit/box';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter1, sound } from '../chapter1';
import { ResGroupsConfigs1 } from '../files';
import { pack } from './pages';

const page = <const Name extends string>(name: Name) => image(name, { x: 50, y: 276, skin: pack(name) });

/** She wants him to go home. He goes, and she leaves the screen on. */
export class DialogView2 extends dialogView(
  image('lira', { skin: pack('lirabg') }),
  // What her screen shows after the hero's page.
  page('results'),
  page('stillWet'),
  page('match'),
  page('blaze'),
  page('won'),
  page('leaving'),
  page('busy'),
) {
  override readonly scene: Scene<this> = {
    ...chapter1,
    box: {
      blackSteps: [38],
      // She searches, he is torn away, she starts a match and presses Q, and pretends to be busy.
      cues: {
        24: { 0: sound(19) },
        35: { 0: sound(28) },
        47: { 0: sound(22), 1: sound(31) },
        63: { 1: sound(21) },
      },
      entrances: {
        61: tremble({ sound: sound(29), blur: [7, 3] }),
      },
    },
    back: wide('pack/big/screen4'),
    // Its first row shows as soon as the comic has faded.
    visits: [{ entry: 159, exits: { 73: 73 } }],
    during: [
      { from: 18, to: 60, music: 43, x: -1500 },
      { from: 24, to: 25, shows: ['lira'] },
      { from: 24, to: 25, shows: ['results'] },
      // The crack fetches him, piece by piece.
      { from: 32, drawn: pack('corner') },
      { from: 33, to: 34, drawn: pack('hand') },
      { from: 34, line: 1, drawn: pack('torn') },
      { from: 35, drawn: pack('nobody') },
      { from: 38, to: 60, shows: ['lira'] },
      { from: 38, to: 43, shows: ['results'] },
      { from: 44, to: 47, shows: ['stillWet'] },
      { from: 47, line: 1, shows: ['match'] },
      { from: 48, to: 52, shows: ['match'] },
      { from: 53, shows: ['blaze'] },
      { from: 100, to: 56, shows: ['won'] },
      { from: 57, to: 60, shows: ['leaving'] },
      { from: 61, to: 73, music: 42, x: -1500 },
      // First one sees that she types, and only then what.
      { from: 65, shows: ['lira', 'leaving'] },
      { from: 65, line: 1, shows: ['busy'] },
      { from: 70, line: 1, drawn: pack('relative') },
      { from: 71, drawn: pack('relative') },
    ],
    choices: { 38: choice(answer('有点失望', 40, 'varen'), answer('松了一口气', 42)) },
    jumps: { 36: 37, 41: 43 },
    beats: { 100: wipeTo(undefined, 'next') },
    frees: { 18: ResGroupsConfigs1.clearTiaoMan3 },
  };
}
