/** A body that stands, walks or sits upright, drawn from the front and turned as far as the head. */
import type { Drawing } from '#art/picture';
import type { Body } from './acting';
import { arm, neck, poses, turnBody } from './body';
import { backOf, behind, type Outfit, onBody, onShoulders, sleeve } from './clothes';
import { desk } from './desk';
import { drape, legs } from './legs';
import type { Look } from './look';
import { props } from './props';

export const upright = (look: Look, outfit: Outfit, pose: keyof typeof poses, turn: number): Body => {
  const { build, face } = look;
  const body = (drawing: Drawing) => turnBody(drawing, turn);
  const worn = (drawing: Drawing) => body(drape(drawing, pose));
  const [left, right] = poses[pose];
  const cloth = sleeve(outfit);
  const arms = arm(build, left, -1, face.skin, cloth) + arm(build, right, 1, face.skin, cloth);
  const held =
    pose === 'type'
      ? desk()
      : pose === 'phone'
        ? props.phone()
        : look.holds && pose === 'hold'
          ? props[look.holds]()
          : '';
  return {
    cloak: worn(behind(build, outfit)),
    legs: body(legs(build, outfit.trousers, outfit.shoes, pose)),
    body: worn(neck(build, face.skin) + onBody(build, outfit)) + body(held + arms),
    shoulders: worn(onShoulders(build, outfit)),
  };
};

/** The same from behind. */
export const turnedAway = (
  { build, face }: Look,
  outfit: Outfit,
  pose: keyof typeof poses,
): Pick<Body, 'legs' | 'body'> => {
  const [left, right] = poses[pose];
  const cloth = sleeve(outfit);
  const arms = arm(build, left, -1, face.skin, cloth) + arm(build, right, 1, face.skin, cloth);
  return {
    legs: legs(build, outfit.trousers, outfit.shoes, pose),
    body: neck(build, face.skin) + arms + backOf(build, outfit),
  };
};
