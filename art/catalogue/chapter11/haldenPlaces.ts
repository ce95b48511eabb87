/** Where only Halden's route and endings lead: a cat's house, a roof, a flat, and the seventeen metres between two windows. */
import { thermos } from '#art/catalogue/album/keepsakes';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, nightSky, sky, stars } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { panorama } from '#art/kit/panorama';
import { cat } from '#art/kit/people/cat';
import { inLight } from '#art/kit/places/inLight';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { plant, slippers } from '#art/kit/things/decoration';
import { bowl } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, picture, through, view } from '#art/picture';
import { basin } from './haldenThings';

const HIGH = 1624;
const five = (name: string): string => `pack/chapter11/bg_5/${name}.png`;
const GREEN = '#3f9f7f';

const seen = (x: number, y: number, width: number, height: number, inside: Drawing): Drawing =>
  `<g transform="translate(${x} ${y})">${through(width, height, inside, fill => `<rect width="${width}" height="${height}" fill="${fill}"/>`)}</g>`;

/** The back seat of his car. The street runs by behind the glass, and somebody has been belted in. */
const car = (): Drawing =>
  stack(
    `<path d="M0 0H750V${HIGH}H0z M70 250Q74 200 130 196H640Q676 198 684 240L712 640Q712 676 676 680H64Q36 678 40 640z" fill="#40465c" fill-rule="evenodd"/>`,
    `<path d="M70 250Q74 200 130 196H640Q676 198 684 240L712 640Q712 676 676 680H64Q36 678 40 640z" fill="none" ${pen(16, '#23283c')}/><path d="M120 196L70 680H160L230 196z" fill="#ffffff" fill-opacity=".14"/>`,
    '<path d="M0 0H750V120Q375 170 0 120z" fill="#d8d4cc"/><path d="M0 120Q375 170 750 120V140Q375 190 0 140z" fill="#b4aeb0"/>',
    at(
      0,
      -96,
      stack(
        `<path d="M24 700Q30 640 100 636H300Q360 640 366 700V980H24z M384 700Q390 640 450 636H650Q720 640 726 700V980H384z" fill="#6f8f86" ${pen(8, '#23383a')}/>`,
        `<path d="M-10 930Q375 880 760 930V${HIGH + 100}H-10z" fill="#5c7a72" ${pen(8, '#23383a')}/>`,
        at(206, 930, basin(), 0.98),
        // Seat belts are for everybody.
        `<path d="M40 660L352 936" ${pen(30, '#23283c')}/><path d="M40 660L352 936" ${pen(18, '#4a5270')}/><path d="M330 904l44 34l-26 34l-44 -34z" fill="#e4503a" ${pen(6, '#23283c')}/>`,
      ),
    ),
  );

/** A screen with a keyboard before it, as five of them stand along the wall. */
const machine = (tint: string): Drawing =>
  `<path d="M-86 -120H86V-10H-86z" fill="#1c2040" ${pen(6)}/><path d="M-76 -110H76V-20H-76z" fill="${tint}"/><path d="M-76 -60Q-20 -90 20 -52T76 -70V-20H-76z" fill="#1c2040" fill-opacity=".4"/><path d="M-14 -10H14V10H-14z" fill="#1c2040"/><path d="M-80 12H80V28H-80z" fill="#fff3e0" ${pen(5)}/>`;

