/** How a tween travels: from the share of its time (0 to 1) to the share of its way. */
export type Easing = (t: number) => number;

const BACK = 1.70158;

export const easing = {
  linear: t => t,
  quadInOut: t => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  cubicIn: t => t ** 3,
  cubicOut: t => 1 - (1 - t) ** 3,
  backInOut: t => {
    const s = BACK * 1.525;
    const u = 2 * t;
    return u < 1 ? (u * u * ((s + 1) * u - s)) / 2 : ((u - 2) ** 2 * ((s + 1) * (u - 2) + s) + 2) / 2;
  },
  strongIn: t => t ** 5,
} satisfies Record<string, Easing>;
