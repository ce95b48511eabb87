/** The step table of a chapter: its rows, episode by episode in the order of play, and how they are found. */
import { LayerManager } from '#game/baseClass/LayerManager';
import type { Fit, Line, Row, Speaker } from '#game/common/kit/story';
import { UserData } from './UserData';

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
  offsetY1?: number;
  offsetY2?: number;
  offsetY3?: number;
  offsetY4?: number;
  offsetY5?: number;
  nickname: string;
  roleType: number;
  rolePos: number;
  roleNum: number;
  roleUrl: string;
  roleUrl1: string;
  keelSk1: string;
  keelSk2: string;
  dialogArr: string[];
  /** A voice clip a line; an empty text for a line without one. */
  yuyinUrl: string[];
  /** A tone clip a line. */
  yuqiUrl: string[];
  /** Written by the strip column: the first and the last step of the row's level. */
  minStep?: number;
  maxStep?: number;
}

export interface StepRecord {
  chapterId: number;
  episodeId: number;
}

export abstract class StepTable {
  static readonly chapterId: number;
  /** The episodes as they are written; heights wait for the screen fit. */
  static readonly story: Record<number, readonly Row[]> = {};
  /** The panels whose pinning is remembered for the way back. */
  static readonly pinned: readonly number[] = [];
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
    return record?.chapterId === this.chapterId ? this.episode(record.episodeId) : [];
  }

  static episode(episodeId: number): StepInfoRow[] {
    if (!Object.hasOwn(this, 'rows')) this.rows = {};
    const rows = this.rows as Record<number, StepInfoRow[]>;
    rows[episodeId] ??= buildRows(this.story[episodeId] ?? [], this.chapterId - 10000, this.hasStates);
    return rows[episodeId];
  }

  /** 0 when there is none, as for the first row. */
  static getIndexByStep(step: number): number {
    return Math.max(
      0,
      this.setpArr.findIndex(row => row.step === step),
    );
  }

  static getStepByIndex(index: number): number {
    return this.setpArr[index]?.step ?? 0;
  }

  static getDataByStep(step: number): StepInfoRow | undefined {
    return this.setpArr.find(row => row.step === step);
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

  static setuiStateArr(step: number, value: boolean): void {
    if (!this.pinned.includes(step)) return;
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

function buildRows(story: readonly Row[], chapter: number, hasStates: boolean): StepInfoRow[] {
  const fit: Fit = { height: LayerManager.FitScreenLong, bottom: LayerManager.bOffset };
  let facing: Speaker[] = [];
  return story.map(row => {
    if (row.state !== 1) facing = [];
    if (row.speaker?.portrait) facing = [row.speaker];
    return buildRow(row, row.seen ?? facing, chapter, fit, hasStates);
  });
}

const PORTRAITS = 'pack/combg/role';

function buildRow(row: Row, seen: Speaker[], chapter: number, fit: Fit, hasStates: boolean): StepInfoRow {
  const { speaker, panel, lines = [] } = row;
  const portraits = seen.flatMap(one => (one.portrait ? [one.portrait] : []));
  const picture = (place: number): string => (portraits[place] ? `${PORTRAITS}${portraits[place]}.png` : '');
  const skeleton = (place: number): string => (portraits[place] ? `role${portraits[place]}` : '');
  const resolve = (length: number | ((fit: Fit) => number)): number =>
    typeof length === 'number' ? length : length(fit);
  const [first = '', ...others] = panel?.bubbles ?? [];
  return {
    ...(hasStates ? { state: row.state } : {}),
    step: row.step,
    level: panel?.level ?? -1,
    heigth: resolve(panel?.height ?? 0),
    name: row.note ?? '',
    sliderType: panel?.pinned ? 1 : 0,
    imageUrl: panel?.picture ?? '',
    dialogUrl1: speaker ? `pack/combg/dialog${speaker.type === 2 ? 4 : 1}.png` : first,
    ...Object.fromEntries(others.map((url, i) => [`dialogUrl${i + 2}`, url])),
    ...Object.fromEntries((panel?.offsets ?? []).map((offset, i) => [`offsetY${i + 1}`, resolve(offset)])),
    nickname: speaker?.name ?? '',
    roleType: speaker?.type ?? 0,
    rolePos: speaker && speaker.type !== 2 ? 2 : 0,
    roleNum: Math.max(portraits.length, speaker ? 1 : 0),
    // Of two, the first stands on the left; a skeleton of the right portrait comes first.
    roleUrl: picture(0),
    roleUrl1: picture(1),
    keelSk1: portraits.length > 1 ? skeleton(1) : skeleton(0),
    keelSk2: portraits.length > 1 ? skeleton(0) : '',
    dialogArr: lines.map(line => (typeof line === 'string' ? line : line[0])),
    yuyinUrl: lines.map(line => clipOf(line, 'number', clip => voicePath(speaker, clip, chapter))),
    yuqiUrl: lines.map(line =>
      clipOf(line, 'string', clip => `res/yuyin/chapter${chapter}/voice_${clip}.ogg`),
    ),
  };
}

function clipOf(line: Line, kind: 'number' | 'string', path: (clip: number | string) => string): string {
  return typeof line !== 'string' && typeof line[1] === kind ? path(line[1]) : '';
}

/** From chapter 6 on every chapter has a folder of its own. */
function voicePath(speaker: Speaker | undefined, clip: number | string, chapter: number): string {
  const folder = chapter < 6 ? '' : `chapter${chapter}/`;
  return `res/yuyin/${speaker?.voice}/${folder}Chap${String(chapter).padStart(2, '0')}_${clip}.ogg`;
}
