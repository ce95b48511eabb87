/** A body in action: its trunk is bent along the back, its limbs are set joint by joint. */
import { behind, type Outfit, onBody, onShoulders, sleeve } from '#art/kit/figure/clothes/clothes';
import type { Drawing } from '#art/picture';
import { type Act, acts, type Leg } from './acts';
import { arm, bentTo, rootOf, shoulderOf, type Touches } from './arms';
import { type Build, neck } from './body';
import { along } from './curve';
import { bend, drawn, flip, line, type Point, shade, shape } from './draw';
import type { Joints } from './limb';

const NECK = 216;
const HIPS = 920;
const THIGH = 490;
const SHIN = 520;

/** The head stays where it is, the body hangs below it. */
const alongBack = ({ back: [top, low], wind = 0 }: Act) => {
  // The tails of a coat fly behind.
  const bent = along([HIPS - NECK, -top, -low], [700, -low, -low - wind * 66]);
  const lean = Math.sin((top * Math.PI) / 180) * 110;
  return (x: number, y: number): Point => {
    const [across, down] = bent(x, y - NECK);
    return [across - lean, down + NECK];
  };
};

/** From the side everybody is slimmer. */
const fromTheSide = (build: Build): Build => ({
  ...build,
  shoulder: build.shoulder * 0.76,
  waist: build.waist * 0.92,
  hip: build.hip * 0.86,
});

const ankle = THIGH + SHIN;
const trouser = `M 62 -60 C 82 60 80 260 56 ${THIGH - 40} C 56 ${THIGH} 52 ${THIGH + 40} 44 ${THIGH + 80} C 34 760 30 900 38 ${ankle} L -40 ${ankle} C -40 940 -54 820 -58 720 C -58 640 -46 600 -46 ${THIGH + 20} C -56 ${THIGH - 60} -76 240 -72 -60 Z`;
const backOfLeg = `M -72 -60 C -76 240 -56 ${THIGH - 60} -46 ${THIGH + 20} C -46 600 -58 640 -58 720 C -54 820 -40 940 -40 ${ankle} L -14 ${ankle} C -12 940 -22 820 -26 720 C -26 640 -14 600 -16 ${THIGH} C -24 400 -40 240 -36 -60 Z`;
const knee = `M 50 ${THIGH - 18} C 34 ${THIGH - 8} 22 ${THIGH - 6} 8 ${THIGH - 10} M 48 ${THIGH + 22} C 34 ${THIGH + 26} 24 ${THIGH + 24} 14 ${THIGH + 18} M 34 ${ankle - 40} C 16 ${ankle - 30} 0 ${ankle - 30} -14 ${ankle - 38}`;
const shoe = 'M -42 -26 C -54 10 -56 40 -48 60 L 106 60 C 118 38 98 18 68 6 C 50 -2 42 -14 40 -28 Z';
const sole = 'M -50 48 L 110 48 L 108 66 L -46 66 Z';

const leg = ({ hip }: Build, [x, y]: Point, [thigh, shin, foot]: Leg, colour: string, shoes: string) => {
  const wide = hip / 140;
  const bent = along([THIGH - 70, thigh, thigh], [140, thigh, shin], [SHIN - 70, shin, shin]);
  const put = (drawing: Drawing) =>
    bend(drawing, (across, down) => {
      const [dx, dy] = bent(across * wide, down);
      return [x + dx, y + dy];
    });
  const heel = bent(0, ankle);
  const flat = along([1, foot - 90, foot - 90]);
  const onFoot = (drawing: Drawing) =>
    bend(drawing, (across, down) => {
      const [dx, dy] = flat(across, down);
      return [x + heel[0] + dx, y + heel[1] + dy];
    });
  return (
    onFoot(
      drawn(shoe, shoes) +
        line('M 30 -6 L 52 -18 M 46 6 L 66 -6', shade(shoes, 0.35), 5) +
        drawn(sole, shade(shoes, 0.24), 4),
    ) + put(drawn(trouser, colour) + shape(backOfLeg, shade(colour)) + line(knee, shade(colour), 5))
  );
};

const hips = (act: Act): Point => alongBack(act)(0, HIPS - 40);

const step = ([x, y]: Point, length: number, degrees: number): Point => [
  x + length * Math.sin((degrees * Math.PI) / 180),
  y + length * Math.cos((degrees * Math.PI) / 180),
];

export interface Body {
  cloak: Drawing;
  legs: Drawing;
  body: Drawing;
  /** Those that lie over the body. */
  arms: Drawing;
  shoulders: Drawing;
}

export const acting = (
  act: Act,
  build: Build,
  outfit: Outfit,
  skin: string,
  facing: 1 | -1,
  touches?: Touches,
): Body => {
  const slim = fromTheSide(build);
  const spine = alongBack(act);
  // A chest that is seen from the side shows a little of its front.
  const onBack = (x: number, y: number) => spine(x + 40 * Math.max(0, 1 - (x / slim.shoulder) ** 2), y);
  const worn = (drawing: Drawing) => bend(drawing, onBack);
  const cloth = sleeve(outfit);
  const [farArm, nearArm] = act.arms.map(([upper, lower, hand], near) => {
    const side = near ? -1 : 1;
    const depth = near ? 1 : 0.7;
    const moved = ([x, y]: Point): Point => {
      const [mx, my] = onBack(x * side * depth, y);
      return [mx * side, my];
    };
    const shoulder = moved(shoulderOf(slim));
    const touch = touches?.[near];
    const bent = step(shoulder, 300, upper * side);
    const joints: Joints = touch
      ? bentTo(shoulder, { ...touch, to: [touch.to[0] * side * facing, touch.to[1]] })
      : [shoulder, bent, step(bent, 252, lower * side)];
    const elbow = joints[1];
    const colour = near ? cloth.colour : shade(cloth.colour, 0.16);
    const isForward = lower > 45;
    return arm(
      slim,
      { joints, hand, ...touch, root: rootOf(slim, elbow, moved), isMirrored: near === 1 && isForward },
      side,
      skin,
      { ...cloth, colour },
    );
  });
  const [farLeg, nearLeg] = act.legs.map((joints, near) =>
    leg(build, hips(act), joints, near ? outfit.trousers : shade(outfit.trousers, 0.3), outfit.shoes),
  );
  const throat = bend(neck(build, skin), (x, y) => [y > 220 ? x * 0.6 : x, y]);
  const turned = (...parts: (Drawing | undefined)[]) =>
    facing === 1 ? parts.join('') : flip(parts.join(''));
  return {
    cloak: turned(worn(behind(slim, outfit))),
    legs: turned(farLeg, nearLeg),
    body: turned(farArm, worn(throat + onBody(slim, outfit))),
    arms: turned(nearArm),
    shoulders: turned(worn(onShoulders(slim, outfit))),
  };
};

/** Below the hips, as far down as the lower sole. */
export const footing = (act: Act): Point => {
  const [x, y] = hips(act);
  const soles = act.legs.map(
    ([thigh, shin]) => along([THIGH, thigh, thigh], [SHIN, shin, shin])(0, ankle)[1],
  );
  return [x, y + Math.max(...soles) + 66];
};

export const isAct = (pose: string): pose is keyof typeof acts => pose in acts;
