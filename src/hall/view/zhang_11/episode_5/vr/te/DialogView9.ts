import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { standsIn } from '#game/common/dialogue/DialogStage';
import { pause } from '#game/common/kit/beats';
import { Effect } from '#game/common/kit/props/Effect';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, hearing, pack5, playSound } from '../../../chapter11';

/** The bureau: the word, what it costs, and what was signed when she had gone. */
export class DialogView9 extends dialogView(
  image('memory', { skin: pack5('screen10.png') }),
  image('form', { skin: hearing('form') }),
  image('awaited', { skin: hearing('awaited') }),
  image('last', { x: 440, y: 350, skin: pack5('vr/second/last.png') }),
  image('gone', { skin: hearing('goneAwaited') }),
  standsIn(component('fire', Effect, { y: 275 }, 'fire_disappear')),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen2')),
    visits: [
      { entry: 500, exits: { 529: 530 }, opens: { caption: '11:46 游戏监管局', from: 0, panTo: -1000 } },
      { entry: 550, exits: { 579: 580 }, opens: { pause: 0 } },
      { entry: 620, exits: { 639: 640 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 500, to: 529, music: 23, x: -1000 },
      { from: 501, to: 519, table: 'desk' },
      { from: 508, drawn: 'form' },
      { from: 510, drawn: 'awaited' },
      { from: 550, to: 579, music: 23, x: -1000 },
      { from: 551, to: 563, table: 'desk' },
      { from: 552, drawn: pack5('vr/second/tin.png') },
      { from: 552, line: 1, shows: ['last'] },
      { from: 560, shows: ['fire'] },
      { from: 561, to: 562, drawn: 'gone' },
      { from: 620, to: 639, music: 23, x: -1000, shows: ['memory'] },
    ],
    beats: { 560: pause(2300, () => playSound(26), { hidesButtons: true }) },
  };
}
