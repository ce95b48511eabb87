/** The pictures of a chat or a call, under the names by which the story asks for them. */
import { colours } from '#art/kit/colours';
import { write } from '#art/kit/interface/parts';
import type { PersonName } from '#art/kit/people/person';
import { at, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, type Picture, picture } from '#art/picture';
import type { Thread } from '#game/common/kit/chat/messages';
import * as chat from './chat';
import { callButton, callHint, phone as heldPhone, slideKnob, slideTrack } from './phone';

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

const lockScreen = (clock: string, day: string): Drawing =>
  stack(
    write(clock, 286, 430, { size: 130, fill: colours.paper }),
    write(day, 286, 530, { size: 38, fill: colours.sand }),
  );

/** A telephone before the reader's eyes, the message that drops into it, and the shine on its glass. */
export const telephone = (
  [phone, message, glass]: readonly [string, string, string],
  [clock, day]: readonly [string, string],
  news: Picture,
): Catalogue => ({
  [phone]: picture(750, 1624, () => at(57.4, 184, heldPhone('', lockScreen(clock, day)).draw(), 1.0262)),
  [message]: news,
  [glass]: picture(
    750,
    1624,
    () =>
      '<path d="M430 216H600L300 1410H150z M640 216H664L400 1410H350z" fill="#ffffff" fill-opacity=".06"/>',
  ),
});
