/** Covers the screen while the reader has to wait. */

import { box, image, label, layout } from '#engine';
import { centred, screen } from '#game/common/kit/parts';

/**
 * Lays a half-transparent image that takes the mouse over the screen, so taps stop there, and
 * centres a box with a picture and a waiting text on 375, 812, the middle of a 750 × 1624 stage.
 * It holds layout alone, without behaviour.
 */
export class WaitingRespondPanelUI extends layout(
  image('bg', { ...screen, skin: 'pack/common/heibg.png', alpha: 0.5, mouseEnabled: true }),
  box(
    'kuang',
    { x: 375, y: 812, width: 200, height: 200, ...centred },
    image({ skin: 'pack/common/User_Box.png', width: 200, height: 200, alpha: 0.7 }),
    image('zhuanq', {
      skin: 'pack/common/circlebg.png',
      x: 101,
      y: 91,
      width: 50,
      height: 50,
      rotation: 20,
      ...centred,
    }),
    label('txt_context', {
      x: 7,
      y: 130,
      width: 186,
      height: 61,
      fontSize: 24,
      color: '#ffffff',
      align: 'center',
      valign: 'middle',
      text: '加载中...',
    }),
  ),
) {}
