import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter9, pack1, turn } from '../chapter9';

/** What a telephone throws on the ceiling. It is drawn small, as it has no edges. */
const gleam = <const Name extends string>(name: Name, x: number) =>
  image(name, { x, width: 600, height: 400, skin: turn(`gleam_${name}`) });

/** The dormitory: three messages light up the ceiling. */
export class DialogView5 extends dialogView(
  image('bunks', { skin: turn('bunks') }),
  image('lit', { x: 34, y: 440, skin: turn('bunks_lit') }),
  image('asleep', { x: 34, y: 440, skin: turn('bunks_asleep') }),
  gleam('halden', -110),
  gleam('teoric', 70),
  gleam('varen', 250),
  gleam('somebody', 90),
) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    back: [pack1('screen8.png')],
    visits: [{ entry: 380, exits: { 399: 400 }, opens: { caption: '20:03 青训宿舍' }, end: '第九章 完' }],
    during: [
      { from: 380, to: 400, music: 2 },
      { from: 381, to: 399, drawn: 'bunks', withLira: true },
      { from: 383, line: 1, shows: ['lit'] },
      { from: 384, to: 390, shows: ['lit', 'halden'] },
      { from: 385, to: 390, shows: ['teoric'] },
      { from: 386, to: 390, shows: ['varen'] },
      { from: 391, to: 399, shows: ['asleep'] },
      { from: 392, to: 399, shows: ['somebody'] },
    ],
  };
}
