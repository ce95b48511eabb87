/** What goes from hand to hand between two houses: a basin, a cup, a photograph, a coat, and a form. */
import { colours } from '#art/kit/colours';
import { sparks } from '#art/kit/effects/lines';
import { write } from '#art/kit/interface/parts';
import { glow } from '#art/kit/light';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { type Knot, type Path, path } from '#art/kit/people/draw/geometry';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { avatar } from '#art/kit/phone/chat';
import { phone } from '#art/kit/phone/phone';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, through } from '#art/picture';

const hd = (name: string): string => `pack/chapter11/bg_5/hd/${name}.png`;
const GREEN = '#2f6f5c';
const RED = '#e4503a';
const PAPER = '#fffaf0';

/** The sign for two who marry. */
const happiness = (size: number, colour: string): Drawing =>
  [-0.25, 0.25]
    .map(
      side =>
        `<g transform="translate(${side * size * 0.98} 0) scale(.52 1)">${words('喜', 0, size * 0.36, size, colour)}</g>`,
    )
    .join('');

/** Enamel, as it was given to people who marry: there was no other pattern. 320 wide, its foot at 0, 0. */
export const basin = (): Drawing =>
  stack(
    `<path d="M-160 -112Q-150 -20 -108 0H108Q150 -20 160 -112z" fill="${PAPER}" ${pen(7)}/>`,
    '<path d="M78 -108H152Q144 -24 106 -4H60Q84 -50 78 -108z" fill="#e4dceb"/>',
    `<ellipse cy="-112" rx="164" ry="27" fill="${RED}" ${pen(7)}/><ellipse cy="-110" rx="142" ry="18" fill="#f2ecf4"/>`,
    at(0, -42, happiness(72, RED)),
    '<path d="M-124 -86q4 28 18 50" stroke="#ffffff" stroke-width="9" stroke-linecap="round" fill="none"/>',
  );

const china = dyed('#f6f2ee');

/** His cup, 420 high, its middle at 0, 0. */
const cup = (side: Drawing): Drawing =>
  stack(
    '<ellipse cx="10" cy="196" rx="210" ry="26" fill="#1a1030" fill-opacity=".4"/>',
    surface(path('-150,-170! 150,-170! 142,40 130,176 60,200 0,204 -60,200 -130,176 -142,40'), china, {
      depth: 36,
    }),
    // it has been standing here since yesterday, and is empty
    '<ellipse cy="-170" rx="150" ry="27" fill="#fffdf8" stroke="#5a4a64" stroke-width="3.5"/><ellipse cy="-165" rx="130" ry="19" fill="#c4b6c0"/><path d="M-126 -160Q0 -184 126 -160Q60 -146 0 -146T-126 -160z" fill="#e6dcde"/>',
    '<path d="M-116 -110L-106 100" stroke="#ffffff" stroke-width="14" stroke-linecap="round" stroke-opacity=".9"/>',
    side,
  );

/** It points at whoever looks, so that nobody sees the other side. */
const handle = (): Drawing =>
  stack(
    '<path d="M14 -84Q70 -70 66 10T20 128Q46 60 40 0T14 -84z" fill="#3a2340" fill-opacity=".2"/>',
    surface(
      path('-26,-112 0,-124 26,-112 30,-84 24,10 30,104 26,130 0,140 -26,130 -30,104 -24,10 -30,-84'),
      china,
      {
        depth: 11,
      },
    ),
  );

const message = (): Drawing =>
  stack(
    words('还杯子', 0, -34, 74, GREEN),
    words('请本人来。', 4, 52, 56, GREEN),
    `<path d="M-104 84Q0 100 112 78" fill="none" ${pen(6, GREEN)}/>`,
  );

/** As it was left, and as it stays. */
export const cupFromBehind = (): Drawing => cup(handle());

const onTheTable = (side: Drawing): Drawing =>
  stack(glow(375, 230, 330, '#fff3d0', 0.55), at(375, 236, cup(side)));

