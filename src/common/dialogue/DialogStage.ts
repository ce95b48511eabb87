/** The picture of a dialogue scene: its background, what lies on it, and what sounds and shows at which rows. */

import {
  box,
  type Control,
  component,
  easing,
  Image,
  image,
  layout,
  type MembersOf,
  type Part,
  tween,
  type View,
} from '#engine';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { Caption } from '#game/common/kit/Caption';
import { ChoiceButtons } from '#game/common/kit/ChoiceButtons';
import { curtains } from '#game/common/kit/changeItemUI';
import { surroundWith } from '#game/common/kit/cues';
import { black, isPath, screen } from '#game/common/kit/parts';
import type { Scene, Step, Stretch } from '#game/common/kit/scene';
import { approach, closeUp } from '#game/common/kit/shots';
import { TapHint } from '#game/common/kit/TapHint';
import { tables } from '#game/common/kit/tables';
import { DESIGN } from '#game/tool/design';

/** A part of a scene that does something while it shows: a call counts its seconds, a stream gets comments. */
export interface Living {
  /** It has just come into the picture. */
  appear(): void;
  /** It has just gone from it. */
  leave?(): void;
}

type Overlay = Control & Partial<Living>;

/** A wide background is drawn as pictures of this width. */
const HALF = 1354;
/** How close the camera comes to a drawn moment, and how slowly. */
const NEAR = 1.07;
const APPROACH = 20_000;

