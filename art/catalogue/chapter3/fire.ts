/** Q: he raises his hands, and two of them fall. */
import { flame, focusLines, sparks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { framed } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { street } from './fighters';

/** Three moments of one spell, over each other. */
const spell = (light: number, hands?: () => Drawing) =>
  picture(700, 600, () =>
    framed(
      { width: 700, height: 600 },
      stack(
        street(700, 600, [1353, 560], 1.7),
        dim(700, 600, 0.35, '#2a1060'),
        light > 0 ? glow(350, 330, 560, '#ff8a3a', light) : '',
        light > 0.9 ? at(350, 270, sparks(340, '#ffe08a', 20)) : '',
        closeUp('varen', {
          wearing: 'game',
          at: [350, 250],
          head: 330,
          look: { yaw: 0, pitch: -6 },
          mood: { open: 0.8, smile: light ? 0.8 : 0, frown: 0.3 },
          light: 'night',
          bottom: 620,
        }),
        hands?.() ?? '',
      ),
    ),
  );
const raised = (open: 'relaxed' | 'open'): Drawing =>
  closeHand('varen', { hold: open, wrist: [110, 520], angle: -70, long: 190 }) +
  closeHand('varen', { hold: open, wrist: [590, 520], angle: -110, long: 190, left: true });

export const fire: Catalogue = {
  'pack/chapter3/bg_2/role3.png': spell(0),
  'pack/chapter3/bg_2/role4.png': spell(0.5, () =>
    stack(raised('relaxed'), at(110, 330, flame(90)), at(590, 330, flame(90))),
  ),
  'pack/chapter3/bg_2/role5.png': spell(0.95, () =>
    stack(raised('open'), at(130, 350, flame(260)), at(570, 350, flame(260))),
  ),
  // They turn round.
  'pack/chapter3/bg_2/role6.png': picture(700, 576, () =>
    framed(
      { width: 700, height: 576, top: [0, 0] },
      stack(
        flood(700, 576, '#3a1460', '#ff7a3a'),
        focusLines(700, 576, [350, 420], '#ffb06a', 0.8),
        closeUp('boulder', {
          at: [130, 230],
          head: 300,
          mood: 'surprised',
          look: { yaw: -20 },
          light: 'lamp',
          bottom: 600,
        }),
        closeUp('archer', {
          at: [570, 250],
          head: 290,
          mood: 'surprised',
          look: { yaw: 24 },
          light: 'lamp',
          bottom: 600,
        }),
        closeUp('thunder', { at: [350, 290], head: 270, mood: 'surprised', light: 'lamp', bottom: 600 }),
        at(350, 60, soundWord('！！', 110)),
      ),
    ),
  ),
  // Meanwhile at the machines.
  'pack/chapter3/bg_2/kuang.png': picture(701, 568, () =>
    framed({ width: 701, height: 568 }, flood(701, 568, '#ffb04a', '#ff5a2a')),
  ),
  'pack/chapter3/bg_2/mainbg6.png': picture(701, 568, () =>
    framed(
      { width: 701, height: 568 },
      stack(
        place('cafe', { width: 701, height: 568, time: 'day', at: [600, 760], zoom: 2 }),
        glow(350, 568, 520, '#ff8a3a', 0.8),
        closeUp('bigFan', {
          at: [190, 250],
          head: 330,
          mood: 'surprised',
          look: { yaw: -14, pitch: -10 },
          light: 'lamp',
          bottom: 580,
        }),
        closeUp('grandpa', {
          at: [520, 290],
          head: 300,
          mood: 'surprised',
          look: { yaw: 16, pitch: -10 },
          light: 'lamp',
          bottom: 580,
        }),
      ),
    ),
  ),
  'pack/chapter3/bg_2/mainbg7.png': picture(700, 1100, () =>
    framed(
      { width: 700, height: 1100 },
      stack(
        flood(700, 1100, '#4a1040', '#ff6a2a'),
        at(350, 1130, flame(1120)),
        at(90, 1130, flame(620)),
        at(620, 1130, flame(700)),
        at(350, 540, sparks(400, '#ffe08a', 16)),
        person('boulder', { stance: 'thrown', at: [330, 620], metre: 340, light: 'lamp' }),
        person('archer', { stance: 'falling', at: [420, 1010], metre: 330, facing: 'right', light: 'lamp' }),
      ),
    ),
  ),
  'pack/chapter3/bg_2/linebg.png': picture(690, 1060, () =>
    focusLines(690, 1060, [345, 560], '#fff0b8', 0.7),
  ),
  'pack/chapter3/bg_2/pop2.png': picture(380, 340, () => at(190, 170, soundWord('轰！', 200, { tilt: -10 }))),

  // 8: little is left of him.
  'pack/chapter3/bg_2/mianbg8.png': picture(750, 1624, () =>
    stack(
      street(750, 1624, [1353, 700], 1.15),
      dim(750, 1624, 0.45, '#2a0c3c'),
      closeUp('varen', {
        wearing: 'game',
        at: [375, 1290],
        head: 520,
        look: { yaw: 12, pitch: -6, tilt: 6 },
        mood: { open: 0.76, smile: 0.4, frown: 0.2 },
        light: 'night',
        bottom: 1700,
      }),
    ),
  ),
  'pack/chapter3/bg_2/light3.png': picture(750, 420, () => glow(375, 210, 370, '#ff3a3a', 0.8, 0.5)),
  'pack/chapter3/bg_2/xuetiao.png': picture(684, 110, () =>
    stack(
      '<rect x="5" y="40" width="674" height="62" rx="20" fill="#0d0c26" stroke="#ffffff" stroke-width="7"/><rect x="18" y="53" width="96" height="36" rx="10" fill="#ff3a3a"/>',
      words(
        '路过的 · Varen',
        342,
        32,
        34,
        '#ffffff',
        'stroke="#0d0c26" stroke-width="8" paint-order="stroke"',
      ),
    ),
  ),
  'pack/chapter3/bg_2/shabg.png': picture(350, 260, () => kills('双杀')),
};

/** What the whole hall hears. */
export function kills(word: string): Drawing {
  return stack(
    at(175, 130, sparks(170, '#ffe08a', 14)),
    at(175, 130, soundWord(word, 150, { fill: '#ffe04a', rim: '#a8203c', tilt: -5 })),
  );
}
