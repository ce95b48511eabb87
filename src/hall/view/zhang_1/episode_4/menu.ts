/** What can go into the hot pot. */
import { folder } from '#game/common/kit/parts';

export const huoguo = folder('pack/bg_1_4/huoguo', '.png');

export interface Soup {
  /** Its bowl on the table, the pot that it fills, and what the cook serves. */
  bowl: string;
  pot: string;
  served: string;
  isSpicy?: true;
}

export const soups: readonly Soup[] = [
  { bowl: 'fanQie2', pot: 'fanQie1', served: 'fanQIeWan' },
  { bowl: 'yeziguo1', pot: 'yeziguo', served: 'yeziwan' },
  { bowl: 'mala2', pot: 'mala1', served: 'malaWan', isSpicy: true },
];

/** Beef and greens, cabbage and tripe, crisp pork and duck: two dishes a plate. */
export const plates = [
  ['feiniu', 'qingcai'],
  ['baicai', 'maodu'],
  ['surou', 'yaChang'],
] as const;

/** Anything goes into a pot, but a master is spicy, and never wastes it on cabbage. */
export const isMasterly = (soup: Soup, dishes: readonly string[]): boolean =>
  soup.isSpicy === true && !dishes.includes('baicai');
