/** The contexts that are open, of all modules. */
import type { GameContext } from '#game/qv/framework/mvc/GameContext';

export class Router {
  private static made: Router | undefined;
  private contexts: GameContext[] = [];

  constructor() {
    if (Router.made) throw new Error('单例模式');
    Router.made = this;
  }

  static get instance(): Router {
    return Router.made ?? new Router();
  }

  add(context: GameContext): void {
    this.contexts.push(context);
  }

  /** Contexts may share a key; the one that came first goes. */
  remove(key: string): void {
    const place = this.contexts.findIndex(context => context.key === key);
    if (place >= 0) this.contexts.splice(place, 1);
  }

  find(key: string): GameContext | undefined {
    return this.contexts.find(context => context.key === key);
  }

  clear(): void {
    this.contexts = [];
  }

  getContextsList(): readonly GameContext[] {
    return this.contexts;
  }

  getContextsDictionary(): readonly GameContext[] {
    return this.contexts;
  }
}
