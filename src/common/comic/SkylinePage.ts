/** A page whose skyline rises under the reader's finger, row by row, until the strip above it opens. */
import type { MembersOf, Part } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { openStrip } from '#game/common/kit/page';
import { setPlayer } from '#game/common/kit/player';
import { shoot } from '#game/common/kit/shots';
import { BaseMainbgView } from './BaseMainbgView';
import { HallConfig } from './HallConfig';

/** The page waits at its step; from the first swipe on it is one further, and at the strip's first panel two. */
export interface Skyline<View> {
  rows: readonly Row<View>[];
  /** The least that the rows move with the finger, in px a frame. */
  least: number;
}

interface Row<View> {
  part: keyof View;
  /** Where it stands when it has risen, and where it waits below the screen. */
  top: number;
  bottom: number;
  /** How far it moves for each pixel of the finger. */
  by: number;
}

export abstract class SkylinePage extends BaseMainbgView {
  abstract readonly skyline: Skyline<never>;

  override onAdd(): void {
    super.onAdd();
    this.stand('bottom');
  }

  override enter(step = this.page.at): void {
    HallConfig.slide();
    if (step > this.page.at) {
      this.settle();
      return;
    }
    UserData.setStep(this.page.at);
    setPlayer({ swipes: false });
    shoot(this, { 500: () => this.introduce() });
  }

  /** The display mode stays as it is, because the finger goes on moving the houses. */
  override uncover(): void {}

  override settle(): void {
    super.settle();
    this.stand('top');
    this.showGuide(false);
  }

  override slowMouseMove(offset: number, fingerDir: FingerDir): void {
    const { at } = this.page;
    const { step } = UserData.userCmd;
    const isUp = fingerDir === 'UP';
    if (step < at || step > at + 1 || !(isUp || fingerDir === 'DOWN')) return;
    if (isUp && step > at && this.stands('top')) {
      UserData.setStep(at + 2);
      openStrip();
      return;
    }
    this.move(Math.sign(offset) * Math.max(Math.abs(offset), this.skyline.least));
    if (isUp && step === at) this.wait(at + 1);
    if (!isUp && step > at && this.stands('bottom')) this.wait(at);
  }

  /** What comes before the reader may swipe. */
  protected introduce(): void {
    this.showGuide(true);
    setPlayer({ swipes: true });
  }

  private wait(step: number): void {
    UserData.setStep(step);
    this.showGuide(step === this.page.at);
  }

  private move(way: number): void {
    for (const { part, top, bottom, by } of this.skyline.rows) {
      const row = this.control(part);
      row.y = Math.min(bottom, Math.max(top, row.y + way * by));
    }
  }

  private stand(where: 'top' | 'bottom'): void {
    for (const row of this.skyline.rows) this.control(row.part).y = row[where];
  }

  private stands(where: 'top' | 'bottom'): boolean {
    return this.skyline.rows.every(row => this.control(row.part).y === row[where]);
  }
}

interface SkylineClass<Members extends object> {
  new (): SkylinePage & Members;
}

/** A page with its sky and its rows of houses. */
export function skylinePage<Art extends Part[]>(...art: Art): SkylineClass<MembersOf<Art>> {
  abstract class Drawn extends SkylinePage {
    protected override readonly art = art;
  }
  return Drawn as unknown as SkylineClass<MembersOf<Art>>;
}