/** A photograph that has been in a drawer for a long time. */
const photograph = (): Drawing =>
  at(
    375,
    250,
    stack(
      `<path d="M-190 -220H190V236H-190z" fill="#3a2340" fill-opacity=".35" transform="translate(14 16)"/>`,
      `<path d="M-190 -220H190V236H-190z" fill="#fff3da" ${pen(6)}/>`,
      `<g transform="translate(-164 -194)">${through(
        328,
        340,
        stack(
          flood(328, 340, '#a8d0c8', '#f0d8a0'),
          '<path d="M0 250Q90 210 170 240T328 220V340H0z" fill="#8fb87a"/>',
          closeUp('motherAtTwenty', { mood: 'smile', at: [160, 176], head: 216 }),
          dim(328, 340, 0.24, '#d8943a'),
        ),
        fill => `<rect width="328" height="340" fill="${fill}" stroke="#b08a5a" stroke-width="4"/>`,
      )}</g>`,
      words('五月，河边', 60, 206, 40, '#8a6a54'),
      '<path d="M-190 -150L-140 -220M150 236L190 190" stroke="#d8bc8a" stroke-width="5"/>',
    ),
    1,
    -4,
  );

/** His coat on its hook: something small is in the left pocket. */
const coat = (): Drawing => {
  const wool = dyed('#3f8a70');
  const lining = dyed('#2f6a58');
  const both = (text: string, side: number): Path =>
    path(text).map(([x, y, corner]): Knot => [x * side, y, corner]);
  const sleeve = (side: number): Drawing =>
    surface(both('150,128 222,170 258,320 262,596! 176,604! 160,320', side), wool, {
      depth: 22,
      folds: [
        [both('232,300 210,350 176,372', side), 12],
        [both('250,440 222,470 184,476', side), 10],
      ],
    });
  const pocket = (side: number): Drawing =>
    surface(both('52,436! 148,436! 144,566 56,566', side), wool, { depth: 10 }) +
    surface(both('44,416! 156,416! 154,456! 46,456!', side), lining, { depth: 7 });
  return at(
    375,
    0,
    stack(
      '<path d="M0 -10V36M0 36q34 4 28 28t-46 20" fill="none" stroke="#8a6450" stroke-width="12" stroke-linecap="round"/>',
      sleeve(-1) + sleeve(1),
      surface(
        path('0,70 80,84! 188,140! 184,400 190,656! 0,664 -190,656! -184,400 -188,140! -80,84!'),
        wool,
        {
          depth: 30,
          folds: [
            [path('140,200 118,300 124,400'), 14],
            [path('-130,180 -112,270 -124,390'), 12],
            [path('-60,330 -76,400 -66,470'), 9],
          ],
        },
      ),
      surface(path('-64,90! 0,124 64,90! 0,250!'), dyed('#f4efe4'), { depth: 10 }),
      surface(path('-80,82! -104,156! -64,182! -84,206! 0,330! -44,120!'), lining, { depth: 12 }),
      surface(path('80,82! 104,156! 64,182! 84,206! 0,330! 44,120!'), lining, { depth: 12 }),
      `<path d="M0 330V660" fill="none" stroke="${wool.line}" stroke-width="4"/>`,
      [372, 452, 532]
        .map(
          y =>
            `<circle cx="-20" cy="${y}" r="12" fill="#e8cf9a" stroke="${wool.line}" stroke-width="4"/><circle cx="-23" cy="${y - 3}" r="4" fill="#fff6dc"/>`,
        )
        .join(''),
      pocket(-1) + pocket(1),
      // something small and hard
      `<path d="M80 506q20 -20 40 0" fill="none" stroke="${wool.line}" stroke-width="4" stroke-opacity=".6"/>${glow(100, 506, 80, '#ffe08a', 0.85)}`,
    ),
  );
};

/** Thin, and as wide as one finger: it was measured long ago. Its middle is at 0, 0. */
const band = (): Drawing =>
  stack(
    '<ellipse rx="44" ry="50" fill="none" stroke="#7a3f1c" stroke-width="17"/><ellipse rx="44" ry="50" fill="none" stroke="#f0b23c" stroke-width="12"/><path d="M-38 -26Q-20 -50 8 -50" fill="none" stroke="#fff2b8" stroke-width="6" stroke-linecap="round"/>',
    '<path d="M-17 -58L-26 -76L-12 -92H12L26 -76L17 -58z" fill="#7fe0c0" stroke="#1c5a4c" stroke-width="4" stroke-linejoin="round"/><path d="M-26 -76H26M-12 -92L-6 -76L0 -58L6 -76L12 -92" fill="none" stroke="#ffffff" stroke-width="3" stroke-opacity=".8"/>',
  );

