/** The whole world has an opinion, and he has an answer. */
import { burst, flame, focusLines, sparks } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { framed, strip } from '#art/kit/panel';
import type { Light } from '#art/kit/people/light';
import { closeUp, type PersonName, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, through } from '#art/picture';
import { comments } from './things';

/** Whoever talks about somebody stands in the dark. */
const gossip: Light = { rim: '#a08ae0', air: '#1a0c40', strength: 0.95 };

const whisperer = (who: PersonName, more: Partial<Parameters<typeof closeUp>[1]>): Drawing =>
  closeUp(who, { light: gossip, eyes: 'ahead', at: [0, 0], head: 330, ...more });

/** She is on everybody's telephone. */
const onScreen = (): Drawing =>
  at(
    74,
    40,
    stack(
      '<rect width="286" height="560" rx="34" fill="#0e0a24" stroke="#8a7ac0" stroke-width="8"/>',
      at(
        14,
        18,
        through(
          258,
          520,
          stack(
            flood(258, 520, '#2c3f80', '#b05a94'),
            closeUp('lira', {
              mood: { open: 0.7, smile: -0.7, frown: -0.9, brow: 0.2, gaze: [-0.3, 0.9] },
              look: { yaw: 16, pitch: -8 },
              at: [132, 170],
              head: 230,
              light: 'screen',
            }),
          ),
          fill => `<rect width="258" height="520" rx="20" fill="${fill}"/>`,
        ),
      ),
    ),
    1,
    -3,
  );

