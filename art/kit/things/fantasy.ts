/** What flies over the night city. */
import { pen } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const ink = pen();

/** An arrow that points to the right, its tip at 0, 0. */
export const arrow = (length: number, glowing = '#ffd27a'): Drawing =>
  `<path d="M${-length * 1.3} -3L-60 -14V14L${-length * 1.3} 3z" fill="${glowing}" fill-opacity=".35"/><path d="M${-length} -6h${length - 40}v12h${-length + 40}z" fill="#a8703c" ${ink}/><path d="M0 0l-74 -30l18 30l-18 30z" fill="#e8eefc" ${ink}/>
   <path d="M${-length + 8} -6l-44 -26h40l34 26z M${-length + 8} 6l-44 26h40l34 -26z" fill="#e8504a" ${ink}/>`;

/** Held in the middle, at 0, 0; it shoots to the right. */
export const longbow = (length: number): Drawing => {
  const half = length / 2;
  const tip = -half * 0.34;
  return `<path d="M${tip} ${-half}V${half}" stroke="#f4ecd8" stroke-width="3"/><path d="M${tip} ${-half}q-6 -14 -14 -16M${tip} ${half}q-6 14 -14 16M${tip} ${-half}Q${half * 0.34} ${-half * 0.5} 0 0Q${half * 0.34} ${half * 0.5} ${tip} ${half}" fill="none" ${pen(15)} stroke-linecap="round"/><path d="M${tip} ${-half}Q${half * 0.34} ${-half * 0.5} 0 0Q${half * 0.34} ${half * 0.5} ${tip} ${half}" fill="none" ${pen(8, '#a8703c')} stroke-linecap="round"/>`;
};
