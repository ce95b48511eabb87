import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import type { Scene } from '#game/common/kit/scene';
import { chapter9, forHer, pack3, turn } from '../chapter9';

const opens = { caption: '14:06 比赛现场' };

/** The hall, from the last row: he watches her watch. */
export class DialogView2 extends dialogView(
  image('toilets', { skin: pack3('toilets.png') }),
  image('firstRow', { skin: turn('firstRow') }),
  image('light', { x: 380, skin: turn('firstRow_light') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    back: [pack3('screen1.png')],
    pansSteadily: true,
    visits: [
      { entry: 220, exits: { 259: 260 }, opens: { ...opens, from: -830, panTo: 0 } },
      { entry: 233, exits: { 259: 260 }, opens: { ...opens, from: 0, panTo: -830 } },
    ],
    during: [
      { from: 220, to: 260, music: 2, ambience: 9, x: -830 },
      { from: 220, to: 228, x: 0 },
      { from: 221, to: 222, shows: ['toilets'] },
      { from: 235, line: 1, drawn: 'firstRow' },
      { from: 253, to: 256, drawn: forHer('watches'), withLira: true },
      { from: 241, to: 243, drawn: 'firstRow', shows: ['light'] },
    ],
    jumps: { 228: 234 },
    beats: { 234: pan(-830) },
  };
}
