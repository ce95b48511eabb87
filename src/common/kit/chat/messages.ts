/**
 * What people write to each other, in the order in which it comes. The pictures of the messages are drawn from the
 * same lines, so nothing here knows the engine.
 *
 *   export const invitation = written('pack/chapter13/', them('01', '周末有空吗？'), me('02', '去哪里？'));
 */

export interface Message {
  isMine: boolean;
  /** Its picture: in the folder of the chat, without its extension. */
  name: string;
  text: string;
  /** The room that it takes in the column. */
  height: number;
  /** A voice message: the clip that a tap plays. */
  voice?: string;
  /** The other one has to think first. */
  hesitates?: true;
}

export interface Thread {
  folder: string;
  messages: readonly Message[];
}

type More = Partial<Pick<Message, 'height' | 'voice' | 'hesitates'>>;

export const them = (name: string, text: string, more?: More): Message => ({
  isMine: false,
  name,
  text,
  height: 106,
  ...more,
});

export const me = (name: string, text: string, more?: More): Message => ({
  isMine: true,
  name,
  text,
  height: 147,
  ...more,
});

export const written = (folder: string, ...messages: Message[]): Thread => ({ folder, messages });
