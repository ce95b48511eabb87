/** A cafe with a table by the window: from the street, and from the chair. */

import { glow } from '#art/kit/light';
import { behind, whole } from '#art/kit/moment';
import { halves } from '#art/kit/panorama';
import { place, scenery } from '#art/kit/places/place';
import { HIGH, WIDE } from '#art/kit/places/planes';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { neon, pendant, plant } from '#art/kit/things/decoration';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { twoCups } from './letters';

/** The blackboard that she knows by heart. One character is wrong. */
const blackboard = (): Drawing =>
  `<path d="M-100 -300H100L124 0H-124z" fill="#8a5a3c" ${pen(7)}/><path d="M-80 -280H80L98 -40H-98z" fill="#2a3a3a"/>${words('今日特价', 0, -222, 40, '#ffffff')}${words('热可可', 0, -160, 46, '#ffd98a')}${words('咖非买一送二', 0, -100, 30, '#ffffff')}`;

/** Its front is 860 wide; behind the glass a table waits. Stands on its lower edge. */
const front = (): Drawing =>
  stack(
    `<path d="M0 -980H860V0H0z" fill="#3f6a62" ${pen(7)}/><path d="M0 -980H860v130H0z" fill="#2c4f4a"/>`,
    at(430, -912, neon('慢半拍咖啡', 74, '#ffd98a')),
    `<path d="M50 -800H590V-130H50z" fill="#ffd9a0" ${pen(10, '#2c4f4a')}/>`,
    glow(320, -520, 380, '#fff3d0', 0.9),
    [150, 330, 510]
      .map(
        x =>
          `<path d="M${x} -800v110" ${pen(5)}/><path d="M${x - 34} -660q34 -60 68 0z" fill="#e8703a" ${pen(5)}/>`,
      )
      .join(''),
    '<path d="M70 -300H570v26H70z" fill="#8a5a3c"/><path d="M300 -274h40v140h-40z" fill="#6a4030"/>',
    at(210, -430, twoCups(), 0.25),
    `<path d="M640 -790H810V0H640z" fill="#8a4a34" ${pen(8)}/><path d="M668 -760H782V-300H668z" fill="#ffe0a8" ${pen(6)}/><circle cx="790" cy="-380" r="12" fill="#ffd98a"/>`,
    '<path d="M-30 -850H890L850 -740H10z" fill="#f3e2c8"/>',
    Array.from(
      { length: 6 },
      (_, i) => `<path d="M${i * 148 - 16} -850h74l6 110h-74z" fill="#c8584a"/>`,
    ).join(''),
    at(-70, 10, blackboard()),
  );

const inside = (): Drawing => {
  const street = scenery('shoppingStreet', 'day');
  return stack(
    flood(1100, HIGH, '#f3d8b4', '#d89a74', 80),
    '<path d="M0 1180H1100V1624H0z" fill="#7a4a3a"/><path d="M0 1180H1100v16H0z" fill="#a86a4c"/>',
    `<svg x="330" y="190" width="720" height="760" viewBox="0 0 720 760">${street(720, 760, [1500, 760], 1.3)}</svg>`,
    '<path d="M320 180H1060V960H320z M340 200V940H1040V200z" fill="#5a382c" fill-rule="evenodd"/><path d="M680 200h20V940h-20z M300 950H1080v34H300z" fill="#5a382c"/>',
    glow(700, 560, 620, '#fff3d0', 0.55),
    at(120, 0, pendant(300, '#c8584a')),
    at(900, 0, pendant(210, '#c8584a')),
    at(180, 1190, plant(330, '#c8744a', '#5a9a6a', 6)),
    `<path d="M170 1130H1030L1100 1240H100z" fill="#b8744c" ${pen(8)}/><path d="M100 1240H1100v40H100z" fill="#8a4f38"/><path d="M520 1280h120v344h-120z" fill="#5a382c"/>`,
    at(520, 990, twoCups(), 0.42),
  );
};

export const cafe: Catalogue = {
  'pack/chapter4/bg_2/blackboard.png': whole(() =>
    stack(behind('shoppingStreet', 7, { time: 'day', at: [1500, 812] }), at(375, 1010, blackboard(), 2.9)),
  ),
  ...halves(
    'pack/chapter4/bg_2/screen12',
    () =>
      place('shoppingStreet', { width: WIDE, height: HIGH, time: 'day', people: at(1076, 1130, front()) }),
    'png',
  ),
  'pack/chapter4/bg_2/screen1.png': picture(1100, HIGH, inside),
};
