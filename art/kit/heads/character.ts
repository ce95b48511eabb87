/** Puts a head together, in layers from back to front. */

import { drawEarAside, drawFaceAside, drawNeckAside } from './aside/profile';
import { type Side, sideView } from './aside/side';
import { drawBrowAside } from './aside/sideeye';
import { lamp } from './clothes/cloth';
import type { Expression } from './expression';
import { drawBrows } from './eyes';
import { drawEars, drawFace, drawNeck } from './face';
import type { Features } from './features';
import { curve, type Knot, type Path, path } from './geometry';
import { backlight, castShadow, drawLocks, drawMass, drawWisps, type HairColours, type Lock } from './hair';
import { inside } from './paint';
import { ballOf, cap, curtain, lay, layLines, type Strand, skullMass } from './scalp';
import { type Head, headIn } from './skull';
import type { Point, Pose } from './space';

/** Hair seen from the side, drawn looking to the picture's left. */
export interface SideHair {
  /** The mass under the locks, with the hairline as its edge before the ear. */
  mass: Path;
  /** Beyond the neck and the far shoulder. */
  behind?: readonly Lock[];
  around: readonly Lock[];
  /** The locks that throw a shadow on the face. */
  fringe: readonly Lock[];
  wisps?: readonly Path[];
  /** The ear lies over the hair that is combed behind it. */
  tucked?: boolean;
}

export interface Hair {
  colours: HairColours;
  /** How far down the hair reaches at the nape. */
  nape: number;
  /** How far long hair falls behind the neck. */
  falls?: number;
  hairline?: Path;
  /** Around the head, from back to front. */
  around: readonly Strand[];
  /** The locks that throw a shadow on the forehead. */
  fringe: readonly Strand[];
  wisps: readonly (readonly Point[])[];
  /** In profile; a second drawing if the other side is combed differently. */
  aside?: readonly [left: SideHair, right?: SideHair];
}

export interface Character {
  face: Features;
  hair: Hair;
  /** Worn on the face, under the hair: glasses. */
  worn?: (head: Head) => string;
  /** Worn in the hair. */
  clip?: (head: Head) => string;
  /** The same in profile. */
  wornAside?: (side: Side) => string;
  clipAside?: (side: Side) => string;
}

const usualHairline = path('-117,-22 -110,-72 -90,-116 -50,-142 0,-148 50,-142 90,-116 110,-72 117,-22');

/** From back to front; the clothes come between `neck` and `shadow`. */
export interface Layers {
  /** Hair behind neck and shoulders. */
  behind: string;
  neck: string;
  /** What long hair throws on the clothes. */
  shadow: string;
  face: string;
  /** The fringe, and what is worn on face and hair. */
  hair: string;
}

/** The turning head is good up to here; from `aside` on the profile is better. */
const limits = { turned: 50, aside: 62 } as const;

const isAside = ({ hair }: Character, { yaw }: Pose): boolean =>
  hair.aside !== undefined && Math.abs(yaw) >= limits.aside;

const drawAside = (who: Character, pose: Pose, mood: Expression, pit: Knot): Layers => {
  const { face, hair, wornAside, clipAside } = who;
  const side = sideView(pose);
  const { colours, aside } = hair;
  const [left, right = left] = aside as readonly [SideHair, SideHair?];
  const { mass, behind = [], around, fringe, wisps = [], tucked } = side.way > 0 ? left : right;
  const [centre] = side.at(60, -85);
  const laid = (locks: readonly Lock[]): Lock[] =>
    locks.map(each => ({ ...each, spine: side.hang(each.spine) }));
  const bangs = laid(fringe);
  const ear = drawEarAside(side, face);
  return {
    behind: drawLocks(laid(behind), colours, centre),
    neck: drawNeckAside(side, face, pit),
    shadow: '',
    face:
      drawFaceAside(side, face, mood, castShadow(bangs, face.complexion.deep)) +
      (tucked ? '' : ear) +
      (wornAside?.(side) ?? ''),
    hair: [
      drawMass(side.hang(mass), colours, 0.45),
      drawLocks(laid(around), colours, centre),
      tucked ? ear : '',
      drawLocks(bangs, colours, centre),
      drawWisps(wisps.map(side.hang), colours),
      `<g opacity=".35">${drawBrowAside(side, face, mood)}</g>`,
      clipAside?.(side) ?? '',
    ].join(''),
  };
};

