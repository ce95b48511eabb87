/** What goes wrong most often when a chapter is written, and what the checks say to it. */
import { expect, test } from 'vitest';
import { image, type Part, startEngine } from '#engine';
import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepTable } from '#game/common/chapter/StepTable';
import type { PanelScript } from '#game/common/comic/BaseIconItem';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { lira } from '#game/common/kit/cast';
import type { Scene } from '#game/common/kit/scene';
import { beat, end, panel } from '#game/common/kit/story';
import { chapter20, strips20 } from '../demo/shared';
import { World } from '../headless/world';
import { checkBalloons } from './balloons';
import { checkScripts } from './check';

startEngine(new World({}).platform(() => {}));

class StepInfo extends StepTable {
  static override readonly story = {
    chapter: 20,
    folder: 'pack/demo/',
    episodes: {
      1: [
        beat(1),
        lira(2, '早。'),
        beat(3),
        panel(4, { level: 1, height: 1800, bubbles: { pop: '早！' } }),
        end(5, 1),
      ],
    },
  };
}

/** A chapter of one scene and one strip. */
function faultsOf({
  scene,
  art = [],
  parts = [],
}: {
  scene?: Partial<Scene<never>>;
  art?: PanelScript['art'];
  parts?: Part[];
}): string[] {
  class Morning extends dialogView(...parts) {
    readonly scene = { ...chapter20, steps: StepInfo, back: [], visits: [visit], ...scene };
  }
  class EpisodeContextView_1 extends BaseEpisodeContext {
    readonly episode: Episode = {
      steps: StepInfo,
      start: Morning,
      entries: { 3: 'comic' },
      comic: { pages: [], turns: [], strip: { ...strips20, panels: { 4: { art } } } },
    };
  }
  class Manager extends BaseChapterMange {
    readonly chapter: ChapterScript = { steps: StepInfo, episodes: { 1: EpisodeContextView_1 } };
  }
  return [...checkScripts(Manager), ...checkBalloons(Manager, () => ({ width: 300, height: 200 }))];
}

const visit = { entry: 1, exits: { 3: 3 } };
const pop = { skin: 'pack/demo/pop.png', y: 900 };

test.each([
  ['nothing', {}, []],
  [
    'an exit that opens nothing',
    { scene: { visits: [{ entry: 1, exits: { 3: 2 } }] } },
    ['Episode 1: Morning leads to step 2, which opens nothing: name it in the entries'],
  ],
  [
    'a camera that is already where it goes',
    { scene: { visits: [{ ...visit, opens: { panTo: -400 } }] } },
    ['Episode 1: Morning pans to -400 at step 1, and is there already: say where it comes from, from: 0'],
  ],
  [
    'a step that no row has',
    { scene: { jumps: { 2: 9 } } },
    ['Episode 1: Morning names step 9, which no row has'],
  ],
  [
    'a part with the name of one that every scene has',
    { parts: [image('below')] },
    ['Episode 1: every scene has its own "below": call that of Morning something else'],
  ],
  [
    'a balloon in the picture of a panel, over the edge of the screen',
    { art: [image({ ...pop, x: 500 })] },
    ['Episode 1, step 4: the words of pack/demo/pop.png leave the screen: they lie from 500 to 800'],
  ],
])('the checks find %s', (_, chapter, faults) => {
  expect(faultsOf(chapter)).toEqual(faults);
});
