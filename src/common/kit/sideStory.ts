/** A side story is a small chapter: one episode of dialogue scenes, without strips, voices and points. */
import type { Control, Timeline } from '#engine';
import type { EpisodeContextClass } from '#game/base/EpisodeContext';
import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import type { SoundInfo } from '#game/common/soundinfo/SoundInfo';
import type { ChapterScript } from '../BaseChapterMange';
import type { StepTable } from '../StepTable';
import { type Beat, hotspot, inTurn, zoomTo } from './beats';
import { telephone } from './phone/telephone';
import type { Step } from './scene';
import { goes } from './tracks';

export class RoleItem1 extends BaseRoleItem {
  override readonly box = { blackSteps: [201, 218] };
}

/** What every scene of a side story shares. */
export const sideScene = (steps: typeof StepTable, sounds: typeof SoundInfo) =>
  ({
    steps,
    sounds,
    cues: { caption: 7, click: 6 },
    box: RoleItem1,
    pansSteadily: true,
  }) as const;

/** A reader who comes back after the end card, at `end`, reads the last words again from `lastWords` on. */
export const sideStory = (
  steps: typeof StepTable,
  Episode: EpisodeContextClass,
  { end, lastWords }: Record<'end' | 'lastWords', Step>,
): ChapterScript => ({ steps, episodes: { 1: Episode }, rewinds: { 1: { [end]: lastWords } } });

/** The telephone of the side stories: three pictures, the middle one a message. */
export const sideTelephone = (phone: string, message: string, edge: string) =>
  telephone(phone, message, edge, {
    window: { x: 82, y: 210, width: 588, height: 230 },
    message: { x: -3, y: -200 },
    drops: goes(-200, 1, 10),
  });

/** A message drops into it, with this sound, and a tap leads into the chat. */
export const notice = (
  her: { phone: Control; dropsIn: Timeline },
  sound: string,
  more: Pick<Parameters<typeof hotspot>[0], 'waits' | 'repeats'>,
): Beat =>
  inTurn(
    hotspot({ shows: () => her.phone, plays: () => her.dropsIn, sound, ...more }),
    zoomTo(() => her.phone),
  );
