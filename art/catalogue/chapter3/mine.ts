/** Three are left, and each of them wants to strike the last blow. */
import { burst, flame, focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { framed } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { type Foe, foe, street } from './fighters';

/** Somebody in a ray of their own colour, who wants the last blow. */
const greedy = (
  [width, height]: readonly [number, number],
  name: Foe,
  [from, to]: readonly [string, string],
  slant: number,
) =>
  picture(width, height, () => {
    const edge = slant > 0 ? ([slant, 0] as const) : ([0, -slant] as const);
    return framed(
      { width, height: height - 40, top: edge, bottom: edge, rim: '#ffffff' },
      stack(
        flood(width, height, from, to),
        focusLines(width, height, [width / 2, height * 0.4], '#ffffff', 0.7),
        closeUp(name, {
          at: [width * 0.6, height * 0.42],
          head: 380,
          look: { yaw: slant / 3, pitch: -6 },
          mood: 'joking',
          bottom: height,
          light: 'lamp',
        }),
      ),
    );
  });

const stone = (size: number) =>
  picture(
    size,
    size * 0.6,
    () =>
      `<path d="M8 ${size * 0.4}L${size * 0.3} 10L${size * 0.72} ${size * 0.08}L${size - 8} ${size * 0.42}L${size * 0.6} ${size * 0.56}H${size * 0.2}z" fill="#5a4a94" ${pen(7)}/><path d="M${size * 0.3} 14L${size * 0.72} ${size * 0.1}L${size * 0.5} ${size * 0.3}z" fill="#8a7ac4"/>`,
  );

const hisFace = (isBurning: boolean): Drawing =>
  stack(
    flood(700, 941, isBurning ? '#7a1c2c' : '#241850', isBurning ? '#ff7a2a' : '#5a3a94'),
    focusLines(700, 941, [350, 560], isBurning ? '#ffd27a' : '#8a7ac4', 0.9),
    closeUp('varen', {
      wearing: 'game',
      at: [350, 470],
      head: 1000,
      look: { yaw: 0, pitch: -3 },
      mood: { open: isBurning ? 1 : 0.7, frown: 0.6, smile: 0.2 },
      light: isBurning ? 'lamp' : 'night',
      bottom: 1000,
    }),
    isBurning ? glow(230, 570, 130, '#ffd24a', 0.95) + glow(470, 570, 130, '#ffd24a', 0.95) : '',
  );

const keys = (): Drawing =>
  [
    ['W', 70, 150],
    ['E', 270, 130],
    ['R', 470, 110],
    ['Q', -130, 170],
    ['A', -90, 380],
    ['S', 120, 360],
    ['D', 330, 340],
    ['F', 540, 320],
  ]
    .map(
      ([letter, x, y]) =>
        `<g transform="translate(${x} ${y}) rotate(-6)"><rect width="180" height="180" rx="30" fill="#1a1440"/><rect x="4" y="-12" width="172" height="164" rx="26" fill="${letter === 'Q' ? '#ff8a4a' : '#4a448c'}" ${pen(6)}/>${words(String(letter), 88, 96, 92, '#fff6e4')}</g>`,
    )
    .join('');

/** Two heads have met. */
const ouch = { open: 1.3, frown: 0.9, brow: 0.4, smile: -0.8, gape: 1, wide: 1 };

export const mine: Catalogue = {
  // 17: her eyes, and a finger above a key.
  'pack/chapter3/bg_2/man14.png': picture(700, 941, () =>
    framed(
      { width: 700, height: 941 },
      stack(
        flood(700, 941, '#141244', '#4a3a94'),
        glow(350, 900, 620, '#6ae0ff', 0.6),
        closeUp('lira', {
          at: [350, 500],
          head: 820,
          look: { yaw: 6, pitch: -6 },
          mood: { open: 0.9, frown: 0.5, smile: -0.1 },
          light: 'screen',
          bottom: 1000,
        }),
      ),
    ),
  ),
  'pack/chapter3/bg_2/man15.png': picture(750, 683, () =>
    framed(
      { width: 750, height: 683 },
      stack(
        flood(750, 683, '#2a1c60', '#e0604a'),
        at(330, 190, keys()),
        closeHand('lira', { hold: 'point', wrist: [520, 90], angle: 142, long: 330, light: 'screen' }),
        at(140, 110, soundWord('Q！', 130)),
      ),
    ),
  ),

  // 18: “mine”, three times.
  'pack/chapter3/bg_2/mainbg16_1.png': picture(750, 2091, () =>
    stack(street(750, 2091, [1353, 812], 1), dim(750, 2091, 0.5, '#1a1048')),
  ),
  'pack/chapter3/bg_2/shi16-1.png': stone(260),
  'pack/chapter3/bg_2/shi16-3.png': stone(340),
  'pack/chapter3/bg_2/light16-1.png': greedy([500, 680], 'thunder', ['#1c3a9c', '#6ab0ff'], 40),
  'pack/chapter3/bg_2/light16-2.png': greedy([620, 680], 'lightning', ['#b8862a', '#fff09a'], -40),
  'pack/chapter3/bg_2/light16-3.png': greedy([640, 680], 'fairy', ['#c2508a', '#ffd0e8'], 40),
  'pack/chapter3/bg_2/pop6.png': picture(300, 200, () => at(150, 100, soundWord('我的！', 104))),

  // 19: his eyes, his hands.
  'pack/chapter3/bg_2/man17.png': picture(700, 941, () =>
    framed({ width: 700, height: 941 }, hisFace(false)),
  ),
  // What lies at this height of his face.
  'pack/chapter3/bg_2/yan-1.png': picture(700, 200, () =>
    framed({ width: 700, height: 200, rim: '#ffd24a' }, at(0, -476, hisFace(true))),
  ),
  'pack/chapter3/bg_2/kuang19.png': picture(750, 756, () =>
    framed({ width: 750, height: 756 }, flood(750, 756, '#7a1c3c', '#ff8a3a')),
  ),
  'pack/chapter3/bg_2/man19.png': picture(750, 756, () =>
    framed(
      { width: 750, height: 756 },
      stack(
        flood(750, 756, '#7a1c3c', '#ff8a3a'),
        focusLines(750, 756, [375, 330], '#ffd27a', 0.8),
        at(375, 470, flame(420)),
        closeHand('varen', { hold: 'open', wrist: [150, 620], angle: -52, long: 300, light: 'lamp' }),
        closeHand('varen', {
          hold: 'open',
          wrist: [600, 620],
          angle: -128,
          long: 300,
          left: true,
          light: 'lamp',
        }),
        at(375, 250, sparks(300, '#ffe08a', 16)),
      ),
    ),
  ),

  // 20: two who run at the same man, and meet each other.
  'pack/chapter3/bg_2/man20.png': picture(700, 744, () =>
    framed(
      { width: 700, height: 744 },
      stack(
        street(700, 744, [1353, 1100], 1.8),
        streaks(700, 744, '#dff0ff', 4, 30),
        foe('thunder', { stance: 'running', facing: 'right', at: [170, 700], metre: 280 }, 0.7),
        foe('lightning', { stance: 'running', at: [540, 690], metre: 270 }, 0.6),
      ),
    ),
  ),
  'pack/chapter3/bg_2/mainbg21.png': picture(700, 976, () =>
    framed(
      { width: 700, height: 976 },
      stack(flood(700, 976, '#23306e', '#ff9a5a'), focusLines(700, 976, [350, 480], '#fff0c8', 0.8)),
    ),
  ),
  'pack/chapter3/bg_2/role21-l.png': picture(500, 966, () =>
    closeUp('thunder', {
      at: [220, 450],
      head: 560,
      look: { yaw: -72 },
      eyes: 'ahead',
      mood: ouch,
      light: 'lamp',
      bottom: 966,
    }),
  ),
  'pack/chapter3/bg_2/role21-r.png': picture(500, 907, () =>
    closeUp('lightning', {
      at: [270, 400],
      head: 500,
      look: { yaw: 72 },
      eyes: 'ahead',
      mood: ouch,
      light: 'lamp',
      bottom: 907,
    }),
  ),
  'pack/chapter3/bg_2/man21.png': picture(690, 904, () =>
    stack(
      glow(335, 540, 260, '#fff6d0', 0.9),
      at(335, 540, burst(170, '#fff6d0', '#ff8a3a')),
      at(335, 540, soundWord('咚！', 140)),
    ),
  ),
  'pack/chapter3/bg_2/man22.png': picture(750, 564, () =>
    framed(
      { width: 750, height: 564 },
      stack(
        flood(750, 564, '#5a1438', '#ff8a3a'),
        at(375, 590, flame(620)),
        at(120, 590, flame(380)),
        at(640, 590, flame(420)),
        person('thunder', { stance: 'thrown', at: [170, 420], metre: 220, light: 'lamp' }),
        person('lightning', { stance: 'thrown', at: [590, 500], metre: 220, facing: 'right', light: 'lamp' }),
      ),
    ),
  ),
  'pack/chapter3/bg_2/pop22.png': picture(280, 240, () => at(140, 120, soundWord('轰！', 150))),
  'pack/chapter3/bg_2/pop22-1.png': picture(260, 220, () =>
    at(130, 110, soundWord('砰！', 130, { tilt: 8 })),
  ),
};
