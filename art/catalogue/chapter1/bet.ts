/** The opening strip goes on: he laughs, a dog is called, she logs in. */
import { burst, focusLines } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { handInSleeve } from '#art/kit/hands/grips';
import { holdingUp, milkTea } from '#art/kit/hands/holding';
import { glow } from '#art/kit/light';
import { moon, stars } from '#art/kit/outdoors/sky';
import { framed, medallion, strip } from '#art/kit/panel';
import { dogTrots } from '#art/kit/people/dog';
import { scenery } from '#art/kit/places/place';
import { atTheDesk, handsOnKeys } from '#art/kit/players';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { backlit, looming, near } from '#art/kit/stands';
import { bigTea, feetOnChair } from '#art/kit/things/closeups';
import { playersChair } from '#art/kit/things/computers';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const cafe = scenery('cafe', 'day');

/** The owner's counter, with what he was about to serve. */
const bar = (y: number): Drawing =>
  `<path d="M0 ${y}h700v200h-700z" fill="#a8664e"/><path d="M0 ${y - 6}h700v16h-700z" fill="#f0b888"/>${[90, 580].map((x, i) => at(x, y, `<path d="M-70 -56h140q-10 56 -70 56t-70 -56z" fill="${i ? '#fff4e0' : '#e8504a'}" stroke="#3a2340" stroke-width="6"/><ellipse cy="-56" rx="70" ry="15" fill="#f2c060" stroke="#3a2340" stroke-width="6"/><path d="M-24 -84q14 -20 0 -40M18 -84q14 -20 0 -40" fill="none" stroke="#ffffff" stroke-width="8" stroke-linecap="round" stroke-opacity=".7"/>`)).join('')}`;

