/** What is needed always: loaded early and never freed. */
import { resources } from './ResGroups';

export class ResCommConfigs {
  /** The title and the loading bar: the first files of all. */
  static readonly localConfigs = resources.expand('ResGroupsConfigs1', 'localConfigs');
  /** Menus and settings. */
  static readonly systemConfig = resources.expand('ResCommConfigs', 'systemConfig');
  /** The picture card's skeletons, and the common sounds. */
  static readonly keelConfigs = resources.expand('ResCommConfigs', 'keelConfigs');
  /** The dialogue box, the strip that wipes across the screen, and a sound. */
  static readonly commConfigs = resources.expand('ResCommConfigs', 'commConfigs');
}
