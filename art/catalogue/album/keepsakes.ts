/** Things that two people share in a picture card. The middle of each is at 0, 0 unless it says otherwise. */
import { sparks } from '#art/kit/effects/lines';
import { handInSleeve } from '#art/kit/hands/grips';
import { dice, glow, ramp } from '#art/kit/light';
import type { PersonName } from '#art/kit/people/person';
import { at, words } from '#art/kit/shapes';
import { figure, head } from '#art/kit/stands';
import { mix, regrade } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

const edge = 'stroke="#3a2340" stroke-width="6" stroke-linejoin="round" stroke-linecap="round"';

/** Its handle goes down from 0, 0; 900 wide. */
export const umbrella = (colour: string): Drawing => {
  const dark = mix(colour, '#2a1440', 0.24);
  return `<path d="M0 -180V520" stroke="#3a2340" stroke-width="20" stroke-linecap="round"/><path d="M0 -180V520" stroke="#e8b878" stroke-width="10" stroke-linecap="round"/>
    <path d="M-450 20Q-420 -260 0 -280Q420 -260 450 20Q380 -40 300 10Q220 -50 150 4Q70 -50 0 0Q-70 -50 -150 4Q-220 -50 -300 10Q-380 -40 -450 20z" fill="${colour}" ${edge}/>
    <path d="M0 -280Q420 -260 450 20Q380 -40 300 10Q260 -200 0 -280z M0 -280Q-130 -160 -150 4Q-220 -50 -300 10Q-270 -200 0 -280z" fill="${dark}"/><path d="M-370 -90Q-300 -210 -150 -246" fill="none" stroke="#ffffff" stroke-width="12" stroke-linecap="round" stroke-opacity=".6"/>`;
};

export const rain = (seed = 3): Drawing => {
  const roll = dice(seed);
  return `<g stroke="#e4f0ff" stroke-linecap="round" stroke-opacity=".55">${Array.from({ length: 60 }, () => {
    const [x, y, long] = [roll() * 800, roll() * 1300, 40 + roll() * 70];
    return `<path d="M${x.toFixed(0)} ${y.toFixed(0)}l${(-long * 0.22).toFixed(0)} ${long.toFixed(0)}" stroke-width="${(2 + roll() * 4).toFixed(1)}"/>`;
  }).join('')}</g>`;
};

/** The last slice, kept for whoever comes late. */
export const slice = (): Drawing =>
  `<ellipse cx="0" cy="84" rx="190" ry="40" fill="#ffffff" ${edge}/><path d="M-130 -30L120 -70L140 40L-120 80z" fill="#ffe6b0" ${edge}/><path d="M-126 14L132 -22L134 0L-124 38z" fill="#ff8fa0"/><path d="M-130 -30L10 -96L120 -70z" fill="#fff6f0" ${edge}/><path d="M-130 -30L120 -70L122 -46q-24 26 -44 4q-24 30 -48 8q-28 28 -50 8q-24 24 -54 4q-30 14 -54 -8z" fill="#fff6f0"/>
   <path d="M-10 -92q-40 -10 -30 -52q30 -34 66 -8q24 36 -10 62q-14 8 -26 -2z" fill="#e4403a" ${edge}/><path d="M-22 -142q10 -24 24 -6q22 -12 20 8" fill="#5fa060" ${edge}/>`;

/** A cake that has seen better days, one candle still burning. */
export const squashedCake = (): Drawing =>
  `<ellipse cx="0" cy="96" rx="210" ry="40" fill="#f4ecf8" ${edge}/><path d="M-160 -20Q-20 -70 130 -6Q176 20 160 92Q0 130 -168 90Q-190 30 -160 -20z" fill="#8fd0a0" ${edge}/><path d="M-160 -20Q-20 -70 130 -6q10 30 -18 34q-20 22 -44 -4q-30 30 -60 0q-34 26 -62 -2q-40 20 -66 -4q-40 12 -40 -18z" fill="#fffaf0"/>
   <path d="M-70 -30q-16 -50 20 -66q44 -8 50 30q30 -6 36 30" fill="#5fb878" ${edge}/><circle cx="-42" cy="-68" r="7" fill="#3a2340"/><path d="M60 -30l10 -90" stroke="#ff8fa0" stroke-width="16" stroke-linecap="round"/>${glow(74, -160, 130, '#ffd27a', 0.95)}<path d="M74 -196q-24 40 0 56q24 -16 0 -56z" fill="#ffb83a"/>`;