/** The base in Shanghai. The curtains are always drawn, so it is always the same hour. */
const base = (): Drawing =>
  stack(
    flood(750, 1000, '#8a6a8c', '#c88a7c'),
    Array.from({ length: 9 }, (_, row) =>
      Array.from(
        { length: 8 },
        (_, i) =>
          `<path d="M${i * 108 - (row % 2) * 54} ${150 + row * 62}h100v54h-100z" fill="#fff0e0" fill-opacity="${((row * 3 + i * 5) % 4) * 0.025 + 0.02}"/>`,
      ).join(''),
    ).join(''),
    `<path d="M0 128H750" ${pen(12, '#5a3f5c')}/><path d="M40 128Q60 400 30 700H250Q270 400 240 128z" fill="#d8604a" ${pen(7)}/><path d="M90 136Q104 400 84 694M146 136Q160 400 140 694M196 136Q210 400 194 694" ${pen(6, '#a8402f')} fill="none"/>`,
    at(420, 230, `<path d="M-150 -58H150V62H-150z" fill="#fff3da" ${pen(7)}/>`),
    words('场地负责人', 420, 224, 40, '#8a6a54'),
    words('Zeko', 420, 272, 48, '#e4503a'),
    glow(560, 560, 420, '#ffe0a0', 0.65),
    `<path d="M260 800H760V850H260z" fill="#fff0dc" ${pen(7)}/><path d="M290 850h30v220h-30z" fill="#a8785c"/>`,
    at(372, 772, machine('#4fb0c8')),
    at(690, 772, machine('#e88a5a')),
    // He has taken the place in the middle.
    at(534, 800, cat(), 0.8),
    `<path d="M0 990H750V${HIGH}H0z" fill="#8a5f54"/><path d="M0 990H750v16H0z" fill="#fff0e0"/><path d="M60 1010L-60 ${HIGH}M260 1010L180 ${HIGH}M490 1010L570 ${HIGH}M690 1010L810 ${HIGH}" ${pen(5, '#6a443e')}/>`,
  );

/** The office in Shanghai: very high up, and a river that makes a bend. */
const branch = (): Drawing =>
  stack(
    flood(750, 1000, '#e8eef4', '#c8d4e4'),
    seen(
      40,
      150,
      670,
      590,
      stack(
        sky(670, 590, 'day'),
        at(60, 60, cloud(230, '#ffffff', '#d8ecf8', 4)),
        at(0, 220, houses(670, 260, '#8fa8c8', '#e4f2fa', 21, 0.3)),
        `<path d="M0 480H670V590H0z" fill="#5f9cc0"/><path d="M0 470Q200 440 420 500T670 490V530Q460 560 300 520T0 540z" fill="#8fc4dc"/><path d="M120 520h90M400 560h120M560 512h60" ${pen(6, '#dff2fa')}/>`,
        at(
          500,
          474,
          `<path d="M-9 0L-3 -330H3L9 0z" fill="#7a6a9c"/><path d="M-40 0L-8 -120H8L40 0" fill="none" ${pen(9, '#7a6a9c')}/><circle cy="-130" r="36" fill="#d8788c" ${pen(5, '#5a4a7c')}/><circle cy="-230" r="24" fill="#d8788c" ${pen(5, '#5a4a7c')}/>`,
        ),
      ),
    ),
    `<path d="M26 136H724V754H26z M52 162V728H698V162z" fill="#ffffff" fill-rule="evenodd" ${pen(6, '#8a9ab4')}/><path d="M268 162V728M482 162V728" ${pen(14, '#ffffff')}/>`,
    at(375, 92, words('上海分部', 0, 0, 60, '#3a5f9c')),
    `<path d="M0 990H750V${HIGH}H0z" fill="#a8b4c8"/><path d="M-20 830H770V900H-20z" fill="#fffaf2" ${pen(8)}/><path d="M20 900H730V1200H20z" fill="#c8d0e0" ${pen(8)}/>`,
    at(120, 830, plant(120, '#f4eee4', '#4f9a72', 5), 1.6),
    at(
      420,
      812,
      `<path d="M-120 0L-96 -34H120L140 0z" fill="#ffffff" ${pen(6)}/><path d="M-70 -24H90M-80 -12H100" ${pen(4, '#b4bccc')}/>`,
    ),
  );

/** The morning of the finals: a bench, and a pot that is still warm. */
const park = (): Drawing =>
  stack(
    place('park', { width: 750, height: HIGH, time: 'day', at: [2290, 812] }),
    glow(120, 210, 560, '#ffeab0', 0.85),
    dim(750, HIGH, 0.08, '#ffcf8a'),
    `<path d="M90 930V1180M660 930V1180" ${pen(30, '#4a4458')}/>`,
    [640, 716, 792]
      .map(
        y =>
          `<path d="M40 ${y}H710V${y + 54}H40z" fill="#c8804f" ${pen(7)}/><path d="M40 ${y}H710v14H40z" fill="#e0a070"/>`,
      )
      .join(''),
    `<path d="M10 884H740L770 950H-20z" fill="#d8905c" ${pen(7)}/><path d="M-20 950H770v30H-20z" fill="#a8643c" ${pen(7)}/>`,
    at(610, 822, thermos(), 0.86),
    at(470, 890, bowl('#fff6e8'), 4.2),
  );

