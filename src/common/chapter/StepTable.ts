/** The step table of a chapter: its rows, episode by episode in the order of play, and how they are found. */

import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { clipPath, isTone } from '#game/common/kit/clips';
import type { ChapterStory, Fit, Length, Line, Mood, Row, Speaker } from '#game/common/kit/story';

/** A row as scenes, strips and the dialogue box read it. */
export interface StepInfoRow {
  step: number;
  /** Chapter 1 has none, which counts as 0. */
  state?: number;
  level: number;
  heigth: number;
  name: string;
  sliderType: number;
  imageUrl: string;
  dialogUrl1: string;
  dialogUrl2?: string;
  dialogUrl3?: string;
  dialogUrl4?: string;
  dialogUrl5?: string;
  dialogUrl6?: string;
  dialogUrl7?: string;
  dialogUrl8?: string;
  nickname: string;
  roleType: number;
  /** 0 for narration, 2 for everybody who speaks. */
  rolePos: 0 | 2;
  roleNum: number;
  roleUrl: string;
  roleUrl1: string;
  keelSk1: string;
  keelSk2: string;
  /** The faces of the speaker and of the two living pictures. */
  mood?: Mood;
  mood1?: Mood;
  mood2?: Mood;
  isFading1?: boolean;
  isFading2?: boolean;
  /** Of Lira, if they aren't her usual ones. */
  clothes?: Speaker['clothes'];
  dialogArr: string[];
  /** A voice clip a line; an empty text for a line without one. */
  yuyinUrl: string[];
  /** A tone clip a line. */
  yuqiUrl: string[];
}

interface StepRecord {
  chapterId: number;
  episodeId: number;
}

export abstract class StepTable {
  /** The words. Heights are calculated when the rows are built, after the screen has been measured. */
  static readonly story: ChapterStory;
  /** Chapter 1 reads by step and knows no states. */
  static readonly hasStates: boolean = true;

  private static rows: Record<number, StepInfoRow[]> | undefined;
  private static pinnedNow: Set<number> | undefined;

  static get setpArr(): StepInfoRow[] {
    const { chapterId, episodeId } = UserData.userCmd;
    return this.getOldStepArr({ chapterId, episodeId });
  }

  /** The rows that a recap record belongs to, whatever chapter is current. */
  static getOldStepArr(record: StepRecord | undefined): StepInfoRow[] {
    return record?.chapterId === 10000 + this.story.chapter ? this.episode(record.episodeId) : [];
  }

  static episode(episodeId: number): StepInfoRow[] {
    if (!Object.hasOwn(this, 'rows')) this.rows = {};
    const rows = this.rows as Record<number, StepInfoRow[]>;
    rows[episodeId] ??= buildRows(this.story, episodeId, this.hasStates);
    return rows[episodeId];
  }

  /** 0 when there is none, as for the first row. */
  static getIndexByStep(step: number): number {
    return placesIn(this.setpArr).get(step) ?? 0;
  }

  static getStepByIndex(index: number): number {
    return this.setpArr[index]?.step ?? 0;
  }

  static getDataByStep(step: number): StepInfoRow | undefined {
    const rows = this.setpArr;
    return rows[placesIn(rows).get(step) ?? -1];
  }

  static getDataByIndex(index: number): StepInfoRow | undefined {
    return this.setpArr[index];
  }

  static getMaxStep(): number {
    return this.setpArr.reduce((highest, row) => Math.max(highest, row.step), 0);
  }

  static getLvByStep(step: number): number {
    return this.getDataByStep(step)?.level ?? 0;
  }

  static getCurrLevelArr(level: number): StepInfoRow[] {
    return this.setpArr.filter(row => row.level === level);
  }

  /** Whether a page of the strip has been pinned on the way up. */
  static getuiStateArr(step: number): boolean {
    return this.pinnedSteps.has(step);
  }

  /** Only remembers pages with more panels after them. A page at the end of its strip always stops it. */
  static setuiStateArr(step: number, value: boolean): void {
    const page = this.getDataByStep(step);
    const next = this.getDataByStep(step + 1);
    if (page?.sliderType !== 1 || next?.level !== page.level || next.heigth === 0) return;
    if (value) this.pinnedSteps.add(step);
    else this.pinnedSteps.delete(step);
  }

