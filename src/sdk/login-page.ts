/** Logs the reader in at the channel, then closes the web view in which it was opened. */
import { closeWebView, shell } from '#game/engine/shell';
import { meetChannel } from './channel';

declare global {
  /** What a page around this one may leave here. */
  var closeWebViewFun: (() => void) | undefined;
  var testData: unknown;
}

meetChannel(() => {
  if (shell()) {
    alert('login 关闭webview');
    closeWebView();
  }
  globalThis.closeWebViewFun?.();
  alert(globalThis.closeWebViewFun ? 'close have' : 'close not');
  alert('yqInitSucc end---------');
  alert(String(globalThis.testData));
});
