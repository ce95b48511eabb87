/** The cafe's dog, called 掉线: asleep on his cushion, or very much awake. */
import { pen } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const fur = '#f0a858';
const dark = '#c97a3a';
const cream = '#fff0da';
const ink = '#4a2830';
const line = pen(6, ink);

/** Curled up, 560 wide, the cushion's underside at 0. */
export const dogAsleep = (): Drawing => `
  <ellipse cx="0" cy="-8" rx="300" ry="36" fill="#1a1030" fill-opacity=".35"/>
  <path d="M-280 -60q0 -42 280 -42t280 42q4 56 -280 56t-280 -56z" fill="#c4485e" ${line}/><path d="M-240 -72q60 -26 240 -26t240 26q-60 26 -240 26t-240 -26z" fill="#e8707e"/>
  <path d="M-150 -70q-30 -150 130 -180q190 -20 230 100q12 54 -20 82q-150 34 -340 -2z" fill="${fur}" ${line}/>
  <path d="M60 -244q130 20 150 110q8 50 -20 66q30 -110 -130 -176z" fill="${dark}" fill-opacity=".55"/>
  <path d="M208 -120q44 40 -10 74q-90 30 -190 8q-14 -20 6 -34q110 20 150 -4q30 -20 44 -44z" fill="${cream}" ${line}/>
  <path d="M-90 -190l16 -66q40 8 52 50z" fill="${dark}" ${line}/><path d="M-196 -170l-2 -62q44 2 62 36z" fill="${dark}" ${line}/>
  <path d="M-236 -92q-4 -100 94 -110q110 0 116 86q0 60 -100 62q-100 0 -110 -38z" fill="${fur}" ${line}/>
  <path d="M-238 -96q2 -48 60 -46q54 2 52 48q-8 36 -56 38q-48 -4 -56 -40z" fill="${cream}"/>
  <path d="M-222 -108q10 -12 26 -2q-2 16 -14 16q-12 -2 -12 -14z" fill="${ink}"/><path d="M-208 -92q-2 16 -18 14M-208 -92q8 18 26 10" fill="none" ${line}/>
  <path d="M-186 -142q16 12 32 0M-106 -136q16 14 34 2" fill="none" ${line}/><ellipse cx="-92" cy="-104" rx="18" ry="10" fill="#ff8f8a" fill-opacity=".6"/>
  <path d="M-120 -50q-40 10 -70 -4q-6 -16 20 -22q40 -4 60 8z" fill="${cream}" ${line}/>
  <path d="M-44 -74q26 -30 16 -76" fill="none" stroke="#4fb0c8" stroke-width="16"/>`;

/** Head and chest, ears up, mouth open; the middle of the face at 0, 0. */
export const dogBarking = (): Drawing => `
  <path d="M-170 420q-30 -220 60 -300h220q90 80 60 300z" fill="${fur}" ${line}/><path d="M-86 420q-30 -160 20 -260h132q50 100 20 260z" fill="${cream}"/>
  <path d="M-128 146q128 70 256 0l8 34q-136 76 -272 0z" fill="#4fb0c8" ${line}/><circle cx="0" cy="212" r="34" fill="#ffd24a" ${line}/>
  <path d="M-16 206q16 -16 32 0M-9 216q9 -8 18 0M0 226v1" fill="none" stroke="${ink}" stroke-width="7" stroke-linecap="round"/><path d="M-20 196l40 34" stroke="#e0404a" stroke-width="7" stroke-linecap="round"/>
  <path d="M-170 -40q-30 -150 -6 -196q70 20 104 84z M170 -40q30 -150 6 -196q-70 20 -104 84z" fill="${fur}" ${line}/><path d="M-160 -74q-16 -90 -2 -128q44 18 66 62z M160 -74q16 -90 2 -128q-44 18 -66 62z" fill="#e88a7a"/>
  <path d="M0 -170q150 0 176 120q20 110 -60 170q-50 34 -116 34t-116 -34q-80 -60 -60 -170q26 -120 176 -120z" fill="${fur}" ${line}/>
  <path d="M0 -30q40 0 60 40q50 20 70 60q-50 82 -130 82t-130 -82q20 -40 70 -60q20 -40 60 -40z" fill="${cream}"/><path d="M-84 -108q20 -20 46 -6M84 -108q-20 -20 -46 -6" fill="none" stroke="${cream}" stroke-width="20" stroke-linecap="round"/>
  <circle cx="-66" cy="-46" r="27" fill="${ink}"/><circle cx="66" cy="-46" r="27" fill="${ink}"/><circle cx="-58" cy="-56" r="10" fill="#fff"/><circle cx="74" cy="-56" r="10" fill="#fff"/>
  <path d="M-30 2q30 -20 60 0q0 26 -30 30q-30 -4 -30 -30z" fill="${ink}"/><path d="M-62 50q62 26 124 0q4 92 -62 96q-66 -4 -62 -96z" fill="#8a2a3c" ${line}/><path d="M-34 112q34 -34 68 0q-8 32 -34 34q-26 -2 -34 -34z" fill="#ff8a8f"/><path d="M-48 56l10 24l12 -20zM48 56l-10 24l-12 -20z" fill="#fff"/>`;

