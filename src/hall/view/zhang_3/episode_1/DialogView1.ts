import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment, wipeTo } from '#game/common/kit/beats';
import { tremble } from '#game/common/kit/box';
import { folder } from '#game/common/kit/parts';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter3, pack1, playSound, sound } from '../chapter3';

const inTheMiddle = { x: 50, y: 224 };
const inHisArms = folder(pack1('arms'), '.png');
const faces = { x: 154, y: 279 };

/** Before the hospital: a shoe lies on the road, and a hand is held out to her. */
export class DialogView1 extends dialogView(
  image('shoe', { x: 104, y: 1352, skin: pack1('shoe.png') }),
  image('looks', { ...faces, skin: inHisArms('looks') }),
  image('asks', { ...faces, skin: inHisArms('asks') }),
  image('softly', { ...faces, skin: inHisArms('softly') }),
  image('atTheWheel', { skin: pack1('atTheWheel.png') }),
  image('kneels', { skin: pack1('kneels.png') }),
  image('sitsToo', { skin: pack1('sitsToo.png') }),
  image('leadsHer', { ...inTheMiddle, skin: pack1('wujian1.png') }),
  image('waitsForHer', { ...inTheMiddle, skin: pack1('wujian2.png') }),
  image('holdsHer', { ...inTheMiddle, skin: pack1('wujian3.png') }),
) {
  private readonly takesHerHand = moment(() => playSound(38), 'wait');

  override readonly scene: Scene<this> = {
    ...chapter3,
    box: {
      blackSteps: [114],
      // He is faster than a horn.
      entrances: { 102: tremble({ sound: sound(46), blur: [10, 3], vanishes: true }) },
    },
    back: [pack1('screen13.png')],
    visits: [{ entry: 100, exits: { 150: 221, 180: 221, 220: 221 }, opens: { title: true } }],
    during: [
      { from: 100, to: 220, music: 2, ambience: 22 },
      { from: 114, to: 220, music: 3 },
      // Until he has fetched it.
      { from: 100, to: 102, shows: ['shoe'] },
      { from: 107, before: 112, shows: ['shoe'] },
      { from: 103, to: 106, drawn: inHisArms('arms'), withLira: true },
      { from: 103, line: 1, shows: ['looks'] },
      { from: 104, to: 105, shows: ['asks'] },
      { from: 106, shows: ['softly'] },
      // First one sees only the car, and how close it is.
      { from: 107, line: 1, drawn: 'atTheWheel' },
      { from: 108, to: 109, drawn: 'atTheWheel' },
      { from: 123, drawn: 'kneels' },
      { from: 131, to: 141, shows: ['leadsHer'], blur: 5 },
      { from: 153, to: 155, drawn: 'sitsToo', withLira: true },
      { from: 167, to: 171, shows: ['holdsHer'], blur: 5 },
      { from: 198, to: 210, shows: ['waitsForHer'], blur: 5 },
    ],
    choices: {
      114: choice(answer('尴尬默认', 120), answer('绝不承认', 151), answer('再次尝试站起来', 181, 'varen')),
    },
    beats: { 103: wipeTo(), 131: this.takesHerHand, 167: this.takesHerHand, 198: this.takesHerHand },
  };
}
