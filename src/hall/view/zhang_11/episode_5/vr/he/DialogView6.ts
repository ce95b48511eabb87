import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { standsIn } from '#game/common/dialogue/DialogStage';
import { pause } from '#game/common/kit/beats';
import { Effect } from '#game/common/kit/props/Effect';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, hearing, pack5, playSound } from '../../../chapter11';

/** The bureau: the correct answer. */
export class DialogView6 extends dialogView(
  image('form', { skin: hearing('form') }),
  image('player', { skin: hearing('player') }),
  image('gone', { skin: hearing('gone') }),
  standsIn(component('fire', Effect, { y: 275 }, 'fire_disappear57')),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen2')),
    visits: [
      { entry: 330, exits: { 339: 340 }, opens: { caption: '11:46 游戏监管局', from: 0, panTo: -1000 } },
    ],
    during: [
      { from: 330, to: 339, music: 23, x: -1000 },
      { from: 331, to: 321, table: 'desk' },
      { from: 337, drawn: 'form' },
      { from: 311, line: 1, drawn: 'player' },
      { from: 318, shows: ['fire'] },
      { from: 319, to: 320, drawn: 'gone' },
    ],
    beats: { 318: pause(2300, () => playSound(26), { hidesButtons: true }) },
  };
}
