/** The opening strip: a dog, a girl out of the rain, a man on two chairs, and a bet. */
import { dogAsleep, dogBarking } from '#art/kit/dog';
import { burst, focusLines } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { framed, scene } from '#art/kit/panel';
import { place } from '#art/kit/places/place';
import { type Catalogue, picture } from '#art/picture';
import { far, indoors, near, shadow } from './people';

const day = indoors('day');

export const opening: Catalogue = {
  'pack/bg_0/new_goubg1.png': picture(701, 419, () =>
    framed(
      { width: 701, height: 419 },
      `${place('cafe', { width: 701, height: 419, time: 'day', at: [1230, 930], zoom: 3.2 })}<rect width="701" height="419" fill="#2a1440" fill-opacity=".35"/>
        <g transform="translate(330 400) scale(.95)">${dogAsleep()}</g>`,
    ),
  ),
  'pack/bg_0/new_renbg.png': picture(
    430,
    420,
    () => `<g fill-opacity=".8">${shadow('lira', { x: 215, y: 1490, scale: 1, pose: 'hip' }, '#1c0f33')}</g>`,
  ),
  'pack/bg_0/new_zzz.png': picture(
    150,
    130,
    () =>
      `<g transform="translate(75 65)">${soundWord('zzz', 62, { fill: '#ffffff', rim: '#5f3d78', halo: '#c9a8e8', tilt: -14 })}</g>`,
  ),
  'pack/bg_0/new_goubg2.png': picture(702, 640, () =>
    framed(
      { width: 702, height: 640, top: [40, 0] },
      `<rect width="702" height="640" fill="#ffb85a"/>${focusLines(702, 640, [351, 330], '#ffe3a0', 0.7)}<g transform="translate(351 300)">${dogBarking()}</g>`,
    ),
  ),
  'pack/bg_0/new_hengbg.png': picture(
    360,
    250,
    () =>
      `<g transform="translate(180 125)">${burst(150, '#ffffff', '#3a2340', 15)}${soundWord('汪！', 104)}</g>`,
  ),
  'pack/bg_0/new_nvbg.png': picture(692, 967, () =>
    scene({ width: 692, height: 967, top: [0, 50] }, { where: 'cafeStreet', at: [420, 760], zoom: 1.7 }, ''),
  ),
  'pack/bg_0/new_nvRole.png': picture(709, 1148, () =>
    near('lira', { x: 370, y: 420, scale: 1.3, expression: 'cold', pose: 'hip', light: day }),
  ),
  'pack/bg_0/new_hengbg2.png': picture(
    230,
    190,
    () =>
      `<g transform="translate(115 95)">${soundWord('哼。', 96, { fill: '#ffffff', rim: '#c9485e', tilt: -10 })}</g>`,
  ),
  'pack/bg_0/long1.png': picture(700, 1136, () =>
    scene(
      { width: 700, height: 1136 },
      { where: 'cafe', at: [1353, 760], people: far('lira', { x: 350, y: 1490, scale: 0.8, view: 'back' }) },
    ),
  ),
};
