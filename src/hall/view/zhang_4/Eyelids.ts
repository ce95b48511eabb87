/** What she sees when she closes her eyes: two lids, which rest closed. */
import { animation, image, layout } from '#engine';
import { centred } from '#game/common/kit/parts';
import { goes } from '#game/common/kit/tracks';
import { pack1 } from './chapter4';

/** One second. */
const BLINK = 24;
const up = { shut: 500, open: -900 };
const down = { shut: 1300, open: 2500 };

export class Eyelids extends layout(
  image('up', { ...centred, x: 380, y: up.shut, skin: pack1('yanjing.png') }),
  image('down', { ...centred, x: 380, y: down.shut, rotation: 180, skin: pack1('yanjing.png') }),
  animation('close', {
    up: { y: goes(up.open, up.shut, BLINK) },
    down: { y: goes(down.open, down.shut, BLINK) },
  }),
  animation('open', {
    up: { y: goes(up.shut, up.open, BLINK) },
    down: { y: goes(down.shut, down.open, BLINK) },
  }),
) {}
