/** Shows a living picture inside a control: the people who speak, and a few effects. */
import { type Colour, type Control, Skeleton } from '#engine';
import type { Mood } from '#game/common/kit/story';
import { keelFile, PLACES } from './keel-places';

/** Effects that restart when the same one is requested again. */
const EFFECTS = ['cg', 'toukan', 'fire_disappear', 'fire_disappear57', 'wallpaper_disappear'];

/** The animation that a finished one passes into, and which then repeats. */
const FOLLOWED_BY: Record<string, number> = { 'role5/1': 2, 'cg/0': 1 };

/** A mood plays its gesture only every third time, or it looks like a tic. The face changes every time. */
const GESTURE = 3;

/** The parts that take the light of a place. Faces, and hands that touch them, stay clean. */
const HAIR_AND_CLOTHES = /^(cloak|hair|fringe|body)$|arm$/;

export class KeelAnim {
  /** The requested figure has loaded. */
  isHere = false;
  private readonly skeleton = new Skeleton();
  private nameSk = '';
  private currIndex = 0;
  private isLoop = true;
  private mood: Mood | undefined;
  private poses: string[] = [];
  /** How often each mood of each figure has come up. */
  private readonly felt = new Map<string, number>();

  /** `appeared` is called when a figure has loaded and is not hidden. */
  constructor(private readonly appeared?: () => void) {}

  /** The same figure goes on as it is; another one stands there as soon as its file has come. */
  playSwf(parent: Control, name: string, isLoop = true, index = 0): void {
    this.isLoop = isLoop;
    if (name !== this.nameSk) {
      this.nameSk = name;
      this.currIndex = index;
      this.isHere = false;
      this.mood = undefined;
      this.poses = [];
      this.place(parent);
      // Without an animation the still picture stays.
      this.skeleton.load(
        keelFile(name),
        hasCome => hasCome && this.skeleton.animationCount > 0 && this.arrive(),
      );
    } else if (index !== this.currIndex || EFFECTS.includes(name)) {
      this.currIndex = index;
      this.play();
    }
  }

  /** Another face; without a mood it comes to rest. */
  feel(mood: Mood | undefined): void {
    if (mood === this.mood) return;
    this.mood = mood;
    this.poses = mood ? this.posesOf(mood) : [];
    this.skeleton.hold(...this.poses);
  }

  /** Falls on hair and clothes once more than on the control around them. */
  set light(light: Colour) {
    this.skeleton.tintParts(HAIR_AND_CLOTHES, light);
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

  private arrive(): void {
    this.isHere = true;
    this.play();
    this.skeleton.hold(...this.poses);
    if (this.skeleton.visible) this.appeared?.();
  }

  private posesOf(mood: Mood): string[] {
    const feeling = `${this.nameSk} ${mood}`;
    const times = this.felt.get(feeling) ?? 0;
    this.felt.set(feeling, times + 1);
    return times % GESTURE === 0 ? [mood, `${mood} gesture`] : [mood];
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