/** The roof of the hospital, at noon, with lunch for two. */
const roof = (): Drawing =>
  stack(
    place('rooftop', { width: 750, height: HIGH, time: 'day', at: [1330, 812] }),
    glow(120, 120, 520, '#fff0b8', 0.7),
    at(0, 470, houses(750, 340, '#9fb4d0', '#eef4fa', 27, 0.25)),
    at(0, 620, houses(750, 190, '#b8c8dc', '#ffffff', 6, 0.2)),
    at(
      600,
      400,
      `<path d="M-90 -90H90V90H-90z" fill="#ffffff" ${pen(8)}/><path d="M-22 -62H22V-22H62V22H22V62H-22V22H-62V-22H-22z" fill="#e4503a"/><path d="M-10 90H10V420H-10z" fill="#7a7ca0"/>`,
    ),
    `<path d="M-20 800H770V880H-20z" fill="#e4dce8" ${pen(8)}/><path d="M-20 880H770V${HIGH}H-20z" fill="#a89cc0"/>`,
    [200, 470]
      .map((x, i) =>
        at(
          x,
          792,
          stack(
            `<path d="M-110 -66H110V0H-110z" fill="${i ? '#f4b23a' : GREEN}" ${pen(7)}/><path d="M-110 -66H110v14H-110z" fill="#ffffff" fill-opacity=".4"/>`,
            `<path d="M-92 -66Q-60 -104 -20 -74T92 -66z" fill="#fffaf0" ${pen(5)}/><circle cx="40" cy="-78" r="20" fill="#a8503a" ${pen(5)}/><circle cx="-40" cy="-82" r="13" fill="#7fb86a"/>`,
            `<path d="M-130 -84L60 -120M-124 -98L66 -130" ${pen(8, '#b8603c')}/>`,
          ),
        ),
      )
      .join(''),
  );

/** His window. Behind it lies hers, small, and she has forgotten to switch off the light. */
const outside = (): Drawing =>
  stack(
    nightSky(330, 430),
    stars(330, 180, 14, 5),
    `<path d="M40 60H290V430H40z" fill="#2c2858"/><path d="M26 46H304V66H26z" fill="#3c3870"/>`,
    [0, 1, 2, 3]
      .flatMap(row => [0, 1, 2].map(i => `M${66 + i * 72} ${96 + row * 84}h50v50h-50z`))
      .map((pane, i) => `<path d="${pane}" fill="${i === 1 ? '#ffdf8a' : '#1c1a40'}"/>`)
      .join(''),
    glow(163, 121, 90, '#ffd27a', 0.9),
  );

