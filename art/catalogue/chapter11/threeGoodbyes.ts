/** Teoric's route, on air: the wrong one sits beside her, and somebody sends flowers three seconds late. */
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const onAir = (
  hers: Partial<Expression>,
  look: { yaw: number; pitch?: number },
  beside: Drawing = '',
): Drawing =>
  stack(
    behind('studio', 5, { time: 'night', at: [1350, 860], zoom: 1.2 }),
    beside,
    closeUp('lira', {
      at: [210, 580],
      head: 330,
      facing: 'right',
      look: { pitch: 0, tilt: 3, ...look },
      eyes: 'ahead',
      mood: { open: 0.9, smile: 0, lean: 0, brow: 0.2, ...hers },
      light: 'lamp',
    }),
    surface(path('-30,1060! 780,1060! 780,1700! -30,1700!'), dyed('#6a3a68'), { depth: 16 }),
  );

const kexa = (): Drawing =>
  closeUp('kexa', {
    at: [540, 470],
    head: 370,
    look: { yaw: 24, pitch: -2, tilt: 8 },
    eyes: 'ahead',
    mood: { open: 0.9, smile: 1, gape: 0.6, teeth: 1, lean: 0, brow: 0.7 },
    light: 'lamp',
  });

const alone = (hers: Partial<Expression> = {}): Drawing =>
  onAir({ smile: 0.2, brow: 0.5, ...hers }, { yaw: -24, pitch: 10 });

export const threeGoodbyes = inFolder('pack/chapter11/bg_8/onAir', {
  beside: whole(() => onAir({ open: 0.6, frown: 0.3, wry: 0.6 }, { yaw: -34 }, kexa())),
  alone: whole(() => alone()),
  goodNight: piece([60, 420, 320, 320], () => alone({ smile: 0.8, open: 0.7, blush: 0.9, frown: -0.7 })),
});
