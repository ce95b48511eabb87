/** One blow is missing. Somebody else strikes it. */
import { flame, focusLines, sparks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow, ramp } from '#art/kit/light';
import { framed } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { foe, lamp, street, tag, varen } from './fighters';
import { kills } from './fire';

/** Silver, with a tail of light. It comes from the right. */
export const star = (): Drawing => {
  const [tail, tailFill] = ramp(
    [
      [0, '#ffb0e0', 0.95],
      [1, '#b08aff', 0],
    ],
    90,
  );
  const points = Array.from({ length: 10 }, (_, i) => {
    const a = (i / 10) * Math.PI * 2 - Math.PI / 2;
    const r = i % 2 ? 46 : 108;
    return `${(Math.cos(a) * r).toFixed(1)} ${(Math.sin(a) * r).toFixed(1)}`;
  }).join('L');
  return stack(
    `${tail}<path d="M150 60L690 0V240L150 220z" fill="${tailFill}"/>`,
    glow(140, 140, 150, '#ffd0f0', 0.9),
    at(
      140,
      140,
      `<path d="M${points}z" fill="#f4f0ff" ${pen(8, '#5a2a7a')}/><path d="M0 -70L16 -20L60 -18" fill="none" stroke="#ffffff" stroke-width="10"/>`,
      1,
      14,
    ),
  );
};

export const stolen: Catalogue = {
  // 23: four.
  'pack/chapter3/bg_2/mainbg23.png': picture(749, 1627, () =>
    stack(
      street(749, 1627, [1353, 812], 1.1),
      glow(250, 1250, 520, '#ff9a4a', 0.6),
      varen({
        stance: 'standing',
        facing: 'right',
        look: { yaw: -46 },
        eyes: 'ahead',
        at: [230, 1560],
        metre: 420,
      }),
      foe('fairy', { stance: 'shy', at: [570, 1400], metre: 300, mood: 'afraid' }, 0.12),
    ),
  ),
  'pack/chapter3/bg_2/man23.png': picture(350, 260, () => kills('四杀')),

  // 24: his hand, her star, and somebody's victory.
  'pack/chapter3/bg_2/man24.png': picture(750, 522, () =>
    framed(
      { width: 750, height: 522 },
      stack(
        flood(750, 522, '#7a1c3c', '#ff8a3a'),
        focusLines(750, 522, [520, 240], '#ffd27a', 0.8),
        closeUp('varen', {
          wearing: 'game',
          at: [210, 250],
          head: 380,
          look: { yaw: -28 },
          eyes: 'ahead',
          mood: 'smile',
          light: 'lamp',
          bottom: 540,
        }),
        closeHand('varen', { hold: 'open', wrist: [520, 470], angle: -70, long: 230, light: 'lamp' }),
        at(590, 260, flame(190)),
      ),
    ),
  ),
  'pack/chapter3/bg_2/man25.png': picture(700, 1114, () =>
    framed(
      { width: 700, height: 1114 },
      stack(
        street(700, 1114, [1353, 1000], 1.5),
        dim(700, 1114, 0.25, '#2a1048'),
        person('fairy', {
          stance: 'kneeling',
          at: [210, 980],
          metre: 440,
          facing: 'right',
          mood: 'afraid',
          light: 'night',
        }),
        at(210, 500, tag('大爷', 0.03), 1.3),
        at(590, 980, lamp(), 0.8),
      ),
    ),
  ),
  'pack/chapter3/bg_2/man26.png': picture(700, 280, star),
  'pack/chapter3/bg_2/pop26.png': picture(300, 210, () =>
    at(150, 105, soundWord('叮～', 120, { fill: '#ffd0f0', rim: '#7a2a8c', tilt: 6 })),
  ),
  'pack/chapter3/bg_2/mainbg27.png': picture(750, 699, () =>
    framed(
      { width: 750, height: 699 },
      stack(
        flood(750, 699, '#23306e', '#8a5ab8'),
        focusLines(750, 699, [375, 130], '#ffe9a8', 0.8),
        closeUp('varen', {
          wearing: 'game',
          at: [375, 520],
          head: 330,
          look: { yaw: 0, pitch: 2 },
          mood: 'surprised',
          light: 'lamp',
          bottom: 720,
        }),
        closeHand('varen', { hold: 'open', wrist: [620, 690], angle: -84, long: 170, light: 'lamp' }),
        at(636, 516, flame(70)),
      ),
    ),
  ),
  'pack/chapter3/bg_2/light27.png': picture(750, 699, () => glow(375, 123, 360, '#ffe08a', 0.85, 0.6)),
  'pack/chapter3/bg_2/xuetiao2.png': picture(336, 70, () =>
    stack(
      '<rect x="3" y="3" width="330" height="64" rx="16" fill="#0d0c26" fill-opacity=".88" stroke="#ff9ad8" stroke-width="5"/>',
      words('小星星', 84, 46, 34, '#ff9ad8'),
      words('×', 168, 46, 34, '#ffffff'),
      words('大爷', 248, 46, 34, '#ff8a7a'),
    ),
  ),
  'pack/chapter3/bg_2/win.png': picture(560, 260, () =>
    at(
      280,
      130,
      sparks(150, '#ffe08a', 18) + soundWord('胜利', 170, { fill: '#ffe04a', rim: '#7a2418', tilt: -4 }),
    ),
  ),
};
