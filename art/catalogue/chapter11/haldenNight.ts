/** Good night, as it is said with lamps: her room in the dark, his window, and a desk on which something blinks. */
import { lamp, litWindow } from '#art/catalogue/album/keepsakes';
import { lightAroundHim, underTheDoor } from '#art/catalogue/chapter4/underHerDoor';
import { glow } from '#art/kit/light';
import { nightSky, stars } from '#art/kit/outdoors/sky';
import { halves, panorama } from '#art/kit/panorama';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { type Ask, person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { WIDE } from '#art/kit/places/planes';
import { at, dim, fade, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, through } from '#art/picture';
import { cupFromBehind } from './haldenThings';

const HIGH = 1624;
const five = (name: string): string => `pack/chapter11/bg_5/${name}`;

/** The camera goes no further left than her window. */
const MOVED = 400;
/** What can be seen through her window, and where his is. */
const GLASS = { x: 509, y: 382, width: 558, height: 536 };
const HIS = { x: 330, y: 205, width: 150, height: 190 };

const pane = (x: number, y: number, fill: string): Drawing =>
  `<path d="M${x} ${y}h${HIS.width}v${HIS.height}h${-HIS.width}z" fill="${fill}" ${pen(9, '#5a4f94')}/><path d="M${x - 14} ${y + HIS.height}h${HIS.width + 28}v18h${-HIS.width - 28}z" fill="#5a4f94"/>`;

const hisHouse = (): Drawing =>
  stack(
    nightSky(GLASS.width, GLASS.height),
    stars(GLASS.width, 80, 12, 6),
    `<path d="M-10 60H${GLASS.width + 10}V${GLASS.height}H-10z" fill="#2c2860"/><path d="M-10 44H${GLASS.width + 10}V70H-10z" fill="#46408a"/>`,
    [-60, 135, 330, 525].flatMap(x => [205, 470].map(y => pane(x, y, '#17143c'))).join(''),
    glow(HIS.x + 75, HIS.y + 95, 260, '#ffc86a', 0.85),
    pane(HIS.x, HIS.y, '#ffdf9a'),
    `<g transform="translate(${HIS.x} ${HIS.y})">${through(
      HIS.width,
      HIS.height,
      stack(
        flood(HIS.width, HIS.height, '#ffeebc', '#ffc46a'),
        person('halden', { wearing: 'private', at: [64, 420], height: 390, bottom: 200 }),
        at(122, 166, lamp(), 0.24),
      ),
      fill =>
        `<path d="M0 0h${HIS.width}v${HIS.height}h${-HIS.width}z" fill="${fill}" ${pen(9, '#5a4f94')}/>`,
    )}</g>`,
  );

/** The only key that she has to press tonight. */
const lightSwitch = (): Drawing =>
  `<path d="M2052 700h48v62h-48z" fill="#fff0d0" ${pen(4, '#5a4f94')}/><path d="M2064 713h24v36h-24z" fill="#ffffff" ${pen(3, '#8a7ab0')}/>`;

/** What comes across the courtyard lies on her wall, with the bars of her window in it. */
const fromHisLamp = (): Drawing =>
  stack(
    glow(2060, 640, 420, '#ffc86a', 0.4),
    '<path d="M1850 380L2030 400V620L1850 610z M2056 403L2260 426V634L2056 622z M1850 640L2030 650V890L1850 890z M2056 652L2260 664V890L2056 890z" fill="#ffd890" fill-opacity=".34"/>',
    lightSwitch(),
  );

/** Her room without a light: only what stands against the window has an outline. */
const dark = (): Drawing =>
  stack(
    place('bedroomAfterFire', { width: WIDE, height: HIGH, time: 'day' }),
    dim(WIDE, HIGH, 0.74, '#0e1038'),
    fromHisLamp(),
    `<g transform="translate(${GLASS.x} ${GLASS.y})">${through(GLASS.width, GLASS.height, hisHouse(), fill => `<rect width="${GLASS.width}" height="${GLASS.height}" fill="${fill}"/>`)}</g>`,
    `<path d="M${GLASS.x + 252} ${GLASS.y}V${GLASS.y + GLASS.height}M${GLASS.x} ${GLASS.y + 176}H${GLASS.x + GLASS.width}" ${pen(14, '#2a2858')}/>`,
    `<path d="M944 334H1086L1080 470L1040 420L1034 514L996 424L978 508L950 420z" fill="#3a1c40"/>`,
    '<path d="M312 830H577V984H312z M726 880Q740 800 838 800L846 828L872 912L900 1010H880L856 920L800 904z M880 912q26 -26 50 0l14 120H866z" fill="#12102e"/>',
    glow(GLASS.x + 285, GLASS.y + 245, 620, '#ffc86a', 0.26),
  );

const moved = (draw: () => Drawing) => (): Drawing => `<g transform="translate(${-MOVED} 0)">${draw()}</g>`;

/** His window when the lamp is out. */
const out = (): Drawing =>
  stack(dim(460, 460, 0.001), glow(230, 230, 230, '#1c1a48', 0.92), at(155, 135, pane(0, 0, '#17143c')));

/** Across the courtyard, and his window with or without its lamp. */
export const across = (isLit: boolean): Drawing =>
  stack(
    nightSky(750, HIGH),
    stars(750, 120, 18, 6),
    `<path d="M-10 150H760V${HIGH}H-10z" fill="#2c2860"/><path d="M-10 128H760V166H-10z" fill="#46408a"/>`,
    [-345, 165, 675].flatMap(x => [310, 1010].map(y => at(x, y, pane(0, 0, '#17143c'), 2.8))).join(''),
    isLit ? at(165, 310, litWindow(at(232, 262, lamp(), 0.5)), 1.4) : '',
  );

/** He stands in it, and his hand has just been at the lamp; later he calls her, and stays. */
export const inHisWindow = (acting: Partial<Ask>): Drawing =>
  person('halden', {
    wearing: 'private',
    facing: 'right',
    eyes: 'reader',
    light: 'lamp',
    at: [168, 1008],
    height: 924,
    ...acting,
  });

/** What she saw two years ago, from the floor of her room. */
const whoseShadow = (): Drawing =>
  stack(
    dim(750, HIGH, 1, '#141230'),
    dim(750, 140, 1, '#2c2856'),
    at(-90, 130, stack(underTheDoor(), at(0, 334, lightAroundHim())), 1.24),
    fade(750, 760, 242, '#141230', 1),
  );

/** Her desk at the club: his cup, and a lamp. */
const desk = (): Drawing => {
  const metal = dyed('#5a5490');
  const drawer = (y: number): Drawing =>
    surface(path(`40,${y}! 710,${y}! 710,${y + 210}! 40,${y + 210}!`), fabrics.wood, { depth: 12 }) +
    `<path d="M320 ${y + 96}H430" stroke="#ffdca8" stroke-width="14" stroke-linecap="round"/>`;
  return stack(
    surface(path('-40,440! 790,440! 790,1600! -40,1600!'), fabrics.wood, { depth: 12 }),
    drawer(560) + drawer(800) + drawer(1040),
    surface(path('-40,352! 790,352! 790,470! -40,470!'), dyed('#e8b484'), { depth: 14 }),
    '<path d="M-40 352H790V366H-40z" fill="#ffe6c4"/><ellipse cx="545" cy="408" rx="120" ry="16" fill="#3a1a38" fill-opacity=".35"/>',
    at(230, 252, cupFromBehind(), 0.74),
    at(
      540,
      400,
      stack(
        surface(path('-9,-14! 9,-14! 9,-190! -9,-190!'), metal, { depth: 4 }),
        surface(path('-72,0 -60,-22 0,-30 60,-22 72,0 0,10'), metal, { depth: 9 }),
        surface(path('-96,-190! -56,-310! 56,-310! 96,-190! 0,-178'), metal, { depth: 16 }),
      ),
    ),
  );
};

const blink = (): Drawing =>
  stack(
    glow(230, 200, 230, '#ffd98a', 0.95),
    `<path d="M134 230L174 110H286L326 230z" fill="#fff0b8" ${pen(8)}/>`,
    '<path d="M134 234H326L420 410H40z" fill="#ffe9a8" fill-opacity=".35"/>',
  );

export const night: Catalogue = {
  ...panorama(five('screen0_night'), 'chengdu', 'night'),
  ...halves(five('screen4_dark'), moved(dark)),
  ...halves(
    five('screen4_lit'),
    moved(() => place('bedroomAfterFire', { width: WIDE, height: HIGH, time: 'night' }) + lightSwitch()),
  ),
  [five('hd/out.png')]: picture(460, 460, out),
  [five('hd/across.png')]: picture(750, HIGH, () => across(true)),
  [five('hd/startled.png')]: picture(420, 532, () => inHisWindow({ stance: 'holding', mood: 'surprised' })),
  [five('hd/calls.png')]: picture(420, 532, () =>
    inHisWindow({ stance: 'phoning', mood: 'surprised', furniture: false }),
  ),
  [five('hd/stays.png')]: picture(420, 532, () => inHisWindow({ stance: 'pocket', mood: 'smile' })),
  [five('hd/across_out.png')]: picture(750, HIGH, () => across(false)),
  [five('hd/shadow.png')]: picture(750, HIGH, whoseShadow),
  [five('hd/desk.png')]: picture(750, 1500, desk),
  [five('hd/blink.png')]: picture(460, 420, blink),
};
