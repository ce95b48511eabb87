/** What people wear on the head; drawn over the hair and turned with it. */
import { drawn, flip, ink, line, oval, shape, shift } from '#art/kit/figure/draw';
import type { Drawing } from '#art/picture';

/** A round-cornered rectangle around a middle. */
const plate = (x: number, y: number, w: number, h: number, r: number): string =>
  `M ${x - w + r} ${y - h} L ${x + w - r} ${y - h} C ${x + w} ${y - h} ${x + w} ${y - h} ${x + w} ${y - h + r} L ${x + w} ${y + h - r} C ${x + w} ${y + h} ${x + w} ${y + h} ${x + w - r} ${y + h} L ${x - w + r} ${y + h} C ${x - w} ${y + h} ${x - w} ${y + h} ${x - w} ${y + h - r} L ${x - w} ${y - h + r} C ${x - w} ${y - h} ${x - w} ${y - h} ${x - w + r} ${y - h} Z`;

export const accessories = {
  /** The key cap that the heroine wears as a hair clip. */
  keycap: () =>
    drawn(plate(-92, -58, 21, 21, 9), '#d9dfe8') +
    drawn(plate(-92, -62, 15, 14, 6), '#ffffff', 3) +
    line(
      'M -97 -55 L -97 -69 L -90 -69 C -85 -69 -85 -62 -90 -62 L -97 -62 M -91 -62 L -86 -55',
      '#e2603c',
      3.5,
    ),
  headset: () => {
    const band = 'M -126 6 C -150 -250 150 -250 126 6';
    const cup = drawn(oval(130, 26, 22, 44), '#27344a') + drawn(oval(139, 26, 15, 33), '#45c0f0', 4);
    return (
      line(band, ink, 27) +
      line(band, '#eef4f9', 18) +
      line('M -120 -60 C -112 -196 20 -212 60 -168', '#ffffff', 5) +
      line('M -128 62 C -126 116 -96 138 -58 134', ink, 11) +
      line('M -128 62 C -126 116 -96 138 -58 134', '#3b4a63', 5) +
      drawn(oval(-52, 133, 15, 9), '#27344a') +
      flip(cup) +
      cup
    );
  },
  /** The same from behind. */
  headsetBack: () => {
    const band = 'M -122 6 C -140 -216 140 -216 122 6';
    const cup =
      drawn(oval(126, 26, 22, 44), '#27344a') + line('M 136 -4 C 146 14 146 38 136 56', '#45c0f0', 7);
    return line(band, ink, 27) + line(band, '#eef4f9', 18) + flip(cup) + cup;
  },
  /** The headset hung around the neck. */
  collar: () => {
    const band = 'M -96 236 C -120 166 120 166 96 236';
    const cup = drawn(oval(92, 280, 24, 42), '#27344a') + drawn(oval(96, 280, 15, 30), '#45c0f0', 4);
    return line(band, ink, 25) + line(band, '#eef4f9', 16) + flip(cup) + cup;
  },
  /** Thin wire, heavier above. */
  glasses: () => {
    const rim = plate(50, 36, 39, 25, 19);
    const one =
      shape(rim, '#ffffff', 'fill-opacity="0.12"') +
      shape(
        'M 26 52 L 46 14 L 57 14 L 35 56 Z M 41 58 L 64 14 L 67 14 L 45 59 Z',
        '#ffffff',
        'fill-opacity="0.2"',
      ) +
      line(rim, '#46565a', 2.4) +
      line('M 12 30 C 12 14 14 11 30 11 L 70 11 C 87 11 89 14 89 26 L 108 18', '#2f3d42', 3.6);
    return flip(one) + one + line('M -12 28 C -5 22 5 22 12 28', '#2f3d42', 3.4);
  },
  sunglasses: () => {
    const glass = 'M 14 14 C 40 6 74 8 94 16 C 94 50 74 64 54 62 C 32 60 18 44 14 14 Z';
    const one =
      drawn(glass, '#3a2238') +
      line('M 34 22 L 26 38 M 48 20 L 36 46', '#8a6a90', 5) +
      line('M 92 20 L 110 14', '#3a2238', 6);
    return flip(one) + one + line('M -16 18 C -6 12 6 12 16 18', '#3a2238', 7);
  },
  star: () =>
    drawn(
      'M 94 -84 L 102 -66 L 121 -64 L 107 -51 L 111 -32 L 94 -42 L 77 -32 L 81 -51 L 67 -64 L 86 -66 Z',
      '#ffd34d',
    ) + line('M 94 -72 L 90 -62', '#ffffff', 4),
  bobble: () => drawn(oval(92, -150, 20, 18), '#e2603c'),
  bobbles: () => {
    const one = drawn(oval(104, -98, 18, 17), '#ffd34d');
    return flip(one) + one;
  },
  earrings: () => {
    const one =
      line('M 108 62 L 108 78', '#c9962f', 4) +
      drawn('M 108 78 L 118 94 L 108 112 L 98 94 Z', '#ffd34d', 3.5);
    return flip(one) + one;
  },
  nurseCap: () =>
    drawn(
      'M -76 -146 C -60 -196 -44 -214 -30 -220 C -10 -226 30 -226 50 -218 C 66 -206 80 -180 88 -142 C 40 -170 -30 -172 -76 -146 Z',
      '#ffffff',
    ) + line('M 6 -208 L 6 -182 M -7 -195 L 19 -195', '#e8737a', 9),
  chefHat: () =>
    drawn(
      'M -92 -118 C -160 -150 -140 -222 -84 -216 C -60 -252 50 -254 74 -218 C 140 -222 158 -152 92 -118 Z',
      '#ffffff',
    ) +
    drawn('M -96 -100 C -40 -140 40 -140 96 -100 L 94 -140 C 40 -176 -40 -176 -94 -140 Z', '#f2e6da') +
    line('M -40 -172 C -46 -186 -44 -196 -38 -206 M 36 -174 C 44 -186 42 -196 36 -208', '#d9c8c0', 5),
  cap: () =>
    drawn(
      'M -122 -66 C -130 -170 -70 -214 0 -214 C 70 -214 130 -170 122 -66 C 60 -110 -60 -110 -122 -66 Z',
      '#35507a',
    ) +
    drawn(
      'M -112 -74 C -60 -122 60 -122 112 -74 C 132 -54 120 -44 98 -52 C 40 -76 -40 -76 -98 -52 C -120 -44 -132 -54 -112 -74 Z',
      '#27395a',
    ) +
    drawn('M -16 -168 L 16 -168 L 22 -148 L 0 -128 L -22 -148 Z', '#ffd34d', 3.5),
  headband: () =>
    drawn('M -122 -84 C -60 -140 60 -140 122 -84 L 121 -54 C 60 -110 -60 -110 -121 -54 Z', '#e2603c') +
    line('M -20 -116 L 18 -98 M 20 -117 L -4 -106', '#ffffff', 5),
  mask: () =>
    drawn(
      'M -82 72 C -40 62 -20 56 0 56 C 20 56 40 62 82 72 C 82 120 50 156 0 160 C -50 156 -82 120 -82 72 Z',
      '#e6eff2',
    ) +
    line('M -70 96 C -30 90 30 90 70 96 M -62 122 C -30 118 30 118 62 122', '#b4c6ce', 4) +
    line('M -82 76 L -112 44 M 82 76 L 112 44', '#b4c6ce', 5),
  stubble: () =>
    shape(
      'M -92 70 C -70 96 -40 98 -26 108 C -12 100 12 100 26 108 C 40 98 70 96 92 70 C 88 116 54 156 0 166 C -54 156 -88 116 -92 70 Z',
      '#5a4450',
      'fill-opacity="0.16"',
    ),
  moustache: () =>
    drawn(
      'M 0 106 C 14 94 40 100 48 116 C 34 120 14 122 0 114 C -14 122 -34 120 -48 116 C -40 100 -14 94 0 106 Z',
      '#8d8088',
      4,
    ),
  toothpick: () => line('M 12 124 L 62 142', '#5f4126', 8) + line('M 12 124 L 62 142', '#e8c98f', 4),
  scarf: () =>
    drawn('M 38 190 L 82 186 L 100 420 L 46 430 Z', '#f3ead8') +
    line('M 52 396 L 94 390 M 50 370 L 92 364', '#d0342c', 7) +
    drawn(
      'M -92 150 C -50 186 50 186 92 150 C 112 176 108 212 88 226 C 40 252 -40 252 -88 226 C -108 212 -112 176 -92 150 Z',
      '#f3ead8',
    ) +
    line('M -76 178 C -30 210 30 210 76 178 M -80 206 C -30 234 30 234 80 206', '#d9c6a8', 5),
} satisfies Record<string, () => Drawing>;

