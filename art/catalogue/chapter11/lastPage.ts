/** The last page of Varen's story: his name on paper, and a lamp that may go out. */
import { backdrop } from '#art/catalogue/album/story/backdrop';
import { glow } from '#art/kit/light';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, pen, stack, words } from '#art/kit/shapes';
import { keptSlice } from '#art/kit/things/cake';
import { type Catalogue, type Drawing, view } from '#art/picture';

const [WIDTH, HIGH] = [750, 1624];
const file = (name: string): string => `pack/chapter11/bg_5/vr/${name}.png`;
const INK = '#3a3a5c';

const line = (what: string, many: string, y: number): Drawing =>
  stack(
    `<text x="-132" y="${y}" font-family="ZCOOL KuaiLe" font-size="40" fill="${INK}">${what}</text>`,
    words(many, 108, y, 40, INK),
  );

/** The last one. Its middle is at 0, 0. */
const receipt = (): Drawing =>
  stack(
    surface(
      path(
        '-160,-270! -120,-256! -80,-270! -40,-256! 0,-270! 40,-256! 80,-270! 120,-256! 160,-270! 164,270! -160,270!',
      ),
      dyed('#fffaf0'),
      { depth: 10, light: [-0.8, 0.2] },
    ),
    words('留一块', 0, -180, 58, '#c8403a'),
    `<path d="M-130 -146H130M-130 70H130" ${pen(4, '#b8b0c8')} stroke-dasharray="10 10"/>`,
    line('草莓蛋糕', '× 1', -84),
    line('门', '× 1', -18),
    words('收银员', 0, 122, 34, '#8a8aa8'),
    words('Varen', 0, 200, 84, '#c8403a'),
  );

const hers = { hold: 'pinch', wrist: [640, 900], angle: -126, long: 190, light: 'lamp' } as const;

const lastReceipt = (): Drawing =>
  stack(
    backdrop('cakeShop', 'day', { soft: 7 }),
    glow(200, 260, 560, '#ffe6b0', 0.8),
    closeUp('varen', {
      wearing: 'baker',
      at: [222, 440],
      head: 400,
      look: { yaw: -16, pitch: -8, tilt: -5 },
      mood: { open: 0.85, squint: 0.4, brow: 0.2, frown: -0.8, smile: 1, lean: 0, blush: 0.8 },
      light: 'lamp',
    }),
    closeHand('lira', hers),
    at(492, 610, receipt(), 0.84, 5),
    closeHand('lira', { ...hers, part: 'thumb' }),
    surface(path('-20,1250! 770,1210! 770,1700! -20,1700!'), fabrics.wood, { depth: 12 }),
    at(300, 1400, keptSlice(), 1.7),
  );

/** Since May it has always been light somewhere here. */
const goodNight = (isLit: boolean): Drawing =>
  stack(
    backdrop('bedroom', 'night', { soft: 5 }),
    isLit ? glow(590, 560, 700, '#ffc46a', 0.9) : dim(WIDTH, HIGH, 0.5, '#10123c'),
    at(
      610,
      700,
      stack(
        `<path d="M-12 0h24v240h-24z" fill="${isLit ? '#a8643a' : '#3a3058'}" ${pen(6)}/><path d="M-70 -180h140l56 190h-252z" fill="${isLit ? '#ffe9b0' : '#4a4a7c'}" ${pen(6)}/>`,
        `<path d="M-40 10V140" ${pen(5, isLit ? '#8a5a3a' : '#2a2a54')}/>`,
      ),
    ),
    closeUp('lira', {
      wearing: 'pyjamas',
      at: [290, 520],
      head: 400,
      look: { yaw: -22, pitch: -6, tilt: 6 },
      eyes: 'ahead',
      mood: { open: isLit ? 0.7 : 0, squint: 0.4, brow: 0.3, frown: -0.6, smile: 0.8, lean: 0, blush: 0.7 },
      light: isLit ? 'lamp' : 'night',
    }),
    closeHand('lira', {
      wearing: 'pyjamas',
      hold: 'pinch',
      wrist: [600, 1010],
      angle: -100,
      arm: 100,
      long: 165,
      light: isLit ? 'lamp' : 'night',
    }),
    surface(path('-20,1300! 770,1270! 770,1700! -20,1700!'), fabrics.wood, { depth: 12 }),
    at(450, 1420, receipt(), 0.46, -16),
    isLit ? glow(610, 620, 330, '#ffdf9a', 0.9) : dim(WIDTH, HIGH, 0.45, '#0e1038'),
  );

export const lastPage: Catalogue = {
  [file('lastReceipt')]: view(WIDTH, HIGH, lastReceipt),
  [file('lampOn')]: view(WIDTH, HIGH, () => goodNight(true)),
  [file('lampOff')]: view(WIDTH, HIGH, () => goodNight(false)),
};
