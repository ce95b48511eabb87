import { animation, box, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inTurn, moment, pan, pause } from '#game/common/kit/beats';
import { folder, panorama } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { blinks } from '#game/common/kit/tracks';
import { chapter11, pack5, playSound } from '../../../chapter11';

const SWITCH = -1400;
const WINDOW = 0;
const CLICK = 6;
/** On the picture of the house across the courtyard. */
const HIS_WINDOW = { x: 165, y: 310 };

const near = folder(pack5('hd/window'), '.png');

/** Her bedroom in the dark, a window that blinks, one key, and a lamp that has lost its countenance. */
export class DialogView18 extends dialogView(
  box('opposite', {}, image('out', { x: 284, y: 452, visible: false, skin: pack5('hd/out.png') })),
  panorama('light', pack5('screen4_lit'), { x: SWITCH }),
  image('across', { skin: pack5('hd/across.png') }),
  image('calls', { ...HIS_WINDOW, skin: pack5('hd/calls.png') }),
  image('stays', { ...HIS_WINDOW, skin: pack5('hd/stays.png') }),
  box(
    'startled',
    {},
    image({ ...HIS_WINDOW, skin: pack5('hd/startled.png') }),
    image('gone', { visible: false, skin: pack5('hd/across_out.png') }),
  ),
  image('leans', { skin: near('leans') }),
  image('happy', { x: 220, y: 340, skin: near('happy') }),
  image('supper', { x: 110, y: 1150, skin: near('supper') }),
  image('eats', { x: 50, y: 640, skin: near('eats') }),
  animation('saysGoodNight', { out: { visible: blinks([12, 19], [30, 37]) } }),
  animation('answers', { light: { visible: blinks([6, 12], [23]) } }),
  animation('stumbles', {
    gone: { visible: blinks([4, 6], [9, 10], [14, 20], [22, 23], [26, 28], [31, 32], [35, 43], [45, 46]) },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen4_dark')),
    visits: [{ entry: 810, exits: { 849: 850 }, opens: { caption: '22:46 Lira卧室' }, end: '第十一章 完' }],
    during: [
      { from: 810, to: 850, music: 24, x: SWITCH },
      { from: 813, before: 815, x: WINDOW, shows: ['opposite'] },
      { from: 817, before: 818, shows: ['light'] },
      { from: 818, before: 820, shows: ['across', 'startled'] },
      { from: 820, before: 833, shows: ['across', 'calls'] },
      { from: 833, to: 850, shows: ['across'] },
      { from: 833, before: 840, drawn: 'leans' },
      { from: 836, before: 840, shows: ['happy'] },
      { from: 837, before: 840, shows: ['eats'] },
      { from: 837, shows: ['supper'] },
      { from: 840, to: 850, shows: ['across', 'stays'] },
    ],
    beats: {
      813: inTurn(
        pan(WINDOW),
        moment(() => this.saysGoodNight.play()),
      ),
      815: pan(SWITCH),
      817: pause(
        1400,
        () => {
          this.answers.play();
          playSound(CLICK);
        },
        { ends: 'row' },
      ),
      819: moment(() => this.stumbles.play()),
    },
    card: { id: 27, role: 5, at: 832, leadsTo: 'wait' },
  };
}
