/** Things that fill a panel: shoes on a chair, a toothpick, a mouse, a milk tea. */
import type { Drawing } from '#art/picture';
import { darker, lighter } from '../places/tone';

/**
 * Kept as a constant of its own because `mouse` also needs the bare colour, for a cable with a
 * thicker stroke than `line` gives.
 */
const ink = '#3a2340';
/**
 * Attributes to paste into a tag, not a shape. A path that uses them must not set its own stroke
 * or stroke-width as well, since an attribute may stand only once in a tag. Half of the 6 units
 * falls outside the path, so shapes reach 3 further than their coordinates.
 */
const line = `stroke="${ink}" stroke-width="6" stroke-linejoin="round" stroke-linecap="round"`;

/** A leg that comes from the right and ends in a sports shoe, toes up; its heel at 0, 0. */
const stretchedLeg = (shoe: string, cloth: string): Drawing => `
  <path d="M70 -92Q300 -120 700 -80V60Q300 40 70 6z" fill="${cloth}" ${line}/><path d="M200 -40Q400 -60 640 -34" fill="none" stroke="${darker(cloth, 0.3)}" stroke-width="7" stroke-linecap="round"/><path d="M64 -96q-12 52 4 106l34 4q-16 -56 -4 -112z" fill="#ffffff" ${line}/>
  <path d="M-34 8Q-70 -120 -52 -236Q-10 -276 34 -236Q30 -150 92 -92V10Q30 34 -34 8z" fill="${shoe}" ${line}/><path d="M-36 12Q-76 -120 -54 -242Q-88 -246 -94 -214Q-110 -96 -74 20Q-56 34 -36 12z" fill="#ffffff" ${line}/>
  <path d="M-8 -196l44 6M-4 -156l50 8M8 -118l54 10" stroke="#ffffff" stroke-width="11" stroke-linecap="round"/><path d="M-20 -30q50 20 100 4" fill="none" stroke="${lighter(shoe, 0.5)}" stroke-width="13" stroke-linecap="round"/>`;

/** Two shoes that have a chair of their own; 700 × 470. */
export const feetOnChair = (): Drawing => `
  <path d="M110 480Q60 120 130 -40H470Q540 120 490 480z" fill="#2c2747" ${line}/><path d="M110 480Q60 120 130 -40H190Q130 140 176 480z M490 480Q540 120 470 -40H410Q470 140 424 480z" fill="#4fc6d2" ${line}/>
  <path d="M60 350Q300 300 540 350L580 440Q300 490 20 440z" fill="#3c3660" ${line}/><path d="M20 440Q300 490 580 440V500H20z" fill="#231f3c" ${line}/><path d="M80 362Q300 318 520 362" fill="none" stroke="#6a62a0" stroke-width="9" stroke-linecap="round"/>
  <g transform="translate(270 356)">${stretchedLeg('#d83c34', '#5a6a9c')}</g><g transform="translate(196 300) rotate(-7)">${stretchedLeg('#e8483f', '#6a7ab0')}</g>`;

/**
 * The stick leans from the lower left to the upper right, roughly 128 × 112 with its top left near
 * 0, 0. The pale point shares the edge from 4, 96 to 16, 108 with the stick, so moving one of them
 * means moving the other. The two short strokes are notches near the blunt end. It has no
 * transform, so whoever uses it places and scales it.
 */
export const toothpick = (): Drawing => `
  <path d="M4 96L118 4l8 8L16 108z" fill="#e8b878" ${line}/><path d="M4 96l-6 20l18 -8z" fill="#f6dcae" ${line}/><path d="M104 16l8 8M94 24l8 8" stroke="#a8703c" stroke-width="5"/>`;