const emptyFlat = (isLit: boolean): Drawing =>
  stack(
    flood(750, 640, isLit ? '#f2e6cc' : '#d8d4dc', isLit ? '#e0c8a4' : '#b8b4cc'),
    // Where pictures and shelves have been.
    isLit
      ? '<path d="M470 190h130v170h-130z M624 230h90v110h-90z M470 420h250v60h-250z" fill="#fff8e4" fill-opacity=".85"/>'
      : '',
    seen(64, 130, 330, 430, outside()),
    `<path d="M50 116H408V574H50z M78 144V546H380V144z" fill="#fffaf2" fill-rule="evenodd" ${pen(6)}/><path d="M229 144V546M78 330H380" ${pen(10, '#fffaf2')}/>`,
    // One key, pressed more often than any other.
    at(
      440,
      470,
      `<path d="M-26 -36H26V36H-26z" fill="#ffffff" ${pen(5)}/><path d="M-14 -22H14V22H-14z" fill="#d8ccb8" ${pen(4)}/>${glow(0, 0, 26, '#ffffff', 0.95)}`,
    ),
    `<path d="M0 640H750V${HIGH}H0z" fill="#b88a64"/><path d="M0 626H750v24H0z" fill="#fff6e4"/><path d="M0 760H750M0 900H750M0 1080H750M0 1320H750" ${pen(4, '#9a7050')}/><path d="M180 650V760M520 650V760M90 760V900M400 760V900M660 760V900M240 900V1080M560 900V1080" ${pen(4, '#9a7050')}/>`,
    isLit ? glow(400, 730, 460, '#fff3c8', 0.5, 0.4) : '',
    `<ellipse cx="400" cy="796" rx="190" ry="22" fill="#3a2340" fill-opacity=".3"/>`,
    // two pages, and the basin stands on them
    [8, 0]
      .map(turn =>
        at(
          530,
          790,
          `<path d="M0 -48L150 -60L166 18L14 34z" fill="#ffffff" ${pen(5)}/><path d="M44 -34L136 -42M48 -18L142 -26M50 -2L120 -8" ${pen(4, '#8a9ab4')}/>`,
          1,
          turn,
        ),
      )
      .join(''),
    at(400, 796, basin(), 1.05),
    at(
      404,
      672,
      `<path d="M-74 0L-62 -30H66L78 0L66 12H-62z" fill="#8fd0c0" ${pen(6)}/><path d="M-62 -14H70" ${pen(4, '#5f9c90')}/>`,
    ),
    isLit ? '' : dim(750, HIGH, 0.78, '#0c1030') + at(0, 0, glow(229, 250, 200, '#ffd27a', 0.4)),
  );

/** The hall of his flat: everything has its place, and some of it is hers. */
const hall = (): Drawing =>
  stack(
    flood(750, 1000, '#f4e6cc', '#e4ccaa'),
    // The kitchen, where somebody cooks.
    `<path d="M430 180H690V850H430z" fill="#ffe9a8" ${pen(9)}/>${glow(560, 480, 330, '#fff6d0', 0.9)}<path d="M450 560H690V850H450z" fill="#8fc4b0" ${pen(6)}/><path d="M450 540H690v26H450z" fill="#fffaf2" ${pen(6)}/>`,
    at(
      570,
      534,
      `<path d="M-74 -50H74L62 0H-62z" fill="#4a4458" ${pen(6)}/><path d="M74 -40h60" ${pen(14, '#3a2340')}/><path d="M-40 -70q-20 -50 6 -90t0 -70M20 -70q-20 -50 6 -90" fill="none" stroke="#ffffff" stroke-width="14" stroke-linecap="round" stroke-opacity=".85"/>`,
    ),
    // His coat.
    `<path d="M60 250H350" ${pen(18, '#8a5a3c')}/>`,
    at(
      170,
      262,
      `<path d="M0 -20V10M-56 20Q0 -10 56 20L96 60L84 380H-84L-96 60z" fill="#3f7a66" ${pen(7)}/><path d="M12 16L56 20L96 60L84 380H20z" fill="#2c5a4c"/><path d="M0 80V380M-56 20L0 96L56 20" fill="none" ${pen(5, '#1c3f38')}/><path d="M-70 250h50v70h-50z M24 250h50v70h-50z" fill="#356a58" ${pen(4, '#1c3f38')}/>`,
    ),
    `<path d="M0 850H750V${HIGH}H0z" fill="#c89a78"/><path d="M0 838H750v18H0z" fill="#fff6e4"/>`,
    // The red umbrella has come home.
    at(
      318,
      700,
      '<path d="M-20 -190L-34 60H6z" fill="#e4503a" stroke="#3a2340" stroke-width="6"/><path d="M-20 -190v-26q0 -22 24 -18" fill="none" stroke="#3a2340" stroke-width="9"/>',
      1,
      10,
    ),
    at(
      272,
      706,
      '<path d="M-20 -180L-34 60H6z" fill="#3a4a6c" stroke="#3a2340" stroke-width="6"/><path d="M-20 -180v-26q0 -22 -24 -18" fill="none" stroke="#3a2340" stroke-width="9"/>',
      1,
      -8,
    ),
    at(292, 842, basin(), 0.86),
    // Every pair that she has grown out of is still there.
    `<path d="M14 690H208V842H14z" fill="#c89060" ${pen(7)}/><path d="M26 702H196V830H26z" fill="#8a5a3c"/><path d="M20 766H202" ${pen(9, '#c89060')}/>`,
    [1.1, 1.4, 1.7, 2].map((size, i) => at(50 + i * 40, 756, slippers('#ff9a8a'), size)).join(''),
    at(70, 824, slippers('#ff9a8a'), 2.3),
    at(152, 824, slippers('#5fae94'), 2.6),
    `<path d="M60 ${HIGH}L120 950H640L700 ${HIGH}z" fill="#8fb8a8" ${pen(7)}/>`,
  );

