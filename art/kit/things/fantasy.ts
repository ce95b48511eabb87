/** What people of the night city wear and carry: wings, hoods, arrows. */
import { pen } from '#art/kit/shapes';
import { darker, lighter } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

const ink = pen();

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

/** What an angel wears over everything else; its collar lies round the neck of a bust. */
export const mantle = (): Drawing =>
  `<path d="M-78 186Q0 232 78 186Q190 214 232 350Q250 420 236 470Q176 436 120 476Q60 436 0 480Q-60 436 -120 476Q-176 436 -236 470Q-250 420 -232 350Q-190 214 -78 186z" fill="#ffffff" ${ink}/><path d="M120 476Q60 436 0 480Q-60 436 -120 476Q-176 436 -236 470L-232 440Q-176 404 -120 444Q-60 404 0 448Q60 404 120 444Q176 404 232 440L236 470Q176 436 120 476z" fill="#ffd98a"/>
   <path d="M-150 260Q-180 330 -186 410M-60 270Q-72 340 -70 410M60 270Q72 340 70 410M150 260Q180 330 186 410" fill="none" stroke="#d4cfee" stroke-width="8" stroke-linecap="round"/><path d="M-78 186Q0 232 78 186L88 214Q0 264 -88 214z" fill="#ffd98a" ${ink}/><path d="M0 222l9 20l22 2l-17 14l6 22l-20 -12l-20 12l6 -22l-17 -14l22 -2z" fill="#ffffff" ${ink}/>`;

/** A hunter's hood and cape round a bust: deep enough for a shadow down to the eyes. */
export const hooded = (bust: Drawing, cloth: string): Drawing => {
  const [light, dark, deep] = [lighter(cloth, 0.25), darker(cloth, 0.28), darker(cloth, 0.62)];
  const outer =
    'M-140 250C-200 190 -212 40 -196 -76C-178 -190 -110 -262 -6 -296C30 -290 52 -282 70 -270C150 -226 188 -160 200 -66C212 40 200 190 140 250z';
  const opening =
    'M-92 236C-150 170 -164 30 -148 -70C-130 -150 -70 -196 4 -214C78 -192 134 -146 150 -66C164 30 150 170 92 236z';
  const cape =
    'M-96 214C-150 238 -210 252 -248 298C-290 350 -310 470 -324 600C-280 590 -240 600 -206 628C-170 590 -120 580 -76 604C-40 576 40 576 80 606C122 580 170 590 204 630C240 600 282 592 326 602C312 470 292 350 250 298C212 252 150 238 96 214z';
  return `<path d="${outer}" fill="${deep}" ${ink}/>${bust}
   <path d="M-146 -70C-130 -150 -70 -196 4 -214C78 -192 134 -146 148 -66C152 -30 154 0 155 40C120 -14 70 -30 10 -14C-50 -34 -116 -12 -155 40C-154 0 -152 -34 -146 -70z" fill="#1c1038" fill-opacity=".42"/>
   <path fill-rule="evenodd" d="${outer}${opening}" fill="${cloth}" ${ink}/>
   <path d="M70 -262C142 -220 180 -156 192 -66C204 40 190 186 136 244L112 240C164 170 172 40 160 -64C148 -150 120 -212 70 -262z" fill="${dark}"/>
   <path d="M-150 190C-188 110 -188 0 -174 -76C-158 -150 -116 -204 -54 -240C-100 -190 -140 -144 -156 -72C-168 10 -166 110 -134 196z" fill="${light}"/>
   <path d="M-4 -290C-30 -266 -34 -244 -16 -214C0 -236 6 -262 -4 -290z" fill="${dark}"/>
   <path d="${cape}" fill="${cloth}" ${ink}/>
   <path d="M150 246C210 300 240 420 246 596L322 600C308 470 290 350 250 298C224 266 190 254 150 246z M-116 270C-176 350 -200 480 -206 620C-180 596 -160 590 -140 588C-156 470 -150 360 -116 270z M60 300C110 380 130 480 134 588C112 588 96 596 80 604C86 490 80 390 60 300z" fill="${dark}"/>
   <path d="M-134 204C-150 250 -92 300 0 322C92 300 150 250 134 204C96 246 48 262 0 266C-48 262 -96 246 -134 204z" fill="${light}" ${ink}/><path d="M-112 244C-60 286 -30 292 0 294C30 292 70 282 112 244C92 284 50 306 0 318C-50 306 -92 284 -112 244z" fill="${dark}"/>
   <circle cx="0" cy="300" r="24" fill="#ffd24a" ${ink}/><circle cx="-7" cy="293" r="6" fill="#ffffff"/>`;
};

/** An arrow that points to the right, its tip at 0, 0. */
export const arrow = (length: number, glowing = '#ffd27a'): Drawing =>
  `<path d="M${-length * 1.3} -3L-60 -14V14L${-length * 1.3} 3z" fill="${glowing}" fill-opacity=".35"/><path d="M${-length} -6h${length - 40}v12h${-length + 40}z" fill="#a8703c" ${ink}/><path d="M0 0l-74 -30l18 30l-18 30z" fill="#e8eefc" ${ink}/>
   <path d="M${-length + 8} -6l-44 -26h40l34 26z M${-length + 8} 6l-44 26h40l34 -26z" fill="#e8504a" ${ink}/>`;
