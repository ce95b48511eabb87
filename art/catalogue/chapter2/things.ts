/** Things of chapter 2 that somebody picks up, looks at, or leaves lying. */

import { balloon } from '#art/kit/effects/balloon';
import { glow } from '#art/kit/light';
import { thing } from '#art/kit/modelled';
import { closeUp, person } from '#art/kit/people/person';
import { dark } from '#art/kit/people/silhouette';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, picture, through } from '#art/picture';
import { curtainHalf } from '#art/skeletons/peek';

const ink = pen();

/** Two children in yellow raincoats by a river, in a frame; 700 wide, standing on 0. */
export const raincoats = (): Drawing => {
  const inside = stack(
    flood(640, 390, '#b8c8d4', '#7f9cb0'),
    '<path d="M0 210h640v180H0z" fill="#4f7f96"/><path d="M20 250h150M240 290h190M470 244h130M90 340h160M380 350h170" stroke="#a8d0dc" stroke-width="7" stroke-linecap="round"/><path d="M0 196q160 -34 320 -8t320 -14v36H0z" fill="#6a8a64"/><path d="M0 330q330 -44 640 0v60H0z" fill="#8a7a5c"/>',
    ...(['littleHalden', 'littleLira'] as const).map((who, i) =>
      person(who, {
        wearing: 'raincoat',
        at: [250 + i * 150, 378],
        height: i ? 214 : 262,
        mood: i ? 'joking' : { smile: 0.4 },
      }),
    ),
    Array.from(
      { length: 36 },
      (_, i) =>
        `<path d="M${(i * 97) % 640} ${(i * 61) % 330}l-8 40" stroke="#ffffff" stroke-width="3" stroke-opacity=".6"/>`,
    ).join(''),
  );
  const glass = through(640, 390, inside, fill => `<rect width="640" height="390" fill="${fill}"/>`);
  return `<rect x="-350" y="-450" width="700" height="450" rx="10" fill="#fff6e2" ${ink}/><g transform="translate(-320 -420)">${glass}</g>`;
};

/** The hero whom everybody knows, 40 centimetres high in life and 440 here; one arm has been glued on. */
export const figurine = (): Drawing =>
  stack(
    `<ellipse cx="0" cy="-12" rx="150" ry="24" fill="#4a3a5c" ${ink}/>`,
    person('varen', { wearing: 'game', stance: 'hip', at: [0, -18], height: 430 }),
    // The glue has run a little.
    '<path d="M66 -322q22 10 34 30" fill="none" stroke="#e8f4ff" stroke-width="13" stroke-linecap="round"/><path d="M64 -330l12 16M82 -318l10 16M96 -304l8 14" stroke="#5a2a3a" stroke-width="4" stroke-linecap="round"/><ellipse cx="102" cy="-286" rx="6" ry="10" fill="#e8f4ff"/>',
  );

/** Open, so that it dries; 460 wide, standing on 0. */
export const redUmbrella = (): Drawing =>
  `<path d="M10 -318L112 -28" stroke="#5a3a48" stroke-width="11" stroke-linecap="round"/><path d="M100 -62L112 -28q12 30 40 20q26 -11 15 -38" fill="none" stroke="#8a5a3a" stroke-width="16" stroke-linecap="round"/><path d="M-210 -60Q-190 -300 10 -318Q170 -310 210 -180Q150 -180 120 -128Q50 -130 10 -80Q-60 -94 -104 -40Q-150 -70 -210 -60z" fill="#e0443c" ${ink}/><path d="M10 -318Q90 -230 120 -128M10 -318Q0 -190 10 -80M10 -318Q-90 -190 -104 -40" fill="none" stroke="#8a2430" stroke-width="6"/><path d="M-190 -90Q-160 -250 -20 -296" fill="none" stroke="#ff9a88" stroke-width="12" stroke-linecap="round"/>`;

const seenNear = (draw: () => Drawing) =>
  picture(750, 450, () =>
    stack(flood(750, 450, '#ffe2b8', '#e89a7a'), glow(375, 200, 380, '#fff6dc', 0.8), draw()),
  );

