/** What passes from hand to hand: the only copy of a magazine, telephones, a ticket, and light that carries people. */
import { trophy } from '#art/catalogue/album/keepsakes';
import { colours } from '#art/kit/colours';
import { heart } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { write } from '#art/kit/interface/parts';
import { glow, ramp } from '#art/kit/light';
import { whole } from '#art/kit/moment';
import { framed } from '#art/kit/panel';
import { inside } from '#art/kit/people/draw/paint';
import { person } from '#art/kit/people/person';
import { message } from '#art/kit/phone/chat';
import { notice, phone } from '#art/kit/phone/phone';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { mix, regrade } from '#art/kit/tone';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const one = (name: string): string => `pack/chapter9/bg_1/${name}.png`;

const PAPER = '#fffaf0';
const INK = '#3a4a9c';

const tape = (x: number, y: number, turn: number): Drawing =>
  at(x, y, '<path d="M-62 -20H62V20H-62z" fill="#ffe08a" fill-opacity=".85"/>', 1, turn);

/** Varen on the tower, who dressed in the dark; `where` is the outline around the shoe that he took by mistake. */
export const oneShoeIsNotHis = (where: string, he: () => Drawing): Drawing =>
  stack(
    he(),
    inside(
      where,
      regrade(he(), colour => mix(colour, '#6fd0f0', 0.6)),
    ),
  );

/** A page of the magazine; everything on it is glued. */
const page = (...glued: Drawing[]): Drawing =>
  stack(
    `<path d="M74 24H706V1130H74z" fill="#d8c8b8"/><path d="M60 10H690V1116H60z" fill="${PAPER}" ${pen(7)}/><path d="M60 10H92V1116H60z" fill="#e8d8c8"/><path d="M76 120v30M76 540v30M76 960v30" ${pen(7, '#8a8aa8')}/>`,
    ...glued,
  );

const photo = (turn: number, inside: Drawing): Drawing =>
  `<g transform="rotate(${turn} 390 580)">${framed({ x: 130, y: 250, width: 520, height: 640, rim: '#ffffff' }, inside)}<path d="M130 250H650V890H130z" fill="none" ${pen(4)}/></g>`;

const podium = (): Drawing =>
  page(
    words('队长观察', 390, 138, 104, '#e4503a'),
    words('第六期 · 全世界只有一本', 390, 206, 40, INK),
    photo(
      -2,
      stack(
        place('arena', { width: 520, height: 640, time: 'night', at: [1353, 760], zoom: 1.2 }),
        glow(260, 280, 330, '#fff0c0', 0.8),
        `<path d="M120 540H400V640H120z" fill="#f4f7ff" ${pen(6)}/>`,
        words('1', 260, 618, 84, '#ffb03a'),
        person('teoric', {
          stance: 'standing',
          wearing: 'club',
          facing: 'left',
          mood: { open: 0.85, smile: -0.15 },
          at: [250, 548],
          height: 470,
          light: 'stage',
        }),
        at(392, 600, trophy(), 0.36),
      ),
    ),
    tape(160, 262, -38),
    tape(630, 262, 34),
    words('冠军！！他没有笑！！', 390, 990, 54, INK),
    words('（我替他笑了）', 390, 1056, 38, '#8a6a9c'),
    at(620, 180, heart(58, '#ff8fa0', 14)),
  );

/** The captain's first match, and somebody in the corner who holds a box. */
const firstMatch = (): Drawing =>
  stack(
    flood(520, 640, '#c8b08a', '#8a6a54'),
    '<path d="M0 70H520V100H0z" fill="#6a5048"/><path d="M0 470H520V640H0z" fill="#6a5048"/>',
    words('新人赛', 350, 190, 74, '#fff3d8'),
    person('halden', {
      stance: 'box',
      wearing: 'private',
      years: 18,
      facing: 'left',
      mood: { open: 0.9, smile: 0.1 },
      look: { yaw: 24 },
      at: [438, 520],
      height: 330,
    }),
    // What he carries is for the captain's hand.
    at(
      404,
      356,
      `<path d="M-48 -30H48V34H-48z" fill="#fffaf0" ${pen(5)}/><path d="M-9 -18h18v12h12v16h-12v12h-18v-12h-12v-16h12z" fill="#e4503a"/>`,
      0.9,
    ),
    person('teoric', {
      stance: 'crossed',
      wearing: 'club',
      years: 17,
      mood: { open: 0.85, smile: -0.15 },
      at: [170, 900],
      height: 740,
      bottom: 660,
    }),
    dim(520, 640, 0.24, '#c88a4a'),
  );

const oldPhoto = (): Drawing =>
  page(
    words('珍贵老照片', 390, 138, 76, '#e4503a'),
    words('六年前，第一场比赛', 390, 206, 40, INK),
    photo(2, firstMatch()),
    tape(390, 246, 2),
    `<path d="M640 960Q700 860 622 760m-8 44l8 -44l40 20" fill="none" ${pen(9, '#e4503a')}/>`,
    words('背景里的帅哥（？）', 390, 990, 50, '#e4503a'),
    words('每一场都在！！', 390, 1056, 42, INK),
  );

