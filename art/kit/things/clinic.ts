/** Things of a hospital: benches, drips, a doctor's desk, people who wait. Drawn in centimetres, foot at 0, 0. */
import { type Colour, darker, lighter } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

/** Three seats in a row, 180 wide, centred. */
export const bench = (colour: Colour): Drawing =>
  `<ellipse cx="0" cy="0" rx="96" ry="5" fill="#1a1030" opacity=".25"/><path d="M-80 -42h160v5h-160z M-66 -38h6v38h-6z M60 -38h6v38h-6z" fill="#7d86a0"/>${[
    -60, 0, 60,
  ]
    .map(
      x =>
        `<path d="M${x - 26} -86q26 -6 52 0l-2 34h-48z" fill="${colour}"/><path d="M${x - 27} -50q27 -5 54 0v8h-54z" fill="${lighter(colour, 0.3)}"/><path d="M${x - 27} -43h54v3h-54z" fill="${darker(colour, 0.25)}"/>`,
    )
    .join('')}`;

/** A drip on its stand. */
export const drip = (): Drawing => `
  <path d="M-1.4 -190h2.8v186h-2.8z M-14 -190h28v3h-28z M-18 -4h36v3h-36z" fill="#a9b4cc"/><circle cx="-16" cy="-1" r="3" fill="#5a6480"/><circle cx="16" cy="-1" r="3" fill="#5a6480"/>
  <path d="M-16 -186h14v24q-7 8 -14 0z" fill="#dff1ff"/><path d="M-16 -174h14v12q-7 8 -14 0z" fill="#9fd4f4"/><path d="M-9 -158q-4 40 10 60" fill="none" stroke="#cfe6f6" stroke-width="1.6"/>`;

/** A hospital bed from the side, 205 long, the pillow on the left. */
export const hospitalBed = (blanket: Colour): Drawing => `
  <ellipse cx="102" cy="0" rx="112" ry="6" fill="#1a1030" opacity=".25"/><path d="M2 -92h7v82h-7z M196 -74h7v64h-7z M4 -40h196v8h-196z M20 -32h5v28h-5z M180 -32h5v28h-5z" fill="#a9b4cc"/>
  <circle cx="22" cy="-4" r="4.4" fill="#5a6480"/><circle cx="182" cy="-4" r="4.4" fill="#5a6480"/><path d="M8 -54h188v15h-188z" fill="#f6faff"/>
  <path d="M12 -56q0 -18 18 -18h26q14 2 12 18z" fill="#ffffff"/><path d="M58 -56q4 -14 20 -14q60 -4 110 2q12 4 12 14v24q-70 6 -142 0z" fill="${blanket}"/><path d="M58 -56q4 -14 18 -15q8 16 2 42l-20 -1z" fill="${lighter(blanket, 0.6)}"/>`;

export const trolley = (): Drawing => `
  <path d="M-30 -84h60v5h-60z M-30 -46h60v5h-60z M-28 -80h4v74h-4z M24 -80h4v74h-4z" fill="#aeb9d0"/><circle cx="-25" cy="-3" r="4" fill="#5a6480"/><circle cx="25" cy="-3" r="4" fill="#5a6480"/>
  <path d="M-22 -98h12v14h-12z" fill="#ffffff"/><path d="M-20 -94h8v5h-8z" fill="#6fb8b0"/><path d="M-4 -94h10v10h-10z" fill="#f2a09a"/><path d="M10 -90h12v6h-12z" fill="#8fc6e8"/><path d="M-22 -60h26v14h-26z" fill="#ffe9c8"/>`;

/** A line that falls and rises: a heart on a screen. */
export const pulse = (width: number, height: number): Drawing =>
  `<rect width="${width}" height="${height}" fill="#1c3346"/><path d="M0 ${height * 0.6}h${width * 0.3}l${width * 0.05} ${-height * 0.14}l${width * 0.05} ${height * 0.14}h${width * 0.08}l${width * 0.05} ${-height * 0.5}l${width * 0.07} ${height * 0.8}l${width * 0.05} ${-height * 0.3}h${width * 0.35}" fill="none" stroke="#7ff0c0" stroke-width="2"/>`;
