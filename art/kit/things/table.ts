/** What lies on a table between us and somebody who sits there. Everything stands at 0, 0. */
import { dice } from '#art/kit/light';
import { at, pen, stack } from '#art/kit/shapes';
import { mix } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

const ink = pen(6);

const shadow = (rx: number, ry: number): Drawing =>
  `<ellipse cx="${rx * 0.14}" cy="${ry * 0.4}" rx="${rx * 1.1}" ry="${ry * 1.1}" fill="#1a1030" fill-opacity=".28"/>`;

/** Something round whose rim is `r` wide. */
const vessel = (r: number, deep: number, colour: string, inside: Drawing): Drawing => {
  const ry = r * 0.4;
  const foot = ry * 0.3;
  return stack(
    shadow(r * 0.72, ry),
    `<path d="M${-r} ${-deep}Q${-r * 0.92} ${-deep * 0.1} ${-r * 0.45} ${foot}Q0 ${ry * 0.62} ${r * 0.45} ${foot}Q${r * 0.92} ${-deep * 0.1} ${r} ${-deep}z" fill="${colour}" ${ink}/>`,
    `<path d="M${r * 0.3} ${ry * 0.4}Q${r * 0.86} ${-deep * 0.1} ${r * 0.95} ${-deep}H${r * 0.66}Q${r * 0.6} ${-deep * 0.1} ${r * 0.3} ${ry * 0.4}z" fill="${mix(colour, '#3c2460', 0.3)}"/>`,
    `<ellipse cy="${-deep}" rx="${r}" ry="${ry}" fill="${mix(colour, '#ffffff', 0.6)}" ${ink}/>`,
    `<g transform="translate(0 ${-deep + 3})">${inside}</g>`,
  );
};

export const rice = (r: number, colour = '#f2f0fa'): Drawing =>
  vessel(
    r,
    r * 0.62,
    colour,
    `<path d="M${-r * 0.8} 0Q${-r * 0.6} ${-r * 0.42} 0 ${-r * 0.46}Q${r * 0.6} ${-r * 0.42} ${r * 0.8} 0Q0 ${r * 0.34} ${-r * 0.8} 0z" fill="#fffdf6" stroke="#c9c0d8" stroke-width="4"/>`,
  );

export const soup = (r: number, colour: string, bits: readonly string[], shell = '#6a7fc8'): Drawing => {
  const roll = dice(4);
  const floating = Array.from({ length: 26 }, (_, i) => {
    const [angle, far] = [roll() * 6.283, Math.sqrt(roll()) * 0.7 * r];
    const size = r * (0.06 + roll() * 0.06);
    const [x, y] = [Math.cos(angle) * far, Math.sin(angle) * far * 0.36];
    return `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${size.toFixed(0)}" ry="${(size * 0.55).toFixed(0)}" fill="${bits[i % bits.length]}"/>`;
  }).join('');
  return vessel(
    r,
    r * 0.56,
    shell,
    `<ellipse rx="${r * 0.84}" ry="${r * 0.31}" fill="${colour}"/>${floating}`,
  );
};

export const plate = (r: number, food: Drawing): Drawing =>
  stack(
    shadow(r, r * 0.38),
    `<ellipse rx="${r}" ry="${r * 0.38}" fill="#fffaf2" ${ink}/><ellipse rx="${r * 0.74}" ry="${r * 0.27}" fill="#e8e0ee"/>`,
    food,
  );

/** Thin slices for the pot. */
export const slices = (colour: string): Drawing =>
  [
    [-56, -6],
    [0, -16],
    [56, -6],
    [-28, 14],
    [30, 14],
  ]
    .map(
      ([x, y]) =>
        `<g transform="translate(${x} ${y})"><path d="M-32 8Q-34 -28 2 -30Q36 -28 32 8Q0 22 -32 8z" fill="${colour}" stroke="#3a2340" stroke-width="5"/><path d="M-16 2Q-14 -16 4 -16Q20 -14 14 -2Q6 6 0 0" fill="none" stroke="#ffe8e0" stroke-width="7" stroke-linecap="round"/></g>`,
    )
    .join('');

export const chopsticks = (long: number): Drawing =>
  `<path d="M0 0L${long} -10M8 22L${long} 12" stroke="#3a2340" stroke-width="17" stroke-linecap="round"/><path d="M0 0L${long} -10M8 22L${long} 12" stroke="#e0a86a" stroke-width="9" stroke-linecap="round"/>`;

