/** The picture cards as texts, for apps that take a picture over. Each is made when it is first asked for. */
import { pictureData } from '#engine';

export class Base64Info {
  private static readonly texts = new Map<number, string>();

  /** The card's number, 1 to 43. Nothing, when the picture cannot be fetched now. */
  static async share(id: number): Promise<string | undefined> {
    const text = Base64Info.texts.get(id) ?? (await pictureData(`pack/share/share${id}.png`));
    if (text) Base64Info.texts.set(id, text);
    return text;
  }
}
