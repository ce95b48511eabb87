/** Episode 2, what is left of that morning: two strips of glue, a sun of chalk, and the inside of a blanket. */
import { dice, glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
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
      at(235, 620, sun(120)),
      distant('<ellipse cx="530" cy="846" rx="130" ry="34" fill="#6a3c58" fill-opacity=".5"/>', 8),
      person('littleSkater', {
        wearing: 'street',
        stance: 'crouching',
        facing: 'left',
        from: 70,
        at: [540, 848],
        height: 640,
        look: { pitch: -10 },
        reach: [undefined, { to: [365, 720], hold: 'pinch', angle: 160 }],
        light: 'day',
      }),
      `<path d="M344 700L320 720" ${pen(15, '#6a3c58')}/><path d="M344 700L320 720" ${pen(10, '#ffe27a')}/>`,
    ),
  );

/** Two people could lie in it. */
const done = (): Drawing => pavement(at(375, 590, sun(290)));

/** Nobody is in here. */
const blanket = (): Drawing =>
  stack(
    behind('dormitory', 7, { time: 'day', at: [1960, 812] }),
    surface(path('-20,690! 770,690! 770,1640! -20,1640!'), dyed('#f0e6dc'), { depth: 12 }),
    `<path d="M-20 1000H770V1640H-20z" fill="#b8845c" ${pen(7)}/><path d="M-20 1014H770" stroke="#dcae84" stroke-width="8"/>`,
    surface(path('-60,560 20,520 230,530 300,600 290,720 140,760 -60,740'), dyed('#fffaf2'), { depth: 18 }),
    surface(
      path(
        '110,790 84,640 130,440 250,350 380,400 440,500 540,440 660,450 800,560! 800,880! 600,850 420,890 260,850',
      ),
      dyed('#6f82cc'),
      {
        depth: 34,
        folds: [
          [path('430,510 390,640 440,800'), 24],
          [path('250,470 210,600 230,760'), 18],
          [path('640,520 600,660 640,800'), 20],
        ],
      },
    ),
  );

export const afterwards = inFolder('pack/chapter8/bg_2/left', {
  plates: whole(plates),
  chalk: whole(begins),
  sun: whole(done),
  blanket: whole(blanket),
});
