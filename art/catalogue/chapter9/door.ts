import { person } from '#art/kit/people/person';
/** What she remembers: she was six, his door was shut, and then it wasn't. */

import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { inLight } from '#art/kit/places/inLight';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { parcel } from '#art/kit/things/decoration';
import type { Catalogue, Drawing } from '#art/picture';

const TALL = 430;
/** Everything stands so high that no words cover it. */
const RISEN = -130;

const stairwell = (isOpen: boolean): Drawing =>
  stack(
    flood(750, 1010, '#f4dcb8', '#e0b890'),
    '<path d="M0 640H750V1010H0z" fill="#8fb8a0"/><path d="M0 632H750v14H0z" fill="#6a9a84"/>',
    isOpen
      ? stack(
          `<path d="M250 250H590V1010H250z" fill="#ffefb8" ${pen(9)}/>`,
          glow(420, 620, 460, '#fff6d0', 0.95),
          `<path d="M250 250L140 300V1070L250 1010z" fill="#b8704a" ${pen(9)}/><circle cx="162" cy="690" r="13" fill="#ffe08a" ${pen(5)}/>`,
        )
      : stack(
          `<path d="M250 250H590V1010H250z" fill="#c8804f" ${pen(9)}/><path d="M290 300H550V560H290z M290 620H550V950H290z" fill="#b8704a" ${pen(6)}/><circle cx="556" cy="660" r="16" fill="#ffe08a" ${pen(5)}/><circle cx="420" cy="430" r="11" fill="#5a3444"/>`,
          // A new year's wish that nobody has taken down.
          at(420, 360, `<path d="M0 -58L58 0L0 58L-58 0z" fill="#e4503a" ${pen(5)}/>`),
          words('福', 420, 382, 62, '#ffe08a'),
        ),
    `<path d="M0 1010H750V1760H0z" fill="#c89a78"/><path d="M0 1010H750v14H0z" fill="#fff0d8"/>`,
    isOpen ? `<path d="M250 1024H590L700 1760H150z" fill="#fff3c0" fill-opacity=".55"/>` : '',
    at(670, 1040, parcel('#d8a870'), 3.4),
    at(690, 900, parcel('#c8986a'), 2.6),
  );

export const door: Catalogue = {
  'pack/chapter9/bg_1/screen2.png': inLight([375, 420], () =>
    at(
      0,
      RISEN,
      stack(stairwell(false), person('littleLira', { stance: 'away', at: [330, 1110], height: TALL })),
    ),
  ),
  'pack/chapter9/bg_1/screen3.png': inLight([430, 560], () =>
    at(
      0,
      RISEN,
      stack(
        stairwell(true),
        person('littleHalden', {
          stance: 'standing',
          facing: 'left',
          mood: { open: 1.1, brow: 0.3, smile: 0.4 },
          look: { yaw: 20, pitch: -10 },
          at: [450, 1030],
          height: TALL,
          light: 'lamp',
        }),
        person('littleLira', {
          stance: 'away',
          at: [270, 1130],
          height: TALL,
          light: 'lamp',
        }),
        sparkle(750, 1000, 16, ['#fff3c0', '#ffffff'], 6, 4),
      ),
    ),
  ),
};
