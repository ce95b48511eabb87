import { agentOf } from './page/agent';
/** The engine in a browser: everything it needs from the page it runs in. */
import { colourOf } from './page/colour';
import { openField } from './page/field';
import { loadFont, loadJson, loadPicture } from './page/files';
import { notice } from './page/notice';
import { reopen, showStage } from './page/screen';
import { uprightSize } from './page/size';
import { listenForFirstTap, loadSound } from './page/sound';
import { pageStorage } from './page/storage';
import type { Platform } from './platform';

/** A page in a frame may be opened before anybody can see it. */
export function whenPageHasSize(begin: () => void): void {
  if (window.innerWidth > 0 && window.innerHeight > 0) begin();
  else window.addEventListener('resize', () => whenPageHasSize(begin), { once: true });
}

/** `isSpare` names what the device forgets first when its storage is full. */
export function pagePlatform(isSpare?: (key: string) => boolean): Platform {
  listenForFirstTap();
  return {
    screen: uprightSize(window, window.screen, matchMedia('(pointer: coarse)').matches),
    userAgent: agentOf(navigator),
    today: () => new Date(),
    openStage(root, width, height) {
      showStage(root, width, height).catch(error => {
        console.error('The stage cannot be drawn.', error);
        notice('这个浏览器不支持 WebGL，无法显示画面。请更新浏览器，或换一个浏览器打开。');
      });
    },
    loadPicture,
    colourOf,
    loadJson,
    loadSound,
    loadFont,
    storage: pageStorage(isSpare),
    onReturn: listener =>
      document.addEventListener('visibilitychange', () => {
        if (!document.hidden) listener();
      }),
    reopen,
    openField,
    openLink(address) {
      // A link of the page knows what a relative address means.
      const link = document.createElement('a');
      link.href = address;
      if (/^https?:$/.test(link.protocol)) window.open(link.href, '_blank', 'noopener,noreferrer');
      else console.warn(`Not a web address, so it is not opened: ${address}`);
    },
    notice,
  };
}
