/** The reading screen: the chapter below, above it the places that take taps, and the reader's few buttons. */
import { box, button, component, image, layout } from '#engine';
import { black, centred } from '#game/common/kit/parts';
import { ChapterEndPanel } from '../view/ChapterEndPanel';
import { ReadingBanner } from '../view/ReadingBanner';

const cover = { ...black, alpha: 0, mouseEnabled: true };
/** A little larger than its picture, for a thumb. */
const round = { ...centred, hitArea: { x: -10, y: -10, width: 104, height: 104 } };

export class HallViewUI extends layout(
  // The manager of the chapter that is open builds its screen in here.
  box('chapter'),
  image('box_click', cover),
  // Swallows taps while auto-play turns the pages.
  image('automask', { ...cover, visible: false }),
  button('btn_back', {
    ...round,
    x: 81,
    y: 143,
    width: 83,
    height: 83,
    skin: 'pack/common/sdk_menu_back.png',
  }),
  button('btn_menu', { ...round, x: 670, y: 63, skin: 'pack/common/sdk_menu.png' }),
  button('btn_save', { ...round, x: 671, y: 180, skin: 'pack/common/save.png' }),
  button('btn_huigu', { ...round, x: 670, y: 298, skin: 'pack/common/huigu.png' }),
  box(
    'box_auto',
    { y: 1506, visible: false },
    image(
      'point1',
      { x: 40, y: -5, skin: 'pack/common/autobtn3.png' },
      image('point2', { skin: 'pack/common/autobtn4.png', visible: false }),
    ),
    image(
      'btnQuick',
      { x: 140, y: -5, skin: 'pack/common/autobtn1.png' },
      image('quickSelect', { skin: 'pack/common/autobtn2.png', visible: false }),
    ),
  ),
  component('bannerGroup', ReadingBanner, { x: 22, y: 1406 }),
  component('finishBannerGroup', ChapterEndPanel),
) {}