/** So close that she knows him. */
const inTheCorner = (): Drawing =>
  stack(
    flood(750, 1624, PAPER, '#e8dccb'),
    `<g transform="translate(0 70) rotate(2 375 500)"><path d="M40 90H710V960H40z" fill="#ffffff" ${pen(7)}/><svg x="70" y="120" width="610" height="810" viewBox="332 198 172 228">${firstMatch()}</svg></g>`,
    tape(375, 162, 3),
    words('背景里的帅哥（？）', 375, 1290, 66, '#e4503a'),
  );

/** The first page on its way to the left; `share` of it still lies on the right. */
const turning = (share: number): Drawing => {
  const edge = 92 + 598 * share;
  const lift = 70 * (1 - share) + 30;
  const [shade, fill] = ramp(
    [
      [0, '#d8c8b8'],
      [0.6, PAPER],
      [1, '#e8d8c8'],
    ],
    90,
  );
  return stack(
    oldPhoto(),
    `<path d="M92 13H${edge + 60}L${edge + 20} 1113H92z" fill="#3a2340" fill-opacity=".3"/>`,
    `${shade}<path d="M92 13Q${(edge + 92) / 2} ${13 - lift} ${edge} ${13 - lift * 0.6}Q${edge + 26} 560 ${edge} ${1113 - lift * 0.4}Q${(edge + 92) / 2} ${1113 - lift} 92 1113z" fill="${fill}" ${pen(7)}/>`,
  );
};

/** Eleven times the same three characters. */
const eleven = (): Drawing => {
  const row = message({ name: '', text: '你在哪。', isMine: false, height: 82 }, 'varen').draw();
  return stack(
    `<rect width="572" height="1172" fill="${colours.paper}"/><rect width="572" height="128" fill="${colours.plum}"/>`,
    write('Varen', 286, 92, { size: 38, fill: colours.paper }),
    Array.from({ length: 11 }, (_, i) => at(26, 150 + i * 92, row)).join(''),
  );
};

export const ticket = (): Drawing =>
  stack(
    `<path d="M20 30H470a24 24 0 0 0 48 0H660V350H518a24 24 0 0 0 -48 0H20z" fill="#2a3a8c" ${pen(8)}/><path d="M494 70V320" ${pen(6, '#8fb8ff')} stroke-dasharray="4 20"/>`,
    glow(240, 190, 260, '#5f8fff', 0.6, 0.6),
    words('V.O.R.X', 245, 140, 92, '#ffffff'),
    words('6月20日 14:00', 245, 218, 54, '#ffe08a'),
    words('不对号入座，先到先坐', 245, 290, 36, '#cfe0ff'),
    words('入', 588, 130, 64, '#ffe08a'),
    words('场', 588, 206, 64, '#ffe08a'),
    words('券', 588, 282, 64, '#ffe08a'),
  );

/** A body of light that flies down to the right; its head is in the corner. */
const streak = (width: number, height: number): Drawing => {
  const long = Math.hypot(width, height) * 0.94;
  const [tail, fill] = ramp(
    [
      [0, '#9fd8ff', 0],
      [0.7, '#dff4ff', 0.85],
      [1, '#ffffff'],
    ],
    90,
  );
  const body = (thick: number): Drawing =>
    `<path d="M${-long} 0Q${-long * 0.2} ${-thick} 0 ${-thick * 0.7}A${thick * 0.7} ${thick * 0.7} 0 0 1 0 ${thick * 0.7}Q${-long * 0.2} ${thick} ${-long} 0z" fill="${fill}"/>`;
  const turn = (Math.atan2(height, width) * 180) / Math.PI;
  return at(
    width - 90,
    height - 90 * (height / width) - 20,
    stack(tail, glow(0, 0, 88, '#bfe8ff', 0.9), body(46), body(24)),
    1,
    turn,
  );
};

export const things: Catalogue = {
  [one('fanye1')]: picture(750, 1150, podium),
  [one('fanye2')]: picture(750, 1150, () => turning(0.72)),
  [one('fanye3')]: picture(750, 1180, () => at(0, 30, turning(0.3))),
  [one('fanye4')]: picture(750, 1150, oldPhoto),
  [one('inTheCorner')]: whole(inTheCorner),
  // Half past eleven, and dark all round.
  [one('shouji2')]: picture(750, 1624, () =>
    at(
      57.4,
      184,
      phone(
        '',
        stack(
          write('23:30', 286, 330, { size: 130, fill: colours.paper }),
          write('星期六', 286, 430, { size: 38, fill: colours.sand }),
        ),
      ).draw(),
      1.0262,
    ),
  ),
  [one('shouji3')]: notice('halden', 'Halden', '明天下午，留给我。'),
  // What glass looks like.
  [one('shouji1')]: picture(
    750,
    1624,
    () =>
      '<path d="M430 216H600L300 1410H150z M640 216H664L400 1410H350z" fill="#ffffff" fill-opacity=".06"/>',
  ),
  [one('iphone')]: picture(750, 1624, () => at(65, 170, phone('17:40', eleven()).draw())),
  'pack/chapter9/bg_3/menpiao.png': picture(680, 380, ticket),
  'pack/chapter9/bg_2/light1.png': picture(708, 377, () => streak(708, 377)),
  'pack/chapter9/bg_2/light2.png': picture(981, 665, () => streak(981, 665)),
  'pack/chapter9/bg_2/pop1.png': picture(750, 460, () =>
    at(375, 230, soundWord('唰！', 250, { fill: '#dff4ff', rim: '#2a4a9c' })),
  ),
};
