/** The fight: ten panels that come alive as they pass, in six strips between four pages. */
import { animation, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred } from '#game/common/kit/parts';
import { goes, grows, hides, shows, sways } from '#game/common/kit/tracks';
import { pack2, strips3 } from '../chapter3';
import { MainbgView1, MainbgView2, MainbgView3, MainbgView4 } from './pages';

const picture = (name: string) => ({ skin: pack2(`${name}.png`) });
/** A drawn sound pops when what it belongs to has arrived. */
const pops = (start = 0) => grows(3, start);

const panels: StripScript['panels'] = {
  3: {
    art: [
      panel(
        { x: 28, width: 701, height: 739 },
        image(picture('mainbg2')),
        image('stepsBack', picture('role1')),
        image('step', { ...centred, x: 140, y: 640, ...picture('pop1') }),
      ),
      panel(
        { y: 800, width: 750, height: 1716 },
        image(picture('mainbg3')),
        image('amongThem', { x: 105, ...picture('role2') }),
      ),
      animation('back', { stepsBack: { x: goes(-760, 0, 5) }, step: pops(5) }),
      animation('blink', { amongThem: { y: goes(1875, 1000, 9) } }),
    ],
    cues: [{ line: 0.5, plays: 'back', sound: 35 }],
    hold: { edge: 'foot', swipes: [{ plays: 'blink', sound: 41 }] },
  },
  6: {
    art: [
      image('calm', { x: 25, ...picture('role3') }),
      image('raised', { x: 25, ...picture('role4') }),
      image('released', { x: 25, ...picture('role5') }),
      image({ x: 25, y: 600, ...picture('role6') }),
      image(
        'frame',
        { x: 375, y: 1176, anchorX: 0.5, width: 701, height: 568 },
        image('empty', picture('kuang')),
        image('theirFaces', picture('mainbg6')),
      ),
      image(
        { x: 25, y: 1800, ...picture('mainbg7') },
        image('rays', { ...centred, x: 350, y: 493, ...picture('linebg') }),
        image('boom', { ...centred, x: 210, y: 130, ...picture('pop2') }),
      ),
      animation('raises', { raised: { visible: shows(1) } }),
      animation('releases', { released: { visible: shows(1) } }),
      animation('looksUp', {
        frame: { scale: goes(1.45, 1, 5) },
        empty: { visible: hides(5) },
        theirFaces: { visible: shows(5) },
      }),
      animation('strikes', { rays: { alpha: goes(0, 1, 1) }, boom: pops() }),
      animation('pulses', { rays: { scale: sways(0.99, 0.96, 10) } }),
    ],
    cues: [
      { line: 0.4, plays: 'raises', sound: 27 },
      { line: 0.2, plays: 'releases', sound: 29 },
      { line: -0.3, plays: 'looksUp' },
      { line: -0.6, plays: 'strikes', sound: 28 },
      { line: -0.6, plays: 'pulses', loops: true },
    ],
  },
  10: {
    art: [
      image({ x: 25, y: 245, ...picture('man2') }),
      image('alarm', { x: 62, ...picture('man1') }),
      panel(
        { x: 25, y: 783, width: 702, height: 969 },
        image({ y: -57, ...picture('man10') }),
        image('rays', { ...centred, x: 351, y: 483, ...picture('linebg2') }),
        image('two', picture('man3')),
      ),
      animation('leap', {
        two: { x: goes(490, 0, 10), y: goes(1511, 0, 10) },
        rays: { alpha: goes(0, 1, 2) },
      }),
      animation('pulses', { rays: { scale: sways(1.04, 1, 10) } }),
    ],
    cues: [
      { line: -0.3, plays: 'leap', sound: 33 },
      { line: -0.3, plays: 'pulses', loops: true },
    ],
    follows: [{ part: 'alarm', line: 0.6, by: 0.4, min: 80, max: 180 }],
  },
  11: {
    art: [
      image({ ...picture('mainbg11_1_1'), sizeGrid: '0,0,50,0', width: 750, height: 3101 }),
      image({ y: 61, ...picture('11_01_01') }),
      image({ y: 1275, ...picture('11_01_02') }),
      image({ y: 2258, ...picture('11_02') }),
      image({ y: 1888, ...picture('mainbg12') }),
      image({ x: 155, y: 2605, ...picture('man12') }),
      image('crackle', { ...centred, x: 486, y: 2307, ...picture('pop4') }),
      animation('crackles', { crackle: pops() }),
    ],
    cues: [
      { line: 1, sound: 25, isOnce: true },
      { line: 0.7, at: 2307, plays: 'crackles' },
    ],
  },
  13: {
    art: [
      image(picture('mainbg13')),
      image('thunder', { ...centred, x: 524, y: 428, ...picture('pop5') }),
      animation('strikes', { thunder: pops() }),
    ],
    cues: [{ line: 0.6, plays: 'strikes', sound: 24 }],
  },
  17: {
    art: [
      image({ x: 25, ...picture('man14') }),
      image('finger', { y: 941, ...picture('man15') }),
      animation('comes', { finger: { x: goes(-750, 0, 5) } }),
    ],
    cues: [{ line: 0.1, plays: 'comes' }],
  },
  18: {
    art: [
      panel(
        { width: 750, height: 2082 },
        image({ ...picture('mainbg16_1'), sizeGrid: '0,0,100,0', width: 750, height: 2091 }),
        image({ x: 160, y: 872, ...picture('shi16-3') }),
        image({ x: 197, y: 764, ...picture('shi16-1') }),
        image(
          'first',
          { x: 235, ...picture('light16-1') },
          image('mine1', { ...centred, x: 140, y: 570, ...picture('pop6') }),
        ),
        image(
          'second',
          { y: 700, ...picture('light16-2') },
          image('mine2', { ...centred, x: 150, y: 560, ...picture('pop6') }),
        ),
        image(
          'third',
          { y: 1390, ...picture('light16-3') },
          image('mine3', { ...centred, x: 150, y: 540, ...picture('pop6') }),
        ),
      ),
      animation('drops', { first: { y: goes(-1100, 26, 5) }, mine1: pops(5) }),
      animation('comesFromLeft', { second: { x: goes(-750, 0, 5) }, mine2: pops(5) }),
      animation('comesFromRight', { third: { x: goes(750, 110, 5) }, mine3: pops(5) }),
    ],
    cues: [
      { line: 0.6, plays: 'drops' },
      { line: 0.4, plays: 'comesFromLeft', sound: 23 },
      { line: -0.1, plays: 'comesFromRight' },
    ],
  },
  19: {
    art: [
      image({ x: 25, ...picture('man17') }),
      image('burningEyes', { x: 25, y: 476, ...picture('yan-1') }),
      image('frame', { x: 375, y: 941, anchorX: 0.5, ...picture('kuang19') }, image(picture('man19'))),
      animation('flash', { burningEyes: { visible: shows(1) } }),
      animation('casts', { frame: { scale: goes(1.5, 1, 4) } }),
    ],
    cues: [
      { line: 0.1, plays: 'flash', sound: 34 },
      { line: -0.1, plays: 'casts', sound: 30 },
    ],
  },
  20: {
    art: [
      panel(
        { width: 750, height: 2284 },
        image({ x: 25, ...picture('man20') }),
        image({ x: 25, y: 744, ...picture('mainbg21') }),
        panel(
          { x: 30, y: 744, width: 690, height: 966 },
          image('fromRight', { y: 59, ...picture('role21-r') }),
          image('fromLeft', picture('role21-l')),
          image('glow', { ...centred, x: 348, y: 452, ...picture('man21') }),
        ),
        image(
          'blast',
          { x: 1, ...picture('man22') },
          image('bang', { ...centred, x: 548, y: 90, ...picture('pop22') }),
          image('thud', { ...centred, x: 200, y: 200, ...picture('pop22-1') }),
        ),
      ),
      animation('meet', {
        fromLeft: { x: goes(-350, -150, 5) },
        fromRight: { x: goes(540, 290, 5) },
        glow: { alpha: goes(0, 1, 1, 5) },
      }),
      animation('pulses', { glow: { scale: sways(1, 0.97, 6) } }),
      animation('explodes', { blast: { y: goes(2500, 1720, 10) }, thud: pops(10), bang: pops(12) }),
    ],
    cues: [
      { line: -0.1, plays: 'meet' },
      { line: -0.2, plays: 'pulses', loops: true },
      { line: 0.75, at: 1720, plays: 'explodes', sound: 31 },
    ],
  },
  24: {
    art: [
      image('ready', picture('man24')),
      panel(
        { x: 25, y: 522, width: 700, height: 1114 },
        image(picture('man25')),
        image(
          'star',
          { x: 290, ...picture('man26') },
          image('ting', { ...centred, x: 250, y: -20, ...picture('pop26') }),
        ),
      ),
      image(
        { y: 1636, ...picture('mainbg27') },
        image(picture('light27')),
        image({ x: 207, y: 262, ...picture('xuetiao2') }),
        image('victory', { ...centred, x: 374, y: 123, ...picture('win') }),
      ),
      animation('readies', { ready: { x: goes(-750, 0, 5) } }),
      animation('steals', { ting: pops() }),
      animation('wins', { victory: grows(5) }),
    ],
    cues: [
      { line: 0.5, plays: 'readies', sound: 32 },
      { line: -0.1, plays: 'steals', sound: 26 },
    ],
    follows: [{ part: 'star', line: -0.1, by: 1, min: 600, max: 860 }],
    hold: { edge: 'foot', swipes: [{ plays: 'wins', sound: 20 }] },
  },
};

export const comic: ComicScript = {
  strip: { ...strips3, panels },
  pages: [MainbgView1, MainbgView2, MainbgView3, MainbgView4],
  turns: [{ at: 7 }, { at: 14 }, { at: 22 }],
  turnsAtOnce: true,
};
