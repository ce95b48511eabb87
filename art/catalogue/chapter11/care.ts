/** His right hand, which nobody has seen for a month, and what she has to patch it up with. */
import { dinosaur } from '#art/catalogue/chapter7/dinosaur';
import { glow } from '#art/kit/light';
import { framed } from '#art/kit/panel';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, type Picture, picture } from '#art/picture';

const file = (name: string): string => `pack/chapter11/bg_1/${name}.png`;
const SIZE = { width: 700, height: 1100 };
const over = (draw: () => Drawing): Picture => picture(SIZE.width, SIZE.height, draw);

const table = (): Drawing =>
  stack(
    flood(700, 1100, '#e4f4f0', '#a8d4cc'),
    glow(240, 330, 420, '#ffffff', 0.9),
    `<path d="M-20 120Q330 60 560 130L600 620Q300 680 -20 620z" fill="#ffffff" ${pen(6, '#9fc4c0')}/><path d="M10 170Q320 110 530 176M20 570Q300 624 556 576" fill="none" stroke="#8fd0c4" stroke-width="9"/>`,
    closeHand('teoric', {
      wearing: 'withoutCoat',
      hold: 'back',
      wrist: [236, 520],
      angle: -88,
      arm: 118,
      long: 400,
    }),
    `<path d="M300 690H690V940H300z" fill="#f4f8fa" ${pen(8, '#7f9aa8')}/><path d="M326 716H664V914H326z" fill="#d8e8ee"/>`,
  );

const scratch = (): Drawing =>
  `<g fill="none" stroke-linecap="round"><path d="M168 372Q222 330 292 318M190 398Q240 364 300 352M216 418Q250 396 286 388" stroke="#d8403a" stroke-width="13"/><path d="M168 372Q222 330 292 318M190 398Q240 364 300 352" stroke="#ff8a7a" stroke-width="5"/></g><circle cx="306" cy="372" r="9" fill="#d8403a"/><circle cx="160" cy="392" r="6" fill="#d8403a"/>`;

const bottle = (): Drawing =>
  at(
    572,
    330,
    `<path d="M-40 -150H40V-110H-40z" fill="#34508c" ${pen(7)}/><path d="M-66 -110H66V150H-66z" fill="#b8743a" ${pen(8)}/><path d="M-66 -40H66V90H-66z" fill="#fffaf0" ${pen(5)}/>${words('消毒', 0, 44, 52, '#c8403a')}`,
  );

/** Adults' plasters have run out. */
export const plaster = (): Drawing =>
  stack(
    `<rect x="6" y="6" width="208" height="98" rx="46" fill="#ffd98a" ${pen(6)}/><rect x="62" y="12" width="96" height="86" fill="#fff3d0"/>`,
    at(104, 92, dinosaur(), 0.17),
    [30, 46, 174, 190]
      .map(
        x =>
          `<circle cx="${x}" cy="40" r="4" fill="#d8a04a"/><circle cx="${x}" cy="70" r="4" fill="#d8a04a"/>`,
      )
      .join(''),
  );

const advice = (text: string): Picture => picture(580, 96, () => words(text, 290, 64, 46, '#ffffff'));

export const care: Catalogue = {
  [file('wu_shang3')]: over(() => framed(SIZE, table())),
  [file('wu_shang6')]: over(scratch),
  [file('wu_shang8')]: over(bottle),
  [file('wu_shang2')]: over(() => at(143, 288, plaster())),
  [file('wu_shang1')]: picture(220, 110, plaster),
  [file('wu_shang9')]: picture(300, 190, () =>
    stack(
      `<path d="M60 44L284 170" ${pen(20)}/><path d="M60 44L284 170" stroke="#f4e4c8" stroke-width="10" stroke-linecap="round"/>`,
      `<ellipse cx="52" cy="40" rx="44" ry="29" fill="#ffffff" ${pen(6)} transform="rotate(30 52 40)"/>`,
    ),
  ),
  [file('wu_shang7')]: picture(
    580,
    96,
    () => `<rect x="4" y="4" width="572" height="88" rx="44" fill="#34606a"/>`,
  ),
  [file('wu_shang4')]: advice('按住圆圈，往上擦'),
  [file('wu_shang5')]: advice('按住圆圈，往上贴'),
};
