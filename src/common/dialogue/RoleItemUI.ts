/** The people who speak, and below them the box with their words. */

import { animation, box, image, label, layout } from '#engine';
import { centred } from '#game/common/kit/parts';
import { goes, sways, type Track } from '#game/common/kit/tracks';

const portrait = { width: 750, height: 1350 };
/** Behind the words, where somebody who sits has their elbows. */
const TABLE_TOP = 1130;

const runsOut: Track<number> = [
  [0, 0.74],
  [40, 0.66],
  [43, 0.3],
  [46, 0.72],
  [66, 0.64],
  [68, 0.4],
  [71, 0.74],
  [100, 0.74],
];

export class RoleItemUI extends layout(
  // The right one, and in front of it the left one.
  image('rolebg1', { x: 230, y: 275, ...portrait }),
  image('rolebg', { x: -210, y: 275, ...portrait }),
  image('alphaImage'),
  image('vrbg', {
    x: 375,
    y: 986,
    ...centred,
    skin: 'pack/bg_1_3/vrbg.png',
    visible: false,
  }),
  image('role14bg', { x: 116, y: 261, skin: 'pack/combg/role17.png', visible: false }),
  // What they sit at.
  image('tablebg', { y: TABLE_TOP }),
  image(
    'dialogbg',
    { x: 374, y: 1043, ...centred, skin: 'pack/combg/dialog1.png' },
    image(
      'arrowbg',
      { x: 628, y: 195, ...centred, skin: 'pack/common/arrow-BG.png' },
      image('arrow', { skin: 'pack/common/arrow.png', alpha: 0.35 }),
    ),
    image(
      'namebg',
      { x: 180, y: -22, skin: 'pack/common/name-frame.png' },
      label('txt_name', {
        x: 17,
        y: 9,
        width: 199,
        height: 47,
        fontSize: 32,
        bold: true,
        color: '#121111',
        align: 'center',
        valign: 'middle',
        overflow: 'hidden',
      }),
    ),
    label('txt_context', {
      x: 57,
      y: 59,
      width: 365,
      height: 153,
      fontSize: 30,
      leading: 4,
      color: '#383838',
      wordWrap: true,
      overflow: 'hidden',
    }),
  ),
  box(
    'box_self',
    { x: 20, y: 783 },
    image('self1', { skin: 'pack/combg/role7.png', visible: false }),
    image('self2', { skin: 'pack/combg/role7_1.png' }),
  ),
  // Somebody who writes instead of speaking.
  image('otherbg', { x: 584, y: 1146, anchorX: 0.5, anchorY: 1, alpha: 0 }),
  // The box opens.
  animation('ani1', { dialogbg: { scaleY: goes(0, 1, 3) } }),
  // Lira blinks.
  animation('ani2', {
    self1: {
      visible: [
        [0, true],
        [5, false],
      ],
    },
    self2: {
      visible: [
        [0, false],
        [5, true],
        [40, true],
      ],
    },
  }),
  // The arrow glows.
  animation('ani3', { arrow: { alpha: sways(0.3, 1, 30) } }),
  // Somebody's light runs out: that of the right one, and of the left one.
  animation('ani5', { rolebg1: { alpha: runsOut } }),
  animation('ani6', { rolebg: { alpha: runsOut } }),
  // The emblem trembles.
  animation('ani4', {
    vrbg: {
      rotation: [
        [0, 0.5],
        [2, -0.5],
        [4, 0.3],
        [6, -0.3],
        [8, 0],
      ],
    },
  }),
) {}
