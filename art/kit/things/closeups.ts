/** Things that fill a panel: shoes on a chair, a toothpick, a milk tea. */
import { pen } from '#art/kit/shapes';
import { darker, lighter } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

const line = pen();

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

export const toothpick = (): Drawing => `
  <path d="M4 96L118 4l8 8L16 108z" fill="#e8b878" ${line}/><path d="M4 96l-6 20l18 -8z" fill="#f6dcae" ${line}/><path d="M104 16l8 8M94 24l8 8" stroke="#a8703c" stroke-width="5"/>`;

/** Milk tea with a face drawn on its label, 260 × 460. */
export const bigTea = (): Drawing => `
  <path d="M150 60L196 -70" stroke="#ff8f9c" stroke-width="26" stroke-linecap="round"/><path d="M12 96h236l-34 350q-84 20 -168 0z" fill="#e4ab80" ${line}/><path d="M176 96h72l-34 350q-30 8 -60 10q30 -170 22 -360z" fill="${darker('#e4ab80', 0.18)}"/>
  <g fill="#4a2a30">${[70, 110, 150, 186, 90, 130, 170, 62, 204].map((x, i) => `<circle cx="${x}" cy="${424 - Math.floor(i / 3.5) * 30}" r="14"/>`).join('')}</g>
  <path d="M30 190h200l-12 130h-176z" fill="#fff4e0" ${line}/><path d="M84 244q10 -12 20 0M156 244q10 -12 20 0M108 274q22 20 44 0" fill="none" ${line}/>
  <path d="M0 60h260v40h-260z" fill="#ffffff" ${line}/><path d="M20 60q20 -46 110 -46t110 46z" fill="#ffffff" fill-opacity=".75" ${line}/>`;