export const fork = (): Drawing =>
  '<path d="M0 0V150" stroke="#4a5068" stroke-width="17" stroke-linecap="round"/><path d="M-22 -90V-40Q-20 0 0 6Q20 0 22 -40V-90M0 -90V0" fill="none" stroke="#4a5068" stroke-width="17" stroke-linecap="round"/><path d="M0 0V150" stroke="#dfe6f0" stroke-width="9" stroke-linecap="round"/><path d="M-22 -90V-40Q-20 0 0 6Q20 0 22 -40V-90M0 -90V0" fill="none" stroke="#dfe6f0" stroke-width="9" stroke-linecap="round"/>';

/** A mug with its handle on the right. */
export const mug = (r: number, colour: string, drink = '#5a3424'): Drawing =>
  stack(
    shadow(r, r * 0.4),
    `<path d="M${r * 0.9} ${-r * 1.2}q${r * 0.9} 0 ${r * 0.7} ${r * 0.6}q${-r * 0.1} ${r * 0.5} ${-r * 0.8} ${r * 0.4}" fill="none" ${pen(24)}/><path d="M${r * 0.9} ${-r * 1.2}q${r * 0.9} 0 ${r * 0.7} ${r * 0.6}q${-r * 0.1} ${r * 0.5} ${-r * 0.8} ${r * 0.4}" fill="none" ${pen(12, colour)}/>`,
    `<path d="M${-r} ${-r * 1.5}V0Q0 ${r * 0.55} ${r} 0V${-r * 1.5}z" fill="${colour}" ${ink}/><path d="M${r * 0.5} ${r * 0.18}Q${r * 0.85} ${r * 0.1} ${r * 0.96} 0V${-r * 1.4}H${r * 0.5}z" fill="${mix(colour, '#3c2460', 0.28)}"/>`,
    `<ellipse cy="${-r * 1.5}" rx="${r}" ry="${r * 0.36}" fill="${mix(colour, '#ffffff', 0.6)}" ${ink}/><ellipse cy="${-r * 1.46}" rx="${r * 0.8}" ry="${r * 0.24}" fill="${drink}"/>`,
  );

/** 300 wide, turned to whoever sits opposite. */
export const paper = (lines = 7, colour = '#fffaf0'): Drawing =>
  stack(
    `<path d="M-128 -96H132L160 106H-156z" fill="#1a1030" fill-opacity=".25" transform="translate(8 10)"/><path d="M-128 -100H128L156 100H-156z" fill="${colour}" ${pen(5)}/>`,
    Array.from({ length: lines }, (_, i) => {
      const y = -74 + (i * 150) / lines;
      const half = 104 + (y + 100) * 0.13;
      return `<path d="M${-half} ${y}H${half * (i % 3 === 2 ? 0.3 : 0.94)}" stroke="#8a86a8" stroke-width="6" stroke-linecap="round"/>`;
    }).join(''),
  );

export const ballpoint = (): Drawing =>
  '<path d="M-90 0H80" stroke="#241c3a" stroke-width="20" stroke-linecap="round"/><path d="M-86 0H56" stroke="#4a7ac8" stroke-width="11" stroke-linecap="round"/><path d="M62 0H84" stroke="#e8e4f4" stroke-width="8" stroke-linecap="round"/>';

export const bottle = (label: string, isOpen = false): Drawing =>
  stack(
    shadow(40, 18),
    `<path d="M-38 -170Q-38 -200 -18 -212V-240H18V-212Q38 -200 38 -170V0Q0 18 -38 0z" fill="#bfe6f4" ${ink}/><path d="M-38 -140H38V-60Q0 -46 -38 -60z" fill="${label}"/>${isOpen ? '' : `<path d="M-20 -262H20V-234H-20z" fill="#ffffff" ${ink}/>`}<path d="M-24 -180V-20" stroke="#ffffff" stroke-width="8" stroke-linecap="round" stroke-opacity=".8"/>`,
  );