/** A player's mouse under a hand that is about to click; 330 × 400. */
export const mouse = (pressed: boolean): Drawing => {
  // One offset for the left button and the hand, so that finger and button go down together; body,
  // wheel and right button stay where they are.
  const dip = pressed ? 14 : 0;
  // Later shapes cover earlier ones: the body hides the end of the cable, the wheel covers the gap
  // between the buttons from 164 to 176, and the hand lies on top. The left button needs `dip` in
  // its first point only, because the rest of its path is relative: pressed, it starts at 200
  // instead of 186 and its lower edge moves from 208 to 222. The hand consists of three paths that
  // must share one translation, or skin, sleeve and finger line would come apart.
  return `<ellipse cx="170" cy="350" rx="150" ry="34" fill="#140c2c" fill-opacity=".35"/><path d="M166 60q10 -40 -14 -58" fill="none" stroke="${ink}" stroke-width="10"/>
    <path d="M60 200q0 -140 110 -140t110 140v60q0 110 -110 110t-110 -110z" fill="#34304f" ${line}/><path d="M84 ${186 + dip}q4 -98 80 -104v126h-80z" fill="${pressed ? '#ff9a6a' : '#4b466c'}" ${line}/><path d="M256 186q-4 -98 -80 -104v126h80z" fill="#4b466c" ${line}/>
    <rect x="158" y="104" width="24" height="62" rx="12" fill="#7fe0ff" ${line}/><path d="M80 262q90 36 180 0" fill="none" stroke="#7fe0ff" stroke-width="9"/>
    <path transform="translate(0 ${dip})" d="M330 400q-20 -90 -70 -130q-30 -60 -84 -112q-30 -24 -46 -2q-8 22 18 50l40 52q-50 -14 -78 8q-8 28 30 34l54 14q-30 16 -40 44q0 26 36 22q20 26 60 20z" fill="#ffe1d0" ${line}/>
    <path transform="translate(0 ${dip})" d="M330 400q-14 -40 -36 -62l-60 34q20 32 34 28z" fill="#f5b544" ${line}/><path transform="translate(0 ${dip})" d="M132 158q12 -6 22 8" fill="none" stroke="#e8a08f" stroke-width="6" stroke-linecap="round"/>`;
};

/** Milk tea with a face drawn on its label, 260 × 460. */
export const bigTea = (): Drawing => `
  <path d="M150 60L196 -70" stroke="#ff8f9c" stroke-width="26" stroke-linecap="round"/><path d="M12 96h236l-34 350q-84 20 -168 0z" fill="#e4ab80" ${line}/><path d="M176 96h72l-34 350q-30 8 -60 10q30 -170 22 -360z" fill="${darker('#e4ab80', 0.18)}"/>
  <g fill="#4a2a30">${[70, 110, 150, 186, 90, 130, 170, 62, 204].map((x, i) => `<circle cx="${x}" cy="${424 - Math.floor(i / 3.5) * 30}" r="14"/>`).join('')}</g>
  <path d="M30 190h200l-12 130h-176z" fill="#fff4e0" ${line}/><path d="M84 244q10 -12 20 0M156 244q10 -12 20 0M108 274q22 20 44 0" fill="none" ${line}/>
  <path d="M0 60h260v40h-260z" fill="#ffffff" ${line}/><path d="M20 60q20 -46 110 -46t110 46z" fill="#ffffff" fill-opacity=".75" ${line}/>`;

/** A boot that walks away from us, 230 × 330, its sole at the bottom. */
export const boot = (colour = '#241f38', shine = '#7f8fc8'): Drawing => `
  <path d="M30 10q80 -24 160 0l10 180q22 60 8 110q-90 30 -190 0q-14 -50 10 -110z" fill="${colour}" ${line}/><path d="M50 20q14 90 2 170q-16 50 -10 96q-14 0 -20 -6q-8 -50 12 -92z" fill="${shine}" fill-opacity=".5"/>
  <path d="M34 60h162M32 96h166" stroke="${shine}" stroke-width="7" stroke-opacity=".7"/><path d="M12 286q100 34 202 0v26q-100 30 -202 0z" fill="#0f0c1e" ${line}/>`;
