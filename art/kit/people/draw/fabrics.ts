/** What clothes are made of: five tones each, the darker the bluer. */

import { mix } from '#art/kit/tone';
import type { Fabric } from './fabric';

const fabric = (tones: string): Fabric => {
  const [light = '', colour = '', shade = '', deep = '', line = ''] = tones
    .split(' ')
    .map(tone => `#${tone}`);
  return { light, colour, shade, deep, line };
};

export const fabrics = {
  yellow: fabric('ffd467 f6b53a d98a2a a3541f 5a2a16'),
  jeans: fabric('5f7cb4 435d96 2e4274 1b2750 121a38'),
  turnUp: fabric('a9bce4 8ba2d2 6178b0 1b2750 121a38'),
  canvas: fabric('f2665a d8433f a42c36 6c1a2a 3a1020'),
  rubber: fabric('ffffff e9e6f0 b6b2c8 6a6688 3a1020'),
  white: fabric('fdfbfa ebe8ee c6c4d8 8482a8 35355a'),
  shirt: fabric('e8f0f2 cfdde4 a3b6c6 5f7690 2c3c50'),
  knit: fabric('4f9a7c 34755f 20504a 0f302f 0a2426'),
  silk: fabric('3c4a66 2a3550 1b2238 0e1224 0a0e1c'),
  jacket: fabric('5a4468 3e2a4c 291a38 150c20 0c0614'),
  blouse: fabric('fff6ee f3dfd8 d3a9ae 94627a 4c2440'),
  satin: fabric('84507a 62345a 42203f 260f2a 0c0614'),
  wool: fabric('4c4a66 34324c 222038 121024 0c0a18'),
  black: fabric('4a3a4a 33263a 20172a 120c1c 0e0814'),
  leather: fabric('8a5a4e 5e3a3c 3c2430 221420 180a14'),
  red: fabric('e84c3c c82c2c 96202c 5a0e24 3a0a1a'),
  wood: fabric('a8745a 855348 5f3a3e 3a2230 22121e'),
  pad: fabric('4a5488 353d6c 232a50 141834 0a0e22'),
  sheets: fabric('e6e0ee c9c2dc a09abf 6a6690 3c3a62'),
  plush: fabric('7a4a6a 5c3456 3e2242 26142c 160a1c'),
  blanket: fabric('e0a070 c07a58 8e5048 5a2c38 341828'),
  blue: fabric('4f86b8 376a9c 24497a 142c56 0e1c3c'),
};

/** The side that turns away from the light: the inside of a collar or a hood. */
export const inner = (of: Fabric): Fabric => ({ ...of, light: of.shade, colour: of.shade, shade: of.deep });

/** Cloth of one colour, with its light, its shadows and its pen line. */
export const dyed = (colour: string | Fabric): Fabric =>
  typeof colour === 'string' ? tones(colour) : colour;

const tones = (colour: string): Fabric => ({
  light: mix(colour, '#fff4e0', 0.26),
  colour,
  shade: mix(colour, '#3c2460', 0.26),
  deep: mix(colour, '#24123c', 0.56),
  line: mix(colour, '#180a20', 0.78),
});
