/** Teoric's route and endings. */
import { type Catalogue, picture } from '#art/picture';
import { lettersForFive } from './lettersForFive';
import { phones } from './teoricPhones';
import { places } from './teoricPlaces';
import { threePlanes } from './threePlanes';

/** The chapter's lists load these whole, but scenes show them in halves, or not at all. */
const UNSEEN = [
  'bg_5/screen12',
  'bg_5/screen15',
  'bg_5/screen24',
  'bg_5/screen30',
  'bg_8/lubg',
  'bg_8/yuyin/line1',
];

export const teoric: Catalogue = {
  ...Object.fromEntries(UNSEEN.map(name => [`pack/chapter11/${name}.png`, picture(1, 1, () => '')])),
  ...places,
  ...phones,
  ...lettersForFive,
  ...threePlanes,
};
