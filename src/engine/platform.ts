/**
 * What the engine needs from the world around it. The page gives it a canvas, a network and a loudspeaker;
 * a headless game gives it recorded sizes and lengths and a clock that the caller moves.
 */
import type { Container, Texture } from 'pixi.js';

/** Red, green and blue, up to 1. */
export type Colour = readonly [red: number, green: number, blue: number];

export interface Platform {
  /** The screen's size; only the ratio of its sides counts. */
  screen: { width: number; height: number };
  userAgent: string;
  /** The reader's own date and time. */
  today(): Date;
  /** Shows the stage, `width` × `height` design pixels, scaled evenly and centred. */
  openStage(root: Container, width: number, height: number): void;
  /** Nothing, and one line on the console, for a picture that is missing or broken. */
  loadPicture(path: string): Promise<Texture | undefined>;
  /** The mean colour of a picture, or nothing if one sees through it. */
  colourOf(picture: Texture): Colour | undefined;
  /** What a JSON file says, or nothing. */
  loadJson(path: string): Promise<unknown>;
  /** The one file that a sound has, always under its .mp3 name. */
  loadSound(path: string): Promise<Sound | undefined>;
  /** Whether it has come. */
  loadFont(family: string, path: string): Promise<boolean>;
  storage: TextStorage;
  /** Calls whenever the reader looks at the page again. */
  onReturn(listener: () => void): void;
  /** Opens the page anew, as if the reader had closed it. */
  reopen(): void;
  /** A field of the page over the canvas, ready to type in. */
  openField(field: FieldSettings): Field;
  /** Opens an address in a new page that has no access to this one. */
  openLink(address: string): void;
  /** Tells the reader in plain words that something is wrong; nothing takes the notice away. */
  notice(text: string): void;
}

export interface TextStorage {
  read(key: string): string | undefined;
  write(key: string, value: string): void;
  remove(key: string): void;
}

export interface Sound {
  play(options: PlayOptions): PlayingSound;
}

export interface PlayOptions {
  volume: number;
  loop: boolean;
  /** The sound came to its end; never after `stop`. */
  ended: () => void;
}

export interface PlayingSound {
  volume: number;
  stop(): void;
}

export interface FieldSettings {
  /** Where it lies, in stage pixels. */
  area: { x: number; y: number; width: number; height: number };
  fontSize: number;
  color: string;
  align: 'left' | 'center';
  /** 0 for no limit. */
  maxChars: number;
  digitsOnly: boolean;
  prompt: string;
  text: string;
  changed: (text: string) => void;
  /** The reader has finished, or `close` was called. */
  closed: () => void;
}

export interface Field {
  text: string;
  close(): void;
}

let current: Platform | undefined;

export function usePlatform(given: Platform): void {
  current = given;
}

export function platform(): Platform {
  if (!current) throw new Error('The engine has not been started: call startEngine first.');
  return current;
}
