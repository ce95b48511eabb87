/** What people of the night city wear and carry: wings, hoods, arrows. */
import type { Drawing } from '#art/picture';
import { darker, lighter } from './places/tone';

const ink = 'stroke="#3a2340" stroke-width="6" stroke-linejoin="round"';

/** One wing, spread to the right from the shoulder at 0, 0; 420 wide. */
const wing = (): Drawing =>
  [7, 6, 5, 4, 3, 2, 1, 0]
    .map(i => {
      const turn = -64 + i * 19;
      const long = 430 - i * 34;
      return `<path transform="rotate(${turn})" d="M0 -26Q${long * 0.5} -64 ${long} -16Q${long * 0.96} 22 ${long * 0.5} 30Q${long * 0.2} 34 0 24z" fill="${i % 2 ? '#ffffff' : '#eef0ff'}" stroke="#b8b4dc" stroke-width="5"/>`;
    })
    .join('');

/** Both wings and the halo, to be drawn behind a bust whose face is at 0, 0. */
export const angel = (): Drawing =>
  `<g transform="translate(70 290)">${wing()}</g><g transform="translate(-70 290) scale(-1 1)">${wing()}</g><ellipse cx="0" cy="-236" rx="112" ry="28" fill="none" stroke="#ffd24a" stroke-width="17"/><ellipse cx="0" cy="-239" rx="112" ry="28" fill="none" stroke="#fff6c8" stroke-width="6"/>`;

/** A hunter's hood and cape round a bust. */
export const hooded = (bust: Drawing, cloth: string): Drawing =>
  `<path d="M0 -262Q210 -250 200 40Q196 200 250 300H-250Q-196 200 -200 40Q-210 -250 0 -262z" fill="${darker(cloth, 0.5)}" ${ink}/>${bust}
   <path d="M-186 -60Q-170 -262 0 -274Q170 -262 186 -60Q150 -196 0 -206Q-150 -196 -186 -60z" fill="${cloth}" ${ink}/><path d="M-150 -150Q-96 -244 0 -252" fill="none" stroke="${lighter(cloth, 0.4)}" stroke-width="12" stroke-linecap="round"/>
   <path d="M-190 176Q-90 262 0 262Q90 262 190 176Q320 236 350 560Q180 470 0 476Q-180 470 -350 560Q-320 236 -190 176z" fill="${cloth}" ${ink}/><circle cx="0" cy="268" r="26" fill="#ffd24a" ${ink}/><path d="M-220 300q-40 60 -52 160M220 300q40 60 52 160" fill="none" stroke="${darker(cloth, 0.4)}" stroke-width="8" stroke-linecap="round"/>`;

/** An arrow that points to the right, its tip at 0, 0. */
export const arrow = (length: number, glowing = '#ffd27a'): Drawing =>
  `<path d="M${-length * 1.3} -3L-60 -14V14L${-length * 1.3} 3z" fill="${glowing}" fill-opacity=".35"/><path d="M${-length} -6h${length - 40}v12h${-length + 40}z" fill="#a8703c" ${ink}/><path d="M0 0l-74 -30l18 30l-18 30z" fill="#e8eefc" ${ink}/>
   <path d="M${-length + 8} -6l-44 -26h40l34 26z M${-length + 8} 6l-44 26h40l34 -26z" fill="#e8504a" ${ink}/>`;
