/** Everybody who speaks. The number of a character is the speaker type, the portrait and the living picture. */
import { type Speaker, type Voice, voice } from './story';

const character = (portrait: number, name: string, folder?: string): Voice =>
  voice({ type: portrait, name, portrait, voice: folder } satisfies Speaker);

export const lira = voice({ type: 1, name: 'Lira' });
/** Her inner voice, and the narrator where she is not there. */
export const think = voice({ type: 2, name: '' });

export const varen = character(14, 'Varen', 'vr');
/** In his game's dress. */
export const varenInArmour = varen.as({ portrait: 5 });
export const halden = character(10, 'Halden', 'hd');
export const haldenAtWork = halden.as({ portrait: 2 });
export const haldenInBlack = halden.as({ portrait: 29 });
export const teoric = character(30, 'Teoric', 'trq');
export const teoricInPrivate = teoric.as({ portrait: 6 });

export const mirela = character(34, 'Mirela');
export const kexa = character(36, 'Kexa', 'kx');
export const dorin = character(40, 'Dorin');
export const quorin = character(33, 'Quorin');
export const mother = character(38, '妈妈');
