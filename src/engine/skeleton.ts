/** Living pictures: paper dolls whose file format is described in `skeleton-format.ts`. */
import { Container, Matrix, Rectangle, Sprite, Texture, TexturePool } from 'pixi.js';
import { Control } from './control';
import { type Moving, movement } from './movement';
import { LATER, pictures, type Viewer } from './pictures';
import { type Colour, platform } from './platform';
import type {
  SkeletonAnimation,
  SkeletonChange,
  SkeletonFile,
  SkeletonPart,
  SkeletonTrack,
} from './skeleton-format';
import { timer } from './timer';
import { versions } from './versions';

const files = new Map<string, Promise<SkeletonFile | undefined>>();

/** Milliseconds that a change of pose takes. */
const SOFT = 150;

/** Milliseconds after the last fade in which its textures are kept for the next one. */
const FADE_AGAIN = 3000;
const freeFadeTextures = (): void => TexturePool.clear();

export class Skeleton extends Control implements Moving {
  readonly owner = this;
  private readonly doll = this.node.addChild(new Container());
  private path = '';
  private file: SkeletonFile | undefined;
  /** In drawing order. */
  private limbs: Limb[] = [];
  private parentsFirst: Limb[] = [];
  private sheets: Sheet[] = [];
  private animation: SkeletonAnimation | undefined;
  private at = 0;
  /** Milliseconds since the pose changed. */
  private held = SOFT;
  private loops = false;
  private ended: (() => void) | undefined;
  private ready: ((came: boolean) => void) | undefined;

  /** Loads the doll; `ready` hears whether it came, with its pictures. Visibility asked for before applies when it has. */
  load(path: string, ready?: (came: boolean) => void): void {
    this.clear();
    this.path = path;
    this.ready = ready;
    void this.bring(path);
  }

  get animationCount(): number {
    return this.file?.animations.length ?? 0;
  }

  /** From its start; `ended` hears a real end, not a change to another animation. */
  play(animation: number, options: { loop?: boolean; ended?: () => void } = {}): void {
    this.animation = this.file?.animations[animation];
    if (!this.animation) return;
    for (const limb of this.limbs) {
      limb.tracks = this.animation.tracks.filter(track => track.part === limb.part.name);
    }
    this.at = 0;
    this.loops = options.loop ?? false;
    this.ended = options.ended;
    this.pose();
    movement.start(this);
  }

  /** Passes softly into poses of the file, whatever it plays; without one, or if it knows none, back out of them. */
  hold(...poses: string[]): void {
    const changes = poses.flatMap(pose => this.file?.poses?.[pose] ?? []);
    for (const limb of this.limbs) limb.hold(changes.filter(([part]) => part === limb.part.name));
    this.held = 0;
  }

  /** The light on parts with such names, on top of that on the whole. */
  tintParts(names: RegExp, light: Colour): void {
    for (const { part, sprite } of this.limbs) if (names.test(part.name)) sprite.tint = [...light];
  }

  move(ms: number): void {
    const { animation } = this;
    if (!animation) return;
    this.at += ms;
    this.held += ms;
    const isOver = this.at >= animation.ms && !this.loops;
    this.at = isOver ? animation.ms : this.at % animation.ms;
    if (this.visible) this.pose();
    this.fadeAsOne();
    if (isOver) {
      movement.stop(this);
      this.ended?.();
    }
  }

  protected override release(): void {
    this.clear();
  }

  protected override stageChanged(): void {
    this.closeSheets();
    if (!this.isOnStage) this.fadeAsOne();
    // Before its file has come it has no pictures, and nobody must hear that they are here.
    else if (this.file) this.openSheets();
  }

  protected override get firstChildPlace(): number {
    return 1;
  }

  private async bring(path: string, misses = 0): Promise<void> {
    const file = await skeletonFile(path);
    // Another doll was asked for in the meantime, or none any more.
    if (this.path !== path) return;
    if (file) {
      this.build(file);
      return;
    }
    if (misses === 0) this.ready?.(false);
    timer.once((misses + 1) * LATER, this, () => void this.bring(path, misses + 1));
  }

  private build(file: SkeletonFile): void {
    this.file = file;
    this.limbs = file.parts.map(part => new Limb(part, this.doll.addChild(new Sprite())));
    const byName = new Map(this.limbs.map(limb => [limb.part.name, limb]));
    for (const limb of this.limbs) limb.parent = byName.get(limb.part.parent ?? '');
    this.parentsFirst = [...this.limbs].sort((a, b) => a.depth - b.depth);
    this.openSheets();
    this.pose();
  }

  private openSheets(): void {
    const pages = new Set(this.limbs.filter(({ part }) => part.frame).map(({ part }) => part.picture ?? 0));
    const arrived = (): void => {
      // A picture that is kept arrives before the next one is asked for.
      if (this.sheets.length > 0) this.uncover();
    };
    this.sheets = [...pages].map(page => new Sheet(pagePath(this.path, page), page, this.limbs, arrived));
    this.uncover();
  }

  /** Shows the doll only when all its pictures are here. */
  private uncover(): void {
    this.doll.visible = this.sheets.every(sheet => sheet.isHere);
    if (!this.doll.visible) return;
    this.ready?.(true);
    this.ready = undefined;
  }

  private closeSheets(): void {
    for (const sheet of this.sheets) sheet.close();
    this.sheets = [];
  }

  private clear(): void {
    movement.stop(this);
    this.closeSheets();
    for (const { sprite } of this.limbs) sprite.destroy();
    this.path = '';
    this.file = undefined;
    this.animation = undefined;
    this.limbs = [];
    this.parentsFirst = [];
  }

