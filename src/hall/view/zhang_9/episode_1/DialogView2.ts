import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, inTurn, pan } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { hides, shows } from '#game/common/kit/tracks';
import { chapter9, forHer, pack1, sound } from '../chapter9';

const DORIN = -286;
const VAREN = -1150;

/** The canteen: a magazine with one reader, and a squabble between two tables. */
export class DialogView2 extends dialogView(
  dim(
    'magazine',
    image('page1', { y: 195, skin: pack1('fanye1.png') }),
    image('page2', { y: 195, skin: pack1('fanye2.png'), visible: false }),
    image('page3', { x: 1, y: 165, skin: pack1('fanye3.png'), visible: false }),
    image('page4', { y: 206, skin: pack1('fanye4.png'), visible: false }),
  ),
  animation('turnsPage', {
    page1: { visible: hides(5) },
    page2: { visible: shows(5, 10) },
    page3: { visible: shows(10, 15) },
    page4: { visible: shows(15) },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    back: wide(pack1('screen4')),
    visits: [{ entry: 120, exits: { 169: 170 } }],
    during: [
      { from: 120, to: 169, music: 1, ambience: 9, x: DORIN },
      { from: 127, to: 129, drawn: pack1('inTheCorner.png') },
      { from: 140, x: VAREN },
      { from: 144, before: 150, x: VAREN },
      { from: 145, line: 1, drawn: forHer('caught') },
      { from: 152, drawn: forHer('shares') },
      { from: 121, to: 154, table: 'canteen' },
    ],
    beats: {
      125: inTurn(
        hotspot({
          shows: () => this.magazine,
          tapped: () => this.turnsPage.play(),
          tapSound: sound(14),
          lasts: 1500,
        }),
        hotspot({ shows: () => this.magazine }),
      ),
      140: pan(VAREN),
      141: pan(DORIN),
      144: pan(VAREN),
      150: pan(DORIN),
    },
  };
}
