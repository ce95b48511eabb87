import { animation, box, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pause } from '#game/common/kit/beats';
import { centred } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { grows, hides, shows } from '#game/common/kit/tracks';
import { chapter2, pack3 } from '../chapter2';

const portrait = { x: 145, y: 204.5, ...centred };

/** It comes from the left, stays for two seconds, and goes back. */
const visits = (to: number, frames: number): [number, number][] => [
  [0, -750],
  [frames, to],
  [60, to],
  [70, -750],
];

/** A little of the room, before anybody sees it. */
const shinesThrough = (from: number, to: number) => ({ from, to, skin: pack3('screen3.png'), alpha: 0.15 });

/** The dining room: six eggs, and a guest who can be seen through. */
export class DialogView3 extends dialogView(
  image('oneLeft', { x: 190, y: 690, skin: pack3('oneLeft.png') }),
  image('lastEgg', { x: 90, y: 790, skin: pack3('lastEgg.png') }),
  box(
    'box_roleAnim',
    { y: 285 },
    image('rolebg', { x: -750, skin: pack3('rolebg.png') }),
    box(
      'box_role',
      { x: -750, y: 102 },
      image('role1', { ...portrait, skin: pack3('role1.png') }),
      image('role2', { ...portrait, skin: pack3('role2.png') }),
      image('role3', { ...portrait, skin: pack3('role3.png') }),
      image('point1', { x: 211, y: 49.5, anchorX: 0.25, anchorY: 1, skin: pack3('pop.png') }),
    ),
  ),
  animation('ani2', {
    rolebg: { x: visits(0, 10) },
    box_role: { x: visits(75, 15) },
    role1: { visible: hides(20) },
    role2: { visible: shows(20, 25) },
    role3: { visible: shows(25) },
    point1: grows(5, 25),
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    // At breakfast his red has been washed too often.
    box: { veils: [shinesThrough(61, 62)] },
    back: [pack3('screen3.png')],
    visits: [{ entry: 60, exits: { 100: 100 } }],
    during: [
      { from: 60, to: 86, music: 21 },
      { from: 63, to: 76, drawn: pack3('washedOut.png') },
      { from: 67, to: 76, shows: ['oneLeft'] },
      { from: 77, shows: ['lastEgg'] },
      { from: 85, to: 86, shows: ['lastEgg'] },
      { from: 77, shows: ['box_roleAnim'] },
      { from: 78, to: 81, drawn: pack3('seeThrough.png') },
      { from: 82, to: 84, drawn: pack3('paler.png') },
    ],
    beats: { 77: pause(2700, () => this.ani2.play()) },
  };
}
