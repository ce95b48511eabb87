/** A side story is a small chapter: one episode of dialogue scenes, without strips, voices and points. */
import { Box, type Control, type Timeline } from '#engine';
import type { SoundInfo } from '#game/common/soundinfo/SoundInfo';
import type { ChapterScript } from '../chapter/BaseChapterMange';
import type { BaseEpisodeContext } from '../chapter/BaseEpisodeContext';
import type { StepTable } from '../chapter/StepTable';
import { type Beat, hotspot, inTurn, zoomTo } from './beats';
import { telephone } from './phone/telephone';
import { goes } from './tracks';

/** What every scene of a side story shares. */
export const sideScene = (steps: typeof StepTable, sounds: typeof SoundInfo) =>
  ({
    steps,
    sounds,
    cues: { caption: 7, click: 6 },
    box: { blackSteps: [201, 218] },
    pansSteadily: true,
  }) as const;

/** Whoever comes back after the end card reads the last words again. */
export const sideStory = (
  steps: typeof StepTable,
  Episode: new (home: Box) => BaseEpisodeContext,
): ChapterScript => {
  const visits = new Episode(new Box()).scenes.flatMap(View => new View().scene.visits);
  const rewinds = visits
    .filter(({ end }) => end)
    .flatMap(({ entry, exits, lastWords = entry }) => Object.values(exits).map(end => [end, lastWords]));
  return { steps, episodes: { 1: Episode }, rewinds: { 1: Object.fromEntries(rewinds) } };
};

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
