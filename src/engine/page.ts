/** The engine in a browser: everything it needs from the page it runs in. */
import { openField } from './page/field';
import { loadFont, loadPicture, loadText } from './page/files';
import { notice } from './page/notice';
import { showStage } from './page/screen';
import { listenForFirstTap, loadSound } from './page/sound';
import { pageStorage } from './page/storage';
import type { Platform } from './platform';

export function pagePlatform(): Platform {
  listenForFirstTap();
  return {
    // The window, not the monitor: a browser on a desk shows the game in a part of it.
    screen: { width: window.innerWidth, height: window.innerHeight },
    userAgent: navigator.userAgent,
    today: () => new Date(),
    openStage(root, width, height) {
      showStage(root, width, height).catch(error => {
        console.error('The stage cannot be drawn.', error);
        notice('这个浏览器不支持 WebGL，无法显示画面。请更新浏览器，或换一个浏览器打开。');
      });
    },
    loadPicture,
    loadText,
    loadSound,
    loadFont,
    storage: pageStorage(),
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
