/** How a person stands in the dialogue box: from the head to the thighs, the rest below the picture's edge. */
import { sit, sitters } from '#art/kit/heads/sitters';
import { type Drawing, uid } from '#art/picture';
import { layers, type PersonName, type PersonOptions } from './person';

/** The slot of a portrait in the dialogue box. */
export const SLOT = { width: 750, height: 1350 };
/** Size against the drawing of the figure. */
export const SCALE = 1.2;
/** The place of the face's middle in the slot. */
export const FACE = { x: 375, y: 300 };

/** The units of the turning heads, whose origin lies between the brows of a face that looks at us. */
const asFigure = (drawing: Drawing): Drawing =>
  drawing && `<g transform="translate(0 -26) scale(0.75)">${drawing}</g>`;

/** The layers of a portrait from back to front. The eyelids, for a blink, are drawn when they are asked for. */
export const portraitLayers = (name: PersonName, options: PersonOptions = {}) => {
  const sitter = sitters[name];
  if (!sitter) {
    const { eyelids, ...visible } = layers(name, options);
    return { visible: { ...visible, raised: '' }, eyelids: () => eyelids };
  }
  const part = sit(sitter, options.clothes, options.expression);
  const visible = {
    hairBack: asFigure(part.behind),
    cloak: asFigure(part.collar),
    legs: '',
    body: asFigure(part.body),
    arms: '',
    shoulders: '',
    tail: '',
    face: asFigure(part.face),
    hairFront: asFigure(part.hair),
    raised: asFigure(part.raised),
  };
  return { visible, eyelids: () => asFigure(part.eyelids()) };
};

export const portrait = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const { visible } = portraitLayers(name, options);
  return `<g transform="translate(${FACE.x} ${FACE.y}) scale(${SCALE})">${Object.values(visible).join('')}</g>`;
};

/** Strips of a torn picture, by how far they have slipped: their top edges and heights. */
const tears = [
  [28, ['120 60', '560 90', '1010 70']],
  [-32, ['330 34', '800 40']],
] as const;

/** Somebody whose light runs out: thin, and torn sideways. One filter does it, so that he is drawn only once. */
export const flickering = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const torn = uid('torn');
  const { width, height } = SLOT;
  const thin = (opacity: number, to: string): Drawing =>
    `<feColorMatrix in="SourceGraphic" values="1 0 0 0 0 0 1 0 0 0 0 0 1 0 0 0 0 0 ${opacity} 0" result="${to}"/>`;
  const merged = (parts: readonly string[]): Drawing =>
    `<feMerge>${parts.map(part => `<feMergeNode in="${part}"/>`).join('')}</feMerge>`;
  const slipped = tears.map(([way, strips]) => {
    const holes = strips.map(strip => {
      const [y, tall] = strip.split(' ');
      return `<feFlood y="${y}" width="${width}" height="${tall}" result="${strip}"/>`;
    });
    return `${holes.join('')}${merged(strips).replace('>', ` result="holes${way}">`)}<feOffset in="ghost" dx="${way}"/><feComposite in2="holes${way}" operator="in" result="by${way}"/>`;
  });
  return [
    `<filter id="${torn}" filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}" color-interpolation-filters="sRGB">`,
    thin(0.5, 'whole'),
    thin(0.45, 'ghost'),
    ...slipped,
    merged(['whole', ...tears.map(([way]) => `by${way}`)]),
    `</filter><g filter="url(#${torn})">${portrait(name, options)}</g>`,
  ].join('');
};

/** Somebody seen without being recognised. */
export const blurred = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const blur = uid('blur');
  return `<filter id="${blur}"><feGaussianBlur stdDeviation="16"/></filter><g filter="url(#${blur})">${portrait(name, options)}</g>`;
};

/** The heroine's own small picture beside her lines. */
export const ownFace = (options: PersonOptions, eyesClosed: boolean): Drawing => {
  const { visible, eyelids } = portraitLayers('lira', options);
  const { hairFront, raised, ...behind } = visible;
  return `<g transform="translate(130 166) scale(0.72)">${Object.values(behind).join('')}${eyesClosed ? eyelids() : ''}${hairFront}</g>`;
};