const facade = (x: number, width: number, wall: string, seed: number): Drawing =>
  stack(
    `<path d="M${x} 40H${x + width}V900H${x}z" fill="${wall}" ${pen(8)}/>`,
    Array.from({ length: 5 }, (_, row) =>
      [0, 1]
        .map(i => {
          const left = x + 26 + i * (width / 2 - 8);
          const y = 90 + row * 156;
          const wide = width / 2 - 44;
          const hasPlant = (row * 2 + i + seed) % 3 === 0;
          return stack(
            `<path d="M${left} ${y}h${wide}v92h${-wide}z" fill="#bfe0ec" ${pen(6)}/><path d="M${left + wide / 2} ${y}v92" ${pen(5)}/><path d="M${left - 8} ${y + 92}h${wide + 16}v14h${-wide - 16}z" fill="#fff6e8" ${pen(4)}/>`,
            hasPlant
              ? `<path d="M${left + 6} ${y + 92}q10 -34 22 -6q12 -38 24 0q12 -30 20 6z" fill="#5fa86a"/>`
              : '',
          );
        })
        .join(''),
    ).join(''),
  );

/** Seventeen metres, and washing. */
const courtyard = (): Drawing =>
  stack(
    sky(750, 900, 'day'),
    at(250, 90, cloud(240, '#ffffff', '#d8ecf8', 6)),
    at(210, 560, houses(330, 300, '#b4c8dc', '#eef6fa', 9, 0.2)),
    facade(-30, 240, '#e8b898', 1),
    facade(540, 240, '#c8d8b8', 2),
    // Something burns.
    '<path d="M640 240q-60 -40 -24 -90t-30 -100" fill="none" stroke="#8a8494" stroke-width="30" stroke-linecap="round" stroke-opacity=".55"/>',
    `<path d="M206 330Q375 400 544 324" fill="none" ${pen(5)}/>`,
    at(262, 352, `<path d="M0 0H56V74H0z" fill="#ff9a8a" ${pen(5)}/>`, 1, 8),
    at(340, 366, `<path d="M0 0H70L62 88H8z" fill="#ffffff" ${pen(5)}/>`, 1, 1),
    at(430, 360, `<path d="M0 0H48V60H0z" fill="#7fc4e0" ${pen(5)}/>`, 1, -8),
    at(375, 880, streetTree('#7fb86a', 4, 330), 0.9),
    `<path d="M0 860H750V${HIGH}H0z" fill="#c8bca8"/><path d="M300 860H450L610 ${HIGH}H140z" fill="#e8dec8"/>`,
    at(150, 900, plant(120, '#c8704a', '#5fa86a', 7), 1.9),
    at(640, 900, plant(110, '#5f8ab8', '#5fa86a', 2), 1.9),
    glow(375, 200, 560, '#fff0c0', 0.4),
  );

export const places: Catalogue = {
  ...panorama('pack/chapter11/bg_5/screen1', 'campHall', 'day'),
  [five('screen29')]: picture(750, HIGH, car),
  [five('screen26')]: inLight([375, 420], branch),
  [five('screen27')]: inLight([560, 560], base),
  [five('screen28')]: view(750, HIGH, park),
  [five('screen9')]: inLight([200, 300], roof),
  [five('screen18')]: view(750, HIGH, () => emptyFlat(false)),
  [five('screen19')]: inLight([229, 330], () => emptyFlat(true)),
  [five('screen8')]: inLight([560, 480], hall),
  [five('screen20')]: inLight([375, 300], courtyard),
};
