/** Opens a web address outside the game: the native shell does it, and in a browser a page of its own. */
import { callNative, platform, shell } from '#engine';

export function openLink(address: string): void {
  if (!address) return;
  // Addresses come from the network. The page knows what a relative one means, and refuses what is none.
  if (shell() && /^https?:/i.test(address)) callNative('demo.MainActivity', 'open1001', address);
  else platform().openLink(address);
}
