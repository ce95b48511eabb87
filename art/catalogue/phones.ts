/** Chats, calls and streams: what several chapters show, wherever it lies. */
import { chatPaper, recording } from '#art/kit/phone/chat';
import { liveRoom } from '#art/kit/phone/live';
import { unread } from '#art/kit/phone/phone';
import { callParts, chatWindow, messenger } from '#art/kit/phone/sets';
import type { Catalogue } from '#art/picture';

export const phones: Catalogue = {
  'pack/common/chatpaper.png': chatPaper(),
  ...messenger('pack/chapter4/bg_2/'),
  ...messenger('pack/chapter9/bg_1/'),
  ...messenger('pack/chapter10/bg_3/'),
  ...messenger('pack/chapter11/bg_5/vr/'),
  ...chatWindow('pack/chapter6/bg_2/'),
  ...chatWindow('pack/chapter10/bg_1/'),
  ...liveRoom('pack/chapter4/bg_1/glimra/'),
  ...callParts('pack/chapter10/bg_3/'),
  ...callParts('pack/chapter11/bg_8/'),
  ...callParts('pack/chapter18/'),
  'pack/chapter11/bg_8/yuyin/hot.png': unread(),
  'pack/chapter11/bg_8/yuyin/hot2.png': unread(16),
  'pack/chapter11/bg_8/yuyin/yubg.png': recording('teoric'),
};