  static clearuiState(): void {
    this.pinnedSteps.clear();
  }

  private static get pinnedSteps(): Set<number> {
    if (!Object.hasOwn(this, 'pinnedNow')) this.pinnedNow = new Set();
    return this.pinnedNow as Set<number>;
  }
}

/** A finger that scrolls asks for them at every pixel. */
const places = new WeakMap<readonly StepInfoRow[], Map<number, number>>();

/** Where each step stands. A number that comes twice means the first row. */
function placesIn(rows: readonly StepInfoRow[]): Map<number, number> {
  let found = places.get(rows);
  if (!found) {
    found = new Map(rows.map(({ step }, i) => [step, i] as const).reverse());
    places.set(rows, found);
  }
  return found;
}

function buildRows(story: ChapterStory, episodeId: number, hasStates: boolean): StepInfoRow[] {
  const fit: Fit = { height: LayerManager.FitScreenLong, bottom: LayerManager.bOffset };
  let facing: Speaker[] = [];
  return (story.episodes[episodeId] ?? []).map(row => {
    const { speaker } = row;
    // The speaker's mood counts, also if the row lists the speaker among the people in the picture.
    const seen = row.seen?.map(one => (speaker && one.portrait === speaker.portrait ? speaker : one));
    if (row.state !== 1) facing = [];
    if (speaker?.portrait) facing = [speaker];
    // People stay in the picture, with the same face, until a row names others.
    if (seen?.length) facing = seen;
    const built = buildRow(row, seen ?? facing, story, fit);
    return hasStates ? { state: row.state, ...built } : built;
  });
}

function buildRow(row: Row, seen: Speaker[], { chapter, folder }: ChapterStory, fit: Fit): StepInfoRow {
  const { speaker, panel, lines = [] } = row;
  const resolve = (length: Length): number => (typeof length === 'number' ? length : length(fit));
  const bubbles = panel ? Object.keys(row.bubbles ?? {}).map(name => `${folder}${name}.png`) : [];
  const heard = (line: Line, isMood: boolean): string =>
    typeof line !== 'string' && isTone(line[1]) === isMood ? clipPath(speaker, line[1], chapter) : '';
  return {
    step: row.step,
    level: panel?.level ?? -1,
    heigth: resolve(panel?.height ?? 0),
    name: row.note ?? '',
    sliderType: panel?.pinned ? 1 : 0,
    imageUrl: panel?.picture ?? '',
    dialogUrl1: speaker ? `pack/combg/dialog${speaker.type === 2 ? 4 : 1}.png` : '',
    ...Object.fromEntries(bubbles.map((url, i) => [`dialogUrl${i + 1}`, url])),
    nickname: speaker?.name ?? '',
    roleType: speaker?.type ?? 0,
    rolePos: speaker && speaker.type !== 2 ? 2 : 0,
    ...portraits(seen),
    mood: speaker?.mood,
    clothes: speaker?.clothes,
    roleNum: Math.max(seen.length, speaker ? 1 : 0),
    dialogArr: lines.map(line => (typeof line === 'string' ? line : line[0])),
    yuyinUrl: lines.map(line => heard(line, false)),
    yuqiUrl: lines.map(line => heard(line, true)),
  };
}

/** One stands in the right slot; of two the first stands on the left. The first skeleton is the right one's. */
function portraits([first, second]: Speaker[]): Pick<
  StepInfoRow,
  'roleUrl' | 'roleUrl1' | 'keelSk1' | 'keelSk2' | 'mood1' | 'mood2' | 'isFading1' | 'isFading2'
> {
  const picture = (one?: Speaker): string => (one?.portrait ? `pack/combg/role${one.portrait}.png` : '');
  const skeleton = (one?: Speaker): string => (one?.portrait ? `role${one.portrait}` : '');
  return {
    roleUrl: picture(first),
    roleUrl1: picture(second),
    keelSk1: skeleton(second ?? first),
    keelSk2: second ? skeleton(first) : '',
    mood1: (second ?? first)?.mood,
    mood2: second && first?.mood,
    isFading1: (second ?? first)?.isFading,
    isFading2: second && first?.isFading,
  };
}
