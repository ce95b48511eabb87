/** Episode 2, what is left of that morning: two strips of glue, a sun of chalk, and the inside of a blanket. */
import { dice, glow } from '#art/kit/light';
import { inFolder, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { person } from '#art/kit/people/person';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

export const nameplate = (name: string): Drawing =>
  stack(
    `<path d="M-240 -52H240V52H-240z" fill="#f4f7ff" ${pen(6)}/><path d="M-240 -52H-196V52H-240z" fill="#3a7ad8"/>`,
    words(name, 22, 22, 62, '#2a3a6c'),
  );

/** Hers was the last one, and hung a little crooked. */
const plates = (): Drawing =>
  stack(
    flood(750, 1624, '#5a78b4', '#34508c'),
    glow(375, 560, 560, '#cfe6ff', 0.5),
    ['Teoric', 'Fenno', 'Ostan', 'Jory'].map((name, i) => at(375, 236 + i * 132, nameplate(name))).join(''),
    at(
      375,
      772,
      stack(
        '<path d="M-240 -52H240V52H-240z" fill="#7f9cd0" fill-opacity=".6"/>',
        '<path d="M-206 -34H-40V-8H-206z M30 10H204V38H30z" fill="#f0e2b0" fill-opacity=".9"/>',
        '<path d="M-196 -24h60M-110 -18h50M50 20h70M136 28h46" stroke="#c8b070" stroke-width="5"/>',
      ),
      1,
      -4,
    ),
  );

/** As a child draws it: a circle that doesn't quite close, a face, and rays of all lengths. */
const sun = (radius: number): Drawing => {
  const roll = dice(5);
  const chalk = (width: number, colour = '#ffd24a'): string =>
    `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" stroke-opacity=".92"`;
  const rays = Array.from({ length: 15 }, (_, i) => {
    const turn = (i / 15) * Math.PI * 2 + (roll() - 0.5) * 0.16;
    const [from, to] = [radius * 1.16, radius * (1.4 + roll() * 0.3)];
    return `M${(Math.cos(turn) * from).toFixed(0)} ${(Math.sin(turn) * from).toFixed(0)}L${(Math.cos(turn) * to).toFixed(0)} ${(Math.sin(turn) * to).toFixed(0)}`;
  }).join('');
  const r = radius;
  return stack(
    `<circle r="${r}" fill="#ffe08a" fill-opacity=".34"/>`,
    `<path d="M0 ${-r}A${r} ${r} 0 0 1 0 ${r}A${r} ${r} 0 0 1 ${-r * 0.1} ${-r * 1.03}" ${chalk(13)}/><path d="${rays}" ${chalk(12)}/>`,
    `<path d="M${-r * 0.34} ${-r * 0.24}v${r * 0.16}M${r * 0.3} ${-r * 0.26}v${r * 0.16}M${-r * 0.42} ${r * 0.2}Q0 ${r * 0.66} ${r * 0.42} ${r * 0.16}" ${chalk(12, '#ff9a5a')}/>`,
  );
};

/** The pavement on which he has lain, from above. */
const pavement = (drawn: Drawing): Drawing =>
  stack(
    flood(750, 1624, '#e8c8b8', '#c89c9c'),
    `<path d="${[110, 360, 610].map(x => `M${x} 0V1624`).join('')}${[60, 310, 560, 810, 1060, 1310, 1560].map(y => `M0 ${y}H750`).join('')}" stroke="#a87c80" stroke-width="5" stroke-opacity=".5"/>`,
    drawn,
  );

const begins = (): Drawing =>
  pavement(
    stack(
      at(270, 430, sun(120)),
      distant('<ellipse cx="530" cy="846" rx="130" ry="34" fill="#6a3c58" fill-opacity=".5"/>', 8),
      person('littleSkater', {
        stance: 'crouching',
        facing: 'left',
        from: 70,
        at: [540, 848],
        height: 640,
        look: { pitch: -10 },
        light: 'day',
      }),
    ),
  );

/** Two people could lie in it. */
const done = (): Drawing => pavement(at(375, 590, sun(290)));

/** Nobody is in here. */
const blanket = (): Drawing =>
  stack(
    flood(750, 1624, '#3a2850', '#241a3c'),
    distant(
      '<path d="M375 -40Q330 620 20 1660M375 -40Q350 800 250 1660M375 -40Q410 800 520 1660M375 -40Q440 600 760 1660" fill="none" stroke="#5c4078" stroke-width="40"/>',
      18,
    ),
    distant('<path d="M-40 1400Q200 1330 420 1390T800 1350V1660H-40z" fill="#ffe6c0"/>', 14),
  );

export const afterwards = inFolder('pack/chapter8/bg_2/left', {
  plates: whole(plates),
  chalk: whole(begins),
  sun: whole(done),
  blanket: whole(blanket),
});
