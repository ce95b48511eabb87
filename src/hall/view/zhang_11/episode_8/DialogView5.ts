import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, inTurn, zoomTo } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import type { Scene } from '#game/common/kit/scene';
import { away, chapter11, pack5 } from '../chapter11';
import { phone } from './phone';
import { fromAfar } from './words';

/** Her room at the club, the day before the final: fifteen voice messages, and nine seconds of wind. */
export class DialogView5 extends dialogView(
  image('hears', { x: 200, y: 240, skin: away('hears') }),
  ...phone('wujian_3.png', 'yuyin.png', 'wujian_4.png'),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen7_day.png')],
    visits: [{ entry: 480, exits: { 559: 560 }, opens: { caption: '10:28 V.O.R.XLira宿舍' } }],
    during: [
      { from: 480, before: 490, music: 1 },
      { from: 481, to: 490, shows: ['phone'] },
      { from: 490, to: 559, music: 2 },
      { from: 495, to: 496, drawn: away('listens') },
      { from: 496, shows: ['hears'] },
    ],
    beats: {
      481: hotspot({ shows: () => this.phone, plays: () => this.dropsIn, ends: 'tap' }),
      490: inTurn(
        zoomTo(() => this.phone),
        messenger({ title: 'Teoric', thread: fromAfar, pause: 2000, ends: 491 }),
      ),
    },
  };
}
