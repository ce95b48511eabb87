/** Legs, for those who stand, walk or sit. */
import type { Pose } from '#art/kit/figure/cast/look';
import type { Drawing } from '#art/picture';
import type { Build } from './body';
import { bend, drawn, flip, fold, line, type Point, pair, shade, shape } from './draw';
import { type Girth, limb } from './limb';
import type { Stance } from './stance';

/** A shoe from in front, its ankle at 0, 0; it points a little outwards. */
const shoe = (colour: string): Drawing =>
  drawn('M -34 -30 C -38 6 -48 26 -44 48 C -20 62 40 62 66 48 C 74 28 42 6 32 -30 Z', colour) +
  shape('M 14 -30 C 20 0 44 24 46 54 C 54 54 62 50 66 48 C 72 28 42 6 32 -30 Z', shade(colour)) +
  drawn(
    'M -47 40 C -20 52 40 52 70 40 C 75 54 70 62 62 64 C 30 70 -16 70 -42 64 C -50 60 -50 50 -47 40 Z',
    shade(colour, 0.16),
    4,
  ) +
  line('M -10 -6 L 22 -10 M -10 10 L 30 6', shade(colour, 0.4), 5);

/** The knee and the ankle outwards from the middle of the body; how far its foot comes forward. */
type Leg = [knee: Point, ankle: Point];

const leg = (
  build: Build,
  colour: string,
  shoes: string,
  [knee, ankle]: Leg,
  side: 1 | -1,
  stance: Stance,
) => {
  const { hip } = build;
  const wide = hip / 138;
  const girth: Girth = [70 * wide, 67 * wide, 50 * wide, 48 * wide, 34 * wide];
  const at = (x: number, y: number): Point => {
    const [sx, sy] = stance(x * side, y);
    return [sx * side, sy];
  };
  const drawing =
    bend(shoe(shoes), (x, y) => [ankle[0] + x, ankle[1] + y]) +
    limb({
      joints: [at(hip - 68 * wide, 930), knee, ankle],
      girth,
      colour,
      root: [[at(hip - 20, 876), at(hip, 880)], at(-4, 990)],
      light: side,
    }) +
    shape(
      fold([knee[0] - 40 * wide, knee[1] - 14], [knee[0] + 16, knee[1] + 6], 10, 5) +
        fold([knee[0] - 38 * wide, knee[1] + 34], [knee[0] + 4, knee[1] + 26], 6, 4) +
        fold([ankle[0] - 34 * wide, ankle[1] - 30], [ankle[0] + 18, ankle[1] - 22], 8, 5) +
        fold([ankle[0] + 32 * wide, ankle[1] - 64], [ankle[0] - 14, ankle[1] - 54], -8, 5),
      shade(colour),
    );
  return side === 1 ? drawing : flip(drawing);
};

/** Between the legs. */
const seat = ({ hip }: Build, colour: string, stance: Stance): Drawing =>
  bend(
    shape(
      `M ${-hip + 2} 860 L ${hip - 2} 860 L ${hip - 6} 930 L 6 996 L -6 996 L ${-hip + 6} 930 Z`,
      colour,
    ) +
      shape(
        fold([hip * 0.5, 950], [2, 980], 8, 5) + fold([-hip * 0.5, 950], [-2, 976], -8, 5),
        shade(colour),
      ) +
      line('M 0 900 C 4 940 4 970 0 992', shade(colour, 0.4), 4),
    stance,
  );

/** The leg that carries is straight, below the head; the other one rests beside it with a bent knee. */
const standing = (build: Build, colour: string, shoes: string, weight: number, stance: Stance): Drawing => {
  const half = build.hip - 66;
  const straight: Leg = [
    [half + 8, 1406],
    [half - 4, 1936],
  ];
  if (weight === 0)
    return (
      leg(build, colour, shoes, straight, -1, stance) +
      leg(build, colour, shoes, straight, 1, stance) +
      seat(build, colour, stance)
    );
  const side = weight > 0 ? 1 : -1;
  return (
    leg(
      build,
      colour,
      shoes,
      [
        [half + 46, 1416],
        [half + 64, 1926],
      ],
      side === 1 ? -1 : 1,
      stance,
    ) +
    leg(
      build,
      colour,
      shoes,
      [
        [half + 20, 1400],
        [half - 28, 1936],
      ],
      side,
      stance,
    ) +
    seat(build, colour, stance)
  );
};

const walking = (build: Build, colour: string, shoes: string, stance: Stance): Drawing => {
  const half = build.hip - 66;
  return (
    leg(
      build,
      colour,
      shoes,
      [
        [half + 10, 1412],
        [half + 46, 1894],
      ],
      1,
      stance,
    ) +
    leg(
      build,
      colour,
      shoes,
      [
        [half + 12, 1390],
        [half - 20, 1936],
      ],
      -1,
      stance,
    ) +
    seat(build, colour, stance)
  );
};

/** Seen from the front: the thighs come towards the reader. */
const sitting = ({ hip }: Build, colour: string, shoes: string): Drawing => {
  const shin = `M ${hip - 100} 1120 L ${hip - 2} 1120 C ${hip + 2} 1300 ${hip - 14} 1400 ${hip - 18} 1530 L ${hip - 92} 1530 C ${hip - 92} 1400 ${hip - 104} 1300 ${hip - 100} 1120 Z`;
  const foot = `M ${hip - 94} 1516 C ${hip - 104} 1548 ${hip - 108} 1578 ${hip - 96} 1590 C ${hip - 70} 1602 ${hip - 30} 1602 ${hip - 8} 1590 C ${hip + 2} 1576 ${hip - 8} 1544 ${hip - 16} 1516 Z`;
  const thigh = `M 0 900 L ${hip} 880 C ${hip + 26} 980 ${hip + 26} 1100 ${hip + 6} 1160 C ${hip - 20} 1200 ${hip - 90} 1200 ${hip - 112} 1160 C ${hip - 124} 1100 10 1010 0 990 Z`;
  const side = `M ${hip - 20} 930 C ${hip + 2} 1000 ${hip + 4} 1100 ${hip - 16} 1176 C ${hip + 4} 1168 ${hip + 10} 1150 ${hip + 16} 1110 C ${hip + 20} 1020 ${hip + 14} 940 ${hip} 884 Z`;
  return pair(
    drawn(foot, shoes) +
      drawn(shin, shade(colour, 0.16)) +
      drawn(thigh, colour) +
      shape(side, shade(colour)) +
      line(`M ${hip - 90} 1130 C ${hip - 66} 1148 ${hip - 40} 1150 ${hip - 20} 1142`, shade(colour), 5),
  );
};

export const legs = (
  build: Build,
  colour: string,
  shoes: string,
  pose: Pose,
  weight: number,
  stance: Stance,
): Drawing =>
  pose === 'sit'
    ? sitting(build, colour, shoes)
    : pose === 'walk'
      ? walking(build, colour, shoes, stance)
      : standing(build, colour, shoes, weight, stance);

/** Where the soles are. */
export const ground = (pose: Pose): number => (pose === 'sit' ? 1596 : 2000);

/** Whoever sits has the tails of the coat in the lap. */
export const drape = (clothes: Drawing, pose: Pose): Drawing =>
  pose === 'sit' ? bend(clothes, (x, y) => [x, y > 900 ? 900 + (y - 900) * 0.42 : y]) : clothes;
