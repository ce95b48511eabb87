/** Whom she writes to and whom she calls. */
import { colours } from '#art/kit/colours';
import { glow } from '#art/kit/light';
import { closeUp } from '#art/kit/people/person';
import { offer } from '#art/kit/phone/chat';
import { callHint } from '#art/kit/phone/phone';
import { messages } from '#art/kit/phone/sets';
import { place } from '#art/kit/places/place';
import { dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, through, view } from '#art/picture';
import type { Thread } from '#game/common/kit/chat/messages';
import { complaint } from '#game/hall/view/zhang_10/episode_1/words';
import { haveYouEaten } from '#game/hall/view/zhang_10/episode_2/words';
import { reward, thanks } from '#game/hall/view/zhang_10/episode_3/words';

const file = (name: string): string => `pack/chapter10/bg_3/${name}.png`;

/** The room in which he should be seeing patients. */
const call = (): Drawing =>
  stack(
    place('consultingRoom', { width: 750, height: 1624, time: 'day', at: [1353, 812] }),
    dim(750, 1624, 0.62, '#0c1c34'),
    glow(375, 520, 420, '#8fe0bd', 0.5),
    words('Halden', 375, 330, 76, '#ffffff'),
  );

const portrait = (): Drawing =>
  through(
    258,
    258,
    stack(
      flood(258, 258, '#c8e8d8', '#5fa890'),
      closeUp('halden', { mood: 'smile', look: { yaw: 16, tilt: 4 }, at: [129, 140], head: 200 }),
    ),
    fill => `<circle cx="129" cy="129" r="122" fill="${fill}" ${pen(9, colours.paper)}/>`,
  );

/** What she could write first, and the same while it is touched. */
const picks = (name: string, pressed: string, { messages: [, , first] }: Thread): Catalogue => ({
  [file(name)]: offer(first?.text ?? ''),
  [file(pressed)]: offer(first?.text ?? '', true),
});

export const phones: Catalogue = {
  ...messages(complaint, 'varen'),
  ...messages(haveYouEaten, 'halden'),
  ...messages(thanks, 'teoric'),
  ...messages(reward, 'teoric'),
  ...picks('selectbg11', 'selectbg1', thanks),
  ...picks('selectbg22', 'selectbg2', reward),
  [file('screen1')]: view(750, 1624, call),
  [file('headbg3')]: picture(258, 258, portrait),
  [file('huabg4')]: callHint('点击拨打'),
};
