/** Shows a living picture inside a control: the people who speak, and a few effects. */
import { type Control, Skeleton } from '#engine';

/** Where the figures stand, by name. All others stand in the middle of the lower edge. */
const PLACES: Record<string, [x: number, y: number]> = {
  role2: [400, 1594],
  role4: [400, 1400],
  role5: [350, 1624],
  role6: [350, 1654],
  role9: [400, 1554],
  role10: [450, 1574],
  role11: [400, 1580],
  role13: [400, 1584],
  role22: [350, 1624],
  role30: [350, 1654],
  role31: [350, 1624],
  role32: [400, 1620],
  role33: [400, 1590],
  role34: [400, 1680],
  role37: [400, 1680],
  role40: [400, 1664],
  role43: [350, 1554],
  role47: [400, 1734],
  role49: [400, 1434],
  role51: [450, 1624],
  role53: [400, 1524],
  cg: [284, 622],
  toukan: [368, 120],
  fire_disappear: [400, 800],
  wallpaper_disappear: [300, 580],
};

/** These start again when they are asked for again. */
const EFFECTS = ['cg', 'toukan', 'fire_disappear', 'wallpaper_disappear'];

/** The animation that a finished one passes into, and which then repeats. */
const FOLLOWED_BY: Record<string, number> = { 'role5/1': 2, 'cg/0': 1 };

export class KeelAnim {
  private readonly skeleton = new Skeleton();
  private nameSk = '';
  private currIndex = 0;
  private isLoop = true;

  /** The same figure goes on as it is; another one stands there as soon as its file has come. */
  playSwf(parent: Control, name: string, isLoop = true, index = 0): void {
    this.isLoop = isLoop;
    if (name !== this.nameSk) {
      this.nameSk = name;
      this.currIndex = index;
      this.place(parent);
      this.skeleton.load(pathOf(name), hasCome => hasCome && this.play());
    } else if (index !== this.currIndex || EFFECTS.includes(name)) {
      this.currIndex = index;
      this.play();
    }
  }

  show(): void {
    this.skeleton.visible = true;
  }

  hide(): void {
    this.skeleton.visible = false;
  }

  onRemove(): void {
    this.skeleton.destroy();
  }

  private place(parent: Control): void {
    const [x, y] = PLACES[this.nameSk] ?? [400, 1624];
    Object.assign(this.skeleton, { x, y, scaleX: 1, scaleY: 1 });
    if (this.nameSk === 'cg') Object.assign(this.skeleton, { scaleX: 1.18, scaleY: 1.16 });
    parent.addChild(this.skeleton);
  }

  private play(): void {
    const next = FOLLOWED_BY[`${this.nameSk}/${this.currIndex}`];
    const ended = (): void => {
      if (next !== undefined) this.skeleton.play(next, { loop: true });
    };
    this.skeleton.play(this.currIndex, { loop: this.isLoop, ended });
  }
}

function pathOf(name: string): string {
  const number = Number(/^role(\d+)$/.exec(name)?.[1]);
  const folder = number < 10 ? 'sub/' : number >= 50 && number < 60 ? 'sub50/' : '';
  return `res/swfs/${folder}${name}.sk`;
}
