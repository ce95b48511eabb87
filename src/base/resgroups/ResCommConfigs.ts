/** What is needed always: loaded early and never freed. */
import { Tables } from '#game/base/tools/Tables';
import lists from './resource-lists.txt?raw';

const resources = new Tables(lists);

export class ResCommConfigs {
  /** The title and the loading bar: the first files of all. */
  static readonly localConfigs = resources.expand('ResCommConfigs', 'localConfigs');
  /** Menus and settings. */
  static readonly systemConfig = resources.expand('ResCommConfigs', 'systemConfig');
  /** The picture card's skeletons, and the common sounds. */
  static readonly keelConfigs = resources.expand('ResCommConfigs', 'keelConfigs');
  /** The dialogue box, the strip that wipes across the screen, and a sound. */
  static readonly commConfigs = resources.expand('ResCommConfigs', 'commConfigs');
}
