/** The table of the hot-pot game: pot and stove above, bowls, plates and buttons below. */
import { animation, box, component, image, label, layout, panel } from '#engine';
import { centred } from '#game/common/kit/parts';
import { shows, sways } from '#game/common/kit/tracks';
import { FiingerAnimUI } from '#game/common/ui/FiingerAnimUI';
import { CaiItem } from './CaiItem';
import { HeatLamps } from './HeatLamps';
import { huoguo, soups } from './menu';

const gone = { visible: false };
const line = { width: 750, align: 'center' } as const;

/** Where the dishes swim, one after another. */
const SWIMMING = [
  [-92, -84],
  [78, -44],
  [-26, -20],
  [6, -104],
  [104, -92],
  [-122, -42],
] as const;

/** Each puff of steam is there for three frames. */
const puffs = [1, 2, 3, 4, 5, 6].map(n => ({ n, name: `wu${n}` }));
const puffing = Object.fromEntries(puffs.map(({ n, name }) => [name, { visible: shows(n * 3 - 3, n * 3) }]));

export class HuoGuoViewUI extends layout(
  image('mainbg', { skin: huoguo('mainbg') }),
  box(
    'title',
    { y: 94 },
    label({ ...line, fontSize: 72, color: '#fff3d8', text: '今晚，吃火锅。' }),
    label({ ...line, y: 84, fontSize: 34, color: '#ffdcae', text: '两只碗，两双筷子，一口锅' }),
  ),
  box(
    'box_stove',
    {},
    image('guozi', { x: 441, y: 543, ...centred, skin: huoguo('guozi') }),
    box(
      'box_soup',
      { x: 441, y: 543 },
      ...SWIMMING.map(([x, y]) => image({ x, y, ...centred, scaleX: 0.52, scaleY: 0.36, visible: false })),
    ),
    box(
      'box_wu',
      { x: 161, y: 190, ...gone },
      ...puffs.map(({ name }) => image(name, { skin: huoguo(name) })),
    ),
    component('lamps', HeatLamps, { x: -29, y: 390 }),
    image(
      'btn_open',
      { x: 49, y: 810, skin: huoguo('close'), mouseEnabled: false },
      image('select', { x: -1, y: -2, skin: huoguo('open'), ...gone }),
    ),
    image('luTip', { x: 170, y: 822, skin: huoguo('luTip'), ...gone }),
    image('guaiTip', { x: 181, y: 348, skin: huoguo('guaiTip'), ...gone }),
    image('darenTip', { x: 41, y: 269, skin: huoguo('huoguodaren'), ...gone }),
  ),
  box(
    'box_table',
    {},
    box(
      'box_cai',
      { x: 8, y: 1134, mouseEnabled: false, ...gone },
      panel(
        { x: 33, width: 674, height: 281 },
        box(
          'box_item',
          { y: 14 },
          component('item1', CaiItem),
          component('item2', CaiItem, { x: 680 }),
          component('item3', CaiItem, { x: 1360 }),
        ),
      ),
      image('btn_l', { x: -6, y: 80, scale: 0.8, skin: huoguo('arrow1'), ...gone }),
      image('btn_r', { x: 678, y: 80, scale: 0.8, skin: huoguo('arrow2'), ...gone }),
      component('fingerAnim', FiingerAnimUI, { x: -30, y: 50, mouseThrough: true, ...gone }),
    ),
    image('tang1', { x: 106, y: 1002, ...gone }),
    box(
      'box_wan',
      { x: 50, y: 1182 },
      image('tangwan1', { skin: huoguo(soups[0].bowl) }),
      image('tangwan2', { x: 245, skin: huoguo(soups[1].bowl) }),
      image('tangwan3', { x: 485, skin: huoguo(soups[2].bowl) }),
      image('hot', { skin: huoguo('heart'), ...gone }),
    ),
    box(
      'box_tip',
      { x: 228, y: 1400 },
      image('tangdiTip', { x: 149, y: 38, ...centred, skin: huoguo('tangdiTip') }),
      image('caipinTip', { x: 147, y: 38, ...centred, skin: huoguo('likeTIp'), ...gone }),
      image('btnsure', { x: 147, y: 43, ...centred, skin: huoguo('sure'), ...gone }),
      image('btn_pin', { x: 147, y: 43, ...centred, skin: huoguo('pingchang'), ...gone }),
      image('btn_go', { x: 78, y: 16, skin: huoguo('goon'), ...gone }),
    ),
  ),
  image('selcectCai', { ...centred, ...gone }),
  image('quan', { skin: huoguo('quan'), ...gone }),
  animation('beckons', { luTip: { x: sways(170, 175, 20) } }),
  animation('steams', puffing),
) {}
