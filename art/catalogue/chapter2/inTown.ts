/** A morning in town: his own face on a wall, an old magazine, and the first thing that he has bought. */
import { ember, flurry } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { dark } from '#art/kit/people/silhouette';
import { at, fade, flood, pen, stack, words } from '#art/kit/shapes';
import { type Drawing, through } from '#art/picture';

/** It smiles at everybody. He has never done that. */
const likeness = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#8a7aa0', '#4a3c68'),
    '<path d="M0 190H750M0 830H750" stroke="#3a2a48" stroke-width="16"/>',
    through(
      440,
      640,
      stack(
        flood(440, 640, '#2a1236', '#c8382c'),
        glow(220, 240, 330, '#ffb45a', 0.9),
        flurry({ width: 440, height: 600, bit: ember, colours: ['#ffd27a', '#ff8a4a'], count: 34, size: 15 }),
        closeUp('varen', {
          at: [230, 250],
          head: 320,
          look: { yaw: 12 },
          mood: { smile: 1, open: 0.9, wry: 0.3, teeth: 1, gape: 0.35, wide: 1.1 },
          bottom: 660,
        }),
        fade(440, 420, 220, '#1a0a26'),
        words('全城都在', 220, 540, 54, '#ffffff'),
        words('等你回来', 220, 600, 54, '#ffe0a0'),
      ),
      fill =>
        `<path transform="translate(294 200)" d="M0 0H440V640H0z" fill="${fill}" ${pen(12, '#f4e0c0')}/>`,
    ),
    closeUp('varen', {
      wearing: 'game',
      at: [130, 440],
      head: 340,
      look: { yaw: -72, pitch: 2 },
      eyes: 'ahead',
      mood: { open: 0.6, frown: 0.7, brow: -0.1, smile: -0.5, lean: 0 },
      light: 'day',
    }),
  );

const question = ['他记得你的生日。', '他等你下课。', '他替你拿伞。', '他不说再见。'];

/** The test that every girl of her year has done. */
const magazine = (hasEnd: boolean): Drawing =>
  stack(
    behind('shoppingStreet', 7, { time: 'day', at: [1400, 800], zoom: 1.3 }),
    at(
      375,
      510,
      stack(
        `<path d="M-290 -316H290V420H-290z" fill="#c8486a" ${pen()}/><path d="M-274 -320H274V404H-274z" fill="#fff4e0" ${pen()}/><path d="M-274 -320H274V-196H-274z" fill="#ff8aa8"/>`,
        words(
          '他是你的什么人？',
          0,
          -238,
          62,
          '#ffffff',
          'stroke="#a8284c" stroke-width="10" paint-order="stroke"',
        ),
        question
          .map(
            (text, i) =>
              `<rect x="-236" y="${-160 + i * 78}" width="46" height="46" rx="8" fill="#ffffff" ${pen(5)}/><path d="M-228 ${-140 + i * 78}l16 18l34 -46" fill="none" stroke="#e8402c" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/>${words(text, text.length * 21 - 160, -122 + i * 78, 42, '#5a3a58')}`,
          )
          .join(''),
        hasEnd
          ? `<path d="M-240 160H240V262H-240z" fill="#ffe27a" ${pen(5)}/>${words('答案见下期！', 0, 230, 60, '#c8284c')}`
          : '<path d="M-240 160H240V262H-240z" fill="#ffd0dc"/>',
      ),
      1,
      -3,
    ),
    closeHand('varen', {
      wearing: 'game',
      hold: 'take',
      wrist: [30, 850],
      angle: -52,
      arm: 128,
      long: 190,
      light: 'day',
    }),
    closeHand('varen', {
      wearing: 'game',
      hold: 'take',
      wrist: [726, 830],
      angle: -128,
      arm: 52,
      long: 190,
      left: true,
      light: 'day',
    }),
  );

/** On a thread from his cuff. */
const tag = (): Drawing =>
  '<path d="M0 0Q14 40 4 74" fill="none" stroke="#fffaf0" stroke-width="5"/><path d="M-46 96L4 66L54 96V190H-46z" fill="#fffaf0" stroke="#5a3a48" stroke-width="6" stroke-linejoin="round"/><circle cx="4" cy="92" r="8" fill="#5a3a48"/><path d="M-26 126H34M-26 150H34M-26 172H10" stroke="#c8402c" stroke-width="9"/>';

