/** Chats as beats of a scene: the story goes on as `ends` says, when the reader has written to the end. */
import { type Control, create } from '#engine';
import { UserData } from '#game/base/UserData';
import type { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { remember } from './answers';
import { type Beat, onRow, type Then } from './beats';
import { type ChatHost, Messenger, type MessengerScript } from './chat/Messenger';
import { WindowChat, type WindowScript } from './chat/WindowChat';
import { freePlayer } from './player';
import type { Liked } from './scene';

/** Fills the screen. The reader closes it at its end. */
export const messenger = (
  script: MessengerScript & {
    ends: Then;
    /** Whom each of the picks brings closer. Without it the pick is not stored. */
    likes?: readonly (Liked | undefined)[];
  },
): Beat =>
  chat(script.ends, (host, scene) => {
    const picked = (number: number): void => keepPick(scene, number, script.likes);
    const view = create(Messenger, script, { ...host, picked });
    view.y = -scene.above.y;
    return view;
  });

/** Lies over the scene, and stays until the next line of dialogue. */
export const windowChat = (script: WindowScript & { ends: Then }): Beat =>
  chat(script.ends, host => create(WindowChat, script, host));

const chat = (ends: Then, open: (host: ChatHost, scene: BaseDialogView) => Control): Beat =>
  onRow((scene, done) => {
    const closed = (): void => {
      freePlayer(true);
      done(ends);
    };
    freePlayer(false);
    scene.above.addChild(open({ clicked: () => scene.click(), closed }, scene));
    scene.placeLikes();
  });

function keepPick(scene: BaseDialogView, number: number, likes?: readonly (Liked | undefined)[]): void {
  if (!likes) return;
  const liked = likes[number - 1];
  UserData.report_click_choicebutton(number, '');
  remember(number, liked);
  if (liked) scene.showLikes(liked);
}
