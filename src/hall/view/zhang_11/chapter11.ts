/** What every scene, page and strip of chapter 11 shares. */
import { UserData } from '#game/base/UserData';
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { SoundInfo11 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo11 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo11 } from './StepInfo11';

export const chapter11 = {
  steps: StepInfo11,
  sounds: SoundInfo11,
  cues: { caption: 7, click: 6 },
  pansSteadily: true,
} as const;

/** The question in chapter 10 whose answer is the route. */
export const CROSSROADS = { chapterId: 10010, episodeId: 3, step: 206 };
/** 1 for Varen, 2 for Halden, 3 for Teoric. */
export const route = (): number =>
  UserData.getCurrHaoGanData(CROSSROADS.chapterId, CROSSROADS.episodeId, CROSSROADS.step);

export const strips11 = { sounds: SoundInfo11, voices: YuYinInfo11 };

export const { sound, voice, playSound } = cuesOf(SoundInfo11, YuYinInfo11);

export const pack1 = folder('pack/chapter11/bg_1');
export const pack2 = folder('pack/chapter11/bg_2');
/** The day that he has saved up for. */
export const monday = folder(pack2('monday'), '.png');
export const pack3 = folder('pack/chapter11/bg_3');
export const pack4 = folder('pack/chapter11/bg_4');
/** The routes and the endings share their places. */
export const pack5 = folder('pack/chapter11/bg_5');
export const pack6 = folder('pack/chapter11/bg_6');
/** Varen's summer, drawn behind the words. */
export const summer = folder(pack6('summer'), '.png');
/** The one that he has been short of. */
export const lamp = folder(pack6('lamp'), '.png');
export const hearing = folder(pack5('vr/hearing'), '.png');
export const pack7 = folder('pack/chapter11/bg_7');
/** What Halden carries for her. */
export const basin = folder(pack7('basin'), '.png');
/** Where he sends her, and who lives there. */
export const address = folder(pack7('address'), '.png');
export const pack8 = folder('pack/chapter11/bg_8');
/** What Teoric says with chairs. */
export const chair = folder(pack8('chair'), '.png');
/** What speaks for him while he is away. */
export const away = folder(pack8('away'), '.png');
