/** What Varen and Halden do with their hands: two ice creams, a shoelace, a cup that one sees through them. */
import { backdrop } from '#art/catalogue/album/story/backdrop';
import { mild, pot, spicy } from '#art/catalogue/chapter1/hotPot';
import { grounds } from '#art/catalogue/chapter8/camp';
import { across, inHisWindow } from '#art/catalogue/chapter11/haldenNight';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import { dogSits } from '#art/kit/people/dog';
import { distant } from '#art/kit/people/draw/paint';
import type { Point } from '#art/kit/people/draw/points';
import type { Expression } from '#art/kit/people/head/expression';
import type { Pose as Look } from '#art/kit/people/head/space';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, dim, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { crown } from './blossom';
import { hotPotPlace } from './scenes';
import { oneShoeIsNotHis, ticket } from './things';

const iceCream = (colour: string, shade: string): Drawing =>
  stack(
    `<path d="M-52 0L0 190L52 0z" fill="#e8a860" ${pen(6)}/><path d="M-34 20L18 120M-6 12L34 70M34 20L-18 120M6 12L-34 70" stroke="#b87440" stroke-width="4"/>`,
    `<path d="M-70 6Q-84 -60 -40 -84Q0 -150 44 -84Q84 -56 70 6Q50 26 34 8Q16 30 0 8Q-18 30 -36 8Q-54 24 -70 6z" fill="${colour}" ${pen(6)}/><path d="M20 -92Q62 -60 52 -10" stroke="${shade}" stroke-width="12" fill="none" stroke-linecap="round"/>`,
  );

/** Both are hers. */
const iceCreams = (): Drawing =>
  stack(
    distant(at(-1250, 0, grounds()), 6),
    glow(375, 380, 520, '#fff6d8', 0.7),
    closeUp('halden', {
      wearing: 'private',
      at: [375, 360],
      head: 390,
      look: { yaw: -4, pitch: -6, tilt: -4 },
      mood: { open: 0.85, smile: 0.35, brow: 0.35, frown: -0.5, blush: 0.6, lean: 0 },
      reach: [
        { to: [170, 880], hold: 'clasp', angle: -80 },
        { to: [590, 880], hold: 'clasp', angle: -100 },
      ],
      held: at(160, 690, iceCream('#ffc0d0', '#ff9ab0')) + at(596, 690, iceCream('#fff0d0', '#f0d090')),
      light: 'day',
    }),
  );

/** He has sat down on a shoe, and means to stay. */
const onHisShoe = (strokes = false): Drawing =>
  stack(
    at(0, -290, backdrop('park', 'day', { soft: 5 })),
    distant('<path d="M-80 1310H830V1720H-80z" fill="#cdb89e"/>', 14),
    at(120, 20, crown(700, 300, 4)),
    person('halden', {
      wearing: 'private',
      stance: 'bowing',
      from: 34,
      at: [500, 860],
      height: 820,
      look: { yaw: 6, pitch: -8 },
      mood: { open: 0.9, brow: 0.7, smile: 0.2, gape: 0.1 },
      light: 'day',
    }),
    dogSits(420, 700, 0.6),
    strokes
      ? person('lira', {
          stance: 'crouching',
          facing: 'right',
          from: 80,
          at: [170, 890],
          height: 760,
          mood: 'smile',
          reach: [undefined, { to: [360, 660], hold: 'pat' }],
          light: 'day',
        })
      : '',
  );

/** What she has seen from her bed for fourteen years: a light, and somebody who looks past his book. */
const opposite = (): Drawing =>
  stack(
    across(true),
    `<svg x="165" y="310" width="420" height="532">${inHisWindow({
      stance: 'holding',
      look: { yaw: 6 },
      mood: { open: 0.8, smile: 0.4 },
      held: at(
        190,
        430,
        `<path d="M-84 -56Q-40 -74 0 -52Q40 -74 84 -56V60Q40 42 0 64Q-40 42 -84 60z" fill="#3f8f74" ${pen(6)}/><path d="M0 -52V64" ${pen(5)}/>`,
      ),
    })}</svg>`,
  );

