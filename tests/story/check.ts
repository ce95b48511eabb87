/**
 * Rows are content, and content breaks stories silently. This says in plain words which row of a chapter is
 * wrong, and which step a scene, a page or a resume names that no row has.
 */
import { Box } from '#engine';
import type { StepInfoRow } from '#game/base/StepTable';
import type { BaseEpisodeContext } from '#game/common/BaseEpisodeContext';
import { heardIn } from '#game/common/kit/clips';
import type { ChapterStory, Fit, Row } from '#game/common/kit/story';
import { type ManagerClass, namedSteps } from './steps';

/** What fits into the dialogue box at a tap. */
const LONGEST_LINE = 46;
/** The tallest phone that we know: a strip's last panel has to fill it. */
const TALLEST: Fit = { height: 1750, bottom: 63 };

export function checkWords(story: ChapterStory, hasClip: (path: string) => boolean): string[] {
  return Object.entries(story.episodes).flatMap(([episode, rows]) =>
    [...checkLines(rows), ...checkStrips(story.chapter, rows), ...checkVoices(rows, story, hasClip)].map(
      fault => `Episode ${episode}, ${fault}`,
    ),
  );
}

function checkLines(rows: readonly Row[]): string[] {
  const faults: string[] = [];
  const steps = new Set<number>();
  let last = { type: 0, text: '' };
  for (const { step, state, speaker, lines = [] } of rows) {
    if (steps.has(step)) faults.push(`step ${step}: there are two rows with this number`);
    steps.add(step);
    if (state === 1 && lines.length === 0) faults.push(`step ${step}: nobody says anything`);
    if (state !== 1) last = { type: 0, text: '' };
    for (const line of lines) {
      const text = typeof line === 'string' ? line : line[0];
      if (text === '') faults.push(`step ${step}: a line is empty`);
      if (text.length > LONGEST_LINE) faults.push(`step ${step}: “${text}” is longer than the box`);
      if (speaker?.type === last.type && text === last.text)
        faults.push(`step ${step}: “${text}” is said twice in a row`);
      last = { type: speaker?.type ?? 0, text };
    }
  }
  return faults;
}

function checkStrips(chapter: number, rows: readonly Row[]): string[] {
  const faults: string[] = [];
  const levels = new Set(rows.flatMap(row => row.panel?.level ?? []));
  for (const level of levels) {
    if (level < 1) continue;
    const strip = rows.filter(row => row.panel?.level === level);
    const heights = strip.map(({ panel }) => {
      const height = panel?.height ?? 0;
      return typeof height === 'number' ? height : height(TALLEST);
    });
    const panels = heights.filter(height => height > 0);
    strip.forEach(({ step, panel }, i) => {
      if (i > 0 && step !== strip[i - 1].step + 1)
        faults.push(`step ${step}: the strip ${level} has a gap before it`);
      if (panel?.pinned && i > 0 && chapter > 1)
        faults.push(`step ${step}: only a strip's first panel can stop it`);
    });
    if (chapter < 4) continue;
    const after = rows[rows.indexOf(strip[strip.length - 1]) + 1];
    if (heights.at(-1) !== 0 && !after?.panel)
      faults.push(`strip ${level}: its last row must have the height 0`);
    if ((panels.at(-1) ?? 0) < TALLEST.height)
      faults.push(`strip ${level}: its last panel does not fill a tall screen`);
  }
  return faults;
}

/** What each clip says, in whatever chapter it was first heard. */
const said = new Map<string, string>();

/** A clip says the words on the screen, so it can stand at several rows only if they say the same. */
function checkVoices(
  rows: readonly Row[],
  story: ChapterStory,
  hasClip: (path: string) => boolean,
): string[] {
  return heardIn(rows, story).flatMap(({ step, text, path, isTone }) => {
    if (!hasClip(path)) return `step ${step}: there is no clip ${path}`;
    const words = said.get(path) ?? text;
    said.set(path, words);
    return isTone || words === text ? [] : `step ${step}: ${path} says “${words}”`;
  });
}

/** The words of a balloon begin so far inside its picture. */
const RIM = 46;

/** A balloon may lean out of the screen, its words may not. */
export function checkBalloons(Manager: ManagerClass, widthOf: (path: string) => number): string[] {
  const { steps, episodes } = new Manager(new Box()).chapter;
  return Object.entries(episodes).flatMap(([number, Context]) => {
    const { episode } = new Context(new Box()) as unknown as Partial<BaseEpisodeContext>;
    return Object.entries(episode?.comic?.strip.panels ?? {}).flatMap(([step, { bubbles = [] }]) => {
      const row = steps.episode(Number(number)).find(one => one.step === Number(step));
      return bubbles.flatMap(([x, , anchorX], i) => {
        const path = String(row?.[`dialogUrl${i + 1}` as keyof StepInfoRow]);
        const left = x - anchorX * widthOf(path);
        const isSeen = left + RIM > 0 && left + widthOf(path) - RIM < 750;
        return isSeen ? [] : `Episode ${number}, step ${step}: the words of ${path} leave the screen`;
      });
    });
  });
}

/** Every step that the descriptions of a chapter name has to be a row of its episode. */
export function checkScripts(Manager: ManagerClass): string[] {
  const { steps, resume = {} } = new Manager(new Box()).chapter;
  const resumes = Object.entries(resume).flatMap(([episode, lines]) =>
    lines.map(({ from }) => ({ episode: Number(episode), step: from, where: 'the resume' })),
  );
  return [...namedSteps(Manager), ...resumes].flatMap(({ episode, step, where }) =>
    steps.story.episodes[episode]?.some(row => row.step === step)
      ? []
      : `Episode ${episode}: ${where} names step ${step}, which no row has`,
  );
}
