/** Episode 1: somebody has said a name, and the tea freezes. */
import { fleck, flurry } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import type { Drawing } from '#art/picture';

/** Long, and with more and more friends. */
const icicles = (longs: readonly number[], wide: number): Drawing =>
  longs
    .map(
      (long, i) =>
        `<path d="M${i * wide} 0h${wide}L${(i + 0.5) * wide} ${long}z" fill="#d8f4ff" ${pen(3, '#5a8ac0')}/><path d="M${(i + 0.35) * wide} 4V${long * 0.5}" stroke="#ffffff" stroke-width="3"/>`,
    )
    .join('');

/**
 * Drawn around its own origin, with the tea's surface at y -80. The six icicles are 24 wide, 144
 * together, so from x -72 they end at 72, just inside the rim's 74. Ice and steam exclude each
 * other.
 */
const cup = (isFrozen: boolean): Drawing =>
  stack(
    `<path d="M-74 -80H74L50 40Q0 56 -50 40z" fill="#fff6ea" ${pen(6)}/><ellipse cy="-80" rx="74" ry="20" fill="${isFrozen ? '#c8ecff' : '#b8743c'}" ${pen(5)}/>`,
    isFrozen
      ? `<path d="M-50 -84L-20 -130L6 -96L30 -150L56 -84Q0 -66 -50 -84z" fill="#e4f8ff" ${pen(4, '#5a8ac0')}/>${at(-72, -62, icicles([40, 66, 30, 54, 84, 36], 24))}`
      : at(0, -100, steam(80, 120, 0.7)),
  );

interface Moment {
  isFrozen?: boolean;
  beard?: boolean;
  /**
   * Laid over the base mood in atTea, so a key left out keeps its base value.
   */
  hers?: Partial<Expression>;
  his?: Partial<Expression>;
}

/**
 * The order of the stack matters: the beard comes after the man it hangs on but before the woman,
 * and the stone covers the lower part of both. The default argument allows a call with nothing.
 * The beard does not depend on isFrozen, so a caller has to ask for both.
 */
const atTea = ({ isFrozen = false, beard = false, hers, his }: Moment = {}): Drawing =>
  stack(
    behind('gameCity', 7, { time: 'night', at: [1353, 700], zoom: 1.3 }),
    closeUp('hunter', {
      at: [560, 370],
      head: 290,
      look: { yaw: 16, pitch: -6 },
      mood: { open: 0.9, ...his },
      light: 'night',
    }),
    beard ? at(484, 506, icicles([50, 84, 112, 124, 90, 56], 18), 1, 3) : '',
    closeUp('quorin', {
      at: [230, 440],
      head: 340,
      look: { yaw: -20, pitch: -16 },
      eyes: 'ahead',
      mood: { open: 0.5, smile: 0.5, ...hers },
      light: 'night',
    }),
    at(0, 800, flood(WIDTH, 824, '#8a82c4', '#4a4484')),
    '<path d="M0 794H750V816H0z" fill="#a89ae0"/>',
    // the moon lies on the stone
    glow(400, 1260, 380, '#ffe0c0', 0.5, 0.8),
    at(300, 780, cup(isFrozen), 1.15),
    isFrozen
      ? glow(300, 700, 260, '#c8f0ff', 0.6) +
          flurry({
            width: WIDTH,
            height: 900,
            bit: fleck,
            colours: ['#ffffff', '#c8ecff'],
            count: 40,
            size: 12,
          })
      : '',
  );

/**
 * Her smile of 0 has to be written out, or the base 0.5 would stay.
 */
const startled: Moment = {
  isFrozen: true,
  hers: { open: 1.1, brow: 0.6, smile: 0 },
  his: { open: 1.2, brow: 0.8 },
};

/**
 * The numbers are x, y, width and height, and must enclose what changes. The beard hangs from x
 * 484 to about 592 and down to about y 630, inside 430 to 690 and 220 to 660. It starts from
 * startled so that its surroundings match the frozen picture.
 */
export const frozenTea = inFolder('pack/chapter4/bg_1/tea', {
  warm: whole(() => atTea()),
  frozen: piece([0, 180, 750, 720], () => atTea(startled)),
  // It is a very long moustache.
  beard: piece([430, 220, 260, 440], () => atTea({ ...startled, beard: true })),
});
