/** Somebody of the story, from a few lines of data. */

import { mix } from '#art/kit/tone';
import type { Build } from '../body/skeleton';
import { dress, type Garment } from '../clothes/dress';
import type { Cut } from '../head/character';
import { act, type Expression } from '../head/expression';
import type { Complexion, Features } from '../head/features';
import type { HairColours } from '../head/hair';
import { man, type Skull, woman } from '../head/skull';
import type { Wearable } from '../head/worn/wearable';
import type { Person } from './person';
import type { Thing } from './things/thing';

interface Clothes {
  clothes: readonly Garment[];
  /** Instead of what is usually worn on the head, and of the usual haircut. */
  wears?: readonly Wearable[];
  cut?: Cut;
}

interface Look<Occasion extends string> extends Clothes {
  skull?: Skull;
  skin: Complexion;
  iris: Features['iris'];
  lash?: string;
  brow?: Partial<Features['brow']>;
  eye?: Partial<Features['eye']>;
  nose?: Partial<Features['nose']>;
  mouth?: Partial<Features['mouth']>;
  /** Half the width of the neck, if it is not the body's usual one. */
  neck?: number;
  age?: number;
  flesh?: number;
  cut: Cut;
  hair: HairColours;
  build: (head: number) => Build;
  /** In centimetres. */
  tall: number;
  /** What else they wear, by occasion. */
  wardrobe?: Readonly<Record<Occasion, Clothes>>;
  /** In the hand, in the stance `holding`. */
  holds?: Thing;
  rest?: Partial<Expression>;
}

type Kind = Pick<Features, 'brow' | 'eye' | 'nose' | 'mouth' | 'skull'>;

const his: Kind = {
  skull: man,
  brow: { colour: '', thick: 12, arch: 0, gentle: 0.4 },
  eye: { tall: 0.76, wide: 0.9, tilt: 2, iris: 0.94, lashes: 0.74, wing: 0, fold: 0.7 },
  nose: { size: 0.95, tip: 62 },
  mouth: { y: 119, wide: 1, full: 0.1 },
};
const hers: Kind = {
  skull: woman,
  brow: { colour: '', thick: 8, arch: 2, gentle: 0.6 },
  eye: { tall: 1, wide: 0.94, tilt: 2, iris: 1.06, lashes: 1.02, wing: 0.3, fold: 0.7 },
  nose: { size: 0.58, tip: 52 },
  mouth: { y: 103, wide: 0.96, full: 0.5 },
};

const from =
  (kind: Kind) =>
  <Occasion extends string = never>(look: Look<Occasion>): Person<Occasion> => {
    const { hair, cut, build, wears, tall, age = 0, flesh = 0, skin, iris } = look;
    const face: Features = {
      skull: look.skull ?? kind.skull,
      complexion: skin,
      iris,
      lash: look.lash ?? mix(hair.line, '#1c0c14', 0.5),
      brow: { ...kind.brow, colour: mix(hair.colour, hair.line, 0.45), ...look.brow },
      // eyes grow smaller and heavier with the years
      eye: {
        ...kind.eye,
        tall: kind.eye.tall * (1 - 0.2 * age),
        hood: 0.5 * age,
        pouch: 0.5 * age,
        ...look.eye,
      },
      nose: { ...kind.nose, ...look.nose },
      mouth: { ...kind.mouth, ...look.mouth },
      neck: look.neck ?? build(1).throat ?? 66,
      age,
      flesh,
    };
    const attire = ([occasion, other]: [string, Clothes]) => [
      occasion,
      {
        outfit: dress(other.clothes, skin),
        wears: other.wears,
        hair: other.cut && { ...other.cut, colours: hair },
      },
    ];
    return {
      face,
      hair: { ...cut, colours: hair },
      wears,
      build,
      tall,
      holds: look.holds,
      outfit: dress(look.clothes, skin),
      wardrobe: Object.fromEntries(Object.entries<Clothes>(look.wardrobe ?? {}).map(attire)),
      rest: act(look.rest ?? {}),
    };
  };

export const aMan = from(his);
export const aWoman = from(hers);
