/** An afternoon at home: four champions on television, a bag of crisps, and an update that fails, too. */

import { confetti, trophy } from '#art/catalogue/album/keepsakes';
import { focusLines } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { thing } from '#art/kit/modelled';
import { dogFace } from '#art/kit/people/dog';
import { closeUp } from '#art/kit/people/person';
import { inLight } from '#art/kit/places/inLight';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { cup, plant } from '#art/kit/things/decoration';
import { keyboard, monitor, mouse } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, type Picture, picture, view } from '#art/picture';

const HIGH = 1624;
const television = (name: string): string => `pack/chapter8/bg_2/dianshi/${name}.png`;
const snack = (name: string): string => `pack/chapter8/bg_2/lingshi/${name}.png`;
const update = (name: string): string => `pack/chapter8/bg_2/youxi/${name}.png`;

const TV = { width: 560, height: 330 };

const channel = (title: string, from: string, to: string, who: Drawing): Drawing =>
  stack(
    flood(TV.width, TV.height, from, to, 30),
    focusLines(TV.width, TV.height, [200, 150], '#ffffff', 0.8),
    who,
    at(430, 220, trophy(), 0.55),
    at(0, -60, confetti(title.length), 0.75),
    `<path d="M0 262H${TV.width}v68H0z" fill="#c8302c"/>`,
    words(title, 250, 314, 46, '#fff6c8'),
  );

const champion = (name: Parameters<typeof closeUp>[0]): Drawing =>
  closeUp(name, { mood: 'joking', at: [170, 132], head: 190, bottom: TV.height });

/** One bag for everybody who has no points: it tears a little further each time. */
const crisps = (torn: number): Drawing => {
  const [left, right] = [60, 500];
  const cut = left + (right - left) * torn;
  const chip = (x: number, y: number, turn: number): Drawing =>
    at(
      x,
      y,
      `<path d="M-52 0Q-40 -44 4 -40Q56 -34 50 6Q40 40 -6 34Q-50 32 -52 0z" fill="#ffd27a" ${pen(5)}/><path d="M-26 -6q24 -18 50 0" fill="none" stroke="#e8a040" stroke-width="6" stroke-linecap="round"/>`,
      1,
      turn,
    );
  const teeth = (from: number, to: number, y: number): string =>
    Array.from({ length: 12 }, (_, i) => {
      const x = from + ((to - from) * (i + 1)) / 12;
      return `L${x.toFixed(0)} ${y + (i % 2 ? 0 : 16)}`;
    }).join('');
  return stack(
    `<path d="M50 130Q30 420 60 740Q280 770 500 740Q530 420 510 130z" fill="#e4503a" ${pen(9)}/>`,
    '<path d="M430 136h74q22 290 -8 600l-70 8q34 -300 4 -608z" fill="#b8362c"/>',
    torn
      ? stack(
          `<path d="M${left - 6} 134H${cut}V210H${left - 6}z" fill="#5a1f24"/>`,
          torn > 0.5 ? chip(150, 140, -14) + chip(250, 130, 20) : '',
          torn === 1 ? chip(340, 136, -8) + chip(430, 146, 24) : '',
          `<path d="M${left - 10} 176${teeth(left - 10, cut, 176)}V240H${left - 10}z" fill="#e4503a"/>`,
          torn === 1 ? `<path d="M436 186L${cut} 176V240H436z" fill="#b8362c"/>` : '',
        )
      : '',
    // The strip above the tear goes up with the hand.
    torn < 1
      ? `<path d="M${cut} 40H518V146H${cut}z" fill="#f4c04a" ${pen(8)}/>${Array.from({ length: Math.floor((518 - cut) / 26) }, (_, i) => `<path d="M${cut + 18 + i * 26} 46v94" stroke="#d89a2c" stroke-width="5"/>`).join('')}`
      : '',
    torn
      ? at(
          cut,
          140,
          `<path d="M0 0L${-(cut - left) * 0.9} ${-60 - torn * 40}V${-150 - torn * 40}L0 -100z" fill="#f4c04a" ${pen(8)}/>`,
        )
      : '',
    `<ellipse cx="278" cy="450" rx="176" ry="130" fill="#fff3c0" ${pen(7)}/>`,
    words('咔嚓', 278, 470, 112, '#d8402c'),
    words('原味 · 不问分数', 278, 532, 34, '#8a3a2c'),
    chip(170, 650, -20),
    chip(290, 670, 12),
    chip(400, 640, 30),
  );
};

