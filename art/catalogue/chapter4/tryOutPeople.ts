/** Who comes into the panels of the try-out. */
import { sparks } from '#art/kit/effects/lines';
import { closeUp, person } from '#art/kit/people/person';
import { at, stack } from '#art/kit/shapes';
import { playersChair } from '#art/kit/things/computers';
import { type Catalogue, picture } from '#art/picture';
import { eighteen, file, warm } from './eighteen';

export const tryOutPeople: Catalogue = {
  [file('bg1_1')]: picture(400, 780, () =>
    person('mirela', {
      stance: 'waving',
      mood: 'smile',
      look: { yaw: 30 },
      eyes: 'ahead',
      at: [180, 757],
      height: 740,
      ...warm,
    }),
  ),
  [file('star1')]: picture(240, 240, () => at(120, 120, sparks(110, '#fff0a0', 14, 3))),
  [file('star2')]: picture(240, 240, () => at(120, 120, sparks(110, '#ffffff', 14, 8))),
  [file('bg2_1')]: picture(690, 536, () =>
    person('jory', { stance: 'shy', mood: 'afraid', at: [250, 1160], height: 990, facing: 'right' }),
  ),
  [file('bg3_8')]: picture(420, 560, () =>
    closeUp('lira', {
      ...eighteen,
      mood: 'smile',
      look: { yaw: -30 },
      eyes: 'ahead',
      facing: 'right',
      at: [200, 250],
      head: 400,
      bottom: 560,
      ...warm,
    }),
  ),
  [file('bg3_5')]: picture(290, 385, () =>
    closeUp('mirela', {
      mood: 'smile',
      look: { yaw: 30 },
      eyes: 'ahead',
      at: [150, 170],
      head: 290,
      bottom: 385,
      ...warm,
    }),
  ),
  [file('bg3_9')]: picture(688, 550, () =>
    closeUp('lira', {
      ...eighteen,
      mood: 'joking',
      look: { yaw: -14 },
      at: [470, 290],
      head: 470,
      bottom: 550,
      ...warm,
    }),
  ),
  [file('bg3_7')]: picture(340, 365, () =>
    closeUp('ostan', {
      mood: { brow: 0.2 },
      look: { yaw: 18 },
      at: [180, 160],
      head: 270,
      bottom: 365,
      light: 'screen',
    }),
  ),
  [file('long4_1')]: picture(490, 605, () =>
    closeUp('mirela', {
      mood: { open: 1.2, gape: 1, brow: -0.3 },
      look: { yaw: 24 },
      eyes: 'ahead',
      at: [260, 290],
      head: 470,
      bottom: 605,
      ...warm,
    }),
  ),
  [file('bg5_1')]: picture(260, 290, () =>
    closeUp('staff', {
      mood: { open: 1.2, brow: 0.9 },
      look: { yaw: 34 },
      eyes: 'ahead',
      at: [140, 130],
      head: 230,
      bottom: 290,
      light: 'screen',
    }),
  ),
  [file('bg6_2')]: picture(330, 660, () =>
    person('lira', { ...eighteen, stance: 'cheering', mood: 'joking', at: [160, 650], height: 560, ...warm }),
  ),
  [file('bg6_1')]: picture(190, 330, () =>
    closeUp('mirela', {
      mood: 'hurt',
      look: { yaw: 62 },
      eyes: 'ahead',
      at: [100, 140],
      head: 250,
      bottom: 330,
      light: 'lamp',
    }),
  ),
  [file('bg7_3')]: picture(386, 690, () =>
    stack(
      at(258, 600, playersChair('#ff7f6a'), 3.5),
      person('mirela', {
        stance: 'armchair',
        mood: { open: 0.7, frown: -0.4 },
        look: { yaw: 30, pitch: -8 },
        eyes: 'ahead',
        at: [236, 608],
        height: 680,
        furniture: false,
        ...warm,
      }),
    ),
  ),
  [file('bg7_2')]: picture(742, 690, () =>
    person('lira', {
      ...eighteen,
      stance: 'running',
      mood: 'afraid',
      eyes: 'ahead',
      at: [400, 960],
      height: 900,
      ...warm,
    }),
  ),
};
