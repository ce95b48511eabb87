/** The steps at which something happens, as a chapter's own descriptions name them. */
import { Box, type Part } from '#engine';
import { UserData } from '#game/base/UserData';
import type { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import type { BaseEpisodeContext } from '#game/common/chapter/BaseEpisodeContext';
import type { Page } from '#game/common/kit/page';
import type { Scene } from '#game/common/kit/scene';

export type ManagerClass = new (home: Box) => BaseChapterMange;

interface NamedStep {
  episode: number;
  step: number;
  where: string;
}

export function namedSteps(Manager: ManagerClass): NamedStep[] {
  const { episodes, exits = {} } = new Manager(new Box()).chapter;
  const steps = Object.entries(episodes).flatMap(([number, Context]) => {
    const named = (where: string, steps: readonly (number | string)[]): NamedStep[] =>
      steps.map(step => ({ episode: Number(number), step: Number(step), where }));
    const exit = named('the exit', [exits[Number(number)]?.at ?? []].flat());
    const { episode } = new Context(new Box()) as unknown as Partial<BaseEpisodeContext>;
    if (!episode) return exit;
    const { pages = [], strip, turns = [] } = episode.comic ?? {};
    const sets = Object.values(episode.entries).flatMap(entry =>
      typeof entry === 'object' && 'set' in entry ? (entry.set ?? []) : [],
    );
    return [
      ...exit,
      ...named('an entry', [...Object.keys(episode.entries), ...sets]),
      ...named('a panel', Object.keys(strip?.panels ?? {})),
      ...pages.flatMap((Page, i) => named(`page ${i + 1}`, waitingAt(new Page().page))),
      ...named(
        'a page turn',
        turns.map(turn => turn.at),
      ),
    ];
  });
  const inScenes = scenesOf(Manager).flatMap(({ episode, name, scene }) =>
    stepsOf(scene).map(step => ({ episode, step, where: name })),
  );
  return [...steps, ...inScenes];
}

/** Where whoever comes back is put. */
export function resumedSteps(Manager: ManagerClass): NamedStep[] {
  const { episodes, rewinds = {} } = new Manager(new Box()).chapter;
  return Object.entries(episodes).flatMap(([number, Context]) => {
    const { episode } = new Context(new Box()) as unknown as Partial<BaseEpisodeContext>;
    const starts = (episode?.resume ?? []).map(({ from }) => from);
    return [...starts, ...Object.entries(rewinds[Number(number)] ?? {}).flat()].map(step => ({
      episode: Number(number),
      step: Number(step),
      where: 'the resume',
    }));
  });
}

interface NamedScene {
  episode: number;
  name: string;
  scene: Scene<never>;
  /** What it adds to the stage. */
  overlays: readonly Part[];
}

export function scenesOf(Manager: ManagerClass): NamedScene[] {
  return Object.entries(new Manager(new Box()).chapter.episodes).flatMap(([number, Context]) => {
    const { scenes = [] } = new Context(new Box()) as unknown as Partial<BaseEpisodeContext>;
    return scenes.map(View => {
      const { scene, overlays } = new View() as unknown as Pick<NamedScene, 'scene' | 'overlays'>;
      return { episode: Number(number), name: View.name, scene, overlays };
    });
  });
}

/**
 * A scene's rows stand together in the table. Otherwise a reader who comes back at one of its steps lands in another
 * scene.
 */
export function strayStepsOf(Manager: ManagerClass): NamedStep[] {
  const { steps, episodes } = new Manager(new Box()).chapter;
  return Object.entries(episodes).flatMap(([number, Context]) => {
    const episode = Number(number);
    Object.assign(UserData.userCmd, { chapterId: 10000 + steps.story.chapter, episodeId: episode });
    const context = new Context(new Box()) as unknown as BaseEpisodeContext;
    return context.scenes.flatMap(View =>
      readIn(new View().scene)
        .filter(step => context.lineAt(steps.getIndexByStep(step)).play !== View)
        .map(step => ({ episode, step, where: View.name })),
    );
  });
}

const waitingAt = ({ at, until = at, strip, leadsTo, follows = [] }: Page<never>): number[] => [
  at,
  until,
  ...(strip ? [strip.end, strip.leadsTo] : []),
  ...(leadsTo === undefined ? [] : [leadsTo]),
  ...follows.map(({ panel }) => panel),
];

/** The steps at which a scene does something itself, and those to which its answers lead. */
function readIn({ jumps = {}, forks = {}, beats = {}, choices = {}, card }: Scene<never>): number[] {
  return [
    ...[jumps, forks, beats, choices].flatMap(one => Object.keys(one).map(Number)),
    ...Object.values(choices).flatMap(({ answers }) =>
      answers.flatMap(({ to }) => (typeof to === 'number' ? to : [])),
    ),
    ...[card ?? []].flat().map(({ at }) => at),
  ];
}

function stepsOf(scene: Scene<never>): number[] {
  const { visits, during = [], jumps = {}, follows = {}, card, frees = {}, box = {} } = scene;
  const { cues = {}, entrances = {} } = box;
  return [
    ...readIn(scene),
    ...Object.keys(frees).map(Number),
    ...Object.values(jumps),
    ...Object.entries(follows).flat().map(Number),
    ...Object.keys({ ...cues, ...entrances }).map(Number),
    ...visits.flatMap(({ entry, exits, lastWords = entry }) => [
      entry,
      lastWords,
      ...Object.keys(exits).map(Number),
      ...Object.values(exits),
    ]),
    ...during.flatMap(({ from, to = from, before = from }) => [from, to, before]),
    ...[card ?? []].flat().flatMap(({ leadsTo }) => (typeof leadsTo === 'number' ? leadsTo : [])),
  ];
}
