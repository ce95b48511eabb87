/** Other ways to look at somebody: past their shoulder, only at a hand, with a head far too large. */
import type { Drawing } from '#art/picture';
import { drawHand, type HandLook } from './body/hand';
import { stacked } from './body/stack';
import { people } from './cast/cast';
import { type Person, wearing } from './cast/person';
import { skinOf } from './clothes/legs';
import { braid } from './clothes/tailoring';
import { drawFor, type Fabric, type Fold, surface } from './draw/fabric';
import { fabrics } from './draw/fabrics';
import { type Knot, type Path, stroke } from './draw/geometry';
import { distant, inside } from './draw/paint';
import type { Point } from './draw/points';
import { type Light, type LightName, lit } from './light';
import {
  type Ask,
  closeUp,
  heightOf,
  layersOf,
  type Occasion,
  type PersonName,
  type Portrait,
} from './person';

/** Somebody whose back we look past, unsharp at the picture's edge. */
export const shoulder = (who: PersonName, { soft = 3, ...portrait }: Portrait & { soft?: number }): Drawing =>
  distant(closeUp(who, { seen: 'back', ...portrait }), soft);

interface Grasp extends Omit<HandLook, 'skin' | 'broad'> {
  wearing?: Occasion;
  /** The sleeve that comes with it, if it isn't the one of their clothes. */
  cloth?: Fabric;
  light?: LightName | Light;
}

/** A hand that fills the panel, with its sleeve. */
export const closeHand = (who: PersonName, { wearing: occasion, light, ...hand }: Grasp): Drawing => {
  const { wrist, long, angle, arm = angle + 180 } = hand;
  const somebody: Person = occasion ? wearing(people[who], occasion) : people[who];
  const { cloth = somebody.outfit.sleeve } = hand;
  const broad = somebody.build(1).limbs < 0.9 ? 0.84 : 1;
  const way = (arm * Math.PI) / 180;
  const to = (along: number, across: number, smooth?: number): Knot => [
    wrist[0] + (Math.cos(way) * along - Math.sin(way) * across) * long,
    wrist[1] + (Math.sin(way) * along + Math.cos(way) * across) * long,
    smooth,
  ];
  const bare = drawHand({ ...hand, skin: somebody.face.complexion, broad });
  // fingers that come round something have no sleeve of their own
  if (hand.part) return bare;
  const finish = (draw: () => Drawing): Drawing => {
    drawFor(long);
    const drawing = draw();
    drawFor();
    return lit(drawing, light, Math.min(1.6, long / 260));
  };
  if (somebody.outfit.bare && !hand.cloth) {
    const forearm: Path = [
      to(-0.14, -0.155 * broad, 0),
      to(0.4, -0.19 * broad),
      to(1, -0.26 * broad),
      to(4, -0.32 * broad, 0),
      to(4, 0.32 * broad, 0),
      to(1, 0.26 * broad),
      to(0.4, 0.19 * broad),
      to(-0.14, 0.155 * broad, 0),
    ];
    const [[x, y], far] = [wrist, long * 1.5];
    // the hand grows out of it, without the end of its wrist
    const beyond: Path = [to(-0.06, -2, 0), to(-2, -2, 0), to(-2, 2, 0), to(-0.06, 2, 0)];
    return finish(
      () =>
        surface(forearm, skinOf(somebody.face.complexion), {
          depth: long * 0.06,
          tone: [
            [x - far, y - far],
            [x + far, y + far],
          ],
        }) + inside(beyond, bare),
    );
  }
  const sleeve: Path = [
    to(0.16, -0.27),
    to(0.5, -0.36),
    to(1.5, -0.5),
    to(4, -0.7, 0),
    to(4, 0.7, 0),
    to(1.5, 0.48),
    to(0.5, 0.38),
    to(0.16, 0.27),
  ];
  const cuff: Path = [
    to(0.02, -0.24, 0),
    to(-0.05, 0),
    to(0.02, 0.24, 0),
    to(0.36, 0.31, 0),
    to(0.3, 0),
    to(0.36, -0.31, 0),
  ];
  // a knitted cuff has ribs, a coat's has a golden edge
  const ribs = Array.from({ length: 7 }, (_, index) => {
    const across = (index - 3) * 0.07;
    return stroke([to(0, across), to(0.32, across * 1.28)] as Path, long * 0.014, cloth.deep, 0.5, 0.5);
  });
  const edge: Path = [to(0.03, -0.25), to(-0.03, 0), to(0.03, 0.25)];
  const trim = cloth === fabrics.red ? braid(edge, long * 0.07) : ribs.join('');
  const folds: Fold[] = [
    [[to(0.4, 0.3), to(0.7, 0.05), to(0.8, -0.26)] as Point[], long * 0.07],
    [[to(0.9, 0.4), to(1.3, 0.1), to(1.5, -0.3)] as Point[], long * 0.08],
  ];
  return finish(() =>
    [
      bare,
      surface(sleeve, cloth, { depth: long * 0.09, folds }),
      surface(cuff, cloth, { depth: long * 0.05 }),
      trim,
    ].join(''),
  );
};

/** The same person with a head far too large: for pride, fright and other exaggerations. */
export const little = (who: PersonName, { light, big = 2.1, ...ask }: Ask & { big?: number }): Drawing => {
  const height = ask.height ?? heightOf(who, ask.metre);
  const body = layersOf(who, { ...ask, height });
  const head = layersOf(who, { ...ask, height: height * big });
  const [[x, y], [hx, hy]] = [body.pose.gesture.spine[0], head.pose.gesture.spine[0]];
  const put = (drawing: Drawing): Drawing =>
    `<g transform="translate(${(x - hx).toFixed(1)} ${(y - hy + height * 0.07).toFixed(1)})">${drawing}</g>`;
  const rest = stacked({ ...body.layers, hair: '', head: '' }, body.pose);
  const { hair, head: face } = head.layers;
  const whole = body.pose.view === 'back' ? rest + put(face + hair) : put(hair) + rest + put(face);
  return lit(whole, light, height / 700);
};
