/** At the bureau everything has a form: what he reported in May, what he signs for today, and what she may not say. */
import { inFolder, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, through } from '#art/picture';

/** Her cup stands on it, and there is nothing in it any more. */
const desk = (...on: Drawing[]): Drawing =>
  stack(
    tabletop(),
    distant('<ellipse cx="640" cy="1400" rx="170" ry="110" fill="#3a2438" fill-opacity=".4"/>', 10),
    `<ellipse cx="620" cy="1370" rx="150" ry="112" fill="#fffaf2" ${pen(8)}/><ellipse cx="620" cy="1362" rx="104" ry="78" fill="#f0e4d4" ${pen(6)}/><ellipse cx="620" cy="1368" rx="88" ry="62" fill="#e4d6c4"/>`,
    ...on,
  );

/** With the name of whoever is to blame for it. */
const form = (title: string, blame: string, name: string, ...inside: Drawing[]): Drawing =>
  stack(
    distant('<path d="M-270 -330H290V480H-270z" fill="#3a2438" fill-opacity=".45"/>', 9),
    `<path d="M-280 -350H280V460H-280z" fill="#f8f6ea" ${pen(6)}/>`,
    '<path d="M-280 -350H280V-322H-280z" fill="#5f8a7c"/>',
    words(title, 0, -236, 68, '#2f4a46'),
    ...inside,
    words(blame, -190, 128, 36, '#4a5a5c'),
    '<path d="M-130 140H220" stroke="#4a5a5c" stroke-width="4"/>',
    words(name, 40, 122, 74, '#27408a'),
  );

/** It is beautifully written, and not true. */
const report = (): Drawing =>
  desk(
    at(
      375,
      500,
      form(
        '五月报告',
        '经办人',
        'Halden',
        at(
          -230,
          -190,
          through(
            190,
            240,
            stack(
              flood(190, 240, '#dfeadc', '#9cc0b0'),
              closeUp('varen', { wearing: 'modern', at: [95, 108], head: 160 }),
            ),
            fill => `<rect width="190" height="240" fill="${fill}" ${pen(5)}/>`,
          ),
        ),
        words('已清除', 110, -110, 72, '#c8403a'),
        words('效果良好', 110, -30, 46, '#4a5a5c'),
      ),
      1.06,
      -4,
    ),
    closeHand('quorin', { hold: 'point', wrist: [640, 815], angle: 232, arm: 40, long: 250 }),
  );

/** The pen has just left the paper at `x`. */
const signs = (who: 'halden' | 'lira', x: number, title: string, name: string, ...lines: string[]): Drawing =>
  desk(
    at(
      360,
      470,
      form(title, '签名', name, ...lines.map((line, i) => words(line, 0, i * 72 - 130, 42, '#4a5a5c'))),
      1.06,
      4,
    ),
    closeHand(who, {
      wearing: who === 'halden' ? 'officer' : undefined,
      hold: 'pen',
      wrist: [x + 159, 804],
      angle: 261,
      arm: 62,
      long: 270,
    }),
  );

export const papers: Catalogue = inFolder('pack/chapter8/bg_1/papers', {
  report: whole(report),
  bail: whole(() => signs('halden', 525, '担保书', 'Halden', '白天外出，零点前归位', '逾期，扣担保人的')),
  silence: whole(() => signs('lira', 460, '保密书', 'Lira', '今天去过哪里', '见过谁', '对谁都不能说')),
});