  /** While it is see-through, the doll is drawn as one picture: its limbs would show those behind them. */
  private fadeAsOne(): void {
    const { isFaint } = this;
    if (isFaint !== this.doll.isCachedAsTexture) {
      this.doll.cacheAsTexture(isFaint && { resolution: 1.5 });
      if (!isFaint) timer.once(FADE_AGAIN, TexturePool, freeFadeTextures);
    }
    if (isFaint) this.doll.updateCacheTexture();
  }

  private get isFaint(): boolean {
    let alpha = this.isOnStage ? 1 : 0;
    for (let at: Control | undefined = this; at && alpha > 0; at = at.parent)
      alpha *= at.visible ? at.alpha : 0;
    return alpha > 0 && alpha < 1;
  }

  /** Puts every limb where the animation has it at this moment. */
  private pose(): void {
    for (const limb of this.parentsFirst) limb.pose(this.at, Math.min(1, this.held / SOFT));
  }
}

type Pose = Record<SkeletonTrack['property'], number>;
const unmoved: Pose = { x: 0, y: 0, rotation: 0, scaleX: 0, scaleY: 0, alpha: 0 };
const properties = Object.keys(unmoved) as (keyof Pose)[];

class Limb {
  parent: Limb | undefined;
  tracks: SkeletonTrack[] = [];
  /** The offsets of the previous pose and of the current one, which are blended. */
  private before = unmoved;
  private held = unmoved;
  /** From the limb's pivot to the doll's origin. */
  private readonly matrix = new Matrix();

  constructor(
    readonly part: SkeletonPart,
    readonly sprite: Sprite,
  ) {}

  get depth(): number {
    return this.parent ? this.parent.depth + 1 : 0;
  }

  hold(changes: SkeletonChange[]): void {
    this.before = this.held;
    this.held = { ...unmoved, ...Object.fromEntries(changes.map(([, property, by]) => [property, by])) };
  }

  /** `share` is how far the held pose has been reached. */
  pose(ms: number, share: number): void {
    const { part, sprite, matrix, parent, before, held } = this;
    const { alpha = 1, rotation = 0 } = part;
    const now = { x: 0, y: 0, rotation, scaleX: 1, scaleY: 1, alpha };
    for (const track of this.tracks) now[track.property] = valueAt(track, ms);
    for (const property of properties)
      now[property] += before[property] * (1 - share) + held[property] * share;
    const turn = (now.rotation * Math.PI) / 180;
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    const { scaleX, scaleY } = now;
    matrix.set(cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, part.x + now.x, part.y + now.y);
    if (parent) matrix.prepend(parent.matrix);
    sprite.alpha = (part.whole ? Math.round(now.alpha) : now.alpha) * (parent?.sprite.alpha ?? 1);
    // A limb turns about its pivot, a sprite about its corner.
    toCorner.set(1, 0, 0, 1, -part.pivot[0], -part.pivot[1]);
    sprite.setFromMatrix(toCorner.prepend(matrix));
  }
}

const toCorner = new Matrix();

/** One of the pictures beside the file, and the limbs cut from it. */
class Sheet implements Viewer {
  isHere = false;
  private readonly limbs: Limb[];

  constructor(
    private readonly path: string,
    page: number,
    limbs: Limb[],
    private readonly arrived: () => void,
  ) {
    this.limbs = limbs.filter(({ part }) => part.frame && (part.picture ?? 0) === page);
    pictures.show(path, this);
  }

  arrive({ source }: Texture): void {
    for (const { part, sprite } of this.limbs) {
      sprite.texture = new Texture({ source, frame: new Rectangle(...(part.frame ?? [])) });
    }
    this.isHere = true;
    this.arrived();
  }

  close(): void {
    for (const { sprite } of this.limbs) {
      const cut = sprite.texture;
      sprite.texture = pictures.nothing;
      if (cut !== pictures.nothing) cut.destroy();
    }
    pictures.hide(this.path, this);
  }
}

/** role5.png, role52.png, role53.png stand beside role5.sk. */
const pagePath = (path: string, page: number): string =>
  `${path.slice(0, -'.sk'.length)}${page === 0 ? '' : page + 1}.png`;

function valueAt({ keys, step }: SkeletonTrack, ms: number): number {
  const next = keys.findIndex(key => key[0] > ms);
  if (next === 0) return keys[0][1];
  const [startsAt, start] = keys[(next < 0 ? keys.length : next) - 1];
  if (next < 0 || step) return start;
  const [endsAt, end] = keys[next];
  const share = (1 - Math.cos((Math.PI * (ms - startsAt)) / (endsAt - startsAt))) / 2;
  return start + (end - start) * share;
}

function skeletonFile(path: string): Promise<SkeletonFile | undefined> {
  let file = files.get(path);
  if (!file) {
    file = platform()
      .loadJson(versions.of(path))
      .then(found => {
        // The network may be back when it is wanted again.
        if (!found) files.delete(path);
        return found as SkeletonFile | undefined;
      });
    files.set(path, file);
  }
  return file;
}

/** The pictures beside a doll's file. */
export async function picturesOfSkeleton(path: string): Promise<string[]> {
  const file = await skeletonFile(path);
  const pages = (file?.parts ?? []).filter(part => part.frame).map(({ picture = 0 }) => picture);
  return [...new Set(pages)].map(page => pagePath(path, page));
}

/** For the loader: fetches a doll's file before it is shown. Its pictures are files of their own. */
export const loadSkeleton = async (path: string): Promise<void> => void (await skeletonFile(path));

export const releaseSkeleton = (path: string): void => void files.delete(path);
