/** The comic of episode 2: a hero who does not do what she presses, and a lamp that he has left on the ground. */
import { animation, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred, stack } from '#game/common/kit/parts';
import { goes, grows, shows } from '#game/common/kit/tracks';
import { pack2, strips6 } from '../chapter6';
import { MainbgView1, MainbgView2, MainbgView3, MainbgView4 } from './pages';

const strip: StripScript = {
  ...strips6,
  panels: {
    202: {
      art: [
        ...stack(25, [pack2('long1_1.png'), 0], [pack2('long1_2.png'), 1335]),
        image('oneStep', { x: 25, y: 2004, skin: pack2('bg1_1.png') }),
        image(
          'twoSteps',
          { x: 25, y: 2004, skin: pack2('bg1_2.png') },
          image('pop5', { x: 513, y: 721, ...centred, skin: pack2('POP05.png') }),
        ),
        animation('stepsBack', {
          oneStep: { visible: shows(7) },
          twoSteps: { visible: shows(15) },
          pop5: grows(5, 15),
        }),
      ],
      cues: [{ line: -1, plays: 'stepsBack', sound: 16 }],
      bubbles: [
        [522, 318, 0.5, 0.5, { sound: 12 }],
        [165, 1154, 0.5, 0.5],
        [271, 1431, 0.5, 0.5],
        [171, 2380, 0.5, 0.5, { sound: 13 }],
      ],
    },
    203: { art: stack(25, [pack2('long2.png'), 0]), bubbles: [[232, 324, 0.5, 0.5]] },
    204: {
      art: [
        image({ x: 25, skin: pack2('long3.png') }),
        image('hero', { x: 454, y: 174, ...centred, skin: pack2('bg3_2.png') }),
        image('blow', { x: 64, y: -56, skin: pack2('bg3_1.png') }),
        image('lamp', { x: 445, y: 297, anchorX: 0.5, anchorY: 1, skin: pack2('bg3_3.png') }),
        animation('vanishes', {
          hero: { y: goes(175, -50, 10), alpha: goes(1, 0, 10) },
          lamp: grows(5, 10),
        }),
      ],
      follows: [{ part: 'blow', line: 0.7, by: 0.5, min: -200, max: -56 }],
      cues: [{ line: 0.7, plays: 'vanishes', sound: 20 }],
      bubbles: [[441, 624, 0.2, 1]],
    },
    208: {
      art: stack(25, [pack2('long4.png'), 322]),
      bubbles: [
        [470, 1226, 0.5, 1, { line: 0.8 }],
        [467, 420, 0.5, 1, { voice: 38 }],
      ],
    },
    212: {
      art: [
        image({ x: 25, skin: pack2('long5.png') }),
        image(
          'comesBack',
          { x: -16, y: 620, skin: pack2('bg5_3.png') },
          image('pop16', { x: 593, y: 187, ...centred, skin: pack2('POP16.png') }),
        ),
        panel(
          { x: 30, y: 1249, width: 690, height: 592 },
          image({ x: -23, y: 21, skin: pack2('bg5_4.png') }),
          image('he', { x: -222, y: 20, skin: pack2('bg5_1.png') }),
          image('foe', { x: 163, y: 64, skin: pack2('bg5_2.png') }),
        ),
        animation('returns', { comesBack: { visible: shows(5) }, pop16: grows(5, 5) }),
        animation('clash', {
          he: { x: goes(-220, 0, 10), y: goes(20, 44, 10) },
          foe: { x: goes(160, 3, 10), y: goes(64, 46, 10) },
        }),
      ],
      cues: [
        { line: -0.1, plays: 'returns', sound: 14 },
        { line: -0.3, plays: 'clash' },
      ],
      bubbles: [[294, 235, 0, 1]],
    },
    213: {
      art: [
        image({ x: 25, skin: pack2('bg6_1.png') }),
        image(
          'fire',
          { x: 95, y: 716, skin: pack2('bg7_1.png') },
          image(
            'strike',
            { skin: pack2('bg7_2.png') },
            image('pop12', { x: 92, y: -27, ...centred, skin: pack2('POP12.png') }),
          ),
          image({ x: 57, y: 494, skin: pack2('bg8_1.png') }, image('struck', { skin: pack2('bg8_2.png') })),
        ),
        image(
          { x: 25, y: 1448, skin: pack2('bg9_1.png') },
          image('lamp', { x: 533, y: 217, ...centred, skin: pack2('bg9_2.png') }),
          image('pop13', { x: 550, y: 615, ...centred, skin: pack2('POP13.png') }),
        ),
        animation('strikes', { strike: { visible: shows(5) }, pop12: grows(5, 5) }),
        animation('hits', { struck: { visible: shows(5) } }),
        animation('goesOut', {
          lamp: { y: goes(217, 150, 10), scale: goes(0, 1, 10) },
          pop13: grows(2, 10),
        }),
      ],
      follows: [{ part: 'fire', line: 0.1, by: 0.5, min: 500, max: 716 }],
      cues: [
        { line: 0.1, plays: 'strikes', sound: 15 },
        { line: -0.2, plays: 'hits' },
        { line: 0.55, at: 1665, plays: 'goesOut', sound: 19 },
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2, MainbgView3, MainbgView4],
  turns: [{ at: 206 }, { at: 210 }, { at: 215 }],
};
