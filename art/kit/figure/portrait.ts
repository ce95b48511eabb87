/** How a person stands in the dialogue box: from the head to the thighs, the rest below the picture's edge. */
import { type Drawing, uid } from '#art/picture';
import { layers, type PersonName, type PersonOptions } from './person';

/** The slot of a portrait in the dialogue box. */
export const SLOT = { width: 750, height: 1350 };
/** Size against the drawing of the figure. */
export const SCALE = 1.2;
/** The place of the face's middle in the slot. */
export const FACE = { x: 375, y: 300 };

export const portrait = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const { eyelids, ...visible } = layers(name, options);
  return `<g transform="translate(${FACE.x} ${FACE.y}) scale(${SCALE})">${Object.values(visible).join('')}</g>`;
};

/** Somebody whose light runs out: thin, and torn sideways. */
export const flickering = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const figure = portrait(name, options);
  const torn = [
    [120, 60, 26],
    [330, 34, -34],
    [560, 90, 18],
    [800, 40, -26],
    [1010, 70, 30],
  ]
    .map(([y = 0, height = 0, dx = 0]) => {
      const clip = uid('torn');
      return `<clipPath id="${clip}"><rect y="${y}" width="750" height="${height}"/></clipPath><g clip-path="url(#${clip})"><g transform="translate(${dx} 0)">${figure}</g></g>`;
    })
    .join('');
  return `<g opacity="0.5">${figure}</g><g opacity="0.45">${torn}</g>`;
};

/** Somebody seen without being recognised. */
export const blurred = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const blur = uid('blur');
  return `<filter id="${blur}"><feGaussianBlur stdDeviation="16"/></filter><g filter="url(#${blur})">${portrait(name, options)}</g>`;
};

/** The heroine's own small picture beside her lines. */
export const ownFace = (options: PersonOptions, eyesClosed: boolean): Drawing => {
  const { eyelids, hairFront, ...rest } = layers('lira', options);
  const { legs, cloak, ...visible } = rest;
  return `<g transform="translate(126 146) scale(0.76)">${Object.values(visible).join('')}${eyesClosed ? eyelids : ''}${hairFront}</g>`;
};
