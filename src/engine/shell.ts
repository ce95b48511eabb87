/** The native shell that may hold the page. In a browser there is none, and everything here stays silent. */

import type { Area } from './control';

/** What a native shell puts on the page's global object. */
interface NativeShell {
  /** 0 means no network. */
  networkType(): number;
  call(className: string, method: string, ...args: string[]): void;
  /** The market message channel: text out, text back. */
  send?(message: string, answer: (text: string) => void): void;
  openWebView(address: string, area: Area): void;
  closeWebView(): void;
  /** Logs the reader in at a messenger, with the key that the messenger has given to this game. */
  login?(key: string, answer: (text: string) => void): void;
  /** What the device's own desktop knows. */
  desktop?(message: string, answer: (text: string) => void): void;
  /** Turns the app's window. */
  turn?(orientation: number): void;
  /** Starts the game anew from another address. */
  load?(address: string): void;
}

declare global {
  var velmoraShell: NativeShell | undefined;
}

export const shell = (): NativeShell | undefined => globalThis.velmoraShell;

/**
 * Whether the native shell could be asked. In a browser there is none; one that lacks a member or fails costs a line on
 * the console, without the error, which may repeat what was sent: a phone number, a code.
 */
function ask(what: string, question: (native: NativeShell) => void): boolean {
  const native = shell();
  if (!native) return false;
  try {
    question(native);
    return true;
  } catch {
    console.warn(`The native shell failed at ${what}.`);
    return false;
  }
}

export function isOnline(): boolean {
  let network = 0;
  ask('networkType', native => {
    network = native.networkType();
  });
  return network !== 0;
}

/** Sends a message over the shell's channel. Where there is none, nobody answers. */
export const sendNative = (message: string, answer: (text: string) => void): boolean =>
  ask('its message channel', native => native.send?.(message, answer));

/** Asks one of the app's own classes. */
export const callNative = (className: string, method: string, ...args: string[]): boolean =>
  ask(`${className}.${method}`, native => native.call(className, method, ...args));

/** Opens a page over a part of the screen, in the screen's own pixels. */
export const openWebView = (address: string, area: Area): boolean =>
  ask('openWebView', native => native.openWebView(address, area));

export const turnScreen = (orientation: number): boolean =>
  ask('turning', native => native.turn?.(orientation));

export const closeWebView = (): boolean => ask('closeWebView', native => native.closeWebView());
