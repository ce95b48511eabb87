import type { Episode } from '#game/common/BaseEpisodeContext';

/** One of nine. They share an episode, so the numbers of their steps and scenes go on from one to the next. */
export type Ending = Pick<Episode, 'scenes' | 'entries'>;
