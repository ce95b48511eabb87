/** The cake story begins: he knocks from inside, and hands over a flyer with a fold in it. */
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { modelled } from '#art/kit/modelled';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { monitor } from '#art/kit/things/desk';
import { slice } from '../album/keepsakes';

const [WIDE, HIGH] = [650, 690];

/** Her desk in the morning, and what its screen shows. */
const herScreen = (picture: string): string =>
  stack(
    behind('bedroomAfterFire', 7, { time: 'day', at: [900, 700], zoom: 1.7 }),
    at(0, 860, modelled(flood(750, 770, '#c8845a', '#8a5048'), 0.6)),
    at(50, 110, monitor(WIDE, HIGH, picture)),
  );

/** Since the morning after, he comes by the door that he has. */
const knocks = (): string =>
  stack(
    herScreen(
      stack(
        flood(WIDE, HIGH, '#2c2a6c', '#8a4a8c'),
        glow(330, 260, 380, '#ffb45a', 0.7),
        closeUp('varen', {
          wearing: 'modern',
          at: [270, 310],
          head: 400,
          look: { yaw: -14, pitch: 4, tilt: -4 },
          mood: { open: 0.95, brow: 0.5, smile: 0.4, lean: 0.3 },
          light: 'screen',
        }),
        closeHand('varen', {
          wearing: 'modern',
          hold: 'fist',
          wrist: [500, 600],
          angle: -96,
          long: 230,
          light: 'screen',
        }),
        '<path d="M0 0H170L0 420z M230 0H290L0 690V560z" fill="#ffffff" fill-opacity=".12"/>',
      ),
    ),
    at(646, 640, soundWord('咚咚', 76)),
  );

/** What he believes that nobody sees. */
const collar = (): string =>
  stack(
    herScreen(
      stack(
        flood(WIDE, HIGH, '#2a2440', '#17122c'),
        '<g opacity=".62">',
        closeUp('varen', {
          wearing: 'modern',
          at: [260, 300],
          head: 400,
          look: { yaw: -10, pitch: -8, tilt: -6 },
          mood: { open: 0.7, gaze: [0.5, 0.7], brow: 0.4, frown: -0.7, smile: 0.1, lean: 0, blush: 1 },
          reach: [
            { to: [196, 600], hold: 'pinch', angle: -60 },
            { to: [330, 600], hold: 'pinch', angle: -120 },
          ],
        }),
        '</g>',
        '<path d="M0 0H250L0 520z" fill="#ffffff" fill-opacity=".08"/>',
      ),
    ),
    shoulder('varen', { wearing: 'modern', at: [610, 640], head: 460, soft: 4 }),
  );

const flyer = (isOpen: boolean): string =>
  stack(
    `<path d="M-250 -160H250V104H-250z" fill="#fff3d8" ${pen(5, '#6a2c34')}/>`,
    '<path d="M-250 -160H250V-92H-250z" fill="#e4604a"/>',
    words('留一块', 0, -108, 50, '#fff6e0'),
    words('新品试吃', -78, -12, 76, '#4a3048'),
    words('全部免费', -78, 72, 66, '#e4503a'),
    at(166, 16, modelled(slice(), 0.6), 0.46, 6),
    isOpen
      ? stack(
          `<path d="M-250 104H250L244 214H-244z" fill="#ffe0e0" ${pen(5, '#6a2c34')}/><path d="M-250 104H250V122H-249z" fill="#6a2c34" fill-opacity=".25"/>`,
          words('限情侣，两位一起来', -14, 176, 46, '#d83a5a'),
        )
      : `<path d="M-246 104H246L240 90H-240z" fill="#c8a888" ${pen(4, '#6a2c34')}/>`,
  );

/** “下面没有字。” */
const reads = (isOpen = false, his: Partial<Expression> = {}): string =>
  stack(
    behind('bedroomAfterFire', 7, { time: 'day', at: [1800, 700], zoom: 1.2 }),
    closeUp('varen', {
      wearing: 'modern',
      at: [375, 260],
      head: 430,
      look: { yaw: 6, pitch: 4 },
      mood: { open: 0.9, brow: 0.3, ...his },
      light: 'room',
    }),
    at(375, 540, flyer(isOpen)),
    closeHand('lira', { hold: 'pinch', wrist: [30, 690], angle: -34, long: 210, light: 'room' }),
    closeHand('lira', { hold: 'pinch', wrist: [720, 690], angle: 214, long: 210, light: 'room' }),
  );

export const invitation = inFolder('pack/chapter12/morning', {
  knocks: whole(knocks),
  collar: whole(collar),
  flyer: whole(() => reads()),
  opened: piece([90, 180, 570, 590], () => reads(true, { gaze: [1.1, 0], blush: 0.9, open: 0.8 })),
});