/** There is a number on it. She is looking elsewhere. */
const noNumber = (): Drawing =>
  stack(
    behind('mall', 8, { time: 'day', at: [1600, 800], zoom: 1.4 }),
    glow(370, 380, 480, '#fff2c0', 0.9),
    closeUp('varen', {
      wearing: 'modern',
      at: [370, 415],
      head: 390,
      look: { yaw: 8, pitch: -2, tilt: 5 },
      mood: { open: 0.95, smile: 0.7, brow: 0.3, frown: -0.4, lean: 0.2, blush: 0.3 },
      reach: [undefined, { to: [660, 700], hold: 'rest', angle: -130 }],
      light: 'day',
    }),
    distant(at(692, 698, tag(), 0.75, 8), 4),
  );

/** The first one that he has put on himself. He smooths its sleeve before he gives it back. */
const givesBack = (): Drawing =>
  stack(
    behind('mall', 8, { time: 'day', at: [1600, 800], zoom: 1.4 }),
    closeUp('varen', {
      wearing: 'modern',
      at: [390, 370],
      head: 320,
      look: { yaw: 10, pitch: -30, tilt: 6 },
      eyes: 'ahead',
      mood: { open: 0.5, smile: 0, frown: -0.8, brow: 0.2, lean: 0 },
      reach: [
        { to: [290, 740], hold: 'rest', angle: 10 },
        { to: [330, 800], hold: 'hanging', angle: 176 },
      ],
      light: 'day',
    }),
    at(356, 820, tag(), 0.9, 6),
  );

const slip = (): Drawing =>
  stack(
    `<path d="M-170 -330l20 14l20 -14l20 14l20 -14l20 14l20 -14l20 14l20 -14l20 14l20 -14l20 14l20 -14l20 14l20 -14l20 14l20 -14l20 14V300H-170z" fill="#ffffff" ${pen()}/>`,
    words('时代商场', 0, -230, 60, '#3a3050'),
    '<path d="M-140 -196H140M-140 60H140" stroke="#8a86a8" stroke-width="5" stroke-dasharray="14 10"/>',
    words('外套 × 1', 0, -120, 46, '#3a3050'),
    words('920.00', 0, -44, 60, '#3a3050'),
    words('不含纽扣教学', 0, 30, 34, '#8a86a8'),
    `<path d="M-146 92H146V172H-146z" fill="#ffe27a"/>${words('5月7日 10:58', 0, 150, 46, '#c8382c')}`,
  );

/** What is written there: that he was here. */
const receipt = (): Drawing =>
  stack(
    behind('mall', 7, { time: 'day', at: [900, 800], zoom: 1.4 }),
    glow(375, 480, 430, '#fff6d0', 0.9),
    at(370, 530, slip(), 1, -4),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'take',
      wrist: [636, 836],
      angle: -140,
      arm: 46,
      long: 200,
      left: true,
      light: 'day',
    }),
  );

/** The hospital lies the other way. */
const otherWay = (): Drawing =>
  stack(
    behind('shoppingStreet', 3, { time: 'day', at: [1100, 812], zoom: 1.1 }),
    `<path d="M150 330V1640" ${pen(30)}/><path d="M150 330V1640" stroke="#8a94b8" stroke-width="18"/><path d="M20 340L80 280H370V400H80z" fill="#2f8a68" ${pen()}/>`,
    words('医院', 230, 366, 78, '#ffffff'),
    person('halden', { wearing: 'private', stance: 'away', at: [540, 1290], height: 1050, light: 'day' }),
  );

/** He has said whose home he means. The sun is high, and there are two shadows. */
const home = (): Drawing => {
  const walk = { seen: 'back', at: [0, 0] } as const;
  const two = [
    [person('varen', { ...walk, stance: 'away', wearing: 'modern', height: 530, light: 'day' }), 290],
    [person('lira', { ...walk, stance: 'away', height: 475, light: 'day' }), 440],
  ] as const;
  return stack(
    behind('homeStreet', 2, { time: 'day', at: [500, 1300], zoom: 1.65 }),
    two
      .map(
        ([who, x]) =>
          `<g transform="translate(${x} 726) skewX(-30) scale(1 -.3)" opacity=".4">${dark(who, '#3a2a5c')}</g>`,
      )
      .join(''),
    two.map(([who, x]) => at(x, 730, who)).join(''),
  );
};

export const inTown = inFolder('pack/chapter2/bg_2', {
  likeness: whole(likeness),
  magazine: whole(() => magazine(false)),
  nextIssue: piece([100, 640, 560, 170], () => magazine(true)),
  noNumber: whole(noNumber),
  givesBack: whole(givesBack),
  receipt: whole(receipt),
  otherWay: whole(otherWay),
  home: whole(home),
});