const livingRoom = (): Drawing =>
  stack(
    flood(750, 900, '#bfe0d0', '#9cc8b8'),
    `<path d="M70 220H682V602H70z" fill="#20203a" ${pen(8)}/><path d="M340 600h72v60h-72z" fill="#20203a"/>`,
    `<path d="M30 660H722V880H30z" fill="#c8875a" ${pen(8)}/><path d="M30 660H722v24H30z" fill="#e8a878"/><path d="M262 690V876M492 690V876" ${pen(6)}/>`,
    [146, 376, 606].map(x => `<circle cx="${x}" cy="780" r="11" fill="#ffe6a0" ${pen(4)}/>`).join(''),
    at(676, 668, plant(80, '#f4eee4', '#4f9a72', 3), 1.8),
    at(110, 662, cup('#ff9a8a'), 5),
    `<path d="M0 880H750V${HIGH}H0z" fill="#d8a888"/><path d="M0 876H750v14H0z" fill="#fff6ea"/>`,
    '<ellipse cx="375" cy="1500" rx="520" ry="330" fill="#e88a6a"/><ellipse cx="375" cy="1510" rx="440" ry="280" fill="#ffd2a8"/>',
    `<path d="M96 1010H654L780 1400H-30z" fill="#b8744a" ${pen(9)}/><path d="M-30 1400H780V1450H-30z" fill="#8a5238" ${pen(8)}/>`,
    '<path d="M130 1040H560L500 1090H120z" fill="#ffffff" fill-opacity=".14"/>',
    at(188, 930, crisps(0), 0.26, -4),
  );

/** 300 × 663: its lower end is in her hand. */
const remote = (): Drawing =>
  stack(
    `<rect x="6" y="10" width="288" height="700" rx="62" fill="#3a3566" ${pen(9)}/><path d="M26 70q0 -40 44 -40h40q-60 20 -60 90v520H26z" fill="#5f58a0"/>`,
    [
      [141, 'M0 -34L42 30H-42z'],
      [305, 'M0 34L42 -30H-42z'],
    ]
      .map(([y, arrow]) =>
        at(
          150,
          Number(y) + 75,
          `<rect x="-82" y="-70" width="164" height="140" rx="34" fill="#fffaf0" ${pen(7)}/><path d="${arrow}" fill="#5a4a7c" ${pen(5, '#5a4a7c')}/>`,
        ),
      )
      .join(''),
    [90, 150, 210]
      .map(
        (x, i) =>
          `<circle cx="${x}" cy="520" r="22" fill="${['#ff8a7a', '#ffd27a', '#8fd0a0'][i]}" ${pen(5)}/>`,
      )
      .join(''),
  );

const pressed = (arrow: string): Drawing =>
  at(
    82,
    75,
    `${glow(0, 0, 82, '#ffe08a', 0.9)}<rect x="-78" y="-66" width="156" height="132" rx="32" fill="#ffcf6a" ${pen(6)}/><path d="${arrow}" fill="#c8503a" ${pen(5, '#c8503a')}/>`,
  );

const lamp = (isLit: boolean): Drawing =>
  `${isLit ? glow(47, 46, 46, '#ff6a5a', 0.9) : ''}<rect x="24" y="36" width="46" height="22" rx="11" fill="${isLit ? '#ff7a5a' : '#241f42'}" ${pen(4)}/>`;

