/** A column of lamps beside the stove: they light from top to bottom and go out again while the pot boils. */
import { image, layout, timer } from '#engine';
import { huoguo } from './menu';

/** Where each lamp lies on the slanting column. */
const PLACES = [
  [88, 0],
  [86, 16],
  [83, 29],
  [80, 43],
  [77, 57],
  [76, 72],
  [71, 86],
  [69, 100],
  [66, 114],
  [64, 128],
  [61, 142],
  [57, 155],
  [56, 169],
  [53, 185],
  [48, 199],
  [46, 213],
  [43, 226],
  [40, 240],
  [39, 254],
  [34, 267],
  [32, 281],
];

/** There is no picture with the number 11. */
const pictureOf = (lamp: number): string => huoguo(`light${lamp < 10 ? lamp + 1 : lamp + 2}`);

export class HeatLamps extends layout(
  image({ skin: huoguo('zhishideng') }),
  ...PLACES.map(([x, y], lamp) => image({ x, y, skin: pictureOf(lamp), visible: false })),
) {
  private tick = 0;

  burn(): void {
    this.tick = 0;
    timer.loop(100, this, this.step);
  }

  private step(): void {
    const [, ...lamps] = this.children;
    const round = 2 * (lamps.length + 1);
    this.tick = (this.tick + 1) % round;
    const lit = this.tick <= lamps.length ? this.tick : round - 1 - this.tick;
    lamps.forEach((lamp, i) => {
      lamp.visible = i < lit;
    });
  }
}
