/** The ice story: a message at noon, a rink full of people who can skate, and two hands. */
import { focusLines } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { framed } from '#art/kit/panel';
import { panorama } from '#art/kit/panorama';
import { person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { notice } from '#art/kit/phone/phone';
import { messages, telephone } from '#art/kit/phone/sets';
import { at, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { invitation } from '#game/hall/view/zhang_15/episode_1/words';
import { penguin } from './album/keepsakes';
import { onFirstSteps } from './sideStories/firstSteps';
import { varenOnIce } from './sideStories/varen';

const file = (name: string): string => `pack/chapter13/${name}`;

const child = (): Drawing =>
  stack(
    `<ellipse cx="970" cy="1048" rx="130" ry="16" fill="#5f86b8" fill-opacity=".4"/>`,
    person('littleSkater', {
      stance: 'waving',
      facing: 'right',
      mood: 'joking',
      at: [940, 1040],
      metre: 215,
    }),
    at(1000, 1050, penguin(), 1.05),
  );

/** His holds on, hers lets it. */
const hands = (): Drawing =>
  framed(
    { width: 700, height: 640, bottom: [0, -40] },
    stack(
      flood(700, 640, '#dff2ff', '#9fc8ec', 20),
      focusLines(700, 640, [350, 230], '#ffffff', 0.7),
      glow(350, 230, 330, '#ffb45a', 0.55),
      closeHand('lira', { hold: 'relaxed', wrist: [236, 330], angle: -14, long: 220 }),
      closeHand('varen', { wearing: 'ice', hold: 'take', wrist: [466, 262], angle: 184, long: 240 }),
    ),
  );

export const chapter15: Catalogue = {
  ...varenOnIce,
  ...onFirstSteps,
  ...panorama(file('screen6'), 'newTrainingRoom', 'day'),
  ...panorama(file('screen7'), 'iceRink', 'day', { people: child }),
  ...panorama(file('screen7_empty'), 'emptyIceRink', 'day'),
  ...telephone(
    [file('wu_iphone.png'), file('wu_iphone2.png'), file('wu_iphone1.png')],
    ['12:21', '星期六'],
    notice('varen', 'Varen', '穿厚一点。'),
  ),
  ...messages(invitation, 'varen'),
  [file('wu_qian.png')]: picture(700, 640, hands),
};