/** What she has taken hold of in the dark of a pocket. */
const found = (): Drawing =>
  stack(
    glow(400, 360, 330, '#fff0c0', 0.85),
    at(424, 420, band(), 1.25, 12),
    closeHand('lira', { hold: 'pinch', left: true, wrist: [246, 640], angle: -80, long: 380, light: 'lamp' }),
    at(446, 318, sparks(96, '#fffbe0', 9)),
  );

const line = (y: number, name: string, answer: string): Drawing =>
  stack(
    `<text x="104" y="${y}" font-size="36" fill="#8a7a9c">${name}</text>`,
    `<path d="M290 ${y + 14}H640" stroke="#c8bcd8" stroke-width="4"/>`,
    `<text x="300" y="${y}" font-size="40" fill="${GREEN}">${answer}</text>`,
  );

/** Everything is filled in, but one line. */
const form = (): Drawing =>
  at(
    0,
    130,
    stack(
      `<path d="M64 40H690V790H64z" fill="#3a2340" fill-opacity=".35" transform="translate(12 14)"/><path d="M64 40H690V790H64z" fill="${PAPER}" ${pen(7)}/><path d="M64 40H690V142H64z" fill="#3f9f7f" ${pen(7)}/>`,
      words('患者登记表', 377, 112, 56, '#ffffff'),
      line(214, '姓名', 'Lira'),
      line(296, '生日', '记得'),
      line(378, '怕什么', '打雷，高，深水'),
      line(460, '爱吃', '别人碗里的'),
      line(542, '紧急联系人', 'Halden'),
      `<path d="M84 588H670V736H84z" fill="#ffe9b8"/>`,
      `<text x="104" y="650" font-size="42" fill="${RED}">与患者关系</text>`,
      `<path d="M330 692H640" stroke="${RED}" stroke-width="6"/>`,
      // What has been rubbed out can still be guessed.
      `<text x="420" y="676" font-size="50" fill="#d8c8a8" fill-opacity=".7">邻居</text>`,
    ),
  );

const prescription = (): Drawing =>
  at(
    395,
    560,
    stack(
      `<path d="M-280 -270H280V270H-280z" fill="#3a2340" fill-opacity=".35" transform="translate(12 14)"/><path d="M-280 -270H280V270H-280z" fill="#ffffff" ${pen(7)}/>`,
      words('处 方', 0, -196, 56, GREEN),
      '<path d="M-240 -168H240" stroke="#8fc4b0" stroke-width="5"/>',
      words('结婚。', 0, -76, 96, '#3a2340'),
      words('一次。', 0, 30, 70, '#3a2340'),
      words('终身服用。', 0, 122, 70, '#3a2340'),
      `<text x="-236" y="222" font-size="36" fill="#8a7a9c">医生：Halden</text>`,
      at(
        180,
        196,
        `<circle r="62" fill="none" stroke="${RED}" stroke-width="7"/>${words('已批准', 0, 13, 36, RED)}`,
        1,
        -14,
      ),
    ),
    1,
    4,
  );

/** A call with him: his face, his name, and room for the minutes. */
const call = (): Drawing =>
  at(
    65,
    170,
    phone(
      '',
      stack(
        dim(572, 1250, 0.45, '#123a34'),
        glow(286, 340, 330, '#7fd0ae', 0.5),
        at(166, 200, avatar('halden', 240)),
        write('Halden', 286, 496, { size: 52, fill: colours.paper }),
      ),
    ).draw(),
  );

export const things: Catalogue = {
  [hd('wu_bei1')]: picture(750, 470, () => onTheTable(handle())),
  [hd('wu_bei2')]: picture(750, 470, () => onTheTable(message())),
  [hd('wu_nv')]: picture(750, 520, photograph),
  [hd('wu_yi1')]: picture(750, 680, coat),
  [hd('wu_yi2')]: picture(750, 680, () => stack(dim(750, 680, 0.001), found())),
  [hd('wu_dan1')]: picture(750, 1624, form),
  [hd('wu_dan2')]: picture(750, 1624, prescription),
  [hd('wu_iphone')]: picture(750, 1624, call),
};
