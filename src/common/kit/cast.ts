/** Everybody who speaks. The number of a character is the speaker type, the portrait and the living picture. */
import { type Voice, voice } from './story';

const character = (portrait: number, name: string, folder?: string): Voice =>
  voice({ type: portrait, name, portrait, voice: folder });

export const lira = voice({ type: 1, name: 'Lira' });
/** In the jacket of her team. */
export const liraInJersey = lira.as({ clothes: 'Jersey' });
/** The R from her hair is on the keyboard. */
export const liraAtTheFinals = lira.as({ clothes: 'Finals' });
/** Varen has left it on the back of a chair. */
export const liraInHisCoat = lira.as({ clothes: 'HisCoat' });
/** Teoric's, at sea. */
export const liraInPaleCoat = lira.as({ clothes: 'PaleCoat' });
export const liraInTheRain = lira.as({ clothes: 'Rain' });
export const liraSwimming = lira.as({ clothes: 'Swim' });
/** Her inner voice, and the narrator where she is not there. */
export const think = voice({ type: 2, name: '' });

export const varen = character(14, 'Varen', 'vr');
/** In the dress of his game. */
export const varenInArmour = varen.as({ portrait: 5 });
/** With the water of a vase on him, and one of its flowers. */
export const varenDrenched = varen.as({ portrait: 62 });
/** With the rain in his hair. */
export const varenInTheRain = varen.as({ portrait: 63 });
/** As he looks when his light runs out. */
export const varenFlickering = varen.as({ isFading: true });
export const varenOnIce = varen.as({ portrait: 52 });
/** In an apron, without fire. */
export const varenTheBaker = varen.as({ portrait: 56 });
/** When he forgets to look like his portrait in the game. */
export const varenAtEase = varen.as({ portrait: 57 });
/** Once. */
export const varenSmiling = varen.as({ portrait: 58 });

export const halden = character(10, 'Halden', 'hd');
export const haldenAtWork = halden.as({ portrait: 2 });
export const haldenInBlack = halden.as({ portrait: 29 });
/** As long as nobody knows who he is: with hood and mask. */
export const manInBlack = halden.as({ portrait: 61, name: '黑衣男子' });
export const haldenSwimming = halden.as({ portrait: 54 });

export const teoric = character(30, 'Teoric', 'trq');
export const teoricInPrivate = teoric.as({ portrait: 6 });
/** Among white coats he has taken his off; at sea somebody else wears it. */
export const teoricWithoutCoat = teoric.as({ portrait: 66 });
/** He may not use his right hand. */
export const teoricBandaged = teoric.as({ portrait: 59 });
/** He has looked for somebody in the rain. */
export const teoricInTheRain = teoric.as({ portrait: 65 });
/** With cap and mask: in town nobody should know him. */
export const teoricUnknown = teoric.as({ portrait: 55 });

export const mirela = character(34, 'Mirela');
export const kexa = character(36, 'Kexa', 'kx');
export const dorin = character(40, 'Dorin');
/** In the jacket of her team. */
export const dorinInJersey = dorin.as({ portrait: 60 });
/** Her face is washed. */
export const dorinInBed = dorin.as({ portrait: 67 });
export const quorin = character(33, 'Quorin');
/** She has seen nothing. */
export const quorinWithoutGlasses = quorin.as({ portrait: 64 });
export const mother = character(38, '妈妈');
export const father = character(42, '爸爸');

// The team.
export const fenno = character(13, 'Fenno');
export const ostan = character(31, 'Ostan');
export const jory = character(9, 'Jory');
/** He holds up his phone. */
export const joryFilming = jory.as({ portrait: 68 });
export const bram = character(35, 'Bram');
export const manager = character(11, '经理');
export const staff = character(12, '工作人员');
export const ossa = character(48, 'Ossa');

/** Captain of 白昼. */
export const ansel = character(37, 'Ansel');

// The camp.
export const coach = character(47, '教练');
export const ivo = character(41, 'Ivo');
export const rik = character(45, 'Rik');
export const rok = character(46, 'Rok');
export const trainee = character(43, '学员');

// The town.
export const toothpickMan = character(1, '牙签男').as({ type: 51 });
export const patient = character(3, '病人');
export const nurse = character(4, '护士');
export const nurseLin = character(18, '林护士');
export const nurseMei = character(19, '梅护士');
export const shopAssistant = character(15, '店员');
export const teaSeller = character(16, '奶茶店主');
export const cafeOwner = character(24, '网咖老板');
export const cakeShopOwner = character(39, '蛋糕店老板');
export const pell = character(49, '小佩');
export const hunter = character(32, '猎人');

// Whoever is there: players, onlookers, fans. `gamer.as({ name: '…' })` gives one a name of their own.
export const passerBy = character(20, '路人');
export const paleGirl = character(21, '苍白的女孩');
/** Of the haunted house. */
export const ghost = paleGirl.as({ name: '女鬼' });
export const gamer = character(22, '玩家');
export const fanGirl = character(23, '粉丝');
export const bigFan = character(26, '粉丝');
export const student = character(25, '学生');
export const reporter = character(27, '记者');
export const grandpa = character(28, '老大爷');
export const sunglassesMan = character(50, '墨镜男');
