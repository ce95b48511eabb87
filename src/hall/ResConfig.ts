/** What the chapter player needs before it opens for the first time. */
import type { LoadRecord } from '#engine';

export class ResConfig {
  static readonly config: readonly LoadRecord[] = [
    { url: 'res/swfs/girl.png', type: 'image' },
    { url: 'res/swfs/girl.sk', type: 'arraybuffer' },
  ];
}
