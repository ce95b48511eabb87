/** What an answer leaves behind. */
import { UserData } from '#game/base/UserData';
import type { Answer, Choice, Lead, Liked } from './scene';

/** One point for everybody whom an answer brings closer, in the order Varen, Halden, Teoric. */
export function pointsFor(liked: Liked | undefined): [number, number, number] {
  const points = (lead: Lead): number => Number(liked === lead || liked === 'everybody');
  return [points('varen'), points('halden'), points('teoric')];
}

/** The current step remembers which answer it got, for forks to come and for the hearts. */
export function remember(number: number, likes?: Liked): void {
  UserData.saveHaoGanProgress(number, ...pointsFor(likes));
}

/** The reader has picked one of the answers. */
export function keepAnswer(number: number, { title, likes, isForgotten }: Answer, choice: Choice): void {
  if (isForgotten) return;
  UserData.report_click_choicebutton(number, title);
  if (!choice.isForgotten) remember(number, likes);
}