export const mockers: Catalogue = {
  // 210: the voices of two years and of two days.
  'pack/chapter5/bg_1/long3_1.png': strip(700, 1176, () => [
    framed(
      { width: 700, height: 600, bottom: [0, 50] },
      stack(
        flood(700, 650, '#1a1038', '#4a2a68'),
        glow(350, 420, 260, '#ffe0a0', 0.75),
        '<ellipse cx="350" cy="494" rx="130" ry="20" fill="#ffe0a0" fill-opacity=".5"/>',
        person('lira', {
          stance: 'shy',
          mood: { smile: -0.6, frown: -0.8 },
          look: { yaw: 20, pitch: -14 },
          at: [346, 494],
          height: 330,
          light: 'lamp',
        }),
        whisperer('fanGirl', {
          mood: { smile: 0.3, brow: 0.5, wry: 0.8, open: 0.8 },
          look: { yaw: -34, pitch: -6, tilt: 8 },
          at: [96, 290],
          reach: [undefined, { to: [236, 420], hold: 'cover', angle: -120 }],
        }),
        whisperer('passerBy', { mood: 'joking', look: { yaw: 36, pitch: -8 }, at: [610, 270] }),
      ),
    ),
    framed(
      { y: 632, width: 700, height: 544, top: [0, 50] },
      stack(
        flood(700, 544, '#2a1c50', '#6a3a78', 20),
        onScreen(),
        at(386, 96, comments(['代打吧', '剧本，散了', '她谁啊？', '开挂了吧', '女的？？'], 300, 72)),
      ),
    ),
  ]),
  'pack/chapter5/bg_1/long3_2.png': strip(700, 1253, () => [
    framed(
      { y: 20, width: 700, height: 600, bottom: [0, -40] },
      // Two years ago: a door that was not quite shut, and she stood beside it.
      stack(
        flood(700, 600, '#1c1240', '#2c1c54'),
        '<path d="M0 520H700V600H0z" fill="#140c2e"/>',
        '<path d="M340 0H620V530H340z" fill="#ffe2a0"/>',
        glow(470, 320, 420, '#ffd27a', 0.8),
        ['manager', 'staff']
          .map((who, i) =>
            person(who as PersonName, {
              stance: i ? 'crossed' : 'hip',
              facing: i ? 'left' : 'right',
              seen: 'side',
              at: [420 + i * 130, 530],
              height: 430,
              light: { rim: '#ffe2a0', air: '#4a2438', strength: 1 },
            }),
          )
          .join(''),
        '<path d="M228 0h116v530h-116z" fill="#44307a"/><path d="M620 0h80v600H620z" fill="#2c1c54"/><path d="M344 0h10v530h-10z" fill="#fff3cf"/><path d="M620 0h130v600L620 530z" fill="#5a3470"/><circle cx="646" cy="300" r="12" fill="#ffd27a"/>',
        '<path d="M344 530H620L560 600H120z" fill="#ffe2a0" fill-opacity=".4"/>',
        person('lira', {
          stance: 'wall',
          furniture: false,
          facing: 'left',
          mood: { open: 0.6, smile: -0.8, frown: -1, brow: 0.2, gaze: [0, 0.8] },
          look: { yaw: 30, pitch: -18 },
          at: [166, 560],
          height: 500,
          light: { rim: '#ffd27a', air: '#2c1c64', strength: 0.7 },
        }),
      ),
    ),
    framed(
      { y: 600, width: 700, height: 653, top: [40, 0] },
      stack(
        flood(700, 653, '#8a3a8c', '#ff9ac0', 30),
        focusLines(700, 653, [470, 300], '#ffffff', 1),
        closeUp('mirela', {
          mood: { smile: 0.9, lean: 0.5, open: 0.66, squint: 0.6, brow: 0.4, wry: 0.5 },
          look: { yaw: 24, pitch: 6, tilt: -6 },
          at: [476, 330],
          head: 460,
        }),
        sparkle(700, 653, 16, ['#ffffff', '#ffd0e4'], 5, 10),
      ),
    ),
  ]),
  // 211: “This time we do not hide.”
  'pack/chapter5/bg_1/long4.png': strip(700, 600, () => [
    framed(
      { width: 700, height: 592 },
      stack(
        flood(700, 592, '#33205a', '#ff7a4a', 60),
        focusLines(700, 592, [370, 320], '#ffd9a0', 0.7),
        glow(370, 320, 300, '#fff0c0', 0.9),
        closeHand('varen', { wearing: 'modern', hold: 'offer', wrist: [180, 420], angle: -8, long: 320 }),
        closeHand('lira', { hold: 'rest', wrist: [560, 230], angle: 158, long: 270 }),
        sparkle(700, 592, 24, ['#ffffff', '#ffe08a'], 8, 14),
      ),
    ),
  ]),
  'pack/chapter5/bg_1/rolebg4.png': picture(700, 1008, () =>
    framed(
      { width: 700, height: 1008 },
      stack(
        flood(700, 1008, '#7a1c3c', '#ff8a3a'),
        focusLines(700, 1008, [350, 560], '#ffd27a', 0.75),
        at(110, 1030, flame(620)),
        at(600, 1030, flame(720)),
        at(350, 560, sparks(470, '#ffe08a', 26, 5)),
        closeUp('varen', {
          wearing: 'modern',
          mood: { smile: 0.9, lean: 0.9, open: 0.84, squint: 0.4, frown: 0.5, brow: 0 },
          look: { yaw: 14, pitch: 8, tilt: -4 },
          at: [360, 590],
          head: 560,
          reach: [{ to: [130, 900], hold: 'fist', angle: -80 }],
          light: { rim: '#ffe08a', air: '#ff7a3a', strength: 0.3 },
        }),
      ),
    ),
  ),
  ...Object.fromEntries(
    [...'反击吧少女'].map((word, i) => [
      `pack/chapter5/bg_1/txtbg${i + 1}.png`,
      picture(160, 160, () =>
        at(
          80,
          80,
          `${burst(78, '#ffffff', '#7a1c3c', 11, i + 3)}${soundWord(word, 84, { fill: '#e4402c', rim: '#fff3c8', halo: '#ffffff', tilt: i % 2 ? 7 : -7 })}`,
        ),
      ),
    ]),
  ),
};
