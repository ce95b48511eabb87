/** Thunder and lightning strike back, and there is mist. */
import { focusLines, lightning, sparks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { dice, glow } from '#art/kit/light';
import { cloud, driftingCloud } from '#art/kit/outdoors/sky';
import { framed } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { lamp, street, varen } from './fighters';

const clouds = (width: number, height: number, seed: number): Drawing => {
  const roll = dice(seed);
  return Array.from({ length: Math.round(height / 110) }, (_, i) =>
    at(roll() * width - 220, 80 + i * 110, cloud(360 + roll() * 200, '#5a6ab8', '#232a68', seed + i)),
  ).join('');
};

/** The bolt comes down here, through three pictures. */
const BOLT = 330;

const half = (left: boolean) =>
  picture(750, 1624, () =>
    Array.from({ length: 15 }, (_, i) =>
      at(
        left ? -330 + (i % 3) * 60 : 190 - (i % 3) * 60,
        70 + i * 112,
        driftingCloud(900, 190, '#f0ecff', '#b8b4e0', i + (left ? 3 : 40)),
      ),
    ).join(''),
  );

export const storm: Catalogue = {
  // 10: brother and sister understand each other.
  'pack/chapter3/bg_2/man2.png': picture(700, 538, () =>
    framed(
      { width: 700, height: 538 },
      stack(
        flood(700, 538, '#1c2a6c', '#5a8ae0', 30),
        closeUp('thunder', {
          at: [190, 260],
          head: 370,
          look: { yaw: -52, pitch: -4 },
          eyes: 'ahead',
          light: 'screen',
          bottom: 560,
        }),
        closeUp('lightning', {
          at: [520, 300],
          head: 340,
          look: { yaw: 52, pitch: 6 },
          eyes: 'ahead',
          light: 'screen',
          bottom: 560,
        }),
        at(356, 250, sparks(70, '#dff0ff', 9)),
      ),
    ),
  ),
  'pack/chapter3/bg_2/man1.png': picture(170, 130, () => at(85, 66, soundWord('来！', 84))),
  'pack/chapter3/bg_2/man10.png': picture(702, 1080, () =>
    framed(
      { width: 702, height: 1080 },
      stack(
        flood(702, 1080, '#0c1244', '#4a6ad8'),
        clouds(702, 1080, 5),
        at(120, 0, lightning(700)),
        at(600, 40, lightning(560, '#fffbe0', 11)),
      ),
    ),
  ),
  'pack/chapter3/bg_2/linebg2.png': picture(700, 960, () => focusLines(700, 960, [350, 470], '#dfeaff', 0.7)),
  'pack/chapter3/bg_2/man3.png': picture(702, 969, () =>
    stack(
      glow(350, 470, 420, '#7fb0ff', 0.7),
      person('thunder', { stance: 'jumping', at: [230, 880], metre: 400, light: 'screen' }),
      person('lightning', {
        stance: 'jumping',
        at: [500, 780],
        metre: 390,
        facing: 'right',
        light: 'screen',
      }),
    ),
  ),

  // 11: it gathers, and comes down.
  'pack/chapter3/bg_2/mainbg11_1_1.png': picture(750, 3101, () =>
    stack(
      flood(750, 3101, '#0a0e38', '#3a4aa8'),
      clouds(750, 2300, 9),
      at(BOLT + 50, 640, lightning(760, '#ffffff', 4)),
      at(120, 1380, lightning(520, '#dfe8ff', 14)),
      at(640, 1320, lightning(600, '#dfe8ff', 21)),
      at(BOLT, 1300, lightning(1000, '#ffffff', 6)),
    ),
  ),
  'pack/chapter3/bg_2/11_01_01.png': picture(750, 1214, () =>
    stack(
      closeHand('thunder', {
        hold: 'clasp',
        wrist: [210, 700],
        angle: -28,
        long: 250,
        light: 'screen',
      }),
      closeHand('lightning', {
        hold: 'clasp',
        wrist: [560, 700],
        angle: -152,
        long: 230,
        left: true,
        light: 'screen',
      }),
      at(385, 560, sparks(250, '#eaf4ff', 20)),
    ),
  ),
  'pack/chapter3/bg_2/11_01_02.png': picture(750, 983, () =>
    stack(
      at(-260, 260, cloud(420, '#6a7ac8', '#2c367c', 31)),
      at(560, 560, cloud(440, '#6a7ac8', '#2c367c', 36)),
      at(-200, 900, cloud(460, '#6a7ac8', '#2c367c', 39)),
    ),
  ),
  'pack/chapter3/bg_2/11_02.png': picture(750, 860, () =>
    stack(
      street(750, 860, [1353, 1240], 1.9),
      dim(750, 860, 0.3, '#101a60'),
      at(BOLT, -80, lightning(420, '#ffffff', 9)),
    ),
  ),
  'pack/chapter3/bg_2/mainbg12.png': picture(750, 380, () =>
    at(-60, 200, driftingCloud(900, 240, '#8a9ae0', '#3a4aa0', 6)),
  ),
  'pack/chapter3/bg_2/man12.png': picture(480, 480, () =>
    stack(varen({ seen: 'back', at: [330, 440], metre: 200 }), at(212, 440, lamp(), 0.6)),
  ),
  'pack/chapter3/bg_2/pop4.png': picture(330, 210, () =>
    at(165, 105, soundWord('噼啪', 120, { fill: '#dff0ff', rim: '#23308c', tilt: 8 })),
  ),
  'pack/chapter3/bg_2/mainbg13.png': picture(750, 962, () =>
    framed(
      { width: 750, height: 962 },
      stack(
        flood(750, 962, '#3a5ad0', '#f4f8ff'),
        focusLines(750, 962, [BOLT, 640], '#ffffff', 0.7),
        at(BOLT, -40, lightning(760, '#ffffff', 6), 1),
        glow(BOLT, 660, 460, '#ffffff', 1),
        `<ellipse cx="${BOLT}" cy="720" rx="330" ry="70" fill="#23307c"/><ellipse cx="${BOLT}" cy="712" rx="270" ry="48" fill="#ffffff"/>`,
        [0, 1, 2, 3, 4, 5, 6]
          .map(
            i =>
              `<path transform="translate(${60 + i * 96} ${820 - (i % 3) * 70}) rotate(${i * 37})" d="M-30 -20L10 -34L36 6L0 30z" fill="#4a4a90" stroke="#1a1a50" stroke-width="6"/>`,
          )
          .join(''),
      ),
    ),
  ),
  'pack/chapter3/bg_2/pop5.png': picture(420, 300, () =>
    at(210, 150, soundWord('轰隆！', 150, { fill: '#ffffff', rim: '#23308c', halo: '#ffe04a', tilt: -8 })),
  ),

  // 15 and 16: he still stands.
  'pack/chapter3/bg_2/mainbg14.png': picture(750, 1624, () =>
    stack(
      street(750, 1624, [1353, 850], 1.15),
      dim(750, 1624, 0.2, '#101a60'),
      glow(375, 900, 560, '#ffb04a', 0.85),
      varen({
        stance: 'standing',
        at: [375, 1500],
        metre: 560,
        look: { yaw: 0, pitch: -4 },
        mood: { open: 0.8, smile: 0.7 },
      }),
      at(210, 1520, lamp(), 1.3),
    ),
  ),
  'pack/chapter3/bg_2/wu-l.png': half(true),
  'pack/chapter3/bg_2/wu-r.png': half(false),
};
