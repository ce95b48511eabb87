/** Who comes into the panels after the verdict. */
import { streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { dogTrots } from '#art/kit/people/dog';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, pen } from '#art/kit/shapes';
import { type Catalogue, picture } from '#art/picture';
import { file } from './eighteen';

export const verdictPeople: Catalogue = {
  // The same mark twice: he is in no hurry to understand.
  [file('pop47')]: picture(84, 110, () => at(42, 56, soundWord('？', 84, { tilt: 6 }))),
  [file('bg3_2')]: picture(752, 610, () =>
    closeUp('mirela', {
      mood: { open: 0.6, frown: -0.5, smile: -0.2 },
      look: { yaw: -46, pitch: -12 },
      eyes: 'ahead',
      at: [540, 270],
      head: 440,
      bottom: 610,
      light: 'lamp',
    }),
  ),
  [file('bg3_3')]: picture(180, 180, () => streaks(180, 180, '#ffd98a', -50, 9)),
  [file('bg3_4')]: picture(180, 180, () => streaks(180, 180, '#ffd98a', 50, 9)),
  [file('bg8_1')]: picture(383, 484, () =>
    closeUp('gamer', {
      mood: { squint: 0.7, smile: 0.6 },
      look: { yaw: 26 },
      at: [200, 240],
      head: 390,
      bottom: 484,
    }),
  ),
  [file('bg8_3')]: picture(440, 548, () =>
    closeUp('jory', {
      mood: 'afraid',
      look: { yaw: 16, pitch: -8 },
      at: [220, 190],
      head: 330,
      bottom: 548,
      light: 'lamp',
    }),
  ),
  [file('bg8_4')]: picture(440, 548, () =>
    [
      [70, 120],
      [390, 90],
      [410, 220],
    ]
      .map(([x, y]) =>
        at(x as number, y as number, `<path d="M0 -30Q22 6 0 22Q-22 6 0 -30z" fill="#bfe8ff" ${pen(5)}/>`),
      )
      .join(''),
  ),
  [file('bg8_5')]: picture(440, 548, () =>
    closeHand('jory', { hold: 'cover', wrist: [340, 440], angle: -128, long: 180, light: 'lamp' }),
  ),
  [file('bg9_1')]: picture(137, 400, () =>
    closeUp('mirela', { mood: 'smile', look: { yaw: 30 }, at: [96, 190], head: 300, bottom: 400 }),
  ),
  [file('bg9_2')]: picture(180, 400, () =>
    closeUp('mirela', {
      mood: { open: 0.7, smile: 0.3, squint: 0.2, brow: -0.3 },
      look: { yaw: 30 },
      at: [139, 190],
      head: 300,
      bottom: 400,
    }),
  ),
  [file('bg10_2')]: picture(330, 260, () => dogTrots(150, 240, 0.66)),
};
