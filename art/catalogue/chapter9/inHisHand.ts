/** Episode 2: what Halden takes from people lies in his hand, and hers lets go of him. */
import { sparkle } from '#art/kit/effects/marks';
import { blend, glow, ramp } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { nightSky, stars } from '#art/kit/outdoors/sky';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import type { Pose as Look } from '#art/kit/people/head/space';
import type { Light } from '#art/kit/people/light';
import { closeUp } from '#art/kit/people/person';
import { closeHand, little } from '#art/kit/people/shots';
import { at, stack } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';
import { cityInTheClouds, townAtNight } from './bothAlight';

/** It comes from what he holds. */
const shine: Light = { rim: '#ffd27a', air: '#4a3a9c', strength: 0.36 };

/** Below the words there is little light, except on their hands. */
const rail = (): Drawing => {
  const [definition, dusk] = ramp([
    [0, '#1a1a56', 0],
    [0.5, '#1a1a56', 0.6],
    [1, '#1a1a56', 0.8],
  ]);
  return `${definition}<rect y="960" width="750" height="664" fill="${dusk}"/><path d="M-10 1372L760 1330V1374L-10 1418z" fill="#2a2456"/><path d="M-10 1372L760 1330v11L-10 1384z" fill="#c8b0e8"/>`;
};

/** The first night: he burns her curtains. */
const firstNight = (): Drawing =>
  little('varen', {
    stance: 'hip',
    wearing: 'modern',
    at: [584, 748],
    height: 200,
    big: 2.2,
    mood: { smile: 0.6, open: 1 },
  });

interface Moment {
  mood?: Partial<Expression>;
  look?: Partial<Look>;
  memory?: () => Drawing;
  /** What she does with it, and whether she holds on to him. */
  takes?: () => Drawing;
  holds?: boolean;
}

const confession = ({ mood, look, memory, takes, holds = true }: Moment = {}): Drawing =>
  stack(
    nightSky(WIDTH, HEIGHT, '#c07a98'),
    stars(WIDTH, 500, 30, 8),
    distant(at(-100, 30, cityInTheClouds(), 0.7), 4),
    townAtNight(),
    closeUp('halden', {
      wearing: 'private',
      at: [280, 430],
      head: 460,
      look: { yaw: -30, pitch: -18, tilt: 8, ...look },
      mood: {
        open: 0.75,
        smile: -0.25,
        frown: -0.8,
        brow: 0.1,
        lean: 0,
        gaze: [0.8, 0.6],
        blush: 0.1,
        ...mood,
      },
      reach: [
        { to: [470, 860], hold: 'offer', angle: -16 },
        { to: [600, 1310], hold: 'clasp', angle: 100 },
      ],
      held: rail(),
      light: shine,
    }),
    blend('screen', glow(580, 650, 290, '#ff9a3a', 0.8)),
    glow(580, 650, 110, '#fffbe0', 1),
    memory?.() ?? '',
    at(530, 480, sparkle(200, 280, 16, ['#ffe08a', '#fff8d8'], 7, 12)),
    takes?.() ?? '',
    holds
      ? closeHand('lira', {
          hold: 'shoulder',
          wrist: [742, 1290],
          angle: 165,
          arm: -10,
          long: 210,
          light: shine,
        })
      : '',
  );

/** The good and the bad of it. */
const hers = (): Drawing => {
  const hand = {
    hold: 'grip',
    palm: true,
    wrist: [698, 660],
    angle: 180,
    arm: -10,
    long: 236,
    light: shine,
  } as const;
  return closeHand('lira', hand) + firstNight() + closeHand('lira', { ...hand, part: 'fingers' });
};

const asksHer: Moment = {
  mood: { gaze: [0, 0], open: 0.9, frown: -1 },
  look: { yaw: -24, pitch: -8, tilt: 4 },
};
const aboveTheirHands = [0, 160, 750, 880] as const;

export const inHisHand: Catalogue = inFolder('pack/chapter9/bg_2/tower', {
  confesses: whole(() => confession()),
  memory: piece(aboveTheirHands, () => confession({ ...asksHer, memory: firstNight })),
  alone: piece([480, 1170, 270, 260], () => confession({ holds: false })),
  // It is hers.
  hers: piece(aboveTheirHands, () =>
    confession({
      mood: { gaze: [0, 0], open: 1.2, brow: 0.7, frown: -0.6, gape: 0.2, blush: 0.6 },
      look: asksHer.look,
      takes: hers,
    }),
  ),
});
