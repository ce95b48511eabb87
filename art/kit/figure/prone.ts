/** Somebody who lies on a bed and looks at a phone; the face is where a bust has it, the mattress below the chest. */
import { cast } from '#art/kit/figure/cast/cast';
import type { Look } from '#art/kit/figure/cast/look';
import type { Drawing } from '#art/picture';
import { drawn, edge, line, shade } from './draw';
import { bust, type PersonName, type PersonOptions } from './person';

const calf = (d: string, cloth: string, sock: string, foot: string): Drawing =>
  line(d, edge(cloth), 82) + line(d, cloth, 72) + drawn(foot, sock);

export const withPhone = (name: PersonName, options: PersonOptions = {}, blanket = '#c98aa8'): Drawing => {
  const look: Look = cast[name];
  const outfit = look.clothes[options.clothes ?? Object.keys(look.clothes)[0] ?? ''];
  const [cloth, trousers] = [outfit?.colour ?? '#f5b544', outfit?.trousers ?? '#4a5f8a'];
  const back = 'M -150 420 C -170 300 -60 190 40 170 C 130 150 240 190 262 540 L -150 540 Z';
  return (
    calf(
      'M 150 330 Q 190 80 150 -120',
      shade(trousers, 0.16),
      '#ffffff',
      'M 106 -106 C 100 -150 84 -210 92 -232 C 104 -252 134 -246 146 -222 C 160 -190 178 -160 184 -132 Z',
    ) +
    calf(
      'M 196 330 Q 150 90 216 -70',
      trousers,
      '#fff4dc',
      'M 178 -84 C 186 -120 206 -176 226 -190 C 248 -200 268 -182 264 -158 C 262 -120 256 -80 250 -52 Z',
    ) +
    drawn(back, shade(cloth, 0.1)) +
    bust(name, { ...options, pose: 'phone' }) +
    drawn(
      'M -1700 470 C -600 420 -300 470 -60 452 C 240 430 500 480 1700 440 L 1700 1500 L -1700 1500 Z',
      blanket,
    ) +
    line('M -560 520 C -380 560 -260 540 -130 500 M 180 500 C 300 560 460 560 600 510', shade(blanket), 9)
  );
};
