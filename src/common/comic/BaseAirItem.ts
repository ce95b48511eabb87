/** A speech bubble on a strip panel: it pops, with its voice, when the reader has scrolled it into view. */
import { dispose, image, layout, tween } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { BaseChapterMange } from '../chapter/BaseChapterMange';
import type { StepInfoRow } from '../chapter/StepTable';
import type { StripScript } from './BaseIconItem';

/** Where a bubble lies on its panel: the point of the picture that the anchor names. */
export type BubblePlace = [x: number, y: number, anchorX: number, anchorY: number, more?: BubbleExtras];

interface BubbleExtras {
  /** A cue of the voice table, on the one voice channel. */
  voice?: number;
  /** A cue of the voice table that sounds beside other voices. */
  effect?: number;
  /** Cues of the sound table. */
  sound?: number;
  music?: number;
  /** The height of the screen at which it pops on the way up, as a share. */
  line?: number;
}

const POP = 300;
const LINE = 2 / 3;
/** Above this share of the screen a bubble no longer pops. */
const TOP = 0.25;

export class BaseAirItem extends layout(image('icon')) {
  private hasPopped = false;
  private readonly popLine: number;
  private readonly backLine = LINE * LayerManager.FitScreenLong;
  private readonly top = TOP * LayerManager.FitScreenLong;

  constructor(
    private readonly strip: StripScript,
    private readonly row: StepInfoRow,
    private readonly id: number,
    private readonly place: BubblePlace,
  ) {
    super();
    this.popLine = (place[4]?.line ?? LINE) * LayerManager.FitScreenLong;
  }

  init(): void {
    const [x, y, anchorX, anchorY] = this.place;
    this.icon.skin = String(this.row[`dialogUrl${this.id}` as keyof StepInfoRow] ?? '');
    Object.assign(this, { x, y, anchorX, anchorY });
  }

  /**
   * The panel has come into the strip: on the way up the bubble waits to be scrolled into view, on the way back
   * it is there. One that the reader has already seen pops if the panel itself is in view.
   */
  load(panelY: number): void {
    if (BaseChapterMange.finger_Dir === 'UP') Object.assign(this, { scale: 0, alpha: 0 });
    const { step } = UserData.userCmd;
    const isLast = UserData.dialogId === this.id && UserData.dialogStep === this.row.step;
    if (this.row.step < step || (this.row.step === step && isLast)) this.popWithin(panelY);
  }

  mouseMove(fingerDir: FingerDir, panelY: number): void {
    const y = panelY + this.y;
    if (fingerDir === 'UP') this.popWithin(y);
    else if (fingerDir === 'DOWN' && this.hasPopped && y > this.backLine) this.rearm();
  }

  /**
   * After a resume: a bubble above the line has been seen, so it shows without a sound, but the music that came with it
   * goes on. Returns the cue of its voice.
   */
  replay(panelY: number): number | undefined {
    if (this.hasPopped || panelY + this.y >= this.popLine) return undefined;
    this.hasPopped = true;
    this.grow();
    this.playMusic();
    return this.place[4]?.voice;
  }

  onRemove(): void {
    dispose(this);
    this.destroy();
  }

  private popWithin(y: number): void {
    if (y >= this.top && y < this.popLine) this.pop();
  }

  private pop(): void {
    if (this.hasPopped) return;
    this.hasPopped = true;
    this.speak();
    this.grow();
    this.remember();
  }

  private grow(): void {
    tween.to(this, { alpha: 1, scaleX: 1, scaleY: 1 }, this.strip.popTime ?? POP);
  }

  /** Scrolled back below the line it stays, and speaks again on the next way up, if the strip lets it. */
  private rearm(): void {
    this.hasPopped = this.strip.speaksOnce === true;
    this.remember();
  }

  private remember(): void {
    UserData.dialogId = this.id;
    UserData.dialogStep = this.row.step;
  }

  private speak(): void {
    const { voice, effect, sound } = this.place[4] ?? {};
    const { sounds, voices } = this.strip;
    if (voice !== undefined) BaseSoundPlay.instance.playYuYinSound(voices.getUrlByIndex(voice));
    if (effect !== undefined) BaseSoundPlay.instance.playSound(voices.getUrlByIndex(effect));
    if (sound !== undefined) BaseSoundPlay.instance.playSound(sounds.getUrlByIndex(sound));
    this.playMusic();
  }

  private playMusic(): void {
    const { music } = this.place[4] ?? {};
    if (music !== undefined) BaseSoundPlay.instance.playMusic(this.strip.sounds.getUrlByIndex(music));
  }
}
