/** Teoric's best ending, under the awning: two years of letters to a machine; and his face, when she opens her eyes. */
import { dinosaur } from '#art/catalogue/chapter7/dinosaur';
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';

/** The lamp over the door. */
export const lamp = { rim: '#ffe0a8', air: '#ff9a7a', strength: 0.24 };
const INK = '#2a3566';

/** The awning from below, and the rain that it keeps off. */
export const awning = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#46549c', '#c87a90'),
    distant(
      stack(
        Array.from({ length: 9 }, (_, i) => {
          const [far, near] = [375 + (i - 4.5) * 108, 375 + (i - 4.5) * 260];
          return `<path d="M${far} 330h108L${near + 260} -20h-260z" fill="${i % 2 ? '#fff4e6' : '#d8503c'}"/>`;
        }).join(''),
        '<path d="M-20 318H770V346H-20z" fill="#8a3444"/>',
        Array.from(
          { length: 16 },
          (_, i) =>
            `<path d="M${i * 50 + 8} ${356 + ((i * 67) % 330)}v${50 + ((i * 31) % 40)}" stroke="#cfe0ff" stroke-width="6" stroke-linecap="round" stroke-opacity=".7"/>`,
        ).join(''),
      ),
      3,
    ),
    glow(560, 130, 330, '#ffe6a8', 0.9),
  );

const paper = (colour: string, more = ''): Drawing =>
  surface(path('-170,-104! 170,-108! 174,104! -168,108!'), dyed(colour), { depth: 8, more });

/** He has never known what else to write. */
const letter = (x: number, y: number, turn: number, size = 1): Drawing =>
  at(
    x,
    y,
    stack(
      paper('#fff6e4'),
      '<path d="M112 -88h44v52h-44z" fill="#8fc4e0"/><path d="M120 -50l12 -22l8 10l6 -8l6 20z" fill="#f8fcff"/>',
      '<path d="M84 -70q14 -8 28 0M84 -56q14 -8 28 0" fill="none" stroke="#b8607a" stroke-width="4"/>',
      at(-112, 26, words('五', 0, 0, 74, INK), 1, -6),
      at(-34, 30, words('号', 0, 0, 68, INK), 1, 4),
      at(42, 22, words('机', 0, 0, 74, INK), 1, -3),
      at(120, 74, words('收', 0, 0, 58, INK), 1, 7),
    ),
    size,
    turn,
  );

/** Nobody has dared to open one. */
const sealed = (x: number, y: number, turn: number, size = 1): Drawing =>
  at(
    x,
    y,
    paper(
      '#f4e4d0',
      '<path d="M-166 100L-20 6M170 98L24 6" stroke="#c8a898" stroke-width="4"/><path d="M-168 -102L0 30L168 -104" fill="#fff6e4" stroke="#a88a8c" stroke-width="5" stroke-linejoin="round"/><circle cy="18" r="17" fill="#4a9cd8"/>',
    ),
    size,
    turn,
  );

/** One for every match. */
const drawer = (): Drawing =>
  stack(
    `<path d="M-20 742H770V${HEIGHT}H-20z" fill="#b8683f" ${pen(6)}/><path d="M-20 768H770V${HEIGHT}H-20z" fill="#7a3c3c"/>`,
    sealed(130, 930, -12, 0.8),
    letter(620, 930, 10, 0.8),
    letter(370, 918, -3, 0.86),
    letter(90, 1080, 12),
    letter(660, 1080, -8),
    letter(380, 1070, -5),
    sealed(650, 1240, 16, 1.2),
    letter(90, 1270, -18, 1.2),
    letter(620, 1520, -10, 1.5),
    sealed(110, 1550, 14, 1.5),
    letter(380, 1320, -4, 1.35),
  );

interface Faces {
  his?: Partial<Expression>;
  hers?: Partial<Expression>;
  /** He looks at her instead of at what he has written. */
  asks?: boolean;
  /** Whoever has kept them all looks in, too. */
  isProud?: boolean;
}

/** Only fingers come over its edge. */
const holding = (who: 'lira' | 'teoric', x: number, y: number, angle: number, left = false): Drawing =>
  closeHand(who, {
    hold: 'typing',
    part: 'fingers',
    wrist: [x, y - 84],
    angle,
    long: who === 'lira' ? 190 : 212,
    left,
    light: lamp,
  });

