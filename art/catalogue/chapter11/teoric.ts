/** Teoric's route and endings. */
import type { Catalogue } from '#art/picture';
import { phones } from './teoricPhones';
import { places } from './teoricPlaces';

export const teoric: Catalogue = { ...places, ...phones };
