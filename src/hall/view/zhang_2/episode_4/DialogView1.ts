import { box, image, tween } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, wipeTo } from '#game/common/kit/beats';
import { centred } from '#game/common/kit/parts';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter2, pack4, sound } from '../chapter2';
import { ResGroupsConfigs2 } from '../files';

/** On the desk, between the pen and the ruler. */
const notebook = { x: 362, y: 480, ...centred, scale: 0.6 };
const page = { x: 377, y: 452, ...centred };

const reading = { ...notebook, y: 500, scale: 0.72, rotation: -5 };

/** Halden's office, where everything is straight except for one notebook. */
export class DialogView1 extends dialogView(
  image('handle', { skin: pack4('handle.png') }),
  image('desk', { skin: pack4('desk.png') }),
  image('askew', { ...notebook, rotation: -9, skin: pack4('book1.png') }),
  image('wrist', { ...reading, skin: pack4('book3.png') }),
  image('nights', { ...reading, skin: pack4('nights.png') }),
  image('straight', { ...notebook, skin: pack4('book1.png') }),
  box(
    'box_book',
    { x: -3, y: 359 },
    image('book1', { ...page, skin: pack4('book1.png') }),
    image('book2', { ...page, skin: pack4('book2.png') }),
    image('book3', { ...page, skin: pack4('book3.png'), visible: false }),
  ),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    box: { blackSteps: [146] },
    back: [pack4('screen10.png')],
    visits: [{ entry: 100, exits: { 180: 191, 190: 191 }, opens: { caption: '11:12  Halden办公室' } }],
    during: [
      { from: 100, before: 139, music: 22, ambience: 1 },
      { from: 139, to: 191, music: 20, ambience: 1 },
      { from: 100, before: 116, table: 'doctor' },
      { from: 101, to: 104, drawn: pack4('fever.png') },
      { from: 106, drawn: pack4('umbrella.png') },
      { from: 111, drawn: 'handle' },
      { from: 139, to: 162, drawn: 'desk', shows: ['askew'] },
      { from: 163, drawn: 'desk', shows: ['box_book'] },
      { from: 164, to: 167, drawn: 'desk', shows: ['wrist'] },
      { from: 168, drawn: 'desk', shows: ['nights'] },
      { from: 181, drawn: 'desk', shows: ['askew'] },
      { from: 182, drawn: 'desk', shows: ['straight'] },
    ],
    beats: {
      139: wipeTo(),
      163: hotspot({
        shows: () => this.box_book,
        tapSound: sound(28),
        tapped: () => this.openBook(),
        lasts: 2500,
        ends: 'wait',
        keepsButtons: true,
      }),
    },
    choices: { 146: choice(answer('是', 161, 'teoric'), answer('还是算了', 181)) },
    frees: { 100: ResGroupsConfigs2.clearTiaoMan4 },
  };

  /** The cover lifts towards the reader. */
  private openBook(): void {
    const opened = (): void => {
      this.book3.visible = true;
    };
    tween.to(this.book1, { scale: 0.9 }, 500);
    tween.to(this.book2, { alpha: 0, scale: 1.2 }, 500, { ended: opened });
  }
}
