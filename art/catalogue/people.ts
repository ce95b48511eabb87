/** The portraits of the dialogue box. */
import { hers, roles } from '#art/kit/people/cast/roles';
import { blurred, flickering, OWN, ownFace, portrait, SLOT } from '#art/kit/people/portrait';
import { type Catalogue, picture } from '#art/picture';

const portraits = Object.entries(roles).map(([number, { name, ...options }]): [string, Catalogue[string]] => [
  `pack/combg/role${number}.png`,
  picture(SLOT.width, SLOT.height, () => portrait(name, options)),
]);

const her = Object.entries(hers).flatMap(([clothes, acting]): [string, Catalogue[string]][] => [
  // The box shows the first one for a moment only: she blinks.
  [`pack/combg/role7${clothes}.png`, picture(OWN.width, OWN.height, () => ownFace(acting, true))],
  [`pack/combg/role7_1${clothes}.png`, picture(OWN.width, OWN.height, () => ownFace(acting, false))],
]);

export const people: Catalogue = {
  ...Object.fromEntries(portraits),
  // The second figure of a scene in which he fades; narrower than a slot.
  'pack/combg/role17.png': picture(
    520,
    1363,
    () =>
      `<g transform="translate(-115 0)">${flickering('varen', { wearing: 'modern', mood: 'hurt', look: { yaw: 16 } })}</g>`,
  ),
  'pack/combg/roleMoHu.png': picture(SLOT.width, SLOT.height, () =>
    blurred('teoric', { wearing: 'private' }),
  ),
  ...Object.fromEntries(her),
};
