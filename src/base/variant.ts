/** What differs between the game alone and the game in a host app. */
import { settings } from './settings';

export const variant = {
  /** Records, reports and read chapters go to the host app as well. */
  hasHost: settings.variant === 'host',
};
