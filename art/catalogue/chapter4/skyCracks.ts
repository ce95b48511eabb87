/** Episode 2: a crack over his front garden, and no bird that wants to land. */
import { dice, glow } from '#art/kit/light';
import { inFolder, WIDTH, whole } from '#art/kit/moment';
import { together } from '#art/kit/people/together';
import { at, stack } from '#art/kit/shapes';
import { type Drawing, picture } from '#art/picture';
import { frontGarden } from './frontGarden';

const crack = (): Drawing =>
  stack(
    glow(420, 330, 460, '#e8d0ff', 0.75, 1.1),
    '<path d="M500 40L478 130L520 190L452 286L486 352L396 430L404 500L300 560L250 690L324 590L440 530L446 452L552 366L516 296L592 200L528 128z" fill="#fffbe8" stroke="#d0a8ff" stroke-width="9" stroke-linejoin="round"/>',
    '<path d="M452 286L350 262L300 200L230 190M552 366L640 388L690 350M396 430L300 420L240 460M592 200L660 180M404 500L500 560L520 620" fill="none" stroke="#f4e4ff" stroke-width="7" stroke-linejoin="round"/>',
  );

/** All of them at once. */
const birds = (): Drawing => {
  const roll = dice(11);
  return Array.from({ length: 34 }, () => {
    const [x, y] = [roll() * 750, 60 + roll() * 560];
    const size = 0.3 + roll() ** 2 * 0.9;
    const bird = `<path d="M0 0Q-22 -34 -58 -${(20 + roll() * 26).toFixed(0)}Q-34 -10 -10 12Q0 20 10 12Q34 -14 54 -${(24 + roll() * 26).toFixed(0)}Q20 -34 0 0z" fill="#14103a"/>`;
    return at(Math.round(x), Math.round(y), bird, Number(size.toFixed(2)), Math.round(roll() * 50 - 25));
  }).join('');
};

export const skyCracks = inFolder('pack/chapter4/bg_2/sky', {
  cracked: whole(() =>
    stack(
      at(-1500, 0, frontGarden()),
      crack(),
      together('handInHand', {
        who: ['varen', 'lira'],
        wearing: ['modern', 'slippers'],
        at: [330, 1330],
        height: 700,
        light: 'night',
      }),
    ),
  ),
  birds: picture(WIDTH, 680, birds),
});