/** The third bowl. */
const bowl = (): Drawing =>
  stack(
    at(180, 96, steam(220, 100, 0.7)),
    `<ellipse cx="180" cy="322" rx="130" ry="18" fill="#1a0a18" fill-opacity=".4"/><path d="M14 150q10 166 110 172h112q100 -6 110 -172z" fill="#fff6ea" ${ink}/><path d="M40 214q140 44 280 0" fill="none" stroke="#e0503c" stroke-width="13"/><path d="M236 322q100 -6 110 -172h-50q0 130 -60 172z" fill="#d8c0c0"/><ellipse cx="180" cy="150" rx="167" ry="54" fill="#ffffff" ${ink}/><ellipse cx="180" cy="154" rx="140" ry="40" fill="#d8442c"/><ellipse cx="160" cy="146" rx="96" ry="22" fill="#f0683c"/>`,
  );

export const tripe = (): Drawing =>
  `<path d="M8 60Q20 8 80 22Q120 -6 160 24Q204 30 196 70Q180 104 130 92Q90 116 56 92Q14 96 8 60z" fill="#9a7a86" ${ink}/><path d="M34 54q30 -22 60 0t60 0M50 76q26 -16 48 0t44 -4" fill="none" stroke="#e0c8d0" stroke-width="7" stroke-linecap="round"/>`;

/** Closed, its corners round with use. */
const cover = (): Drawing =>
  `<path d="M96 60h500q24 0 24 26v540q0 24 -24 24H96z" fill="#ffffff" stroke="#8a8aa0" stroke-width="6"/><path d="M74 44h510q22 0 22 24v560q0 22 -22 22H74q-24 0 -24 -24V70q0 -26 24 -26z" fill="#3f7f68" ${ink}/><path d="M120 44v606" stroke="#2a5a4a" stroke-width="14"/><path d="M560 44h24v606h-24z" fill="#e0b45a"/><path d="M150 84h370" stroke="#6fb094" stroke-width="8" stroke-linecap="round"/>`;

/** Two white pages. */
const open = (): Drawing =>
  `<path d="M20 90Q190 50 350 96Q510 50 680 90V610Q510 570 350 616Q190 570 20 610z" fill="#fffaf0" ${ink}/><path d="M350 96V616" stroke="#c8b8a8" stroke-width="8"/>`;

/** Seven nights, and a crack beside each of them. */
const nights = (): Drawing =>
  stack(
    open(),
    [0, 1, 2, 3, 4, 5, 6]
      .map(i => {
        const [x, y] = i < 4 ? [70, 170 + i * 104] : [400, 170 + (i - 4) * 104];
        return `<path d="M${x} ${y}h34M${x + 50} ${y - 22}l-10 44M${x + 62} ${y}h44" fill="none" stroke="#3a4a6c" stroke-width="9" stroke-linecap="round"/><path d="M${x + 150} ${y - 36}l22 26l-16 12l28 34" fill="none" stroke="#c8382c" stroke-width="8" stroke-linejoin="round" stroke-linecap="round"/>`;
      })
      .join(''),
  );

/** His own hand, drawn as only somebody draws who has to mend it. */
const pages = (): Drawing =>
  stack(
    open(),
    words('T.', 92, 180, 76, '#2a3a5c'),
    `<g fill="none" stroke="#3a4a6c" stroke-linecap="round" stroke-linejoin="round" stroke-width="7"><path d="M150 560Q140 470 136 420Q104 380 92 330Q106 318 122 336L144 372Q136 300 138 240Q154 226 164 244L172 340Q174 270 182 218Q200 208 208 226L206 340Q216 270 230 230Q248 226 250 246L240 350Q254 300 270 278Q288 278 284 298L262 400Q250 440 246 470Q250 520 254 560"/><path d="M146 452q50 18 104 0M150 480q50 18 98 2" stroke="#e0503c" stroke-width="8"/><path d="M176 420l10 30M206 424l2 30M230 420l-6 30" stroke-width="4"/></g><path d="M262 456q40 -4 60 -34" fill="none" stroke="#e0503c" stroke-width="6"/>`,
    words('最多', 514, 250, 62, '#2a3a5c'),
    words('一个赛季', 514, 336, 62, '#c8382c'),
    '<path d="M420 360q96 18 190 0" fill="none" stroke="#c8382c" stroke-width="8" stroke-linecap="round"/><path d="M410 440h200M410 486h180M410 532h130" stroke="#b8c0d4" stroke-width="8" stroke-linecap="round"/>',
  );

