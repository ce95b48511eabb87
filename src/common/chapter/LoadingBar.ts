/** A bar that creeps forward whatever the files do, waits for them just before its end, and then fades away. */
import { animation, box, type Control, image, label, layout, timer, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { centred } from '#game/common/kit/parts';

const dot = (x: number) => ({
  skin: 'pack/common/dian.png',
  x,
  y: 4.5,
  ...centred,
  alpha: 0,
});

const STEP = 0.01;
/** How near to the lower edge it may come. */
const LOWEST = 100;

export class LoadingBar extends layout(
  image('progressbg2', { skin: 'pack/login/loading-BG.png', width: 618 }),
  image('progressbg1', { skin: 'pack/login/loading-color.png', width: 0 }),
  image('tipbg', { skin: 'pack/common/tip.png', x: 146, y: -45, scale: 0.8 }),
  box(
    { x: 354, y: -28, width: 36, height: 9 },
    image('dian1', dot(0)),
    image('dian2', dot(15)),
    image('dian3', dot(30)),
  ),
  label('txt_progress', {
    x: 232,
    y: -115,
    width: 153,
    height: 72,
    fontSize: 34,
    color: '#ffe9c4',
    align: 'center',
    valign: 'middle',
    text: '0%',
  }),
  animation('ani1', {
    dian1: {
      alpha: [
        [0, 0],
        [5, 1],
        [25, 1],
      ],
    },
    dian2: {
      alpha: [
        [0, 0],
        [5, 0],
        [10, 1],
        [25, 1],
      ],
    },
    dian3: {
      alpha: [
        [0, 0],
        [10, 0],
        [15, 1],
        [25, 1],
      ],
    },
  }),
) {
  /** What the files report; 1 lets the bar end. */
  loaded = 0;
  private share = 0;
  private around: Control = this;
  private finished: () => void = () => {};

  onAdd(): void {
    this.ani1.play({ loop: true });
  }

  /** At the end `around` fades together with the bar in it; then `finished` is called. */
  start(around: Control, finished: () => void): void {
    this.around = around;
    this.finished = finished;
    // Its place is measured from the middle, so on a short screen it could lie below the edge.
    this.y = Math.min(this.y, LayerManager.FitScreenLong - LOWEST);
    // On every drawn frame, so it is quicker where the display is.
    timer.drawLoop(this, this.creep);
  }

  private creep(): void {
    this.share += STEP;
    if (this.share <= 0.9) {
      this.show(this.share);
    } else if (this.loaded >= 1) {
      timer.clear(this, this.creep);
      this.show(1);
      tween.to(this.around, { alpha: 0 }, 500, { ended: this.finished });
    }
  }

  private show(share: number): void {
    this.progressbg1.width = this.progressbg2.width * share;
    this.txt_progress.text = `${Math.trunc(share * 100)}%`;
  }
}
