/** Episode 2: what a man in black has in his pocket, and what he has always known. */
import { glow } from '#art/kit/light';
import { behind, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeUp } from '#art/kit/people/person';
import { at, stack } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import { rice } from '#art/kit/things/table';
import type { Catalogue, Drawing } from '#art/picture';

/** For visitors in a hospital: thin, blue, with a rubber band. 300 wide. */
const overshoe = (): Drawing =>
  surface(path('-150,-20! -146,40 -120,120 -40,158 60,152 126,112 148,40 150,-20! 0,14'), dyed('#6ac0e8'), {
    depth: 16,
    more: '<path d="M-116 20Q-90 70 -104 120M-50 30Q-30 90 -50 150M20 30Q40 90 14 150M88 24Q104 70 84 130" fill="none" stroke="#d8f2ff" stroke-width="6" stroke-linecap="round"/>',
  }) +
  '<ellipse cy="-20" rx="150" ry="34" fill="#2f6a94" stroke="#1c3a58" stroke-width="5"/><ellipse cy="-20" rx="150" ry="34" fill="none" stroke="#d8f2ff" stroke-width="5" stroke-dasharray="14 9"/>';

/**
 * In the first picture the overshoe, the hands and the man share one set of numbers. The shoe is
 * 300 wide and placed at x 380, so it spans 230 to 530, and the hands clasp at 250 and 510, 20
 * inside each side. Their angles, -20 and 200, mirror each other; move the shoe and both hands
 * must follow. In the second picture the table comes after the man and hides him from about y 740,
 * and the strip from 734 to 752 covers the seam. The bowls stand 230 apart, the middle one lower
 * and larger, so it seems nearer.
 */
export const fromHisPocket: Catalogue = {
  'pack/chapter4/bg_2/overshoe.png': whole(() =>
    stack(
      behind('shoppingStreet', 6, { time: 'day', at: [1300, 980], zoom: 1.6 }),
      closeUp('halden', {
        wearing: 'officer',
        at: [380, 300],
        head: 280,
        look: { yaw: 6, pitch: 8, tilt: -3 },
        mood: { open: 0.85, frown: -0.8, brow: 0.4, smile: 0, lean: 0, blush: 0.3 },
        held: at(380, 730, overshoe(), 1),
        reach: [
          { to: [250, 740], hold: 'clasp', angle: -20 },
          { to: [510, 740], hold: 'clasp', angle: 200 },
        ],
        light: 'day',
      }),
    ),
  ),
  // He nodded at every word.
  'pack/chapter4/bg_2/everySunday.png': whole(() =>
    stack(
      behind('diningRoom', 7, { time: 'night', at: [1353, 700], zoom: 1.5 }),
      glow(380, 380, 460, '#ffe0a0', 0.7),
      closeUp('halden', {
        wearing: 'private',
        at: [380, 360],
        head: 340,
        look: { yaw: 10, pitch: -8, tilt: 4 },
        mood: { open: 0.7, smile: 0.7, frown: -0.6, brow: 0.3, lean: 0 },
        light: 'lamp',
      }),
      at(0, 740, tabletop()),
      '<path d="M0 734H750V752H0z" fill="#e0a06a"/>',
      at(150, 840, rice(94, '#8fc0e0')),
      at(380, 870, rice(100, '#f0b0a0')),
      at(610, 840, rice(94, '#f2f0fa')),
    ),
  ),
};
