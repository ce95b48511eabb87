/** Logs the reader in at the channel, then closes the web view in which it was opened. */
import { shell } from '#game/engine/shell';
import { meetChannel } from './channel';

declare global {
  /** What a page around this one may leave here. */
  var closeWebViewFun: (() => void) | undefined;
  var testData: unknown;
}

meetChannel(() => {
  const native = shell();
  if (native) {
    alert('login 关闭webview');
    native.closeWebView();
  }
  globalThis.closeWebViewFun?.();
  alert(globalThis.closeWebViewFun ? 'close have' : 'close not');
  alert('yqInitSucc end---------');
  alert(String(globalThis.testData));
});