/** He as he sits at breakfast: there, paler, nearly gone. What is behind him shows through. */
const fading = (share: number) =>
  picture(435, 434, () =>
    stack(
      `<g opacity="${share}">${closeUp('varen', { wearing: 'modern', at: [220, 220], head: 330, mood: 'surprised' })}</g>`,
      share < 0.5
        ? '<path d="M70 250Q60 40 220 46Q380 40 372 250M30 424Q50 360 120 340M410 424Q390 360 320 340" fill="none" stroke="#ffffff" stroke-width="7" stroke-dasharray="16 16" stroke-linecap="round"/>'
        : '',
    ),
  );

/** The door of her fridge: what one should not be able to read through somebody. */
const fridgeDoor = (): Drawing =>
  stack(
    flood(750, 540, '#bfe4e8', '#7fb8c8'),
    '<path d="M0 0h750v16H0z M0 524h750v16H0z" fill="#3a2340"/><path d="M690 60v300" stroke="#f4f8fa" stroke-width="26" stroke-linecap="round"/>',
    at(
      215,
      250,
      `<path d="M-160 -70h320v160h-320z" fill="#fff6c8" ${ink}/>${words('买菜！', 0, 0, 62, '#e0503c')}${words('（不是买外套）', 0, 56, 34, '#5a3a48')}`,
      1,
      -5,
    ),
    at(
      520,
      330,
      `<path d="M-110 -60h220v130h-220z" fill="#ffd8e0" ${ink}/>${words('胃药 一天两次', 0, 2, 28, '#3a5a4c')}${words('—— Halden', 0, 44, 28, '#3a5a4c')}`,
      1,
      6,
    ),
  );

/** Halden's desk from above. The notebook lies on it by itself, and not straight. */
const desk = (): Drawing =>
  stack(
    flood(750, 1624, '#e0a878', '#b06e4e'),
    [170, 470, 900, 1260]
      .map(
        y =>
          `<path d="M0 ${y}q380 26 750 -10" fill="none" stroke="#a8653f" stroke-width="6" stroke-opacity=".5"/>`,
      )
      .join(''),
    '<rect x="96" y="206" width="558" height="640" rx="14" fill="#4a2a3c" fill-opacity=".3"/><rect x="86" y="190" width="558" height="640" rx="14" fill="#6a4660" stroke="#3a2340" stroke-width="6"/>',
    // The pen and the ruler, and clips that stand in line.
    `<rect x="110" y="214" width="22" height="330" rx="10" fill="#2a3a5c" ${ink}/><path d="M110 250h22" stroke="#ffd88a" stroke-width="8"/><path d="M112 544h18l-9 34z" fill="#ffd88a" ${ink}/>`,
    `<rect x="592" y="214" width="40" height="590" fill="#ffe9b0" ${ink}/>${Array.from({ length: 19 }, (_, i) => `<path d="M632 ${240 + i * 30}h-${i % 5 ? 12 : 22}" stroke="#5a3a48" stroke-width="4"/>`).join('')}`,
    [0, 1, 2, 3, 4, 5, 6]
      .map(
        i =>
          `<path transform="translate(${176 + i * 58} 776)" d="M-10 20V-16a10 10 0 0 1 20 0V18a6 6 0 0 1 -12 0V-10" fill="none" stroke="#dfe6f4" stroke-width="5" stroke-linecap="round"/>`,
      )
      .join(''),
    glow(300, 420, 560, '#fff2d0', 0.35),
  );

/** His boots, and who has been following them all morning. */
const shadow = (): Drawing => {
  const stands = { wearing: 'game', stance: 'standing', seen: 'front', at: [0, 0], height: 1500 } as const;
  return stack(
    flood(750, 1624, '#e8d4b8', '#c8a890'),
    Array.from(
      { length: 9 },
      (_, i) =>
        `<path d="M0 ${90 + i * i * 22}h750" stroke="#a88a78" stroke-width="${4 + i}" stroke-opacity=".6"/>`,
    ).join(''),
    [-4, -3, -2, -1, 0, 1, 2, 3, 4]
      .map(
        i =>
          `<path d="M${375 + i * 90} 0L${375 + i * 260} 1624" stroke="#a88a78" stroke-width="6" stroke-opacity=".5"/>`,
      )
      .join(''),
    `<g transform="translate(330 320) skewX(-8) scale(1 -.36)" opacity=".62">${dark(person('varen', stands), '#3a2a5c')}</g>`,
    at(330, 330, person('varen', { ...stands, light: 'day' })),
  );
};

