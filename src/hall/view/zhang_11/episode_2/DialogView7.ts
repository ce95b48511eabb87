import { animation, component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot } from '#game/common/kit/beats';
import { centred, dim, folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { hides, shows } from '#game/common/kit/tracks';
import { FiingerAnimUI } from '#game/common/ui/FiingerAnimUI';
import { chapter11, pack1, pack2, sound } from '../chapter11';

const day = folder(pack2('day'), '.png');

/** The training room of the camp, yesterday and today: an envelope, and the card in it. */
export class DialogView7 extends dialogView(
  image('veil', { skin: pack1('baisebg.png') }),
  image('door', { skin: day('door') }),
  image('smiles', { x: 120, y: 420, skin: day('smiles') }),
  dim(
    'letter',
    image('closed', { x: 60, y: 497, skin: pack2('wu_xin2.png') }),
    image(
      'opened',
      { x: 66, y: 223, skin: pack2('wu_xin1.png'), visible: false },
      image('pass', { x: 275, y: 340, ...centred, skin: pack2('wu_xin3.png') }),
    ),
  ),
  component('hint', FiingerAnimUI, { x: 310, y: 640 }),
  animation('opens', {
    closed: { visible: hides(5) },
    opened: { visible: shows(5) },
    pass: { visible: shows(10) },
  }),
  animation('isTaken', {
    pass: {
      x: [
        [0, 275],
        [5, 400],
        [10, 559],
      ],
      y: [
        [0, 340],
        [5, 66],
        [10, 1460],
      ],
      scale: [
        [0, 1],
        [5, 0.5],
        [10, 0.2],
      ],
      visible: hides(11),
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack2('screen1')),
    visits: [
      { entry: 300, exits: { 329: 330 } },
      {
        entry: 350,
        exits: { 380: 380 },
        opens: { caption: '14:02 青训训练室', from: -1500, panTo: 0, ms: 3000 },
      },
    ],
    during: [
      { from: 300, to: 329, music: 2, ambience: 13, x: -1500, shows: ['veil'] },
      { from: 303, shows: ['letter'] },
      { from: 304, shows: ['hint'] },
      { from: 305, shows: ['letter'] },
      { from: 306, shows: ['hint'] },
      { from: 350, to: 380, music: 1 },
      { from: 351, to: 352, drawn: 'door', withLira: true },
      { from: 352, shows: ['smiles'] },
      { from: 360, shows: ['hint'] },
    ],
    beats: {
      304: hotspot({ shows: () => this.letter, keepsButtons: true }),
      306: this.reads(),
      360: this.reads({ tapSound: sound(10), tapped: () => this.isTaken.play(), lasts: 1200 }),
    },
    card: { id: 21, role: 4, at: 365, leadsTo: 380 },
  };

  private reads(tap: Partial<Parameters<typeof hotspot>[0]> = {}) {
    return hotspot({
      shows: () => this.letter,
      plays: () => this.opens,
      sound: sound(9),
      waits: 1000,
      ...tap,
      keepsButtons: true,
    });
  }
}
