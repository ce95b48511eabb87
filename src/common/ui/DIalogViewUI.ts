/** A question with two answers. */

import { button, image, label, layout } from '#engine';
import { centred, screen } from '#game/common/kit/parts';

const caption = {
  width: 200,
  height: 50,
  fontSize: 30,
  align: 'center',
  valign: 'middle',
  mouseEnabled: false,
} as const;

/** As high as a thumb. */
const hitArea = { x: -20, y: -20, width: 240, height: 90 };

export class DIalogViewUI extends layout(
  image('maskbg', { ...screen, skin: 'pack/common/heibg.png', alpha: 0.2 }),
  image(
    'mainbg',
    { skin: 'pack/common2/dialog2.png', y: 632, width: 750, height: 360 },
    image({ skin: 'pack/common2/linebg.png', x: 150, y: 107, width: 450 }),
    label('txt_title', { x: 163, y: 44, width: 423, height: 57, fontSize: 34, align: 'center' }),
    label('txt_context', {
      x: 374,
      y: 165,
      width: 600,
      height: 100,
      ...centred,
      fontSize: 32,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
      overflow: 'hidden',
    }),
    button(
      'btn_quit',
      { skin: 'pack/common2/btnclose.png', x: 116, y: 249, width: 200, height: 50, hitArea },
      label('btnTxt1', caption),
    ),
    button(
      'btn_go',
      { skin: 'pack/common2/btnsure.png', x: 447, y: 249, width: 200, height: 50, hitArea },
      label('btnTxt2', caption),
    ),
  ),
) {}