/** The curtain is drawn aside: a mirror, and a cloak that has been hung up with care. */
const openBooth = (isInside = false): Drawing =>
  stack(
    flood(424, 800, '#8a5a6c', '#5a3048'),
    '<rect x="150" y="70" width="210" height="600" rx="12" fill="#bfe0ea" stroke="#ffc869" stroke-width="12"/><path d="M170 90h80L170 420z" fill="#ffffff" fill-opacity=".5"/><path d="M0 740h424v60H0z" fill="#3a1c30"/>',
    `<path d="M392 150v-30" stroke="#ffc869" stroke-width="9"/><path d="M392 146q-50 20 -62 100l-24 420q60 26 118 0V146z" fill="#b8242a" ${ink}/><path d="M372 200q-20 200 -22 450" fill="none" stroke="#7a1420" stroke-width="8"/>`,
    isInside
      ? person('varen', {
          wearing: 'modern',
          stance: 'standing',
          at: [226, 772],
          height: 640,
          mood: { smile: 0.5, brow: 0.3 },
          light: 'room',
        })
      : '',
    [0, 1, 2]
      .map(
        i =>
          `<path d="M${i * 38} 0h42q-12 400 0 ${780 + (i % 2) * 12}h-42q12 -400 0 -${780 + (i % 2) * 12}z" fill="${i % 2 ? '#a83a58' : '#8a2c4c'}" stroke="#5a1c38" stroke-width="3"/>`,
      )
      .join(''),
  );

/** Named by the lists of what loads first, and shown nowhere. */
const unseen = ['1/long11', '2/long5', '2/pop2', '2/screen2', '3/fingerbg', '3/point', '3/quanbg'];

export const things: Catalogue = {
  ...Object.fromEntries(unseen.map(name => [`pack/chapter2/bg_${name}.png`, picture(2, 2, () => '')])),
  'pack/chapter2/bg_3/rolebg.png': picture(750, 540, fridgeDoor),
  'pack/chapter2/bg_3/role1.png': fading(1),
  'pack/chapter2/bg_3/role2.png': fading(0.5),
  'pack/chapter2/bg_3/role3.png': fading(0.14),
  'pack/chapter2/bg_3/pop.png': balloon({ text: '！', mood: 'shout', size: 76 }),
  'pack/chapter2/bg_2/lianbg.png': picture(750, 1624, () =>
    stack(flood(750, 1624, '#f8e4cc', '#d8a890'), glow(375, 420, 620, '#fff6dc', 0.9)),
  ),
  'pack/chapter2/bg_2/lianbg1.png': picture(390, 1624, curtainHalf),
  'pack/chapter2/bg_2/lianbg2.png': picture(390, 1624, curtainHalf),
  'pack/chapter2/bg_2/shadow.png': picture(750, 1624, shadow),
  'pack/chapter2/bg_2/booth.png': picture(424, 800, () => openBooth()),
  'pack/chapter2/bg_2/dressed.png': picture(424, 800, () => openBooth(true)),
  'pack/chapter2/bg_4/desk.png': picture(750, 1624, desk),
  'pack/chapter2/bg_1/wan1.png': picture(360, 346, bowl),
  'pack/chapter2/bg_1/wan2.png': picture(206, 112, tripe),
  'pack/chapter2/bg_3/dialog1.png': seenNear(() => at(375, 430, raincoats(), 0.9)),
  'pack/chapter2/bg_3/dialog2.png': seenNear(() => at(375, 800, figurine(), 1.7)),
  'pack/chapter2/bg_4/book1.png': thing(700, 700, cover),
  'pack/chapter2/bg_4/book2.png': thing(700, 700, cover),
  'pack/chapter2/bg_4/book3.png': picture(700, 700, pages),
  'pack/chapter2/bg_4/nights.png': picture(700, 700, nights),
};