/** On his way to the right, in no hurry; 520 wide, his paws at 0. */
export const dogWalking = (): Drawing => `
  <ellipse cx="0" cy="-2" rx="230" ry="15" fill="#1a1030" fill-opacity=".3"/>
  <path d="M-150 -150C-168 -108 -206 -92 -216 -62C-222 -40 -238 -34 -240 -18L-224 -4H-190Q-186 -20 -202 -28C-190 -60 -150 -70 -108 -108z M56 -130C52 -92 24 -64 10 -30L10 -6H50Q54 -22 40 -30C58 -60 92 -84 104 -124z" fill="${dark}" ${line}/>
  <path d="M-176 -236C-232 -232 -262 -276 -246 -318C-230 -356 -172 -360 -156 -322C-146 -292 -176 -274 -192 -290C-206 -262 -184 -248 -150 -256z" fill="${fur}" ${line}/><path d="M-238 -304C-226 -342 -180 -344 -168 -316C-190 -322 -212 -312 -214 -272Q-236 -280 -238 -304z" fill="${cream}"/>
  <path d="M-192 -196C-204 -256 -150 -282 -92 -270C-30 -258 40 -276 104 -292C166 -284 190 -232 178 -180C168 -128 120 -98 70 -104C10 -112 -40 -144 -92 -126C-150 -108 -184 -136 -192 -196z" fill="${fur}" ${line}/>
  <path d="M172 -190C168 -130 122 -102 72 -108C20 -114 -20 -134 -60 -134C20 -150 120 -150 150 -210z" fill="${cream}"/>
  <path d="M-190 -210C-204 -150 -178 -116 -152 -98C-142 -72 -164 -52 -168 -28L-158 -4H-114Q-110 -22 -130 -30C-118 -62 -84 -96 -82 -146C-84 -200 -160 -240 -190 -210z" fill="${fur}" ${line}/><path d="M66 -160C72 -104 104 -66 112 -28L114 -4H158Q160 -22 144 -30C138 -66 136 -116 140 -160z" fill="${fur}" ${line}/>
  <path d="M-166 -24L-158 -6H-116Q-114 -18 -128 -26z M112 -24L115 -6H156Q156 -18 144 -26z" fill="${cream}"/><path d="M-178 -196C-184 -160 -170 -134 -150 -120" fill="none" stroke="${dark}" stroke-width="7" stroke-linecap="round"/>
  <path d="M104 -300l14 -92q56 26 68 78z" fill="${fur}" ${line}/><path d="M196 -322l40 -74q34 44 20 96z" fill="${fur}" ${line}/><path d="M120 -322l8 -44q28 18 38 46z" fill="#e88a7a"/>
  <path d="M84 -246q8 -96 104 -96q82 4 92 66q34 8 34 36q-10 36 -60 36q-20 34 -78 34q-92 -4 -92 -76z" fill="${fur}" ${line}/><path d="M206 -258q30 -24 74 -14q32 8 32 34q-12 32 -58 32q-44 -6 -48 -52z" fill="${cream}"/>
  <path d="M296 -268q24 2 20 20q-14 12 -26 -2q-4 -14 6 -18z" fill="${ink}"/><path d="M300 -242q-10 18 -34 14" fill="none" ${line}/><path d="M206 -288q12 -10 24 0" fill="none" stroke="${ink}" stroke-width="9" stroke-linecap="round"/><ellipse cx="196" cy="-246" rx="16" ry="9" fill="#ff8f8a" fill-opacity=".6"/>
  <path d="M96 -222q38 44 96 44" fill="none" stroke="#4fb0c8" stroke-width="18"/><circle cx="142" cy="-176" r="16" fill="#ffd24a" ${line}/>`;
