/** What the page in the host app does beside the game: shows messages posted to it, and meets the channel. */
import { settings } from '#game/base/settings';
import { meetChannel } from './channel';

const trusted = [globalThis.location.origin, settings.hostOrigin];

globalThis.addEventListener('message', event => {
  if (trusted.includes(event.origin)) alert(`evetn:${event}`);
});

meetChannel();
