/** The fight begins: one against five, and then he stands behind them. */
import { focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { framed } from '#art/kit/panel';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { foe, lamp, street, varen } from './fighters';

/** Five of them, as whoever stands before them sees them. */
const theyCome = (): Drawing =>
  stack(
    foe('boulder', { stance: 'hip', at: [126, 1190], metre: 340 }),
    foe('archer', { stance: 'crossed', at: [538, 1190], metre: 340 }),
    foe('thunder', { stance: 'hip', at: [336, 1190], metre: 340 }),
    foe('lightning', { stance: 'crossed', at: [226, 1330], metre: 360 }),
    foe('fairy', { stance: 'waving', at: [622, 1330], metre: 360 }),
  );

const pk = (tilt: number, fill: string): Drawing =>
  at(110, 84, soundWord('PK', 104, { fill, rim: '#2a1040', tilt }));

export const blink: Catalogue = {
  'pack/chapter3/bg_2/mainbg1.png': picture(750, 1624, () =>
    stack(
      street(750, 1624, [1353, 600], 1.1),
      dim(750, 1624, 0.3, '#a8203c'),
      focusLines(750, 1624, [375, 700], '#ff8a6a', 0.8),
      theyCome(),
      framed(
        { x: -10, y: 1110, width: 770, height: 530, top: [60, 0], rim: '#ffffff' },
        stack(
          flood(770, 590, '#10184a', '#2f5ad0'),
          focusLines(770, 590, [410, 380], '#7fb0ff', 0.8, 8),
          varen({ stance: 'away', at: [430, 1140], metre: 520, bottom: 600 }),
          at(140, 490, lamp(), 1.2),
        ),
      ),
    ),
  ),
  'pack/chapter3/bg_2/light1.png': picture(
    744,
    330,
    () => `<path d="M0 60L420 0L330 330H0z" fill="#ff3a3a" fill-opacity=".72"/>`,
  ),
  'pack/chapter3/bg_2/light2.png': picture(
    760,
    350,
    () => `<path d="M440 10L760 0V290L350 345z" fill="#2f7aff" fill-opacity=".72"/>`,
  ),
  'pack/chapter3/bg_2/pk1_1.png': picture(220, 170, () => pk(-6, '#ffffff')),
  'pack/chapter3/bg_2/pk1_2.png': picture(220, 170, () => pk(4, '#ffe04a')),
  'pack/chapter3/bg_2/pk1_3.png': picture(220, 170, () => pk(-10, '#ffffff')),
  'pack/chapter3/bg_2/pk1_4.png': picture(220, 170, () => pk(2, '#ffe04a')),

  // 3: he steps back, and they run at him.
  'pack/chapter3/bg_2/mainbg2.png': picture(701, 739, () =>
    framed(
      { width: 701, height: 739 },
      stack(
        street(701, 739, [1700, 1100], 2),
        dim(701, 739, 0.25, '#2a1060'),
        streaks(701, 739, '#ffd0c0', 8, 34),
      ),
    ),
  ),
  'pack/chapter3/bg_2/role1.png': picture(701, 739, () =>
    stack(
      foe('boulder', { stance: 'running', at: [540, 720], metre: 300 }),
      varen({
        stance: 'standing',
        facing: 'right',
        look: { yaw: -50 },
        eyes: 'ahead',
        at: [190, 790],
        metre: 370,
      }),
    ),
  ),
  'pack/chapter3/bg_2/pop1.png': picture(240, 180, () => at(120, 90, soundWord('退！', 110, { tilt: 6 }))),
  // All of them look at his lamp.
  'pack/chapter3/bg_2/mainbg3.png': picture(750, 1716, () =>
    framed(
      { width: 750, height: 1716 },
      stack(
        street(750, 1716, [1353, 812], 1),
        at(424, 1100, lamp(), 0.62),
        foe('boulder', { seen: 'back', at: [92, 1170], metre: 240 }),
        foe('archer', { seen: 'back', at: [318, 1150], metre: 240 }),
        foe('thunder', { seen: 'back', at: [204, 1240], metre: 240 }),
        foe('fairy', { seen: 'back', at: [670, 1170], metre: 240 }),
        foe('lightning', { seen: 'back', at: [548, 1230], metre: 240 }),
        at(600, 520, soundWord('？', 130, { tilt: 12 })),
        at(160, 560, soundWord('？', 96, { tilt: -14 })),
      ),
    ),
  ),
  // He looks at us from behind them.
  'pack/chapter3/bg_2/role2.png': picture(600, 1000, () =>
    stack(
      glow(300, 420, 300, '#ff9a4a', 0.9),
      at(300, 300, sparks(290, '#ffe08a')),
      varen({
        stance: 'hip',
        look: { yaw: -18, pitch: -4 },
        mood: 'smile',
        at: [300, 1400],
        metre: 640,
        bottom: 1000,
      }),
    ),
  ),
};
