/** A panel of a strip: its picture, a dark backdrop, its speech bubbles and what moves on it. */
import { create, image, layout, type Part, tween } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import type { Follow } from '#game/common/kit/follow';
import type { SoundInfo } from '#game/common/soundinfo/SoundInfo';
import type { YuYinInfo } from '#game/common/yuyin/YuYinInfo';
import { BaseChapterMange } from '../chapter/BaseChapterMange';
import type { StepInfoRow } from '../chapter/StepTable';
import { BaseAirItem, type BubblePlace } from './BaseAirItem';
import { type Act, BaseStepAnim, type Cue, type Hold } from './BaseStepAnim';
import { HallConfig } from './HallConfig';

/** The strips of an episode: what each panel shows, by step. */
export interface StripScript {
  sounds: typeof SoundInfo;
  voices: typeof YuYinInfo;
  /** How far neighbouring panels lie over each other: 2 pixels unless stated. */
  overlap?: number;
  /** The page beneath is not darkened. */
  isBright?: true;
  /** How long a bubble takes to pop, in ms: 300 unless stated. */
  popTime?: number;
  /** Who scrolls back and comes again doesn't hear the bubbles once more. */
  speaksOnce?: true;
  /** Panels begin with air: where their pictures start, as a share of the screen's height. Bubbles are measured from there. */
  pictureTop?: number;
  panels: Record<number, PanelScript>;
}

export interface PanelScript {
  /** What is drawn, from the panel's top-left corner. */
  art?: readonly Part[];
  /** What happens when the panel passes a line of the screen. */
  cues?: readonly Cue[];
  /** Stops the strip until the reader's swipes have played it. */
  hold?: Hold;
  /** Parts that the scrolling strip carries along. */
  follows?: readonly Follow[];
  /** What happens when the next strip opens over it; taken back when that is gone. */
  covered?: Act;
  bubbles?: readonly BubblePlace[];
  /** Moves the panel's own picture to the right. */
  x?: number;
  /** The page beneath is not darkened. */
  isBright?: true;
}

const SHADE = 0.6;

export class BaseIconItem extends layout(
  image('maskbg', { skin: 'pack/common/heibg.png', sizeGrid: '55,27,29,23', width: 750 }),
  image('iconbg'),
) {
  row!: StepInfoRow;
  private bubbles: BaseAirItem[] = [];
  /** What moves on a panel, by step: made when first shown, kept with its state while other rows show. */
  private readonly anims = new Map<number, BaseStepAnim>();
  private anim: BaseStepAnim | undefined;

  constructor(private readonly strip: StripScript) {
    super();
  }

  get bottom(): number {
    return this.y + this.row.heigth;
  }

  /** Takes over a row of the step table. */
  setData(row: StepInfoRow, isFirst: boolean): void {
    this.row = row;
    const panel = this.strip.panels[row.step] ?? {};
    // A page that stops the strip shows what lies beneath it.
    this.iconbg.skin = row.sliderType === 1 ? '' : row.imageUrl;
    this.iconbg.x = panel.x ?? 0;
    this.iconbg.y = (this.strip.pictureTop ?? 0) * LayerManager.FitScreenLong;
    this.darken(isFirst, panel.isBright ?? this.strip.isBright);
    this.showAnim(row.step, panel);
    this.showBubbles(row, panel);
  }

  mouseMove(fingerDir: FingerDir): void {
    for (const bubble of this.bubbles) bubble.mouseMove(fingerDir, this.y);
    this.anim?.scroll(this.y, fingerDir);
  }

  mouseUp(fingerDir: FingerDir): void {
    if (HallConfig.isStatic) this.anim?.swipe(fingerDir);
  }

  /** Where the strip has to wait for the reader's swipes, if this panel asks for them. */
  get edge(): Hold['edge'] | undefined {
    return this.strip.panels[this.row.step]?.hold?.edge;
  }

  get hasPlayed(): boolean {
    return this.anim?.hasPlayed ?? false;
  }

  /** The next strip has opened over this one, or is gone again. */
  cover(isCovered: boolean): void {
    this.anim?.cover(isCovered);
  }

  /** After a resume: what the reader has seen stands as it was, silently. Returns the cue of the last voice. */
  replay(isRead: boolean): number | undefined {
    const { step } = UserData.userCmd;
    if (!isRead && this.row.step > step) return undefined;
    let voice: number | undefined;
    for (const bubble of this.bubbles) voice = bubble.replay(this.y) ?? voice;
    return this.anim?.finish(this.y, isRead || this.row.step < step) ?? voice;
  }

  onRemove(): void {
    this.clearBubbles();
    this.destroy();
  }

  /** A level's first panel darkens a whole screen above itself, so that the page below fades as the strip comes. */
  private darken(isFirst: boolean, isBright = false): void {
    const above = isFirst ? LayerManager.FitScreenLong : 0;
    Object.assign(this.maskbg, { y: -above, height: above + this.row.heigth, alpha: 0 });
    tween.clear(this.maskbg);
    if (this.row.heigth > 0 && !isBright) tween.to(this.maskbg, { alpha: SHADE }, 200);
  }

  private showAnim(step: number, panel: PanelScript): void {
    if (this.anim) this.anim.visible = false;
    this.anim = this.anims.get(step);
    if (!this.anim && (panel.art || panel.cues)) {
      this.anim = this.iconbg.addChild(create(BaseStepAnim, panel, this.strip));
      this.anims.set(step, this.anim);
      // It comes back into the strip from above, where the reader has already seen it.
      if (BaseChapterMange.finger_Dir === 'DOWN') this.anim.finish(Number.NEGATIVE_INFINITY, true);
    }
    if (!this.anim) return;
    this.anim.visible = true;
    this.anim.replay();
  }

  private showBubbles(row: StepInfoRow, panel: PanelScript): void {
    this.clearBubbles();
    this.bubbles = (panel.bubbles ?? []).map((place, i) => {
      const bubble = create(BaseAirItem, this.strip, row, i + 1, place);
      this.addChild(bubble);
      bubble.y += this.iconbg.y;
      bubble.load(this.y);
      return bubble;
    });
  }

  private clearBubbles(): void {
    for (const bubble of this.bubbles) bubble.onRemove();
    this.bubbles = [];
  }
}
