/**
 * Rows are content, and content breaks stories silently. This says in plain words which row of a chapter is
 * wrong, and which step a scene, a page or a resume names that no row has.
 */
import { Box, create } from '#engine';
import type { BaseEpisodeContext } from '#game/common/chapter/BaseEpisodeContext';
import { StepTable } from '#game/common/chapter/StepTable';
import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { heardIn } from '#game/common/kit/clips';
import type { ChapterStory, Row } from '#game/common/kit/story';
import { SoundInfo1 } from '#game/common/soundinfo/SoundInfos';
import { heightOf, TALLEST } from './balloons';
import { type ManagerClass, namedSteps, resumedSteps, scenesOf, strayStepsOf } from './steps';

/** What fits into the dialogue box at a tap. */
const LONGEST_LINE = 46;
const FIRST_SIDE_STORY = 12;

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
    const heights = strip.map(row => heightOf(row, TALLEST));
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

/** Every step that the descriptions of a chapter name has to be a row of its episode, and scenes begin at beats. */
export function checkScripts(Manager: ManagerClass): string[] {
  const { steps } = new Manager(new Box()).chapter;
  const rowOf = (episode: number, step: number): Row | undefined =>
    steps.story.episodes[episode]?.find(row => row.step === step);
  const lost = [...namedSteps(Manager), ...resumedSteps(Manager)].flatMap(({ episode, step, where }) =>
    rowOf(episode, step) ? [] : `Episode ${episode}: ${where} names step ${step}, which no row has`,
  );
  // At a page the comic would get the taps, and whoever comes back there is stuck.
  const stuck = scenesOf(Manager).flatMap(({ episode, name, scene: { visits } }) =>
    visits.flatMap(({ entry }) =>
      steps.hasStates && rowOf(episode, entry)?.state === 2
        ? `Episode ${episode}: ${name} begins at step ${entry}, which has to be a beat and not a page`
        : [],
    ),
  );
  const dead = deadExitsOf(Manager);
  const still = stillOpeningsOf(Manager);
  const taken = takenNamesOf(Manager);
  const astray = strayStepsOf(Manager).map(
    ({ episode, step, where }) =>
      `Episode ${episode}: step ${step} of ${where} stands among the rows of another scene`,
  );
  return [
    ...lost,
    ...stuck,
    ...astray,
    ...dead,
    ...still,
    ...taken,
    ...silentCuesOf(Manager),
    ...endsOf(Manager),
  ];
}

/** An exit that opens nothing leaves the reader at a row without a picture. */
function deadExitsOf(Manager: ManagerClass): string[] {
  const { episodes, exits = {} } = new Manager(new Box()).chapter;
  return scenesOf(Manager).flatMap(({ episode, name, scene }) => {
    const { episode: script } = new episodes[episode](new Box()) as unknown as BaseEpisodeContext;
    const opened = [exits[episode]?.at ?? [], (script.resume ?? []).map(({ from }) => from)].flat();
    return scene.visits.flatMap(({ exits, end }) =>
      Object.values(exits)
        .filter(to => !end && !(to in script.entries) && !opened.includes(to))
        .map(
          to =>
            `Episode ${episode}: ${name} leads to step ${to}, which opens nothing: name it in the entries`,
        ),
    );
  });
}

/** A number without a sound, or a line that its row does not have, is never heard. */
function silentCuesOf(Manager: ManagerClass): string[] {
  const { steps } = new Manager(new Box()).chapter;
  return scenesOf(Manager).flatMap(({ episode, name, scene }) => {
    const rows = steps.story.episodes[episode] ?? [];
    const numbers = (scene.during ?? []).flatMap(({ music = [], ambience = [] }) => [music, ambience].flat());
    const cues = Object.entries(scene.box?.cues ?? {}).flatMap(([step, lines]) =>
      Object.entries(lines)
        .filter(
          ([line, path]) => !path || !rows.find(row => row.step === Number(step))?.lines?.[Number(line)],
        )
        .map(
          ([line]) => `Episode ${episode}: the cue of ${name} at step ${step}, line ${line}, is never heard`,
        ),
    );
    const silent = numbers.filter(number => !scene.sounds.getUrlByIndex(number));
    return [
      ...cues,
      ...silent.map(number => `Episode ${episode}: ${name} asks for sound ${number}, which is in no table`),
    ];
  });
}

/** A side story ends once, in its last scene; whoever comes back after that reads its last words again. */
function endsOf(Manager: ManagerClass): string[] {
  const { steps, rewinds } = new Manager(new Box()).chapter;
  if (steps.story.chapter < FIRST_SIDE_STORY || !rewinds?.[1]) return [];
  const at = (step: number): number => (steps.story.episodes[1] ?? []).findIndex(row => row.step === step);
  const visits = scenesOf(Manager).flatMap(({ scene }) => scene.visits);
  const [last, ...before] = visits.sort((one, other) => at(other.entry) - at(one.entry));
  return [
    ...(last.end ? [] : ['The last scene needs the line of the end card: end']),
    ...before.flatMap(({ entry, end }) =>
      end ? `The scene at step ${entry} is not the last one, and has an end card` : [],
    ),
    ...(at(last.lastWords ?? last.entry) < at(last.entry)
      ? ['The last words lie before the last scene']
      : []),
  ];
}

class EmptyScene extends BaseDialogView {
  readonly scene = {
    steps: StepTable,
    sounds: SoundInfo1,
    cues: { caption: 0, click: 0 },
    back: [],
    visits: [],
  };
}

/** A part with the name of one that every scene has takes its place, and old pictures stay on the screen. */
function takenNamesOf(Manager: ManagerClass): string[] {
  const stage = create(EmptyScene);
  return scenesOf(Manager).flatMap(({ episode, name, overlays }) => {
    const scene: EmptyScene = Object.create(stage);
    for (const part of overlays) part.place(new Box(), scene);
    return Object.keys(scene)
      .filter(part => part in stage)
      .map(
        part => `Episode ${episode}: every scene has its own "${part}": call that of ${name} something else`,
      );
  });
}

/** Whoever comes back stands where the pan ends, so that is where it also begins unless it says otherwise. */
const stillOpeningsOf = (Manager: ManagerClass): string[] =>
  scenesOf(Manager).flatMap(({ episode, name, scene }) =>
    scene.visits.flatMap(({ entry, opens: { from, panTo, pans } = {} }) =>
      panTo === undefined || (pans && from === undefined) || (from ?? panTo) !== panTo
        ? []
        : `Episode ${episode}: ${name} pans to ${panTo} at step ${entry}, and is there already: say where it comes from, from: 0`,
    ),
  );
