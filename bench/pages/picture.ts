/** The one picture of the benches. */
import { Texture } from 'pixi.js';

export async function loadDot(): Promise<Texture> {
  const image = new Image();
  image.src = 'pack/dot.png';
  await image.decode();
  return Texture.from(image);
}
