/** What lies on tables and hangs on walls in chapter 5: forms, receipts, signs. */
import { colours } from '#art/kit/colours';
import { glow, ramp } from '#art/kit/light';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/**
 * A plain colour string that goes straight into the markup: as the shadow under the application
 * form, where fill-opacity thins it to a quarter, and as the colour of most lines on the receipt.
 */
const { ink } = colours;
/**
 * The outline as ready attributes, so it belongs inside a tag, after the path data or the fill,
 * and a shape that gets it must not set its own stroke as well, since an attribute may stand only
 * once in a tag. It is made once when the module loads and shared by the form, the list, the
 * receipt, the sign, the noodles and the mailbox: another pen here changes all of them.
 */
const edge = pen();

/** Handwriting that one need not read. */
export const scribble = (width: number, rows: number, step = 30, colour = '#6a5a8a'): Drawing =>
  `<g fill="none" stroke="${colour}" stroke-width="6" stroke-linecap="round">${Array.from(
    { length: rows },
    (_, row) => {
      const long = width * (0.72 + ((row * 37) % 29) / 100);
      const waves = Math.floor(long / 26);
      return `<path d="M0 ${row * step}${'q6 -11 13 0t13 0'.repeat(waves)}"/>`;
    },
  ).join('')}</g>`;

/** The application to the club, 460 × 600, filled in by somebody with a beautiful hand. */
export const applicationForm = (): Drawing =>
  stack(
    `<path d="M8 10h460v600h-460z" fill="${ink}" fill-opacity=".25"/><path d="M0 0h460v600h-460z" fill="#fffaf0" ${edge}/><path d="M0 0h460v84h-460z" fill="#2a3566"/>`,
    words('KORVA 入队申请表', 230, 56, 40, '#ffffff'),
    '<path d="M30 184h400M30 274h400M30 364h400" stroke-width="4" stroke="#c8bcd8"/>',
    words('姓名', 74, 166, 34, '#8a7a9c'),
    words('Lira', 262, 168, 58, '#c23a30'),
    words('专长', 74, 256, 34, '#8a7a9c'),
    words('赢', 262, 258, 54, '#c23a30'),
    words('优点', 74, 346, 34, '#8a7a9c'),
    words('见附件，三页', 274, 346, 42, '#c23a30'),
    `<g transform="translate(36 420)">${scribble(390, 5, 32, '#c23a30')}</g>`,
  );

/** A roll of paper that has been written on for three pages; it hangs from 0, 0. */
export const longList = (height: number, colour = '#c23a30'): Drawing => {
  // The 110 is kept free for the heading, and each entry takes 46. For a height of 600 that is 490
  // / 46, rounded down to 10 entries; the last number stands at 116 + 9 * 46 = 530. Rounding down
  // keeps the last line at least 40 above the given height. Under 156 there is no entry, and below
  // 110 the count turns negative, which Array.from treats as a length of zero, so only the paper
  // and its heading remain.
  const rows = Math.floor((height - 110) / 46);
  // The second path is the shaded right border and repeats the points of the paper's own right
  // side, from 120, height - 10 up to 130, 0. Change one curve and the other must change with it,
  // or the shade leaves the edge. Each entry is a number and one row of scribble that starts 8
  // above the number's baseline. Width 150 gives 150 * 0.72 = 108, hence 4 waves of 26, so every
  // stroke is 104 long; all entries look alike because each call draws only its row 0.
  return `<path d="M-130 0Q-150 ${height * 0.4} -118 ${height * 0.7}T-140 ${height}Q-20 ${height + 40} 120 ${height - 10}Q150 ${height * 0.8} 128 ${height * 0.55}T130 0z" fill="#fffaf0" ${edge}/>
    <path d="M92 6Q112 ${height * 0.3} 94 ${height * 0.55}T84 ${height}L120 ${height - 10}Q150 ${height * 0.8} 128 ${height * 0.55}T130 0z" fill="#e4d4cc"/>
    ${words('优 点', -20, 58, 44, colour)}${Array.from({ length: rows }, (_, i) => `${words(`${i + 1}.`, -82, 116 + i * 46, 28, colour)}<g transform="translate(-54 ${108 + i * 46})">${scribble(150, 1, 0, colour)}</g>`).join('')}`;
};

/** He keeps them all: there is a date on them. */
export const receipt = (): Drawing =>
  stack(
    `<path d="M0 0h250v520l-25 -22l-25 22l-25 -22l-25 22l-25 -22l-25 22l-25 -22l-25 22l-25 -22l-25 22z" fill="#fffdf6" ${edge}/>`,
    words('留一块', 125, 64, 46, ink),
    words('蛋糕店', 125, 104, 30, '#8a7a9c'),
    '<path d="M24 128h202" stroke="#c8bcd8" stroke-width="5" stroke-dasharray="14 10"/>',
    words('草莓蛋糕 × 1', 125, 178, 31, ink),
    words('蜡烛 × 20', 125, 222, 31, ink),
    words('门 × 0', 125, 266, 31, '#c23a30'),
    '<path d="M24 292h202" stroke="#c8bcd8" stroke-width="5" stroke-dasharray="14 10"/>',
    words('共 38 元', 125, 348, 44, ink),
    words('五月 · 谢谢光临', 125, 400, 28, '#8a7a9c'),
  );

