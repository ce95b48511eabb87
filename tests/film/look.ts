/** Runs in the page: what the reader sees there, in words that the film understands. */
import type { Control } from '#engine';
import { UserData } from '#game/base/UserData';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { HallConfig } from '#game/common/comic/HallConfig';
import * as eyes from '../reader/eyes';

type Place = readonly [x: number, y: number];

export interface Sight {
  isReading: boolean;
  chapter: number;
  episode: number;
  step: number;
  /** Changes with everything that is read: the row, the line, the place of a strip. */
  progress: string;
  isInStrip: boolean;
  answers: Place[];
  /** A picture card to close, or the next touch of a little game. */
  wanted: Place | undefined;
  /** Where that has to be carried. */
  goal: Place | undefined;
  /** A side story ends with the list of chapters. */
  hasEnded: boolean;
  hasRead: boolean;
  places: Place[];
}

const placeOf = (control: Control): Place => {
  const { x, y } = eyes.middleOf(control);
  return [x, y];
};

export function look(): Sight {
  const { userCmd, itemPos, huiguStr } = UserData;
  const { chapterId, episodeId, step } = userCmd;
  const seen = eyes.look();
  const close = eyes.cardToClose(seen);
  const { touched, goal } = close ? { touched: close } : (eyes.nextMove(seen) ?? {});
  return {
    isReading: eyes.isReading(seen),
    chapter: chapterId,
    episode: episodeId,
    step,
    progress: [episodeId, step, Math.round(itemPos / 4), huiguStr?.length].join(' '),
    isInStrip: HallConfig.isSliding,
    answers: eyes.openAnswers(seen).map(placeOf),
    wanted: touched && placeOf(touched),
    goal: goal && placeOf(goal),
    hasEnded:
      eyes.chapterEnd(seen) !== undefined || GameStateManger.instance.isOpen(GameStateType.GS_chapter),
    hasRead: eyes.hasRead(chapterId),
    places: eyes.placesToTap(seen).map(placeOf),
  };
}
