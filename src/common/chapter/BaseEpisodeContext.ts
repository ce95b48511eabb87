/**
 * Plays one episode: opens scenes at their entry steps, turns the pages of its comic, hands over from strip to
 * strip, and rebuilds any of it at a stored position. An episode describes itself in `episode`.
 */
import { type Box, create, loader, picturesOf } from '#engine';
import type { EpisodeContext, FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { Comic, type ComicScript } from '../comic/Comic';
import { HallConfig } from '../comic/HallConfig';
import type { BaseDialogView } from '../dialogue/BaseDialogView';
import { isPath } from '../kit/parts';
import { setPlayer } from '../kit/player';
import type { Card } from '../kit/scene';
import { type Change, fade, Transition, zoomInto } from '../kit/Transition';
import { EpisodeContextViewUI } from './EpisodeContextViewUI';
import type { StepTable } from './StepTable';

export type SceneClass = new () => BaseDialogView;

interface SceneEntry {
  scene: SceneClass;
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
export type Entry = SceneClass | 'comic' | SceneEntry | { end: string };

/** How a stored position is taken up: of all lines the last one whose `from` is not after it. */
interface ResumeLine {
  from: number;
  /** With `nothing`, the next tap opens what the step names. */
  play: SceneClass | 'comic' | 'nothing';
  /** From these steps the position moves first. */
  snap?: Record<number, number>;
}

export interface Episode {
  steps: typeof StepTable;
  /** What the episode begins with. */
  start: SceneClass | 'comic';
  entries: Record<number, Entry>;
  comic?: ComicScript;
  /** How stored positions are taken up, if not at the entries. */
  resume?: readonly ResumeLine[];
}

export abstract class BaseEpisodeContext implements EpisodeContext {
  abstract readonly episode: Episode;
  gui!: EpisodeContextViewUI;
  protected readonly transition = new Transition();
  protected comic: Comic | undefined;
  private scene: BaseDialogView | undefined;
  /** The entry steps that have been used: each opens its scene once. */
  private readonly entered = new Set<number>();

  constructor(private readonly home: Box) {}

  init(): void {
    this.gui = this.home.addChild(create(EpisodeContextViewUI));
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
    this.scene?.mouseUp();
    // A swipe on a scene counts as a tap, also when the scene has just ended.
    if (this.scene?.hasLeft && !this.comic?.isOpen) EventCenter.instance.event(EventCenter.AUTOMOUSECLICK);
  }

  mouseMove(offset: number, fingerDir: FingerDir): void {
    this.comic?.mouseMove(offset, fingerDir);
  }

  slowMouseMove(offset: number, fingerDir: FingerDir): void {
    this.comic?.slowMouseMove(offset, fingerDir);
  }

  autoPlay(): void {
    this.scene?.autoPlay();
  }

  resume(): void {
    const { steps, resume } = this.episode;
    const { userCmd } = UserData;
    const next = resume ? undefined : this.leadsOn(userCmd.step);
    if (next !== undefined) UserData.setStep(next);
    if (!steps.getDataByIndex(userCmd.index)) return;
    const { play, snap } = this.lineAt(userCmd.index);
    const place = snap?.[userCmd.step];
    if (place !== undefined) UserData.setStep(place);
    if (play !== 'nothing') this.replay(play);
  }

  firstPictures(): readonly string[] {
    const { index, step } = UserData.userCmd;
    const { play } = this.lineAt(index);
    if (typeof play === 'function') return new play().scene.back;
    const panel = this.episode.comic?.strip.panels[step];
    return play === 'comic' ? picturesOf(panel?.art ?? []) : [];
  }

  pictures(): readonly string[] {
    const places = this.scenes.flatMap(View => {
      const { back, during = [] } = new View().scene;
      const moments = during.flatMap(({ drawn = '' }) => (isPath(drawn) ? drawn : []));
      return [...back, ...during.flatMap(one => one.back ?? []), ...moments];
    });
    const panels = Object.values(this.episode.comic?.strip.panels ?? {});
    return [...places, ...panels.flatMap(({ art = [] }) => picturesOf(art))];
  }

  get scenes(): SceneClass[] {
    const { start, entries } = this.episode;
    const all = new Set([start, ...Object.values(entries).map(targetOf)]);
    return [...all].filter(one => typeof one === 'function');
  }

  onRemove(): void {
    this.transition.release(this);
    HallConfig.slide();
    this.comic?.onRemove();
    this.scene?.onRemove();
    this.gui.destroy();
  }

  /** How a position at this row is taken up. Every position has a line, so the reader never finds an empty screen. */
  lineAt(index: number): ResumeLine {
    const { steps, resume = this.resumeLines } = this.episode;
    return resume.findLast(({ from }) => steps.getIndexByStep(from) <= index) ?? resume[0];
  }

  /** Rebuilds a scene, or the comic, at the stored position. */
  protected replay(scene: SceneClass | 'comic'): void {
    if (scene === 'comic') {
      this.comic?.replay();
      return;
    }
    setPlayer({ taps: false });
    const view = this.openScene(scene);
    const entry = this.episode.entries[UserData.userCmd.step];
    const card = typeof entry === 'object' && 'card' in entry && entry.card;
    if (card) {
      view.playAround();
      this.showCard(card, () => view.replayStep1());
    } else view.replayStep1();
  }

  /** Whether the change started; one that did not is tried again with the next tap. */
  protected enter(entry: Entry): boolean {
    if (entry === 'comic') return this.comic?.enter() ?? false;
    if (this.transition.isRunning) return false;
    const look = typeof entry === 'function' ? { scene: entry } : entry;
    if ('end' in look) this.gui.comfinitem.setData(look.end);
    else if (look.card) this.showCard(look.card, () => this.changeTo(look));
    else this.changeTo(look);
    return true;
  }

  private changeTo({ scene: View, by = fade, zooms, set, isLate }: SceneEntry): void {
    if (set !== undefined) UserData.setStep(set);
    const old = this.scene;
    // Loads while the screen darkens. Made without `create`, a scene has its description and nothing else.
    loader.expect(new View().scene.back);
    if (zooms) old?.hidePeople();
    this.transition.run(this, this.gui, zooms && old ? zoomInto(old.mainbg) : by, {
      covered: () => {
        const view = this.openScene(View);
        if (!isLate) view.replayStep1();
      },
      ended: () => {
        if (isLate) this.scene?.replayStep1();
        // A quick reader may have left the scene during the change: then the chapter player takes the taps.
        if (!this.scene?.hasLeft) setPlayer({ taps: false });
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
  protected openScene(View: SceneClass): BaseDialogView {
    this.comic?.clear();
    const old = this.scene;
    const view = old instanceof View ? old : create(View);
    this.gui.pages(1).addChild(view);
    view.visible = true;
    // A scene can follow itself, and its last words don't belong under the new caption.
    view.hidePeople();
    if (old !== view) old?.onRemove();
    this.scene = view;
    EventCenter.instance.event(EventCenter.OPENAUTO, true);
    return view;
  }

  /** The step after a scene, if this is the scene's last row. */
  private leadsOn(step: number): number | undefined {
    const visits = this.scenes.flatMap(View => new View().scene.visits);
    const next = visits.find(({ exits }) => step in exits)?.exits[step];
    return next !== undefined && next in this.episode.entries ? next : undefined;
  }

  private get resumeLines(): readonly ResumeLine[] {
    const { steps, start, entries } = this.episode;
    const lines = Object.entries(entries).map(([step, entry]) => ({
      from: Number(step),
      play: targetOf(entry),
      snap: typeof entry === 'object' && 'set' in entry && entry.set ? { [step]: entry.set } : undefined,
    }));
    const first = { from: steps.getStepByIndex(0), play: start };
    return [first, ...lines].sort((a, b) => steps.getIndexByStep(a.from) - steps.getIndexByStep(b.from));
  }
}

function targetOf(entry: Entry): ResumeLine['play'] {
  if (typeof entry !== 'object') return entry;
  return 'end' in entry ? 'nothing' : entry.scene;
}
