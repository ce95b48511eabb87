/** Shots that a comic about players needs again and again: at the desk from all sides, and what the hands do. */
import { handInSleeve } from '#art/kit/hands/grips';
import { at } from '#art/kit/shapes';
import { chairBack, keyboard, mouse } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';
import { ramp } from './light';
import type { PersonName } from './people/person';
import { bust, type Doing } from './stands';
import { mix, regrade } from './tone';

/** Seen from the screen; the face is where a bust has it. */
export const atTheDesk = (name: PersonName, options: Doing = {}, chair = '#ff7f6a'): Drawing =>
  chairBack(chair) + bust(name, { ...options, pose: 'type' });

/** Against the light of a screen: dark, with a bright rim. */
const against =
  (light: string, depth: number) =>
  (colour: string): string =>
    mix(mix(colour, '#2a1440', depth), light, 0.08);

/** Past somebody who stands before the light, seen from behind unless stated; the head at `x`, `y`. */
export const overTheShoulder = (
  name: PersonName,
  {
    x,
    y,
    scale = 1.5,
    light = '#9fdcff',
    ...options
  }: Doing & { x: number; y: number; scale?: number; light?: string },
): Drawing => {
  const back = bust(name, { view: 'back', ...options });
  return (
    at(
      x,
      y - 9,
      regrade(back, () => light),
      scale * 1.012,
    ) + at(x, y, regrade(back, against(light, options.view ? 0.3 : 0.52)), scale)
  );
};

/** Her own view of the keyboard: left hand on the keys, right hand on the mouse. 700 wide, 460 high at scale 1. */
export const handsOnKeys = (sleeve = '#f5b544'): Drawing => {
  const [surface, fill] = ramp([
    [0, '#5f57a0'],
    [1, '#322c5c'],
  ]);
  return (
    `${surface}<rect x="-200" y="-200" width="1100" height="1000" fill="${fill}"/>` +
    `<rect x="500" y="60" width="330" height="420" rx="22" fill="#2a2550"/>` +
    at(210, 40, keyboard(300, 262, 300, true)) +
    at(604, 220, mouse(), 1.5) +
    at(130, 372, `<g transform="scale(-1 1)">${handInSleeve('keys', sleeve)}</g>`, 1, 8) +
    at(600, 400, handInSleeve('mouse', sleeve), 1, -6)
  );
};