/** Not to take her pulse. */
const hisHand = (): Drawing =>
  stack(
    backdrop('park', 'dusk', { soft: 5 }),
    at(640, 60, crown(520, 240, 9)),
    // It will be dark soon, and the lamps are lit.
    dim(750, 1624, 0.36, '#2a1c58'),
    glow(375, 420, 560, '#ffe8b0', 0.4),
    closeUp('halden', {
      wearing: 'private',
      at: [520, 390],
      head: 310,
      reach: [{ to: [145, 775], hold: 'offer', angle: -145 }],
      look: { yaw: -8, pitch: -6, tilt: 5 },
      mood: { open: 0.8, smile: 0.5, frown: -0.8, brow: 0.3, blush: 0.7, lean: 0 },
      light: 'dusk',
    }),
  );

/** He doesn't say a word. */
const laces = (): Drawing =>
  stack(
    backdrop('rooftop', 'night', { soft: 5 }),
    glow(375, 560, 460, '#ffd9a0', 0.35),
    `<path d="M-10 560H760M-10 700H760M60 560V860M300 560V860M540 560V860" fill="none" ${pen(14, '#6a62b0')}/>`,
    '<path d="M0 850H750V1624H0z" fill="#2f2b60"/><path d="M0 844H750V860H0z" fill="#5a54a0"/>',
    // All of the town is still awake.
    at(0, 1160, sparkle(750, 420, 130, ['#ffd27a', '#ffb070'], 2, 5)),
    oneShoeIsNotHis('M690 790H750V940H690z', () =>
      together(
        varied('shoe', {
          his: {
            mood: { open: 0.6, smile: 0.1, frown: -0.3 },
            act: {
              hips: '-0.8,1.75,0',
              lean: [32, 50, 58],
              right: ['1.95,0.62,-0.25', 'pinch', '0,0.3,-1', '0.6,-0.8,0.2'],
              left: ['1.85,0.62,0.1', 'pinch', '-0.2,0.3,1', '0.6,-0.8,-0.2'],
            },
          },
        }),
        {
          who: ['varen', 'lira'],
          wearing: ['modern'],
          at: [480, 890],
          height: 800,
          from: 76,
          light: 'lamp',
        },
      ),
    ),
  );

/** Whatever has a date on it says that he was here. */
const paper = (
  place: Drawing,
  what: Drawing,
  at: Point,
  look: Partial<Look>,
  mood: Partial<Expression>,
): Drawing =>
  stack(
    place,
    glow(at[0], at[1], 420, '#fff0c0', 0.8),
    closeUp('varen', {
      wearing: 'modern',
      at: [235, 400],
      head: 400,
      look: { yaw: -26, tilt: 4, ...look },
      mood: { open: 0.9, brow: 0.3, smile: 0.4, lean: 0, ...mood },
      reach: [undefined, { to: [at[0] + 30, at[1] + 190], hold: 'clasp', angle: -96 }],
      held: what,
      light: 'lamp',
    }),
  );

/** One sees the flowers of the cup through his hand. */
const cup = (): Drawing =>
  stack(
    `<path d="M-92 -120H92L76 120Q0 140 -76 120z" fill="#f4fbff" ${pen(7)}/><path d="M-92 -120Q0 -96 92 -120Q0 -146 -92 -120z" fill="#bfe4f4" ${pen(5)}/>`,
    [
      [-34, -30, '#ff8aa0'],
      [30, 10, '#ffb03a'],
      [-20, 70, '#7fb8ff'],
    ]
      .map(
        ([x, y, colour]) =>
          `${[0, 72, 144, 216, 288]
            .map(
              turn =>
                `<circle cx="${x}" cy="${Number(y) - 17}" r="13" fill="${colour}" transform="rotate(${turn} ${x} ${y})"/>`,
            )
            .join('')}<circle cx="${x}" cy="${y}" r="9" fill="#fff6c0"/>`,
      )
      .join(''),
  );

