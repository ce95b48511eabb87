/** Everybody who speaks. The number of a character is the speaker type, the portrait and the living picture. */
import { type Voice, voice } from './story';

const character = (portrait: number, name: string, folder?: string): Voice =>
  voice({ type: portrait, name, portrait, voice: folder });

export const lira = voice({ type: 1, name: 'Lira' });
/** Her inner voice, and the narrator where she is not there. */
export const think = voice({ type: 2, name: '' });

export const varen = character(14, 'Varen', 'vr');
/** In the dress of his game. */
export const varenInArmour = varen.as({ portrait: 5 });
/** As he looks when his light runs out. */
export const varenFlickering = varen.as({ portrait: 17 });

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

// The team.
export const fenno = character(13, 'Fenno');
export const ostan = character(31, 'Ostan');
export const jory = character(9, 'Jory');
export const bram = character(35, 'Bram');
export const manager = character(11, '经理');
export const staff = character(12, '工作人员');
export const ossa = character(48, 'Ossa');

// The town.
export const toothpickMan = character(1, '牙签男').as({ type: 51 });
export const patient = character(3, '病人');
export const nurse = character(4, '护士');
export const shopAssistant = character(15, '店员');
export const teaSeller = character(16, '奶茶店主');
export const cafeOwner = character(24, '网咖老板');
export const hunter = character(32, '猎人');
