/**
 * Plays one episode: opens scenes at their entry steps, turns the pages of its comic, hands over from strip to
 * strip, and rebuilds any of it at a stored position. An episode describes itself in `episode`.
 */
import { type Box, create, loader, picturesOf } from '#engine';
import type { ResumeLine } from '#game/base/BaseChapterMange';
import type { EpisodeContext, FingerDir } from '#game/base/EpisodeContext';
import type { StepTable } from '#game/base/StepTable';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { HallConfig } from '#game/hall/HallConfig';
import { Comic, type ComicScript } from './comic/Comic';
import type { BaseDialogView } from './dialogue/BaseDialogView';
import { EpisodeContextViewUI } from './EpisodeContextViewUI';
import { setPlayer } from './kit/player';
import type { Card } from './kit/scene';
import { type Change, fade, Transition, zoomInto } from './kit/Transition';

interface SceneEntry {
  scene: number;
  by?: Change;
  /** Grows the picture of the scene that is being left. */
  zooms?: true;
  /** Moves the position first. */
  set?: number;
  /** A picture card comes before the scene. */
  card?: Pick<Card, 'id' | 'role'>;
  /** The scene begins only when the change is over. */
  isLate?: true;
}

/** What a tap at a step opens: a scene behind a fade, the comic, or the chapter's end card with its line. */
export type Entry = number | 'comic' | SceneEntry | { end: string };

export interface Episode {
  steps: typeof StepTable;
  scenes: Record<number, new () => BaseDialogView>;
  /** What the episode begins with. */
  start: number | 'comic';
  entries: Record<number, Entry>;
  comic?: ComicScript;
}

export abstract class BaseEpisodeContext implements EpisodeContext {
  abstract readonly episode: Episode;
  readonly gui = create(EpisodeContextViewUI);
  protected readonly transition = new Transition();
  protected comic: Comic | undefined;
  private scene: { number: number; view: BaseDialogView } | undefined;
  /** The entry steps that have been used: each opens its scene once. */
  private readonly entered = new Set<number>();

  constructor(home: Box) {
    home.addChild(this.gui);
  }

  init(): void {
    if (this.episode.comic) this.openComic(this.episode.comic);
  }

  mouseClick(): void {
    const { step } = UserData.userCmd;
    const entry = this.episode.entries[step];
    if (entry === undefined || this.entered.has(step)) return;
    if (this.enter(entry)) this.entered.add(step);
  }

  mouseUp(fingerDir: FingerDir): void {
    this.comic?.mouseUp(fingerDir);
    this.scene?.view.mouseUp();
    // In a scene every touch leads on, and so does the one that leads out of it.
    if (this.scene?.view.hasLeft && !this.comic?.isOpen)
      EventCenter.instance.event(EventCenter.AUTOMOUSECLICK);
  }

  mouseMove(offset: number, fingerDir: FingerDir): void {
    this.comic?.mouseMove(offset, fingerDir);
  }

  slowMouseMove(offset: number, fingerDir: FingerDir): void {
    this.comic?.slowMouseMove(offset, fingerDir);
  }

  mouseDialogMove(offset: number, fingerDir: FingerDir): void {
    this.comic?.mouseDialogMove(offset, fingerDir);
  }

  mouseStaticMove(offset: number, fingerDir: FingerDir): void {
    this.comic?.mouseStaticMove(offset, fingerDir);
  }

  slowMouseStaticMove(offset: number, fingerDir: FingerDir): void {
    this.comic?.slowMouseStaticMove(offset, fingerDir);
  }

  autoPlay(): void {
    this.scene?.view.autoPlay();
  }

  resumeLines(): readonly ResumeLine[] {
    const { steps, start, entries } = this.episode;
    const lines = Object.entries(entries).map(([step, entry]) => ({
      from: Number(step),
      play: targetOf(entry),
      snap: typeof entry === 'object' && 'set' in entry ? entry.set : undefined,
    }));
    const first = { from: steps.getStepByIndex(0), play: start };
    return [first, ...lines].sort((a, b) => steps.getIndexByStep(a.from) - steps.getIndexByStep(b.from));
  }

  leadsOn(step: number): number | undefined {
    const visits = Object.values(this.episode.scenes).flatMap(View => new View().scene.visits);
    const next = visits.find(({ exits }) => step in exits)?.exits[step];
    return next !== undefined && next in this.episode.entries ? next : undefined;
  }

  firstPictures(scene: number | 'comic', step: number): readonly string[] {
    const { scenes, comic } = this.episode;
    if (scene !== 'comic') return scenes[scene] ? new scenes[scene]().scene.back : [];
    return picturesOf(comic?.strip.panels[step]?.art ?? []);
  }

  replay(scene: number | 'comic'): void {
    if (scene === 'comic') {
      this.comic?.replay();
      return;
    }
    setPlayer({ taps: false });
    this.openScene(scene).replayStep1();
  }

  onRemove(): void {
    this.transition.release(this);
    HallConfig.slide();
    this.comic?.onRemove();
    this.closeScene();
    this.gui.destroy();
  }

  /** Whether the change started; one that did not is tried again with the next tap. */
  protected enter(entry: Entry): boolean {
    if (entry === 'comic') return this.comic?.enter() ?? false;
    if (this.transition.isRunning) return false;
    const look = typeof entry === 'number' ? { scene: entry } : entry;
    if ('end' in look) this.gui.comfinitem.setData(look.end);
    else if (look.card) this.showCard(look.card, () => this.changeTo(look));
    else this.changeTo(look);
    return true;
  }

  private changeTo({ scene, by = fade, zooms, set, isLate }: SceneEntry): void {
    if (set !== undefined) UserData.setStep(set);
    const old = this.scene?.view;
    // While the screen darkens. A constructor only sets fields, so this tells what the scene shows without building it.
    loader.expect(new this.episode.scenes[scene]().scene.back);
    if (zooms) old?.hidePeople();
    this.transition.run(this, this.gui, zooms && old ? zoomInto(old.mainbg) : by, {
      covered: () => {
        const view = this.openScene(scene);
        if (!isLate) view.replayStep1();
      },
      ended: () => {
        if (isLate) this.scene?.view.replayStep1();
        // A reader who was quick has already left the scene again, and the taps belong to the chapter player.
        if (!this.scene?.view.hasLeft) setPlayer({ taps: false });
      },
    });
  }

  private showCard(card: Pick<Card, 'id' | 'role'>, closed: () => void): void {
    setPlayer({ taps: false, swipes: false });
    this.gui.shareview.give(card, closed);
  }

  /** One comic at a time. */
  protected openComic(script: ComicScript): Comic {
    this.comic?.onRemove();
    this.comic = new Comic(
      script,
      this.episode.steps,
      this.gui,
      this.transition,
      step => this.episode.entries[step] !== undefined && !this.entered.has(step),
    );
    return this.comic;
  }

  /** Shows a scene, alone. The new one is built before the old one goes. */
  protected openScene(number: number): BaseDialogView {
    this.comic?.clear();
    const old = this.scene;
    const view = old?.number === number ? old.view : create(this.episode.scenes[number]);
    this.gui.pages(1).addChild(view);
    view.visible = true;
    if (old && old.view !== view) old.view.onRemove();
    this.scene = { number, view };
    EventCenter.instance.event(EventCenter.OPENAUTO, true);
    return view;
  }

  protected closeScene(): void {
    this.scene?.view.onRemove();
    this.scene = undefined;
  }
}

function targetOf(entry: Entry): ResumeLine['play'] {
  if (typeof entry !== 'object') return entry;
  return 'end' in entry ? 'nothing' : entry.scene;
}
