/** Cuts a line into what is said in one breath, and tells how long everything takes. */
import type { Speaker } from './cast';

export interface Phrase {
  text: string;
  /** Silence behind it, in seconds. */
  pause: number;
  /** How it ends. */
  mark: string;
}

/** Names as a reader of Chinese says them. */
const names: Record<string, string> = {
  rIrizivud: '伊里兹伍德',
  Lira: '丽拉',
  Varen: '瓦伦',
  Halden: '哈尔登',
  Teoric: '泰奥里克',
  Toeric: '泰奥里克',
  Mirela: '米雷拉',
  Kexa: '凯克萨',
  Dorin: '多林',
  Quorin: '科林',
  Fenno: '芬诺',
  Ostan: '奥斯坦',
  Jory: '乔里',
  Bram: '布拉姆',
  Ossa: '奥萨',
  Ivo: '伊沃',
  Rik: '里克',
  Rok: '罗克',
  Ansel: '安塞尔',
  Pell: '佩尔',
  Zeko: '泽科',
  ZEKO: '泽科',
  Tessel: '泰塞尔',
  Tavo: '塔沃',
  Glimra: '格利姆拉',
  Zinpa: '津帕',
  KORVA: '科尔瓦',
  // The four keys of a hero, the letter who stands in a doorway, and the beginning of a name that nobody can say.
  W: '达布流',
  E: '伊',
  Q: '丘',
  R: '阿尔',
  I: '爱',
  V: '维',
};

/** What is written but not said so: how something is said, such as （小声）, and an 儿 that closes a word. */
const unsaid: readonly (readonly [RegExp, string])[] = [
  [/（[^）]*）/g, ''],
  [/([这那哪])儿(?![子女童])/g, '$1里'],
  [/(?<![女婴孤幼胎健宠])儿(?![子童女孙时歌科])/g, ''],
];

/** Characters that the reader says wrongly, or in English because it lacks the syllable, as it understands them. */
const spellings: readonly (readonly [RegExp, string])[] = [
  [/[兄凶匈汹胸]/g, 'xong1'],
  [/[雄熊]/g, 'xong2'],
  [/[穷琼穹]/g, 'qong2'],
  [/[窘炯迥]/g, 'jong3'],
  [/(?<=两)行/g, 'hang2'],
  [/量(?=脉搏)/g, 'liang2'],
  [/(?<=别)调/g, 'tiao2'],
  [/(?<=谁)教/g, 'jiao1'],
  [/还(?=给它们留)/g, 'hai2'],
  // Bowls are counted, shoes are tied, and a lamp is watched over.
  [/(?<=[三两半])只/g, 'zhi1'],
  [/数(?!字)/g, 'shu3'],
  [/(?<!关)系/g, 'ji4'],
  [/看(?=门|住)|(?<=灯我|替我|一个人)看(?=着)/g, 'kan1'],
  [/(?<=月)倒|倒(?=得)/g, 'dao3'],
  [/量(?=过)|(?<=不)量/g, 'liang2'],
  [/为(?=了)/g, 'wei4'],
  [/几(?=点)/g, 'ji3'],
  [/给(?=你看)/g, 'gei3'],
  [/(?<=没有)着$/g, 'zhao2'],
  [/(?<=[睁穿对])着/g, 'zhe5'],
  [/的(?=用户)/g, 'de5'],
  // At the end of a phrase something is given back.
  [/还(?=的?$)/g, 'huan2'],
];

const replaced = (text: string, pairs: readonly (readonly [RegExp, string])[]): string =>
  pairs.reduce((sum, [found, instead]) => sum.replace(found, instead), text);

/** The words as the reader has to be given them. */
export const spelt = (text: string): string => replaced(text, spellings);

const pauses: Record<string, number> = {
  '，': 0.2,
  '、': 0.13,
  '；': 0.3,
  '：': 0.24,
  '。': 0.38,
  '！': 0.34,
  '？': 0.4,
  '…': 0.5,
  '—': 0.26,
  '～': 0.25,
};

const nameOrTime = new RegExp(`${Object.keys(names).join('|')}|(\\d{1,2}):(\\d{2})`, 'g');

export function phrasesOf(line: string): Phrase[] {
  const spoken = replaced(line, unsaid)
    .replace(nameOrTime, (found, hours, minutes) =>
      hours ? `${Number(hours)}点${minutes === '00' ? '' : `${minutes}分`}` : names[found],
    )
    .replace(/[《》“”‘’「」（）()"'\s·]/g, '')
    .replace(/[,，]/g, '，');
  const phrases: Phrase[] = [];
  for (const [, text, marks] of spoken.matchAll(/([^，、；：。！？…—～]*)([，、；：。！？…—～]*)/g)) {
    const pause = Math.max(0, ...[...marks].map(mark => pauses[mark]));
    // A line may begin with a silence: somebody is looking for words.
    if (text || marks) phrases.push({ text, pause, mark: marks[0] ?? '' });
  }
  return phrases;
}

/** Around the words, so that nothing starts or stops abruptly. */
export const BEFORE = 0.06;
export const AFTER = 0.25;

/** What one syllable takes, and what the end of a phrase adds to it. */
const SYLLABLE = 0.236;
const ENDING = 0.11;

/** Close to the real length, without speaking. */
export function phrasesSeconds(phrases: readonly Phrase[], speaker: Speaker): number {
  let time = BEFORE + AFTER;
  phrases.forEach(({ text, pause }, n) => {
    const digits = text.match(/\d/g)?.length ?? 0;
    const light = text.match(/[的了么吗呢着个们吧]/g)?.length ?? 0;
    time += (text.length + digits * 0.5 - light * 0.4) * SYLLABLE * speaker.pace;
    if (text) time += ENDING;
    if (n < phrases.length - 1) time += pause * speaker.pause;
  });
  return time;
}
