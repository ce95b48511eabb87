/** What flies over the night city. */
import { pen } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const ink = pen();

/** An arrow that points to the right, its tip at 0, 0. */
export const arrow = (length: number, glowing = '#ffd27a'): Drawing =>
  `<path d="M${-length * 1.3} -3L-60 -14V14L${-length * 1.3} 3z" fill="${glowing}" fill-opacity=".35"/><path d="M${-length} -6h${length - 40}v12h${-length + 40}z" fill="#a8703c" ${ink}/><path d="M0 0l-74 -30l18 30l-18 30z" fill="#e8eefc" ${ink}/>
   <path d="M${-length + 8} -6l-44 -26h40l34 26z M${-length + 8} 6l-44 26h40l34 -26z" fill="#e8504a" ${ink}/>`;
