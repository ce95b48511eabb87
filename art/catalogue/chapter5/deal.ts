/** One day, and a door if need be. */
import { burst, focusLines } from '#art/kit/effects/lines';
import { dots } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { framed, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { together } from '#art/kit/people/together';
import { at, flood, stack, words } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';
import { her, him, street } from './street';
import { receipt } from './things';

const door = (): Drawing =>
  '<path d="M0 0L170 30L150 440L-30 400z" fill="#a8643a" stroke="#3a2340" stroke-width="8" stroke-linejoin="round"/><path d="M26 40l110 20l-8 130l-110 -20z M12 220l110 20l-8 150l-110 -20z" fill="#8a4a2c"/><circle cx="6" cy="216" r="13" fill="#ffd27a" stroke="#3a2340" stroke-width="5"/>';

const priceTag = (): Drawing =>
  `<path d="M0 0l20 34" stroke="#3a2340" stroke-width="5"/><path d="M6 34h92v56H6l-20 -28z" fill="#fffaf0" stroke="#3a2340" stroke-width="6" stroke-linejoin="round"/>${words('¥800', 50, 74, 32, '#c23a30')}`;

export const deal: Catalogue = {
  // 212
  'pack/chapter5/bg_1/long5_1.png': strip(700, 1252, () => [
    framed(
      { width: 700, height: 650, bottom: [0, -40] },
      stack(
        street(700, 650, [1560, 700], 1.6),
        together('bendingDown', {
          who: ['varen', 'lira'],
          facing: 'right',
          wearing: ['modern'],
          moods: [
            { smile: 0.7, lean: 0.3, brow: 0.3 },
            { smile: -0.2, brow: 0.3, wry: 0.6 },
          ],
          at: [110, 1330],
          height: 1270,
          bottom: 700,
          light: 'day',
        }),
      ),
    ),
    framed(
      { y: 634, width: 700, height: 618, top: [40, 0] },
      stack(
        flood(700, 618, '#ffe08a', '#ff9a5a', 20),
        focusLines(700, 618, [470, 400], '#ffffff', 0.8),
        at(470, 150, door(), 1, 14),
        person('varen', {
          wearing: 'modern',
          stance: 'kicking',
          facing: 'right',
          mood: { smile: 0.4 },
          at: [170, 612],
          height: 440,
        }),
      ),
      at(560, 540, burst(110, '#ffffff', '#3a2340', 13) + soundWord('砰！', 92, { fill: '#ffd24a' })),
    ),
  ]),
  'pack/chapter5/bg_1/long5_2.png': strip(700, 2000, () => [
    framed(
      { y: 30, width: 700, height: 610 },
      stack(
        flood(700, 610, '#bfe4f0', '#fff0c8'),
        dots(700, '#7fb8d8', 610, 240, { strength: 0.35 }),
        glow(140, 330, 260, '#ffffff', 0.9),
        at(96, 150, door(), 0.9, 9),
        at(186, 330, priceTag(), 1.15, 6),
        closeUp('lira', {
          ...her,
          mood: { open: 0.9, smile: -0.1, brow: 0.5, frown: -0.4, wry: 0.6, wide: 0.7, gaze: [-0.9, -0.5] },
          look: { yaw: 18, tilt: 6 },
          at: [480, 260],
          head: 380,
          reach: [{ to: [400, 560], hold: 'chin', angle: -70 }],
        }),
      ),
    ),
    framed(
      { y: 670, width: 700, height: 600, bottom: [0, 40] },
      stack(
        flood(700, 640, '#7a1c3c', '#d8503a', 20),
        focusLines(700, 640, [250, 260], '#ff9a6a', 0.9),
        at(96, 40, receipt(), 1, -7),
        closeHand('varen', { wearing: 'modern', hold: 'clasp', wrist: [200, 690], angle: -86, long: 260 }),
      ),
      at(560, 130, soundWord('唰！', 118, { tilt: 8 })),
    ),
    framed(
      { y: 1290, width: 700, height: 700, top: [0, 40] },
      stack(
        street(700, 700, [1100, 700], 1.5),
        closeUp('varen', {
          ...him,
          mood: { open: 1.1, brow: 0.8, smile: -0.1, gaze: [-0.2, 0.9] },
          look: { yaw: -20, pitch: -10 },
          at: [140, 134],
          head: 190,
        }),
        closeUp('lira', { ...her, mood: 'joking', look: { yaw: 26 }, at: [480, 370], head: 420 }),
      ),
    ),
  ]),
};
