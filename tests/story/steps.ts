/** The steps at which something happens, as a chapter's own descriptions name them. */
import { Box } from '#engine';
import type { BaseChapterMange } from '#game/base/BaseChapterMange';
import type { BaseEpisodeContext } from '#game/common/BaseEpisodeContext';
import type { Scene } from '#game/common/kit/scene';

export type ManagerClass = new (home: Box) => BaseChapterMange;

interface NamedStep {
  episode: number;
  step: number;
  where: string;
}

export function namedSteps(Manager: ManagerClass): NamedStep[] {
  const { episodes, exits = {} } = new Manager(new Box()).chapter;
  return Object.entries(episodes).flatMap(([number, Context]) => {
    const named = (where: string, steps: readonly (number | string)[]): NamedStep[] =>
      steps.map(step => ({ episode: Number(number), step: Number(step), where }));
    const exit = named('the exit', [exits[Number(number)]?.at ?? []].flat());
    const { episode } = new Context(new Box()) as unknown as Partial<BaseEpisodeContext>;
    if (!episode) return exit;
    const { turns = [], stops = [] } = episode.comic ?? {};
    return [
      ...exit,
      ...named('an entry', Object.keys(episode.entries)),
      ...named(
        'a page turn',
        turns.map(turn => turn.at),
      ),
      ...named('a stop', stops),
      ...Object.entries(episode.scenes).flatMap(([scene, View]) =>
        named(`scene ${scene}`, stepsOf(new View().scene)),
      ),
    ];
  });
}

function stepsOf({
  visits,
  during = [],
  jumps = {},
  forks = {},
  beats = {},
  choices = {},
  card,
  frees = {},
}: Scene<never>): number[] {
  const named = [jumps, forks, beats, choices, frees].flatMap(one => Object.keys(one).map(Number));
  return [
    ...named,
    ...Object.values(jumps),
    ...visits.flatMap(({ entry, exits }) => [
      entry,
      ...Object.keys(exits).map(Number),
      ...Object.values(exits),
    ]),
    ...during.flatMap(({ from, to = from, before = from }) => [from, to, before]),
    ...Object.values(choices).flatMap(({ answers }) =>
      answers.flatMap(({ to }) => (typeof to === 'number' ? to : [])),
    ),
    ...[card ?? []].flat().flatMap(({ at, leadsTo }) => (typeof leadsTo === 'number' ? [at, leadsTo] : [at])),
  ];
}
