/** The opening strip goes on: he laughs, a dog is called, she logs in. */
import { burst, focusLines, streaks } from '#art/kit/effects/lines';
import { flowers } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { moon, stars } from '#art/kit/outdoors/sky';
import { framed, medallion, shot, strip } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import { dogTrots } from '#art/kit/people/dog';
import { fabrics } from '#art/kit/people/draw/fabrics';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, little } from '#art/kit/people/shots';
import { dark } from '#art/kit/people/silhouette';
import { at, flood, stack, words } from '#art/kit/shapes';
import { bubbleTea, seat } from '#art/kit/things/props';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { cafe } from './cafe';
import { atTheKeys } from './keys';

/** The game's first page; whoever waits there has his back to the moon. What she types is written over it. */
const loginScreen = (): Drawing =>
  stack(
    flood(708, 520, '#2a2440', '#4a3a68'),
    `<rect x="34" y="70" width="640" height="400" rx="14" fill="#16122c"/>
   <svg x="50" y="86" width="608" height="368" viewBox="0 0 608 368">${flood(608, 368, '#1b2a66', '#a8507a')}${stars(608, 200, 18, 7, 2.6)}${at(170, 170, glow(0, 0, 240, '#ffb86a', 0.8) + moon(104))}<path d="M-20 330Q170 250 380 340T640 330V400H-20z" fill="#1c1540"/>${dark(person('varen', { wearing: 'game', seen: 'back', at: [170, 302], height: 208 }), '#120c34')}${words('《夜归》', 170, 66, 60, '#fff3d0')}${words('有人等你回去', 170, 350, 26, '#ffd9a0')}
     <rect x="346" y="116" width="262" height="220" fill="#100c2c" fill-opacity=".5"/></svg>
   <g font-size="20" text-anchor="start">${words('账号', 420, 268, 20, '#cfd8ff')}${words('密码', 420, 324, 20, '#cfd8ff')}</g><rect x="446" y="246" width="204" height="34" rx="6" fill="#0d0a22" stroke="#7fa8ff" stroke-width="3"/><rect x="446" y="302" width="204" height="34" rx="6" fill="#0d0a22" stroke="#7fa8ff" stroke-width="3"/>
   <rect x="446" y="356" width="204" height="46" rx="23" fill="#ff9a4a"/>`,
    words('进入', 548, 388, 26, '#3a1a30'),
    glow(354, 520, 420, '#8fb8ff', 0.35),
  );

/** The cafe's own pad, and a tea that must not get cold. */
const mousePad = (): Drawing =>
  stack(
    flood(708, 480, '#d8976a', '#a8645a'),
    `<path d="M0 130q360 26 708 -8M0 330q380 -20 708 16" fill="none" stroke="#b8735a" stroke-width="6"/>
   <path d="M150 34h452q18 0 20 18l48 428H96l36 -428q2 -18 18 -18z" fill="#3a3268" stroke="#2a1836" stroke-width="7"/><path d="M160 50h436l46 430H118z" fill="none" stroke="#ff7f9f" stroke-width="6" stroke-dasharray="18 12"/>`,
    [
      [200, 130, -16],
      [590, 120, 20],
      [170, 330, 8],
      [600, 330, -12],
    ]
      .map(([x = 0, y = 0, turn = 0]) =>
        at(
          x,
          y,
          '<ellipse cy="8" rx="18" ry="14"/><circle cx="-20" cy="-10" r="7"/><circle cx="-7" cy="-20" r="7"/><circle cx="8" cy="-20" r="7"/><circle cx="21" cy="-10" r="7"/>',
          1,
          turn,
        ),
      )
      .map(paw => `<g fill="#6a5fa8">${paw}</g>`)
      .join(''),
    at(
      52,
      190,
      '<circle cx="10" cy="14" r="84" fill="#4a2440" fill-opacity=".3"/><circle r="82" fill="#ffffff" stroke="#2a1836" stroke-width="7"/><circle r="60" fill="none" stroke="#e0d4e4" stroke-width="7"/><path d="M10 -6L96 -96" stroke="#2a1836" stroke-width="32" stroke-linecap="round"/><path d="M10 -6L96 -96" stroke="#ff8f9c" stroke-width="20" stroke-linecap="round"/>',
    ),
  );