export const trophy = (): Drawing =>
  `${glow(0, -60, 260, '#ffe08a', 0.9)}<path d="M-96 -150q-90 -10 -70 70q14 50 84 54M96 -150q90 -10 70 70q-14 50 -84 54" fill="none" stroke="#3a2340" stroke-width="30"/><path d="M-96 -150q-90 -10 -70 70q14 50 84 54M96 -150q90 -10 70 70q-14 50 -84 54" fill="none" stroke="#ffd24a" stroke-width="18"/>
   <path d="M-112 -190h224q0 200 -84 240v50h40v44h-136v-44h40v-50q-84 -40 -84 -240z" fill="#ffc83a" ${edge}/><path d="M40 -186h70q0 200 -84 240q30 -90 14 -240z" fill="#e89a2c"/><path d="M-84 -170q0 110 40 170" fill="none" stroke="#fff6c8" stroke-width="16" stroke-linecap="round"/>`;

export const confetti = (seed = 5): Drawing => {
  const roll = dice(seed);
  return Array.from(
    { length: 64 },
    (_, i) =>
      `<path transform="translate(${(roll() * 750).toFixed(0)} ${(roll() * 1100).toFixed(0)}) rotate(${(roll() * 180).toFixed(0)})" d="M-12 -6h24l4 12h-24z" fill="${['#ffd24a', '#ff6f8a', '#7fd6ff', '#ffffff', '#b89aff'][i % 5]}"/>`,
  ).join('');
};

/** Somebody's hand on somebody's head, coming from the right. */
export const pat = (sleeve: string): Drawing =>
  `<g transform="rotate(-74)">${handInSleeve('keys', sleeve)}</g>`;

/** Two hands that meet at the fingertips; the second comes from above. */
export const touching = (near: string, far: string): Drawing =>
  `${glow(0, 0, 300, '#ffe0a0', 0.95)}${at(-60, 262, handInSleeve('open', near), 1, 10)}${at(60, -262, handInSleeve('open', far), 1, 190)}${sparks(170, '#ffe9b0', 12, 4)}`;

export const thermos = (): Drawing =>
  `<path d="M-54 -100h108v190q-54 24 -108 0z" fill="#6fae91" ${edge}/><path d="M18 -100h36v190q-18 10 -36 12z" fill="#4f8a70"/><path d="M-60 -152h120v56h-120z" fill="#fffaf0" ${edge}/><path d="M-30 -176q-16 -40 6 -66t0 -56M16 -176q-16 -40 6 -66" fill="none" stroke="#ffffff" stroke-width="12" stroke-linecap="round" stroke-opacity=".7"/>${words('趁热', 0, 18, 44, '#fffaf0')}`;

/** The envelope with the club's seal. */
export const invitation = (): Drawing =>
  `${glow(0, 0, 260, '#ffe08a', 0.9)}<path d="M-170 -110h340v220h-340z" fill="#fffaf0" ${edge}/><path d="M-170 -110L0 40L170 -110" fill="#f0e0c8" ${edge}/><circle cx="0" cy="30" r="42" fill="#e4503a" ${edge}/>${words('V', 0, 48, 52, '#ffffff')}`;

/** What the camera shows before the shutter clicks. */
export const viewfinder = (): Drawing =>
  `<g fill="none" stroke="#ffffff" stroke-width="9" stroke-linecap="round"><path d="M80 250v-90h90M670 250v-90h-90M80 1040v90h90M670 1040v90h-90"/></g><circle cx="620" cy="210" r="15" fill="#ff4a4a"/>`;

/** Lies in front, 640 × 380: one line of it is still empty. */
export const registration = (answer: string): Drawing =>
  `<path d="M-310 -170h620v360h-620z" fill="#fffaf0" ${edge}/><path d="M-310 -170h620v70h-620z" fill="#3f9f7f"/>${words('挂号单', 0, -118, 46, '#ffffff')}${words('患者：Lira', -150, -40, 38, '#3a2340')}${words('与患者关系', -180, 40, 38, '#8a7a9c')}<path d="M-70 58h340" stroke="#c8bcd8" stroke-width="5"/>${words(answer, 100, 42, 54, '#e4503a')}`;

export const ring = (): Drawing =>
  `${glow(0, -40, 120, '#ffffff', 0.9)}<circle r="44" fill="none" stroke="#3a2340" stroke-width="22"/><circle r="44" fill="none" stroke="#ffd24a" stroke-width="12"/><path d="M-28 -50L0 -88L28 -50L0 -24z" fill="#bff4f0" ${edge}/>`;

