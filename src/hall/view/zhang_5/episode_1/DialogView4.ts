import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter5, pack1 } from '../chapter5';

/** In the match: something waits in the grass. */
export class DialogView4 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter5,
    box: { blackSteps: [365] },
    back: [pack1('screen7.png')],
    visits: [{ entry: 360, exits: { 380: 400, 385: 400 }, opens: { from: 0, panTo: -725 } }],
    during: [
      { from: 360, to: 385, music: 3 },
      { from: 373, before: 380, x: 0 },
      { from: 382, to: 385, x: 0 },
    ],
    choices: { 365: choice(answer('插个眼试探一下', 371), answer('脸探草丛', 381)) },
    beats: { 373: pan(0), 382: pan(0) },
  };
}
