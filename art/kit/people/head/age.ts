/** The same person at another age: bones, features and hair colour follow one number. */

import { mix } from '#art/kit/tone';
import type { Build } from '../body/skeleton';
import type { Person } from '../cast/person';
import type { Features } from './features';
import type { HairColours } from './hair';
import { blendSkulls, child, reshape } from './skull';

const between = (from: number, to: number, part: number): number => from + (to - from) * part;

/** Large eyes low in a round face, brows like down, hardly a nose, and lips without a colour of their own. */
const younger = (face: Features, part: number): Features => ({
  ...face,
  skull: blendSkulls(face.skull, child, part),
  complexion: {
    ...face.complexion,
    lips: mix(face.complexion.lips, face.complexion.shade, 0.8 * part),
    deep: mix(face.complexion.deep, face.complexion.shade, 0.5 * part),
  },
  brow: {
    ...face.brow,
    thick: face.brow.thick * (1 - 0.42 * part),
    arch: between(face.brow.arch, 5, part),
    gentle: between(face.brow.gentle, 1.5, part),
    low: between(face.brow.low ?? 0, -4, part),
    long: between(face.brow.long ?? 1, 0.78, part),
  },
  eye: {
    ...face.eye,
    tall: between(face.eye.tall, 1.42, part),
    wide: between(face.eye.wide, 0.98, part),
    tilt: between(face.eye.tilt, -1, part),
    iris: between(face.eye.iris, 1.4, part),
    lashes: face.eye.lashes * (1 - 0.34 * part),
    wing: face.eye.wing * (1 - part),
    low: between(face.eye.low ?? 0, 9, part),
    fold: (face.eye.fold ?? 1) * (1 - 0.8 * part),
  },
  nose: { size: between(face.nose.size, 0.26, part), tip: between(face.nose.tip, 47, part) },
  mouth: {
    y: between(face.mouth.y, 95, part),
    wide: between(face.mouth.wide, 0.62, part),
    full: between(face.mouth.full, -0.5, part),
  },
  neck: between(face.neck, 34, part),
});

/** A child is as long as five heads. */
const smaller = (build: Build, part: number): Build => {
  const toward = (from: number, to: number): number => between(from, to, part);
  return {
    ...build,
    shoulders: toward(build.shoulders, 1.22),
    chest: toward(build.chest, 1.02),
    waist: toward(build.waist, 0.92),
    hips: toward(build.hips, 1),
    upperArm: toward(build.upperArm, 0.76),
    forearm: toward(build.forearm, 0.66),
    hand: toward(build.hand, 0.5),
    thigh: toward(build.thigh, 1.06),
    calf: toward(build.calf, 1.04),
    limbs: toward(build.limbs, 0.7),
    neck: toward(build.neck, 0.2),
  };
};

const older = (face: Features, part: number): Features => ({
  ...face,
  skull: reshape(face.skull, 1 + 0.06 * part, 3 * part),
  complexion: {
    ...face.complexion,
    light: mix(face.complexion.light, face.complexion.skin, 0.4 * part),
    skin: mix(face.complexion.skin, face.complexion.shade, 0.14 * part),
  },
  brow: { ...face.brow, thick: face.brow.thick * (1 + 0.14 * part) },
  eye: {
    ...face.eye,
    tall: face.eye.tall * (1 - 0.12 * part),
    tilt: face.eye.tilt - 3 * part,
    iris: face.eye.iris * (1 - 0.08 * part),
    hood: (face.eye.hood ?? 0) + 0.5 * part,
    pouch: (face.eye.pouch ?? 0) + 0.6 * part,
  },
  mouth: { ...face.mouth, full: face.mouth.full * (1 - 0.5 * part) },
  age: part,
});

const grey = (colours: HairColours, part: number): HairColours => ({
  root: mix(colours.root, '#6e6a74', 0.5 * part),
  colour: mix(colours.colour, '#8e8a94', 0.5 * part),
  tip: mix(colours.tip, '#b4b0b8', 0.5 * part),
  shade: mix(colours.shade, '#3a3642', 0.5 * part),
  shine: mix(colours.shine, '#f2eef2', 0.7 * part),
  line: colours.line,
});

/** `years` from 6 to 70; the people are drawn at 20 to 28. */
export const atAge = (who: Person, years: number): Person => {
  if (years >= 20 && years <= 28) return who;
  if (years > 28) {
    const part = Math.min(1.5, (years - 28) / 24);
    return {
      ...who,
      face: older(who.face, part),
      hair: { ...who.hair, colours: grey(who.hair.colours, part) },
    };
  }
  const part = Math.min(1.1, (20 - years) / 12);
  return {
    ...who,
    face: younger(who.face, part),
    build: head => smaller(who.build(head), part),
  };
};
