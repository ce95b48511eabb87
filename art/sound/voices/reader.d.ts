/** The part of the speech reader that is used here; it comes without types of its own. */
declare module '@echogarden/espeak-ng-emscripten' {
  export interface Worker {
    set_voice(name: string, language: string): number;
    set_rate(wordsPerMinute: number): void;
    set_pitch(percent: number): void;
    set_range(percent: number): void;
    set_volume(percent: number): void;
    /** The callback gets the next samples and what is said in them, and stops the reading by returning true. */
    synthesize(text: string, next: (samples: Int16Array, events: { id?: unknown }[]) => boolean): void;
  }
  export interface Reader {
    eSpeakNGWorker: new () => Worker;
    FS: { writeFile(path: string, text: string): void };
  }
  export default function open(): Promise<Reader>;
}