/** Seen from where the letters lie. */
const lookIn = ({ his, hers, asks = false, isProud }: Faces = {}): Drawing =>
  stack(
    awning(),
    isProud
      ? closeUp('cafeOwner', {
          at: [372, 330],
          head: 290,
          look: { yaw: 2, pitch: 8, tilt: 4 },
          mood: { open: 0.9, smile: 1, gape: 0.4, lean: 0, brow: 0.5, gaze: [0, 0.5] },
          light: lamp,
          bottom: 700,
        })
      : '',
    closeUp('teoric', {
      wearing: 'private',
      at: isProud ? [636, 450] : [560, 410],
      head: isProud ? 310 : 366,
      look: asks ? { yaw: 34, pitch: 0, tilt: -10 } : { yaw: 16, pitch: 10, tilt: -10 },
      eyes: asks ? 'ahead' : 'reader',
      mood: {
        open: 0.85,
        smile: 0.2,
        lean: 0,
        frown: -0.6,
        brow: 0.2,
        blush: 0.8,
        gaze: asks ? [0, 0.2] : [-0.2, 0.5],
        ...his,
      },
      light: lamp,
    }),
    closeUp('lira', {
      at: isProud ? [114, 500] : [196, 480],
      head: isProud ? 310 : 366,
      facing: 'right',
      look: { yaw: -14, pitch: 10, tilt: 12 },
      mood: {
        open: 1.05,
        smile: 0,
        lean: 0,
        frown: -0.8,
        brow: 0.5,
        blush: 0.5,
        gape: 0.25,
        gaze: [0.2, 0.5],
        ...hers,
      },
      light: lamp,
    }),
    drawer(),
    holding('lira', 104, 752, 86, true),
    holding('lira', 300, 752, 94),
    holding('teoric', 462, 752, 86, true),
    holding('teoric', 664, 752, 94),
  );

/** He has asked for the name, and now he knows where to write it. */
const forHer = (): Drawing =>
  stack(
    letter(380, 1310, -5, 1.36),
    at(
      380,
      1310,
      stack(
        `<path d="M-146 8Q-20 -8 108 -4M-140 -10Q10 12 104 10" fill="none" stroke="${INK}" stroke-width="8" stroke-linecap="round"/>`,
        words('Lira', -60, -42, 66, '#d8405c'),
      ),
      1.36,
      -5,
    ),
    closeHand('teoric', {
      wearing: 'private',
      hold: 'take',
      wrist: [690, 1490],
      angle: -150,
      arm: 40,
      long: 230,
      light: lamp,
    }),
    // hers, and still crooked
    at(
      606,
      1440,
      `<rect x="-66" y="-26" width="132" height="52" rx="24" fill="#ffd98a" ${pen(4)}/><path d="M-28 -24h56v48h-56z" fill="#fff3d0"/>${at(0, 20, dinosaur(), 0.09)}`,
      0.9,
      48,
    ),
  );

/** When she opens her eyes. */
const him = (his: Partial<Expression> = {}): Drawing =>
  stack(
    awning(),
    closeUp('teoric', {
      wearing: 'private',
      at: [375, 345],
      head: 680,
      look: { yaw: 5, pitch: -6, tilt: -8 },
      mood: {
        open: 0.95,
        smile: 0.2,
        lean: 0,
        frown: -0.5,
        brow: 0.25,
        blush: 1,
        gape: 0.12,
        ...his,
      },
      light: lamp,
    }),
    forHer(),
  );

/** Where their faces are: his in the first picture, hers, and his alone. */
const his = [340, 110, 410, 632] as const;
const keeper = [0, 110, 750, 654] as const;
const hers = [60, 380, 312, 330] as const;
const alone = [150, 330, 450, 370] as const;

const ran: Partial<Expression> = { open: 0.9, gape: 0.3, smile: 0.3, tears: 1, blush: 0.9, gaze: [0.9, 0] };

export const lettersForFive: Catalogue = inFolder('pack/chapter11/bg_5/trq/letters', {
  drawer: whole(() => lookIn()),
  asks: piece(his, () => lookIn({ asks: true })),
  keeper: piece(keeper, () => lookIn({ isProud: true })),
  // Not a passer-by.
  ran: piece(hers, () => lookIn({ hers: ran })),
  shut: piece(hers, () => lookIn({ hers: { open: 0, tears: 1, gape: 0, smile: -0.3, blush: 0.9 } })),
  him: whole(() => him()),
  smiles: piece(alone, () => him({ smile: 0.8, open: 0.85, gape: 0, squint: 0.3, frown: -0.7 })),
  // Two years, and somebody speaks of a key.
  aside: piece(alone, () => him({ smile: 0.1, gape: 0, open: 0.9, gaze: [-1, 0.1], brow: 0 })),
});
