/** What lies in her post on a Wednesday: four letters, a chat, a photo, a contract. */

import { colours } from '#art/kit/colours';
import { heart } from '#art/kit/effects/lines';
import { plate } from '#art/kit/interface/buttons';
import { surface, write } from '#art/kit/interface/parts';
import { glow } from '#art/kit/light';
import { thing } from '#art/kit/modelled';
import { whole } from '#art/kit/moment';
import { closeHand } from '#art/kit/people/shots';
import { messages } from '#art/kit/phone/sets';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { cocoa, coffee } from '#art/kit/things/cups';
import { tabletop } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, type Picture, picture } from '#art/picture';
import { recruiter } from '#game/hall/view/zhang_4/episode_2/words';

const { ink, plum, paper, sand, rose, lamp, mauve, night } = colours;
/**
 * Shared by the recruiter's letter and the band on the contract, so that the two look as if they
 * come from one sender.
 */
const navy = '#2a3566';

/**
 * The text is not wrapped, so each entry in lines must fit by itself. At size 34 a full-width
 * character takes about 34: the longest line has 18, and from x 36 ends near 648 on a card 654
 * wide. The mark arrives already placed in the card's coordinates.
 */
interface Letter {
  from: string;
  colour: string;
  lines: readonly string[];
  mark: Drawing;
}

/**
 * Lines start at y 128 and step by 50, so three end at 228 and a fifth would sit at 328, close to
 * the edge at 350.
 */
const letter = ({ from, colour, lines, mark }: Letter): Picture =>
  picture(654, 350, () =>
    stack(
      surface({ width: 654, height: 350, radius: 18, fill: [paper, sand], edge: colour, edgeWidth: 5 }),
      write(from, 36, 52, { size: 36, fill: colour, align: 'start' }),
      `<path d="M30 84H624" stroke="${colour}" stroke-width="3" stroke-opacity=".4"/>`,
      lines.map((line, i) => write(line, 36, 128 + i * 50, { size: 34, fill: ink, align: 'start' })).join(''),
      mark,
    ),
  );

/**
 * Ten points around the origin, alternating between about 46 to 50 out and 20 to 23 in, so it can
 * be placed by its middle.
 */
const star = `<path d="M0 -46L13 -15L46 -13L20 8L29 41L0 23L-29 41L-20 8L-46 -13L-13 -15z" fill="${lamp}" ${pen(5)}/>`;

const letters: Catalogue = {
  'pack/chapter4/bg_2/privatebg.png': picture(700, 470, () =>
    surface({
      width: 700,
      height: 470,
      radius: 26,
      fill: [
        [plum, 0.96],
        [night, 0.96],
      ],
      edge: lamp,
    }),
  ),
  'pack/chapter4/bg_2/private1.png': letter({
    from: '第四十一排的观众',
    colour: rose,
    lines: ['你赢的那一刻，我的泡面泡了二十分钟。', '我没有吃。我在看你。', '……能回我一个句号吗？'],
    mark: at(590, 60, heart(56, rose, 10)),
  }),
  'pack/chapter4/bg_2/private2.png': letter({
    from: '懂的都懂',
    colour: mauve,
    lines: ['肯定是代打。', '女生手没有这么快。我妹妹说的。', '（我妹妹让我删掉上一句。）'],
    mark: words('？', 590, 84, 84, mauve),
  }),
  'pack/chapter4/bg_2/private3.png': letter({
    from: '认真的人',
    colour: '#c8742c',
    lines: ['你好，请问可以结婚吗？', '洗碗：我。做饭：我。带飞：你。', '彩礼：三把机械键盘，可以谈。'],
    mark: at(
      590,
      56,
      `<circle r="30" fill="none" stroke="${lamp}" stroke-width="11"/><path d="M-14 -34l14 -20l14 20l-14 14z" fill="#a8e4f4" ${pen(4)}/>`,
    ),
  }),
  'pack/chapter4/bg_2/private4.png': letter({
    from: 'KORVA战队 · 招募',
    colour: navy,
    lines: ['你好呀～看了你的比赛。', '我们这里有一个位置，', '想请你来聊一聊～'],
    mark: at(590, 60, star),
  }),
  'pack/chapter4/bg_2/btn_private2.png': plate({ width: 190, height: 76, word: '下一封' }),
  'pack/chapter4/bg_2/bgn_private1.png': plate({ width: 190, height: 76, word: '关上' }),
};

/**
 * The wording comes from the episode's own script, so the pictures follow it when it changes.
 */
const chat: Catalogue = {
  'pack/chapter4/bg_2/chat_name.png': picture(320, 56, () =>
    write('KORVA招募', 160, 28, { size: 42, fill: ink }),
  ),
  ...messages(recruiter, 'fanGirl'),
};

/** Two cups on a table by the window. */
export const twoCups = (): Drawing => stack(at(200, 470, coffee()), at(490, 560, cocoa()));

export const saltCellar = (): Drawing =>
  `<path d="M-44 -110h88l14 130h-116z" fill="#eef6fa" ${pen(6)}/><path d="M-44 -110q0 -46 44 -46t44 46z" fill="#b8c4d0" ${pen(6)}/>${words('盐', 0, -24, 52, ink)}`;