interface Dinner {
  /** How much of his hand is there. */
  there?: number;
  /** She has put hers on it. */
  holds?: boolean;
  look?: Partial<Look>;
  mood?: Partial<Expression>;
}

/** The light runs out of his hand first; hers doesn't mind. */
const hotPot = ({ there = 0.36, holds = false, look, mood }: Dinner = {}): Drawing =>
  stack(
    distant(hotPotPlace(), 6),
    closeUp('varen', {
      wearing: 'modern',
      at: [330, 330],
      head: 380,
      look: { yaw: -16, pitch: -18, tilt: 5, ...look },
      mood: { open: 0.7, brow: 0.3, frown: -0.6, smile: -0.1, gaze: [0.2, 0.6], lean: 0, ...mood },
      light: 'lamp',
    }),
    `<path d="M-10 800L760 760V1624H-10z" fill="#a85c3c" ${pen(7)}/><path d="M-10 812L760 772" stroke="#e8a070" stroke-width="8"/>`,
    at(430, 780, cup()),
    `<g opacity="${there}">${closeHand('varen', { wearing: 'modern', hold: 'cup', wrist: [250, 850], angle: -14, arm: 160, long: 250, light: 'lamp' })}</g>`,
    holds
      ? closeHand('lira', { hold: 'rest', wrist: [560, 872], angle: 204, arm: 24, long: 240, light: 'lamp' })
      : '',
    at(60, 1130, pot(spicy, mild).draw(), 1.1),
  );

/** The top line is the one that he shows her. */
const receipt = (): Drawing =>
  stack(
    `<path d="M-112 -250H112V250L90 232L67 250L45 232L22 250L0 232L-22 250L-45 232L-67 250L-90 232L-112 250z" fill="#fffdf6" ${pen(5)}/>`,
    words('6月20日', 0, -186, 48, '#e4504a'),
    words('两位', 0, -126, 48, '#e4504a'),
    '<path d="M-84 -86H84M-84 -44H10M46 -44H84M-84 -6H-6M54 -6H84M-84 32H20M50 32H84" stroke="#8a8aa8" stroke-width="8"/>',
  );

const onTheWayBack = (): Drawing =>
  paper(
    backdrop('shoppingStreet', 'night', { soft: 6 }),
    at(515, 540, receipt(), 0.94, 4),
    [515, 540],
    { pitch: -12 },
    { gaze: [0.7, 0.3], smile: 0.5 },
  );

const againstTheLamp = (): Drawing =>
  paper(
    backdrop('canteen', 'dusk', { soft: 6 }),
    at(535, 530, at(-340, -190, ticket()), 0.56, -82),
    [515, 540],
    { pitch: 10 },
    { gaze: [0.7, -0.3] },
  );

export const byHand = inFolder('pack/chapter9/turns', {
  opposite: whole(opposite),
  iceCreams: whole(iceCreams),
  dog: whole(() => onHisShoe()),
  dog_strokes: piece([20, 380, 480, 560], () => onHisShoe(true)),
  receipt: whole(onTheWayBack),
  ticket: whole(againstTheLamp),
  hand: whole(hisHand),
  laces: whole(laces),
  cup: whole(() => hotPot()),
  cup_held: piece([200, 640, 550, 340], () => hotPot({ holds: true })),
  cup_solid: piece([0, 640, 750, 340], () => hotPot({ holds: true, there: 1 })),
  cup_asks: piece([150, 110, 380, 460], () =>
    hotPot({
      look: { yaw: -10, pitch: -4 },
      mood: { open: 0.95, gaze: [0, 0], smile: 0.1, frown: -0.9, blush: 0.6 },
    }),
  ),
});
