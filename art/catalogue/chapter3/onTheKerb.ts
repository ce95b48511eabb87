/** Episode 1: whoever can't stand yet isn't left alone down there. */
import { glow } from '#art/kit/light';
import { modelled } from '#art/kit/modelled';
import { distant } from '#art/kit/people/draw/paint';
import { lit } from '#art/kit/people/light';
import { person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { shoe } from './road';

const [WIDTH, HEIGHT] = [750, 1624];

const pavement = (people: () => readonly Drawing[]) =>
  picture(WIDTH, HEIGHT, () =>
    stack(
      distant(
        stack(
          at(
            -20,
            -20,
            place('shoppingStreet', {
              width: WIDTH + 40,
              height: 440,
              time: 'day',
              at: [900, 1050],
              zoom: 1.4,
            }),
          ),
          at(-20, 400, flood(WIDTH + 40, HEIGHT - 380, '#f0dccb', '#d8b4ac')),
          '<path d="M-20 470H770M-20 580H770M-20 740H770M-20 960H770M-20 1260H770M330 400L260 1650M520 400L640 1650M140 400L-120 1650M700 400L1010 1650" fill="none" stroke="#c8a49c" stroke-width="5" stroke-opacity=".7"/>',
        ),
        4,
      ),
      glow(420, 460, 460, '#fff2cc', 0.6),
      ...people(),
    ),
  );

export const onTheKerb: Catalogue = {
  // She looks down at him.
  'pack/chapter3/bg_1/kneels.png': pavement(() => [
    lit(
      person('varen', {
        wearing: 'modern',
        stance: 'crouching',
        from: 20,
        above: 20,
        lens: 0.07,
        look: { yaw: 6, pitch: 16 },
        eyes: 'reader',
        mood: { open: 0.8, smile: 0.5, frown: -0.6, blush: 0.4 },
        at: [450, 850],
        metre: 690,
      }),
      'day',
      1,
    ),
    at(286, 852, modelled(shoe(), 0.55), 1.05),
  ]),
  // In a coat that has cost her forty-six keys.
  'pack/chapter3/bg_1/sitsToo.png': pavement(() => [
    lit(
      person('lira', {
        stance: 'knees',
        facing: 'right',
        mood: { open: 1.15, brow: 0.4, gape: 0.1, smile: -0.1, blush: 0.6 },
        look: { yaw: -40 },
        eyes: 'ahead',
        at: [196, 850],
        metre: 640,
      }),
      'day',
      1,
    ),
    lit(
      person('varen', {
        wearing: 'modern',
        stance: 'crossLegged',
        mood: { open: 0.75, smile: 0.5 },
        look: { yaw: 34 },
        eyes: 'ahead',
        at: [540, 860],
        metre: 640,
        furniture: false,
      }),
      'day',
      1,
    ),
  ]),
};