/** A window in the dark; `inside` is drawn in its frame, 300 × 380. */
export const litWindow = (inside: Drawing): Drawing => {
  const [definition, fill] = ramp([
    [0, '#ffe6a8'],
    [1, '#ffb86a'],
  ]);
  return `${definition}${glow(150, 190, 420, '#ffc86a', 0.75)}<svg width="300" height="380" viewBox="0 0 300 380"><rect width="300" height="380" fill="${fill}"/>${inside}</svg><path d="M-12 -12h324v404h-324z" fill="none" stroke="#3a2340" stroke-width="18"/><path d="M-34 392h368v26h-368z" fill="#5a4468"/>`;
};

/** Drawn to the ear, an arrow on its string; points to the right. */
export const bow = (): Drawing =>
  `<path d="M40 -420Q180 -210 150 0Q180 210 40 420" fill="none" stroke="#3a2340" stroke-width="30" stroke-linecap="round"/><path d="M40 -420Q180 -210 150 0Q180 210 40 420" fill="none" stroke="#d8863a" stroke-width="17" stroke-linecap="round"/><path d="M40 -420L-150 0L40 420" fill="none" stroke="#ffffff" stroke-width="5"/><path d="M-150 0H230" stroke="#3a2340" stroke-width="14"/><path d="M-150 0H230" stroke="#e8d0a0" stroke-width="6"/><path d="M280 0l-60 -22v44z" fill="#dfe6f4" ${edge}/>`;

/** Water up to the chest, from the lower edge. */
export const water = (y: number, colour = '#5fc4dc'): Drawing =>
  `<path d="M0 ${y}q90 -34 190 0t190 0t190 0t190 0V1624H0z" fill="${colour}" fill-opacity=".82"/><path d="M0 ${y}q90 -34 190 0t190 0t190 0t190 0" fill="none" stroke="#ffffff" stroke-width="9"/><g fill="none" stroke="#ffffff" stroke-width="8" stroke-linecap="round" stroke-opacity=".7"><path d="M90 ${y + 120}q60 -24 130 0M430 ${y + 90}q70 -26 150 0M240 ${y + 220}q60 -22 120 0"/></g>`;

export const steam = (): Drawing =>
  `<g fill="none" stroke="#ffffff" stroke-linecap="round" stroke-opacity=".34"><path d="M90 1120q-80 -130 10 -240t-10 -250" stroke-width="44"/><path d="M660 1100q-70 -130 20 -230t-10 -230" stroke-width="50"/><path d="M380 1180q-50 -80 20 -160" stroke-width="36"/></g>`;

/** The lamp that says good night. */
export const lamp = (): Drawing =>
  `${glow(0, -60, 330, '#ffd27a', 0.95)}<path d="M-14 0h28v130h-28z" fill="#a8643a" ${edge}/><path d="M-80 130h160v24h-160z" fill="#a8643a" ${edge}/><path d="M-70 -150h140l50 150h-240z" fill="#ffe6a8" ${edge}/>`;

/** What stands in front of everybody, its edge at `y`. */
export const table = (y: number, colour: string): Drawing =>
  `<path d="M0 ${y}h750v${1624 - y}h-750z" fill="${colour}"/><path d="M0 ${y - 8}h750v26h-750z" fill="${mix(colour, '#fff3dc', 0.5)}"/>`;

export const gamepad = (colour: string): Drawing =>
  `<path d="M-150 -60Q0 -110 150 -60Q190 60 150 110Q110 140 70 60H-70Q-110 140 -150 110Q-190 60 -150 -60z" fill="${colour}" ${edge}/><path d="M-112 -10h56M-84 -38v56" stroke="#fffaf0" stroke-width="18" stroke-linecap="round"/><circle cx="72" cy="-24" r="17" fill="#7fd6ff"/><circle cx="106" cy="10" r="17" fill="#ffe08a"/>
   <g stroke-linecap="round"><path d="M-176 30Q-166 -40 -112 -44M176 30Q166 -40 112 -44" fill="none" stroke="#3a2340" stroke-width="42"/><path d="M-176 30Q-166 -40 -112 -44M176 30Q166 -40 112 -44" fill="none" stroke="#ffe5d6" stroke-width="31"/></g>`;

