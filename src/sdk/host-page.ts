/** What the page in the host app does beside the game: shows messages posted to it, and meets the channel. */
import { settings } from '#game/base/settings';
import { meetChannel } from './channel';

/** A page locked up by the one around it has the origin "null", like every other such page: nobody is trusted. */
const trusted = [globalThis.location.origin, settings.hostOrigin].filter(origin => /^https?:/.test(origin));

globalThis.addEventListener('message', event => {
  if (trusted.includes(event.origin)) alert(`evetn:${event}`);
});

meetChannel();
