/**
 * The game without a page: the same code and the same scene graph, played by a test that moves the clock.
 *
 *   const game = await startGame();
 *   await game.advance(3000);
 *   await game.tapOn(game.find('btn_start'));
 *   expect(game.storage.get('chapterId')).toBe('10001');
 *   const again = await game.reload();
 */
import type { Control } from '#engine';
import { bundled } from './bundle';
import type * as inside from './inside';
import { forgetTexts } from './pixi';
import { World, type WorldOptions } from './world';

export interface GameOptions extends WorldOptions {
  /** The same seed gives the same reading. */
  seed?: number;
  /** Another module to start than the whole game, for a test of one part: it exports what `inside.ts` does. */
  entry?: string;
}

type Inside = Pick<typeof inside, 'engine' | 'startGameOn'>;

export async function startGame<More = typeof inside>(
  options: GameOptions = {},
): Promise<Game<More & Inside>> {
  const modules = await bundled<More & Inside>(options.entry ?? 'tests/headless/inside.ts');
  forgetTexts();
  const lines: string[] = [];
  const write =
    (level: string) =>
    (...parts: unknown[]) =>
      void lines.push([level, ...parts].join(' '));
  const gameConsole = {
    log: write('log'),
    info: write('info'),
    debug: write('debug'),
    warn: write('warn'),
    error: write('error'),
  };
  const game = new Game(modules(gameConsole), new World(options), options, lines);
  game.engine.random.seed(options.seed ?? 1);
  game.inside.startGameOn(game.world.platform(gameConsole.warn));
  await game.advance(0);
  return game;
}

export class Game<Modules extends Inside> {
  readonly engine: Inside['engine'];
  private owed = 0;

  constructor(
    readonly inside: Modules,
    readonly world: World,
    private readonly options: GameOptions,
    /** What the game wrote to the console: "warn Could not load …". */
    readonly console: string[],
  ) {
    this.engine = inside.engine;
  }

  get storage(): Map<string, string> {
    return this.world.storage;
  }

  /**
   * Lets time pass, frame by frame. Between two frames everything that was promised (files, chapters)
   * arrives, so a test never waits for anything else.
   */
  async advance(ms: number): Promise<void> {
    const { clock, ENGINE_FRAME } = this.engine;
    const frame = (): void => {
      this.world.advance(ENGINE_FRAME);
      clock.advance(ENGINE_FRAME);
    };
    await new Promise<void>((done, failed) => {
      // Node keeps all promises between two of these, and looks for other news only after the last: that takes longer.
      const next = (work: () => void) =>
        setImmediate(() => {
          try {
            work();
          } catch (error) {
            failed(error);
          }
        });
      for (this.owed += ms; this.owed > ENGINE_FRAME - 0.01; this.owed -= ENGINE_FRAME) next(frame);
      next(done);
    });
  }

  press(x: number, y: number): void {
    this.engine.pointer.down(x, y);
  }

  move(x: number, y: number): void {
    this.engine.pointer.move(x, y);
  }

  release(x = this.engine.pointer.x, y = this.engine.pointer.y): void {
    this.engine.sounds.unlock();
    this.engine.pointer.up(x, y);
  }

  /** A tap of the reader: down, a frame later up, and a frame for what follows. */
  async tap(x: number, y: number): Promise<void> {
    const { ENGINE_FRAME } = this.engine;
    this.press(x, y);
    await this.advance(ENGINE_FRAME);
    this.release();
    await this.advance(ENGINE_FRAME);
  }

  /** Taps the middle of a control; whatever lies above it there gets the tap instead, as in the page. */
  async tapOn(control: Control): Promise<void> {
    const { x, y } = control.localToGlobal({ x: control.width / 2, y: control.height / 2 });
    await this.tap(x, y);
  }

  /** Moves the finger evenly from one place to another, one move a frame, and lifts it. */
  async swipe(from: [x: number, y: number], to: [x: number, y: number], ms = 300): Promise<void> {
    const { ENGINE_FRAME } = this.engine;
    const steps = Math.max(1, Math.round(ms / ENGINE_FRAME));
    this.press(...from);
    for (let i = 1; i <= steps; i++) {
      await this.advance(ENGINE_FRAME);
      this.move(from[0] + ((to[0] - from[0]) * i) / steps, from[1] + ((to[1] - from[1]) * i) / steps);
    }
    await this.advance(ENGINE_FRAME);
    this.release();
  }

  /** The topmost control on screen with this name, as the layouts give it; nothing, if there is none. */
  shown(name: string): Control | undefined {
    return shownIn(this.engine.stage, name);
  }

  /** The one that has to be there. */
  find(name: string): Control {
    const found = this.shown(name);
    if (!found) throw new Error(`Nothing on screen is called ${name}.`);
    return found;
  }

  /** Closes the page and opens it again on the same device. */
  reload(): Promise<Game<Modules>> {
    this.engine.storage.flush();
    return startGame<Modules>({ ...this.options, storage: this.storage });
  }
}

function shownIn(control: Control, name: string): Control | undefined {
  if (!control.visible) return undefined;
  if (control.name === name) return control;
  for (let i = control.children.length - 1; i >= 0; i--) {
    const found = shownIn(control.children[i], name);
    if (found) return found;
  }
  return undefined;
}
