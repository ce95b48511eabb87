/** A line across the screen that stays until it is tapped away. */

import { image, label, layout } from '#engine';
import { screen } from '#game/common/kit/parts';

export class SmallPopUI extends layout(
  image('maskbg', { ...screen, skin: 'pack/common/heibg.png', alpha: 0.2 }),
  image(
    'kuangbg',
    { skin: 'pack/system/info.png', y: 764 },
    label('txt_context', {
      x: 48,
      y: 13,
      width: 651,
      height: 67,
      fontSize: 34,
      align: 'center',
      valign: 'middle',
      overflow: 'hidden',
    }),
  ),
) {}