/**
 * The inner svg has its own 700 by 678 coordinates and shows them at 640 by 620, about 0.91 of
 * their size. It also clips, so shapes that begin at -10 do not spill onto the white border. The
 * 110 left below it holds the handwriting.
 */
const photo: Catalogue = {
  'pack/chapter4/bg_2/screenbg.png': thing(700, 760, () =>
    stack(
      `<rect width="700" height="760" rx="10" fill="#fffaf2" ${pen(5)}/>`,
      `<svg x="30" y="30" width="640" height="620" viewBox="0 0 700 678">${stack(
        flood(700, 678, '#ffe9c4', '#e8a878', 80),
        '<path d="M60 -10H640V250H60z" fill="#bfe0ee"/><path d="M340 -10h20V250h-20z M50 250H650v20H50z" fill="#8a5a44"/>',
        glow(350, 130, 420, '#fff6d0', 0.7),
        '<path d="M0 360H700V700H0z" fill="#a86a48"/><path d="M0 360H700v14H0z" fill="#c88a60"/>',
        at(640, 470, saltCellar(), 0.8, 6),
        twoCups(),
      )}</svg>`,
      words('位置我先看好啦～', 350, 716, 42, '#8a5a6a'),
    ),
  ),
};

/**
 * One entry is one printed line, and a clause may take two. The indents are full-width spaces,
 * because SVG text drops ordinary ones at the start.
 */
const CLAUSES = [
  '一、比赛由乙方打，',
  '　　名字显示甲方。',
  '二、乙方不露脸，不说话，',
  '　　不接受采访。',
  '三、乙方不得在训练时吃面。',
];

/**
 * The origin is the top left corner of a 640 by 860 sheet, and the torn pieces rely on that size.
 * The left line is signed at its middle, x 170; the right one stays empty, with the prompt below
 * it.
 */
const contract = (): Drawing =>
  stack(
    `<path d="M0 0H640V860H0z" fill="#fffaf2" ${pen(6)}/><path d="M0 0H640V110H0z" fill="${navy}"/>`,
    words('KORVA', 320, 76, 62, '#8fe0ff'),
    words('选手合同', 320, 180, 50, ink),
    words('甲方：Mirela', 170, 256, 36, ink),
    words('乙方：Lira', 460, 256, 36, rose),
    CLAUSES.map((line, i) => write(line, 60, 330 + i * 62, { size: 38, fill: ink, align: 'start' })).join(''),
    `<path d="M60 770H280M360 770H580" stroke="${ink}" stroke-width="4"/>`,
    words('Mirela', 170, 752, 54, '#b8304a', 'transform="rotate(-5 170 752)"'),
    words('签这里呀～', 470, 820, 30, '#b8a0a8'),
  );

const contracts: Catalogue = {
  // She reads it aloud, and somebody holds out a pen.
  'pack/chapter4/bg_3/reads.png': whole(() =>
    stack(
      tabletop(),
      at(90, 140, contract(), 0.86, -2),
      closeHand('mirela', { hold: 'pen', wrist: [668, 860], angle: 216, long: 210, light: 'room' }),
    ),
  ),
  'pack/chapter4/bg_2/hetong1.png': picture(706, 920, () =>
    stack('<path d="M52 34H692V900H52z" fill="#1a1030" fill-opacity=".35"/>', at(30, 20, contract(), 1, 1)),
  ),
  // Twice, and not along the fold.
  'pack/chapter4/bg_2/hetong2.png': picture(706, 920, () => {
    // Draws the whole contract again and clips it to one outline. The part number keeps the clip
    // ids distinct, since ids count for the whole svg and a repeated one would give two pieces the
    // same shape. The white edge lies outside the clipped group, so its full width shows.
    const piece = (edge: string, x: number, y: number, turn: number, part: number): Drawing =>
      at(
        x,
        y,
        `<clipPath id="torn${part}"><path d="${edge}"/></clipPath><g clip-path="url(#torn${part})">${contract()}</g><path d="${edge}" fill="none" stroke="#ffffff" stroke-width="10" stroke-linejoin="round"/>`,
        0.92,
        turn,
      );
    // The outlines share their tear points, and all four meet at 290, 420, so a moved point must
    // be changed in each piece that touches it. Different offsets and turns pull them apart.
    return stack(
      piece('M0 0H330L300 90L340 180L296 270L336 350L290 420L180 396L90 436L0 402z', 10, 60, -8, 1),
      piece(
        'M640 0V420L540 390L450 432L350 400L290 420L336 350L296 270L340 180L300 90L330 0z',
        104,
        20,
        7,
        2,
      ),
      piece('M0 402L90 436L180 396L290 420L330 520L284 610L328 700L290 790L316 860H0z', -2, 100, 6, 3),
      piece(
        'M640 420V860H316L290 790L328 700L284 610L330 520L290 420L350 400L450 432L540 390z',
        110,
        96,
        -7,
        4,
      ),
    );
  }),
};

/**
 * On an equal path the later group would win.
 */
export const post: Catalogue = { ...letters, ...chat, ...photo, ...contracts };
