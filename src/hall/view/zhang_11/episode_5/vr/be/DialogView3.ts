import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { look, pause } from '#game/common/kit/beats';
import { aboutMiddle } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { approach, closeUp } from '#game/common/kit/shots';
import { chapter11, pack5 } from '../../../chapter11';

/** His city: a lamp with a name on it, and the way home. */
export class DialogView3 extends dialogView(
  image('lamp', { skin: pack5('vr/wujian1.png') }),
  image('home', { ...aboutMiddle, skin: pack5('mainbg2.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen11.png')],
    visits: [{ entry: 160, exits: { 199: 200 }, opens: { caption: '10:12 rIrizivud' } }],
    during: [
      { from: 160, to: 199, music: 2 },
      { from: 170, to: 171, drawn: 'lamp' },
      { from: 182, to: 199, shows: ['home'], withLira: true },
    ],
    beats: { 170: look, 182: pause(1500, () => this.drawBack()) },
  };

  /** Away from him, until one sees that he stands in a screen, and she sits before it. */
  private drawBack(): void {
    Object.assign(this.home, closeUp(this.home, 3));
    approach(this.home, 1, 1500);
  }
}
