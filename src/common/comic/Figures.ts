/** People and things that stand over the strips of a comic, and move with the finger. */
import { type Control, dispose, type MembersOf, type Part, View } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { LayerManager } from '#game/baseClass/LayerManager';

/** The top of the panel of a step; nothing if that panel is not on the stage. */
export type TopOf = (step: number) => number | undefined;

export abstract class Figures extends View {
  constructor(protected readonly topOf: TopOf) {
    super();
  }

  /** Puts everybody where a reader at the stored position finds them. */
  abstract settle(): void;

  reset(): void {
    this.settle();
  }

  mouseStaticMove(_offset: number, _fingerDir: FingerDir): void {}
  slowMouseStaticMove(_offset: number, _fingerDir: FingerDir): void {}

  onRemove(): void {
    dispose(this);
    this.destroy();
  }

  /** Keeps a figure at the foot of a tall screen. On a short one the feet are cut, not the head. */
  protected stand(somebody: Control): void {
    const { bOffset } = LayerManager;
    somebody.y += bOffset + Math.max(0, bOffset);
  }
}

interface FiguresClass<Members extends object> {
  new (topOf: TopOf): Figures & Members;
  readonly hooks: typeof View.hooks;
}

export function figures<Art extends Part[]>(...art: Art): FiguresClass<MembersOf<Art>> {
  abstract class Drawn extends Figures {
    layOut(): void {
      for (const part of art) part.place(this, this);
    }
  }
  return Drawn as unknown as FiguresClass<MembersOf<Art>>;
}
