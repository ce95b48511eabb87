/** The hearing: one small box on a form, and a chair in which nobody sits any more. */
import { ember, flurry } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import { form } from '#art/kit/things/form';
import { steam } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];
const INK = '#3a3a5c';

const hearingForm = (answer: Drawing = ''): Drawing =>
  form(
    {
      title: '听证会',
      lines: [
        ['姓名', 'Varen'],
        ['来自', 'rIrizivud'],
        ['来的日期', '五月六日'],
        ['弄坏过', '窗帘，一条'],
        ['担保人', 'Halden'],
      ],
      asks: '他是您的什么？',
    },
    answer,
  );

const pencil = (wrist: readonly [number, number]): Drawing =>
  closeHand('quorin', { hold: 'pen', wrist: [...wrist], angle: -128, arm: 60, long: 230, light: 'room' });

/** What stands below the last line wants the page `up`, or the words lie on it. */
const onTheTable = (answer = '', up = 0): Drawing =>
  stack(tabletop(), at(40, 170 - up, hearingForm(answer), 1, -2), pencil([690, 860 - up]));

/** “玩家”: it fits. */
const player = words('玩家', 494, 564, 50, '#2a2a4c');
/** She takes a ruler, and draws a box that no form has. */
const dayPupil = stack(
  `<path d="M200 628H420V716H200z" fill="#ffffff" ${pen(5, '#2a2a4c')}/>`,
  words('走读', 310, 692, 64, '#2a2a4c'),
);
/** It runs over the edge of the box, to that of the paper. */
const awaited = words('我等的人', 519, 566, 48, '#2a2a4c');

const rules = [
  ['第十条', '星期天，三只碗。'],
  ['第十一条', '先看她眨不眨眼。'],
  ['第十二条', '打雷的时候，要在。'],
  ['第十三条', '“没事”，也要在。'],
  ['第十四条', '不许让她等。'],
  ['第十五条', '先告诉我。'],
] as const;

/** The sixteenth lies under the fold. */
const folded = (): Drawing =>
  stack(
    tabletop(),
    at(
      70,
      150,
      stack(
        `<path d="M0 0H620V690H0z" fill="#fffaf0" ${pen(6)}/>`,
        rules
          .map(([number, rule], i) =>
            stack(
              words(number, 116, 84 + i * 84, 34, '#8a7a9c'),
              words(rule, 404, 84 + i * 84, 38, INK),
              `<path d="M40 ${108 + i * 84}H580" ${pen(3, '#b8b0c8')}/>`,
            ),
          )
          .join(''),
        `<path d="M-4 566H624L612 706H8z" fill="#d8ccd8" ${pen(6)}/><path d="M-4 566H624L622 584H-2z" fill="#ffffff"/>`,
      ),
      1,
      -2,
    ),
    closeHand('halden', {
      wearing: 'officer',
      hold: 'flat',
      wrist: [690, 900],
      angle: -150,
      arm: 40,
      long: 250,
      light: 'room',
      shadow: 0.4,
    }),
  );

/** Everybody gets one here. Its foot is at 0, 0. */
export const tea = (): Drawing =>
  stack(
    '<ellipse cx="14" cy="8" rx="130" ry="26" fill="#2a1438" fill-opacity=".4"/>',
    surface(path('-92,-130! 92,-130! 70,0 0,12 -70,0'), dyed('#e8f0f4'), { depth: 22 }),
    '<ellipse cy="-130" rx="93" ry="26" fill="#ffffff" stroke="#6a6a90" stroke-width="5"/><ellipse cy="-127" rx="78" ry="18" fill="#c8843a"/>',
    at(0, -150, steam(120, 300, 0.9)),
  );

/** As they stand before every counter here; its foot is hidden by the table. */
const chair = (): Drawing => {
  const green = dyed('#6a9a90');
  return stack(
    surface(path('-190,-20! -140,-34! -126,460! -176,460!'), green, { depth: 16 }),
    surface(path('190,-20! 140,-34! 126,460! 176,460!'), green, { depth: 16 }),
    [0, 150, 290]
      .map((y, i) =>
        surface(
          path(
            `${-176 + i * 4},${y - 30} 0,${y - 62} ${176 - i * 4},${y - 30} ${172 - i * 4},${y + 42} 0,${y + 14} ${-172 + i * 4},${y + 42}`,
          ),
          green,
          { depth: 16 },
        ),
      )
      .join(''),
  );
};

/** His tea still steams. */
const nobody = (answer: Drawing): Drawing =>
  stack(
    behind('bureau', 8, { height: 900, time: 'day', at: [1500, 700], zoom: 1.4 }),
    glow(375, 400, 460, '#ffdf9e', 0.55),
    at(375, 300, chair()),
    surface(path('-20,740! 770,740! 770,1700! -20,1700!'), fabrics.wood, { depth: 12 }),
    at(66, 800, hearingForm(answer), 1, 1.5),
    at(375, 820, tea()),
    flurry({
      width: WIDTH,
      height: 700,
      bit: ember,
      colours: ['#ffd27a', '#ff9a4a', '#fff3c0'],
      count: 26,
      size: 15,
      seed: 9,
    }),
  );

const whole = (draw: () => Drawing) => picture(WIDTH, HEIGHT, draw);
const file = (name: string): string => `pack/chapter11/bg_5/vr/hearing/${name}.png`;

export const hearing: Catalogue = {
  [file('form')]: whole(() => onTheTable()),
  [file('player')]: whole(() => onTheTable(player)),
  [file('dayPupil')]: whole(() => onTheTable(dayPupil, 80)),
  [file('folded')]: whole(folded),
  [file('awaited')]: whole(() => onTheTable(awaited)),
  [file('gone')]: whole(() => nobody(player)),
  [file('goneAwaited')]: whole(() => nobody(awaited)),
};