export abstract class DialogStage extends layout(
  image('backdrop', black),
  // What a scene adds lies below or above the people who speak.
  box('scenery', {}, box('mainbg', { height: DESIGN.height }), box('below', {}, image('moment'))),
  box('people', {}, box('standIns')),
  box('above'),
  component('caption', Caption, { y: 1150 }),
  component('tapHint', TapHint, { x: 310, y: 1180 }),
  box('box_finger', { ...screen, mouseEnabled: true, sloppyTaps: true }),
  component('box_btn', ChoiceButtons, { x: 800, y: 1181 }),
  curtains,
) {
  /** Subclasses write `Scene<this>`, so that the names of their own parts are checked. */
  abstract readonly scene: Scene<never>;
  protected readonly overlays: readonly Part[] = [];
  private blurred = 0;
  /** The name or the file of the drawn moment that shows. */
  private drawn: PropertyKey | undefined;

  init(): void {
    for (const part of this.overlays) part.place(this.below, this);
    for (const overlay of this.allOverlays) overlay.visible = false;
    for (const i of this.scene.back.keys()) this.mainbg.addChild(new Image()).x = i * HALF;
    this.paint(this.scene.back);
    this.mainbg.x = this.around.x ?? 0;
  }

  /** The picture stays in the middle of screens that are shorter than the design, and grows with taller ones. */
  resize(): void {
    Object.assign(this.scenery, closeUp(this.scenery, LayerManager.growth));
    for (const full of [this.backdrop, this.box_finger, this.maskbg])
      full.height = LayerManager.FitScreenLong;
    for (const middle of [this.mainbg, this.below, this.above, this.caption, this.tapHint])
      middle.y += LayerManager.bOffset;
    for (const lower of [this.people, this.box_btn]) lower.y += LayerManager.bOffset * 1.5;
    // Above the buttons of auto-play, also on a tablet.
    this.caption.y = Math.min(this.caption.y, LayerManager.FitScreenLong - 290);
  }

  /** Music, ambience and the resting place of the background for the stored position. */
  protected setTheScene(): void {
    const { x = this.leftAt, scale = 1 } = this.around;
    Object.assign(this.mainbg, closeUp(this.mainbg, 1));
    if (x !== undefined) this.mainbg.x = x;
    Object.assign(this.mainbg, closeUp(this.mainbg, scale));
    this.playAround();
  }

  /** The music and ambience of a row. A track that is already playing goes on. */
  playAround(): void {
    const { music, ambience } = this.around;
    if (music !== undefined) BaseSoundPlay.instance.playMusic(this.sound(music));
    surroundWith(ambience === undefined ? undefined : this.sound(ambience));
  }

  /** Only the overlays that belong to this row are on screen. */
  showOverlays(): void {
    this.clearOverlays();
    for (const overlay of this.overlaysOfRow) this.show(overlay);
    const { blur = 0, back = this.scene.back } = this.around;
    this.paint(back);
    if (blur !== this.blurred) this.mainbg.blur = blur;
    this.blurred = blur;
  }

  /** The people are in the picture, and nobody stands before it. */
  get isDrawn(): boolean {
    return this.around.drawn !== undefined;
  }

  get isLiraDrawn(): boolean {
    return this.around.withLira === true;
  }

  get tableHere(): string {
    const { table, drawn, blur } = this.around;
    return table && !drawn && !blur ? tables[table] : '';
  }

  /** Shows another overlay until the next row. */
  show(overlay: Overlay): void {
    if (overlay.visible) return;
    overlay.visible = true;
    overlay.appear?.();
  }

  /** The overlays of earlier rows go. */
  protected clearOverlays(): void {
    const stay: readonly Control[] = this.overlaysOfRow;
    for (const overlay of this.allOverlays)
      if (overlay.visible && !stay.includes(overlay)) {
        overlay.visible = false;
        overlay.leave?.();
      }
    this.comeCloser(this.around.drawn);
  }

  protected sound(cue: number): string {
    return this.scene.sounds.getUrlByIndex(cue);
  }

  /** The row whose picture shows. */
  protected get place(): number {
    return UserData.userCmd.index;
  }

  /** The line of the row that comes next or is being typed. */
  protected get line(): number {
    return 0;
  }

  private get overlaysOfRow(): Overlay[] {
    const { drawn = '', from: since = 0 } = this.drawnStretch ?? {};
    const isBehind = ({ from }: Stretch<never>): boolean =>
      isPath(drawn) && this.indexOf(from) < this.indexOf(since);
    return this.stretches().flatMap(stretch => {
      const overlays = [stretch.drawn ?? [], stretch.shows ?? []]
        .flat()
        .map(name => this[(isPath(name) ? 'moment' : name) as keyof this] as Overlay);
      // A drawing hides the place in which it happens. Rain falls before it, too, and a stream goes on.
      return isBehind(stretch) ? overlays.filter(one => one.appear || one === this.moment) : overlays;
    });
  }

  /** A drawn moment comes softly, and the camera moves on it for as long as it shows. The next one begins from afar. */
  private comeCloser(drawn: PropertyKey | undefined): void {
    if (drawn === this.drawn) return;
    if (drawn && isPath(drawn)) this.moment.skin = drawn;
    const isFirst = this.drawn === undefined;
    this.drawn = drawn;
    tween.clear(this.scenery);
    tween.clear(this.below);
    Object.assign(this.scenery, closeUp(this.scenery, LayerManager.growth));
    this.below.alpha = drawn && isFirst ? 0 : 1;
    this.below.y = LayerManager.bOffset + this.lower;
    if (!drawn) return;
    tween.to(this.below, { alpha: 1 }, 300);
    approach(this.scenery, LayerManager.growth * NEAR, APPROACH, { ease: easing.cubicOut });
  }

  /** How much lower a drawn moment sits on a screen that cuts it, and never so low that it ends within the screen. */
  private get lower(): number {
    const { lower = 0 } = this.drawnStretch ?? {};
    const cut = Math.max(0, -LayerManager.bOffset);
    return Math.min(Math.max(lower, -cut), cut);
  }

  private get allOverlays(): Overlay[] {
    return [this.below, this.standIns, this.above].flatMap(layer => layer.children);
  }

  private paint(back: readonly string[]): void {
    for (const [i, picture] of this.mainbg.children.entries()) (picture as Image).skin = back[i] ?? '';
  }

  private indexOf(step: Step): number {
    return this.scene.steps.getIndexByStep(step);
  }

  /** Where the last opening has left the background. */
  private get leftAt(): number | undefined {
    const { opens } = this.scene.visits.findLast(({ entry }) => this.indexOf(entry) <= this.place) ?? {};
    return opens?.pans ? undefined : (opens?.panTo ?? opens?.from);
  }

  /** Everything that the description says of the current row; later lines win. */
  private get around(): Omit<Stretch<never>, 'from'> {
    return Object.assign({}, ...this.stretches());
  }

  /** The line whose drawn moment shows. */
  private get drawnStretch(): Stretch<never> | undefined {
    return this.stretches().findLast(({ drawn }) => drawn !== undefined);
  }

  /** The lines of the description that cover the current row. */
  private stretches(): readonly Stretch<never>[] {
    const index = this.place;
    return (this.scene.during ?? []).filter(({ from, to = from, before, line = 0 }) => {
      if (line > this.line) return false;
      const end = before === undefined ? this.indexOf(to) + 1 : this.indexOf(before);
      return index >= this.indexOf(from) && index < end;
    });
  }
}

const layer =
  (name: 'above' | 'standIns') =>
  <Inside extends Part[]>(...inside: Inside): Part<MembersOf<Inside>> => ({
    place(_parent, view: View) {
      for (const part of inside) part.place((view as DialogStage)[name], view);
    },
  });

/** Overlays that lie above the people who speak. */
export const inFront = layer('above');

/** An overlay that is positioned like the speaking characters and replaces one of them. */
export const standsIn = layer('standIns');
