/** What every chapter needs; loaded with the first one and never freed. */
import { resources } from './ResGroups';

export class ResCommConfigs {
  /** Menus and settings. */
  static readonly systemConfig = resources.expand('ResCommConfigs', 'systemConfig');
  /** The picture card's skeletons, and the common sounds. */
  static readonly keelConfigs = resources.expand('ResCommConfigs', 'keelConfigs');
  /** The dialogue box and what shines through it. */
  static readonly commConfigs = resources.expand('ResCommConfigs', 'commConfigs');
}
