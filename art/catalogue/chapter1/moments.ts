/** What her evening is about, from close by: a screen without a plug, a town on a phone, a whiteboard, a lamp for food. */
import { flame } from '#art/kit/effects/lines';
import { dice, glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { distant, inside } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { chairBack, keyboard, monitor } from '#art/kit/things/desk';
import { bowl, steam } from '#art/kit/things/kitchen';
import type { Drawing } from '#art/picture';

/** The power is out, the plug lies on the desk, and the screen is on. */
const unplugged = (): Drawing =>
  stack(
    behind('bedroomInTheDark', 4, { time: 'night', rains: true, at: [760, 700], zoom: 1.5 }),
    dim(WIDTH, HEIGHT, 0.66, '#0e1030'),
    `<path d="M0 610H750V1624H0z" fill="#4a2f48"/><path d="M0 610H750v12H0z" fill="#8a94c8"/>`,
    glow(330, 410, 640, '#8fd0ff', 0.75),
    at(
      110,
      250,
      monitor(
        440,
        300,
        stack(
          flood(440, 300, '#eefaff', '#8fc8f0'),
          glow(220, 190, 190, '#ff9a4a', 0.95),
          at(220, 270, flame(190)),
        ),
      ),
    ),
    at(190, 236, steam(150, 190, 0.8)),
    at(450, 236, steam(190, 220, 0.8)),
    `<path d="M380 640Q700 600 690 690Q680 740 600 724" fill="none" ${pen(22)}/><path d="M380 640Q700 600 690 690Q680 740 600 724" fill="none" stroke="#e8ecff" stroke-width="11"/>`,
    at(
      560,
      712,
      `<path d="M-84 -14h44M-84 14h44" ${pen(17)}/><path d="M-84 -14h44M-84 14h44" stroke="#ffd27a" stroke-width="8"/><path d="M-46 -34H14Q44 -22 44 0Q44 22 14 34H-46z" fill="#e8ecff" ${pen()}/>`,
      1,
      14,
    ),
    at(340, 1230, keyboard(330, 290, 230, true)),
  );

/** Where the town shows, which slides past under her finger. */
const GLASS = 'M120 230H630Q654 230 654 254V1186Q654 1210 630 1210H120Q96 1210 96 1186V254Q96 230 120 230z';

/** Her phone, and round it the dark room. */
const phone = (): Drawing =>
  stack(
    `<path d="M-10 -10H770V1634H-10z${GLASS}" fill="#1c1434" fill-rule="evenodd"/>`,
    inside(
      'M0 1270H750V1624H0z',
      closeHand('lira', { hold: 'take', wrist: [400, 1390], angle: -92, long: 330, light: 'screen' }),
    ),
    `<path d="M112 176H638Q708 176 708 246V1214Q708 1284 638 1284H112Q42 1284 42 1214V246Q42 176 112 176z${GLASS}" fill="#3a2c5c" fill-rule="evenodd" ${pen()}/>`,
    '<rect x="315" y="196" width="120" height="16" rx="8" fill="#1c1434"/>',
  );

/** Forty-two lines have been wiped away, and his chair is empty. */
const whiteboard = (): Drawing => {
  const roll = dice(42);
  const lines = Array.from({ length: 42 }, (_, i) => {
    const [x, y] = [84 + (i % 3) * 200, 246 + Math.floor(i / 3) * 42];
    return `<path d="M${x} ${y}q40 ${(roll() * 16 - 8).toFixed(0)} ${(90 + roll() * 70).toFixed(0)} 0" stroke="${i % 5 ? '#4f7fd0' : '#e0525a'}"/>`;
  }).join('');
  return stack(
    flood(WIDTH, HEIGHT, '#2c3264', '#1a1c44'),
    glow(375, 500, 620, '#bfe0ff', 0.5),
    `<rect x="30" y="180" width="690" height="680" rx="12" fill="#ffffff" ${pen(10)}/><rect x="44" y="194" width="662" height="652" fill="#f2f6ff"/>`,
    distant(`<g fill="none" stroke-width="9" stroke-opacity=".28" stroke-linecap="round">${lines}</g>`, 4),
    '<g fill="none" stroke="#ffffff" stroke-width="74" stroke-opacity=".66" stroke-linecap="round"><path d="M90 330Q360 220 650 330M110 560Q380 400 640 540M120 770Q400 640 640 760"/></g>',
    at(350, 570, words('找到她。', 0, 0, 156, '#2a3050'), 1, -4),
    `<path d="M24 856H726v30H24z" fill="#8a94b8" ${pen()}/>`,
    at(375, 1280, chairBack('#4fa8d8'), 1.3),
  );
};

/** He has found out where food lives. */
const fridge = (): Drawing => {
  const shelf = (y: number): Drawing =>
    `<path d="M456 ${y}H750v14H456z" fill="#ffffff"/><path d="M456 ${y + 14}H750v6H456z" fill="#8fb8d0"/>`;
  return stack(
    behind('diningRoom', 5, { time: 'night', at: [1900, 760], zoom: 1.5 }),
    dim(WIDTH, HEIGHT, 0.4, '#1a1440'),
    `<path d="M420 60H760V1640H420z" fill="#9fc9c4" ${pen(8)}/><path d="M456 96H760V1640H456z" fill="#dff4ff" ${pen(5)}/>`,
    glow(545, 250, 420, '#fffbe0', 1),
    `<rect x="480" y="226" width="130" height="46" rx="22" fill="#ffd84a" ${pen(5)}/>`,
    [440, 640, 850].map(shelf).join(''),
    at(530, 440, bowl('#f0b544'), 4.6),
    at(680, 440, bowl('#e8563a'), 4.2),
    `<path d="M490 640v-110q0 -14 12 -20v-34h36v34q12 6 12 20v110z" fill="#fff6ea" ${pen()}/><path d="M490 560h60v44h-60z" fill="#e8563a"/>`,
    [600, 650, 700]
      .map(x => `<ellipse cx="${x}" cy="612" rx="24" ry="30" fill="#ffe0c0" ${pen(5)}/>`)
      .join(''),
    `<path d="M500 850q-24 -90 60 -110q90 10 70 110z" fill="#8fd07a" ${pen()}/><path d="M562 846V760M562 800l-34 -24M562 810l36 -26" fill="none" stroke="#e4f8d0" stroke-width="8"/>`,
    closeUp('varen', {
      wearing: 'game',
      look: { yaw: -56, pitch: -2, tilt: -3 },
      eyes: 'ahead',
      mood: { open: 1.12, brow: 0.7, smile: 0.3, lean: 0, frown: -0.3 },
      at: [236, 460],
      head: 390,
      light: { rim: '#ffffff', air: '#a8dcff', strength: 0.32 },
    }),
    glow(560, 420, 520, '#e8f8ff', 0.4),
  );
};

export const moments = {
  ...inFolder('pack/big_1_2', { unplugged: whole(unplugged), phone: whole(phone) }),
  ...inFolder('pack/bg_1_4', { whiteboard: whole(whiteboard), fridge: whole(fridge) }),
};