/** A player's headset, put down. */
export const headset = (colour: string): Drawing =>
  stack(
    shadow(100, 40),
    `<path d="M-84 0Q-110 -130 0 -136Q110 -130 84 0" fill="none" ${pen(34)}/><path d="M-84 0Q-110 -130 0 -136Q110 -130 84 0" fill="none" ${pen(20, '#4a4468')}/>`,
    [-84, 84]
      .map(
        x =>
          `<ellipse cx="${x}" cy="4" rx="36" ry="48" fill="#2a2745" ${ink}/><ellipse cx="${x}" cy="4" rx="19" ry="28" fill="${colour}"/>`,
      )
      .join(''),
  );

export const drumstick = `<path d="M40 20L130 62" ${pen(34)}/><path d="M40 20L130 62" ${pen(20, '#fff3e0')}/><circle cx="136" cy="52" r="15" fill="#fff3e0" ${pen(6)}/><circle cx="130" cy="76" r="15" fill="#fff3e0" ${pen(6)}/><path d="M60 36Q20 70 -50 44Q-110 10 -84 -36Q-50 -76 10 -48Q50 -24 60 36z" fill="#c8703a" ${pen(7)}/><path d="M-66 -20Q-50 -48 -14 -42" fill="none" stroke="#f0b070" stroke-width="12" stroke-linecap="round"/>`;

/** With three dishes, as a canteen gives it out: most of all, everybody is after the leg. */
export const tray = (): Drawing =>
  stack(
    '<path d="M-220 -70H220L262 90Q264 112 240 112H-240Q-264 112 -262 90z" fill="#1a1030" fill-opacity=".3" transform="translate(10 12)"/>',
    `<path d="M-220 -74H220L262 86Q264 108 240 108H-240Q-264 108 -262 86z" fill="#e0705a" ${ink}/><path d="M-202 -58H202L236 80H-236z" fill="#f08a70"/>`,
    `<g transform="translate(-120 24)">${rice(66)}</g><g transform="translate(40 -6) scale(.8)">${plate(104, at(-16, -26, drumstick, 0.72))}</g><g transform="translate(166 52)">${soup(58, '#efe0ba', ['#8fc06a', '#fffaf0'], '#fffaf2')}</g>`,
  );

export const phone = (): Drawing =>
  '<path d="M-52 -80H52L64 92H-64z" fill="#1a1030" fill-opacity=".3" transform="translate(8 10)"/><path d="M-50 -84H50Q58 -84 59 -74L68 80Q68 92 56 92H-56Q-68 92 -68 80L-59 -74Q-58 -84 -50 -84z" fill="#241c3a" stroke="#3a2340" stroke-width="6"/><path d="M-46 -70H46L54 76H-54z" fill="#3a3c6c"/><path d="M-46 -70H0L-22 76H-54z" fill="#ffffff" fill-opacity=".14"/>';

/** Two fried eggs. */
export const eggs = (): Drawing =>
  [-34, 36]
    .map(
      (x, i) =>
        `<path d="M${x - 42} ${i * 8}q-6 -26 26 -28q30 -12 48 8q20 16 -4 30q-40 18 -70 -10z" fill="#ffffff" stroke="#c9b0a0" stroke-width="4"/><ellipse cx="${x}" cy="${i * 8 - 6}" rx="18" ry="10" fill="#ffb62e"/>`,
    )
    .join('');

/** Two breadsticks, fried. */
export const breadsticks = (): Drawing =>
  [-16, 12]
    .map(
      y =>
        `<path d="M-84 ${y}Q-40 ${y - 16} 0 ${y}T84 ${y - 6}" fill="none" stroke="#6a3a1c" stroke-width="30" stroke-linecap="round"/><path d="M-84 ${y}Q-40 ${y - 16} 0 ${y}T84 ${y - 6}" fill="none" stroke="#e0a04a" stroke-width="20" stroke-linecap="round"/>`,
    )
    .join('');

/** A microphone on its foot, turned to whoever sits opposite. */
export const microphone = (colour: string): Drawing =>
  stack(
    shadow(50, 20),
    `<ellipse rx="48" ry="17" fill="#2a2745" ${ink}/><path d="M0 0Q10 -90 -26 -150" fill="none" ${pen(18)}/><path d="M0 0Q10 -90 -26 -150" fill="none" ${pen(8, '#6a6f94')}/><ellipse cx="-32" cy="-176" rx="28" ry="38" fill="#4a4468" ${ink}/><path d="M-58 -164q26 12 52 0" fill="none" stroke="${colour}" stroke-width="12"/>`,
  );