/** Her old machine in her old room: everything on it wants an update. */
const desk = (): Drawing =>
  stack(
    flood(750, HIGH, '#f4c8a8', '#d89a88'),
    at(
      40,
      300,
      monitor(670, 500, stack(battlefield(670, 500, '', ''), dim(670, 500, 0.5, '#141a4c')), '#2a2448'),
    ),
    `<path d="M0 880H750V${HIGH}H0z" fill="#b8744a"/><path d="M0 872H750v22H0z" fill="#e8b088"/>`,
    at(250, 940, keyboard(225, 205, 130, true)),
    `<rect x="510" y="880" width="210" height="250" rx="22" fill="#5a4a7c" ${pen(6)}/>`,
    at(609, 906, mouse(), 1.25),
  );

const window = (): Drawing =>
  stack(
    `<rect x="5" y="5" width="485" height="320" rx="24" fill="#fffaf0" ${pen(7)}/><path d="M9 76V34q0 -24 24 -24H462q24 0 24 24V76z" fill="#5a6ac8"/>`,
    words('正在更新', 248, 62, 42, '#ffffff'),
    words('还差一点点……', 248, 130, 32, '#7a6a80'),
    words('请不要关机', 248, 292, 28, '#a89aa8'),
  );

/** What for, beside the ring that says where. */
const hint = (text: string): Picture =>
  picture(212, 60, () =>
    stack(
      '<rect x="3" y="3" width="206" height="54" rx="27" fill="#241f42" fill-opacity=".82"/>',
      words(text, 106, 41, 34, '#fffaf0'),
    ),
  );

export const home: Catalogue = {
  [television('screen1')]: inLight([375, 500], livingRoom),
  [television('page1')]: view(TV.width, TV.height, () =>
    channel('电竞冠军！', '#5a4ac8', '#c86ad8', champion('ansel')),
  ),
  [television('page2')]: view(TV.width, TV.height, () =>
    channel('象棋冠军！', '#3f9a72', '#d8e08a', champion('grandpa')),
  ),
  [television('page3')]: view(TV.width, TV.height, () =>
    channel('小狗冠军！', '#ffb04a', '#ff7a6a', dogFace(170, 140, 0.95, 'proud')),
  ),
  [television('page4')]: view(TV.width, TV.height, () =>
    channel('蛋糕冠军！', '#ff8fa8', '#ffd8a0', champion('cakeOwner')),
  ),
  // The ring lies on its buttons.
  [television('yap2')]: picture(170, 190, () => at(26, 12, remote(), 0.24, 8)),
  [television('yao1')]: picture(300, 663, remote),
  [television('deng1')]: picture(94, 94, () => lamp(false)),
  [television('deng2')]: picture(94, 94, () => lamp(true)),
  [television('arrow1')]: picture(164, 150, () => pressed('M0 -34L42 30H-42z')),
  [television('arrow2')]: picture(162, 150, () => pressed('M0 34L42 -30H-42z')),
  [television('tip1')]: hint('拿起遥控器'),
  [snack('tip')]: hint('撕开薯片'),
  ...Object.fromEntries(
    [0, 0.25, 0.5, 0.75, 1].map((torn, i) => [snack(`ling${i + 1}`), thing(570, 770, () => crisps(torn))]),
  ),
  [update('screen1')]: inLight([375, 560], desk),
  [update('headbg')]: picture(170, 200, () =>
    stack(
      `<rect x="15" y="8" width="140" height="140" rx="34" fill="#ff8a4a" ${pen(7)}/>`,
      glow(85, 76, 64, '#fff0b0', 0.9),
      `<path d="M85 34q-34 44 0 78q34 -34 0 -78z" fill="#fff6d0" ${pen(5)}/>`,
      words('夜归', 85, 190, 36, '#ffffff'),
    ),
  ),
  [update('arrow')]: picture(
    80,
    100,
    () => `<path d="M10 8V78L28 62L40 92L56 86L44 56H70z" fill="#ffffff" ${pen(7)}/>`,
  ),
  [update('pingmu2')]: picture(495, 330, window),
  [update('jindutiao')]: picture(387, 16, () => '<rect width="387" height="16" rx="8" fill="#d8ccd8"/>'),
  [update('jindutiao1')]: picture(40, 10, () => '<rect width="40" height="10" rx="5" fill="#ff8a4a"/>'),
  [update('tip1')]: hint('点一下鼠标'),
};
