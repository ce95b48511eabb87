/** The pictures of a chat or a call, under the names by which the story asks for them. */
import type { PersonName } from '#art/kit/people/person';
import type { Catalogue, Picture } from '#art/picture';
import type { Thread } from '#game/common/kit/chat/messages';
import * as chat from './chat';
import { callButton, callHint, slideKnob, slideTrack } from './phone';

const within = (folder: string, pictures: Record<string, Picture>): Catalogue =>
  Object.fromEntries(Object.entries(pictures).map(([name, one]) => [`${folder}${name}.png`, one]));

/** What is around the messages of a messenger. */
export const messenger = (folder: string): Catalogue =>
  within(folder, {
    chatline: chat.divider(),
    chat_btn: chat.backButton(),
    chatbg1: chat.field(true),
    chatbg2: chat.field(false),
    chatbtn1: chat.sendButton(true),
    chatbtn2: chat.sendButton(false),
  });

/** The messages themselves, as they are written in the chapter. */
export const messages = ({ folder, messages }: Thread, other: PersonName): Catalogue =>
  within(
    folder,
    Object.fromEntries(messages.map(one => [one.name, chat.message(one, one.isMine ? 'lira' : other)])),
  );

/** A chat in a window over the scene, and its messages with the name of who writes. */
export const chatWindow = (folder: string): Catalogue =>
  within(folder, {
    chatbg5: chat.chatWindow(),
    chatbg: chat.windowField(),
    sendbg1: chat.windowSend(true),
    sendbg2: chat.windowSend(false),
  });

/** The knob that takes a call; where a button does, that too. */
export const callParts = (folder: string): Catalogue =>
  within(folder, {
    huabg1: slideTrack(),
    huabg2: slideKnob(),
    huabg3: callButton(),
    huabg4: callHint(),
  });
