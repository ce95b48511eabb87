/** The city of eternal night, over whose roofs he flies. */
import { oldRoof } from '#art/kit/outdoors/houses';
import { scenery } from '#art/kit/places/place';
import type { Drawing } from '#art/picture';

export const city = scenery('gameCity', 'night');

/** A roof so near that its tiles can be counted; its ridge at 0. */
export const nearRoof = (width: number): Drawing =>
  `<g transform="translate(0 ${width * 0.24})">${oldRoof(width, width * 0.24, '#3a3278', '#d98a6a')}</g>`;
