/** Telephones that somebody looks at: two words at midnight, and a call that nobody takes. */
import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/** Its screen is 360 wide and 760 high, from 0, 0. A thumb lies before it. */
export const inHand = (who: 'lira' | 'teoric', title: string, colour: string, screen: Drawing): Drawing => {
  const hand: Parameters<typeof closeHand>[1] = {
    hold: 'pinch',
    long: 260,
    light: 'screen',
    // his right one hurts
    ...(who === 'teoric'
      ? { wearing: 'club', left: true, wrist: [96, 880], angle: -54, arm: 124 }
      : { wrist: [684, 880], angle: -126, arm: 56 }),
  };
  return stack(
    closeHand(who, hand),
    `<path d="M190 150Q190 120 220 120H560Q590 120 590 150V930Q590 960 560 960H220Q190 960 190 930z" fill="#1c1834" ${pen(7)}/><path d="M210 160H570V920H210z" fill="#e8ecf8"/><path d="M210 160H570V226H210z" fill="${colour}"/>`,
    words(title, 390, 208, 40, '#ffffff'),
    at(210, 160, screen),
    closeHand(who, { ...hand, part: 'thumb' }),
  );
};

const bubble = (x: number, y: number, wide: number, fill: string, text: string): Drawing =>
  at(
    x,
    y,
    `<path d="M0 0H${wide}V84H0z" fill="${fill}" ${pen(4, '#8a90b8')}/>${words(text, wide / 2, 56, 44, '#2a2c50')}`,
  );

const dark = (): Drawing =>
  stack(flood(750, 1624, '#343a78', '#1c1c4a'), glow(390, 520, 560, '#9fb8ff', 0.5));

/** He asks; thirteen characters become one; and he is awake, too. */
const goodNight = (...answers: Drawing[]): Drawing =>
  stack(
    dark(),
    inHand('lira', 'Teoric', '#3a7ad8', stack(bubble(16, 110, 318, '#ffffff', '六点。训练室。'), ...answers)),
  );
const good = bubble(230, 240, 110, '#ffe08a', '好。');
const sleep = bubble(20, 370, 110, '#ffffff', '睡。');

/** The latest comes first. */
const missed = (): Drawing =>
  stack(
    dark(),
    inHand(
      'lira',
      '17个未接来电',
      '#c8403a',
      ['11:59', '11:47', '11:36', '11:25', '11:14', '11:02', '10:51', '10:40']
        .map((time, i) =>
          at(
            0,
            66 + i * 86,
            `<path d="M0 0H360V86H0z" fill="${i ? '#f6f8fe' : '#ffe0d4'}"/><path d="M16 86H344" stroke="#b8c0dc" stroke-width="3"/>${words('Teoric', 86, 56, 40, '#c8403a')}${words(time, 276, 56, 40, '#2a2c50')}`,
          ),
        )
        .join(''),
    ),
  );

/** He uses his left hand, and hangs up only to begin again. */
const calls = (): Drawing =>
  stack(
    flood(750, 1624, '#4a5a94', '#2c3668'),
    glow(390, 480, 560, '#9fe0ff', 0.5),
    inHand(
      'teoric',
      '正在呼叫',
      '#3a4a8c',
      stack(
        '<path d="M0 66H360V760H0z" fill="#24305c"/>',
        [150, 118]
          .map(
            (r, i) => `<circle cx="180" cy="270" r="${r}" fill="#8fd0ff" fill-opacity="${0.14 + i * 0.14}"/>`,
          )
          .join(''),
        '<circle cx="180" cy="270" r="88" fill="#ffc83a"/>',
        words('R', 180, 304, 96, '#ffffff'),
        words('Lira', 180, 490, 70, '#ffffff'),
        '<circle cx="180" cy="620" r="48" fill="#e0503a"/><path d="M146 632q34 -34 68 0l-12 14l-16 -10v-8q-6 -3 -12 0v8l-16 10z" fill="#ffffff"/>',
      ),
    ),
  );

export const telephones = inFolder('pack/chapter8/bg_1/inHand', {
  asks: whole(() => goodNight()),
  good: piece([420, 380, 170, 120], () => goodNight(good)),
  sleep: piece([210, 380, 380, 250], () => goodNight(good, sleep)),
  missed: whole(missed),
  calls: whole(calls),
});
