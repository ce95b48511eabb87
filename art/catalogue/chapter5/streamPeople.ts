/*
 * Draws the training room at night and three players in one shared screen light, which is either
 * set on a stand before near draws it or laid over a finished drawing by regrade.
 */
import { place } from '#art/kit/places/place';
import { dim } from '#art/kit/shapes';
import { near, type Stand, screenlit } from '#art/kit/stands';
import { regrade } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

export const hall = (width: number, height: number, x = 1353, zoom = 1.8): Drawing =>
  `${place('trainingRoom', { width, height, time: 'night', at: [x, 860], zoom })}${dim(width, height, 0.2, '#141040')}`;

export const lit = (drawing: Drawing): Drawing => regrade(drawing, screenlit);

/**
 * The stand is spread last, so a light named by the caller wins over screenlit.
 */
const inTheDark = (stand: Stand): Stand => ({ light: screenlit, ...stand });

export const jory = (stand: Stand): Drawing => near('jory', inTheDark(stand));

export const lira = (stand: Stand): Drawing => near('lira', inTheDark(stand));

export const teoric = (stand: Stand): Drawing => near('teoric', inTheDark(stand));
