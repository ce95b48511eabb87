/** A body that stands, walks or sits upright, drawn from the front and turned as far as the head. */
import type { Look } from '#art/kit/figure/cast/look';
import { backOf, behind, type Outfit, onBody, onShoulders, sleeve } from '#art/kit/figure/clothes/clothes';
import { desk } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';
import type { Body } from './acting';
import { arm, type Touches } from './arms';
import { neck, turnBody } from './body';
import { bend } from './draw';
import { drape, legs } from './legs';
import { armsOf, busyArms, poses, type UprightPose } from './poses';
import { props } from './props';
import { stance } from './stance';

/** What is worn and carried, from the feet up, as the pose wants it. */
const parts = ({ build, face, holds }: Look, outfit: Outfit, pose: UprightPose, touches?: Touches) => {
  const { weight } = poses[pose];
  const standing = stance(weight);
  const [left, right] = armsOf(pose === 'hold' && holds ? 'grip' : pose, build, standing, touches);
  const cloth = sleeve(outfit);
  return {
    legs: legs(build, outfit.trousers, outfit.shoes, pose, weight, standing),
    arms: arm(build, left, -1, face.skin, cloth) + arm(build, right, 1, face.skin, cloth),
    worn: (drawing: Drawing) => bend(drape(drawing, pose), standing),
  };
};

/** A coat that hung from the shoulders, with the arms in its sleeves. */
const putOn = (outfit: Outfit): Outfit =>
  outfit.over?.kind === 'draped' ? { ...outfit, over: { ...outfit.over, kind: 'coat' } } : outfit;

export const upright = (
  look: Look,
  clothes: Outfit,
  pose: UprightPose,
  turn: number,
  touches?: Touches,
): Body => {
  const busy = busyArms(pose, touches);
  const outfit = busy.some(Boolean) ? putOn(clothes) : clothes;
  const { build, face } = look;
  const { legs, arms, worn } = parts(look, outfit, pose, touches);
  const body = (drawing: Drawing) => turnBody(drawing, turn);
  const held =
    pose === 'type'
      ? desk()
      : pose === 'phone'
        ? props.phone()
        : look.holds && pose === 'hold'
          ? props[look.holds]()
          : '';
  return {
    cloak: body(worn(behind(build, outfit))),
    legs: body(legs),
    body: body(worn(neck(build, face.skin) + onBody(build, outfit)) + held),
    arms: body(arms),
    shoulders: body(worn(onShoulders(build, outfit, busy))),
  };
};

/** The same from behind. */
export const turnedAway = (
  look: Look,
  clothes: Outfit,
  pose: UprightPose,
  touches?: Touches,
): Omit<Body, 'cloak'> => {
  const outfit = putOn(clothes);
  const { legs, arms, worn } = parts(look, outfit, pose, touches);
  const [below, above] = backOf(look.build, outfit);
  return { legs, body: worn(neck(look.build, look.face.skin) + below), arms, shoulders: worn(above) };
};