/** Whoever stands in front takes a picture too. */
export const fansWithPhones = (): Drawing =>
  [
    [110, 1130, -10, '#ff8f9c'],
    [390, 1180, 3, '#7fc4c0'],
    [660, 1120, 9, '#b89aff'],
  ]
    .map(([x = 0, y = 0, turn = 0, sleeve = '']) =>
      at(
        Number(x),
        Number(y),
        `${handInSleeve('open', String(sleeve))}<rect x="-78" y="-300" width="156" height="270" rx="20" fill="#241c44" ${edge}/><rect x="-66" y="-284" width="132" height="238" rx="10" fill="#bfe6ff"/><path d="M-66 -110Q-40 -190 -14 -120T66 -110V-46H-66z" fill="#f5b544"/><circle cx="-26" cy="-176" r="26" fill="#9a5a3c"/><circle cx="30" cy="-190" r="26" fill="#d6e8f4"/>`,
        0.72,
        Number(turn),
      ),
    )
    .join('');

/** Comes from the reader's left out of a sleeve; its wrist is at 0, 0. */
export const handFromTheSide = (hand: 'fist' | 'rest', sleeve: string): Drawing =>
  `<g transform="rotate(94)">${handInSleeve(hand, sleeve)}</g>`;

/** A drawing on the reader's left and its mirror image. */
export const both = (left: Drawing): Drawing => `${left}<g transform="scale(-1 1)">${left}</g>`;

export const candle = (): Drawing =>
  `${glow(0, -150, 330, '#ffc86a', 0.9)}<path d="M-34 -90h68V60h-68z" fill="#fffaf0" ${edge}/><path d="M-34 -90q20 40 34 10t34 20" fill="none" stroke="#e8d0b0" stroke-width="9"/><path d="M0 -92v-24" ${edge}/><path d="M0 -210q-42 66 0 96q42 -30 0 -96z" fill="#ffb83a"/><path d="M0 -166q-20 34 0 50q20 -16 0 -50z" fill="#fff6d0"/>`;

/** The chain goes up to the neck of a bust at scale 1. */
export const lampOnAChain = (): Drawing =>
  `${glow(0, 0, 300, '#ffd98a', 0.95)}<path d="M-92 -170Q-60 -50 0 -46Q60 -50 92 -170" fill="none" stroke="#3a2340" stroke-width="13"/><path d="M-92 -170Q-60 -50 0 -46Q60 -50 92 -170" fill="none" stroke="#ffd24a" stroke-width="6"/><path d="M-30 -36h60l16 70h-92z" fill="#fff0b8" ${edge}/><path d="M-14 34h28v20h-28z" fill="#f3b93f" ${edge}/>`;

/** On the path in front of two people who stand in the evening sun: hand in hand, and half as tall. */
export const childrensShadows = (): Drawing => {
  const child = (name: PersonName, x: number): Drawing =>
    at(x, 0, figure(name, { pose: 'walk' }), 0.46) + at(x, -560, head(name), 0.5);
  const shadows = regrade(child('lira', -90) + child('halden', 100), () => '#3a1f4c');
  return `<g transform="translate(375 1110) scale(1 -.6)" opacity=".55">${shadows}</g>`;
};

/** One of two in the first row, for whoever belongs to this player. */
export const familySeat = (name: string): Drawing =>
  `<path d="M-130 420Q-150 60 -104 -120Q0 -170 104 -120Q150 60 130 420z" fill="#2f5f9c" stroke="#3a2340" stroke-width="7"/><path d="M50 -146Q80 -140 104 -120Q150 60 130 420H70Q100 60 50 -146z" fill="#23406e"/><path d="M-150 330Q0 280 150 330L170 470Q0 520 -170 470z" fill="#3f7fc0" stroke="#3a2340" stroke-width="7"/><rect x="-92" y="-90" width="184" height="96" rx="10" fill="#fffaf0" stroke="#3a2340" stroke-width="6"/>${words('家属席', 0, -50, 38, '#8a7a9c')}${words(name, 0, -10, 36, '#e4503a')}`;

/** What a child of five would lend to a mage. */
export const penguin = (): Drawing =>
  `<path d="M-34 0q-26 -60 -4 -118q16 -40 38 -40t38 40q22 58 -4 118z" fill="#3a4a78" stroke="#2a1836" stroke-width="5" stroke-linejoin="round"/><path d="M-22 -6q-16 -50 0 -92q22 -18 44 0q16 42 0 92z" fill="#ffffff"/><path d="M-10 -112h20l-10 16z M-30 0h26v12h-34z M30 0H4v12h34z" fill="#ffa63a" stroke="#2a1836" stroke-width="3" stroke-linejoin="round"/><circle cx="-13" cy="-122" r="5" fill="#2a1836"/><circle cx="13" cy="-122" r="5" fill="#2a1836"/><path d="M-44 -96H44" stroke="#e8604f" stroke-width="8" stroke-linecap="round"/>`;
