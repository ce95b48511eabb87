/** What drives in this chapter, from the side: each stands on 0, 0 and looks to the left. */
import { glow } from '#art/kit/light';
import { at, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const wheel = (x: number, size: number): Drawing =>
  `<circle cx="${x}" cy="${-size}" r="${size}" fill="#1a1426" ${pen(5)}/><circle cx="${x}" cy="${-size}" r="${size * 0.45}" fill="#a8a4bc"/>`;

const beam = (x: number, y: number): Drawing => glow(x - 70, y, 130, '#fff3c0', 0.8, 0.5);

/** Black, clean, and always where she is. 560 long. */
export const van = (isLit = false): Drawing =>
  stack(
    '<ellipse cx="0" cy="2" rx="300" ry="16" fill="#0a0818" fill-opacity=".4"/>',
    isLit ? beam(-270, -90) : '',
    `<path d="M-280 -30V-110Q-270 -140 -210 -150L-140 -240H250Q280 -240 280 -200V-30z" fill="#221f36" ${pen(7)}/><path d="M-196 -154L-128 -226H-70V-150z M-50 -226H70V-150H-50z M92 -226H240V-150H92z" fill="#8fb4d0" ${pen(5)}/><path d="M-280 -96H280" stroke="#4a4668" stroke-width="5"/><path d="M-60 -232V-40M82 -232V-40" stroke="#0c0a1a" stroke-width="5"/><path d="M-280 -112q26 -8 34 14q-16 14 -34 8z" fill="#fff3c0"/><path d="M268 -120h12v40h-12z" fill="#e8504a"/>`,
    wheel(-170, 44),
    wheel(180, 44),
  );

export const car = (colour: string, isLit = false): Drawing =>
  stack(
    '<ellipse cx="0" cy="2" rx="220" ry="12" fill="#0a0818" fill-opacity=".4"/>',
    isLit ? beam(-200, -66) : '',
    `<path d="M-205 -24V-80Q-190 -100 -120 -106Q-70 -168 0 -168Q90 -168 130 -106L196 -96Q210 -80 206 -24z" fill="${colour}" ${pen(6)}/><path d="M-96 -108Q-56 -150 -10 -150V-108z M8 -150Q74 -148 102 -108H8z" fill="#a8c8e0" ${pen(4)}/><path d="M-205 -84q24 -4 28 14q-14 10 -28 4z" fill="#fff3c0"/>`,
    wheel(-124, 34),
    wheel(128, 34),
  );

/** Seen from in front, as through the back window of a bus. */
export const vanBehind = (): Drawing =>
  stack(
    `<path d="M-150 0V-170L-118 -300H118L150 -170V0z" fill="#221f36" ${pen(7)}/><path d="M-128 -176L-102 -280H102L128 -176z" fill="#9fc4dc" ${pen(6)}/><path d="M-140 -60H140M-70 -96H70" stroke="#5a5678" stroke-width="10"/>`,
    at(-112, -120, '<ellipse rx="26" ry="18" fill="#fff6d0"/>'),
    at(112, -120, '<ellipse rx="26" ry="18" fill="#fff6d0"/>'),
    '<path d="M-140 0h50v26h-50z M90 0h50v26h-50z" fill="#15111f"/>',
  );
