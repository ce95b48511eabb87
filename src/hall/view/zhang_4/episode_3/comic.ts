/** The comic of episode 3: how she won a chair, and who sat down on it. */
import { animation, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred, stack } from '#game/common/kit/parts';
import { goes, grows, shows, sways } from '#game/common/kit/tracks';
import { strips4 } from '../chapter4';
import { pack } from './pack';
import { MainbgView1, MainbgView2, MainbgView3, MainbgView4 } from './pages';

/** What somebody says who comes into the picture. */
const pop = <const Name extends string>(
  name: Name,
  x: number,
  y: number,
  anchorX: number,
  anchorY: number,
  picture: string = name,
) => image(name, { x, y, anchorX, anchorY, skin: pack(picture) });

const strip: StripScript = {
  ...strips4,
  panels: {
    103: {
      art: [
        ...stack(0, [pack('long1'), 0]),
        image('star1', { x: 382, y: 1021, skin: pack('star1') }),
        image('star2', { x: 364, y: 999, skin: pack('star2') }),
        animation('twinkle', { star1: { alpha: sways(1, 0, 20) }, star2: { alpha: sways(0, 1, 20) } }),
      ],
      cues: [{ line: 2 / 3, plays: 'twinkle', loops: true }],
      bubbles: [[478, 1079, 0.8, 1, { line: 0.9 }]],
    },
    107: {
      art: [
        ...stack(25, [pack('long2_1'), 0], [pack('long2_2'), 1499]),
        panel(
          { x: 31, y: 644, width: 690, height: 690 },
          image('shyOne', { y: 154, skin: pack('bg2_1') }),
          pop('pop3', 197, 312, 0.35, 1, 'pop03'),
        ),
        animation('stammers', { shyOne: { x: goes(-750, 0, 11) }, pop3: grows(5, 13) }),
      ],
      cues: [{ line: 0.2, plays: 'stammers', voice: 16 }],
      bubbles: [
        [373, 121, 0.6, 1],
        [506, 1272, 0.7, 0],
        [234, 1904, 0.4, 1, { effect: 17 }],
        [507, 2214, 0.8, 0],
        [139, 2729, 0.3, 1],
        [470, 3010, 0.6, 0],
      ],
    },
    108: {
      art: [
        image(
          { x: 25, y: 125, skin: pack('long3') },
          panel(
            { x: 5, y: 1780, width: 690, height: 463 },
            image('steadyOne', { x: 327, y: 463, skin: pack('bg3_7') }),
          ),
          pop('pop11', 590, 1915, 0.4, 1),
        ),
        panel(
          { x: 31, y: -20, width: 688, height: 1319 },
          image('player', { skin: pack('bg3_8') }),
          image('friend', { skin: pack('bg3_5') }),
          pop('pop9', 264, 206, 0.45, 1, 'pop09'),
          image('answer', { y: 769, skin: pack('bg3_9') }),
          pop('pop10', 306, 882, 0.5, 1),
        ),
        animation('lean', {
          player: { x: goes(-120, 0, 10), y: goes(166, 178, 10) },
          friend: { x: goes(517, 402, 10), y: goes(368, 357, 10) },
          pop9: grows(6, 12),
        }),
        animation('answers', { answer: { x: goes(-500, 0, 5) }, pop10: grows(5, 5) }),
        animation('rises', { steadyOne: { y: goes(463, 98, 10) }, pop11: grows(5, 10) }),
      ],
      cues: [
        { line: 0.8, plays: 'lean' },
        { line: 0.2, plays: 'answers' },
        { line: -0.5, plays: 'rises' },
      ],
    },
    109: {
      art: [
        panel(
          { width: 750, height: 1624 },
          image({ x: 25, skin: pack('long4') }),
          panel({ x: 31, y: 836, width: 688, height: 608 }, image('friend', { y: 9, skin: pack('long4_1') })),
          pop('pop14', 180, 1030, 0.6, 1),
        ),
        animation('calls', { friend: { x: goes(769, 222, 5) }, pop14: grows(5, 5) }),
      ],
      cues: [{ line: 0.2, plays: 'calls' }],
      bubbles: [
        [349, 102, 0.5, 1],
        [590, 424, 0.7, 1],
      ],
    },
    110: {
      art: [
        ...stack(25, [pack('long5_1'), 0], [pack('long5_2'), 1005]),
        panel({ x: 31, y: -65, width: 688, height: 583 }, image('examiner', { y: 297, skin: pack('bg5_1') })),
        pop('pop15', 441, 181, 0.55, 1),
        animation('looksIn', { examiner: { x: goes(750, 430, 5) }, pop15: grows(5, 5) }),
      ],
      cues: [{ line: 0.8, plays: 'looksIn' }],
      bubbles: [
        [234, 427, 0.4, 0, { effect: 18 }],
        [247, 1134, 0.4, 1],
        [212, 1497, 0.3, 0],
        [280, 1966, 0.5, 0.5],
      ],
    },
    111: {
      art: [
        panel(
          { width: 750, height: 2200 },
          ...stack(25, [pack('long6_1'), 0], [pack('long6_2'), 1346]),
          panel({ y: 650, width: 750, height: 897 }, image('winner', { x: 410, skin: pack('bg6_2') })),
          panel(
            { x: 30, y: 1764, width: 689, height: 417 },
            image('listener', { y: 96, skin: pack('bg6_1') }),
          ),
          pop('pop23', 650, 1871, 1, 1),
        ),
        animation('wins', { winner: { y: goes(1000, 250, 10) } }),
        animation('hears', { listener: { x: goes(750, 524, 5) }, pop23: grows(5, 5) }),
      ],
      cues: [
        { line: 0.1, plays: 'wins' },
        { line: -0.5, plays: 'hears' },
      ],
      bubbles: [
        [495, 71, 0.75, 1],
        [278, 653, 0, 0, { effect: 19 }],
      ],
    },
    112: {
      art: [
        panel(
          { width: 750, height: 2913 },
          ...stack(0, [pack('long7_1'), 400], [pack('long7_2'), 1448]),
          image('thief', { x: 364, y: 300, skin: pack('bg7_3') }, pop('pop24', 66, 405, 0.5, 0.5)),
          image('late', { x: 4, y: 1465, skin: pack('bg7_2') }),
          pop('pop27', 343, 2170, 0.5, 1),
          pop('pop28', 343, 2170, 0.5, 1),
        ),
        animation('arrives', { late: { visible: shows(1) }, pop27: grows(7) }),
        animation('sees', { pop27: { visible: shows(0, 1) }, pop28: grows(1) }),
      ],
      // She pulls out the chair, and sits.
      follows: [{ part: 'thief', line: 0.3, by: 1, min: 170, max: 300 }],
      cues: [
        { line: 0.3, at: 130, sound: 20 },
        { line: -0.5, plays: 'arrives' },
      ],
      hold: { edge: 'foot', swipes: [{ plays: 'sees' }] },
      bubbles: [
        [200, 340, 0.5, 0.5, { line: 0.95 }],
        [430, 1088, 0.6, 0],
      ],
    },
    118: {
      art: [
        panel(
          { width: 750, height: 2040 },
          image({ x: 25, y: 546, skin: pack('long8') }),
          panel({ x: 32, y: 552, width: 690, height: 484 }, image('gossip', { x: 307, skin: pack('bg8_1') })),
          pop('pop33', 316, 254, 0.45, 1),
          pop('pop34', 280, 549, 0.4, 1),
          pop('pop35', 398, 936, 0.5, 0),
          pop('pop36', 283, 1132, 0.45, 0),
          image(
            { x: 258, y: 1452, skin: pack('bg8_3') },
            image('mouth', { skin: pack('bg8_4') }),
            image('hand', { skin: pack('bg8_5') }),
            pop('pop37', 138, 363, 0.5, 0),
          ),
        ),
        animation('dropsIn', { gossip: { y: goes(-60, 0, 5) } }),
        animation('says33', { pop33: grows(7) }),
        animation('says34', { pop34: grows(7) }),
        animation('says35', { pop35: grows(7) }),
        animation('says36', { pop36: grows(7) }),
        animation('isSilent', {
          mouth: { visible: shows(2) },
          hand: { visible: shows(4) },
          pop37: grows(5, 5),
        }),
      ],
      cues: [
        { line: 0.4, plays: 'dropsIn' },
        { line: -0.5, plays: 'isSilent' },
      ],
      hold: {
        edge: 'top',
        swipes: [{ plays: 'says33' }, { plays: 'says34' }, { plays: 'says35' }, { plays: 'says36' }],
      },
    },
    119: {
      art: [
        panel(
          { width: 750, height: 2750 },
          ...stack(25, [pack('long9_1'), 0], [pack('long9_2'), 1311]),
          image('smile', { x: 588, y: 1459, skin: pack('bg9_1') }),
          image('face', { x: 545, y: 1459, skin: pack('bg9_2') }),
        ),
        animation('drops', { smile: { visible: shows(0, 3) }, face: { visible: shows(3) } }),
      ],
      cues: [{ line: -0.3, plays: 'drops' }],
      bubbles: [
        [365, 128, 0.4, 1, { effect: 21 }],
        [224, 737, 0.5, 1],
        [572, 1441, 0.8, 1, { effect: 22 }],
        [588, 1788, 0.8, 0, { effect: 23 }],
        [494, 2384, 0.75, 1],
        [461, 2702, 0.75, 0],
      ],
    },
    120: {
      art: [
        panel(
          { width: 750, height: 3160 },
          ...stack(26, [pack('long10_1'), 0], [pack('long10_2'), 1472]),
          image('dog', { x: 140, y: 2820, skin: pack('bg10_2') }),
          pop('pop47', 170, 1249, 0.5, 0.5),
          pop('pop47_1', 228, 1259, 0.5, 0.5, 'pop47'),
          pop('pop46', 291, 1050, 0.6, 1),
        ),
        animation('wonders', {
          pop47: grows(3),
          pop47_1: grows(2, 3),
          pop46: grows(6, 7),
        }),
        animation('comesAlong', { dog: { visible: shows(3) } }),
      ],
      cues: [
        { line: -0.1, plays: 'wonders', voice: 24 },
        { line: -1.3, plays: 'comesAlong' },
      ],
      bubbles: [
        [422, 80, 0.8, 1],
        [241, 385, 0.45, 0],
        [281, 1754, 0.8, 0],
        [269, 2307, 0.1, 1],
      ],
    },
    121: {
      art: [
        panel(
          { width: 750, height: 3411 },
          ...stack(25, [pack('long11_1'), 0], [pack('long11_2'), 1267]),
          image({ y: 2707, skin: pack('long12') }),
          image('light', { ...centred, x: 374, y: 3069, skin: pack('linebg') }),
        ),
        animation('waits', { light: { scale: sways(0.98, 1, 10) } }),
      ],
      cues: [{ line: 1, plays: 'waits', loops: true }],
      bubbles: [
        [383, 8, 0.6, 1],
        [356, 815, 0.6, 1],
        [505, 1453, 0.7, 1],
        [372, 2139, 0.6, 1],
        [364, 2688, 0.5, 0.5],
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2, MainbgView3, MainbgView4],
  turns: [{ at: 105 }, { at: 114 }, { at: 116 }],
};