/** Members only. 300 × 190. */
export const keepOut = (): Drawing =>
  stack(
    `<path d="M140 180h20v300h-20z" fill="#8a8fa8" ${edge}/><rect width="300" height="190" rx="18" fill="#ffffff" ${edge}/><rect x="14" y="14" width="272" height="162" rx="10" fill="#e4503a"/>`,
    words('非队员', 150, 86, 64, '#ffffff'),
    words('止　步', 150, 150, 56, '#ffffff'),
  );

/**
 * The rectangle has no x or y, so it fills the given size from 0, 0 and covers whatever was drawn
 * there before: in a stack it has to come first.
 */
export const daySky = (width: number, height: number): Drawing => {
  // The result is a pair: the gradient's definition and the fill that refers to it. Both are
  // needed, since a fill without its definition has nothing to paint with. The stops are fractions
  // from 0 to 1 in rising order; the blue takes 70 percent of the way to grow pale, and the warm
  // tone only the last 30.
  const [definition, fill] = ramp([
    [0, '#4f9fe0'],
    [0.7, '#bfe6f8'],
    [1, '#fff0d4'],
  ]);
  // The definition has to travel in the same string as the rectangle, so that the drawing stays
  // complete wherever it is put.
  return `${definition}<rect width="${width}" height="${height}" fill="${fill}"/>`;
};

/** What strangers write beside a stream. */
export const comments = (lines: readonly string[], width: number, step = 74): Drawing =>
  lines
    .map(
      (text, i) =>
        `<g transform="translate(${(i % 3) * 14} ${i * step})"><rect width="${Math.min(width, 70 + text.length * 33)}" height="56" rx="28" fill="#140e30" fill-opacity=".78"/><circle cx="30" cy="28" r="16" fill="${['#ff8f9c', '#7fd0ff', '#ffd27a', '#b89aff'][i % 4]}"/><text x="58" y="39" font-family="ZCOOL KuaiLe" font-size="31" fill="#ffffff">${text}</text></g>`,
    )
    .join('');

/** A night's supper for two. */
export const noodles = (colour = '#e4503a'): Drawing => `
  <path d="M-40 -92q-22 -34 4 -62t0 -62M16 -96q-22 -34 4 -62t0 -62" fill="none" stroke="#ffffff" stroke-width="11" stroke-linecap="round" stroke-opacity=".65"/>
  <path d="M40 -96L132 -214M58 -90L158 -196" stroke="#a8643a" stroke-width="11" stroke-linecap="round"/><path d="M-112 -78h224q-4 120 -112 126q-108 -6 -112 -126z" fill="${colour}" ${edge}/><ellipse cx="0" cy="-78" rx="112" ry="26" fill="#ffdf9a" ${edge}/>
  <path d="M-84 -80q20 -16 38 0t38 0t38 0t38 0" fill="none" stroke="#e8a84a" stroke-width="9"/><path d="M-66 -20q66 30 132 0" fill="none" stroke="#ffffff" stroke-width="9" stroke-linecap="round"/><circle cx="-34" cy="-86" r="17" fill="#ffffff" ${edge}/><circle cx="-34" cy="-86" r="7" fill="#ffb04a"/>`;

/** Her combination, so near that one sees how worn it is; the last key goes down. */
export const fourKeys = (): Drawing =>
  `${flood(700, 544, '#5f57a0', '#221d48')}${(
    [
      ['W', '#ffcf70'],
      ['E', '#7fe0c8'],
      ['Q', '#ff7a4a'],
      ['R', '#b89aff'],
    ] as const
  )
    .map(([key, colour], i) => {
      const isDown = key === 'R';
      return at(
        14 + i * 172,
        isDown ? 238 : 190,
        `${isDown ? glow(78, 70, 250, colour, 0.95) : ''}<path d="M-6 60h168v${isDown ? 116 : 170}q0 20 -20 20h-128q-20 0 -20 -20z" fill="#15112f"/><rect x="-6" width="168" height="172" rx="26" fill="#3c3670" stroke="#15112f" stroke-width="7"/><rect x="14" y="12" width="128" height="126" rx="20" fill="${isDown ? colour : '#5a5298'}"/>${words(key, 78, 108, 96, isDown ? '#ffffff' : colour)}`,
      );
    })
    .join('')}`;

/** The phone that takes him to everybody, from behind. */
export const filming = (): Drawing =>
  '<path d="M70 240L20 420M110 240L170 420M90 240V420" stroke="#141230" stroke-width="18" stroke-linecap="round"/><rect width="180" height="290" rx="26" fill="#2a2654" stroke="#141230" stroke-width="8"/><rect x="20" y="20" width="62" height="84" rx="20" fill="#141230"/><circle cx="51" cy="44" r="14" fill="#7fd6ff"/><circle cx="51" cy="80" r="14" fill="#7fd6ff"/><circle cx="146" cy="38" r="11" fill="#ff4a5a"/>';

/** Whatever falls into it is on its way; stands on 0, 0, 460 high. */
export const mailbox = (): Drawing =>
  stack(
    `<path d="M-110 0V-360q0 -80 110 -84q110 4 110 84V0z" fill="#2f9a5a" ${edge}/><path d="M40 -434q70 14 70 74V0H56z" fill="#1f7a46"/><path d="M-122 -356h244v-26h-244z M-122 0h244v-40h-244z" fill="#1f7a46" ${edge}/>`,
    `<path d="M-70 -318h140v34h-140z" fill="#12281c" ${edge}/>`,
    words('邮政', 0, -190, 62, '#ffe08a'),
    '<path d="M-62 -150h124M-62 -130h80" stroke="#bfe8c8" stroke-width="8" stroke-linecap="round"/>',
  );
