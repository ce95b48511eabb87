/** What the years do to a face: heavier lids, smaller eyes, a fuller jaw, and where it has laughed. */
import type { Drawing } from '#art/picture';
import { fold, ink, line, mix, pair, shape } from './draw';
import type { FaceLook } from './face';

/** The look that everything else is drawn from. */
export const aged = (look: FaceLook): FaceLook => {
  const { age = 0 } = look;
  return {
    ...look,
    eyeHeight: look.eyeHeight * (1 - 0.34 * age),
    eyeWidth: look.eyeWidth * (1 - 0.13 * age),
    tilt: look.tilt - 9 * age,
    lashes: look.lashes * (1 - 0.34 * age),
    lips: mix(look.lips, look.skin, age * 0.4),
  };
};

export const years = ({ age = 0, skin, jaw }: FaceLook): Drawing => {
  if (age === 0) return '';
  const soft = mix(skin, '#a8505a', 0.28 + age * 0.2);
  const deep = 2 + age * 2.4;
  return (
    pair(
      // From the nose to the corners of the mouth, and the bags below the eyes.
      shape(fold([20, 84 + jaw * 6], [44 + age * 4, 118 + jaw * 8], -7, deep), soft) +
        shape(fold([26, 58], [72, 57], -9, 1.4 + age * 2), soft) +
        (age > 0.5
          ? // The lid hangs over the outer corner; crow's feet; the cheek sinks to the jaw.
            shape(fold([32, 8], [86, 30], 13, 2.6), mix(soft, ink, 0.35)) +
            line('M 88 34 L 98 30 M 88 42 L 98 46', soft, 3.5) +
            shape(fold([82, 84], [56, 128 + jaw * 6], -10, deep), soft)
          : line('M 86 40 L 95 44', soft, 3.5)),
    ) +
    (age > 0.7 ? line('M -40 -62 C -16 -68 18 -68 42 -61 M -30 -44 C -12 -49 14 -49 32 -43', soft, 4) : '')
  );
};
