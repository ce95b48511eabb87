/** Legs, for those who stand, walk or sit. */
import type { Drawing } from '#art/picture';
import type { Build } from './body';
import { bend, drawn, line, pair, shade, shape } from './draw';
import type { Pose } from './look';

const standing = (build: Build, colour: string, shoes: string): Drawing => {
  const h = build.hip;
  const foot = h - 34;
  const shoe = `M ${foot - 74} 2010 C ${foot - 80} 2050 ${foot - 82} 2078 ${foot - 74} 2092 C ${foot - 50} 2104 ${foot + 6} 2102 ${foot + 26} 2094 C ${foot + 30} 2070 ${foot + 2} 2050 ${foot - 4} 2010 Z`;
  const trouser =
    `M -2 900 L ${h} 880 C ${h + 6} 1050 ${h - 12} 1250 ${h - 26} 1420 C ${h - 34} 1600 ${h - 24} 1800 ${foot + 2} 2034 ` +
    `L ${foot - 78} 2034 C ${foot - 82} 1800 ${h - 128} 1500 2 985 Z`;
  const dark = `M ${h - 40} 930 C ${h - 30} 1100 ${h - 50} 1250 ${h - 58} 1420 C ${h - 62} 1600 ${h - 52} 1800 ${foot - 28} 2032 L ${foot} 2032 C ${h - 26} 1800 ${h - 36} 1600 ${h - 28} 1420 C ${h - 14} 1250 ${h + 4} 1050 ${h - 2} 900 Z`;
  const knee = `M ${h - 112} 1420 C ${h - 96} 1436 ${h - 80} 1440 ${h - 66} 1438 M ${h - 108} 1450 C ${h - 96} 1460 ${h - 86} 1462 ${h - 78} 1462`;
  return pair(
    drawn(shoe, shoes) +
      line(`M ${foot - 78} 2086 C ${foot - 50} 2094 ${foot} 2092 ${foot + 26} 2086`, shade(shoes, 0.4), 5) +
      drawn(trouser, colour) +
      shape(dark, shade(colour)) +
      line(knee, shade(colour), 5),
  );
};

const walking = (build: Build, colour: string, shoes: string): Drawing =>
  bend(standing(build, colour, shoes), (x, y) => {
    const reach = Math.max(0, (y - 930) / 1170);
    return [x + Math.sign(x) * reach * 80, x > 0 ? y - reach * 34 : y];
  });

/** Seen from the front: the thighs come towards the reader. */
const sitting = ({ hip }: Build, colour: string, shoes: string): Drawing => {
  const shin = `M ${hip - 100} 1120 L ${hip - 2} 1120 C ${hip + 2} 1300 ${hip - 14} 1480 ${hip - 18} 1610 L ${hip - 92} 1610 C ${hip - 92} 1480 ${hip - 104} 1300 ${hip - 100} 1120 Z`;
  const shoe = `M ${hip - 94} 1596 C ${hip - 104} 1630 ${hip - 108} 1662 ${hip - 96} 1674 C ${hip - 70} 1686 ${hip - 30} 1686 ${hip - 8} 1674 C ${hip + 2} 1660 ${hip - 8} 1626 ${hip - 16} 1596 Z`;
  const thigh = `M 0 900 L ${hip} 880 C ${hip + 26} 980 ${hip + 26} 1100 ${hip + 6} 1160 C ${hip - 20} 1200 ${hip - 90} 1200 ${hip - 112} 1160 C ${hip - 124} 1100 10 1010 0 990 Z`;
  const fold = `M ${hip - 20} 930 C ${hip + 2} 1000 ${hip + 4} 1100 ${hip - 16} 1176 C ${hip + 4} 1168 ${hip + 10} 1150 ${hip + 16} 1110 C ${hip + 20} 1020 ${hip + 14} 940 ${hip} 884 Z`;
  return pair(
    drawn(shoe, shoes) +
      drawn(shin, shade(colour, 0.16)) +
      drawn(thigh, colour) +
      shape(fold, shade(colour)) +
      line(`M ${hip - 90} 1130 C ${hip - 66} 1148 ${hip - 40} 1150 ${hip - 20} 1142`, shade(colour), 5),
  );
};

export const legs = (build: Build, colour: string, shoes: string, pose: Pose): Drawing => {
  const draw = pose === 'sit' ? sitting : pose === 'walk' ? walking : standing;
  return draw(build, colour, shoes);
};

/** Where the soles are. */
export const ground = (pose: Pose): number => (pose === 'sit' ? 1680 : 2100);

/** Whoever sits has the tails of the coat in the lap. */
export const drape = (clothes: Drawing, pose: Pose): Drawing =>
  pose === 'sit' ? bend(clothes, (x, y) => [x, y > 900 ? 900 + (y - 900) * 0.42 : y]) : clothes;