const turned = ({ face }: Character, { yaw, pitch }: Pose, mood: Expression): Head =>
  headIn(face.skull, { yaw: Math.min(limits.turned, Math.max(-limits.turned, yaw)), pitch }, mood.gape);

/** The whole head leans on its neck. */
const leaning =
  (head: Head, { tilt }: Expression) =>
  (drawing: string): string =>
    tilt === 0
      ? drawing
      : `<g transform="rotate(${tilt} ${head.see([0, 170, -50]).slice(0, 2).join(' ')})">${drawing}</g>`;

/** `pit` is where the neck meets the body. */
export const drawHead = (who: Character, pose: Pose, mood: Expression, pit: Knot): Layers => {
  if (isAside(who, pose)) return drawAside(who, pose, mood, pit);
  const { face, hair, worn, clip } = who;
  const head = turned(who, pose, mood);
  const { colours, around, fringe, wisps, nape, falls, hairline = usualHairline } = hair;
  const ball = ballOf(head);
  const centre = ball.x;
  const strands = lay(head, around);
  const bangs = lay(head, fringe);
  const locks = (which: typeof strands, front: boolean) =>
    which.filter(each => each.front === front).map(each => each.lock);
  const inFront = [...locks(strands, true), ...locks(bangs, true)];
  const xs = head.outline.map(([x]) => x);
  /** Behind the skull or the face. */
  const isHidden = ({ spine, width }: Lock): boolean =>
    spine.every(
      ([x, y]) =>
        Math.hypot((x - ball.x) / ball.wide, (y - ball.y) / ball.tall) < 0.86 ||
        (y > ball.y && y < 110 && x > Math.min(...xs) + width / 2 && x < Math.max(...xs) - width / 2),
    );
  const behind = locks([...strands, ...bangs], false)
    .filter(each => !isHidden(each))
    .map(
      (each): Lock => ({
        ...each,
        // the upper part of long hair is hidden by the skull
        spine: falls && each.spine.length > 4 ? each.spine.slice(2) : each.spine,
        dark: Math.max(each.dark ?? 0, 0.55),
        shine: undefined,
        plain: !falls,
      }),
    );
  const atTheEdge = [...behind, ...inFront].filter(({ spine }) => spine.some(([x]) => x > centre + 60));
  const mass = skullMass(head, nape);
  const lean = leaning(head, mood);
  return {
    behind: lean(
      backlight(mass, atTheEdge, lamp) +
        (falls ? drawMass(curtain(head, falls), colours, 0.85) : '') +
        drawLocks(behind, colours, centre),
    ),
    neck: drawNeck(head, face, pit),
    shadow: lean(
      `<g opacity=".3">${castShadow(
        locks(strands, true).filter(({ spine }) => spine.some(([x, y]) => y > 230 && x > centre)),
        '#3a1230',
        -13,
        10,
      )}</g>`,
    ),
    face: lean(
      [
        drawMass(mass, colours, 0.5),
        drawEars(head, face),
        drawFace(head, face, mood, castShadow(locks(bangs, true), face.complexion.deep)),
      ].join(''),
    ),
    hair: lean(
      [
        worn?.(head) ?? '',
        drawMass(cap(head, hairline), colours, 0.35),
        drawLocks(inFront, colours, centre),
        drawWisps(layLines(head, wisps), colours),
        `<g opacity=".35">${drawBrows(head, face, mood)}</g>`,
        clip?.(head) ?? '',
      ].join(''),
    ),
  };
};

/** Shut eyes to lay over the face, for a blink. */
export const drawLids = (who: Character, pose: Pose, mood: Expression): string => {
  const { face, hair } = who;
  const head = turned(who, pose, mood);
  const fringe = lay(head, hair.fringe).filter(({ front }) => front);
  const shut = drawFace(
    head,
    face,
    { ...mood, open: 0 },
    castShadow(
      fringe.map(({ lock }) => lock),
      face.complexion.deep,
    ),
  );
  const around = (side: number): string =>
    curve(
      [
        head.on(side * 8, 4),
        head.on(side * 58, -24),
        head.on(side * 112, -4),
        head.on(side * 104, 26),
        head.on(side * 56, 33),
      ],
      true,
    );
  return leaning(head, mood)(inside(around(-1) + around(1), shut));
};