/** The game's first page; whoever waits there has his back to the moon. What she types is written over it. */
const loginScreen = (): Drawing =>
  stack(
    flood(708, 520, '#2a2440', '#4a3a68'),
    `<rect x="34" y="70" width="640" height="400" rx="14" fill="#16122c"/>
   <svg x="50" y="86" width="608" height="368" viewBox="0 0 608 368">${flood(608, 368, '#1b2a66', '#a8507a')}${stars(608, 200, 18, 7, 2.6)}${at(170, 170, glow(0, 0, 240, '#ffb86a', 0.8) + moon(104))}<path d="M-20 330Q170 250 380 340V400H-20z" fill="#1c1540"/>${backlit('varen', { x: 170, y: 300, scale: 0.145, clothes: 'game', pose: 'hip' }, '#ffd9a0')}${words('《夜归》', 170, 66, 60, '#fff3d0')}${words('有人等你回去', 170, 350, 26, '#ffd9a0')}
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
  `<ellipse cx="170" cy="230" rx="118" ry="176" fill="#140c2c" fill-opacity=".35"/><path d="M170 40V-10" stroke="#1c1834" stroke-width="12"/><path d="M74 200q0 -160 96 -160t96 160v80q0 100 -96 100t-96 -100z" fill="#34305a" stroke="#3a2340" stroke-width="7"/>
   <path d="M84 186q4 -132 82 -136v136z" fill="${isPressed ? '#ff9a5a' : '#4b467c'}"/><path d="M256 186q-4 -132 -82 -136v136z" fill="#4b467c"/><rect x="159" y="84" width="22" height="60" rx="11" fill="#7fe0ff"/>
   ${at(178, isPressed ? 372 : 364, handInSleeve('mouse', '#f5b544'), 0.96, -4)}`;

export const bet: Catalogue = {
  // 206: he laughs; two more pictures shoot in below.
  'pack/bg_0/long5.png': strip(700, 2500, () => [
    framed(
      { y: 60, width: 700, height: 640, bottom: [0, 60] },
      stack(
        cafe(700, 700, [900, 800], 1.5),
        dim(700, 700, 0.15),
        near('gamer', { x: 590, y: 190, scale: 0.5, view: 'left', expression: 'cold', gaze: [-7, 4] }),
        at(300, 760, playersChair('#4fc6d2'), 4.6, -7),
        near('toothpickMan', {
          x: 290,
          y: 250,
          scale: 1.04,
          view: 'right',
          expression: 'laugh',
          tilt: 16,
          turn: -6,
        }),
        at(250, 480, feetOnChair(), 0.8),
      ),
      at(590, 90, soundWord('哈哈', 90, { fill: '#ffffff' })),
    ),
    framed(
      { y: 730, width: 700, height: 520, top: [0, 60] },
      stack(
        cafe(700, 520, [2200, 760], 2),
        dim(700, 520, 0.35),
        glow(640, 200, 420, '#ffb45a', 0.5),
        holdingUp(
          'lira',
          { at: [230, 150], head: 400, look: { yaw: -30 }, eyes: 'ahead', hand: [0.68, 0.7] },
          at(0, 0, milkTea(), 0.9, 14),
        ),
      ),
      at(590, 120, soundWord('滋——', 84, { fill: '#ffffff' })),
    ),
  ]),
  'pack/bg_0/bg_5.png': picture(630, 435, () =>
    framed(
      { width: 630, height: 435, top: [30, 0] },
      stack(
        cafe(630, 435, [2100, 760], 2),
        dim(630, 435, 0.2),
        near('student', { x: 130, y: 250, scale: 0.62, expression: 'surprised' }),
        near('fanGirl', { x: 490, y: 260, scale: 0.62, expression: 'laugh' }),
        near('jory', { x: 310, y: 280, scale: 0.75, expression: 'laugh', pose: 'wave' }),
      ),
    ),
  ),
  'pack/bg_0/bgNao_5.png': picture(725, 660, () =>
    framed(
      { width: 725, height: 660, bottom: [0, -40] },
      stack(
        flood(725, 660, '#e04a3f', '#ff9a4a', 30),
        focusLines(725, 660, [330, 360], '#ffe08a', 0.8),
        near('toothpickMan', { x: 320, y: 360, scale: 1.45, expression: 'angry' }),
      ),
    ),
  ),
  // 207: somebody calls the dog, and the whole cafe believes it.
  'pack/bg_0/long6.png': strip(750, 1420, () => [
    framed(
      { x: 25, y: 30, width: 700, height: 590 },
      stack(
        cafe(700, 590, [1353, 640], 2.1),
        dim(700, 590, 0.2),
        focusLines(700, 590, [340, 260], '#ffe2b0', 1.1),
        near('cafeOwner', {
          x: 340,
          y: 250,
          scale: 0.96,
          view: 'left',
          expression: 'laugh',
          pose: 'wave',
          tilt: -7,
        }),
        bar(480),
      ),
    ),
    framed(
      { x: 25, y: 660, width: 700, height: 420, bottom: [0, -20] },
      stack(
        cafe(700, 420, [1900, 1250], 2.2),
        dim(700, 420, 0.2),
        [70, 330, 590]
          .map((x, i) => at(x, 300, playersChair(['#ff6f8a', '#4fc6d2', '#a98bff'][i]), 3.3))
          .join(''),
        '<path d="M0 0h700v64h-700z" fill="#6a3f58"/><path d="M0 60h700v12h-700z" fill="#3a2340"/>',
      ),
    ),
    framed(
      { x: 25, y: 1072, width: 700, height: 348, top: [20, 0] },
      stack(
        cafe(700, 330, [700, 720], 2.4),
        dim(700, 330, 0.35),
        near('jory', { x: 610, y: 200, scale: 0.72, expression: 'sad' }),
        near('fanGirl', { x: 440, y: 215, scale: 0.72, expression: 'surprised', tilt: 5 }),
        near('gamer', { x: 110, y: 195, scale: 0.78, expression: 'surprised', tilt: -6 }),
        near('student', { x: 280, y: 215, scale: 0.78, expression: 'angry' }),
      ),
    ),
  ]),
  'pack/bg_0/role.png': picture(
    600,
    420,
    () => `<g transform="scale(-1 1)">${dogTrots(-310, 400, 1.16)}</g>`,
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
            `<circle r="70" fill="#ffd9a0"/>${near(name, { x: 0, y: 6, scale: 0.36, expression: i === 1 ? 'sad' : 'surprised' })}`,
          ),
        ),
      ),
    ]),
  ),
  // 208: she logs in under a name nobody will remember.
  'pack/bg_0/long7.png': strip(708, 1660, () => [
    framed(
      { width: 708, height: 600, bottom: [0, 40] },
      `${at(0, 40, handsOnKeys(), 1.04, -3)}${at(354, -40, glow(0, 0, 560, '#7fd8ff', 0.5))}`,
    ),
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
        cafe(700, 700, [1353, 700], 1.6),
        dim(700, 700, 0.45, '#1c1450'),
        near('jory', { x: 90, y: 190, scale: 0.56, expression: 'laugh', light: looming }),
        near('fanGirl', { x: 250, y: 130, scale: 0.5, expression: 'surprised', light: looming }),
        near('toothpickMan', {
          x: 590,
          y: 180,
          scale: 0.72,
          view: 'left',
          expression: 'cold',
          gaze: [-7, 5],
          light: looming,
        }),
        at(340, 360, atTheDesk('lira', { expression: 'smile', tilt: -5, gaze: [0, 3] }), 1.14),
        at(350, 760, glow(0, 0, 520, '#8fe0ff', 0.6)),
        focusLines(700, 700, [340, 350], '#ffe9b0', 1.25, 12),
      ),
    ),
    framed(
      { x: 25, y: 660, width: 700, height: 460, top: [70, 0] },
      stack(cafe(700, 460, [2000, 900], 2.4), dim(700, 460, 0.2), at(230, 70, bigTea(), 0.8, 0)),
      at(560, 330, soundWord('开始。', 82, { fill: '#ffd24a' })),
    ),
  ]),
};
