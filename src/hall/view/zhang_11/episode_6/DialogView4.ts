import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, lamp, pack5, summer } from '../chapter11';

const left = folder('pack/chapter8/bg_2/left', '.png');

const behindHim = { skin: pack5('screen6.png'), alpha: 0.5 };

/** The training room of the club, from her first day to the last one before the finals. */
export class DialogView4 extends dialogView(
  image('hers', { x: 110, y: 682, skin: pack5('vr/nameplate.png') }),
  image('stamped', { x: 70, y: 210, skin: lamp('stamped') }),
  image('backwards', { skin: summer('backwards') }),
  image('drinks', { skin: summer('drinks') }),
  image('waits', { x: 200, y: 380, skin: summer('waits') }),
  image('nobody', { skin: summer('nobody') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    box: {
      blackSteps: [218],
      // Where Varen fades, the room behind him shows through.
      veils: [
        { from: 207, to: 211, ...behindHim },
        { from: 218, to: 220, ...behindHim },
        { from: 261, to: 262, ...behindHim },
      ],
    },
    back: wide(pack5('screen6')),
    visits: [
      { entry: 150, exits: { 179: 180 } },
      { entry: 190, exits: { 239: 240 }, opens: { pause: 0 } },
      { entry: 260, exits: { 269: 270 }, opens: { pause: 0 } },
      { entry: 370, exits: { 389: 390 }, opens: { caption: '10:29 V.O.R.X训练室', from: 0, panTo: -500 } },
      { entry: 500, exits: { 519: 520 }, opens: { caption: '10:16 V.O.R.X训练室', from: 0, panTo: -800 } },
    ],
    during: [
      { from: 150, to: 179, music: 1, x: -800 },
      { from: 151, drawn: left('plates') },
      { from: 151, line: 1, shows: ['hers'] },
      { from: 154, table: 'training' },
      { from: 159, line: 1, drawn: lamp('register') },
      { from: 160, drawn: lamp('register') },
      { from: 162, drawn: lamp('register'), shows: ['stamped'] },
      { from: 163, to: 179, drawn: 'backwards' },
      { from: 190, to: 269, music: 2, x: -800 },
      { from: 191, to: 194, drawn: 'backwards' },
      { from: 205, to: 206, drawn: lamp('leavesLight') },
      // She has lifted the glass before he could try.
      { from: 222, to: 239, drawn: 'drinks' },
      { from: 224, to: 239, shows: ['waits'] },
      { from: 263, drawn: lamp('throughHim') },
      { from: 264, to: 268, drawn: lamp('clearAgain') },
      { from: 370, to: 389, music: 1, x: -500 },
      // His empty place, at the far end.
      { from: 375, to: 389, x: -1957 },
      { from: 376, to: 377, drawn: 'nobody' },
      { from: 381, to: 389, drawn: 'nobody' },
      { from: 500, to: 519, music: 1, x: -800 },
      // It stands beside her machine now.
      { from: 501, line: 1, drawn: 'nobody' },
      { from: 503, to: 512, table: 'training' },
    ],
    beats: { 375: pan(-1957) },
  };
}