export type Accessory = keyof typeof accessories;

/** The same on a head that is seen from the side, facing right; what is missing here cannot be seen. */
export const onTheSide: Partial<Record<Accessory, (facing: 1 | -1) => Drawing>> = {
  // Its letter can be read from both sides.
  keycap: facing =>
    facing === 1 ? shift(accessories.keycap(), 104, -22) : flip(shift(accessories.keycap(), 80, -22)),
  glasses: () =>
    shape(oval(78, 34, 17, 27), '#ffffff', 'fill-opacity="0.2"') +
    line(oval(78, 34, 17, 27), '#3c4b4c', 4.5) +
    line('M 61 30 L -14 16', '#3c4b4c', 4.5),
  headband: () =>
    line('M -128 -52 C -60 -84 30 -96 92 -62', ink, 38) +
    line('M -128 -52 C -60 -84 30 -96 92 -62', '#e2603c', 28),
  toothpick: () => line('M 86 116 L 138 132', '#5f4126', 8) + line('M 86 116 L 138 132', '#e8c98f', 4),
  headset: () => {
    const band = 'M -22 10 C -34 -70 -26 -150 -8 -188';
    return (
      line(band, ink, 29) +
      line(band, '#eef4f9', 20) +
      line('M -14 50 C 10 120 40 140 74 136', ink, 11) +
      line('M -14 50 C 10 120 40 140 74 136', '#3b4a63', 5) +
      drawn(oval(80, 135, 14, 9), '#27344a') +
      drawn(oval(-22, 28, 38, 46), '#27344a') +
      drawn(oval(-22, 28, 25, 33), '#45c0f0', 4)
    );
  },
};