/** Her mouse from above; the left button lights up when it is pressed. */
const clicking = (isPressed: boolean): Drawing =>
  stack(
    `<ellipse cx="170" cy="230" rx="118" ry="176" fill="#140c2c" fill-opacity=".35"/><path d="M170 40V-10" stroke="#1c1834" stroke-width="12"/><path d="M74 200q0 -160 96 -160t96 160v80q0 100 -96 100t-96 -100z" fill="#34305a" stroke="#3a2340" stroke-width="7"/>
   <path d="M84 186q4 -132 82 -136v136z" fill="${isPressed ? '#ff9a5a' : '#4b467c'}"/><path d="M256 186q-4 -132 -82 -136v136z" fill="#4b467c"/><rect x="159" y="84" width="22" height="60" rx="11" fill="#7fe0ff"/>`,
    closeHand('lira', { hold: 'mouse', wrist: [186, isPressed ? 408 : 400], angle: -94, long: 300 }),
  );

/** The hand lies behind the cup, its fingers before it. */
const cupped = { hold: 'cup', wrist: [404, 462], angle: 190, long: 170, arm: 52 } as const;

const light = 'lamp';

export const bet: Catalogue = {
  // 206: he laughs; two more pictures shoot in below.
  'pack/bg_0/long5.png': strip(700, 2500, () => [
    shot(
      60,
      640,
      stack(
        flood(700, 700, '#ffcf4a', '#ff8a4a'),
        focusLines(700, 700, [360, 330], '#fff6cc', 0.8),
        seat(430, 690, 1.5),
        little('toothpickMan', {
          stance: 'hip',
          seen: 'front',
          mood: { open: 0, gape: 1, smile: 1, wide: 1.3, teeth: 1, lean: 0 },
          at: [430, 690],
          height: 500,
          big: 3,
          light,
        }),
      ),
      { bottom: [0, 60], over: at(150, 500, soundWord('哈哈', 130, { fill: '#ffe04a', tilt: 14 })) },
    ),
    shot(
      730,
      520,
      stack(
        flood(700, 520, '#cfeee8', '#f4f8e4'),
        closeUp('lira', {
          look: { yaw: 20, pitch: -4 },
          mood: { open: 0.4, smile: 0, lean: 0, wide: 0.5, brow: 0.5, blush: 0.5 },
          at: [320, 172],
          head: 340,
        }),
        closeHand('lira', cupped),
        bubbleTea(290, 274, 0.8, 8),
        closeHand('lira', { ...cupped, part: 'fingers' }),
      ),
      { top: [0, 60], over: at(580, 170, soundWord('滋——', 96, { fill: '#ffffff', rim: '#3a8a8c' })) },
    ),
  ]),
  'pack/bg_0/bg_5.png': picture(630, 435, () =>
    framed(
      { width: 630, height: 435, top: [30, 0] },
      stack(
        flood(630, 435, '#ffa04a', '#5a2a48'),
        audience(
          630,
          [
            [160, 0.76, 5],
            [306, 0.92, 4],
          ],
          'wow',
        ),
      ),
    ),
  ),
  'pack/bg_0/bgNao_5.png': picture(725, 660, () =>
    framed(
      { width: 725, height: 660, bottom: [0, -40] },
      stack(
        flood(725, 660, '#c8242c', '#ff8a3a', 30),
        focusLines(725, 660, [330, 400], '#ffd85a', 0.9),
        closeUp('toothpickMan', {
          look: { yaw: 12, pitch: 6, tilt: 6 },
          mood: 'angry',
          at: [300, 420],
          head: 400,
          light,
        }),
      ),
    ),
  ),
  // 207: somebody calls the dog, and the whole cafe believes it.
  'pack/bg_0/long6.png': strip(750, 1420, () => [
    framed(
      { x: 25, y: 30, width: 700, height: 590 },
      stack(
        cafe(700, 590, [1353, 640], 1.8),
        closeUp('cafeOwner', {
          look: { yaw: 34, pitch: 8 },
          mood: { open: 0.2, gape: 1, wide: 1.1, teeth: 1, smile: 0.6, lean: 0 },
          eyes: 'ahead',
          at: [390, 290],
          head: 390,
          light,
        }),
        closeHand('cafeOwner', {
          hold: 'cover',
          wrist: [530, 560],
          angle: -118,
          long: 170,
          cloth: fabrics.blue,
          light,
        }),
      ),
    ),
    framed(
      { x: 25, y: 660, width: 700, height: 420, bottom: [0, -20] },
      stack(
        flood(700, 420, '#ffe9a8', '#ffc470'),
        flowers(
          [
            [90, 80, 50],
            [620, 90, 60],
            [650, 300, 40],
          ],
          '#ffffff',
        ),
        '<path d="M0 360H700V420H0z" fill="#d8884a"/>',
      ),
    ),
    framed(
      { x: 25, y: 1072, width: 700, height: 348, top: [20, 0] },
      stack(
        flood(700, 348, '#1a1a4a', '#2c2c66'),
        streaks(700, 348, '#8aa0ff', 90, 40),
        audience(
          700,
          [
            [80, 0.7, 6],
            [240, 0.86, 5],
          ],
          'stone',
        ),
      ),
    ),
  ]),
  'pack/bg_0/role.png': picture(
    600,
    420,
    () => `<g transform="scale(-1 1)">${dogTrots(-272, 400, 1.04)}</g>`,
  ),
  'pack/bg_0/point.png': picture(
    40,
    40,
    () => '<circle cx="20" cy="20" r="14" fill="#ffffff" stroke="#3a2340" stroke-width="6"/>',
  ),
  'pack/bg_0/pop13.png': picture(250, 260, () => at(125, 130, burst(132, '#ffffff', '#3a2340', 17, 9))),
  ...Object.fromEntries(
    (['gamer', 'fanGirl', 'student'] as const).map((name, i) => [
      `pack/bg_0/touxu${i + 1}.png`,
      picture(144, 140, () =>
        at(
          72,
          70,
          medallion(
            70,
            stack(
              '<circle r="70" fill="#ffd9a0"/>',
              closeUp(name, { mood: i === 1 ? 'hurt' : 'surprised', at: [0, 6], head: 122, bottom: 80 }),
            ),
          ),
        ),
      ),
    ]),
  ),
  // 208: she logs in under a name nobody will remember.
  'pack/bg_0/long7.png': strip(708, 1660, () => [
    framed({ width: 708, height: 600, bottom: [0, 40] }, atTheKeys()),
    framed({ y: 630, width: 708, height: 520, top: [0, 40] }, loginScreen()),
    framed({ y: 1180, width: 708, height: 480 }, mousePad()),
  ]),
  'pack/bg_0/mouseup.png': picture(340, 420, () => clicking(false)),
  'pack/bg_0/mousedown.png': picture(340, 420, () => clicking(true)),
  'pack/bg_0/da.png': picture(150, 130, () => at(75, 65, soundWord('哒', 86, { fill: '#ffffff' }))),
  // 209: ready.
  'pack/bg_0/naicha2.png': strip(750, 1120, () => [
    framed(
      { x: 25, width: 700, height: 700, bottom: [0, -70] },
      stack(
        flood(700, 700, '#141040', '#3a2a7a'),
        `<g opacity=".55">${audience(
          700,
          [
            [130, 0.7, 6],
            [300, 0.9, 5],
            [520, 1.2, 3],
          ],
          'wow',
        )}</g>`,
        focusLines(700, 700, [350, 340], '#9ff4f0', 1.15, 12),
        closeUp('lira', {
          look: { yaw: 0, pitch: -12 },
          mood: { smile: 1, lean: 0.9, open: 0.9, frown: 0.5, brow: -0.1 },
          at: [350, 330],
          head: 410,
          bottom: 800,
          light: 'screen',
        }),
        glow(350, 760, 520, '#a8fff4', 0.8),
      ),
    ),
    framed(
      { x: 25, y: 660, width: 700, height: 460, top: [70, 0] },
      stack(
        cafe(700, 460, [2000, 900], 2),
        glow(270, 260, 260, '#7af0ec', 0.5),
        '<path d="M0 386H700V460H0z" fill="#a85a40"/><path d="M0 380H700V394H0z" fill="#f0b070"/><ellipse cx="262" cy="414" rx="96" ry="14" fill="#5a2438" fill-opacity=".6"/>',
        bubbleTea(242, 92, 1.05, -3),
      ),
      at(520, 300, soundWord('开始。', 112, { fill: '#ffe04a', tilt: -6 })),
    ),
  ]),
};
