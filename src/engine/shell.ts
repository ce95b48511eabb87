/** The native shell that may hold the page. In a browser there is none, and everything here stays silent. */

/** What a native shell puts on the page's global object. */
interface NativeShell {
  /** 0 means no network. */
  networkType(): number;
  call(className: string, method: string, ...args: string[]): void;
  /** The market message channel: text out, text back. */
  send?(message: string, answer: (text: string) => void): void;
  openWebView(address: string, area: { x: number; y: number; width: number; height: number }): void;
  closeWebView(): void;
  /** Logs the reader in at a messenger, with the key that the messenger has given to this game. */
  login?(key: string, answer: (text: string) => void): void;
  /** What the device's own desktop knows. */
  desktop?(message: string, answer: (text: string) => void): void;
  /** Starts the game anew from another address. */
  load?(address: string): void;
}

declare global {
  var velmoraShell: NativeShell | undefined;
}

export const shell = (): NativeShell | undefined => globalThis.velmoraShell;

/** Sends a message over the shell's channel. Where there is none, nobody answers. */
export function sendNative(message: string, answer: (text: string) => void): void {
  try {
    shell()?.send?.(message, answer);
  } catch {
    console.warn("The native shell's message channel failed.");
  }
}

/** Asks one of the app's own classes. One that fails costs a line on the console, and the game goes on. */
export function callNative(className: string, method: string, ...args: string[]): void {
  try {
    shell()?.call(className, method, ...args);
  } catch {
    // Without the error, which may repeat what was sent: a phone number, a code.
    console.warn(`The native shell failed at ${className}.${method}.`);
  }
}
