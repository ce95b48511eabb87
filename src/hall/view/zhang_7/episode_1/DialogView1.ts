import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, pan } from '#game/common/kit/beats';
import { dim, folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter7, pack1, sound } from '../chapter7';

const near = folder(pack1('upClose'), '.png');
const unseen = folder(pack1('unseen'), '.png');

/** The new training room: a hero who is barred, a hand that comes late, and a telephone that has been forgotten. */
export class DialogView1 extends dialogView(
  image('grins', { x: 180, y: 300, skin: near('grins') }),
  image('scolds', { x: 60, y: 340, skin: unseen('scolds') }),
  image('comes', { x: 380, y: 200, skin: unseen('comes') }),
  image('arrives', { y: 330, skin: near('arrives') }),
  image('points', { y: 330, skin: near('points') }),
  image('notice', { x: 145, y: 260, skin: near('notice') }),
  dim(
    'phone',
    image({ x: 25, y: 220, skin: pack1('shouji1.png') }),
    image('lit', { x: 25, y: 220, skin: pack1('shouji2.png') }),
  ),
  animation('glows', {
    lit: {
      alpha: [
        [0, 0],
        [10, 1],
        [50, 1],
        [60, 0],
      ],
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter7,
    back: wide(pack1('screen7')),
    pansSteadily: true,
    visits: [
      {
        entry: 100,
        exits: { 199: 200 },
        opens: { title: true, caption: '09:13  V.O.R.X训练室', from: 0, panTo: -1950 },
      },
      { entry: 300, exits: { 399: 400 }, opens: { caption: '17:36  V.O.R.X训练室', from: 0, panTo: -800 } },
      { entry: 430, exits: { 469: 470 }, opens: { caption: '20:47  V.O.R.X训练室', from: 0, panTo: -1442 } },
    ],
    during: [
      { from: 100, to: 199, music: 1, x: -1950 },
      { from: 107, drawn: unseen('untilMorning') },
      { from: 107, line: 1, drawn: near('banned') },
      { from: 108, to: 111, drawn: near('banned') },
      { from: 110, to: 111, shows: ['grins'] },
      { from: 117, shows: ['grins'] },
      { from: 112, to: 199, x: -800 },
      { from: 112, line: 1, shows: ['notice'] },
      { from: 116, table: 'training' },
      { from: 117, drawn: near('banned') },
      { from: 300, to: 399, music: 1, x: -800 },
      { from: 311, before: 361, x: -1950 },
      { from: 312, to: 323, drawn: unseen('atHerEar'), withLira: true },
      ...[313, 316, 319, 323].map(from => ({ from, shows: ['scolds'] as const })),
      // What the others see of it.
      ...[314, 317, 320, 321].map(from => ({ from, drawn: unseen('theOthers') })),
      { from: 324, to: 325, drawn: unseen('water') },
      { from: 325, line: 1, drawn: unseen('atHerEar'), withLira: true },
      { from: 326, to: 327, drawn: unseen('atHerEar'), withLira: true },
      { from: 327, shows: ['comes'] },
      { from: 328, to: 334, drawn: near('handless') },
      { from: 331, to: 332, shows: ['arrives'] },
      { from: 333, to: 334, shows: ['points'] },
      { from: 430, to: 469, music: 1, x: -1442 },
      { from: 431, to: 437, drawn: unseen('faceToFace') },
    ],
    beats: {
      112: pan(-800),
      311: pan(-1950),
      361: pan(-800),
      433: this.rings('next'),
      438: this.rings('tap'),
    },
  };

  private rings(ends: 'next' | 'tap') {
    return hotspot({
      shows: () => this.phone,
      plays: () => this.glows,
      loops: true,
      sound: sound(13),
      repeats: { every: 2500 },
      waits: 2000,
      ends,
    });
  }
}
