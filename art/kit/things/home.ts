/** Things of Lira's home: bed, desk, sofa, keyboards on the wall. Drawn in centimetres, foot at 0, 0. */
import { dice, glow, ramp } from '#art/kit/light';
import { type Colour, darker, lighter } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

/** A bed seen from its side, 210 long, the pillow on the left. */
export const bed = (blanket: Colour, frame: Colour): Drawing => {
  const [definition, fill] = ramp([
    [0, lighter(blanket, 0.3)],
    [1, darker(blanket, 0.18)],
  ]);
  return `${definition}<ellipse cx="105" cy="0" rx="120" ry="8" fill="#1a1030" opacity=".3"/>
  <path d="M-6 -96q0 -10 10 -10h6v106h-16z" fill="${frame}"/><path d="M4 -36h206v26h-206z" fill="${darker(frame, 0.15)}"/><path d="M10 -10h8v10h-8z M196 -10h8v10h-8z" fill="${darker(frame, 0.4)}"/>
  <path d="M8 -58h200q6 0 6 8v16h-206z" fill="#fff4e8"/>
  <path d="M12 -60q-4 -22 14 -24l32 -2q12 2 10 26z" fill="#ffe6d8"/><path d="M24 -60q-2 -16 14 -18l28 0q12 2 8 18z" fill="#fffaf2"/>
  <path d="M62 -58q6 -16 20 -16q50 -6 92 0q36 2 44 14v34q-12 12 -40 6q-60 8 -112 2q-8 -18 -4 -40z" fill="${fill}"/>
  <path d="M66 -54q6 -16 18 -19q12 0 10 6q-8 20 -4 44q-14 2 -20 -2q-8 -14 -4 -29z" fill="#fff0e2"/>
  <path d="M110 -66q14 16 6 42M150 -70q18 18 12 46M186 -66q12 14 12 34" fill="none" stroke="${darker(blanket, 0.35)}" stroke-width="1.6" opacity=".5"/>`;
};

/** A round-armed sofa, 200 wide, centred. */
export const sofa = (colour: Colour, cushion: Colour): Drawing => {
  const [definition, fill] = ramp([
    [0, lighter(colour, 0.2)],
    [1, darker(colour, 0.2)],
  ]);
  return `${definition}<ellipse cx="0" cy="0" rx="112" ry="7" fill="#1a1030" opacity=".3"/>
  <path d="M-86 -10v10h7l3 -10z M86 -10v10h-7l-3 -10z" fill="#6b4038"/>
  <path d="M-88 -40q-4 -50 14 -50h148q18 0 14 50z" fill="${fill}"/><path d="M0 -88v50" stroke="${darker(colour, 0.35)}" stroke-width="2"/>
  <path d="M-84 -46q0 -8 8 -8h72q4 0 4 5v22h-84z M84 -46q0 -8 -8 -8h-72q-4 0 -4 5v22h84z" fill="${lighter(colour, 0.26)}"/>
  <path d="M-102 -56q0 -12 12 -12t12 12v46h-24z M102 -56q0 -12 -12 -12t-12 12v46h24z" fill="${lighter(colour, 0.1)}"/>
  <path d="M-80 -28h160v18h-160z" fill="${darker(colour, 0.18)}"/>
  <path transform="rotate(-12 -56 -62)" d="M-74 -80q18 5 36 0q-4 18 0 36q-18 -5 -36 0q4 -18 0 -36z" fill="${cushion}"/>
  <path transform="rotate(14 54 -60)" d="M38 -76q16 5 32 0q-4 16 0 32q-16 -5 -32 0q4 -16 0 -32z" fill="#fff0d8"/>`;
};

/** A loose keyboard as it hangs on her wall, 46 × 16, its top left at 0, 0. */
export const hungKeyboard = (shell: Colour, keys: Colour, seed: number): Drawing => {
  const roll = dice(seed);
  const caps = Array.from({ length: 4 }, (_, row) =>
    Array.from({ length: 13 }, (_, i) => {
      const odd = roll() > 0.9;
      return roll() > 0.95
        ? ''
        : `<rect x="${2 + i * 3.25}" y="${2 + row * 3.1}" width="2.8" height="2.6" rx=".5" fill="${odd ? '#ff8a6a' : keys}"/>`;
    }).join(''),
  ).join('');
  return `<rect y="1.4" width="46" height="16" rx="2" fill="#1a1030" opacity=".3"/><rect width="46" height="16" rx="2" fill="${shell}"/>${caps}`;
};

/** A small lamp for the desk, bent towards the left. */
export const deskLamp = (colour: Colour, isOn = true): Drawing => `
  ${isOn ? glow(-24, -34, 66, '#ffe0a0', 0.7) : ''}
  <ellipse cx="0" cy="-1" rx="11" ry="3" fill="${darker(colour, 0.3)}"/>
  <path d="M0 -2l8 -28l-16 -22" fill="none" stroke="${darker(colour, 0.15)}" stroke-width="2.6" stroke-linejoin="round"/>
  <path d="M-6 -58q-16 0 -22 16l18 7q8 -10 9 -19z" fill="${colour}"/><ellipse cx="-19" cy="-38" rx="10" ry="3.4" transform="rotate(22 -19 -38)" fill="${isOn ? '#fff6d0' : '#8a86a8'}"/>`;

/** Bulbs on a string that sags between two points. */
export const fairyLights = (width: number, sag: number, count = 12, isOn = true): Drawing => {
  const at = (t: number) => [t * width, 4 * sag * t * (1 - t)] as const;
  const bulbs = Array.from({ length: count }, (_, i) => {
    const [x, y] = at((i + 0.5) / count);
    return `${isOn ? glow(x, y + 4, 12, '#ffd27a', 0.7) : ''}<circle cx="${x.toFixed(1)}" cy="${(y + 4).toFixed(1)}" r="2" fill="${isOn ? '#fff3c4' : '#8a86a8'}"/>`;
  }).join('');
  return `<path d="M0 0Q${width / 2} ${sag * 2} ${width} 0" fill="none" stroke="#5a3a50" stroke-width="1"/>${bulbs}`;
};

/** The hero figure on her desk, one arm glued on. */
export const figurine = (): Drawing => `
  <ellipse cx="0" cy="-1.5" rx="8" ry="2" fill="#3a2a4a"/><path d="M-4 -2l1 -12h6l1 12z" fill="#2f2340"/>
  <path d="M-5 -22q5 -5 10 0l5 18q-10 5 -20 0z" fill="#d8443c"/><path d="M4 -21l9 -5l1 2l-8 7z" fill="#f0c0a0"/>
  <circle cx="0" cy="-26" r="4" fill="#f4cdb4"/><path d="M-5 -26q-1 -8 5 -8q6 0 5 8q-3 -4 -6 -3q-2 0 -4 3z" fill="#c2342e"/>`;

/** Two children in yellow raincoats, in a small frame. */
export const raincoatPhoto = (): Drawing => `
  <rect x="-10" y="-16" width="20" height="16" fill="#fff3df"/><rect x="-8" y="-14" width="16" height="12" fill="#8fb6c4"/>
  <path d="M-8 -6q8 -3 16 0v4h-16z" fill="#5f8ea0"/><path d="M-5 -3l1 -6q2 -3 4 0l1 6z M1 -3l.6 -5q1.6 -2.6 3.4 0l.6 5z" fill="#ffd04a"/>
  <circle cx="-2" cy="-9.4" r="1.4" fill="#f4cdb4"/><circle cx="3.2" cy="-8.6" r="1.2" fill="#f4cdb4"/>`;
