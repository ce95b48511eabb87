/** Picture cards that are painted from end to end. */
import { flame, focusLines, heart, lightning, sparks } from '#art/kit/effects/lines';
import { handInSleeve } from '#art/kit/hands/grips';
import { blend, dice, glow } from '#art/kit/light';
import { moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { cityRow } from '#art/kit/places/gameCity';
import { type PlaceName, place } from '#art/kit/places/place';
import { atTheDesk } from '#art/kit/players';
import { at, flood, stack, words } from '#art/kit/shapes';
import { bust, lookingAside, near, shadow } from '#art/kit/stands';
import { chairBack, keyboard } from '#art/kit/things/desk';
import { hooded } from '#art/kit/things/fantasy';
import { mix, type Time } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { pot, spicy } from '../chapter1/hotPot';
import { handFromTheSide, trophy } from './keepsakes';

/**
 * The size of a whole card. Many paths below write 750 and 1624 out as plain numbers, so changing
 * the size here alone would leave floors, coats and crystals ending in the wrong place.
 */
const [WIDTH, HEIGHT] = [750, 1624];
/**
 * The same attributes as the outline in keepsakes, held as a separate copy: change both, or the
 * trophy borrowed from there will no longer match what is drawn here. It goes inside a tag that
 * sets no stroke of its own.
 */
const ink = 'stroke="#3a2340" stroke-width="6" stroke-linejoin="round" stroke-linecap="round"';

/**
 * Callers choose only how far along the place to look; the height is fixed at 812, half of the
 * card's 1624. The evening before the final calls `place` directly instead, because it names no
 * spot at all.
 */
const room = (name: PlaceName, time: Time, x: number, zoom = 1.25): Drawing =>
  place(name, { width: WIDTH, height: HEIGHT, time, at: [x, 812], zoom });

/** Warm lamplight, but everybody keeps the own colours. */
const lamplit = (colour: string): string => mix(colour, '#ff9a5a', 0.12);
/**
 * The dark blue goes in first and the pale tint over the result, so the pale share also thins the
 * blue a little; swapping the two gives another colour. The figure is handed this function itself,
 * not a finished colour.
 */
const moonlit = (colour: string): string => mix(mix(colour, '#2a3a88', 0.14), '#bff0ff', 0.06);

/**
 * Sheets are thrown over the card from 60 across and 120 down, over a field of 630 by 1000, which
 * keeps their middles off the lowest part of the card. The same count and seed lay them in the
 * same places.
 */
const papers = (count: number, seed: number): Drawing => {
  // Each sheet uses exactly four rolls, in the order of the arguments: across, down, size, turn. A
  // higher count therefore adds sheets at the end without moving the earlier ones, while an extra
  // roll inside would shift all but the start.
  const roll = dice(seed);
  // Every third sheet, from the first on, is the yellower one: of seven these are 0, 3 and 6. A
  // roll of 0.5 gives size 0.6 + 0.25 = 0.85 and no turn, a roll of 0.25 a turn of -30. Later
  // sheets lie on earlier ones.
  return Array.from({ length: count }, (_, i) =>
    at(
      60 + roll() * 630,
      120 + roll() * 1000,
      `<path d="M-38 -50q36 -14 76 4l4 96q-40 -16 -76 -2z" fill="${i % 3 ? '#fffaf0' : '#ffe6c0'}" ${ink}/><path d="M-20 -24q20 -8 42 0M-18 -4q20 -8 42 0M-17 16q16 -6 30 0" fill="none" stroke="#b8a0b8" stroke-width="5"/>`,
      0.6 + roll() * 0.5,
      roll() * 120 - 60,
    ),
  ).join('');
};

/** He kneels among papers and sparks, she holds the keyboard like a club. */
export const firstMeeting = (): Drawing =>
  `${room('bedroom', 'night', 1750)}${glow(560, 620, 620, '#ff8a3a', 0.75)}${at(690, 700, flame(460))}${papers(7, 4)}${at(560, 640, sparks(400, '#ffc04a', 30))}
   ${near('varen', { x: 556, y: 850, scale: 0.62, clothes: 'game', view: 'left', pose: 'kneel', expression: 'surprised', gaze: [-7, -6], light: lamplit })}
   ${at(262, 610, bust('lira', { view: 'right', pose: 'raise', expression: 'angry', gaze: [7, 4] }) + at(0, -410, keyboard(300, 300, 124, false), 1, -7), 0.8)}`;

/** Two men at one pot, only one of them solid. */
export const oneTooMany = (): Drawing =>
  `${room('diningRoom', 'night', 1300, 1.15)}${glow(375, 800, 620, '#ffb45a', 0.6)}
   ${at(560, 470, sparks(280, '#ffd9a0', 14, 3))}<g opacity=".56">${near('varen', { x: 568, y: 470, scale: 1.02, clothes: 'game', view: 'left', expression: 'neutral', gaze: [-4, 8] })}</g>
   ${near('halden', { x: 180, y: 440, scale: 1.04, clothes: 'private', view: 'right', expression: 'smile', gaze: [7, 0], light: lamplit })}
   ${near('lira', { x: 384, y: 730, scale: 0.86, expression: 'shy', gaze: [8, -2], light: lamplit })}
   <path d="M0 1090H750V1624H0z" fill="#8a4a44"/><path d="M0 1084H750v14H0z" fill="#e89a6a"/>
   <g transform="translate(66 830) scale(1.1)">${pot(spicy).draw()}</g>
   <g fill="none" stroke="#ffffff" stroke-linecap="round" stroke-opacity=".32"><path d="M190 960q-60 -90 10 -170t-10 -190" stroke-width="26"/><path d="M500 970q-40 -80 20 -150t0 -150" stroke-width="26"/></g>
   ${at(560, 690, `${glow(0, 0, 90, '#ffe0a0', 0.9)}<path d="M-46 -6q10 -30 40 -20q30 -18 50 6q10 26 -16 34q-20 20 -44 6q-30 2 -30 -26z" fill="#8a6a74" ${ink}/><path d="M-24 -4h2M-4 -10h2M16 -4h2M-10 10h2M10 12h2" stroke="#d8b8c0" stroke-width="9" stroke-linecap="round"/>`, 1.1)}
   ${at(120, 1040, `<path d="M-10 30L150 -150M16 40L176 -126" fill="none" stroke="#3a2340" stroke-width="20" stroke-linecap="round"/><path d="M-10 30L150 -150M16 40L176 -126" fill="none" stroke="#e8b878" stroke-width="11" stroke-linecap="round"/>`)}${[90, 640].map((x, i) => at(x, 1180, `<path d="M-70 -40h140q-4 76 -70 80q-66 -4 -70 -80z" fill="#fffaf0" ${ink}/><ellipse cx="0" cy="-40" rx="70" ry="20" fill="${i ? '#ffdf9a' : '#ffffff'}" ${ink}/><path d="M-44 4q44 18 88 0" fill="none" stroke="#e4503a" stroke-width="8"/>`, 1.15)).join('')}`;

/**
 * The handle is drawn first and ends 2 below the rim, so the body hides its ends. The shaded side
 * is mixed from the bag's own colour and follows the same slope as the body's right edge, 14 out
 * over 190 down; change both slopes together. The heart sits 8 to the left, further from the
 * shade.
 */
const bag = (colour: string): Drawing =>
  `<path d="M-34 -88q0 -56 34 -56t34 56" fill="none" stroke="#3a2340" stroke-width="9"/><path d="M-80 -90h160l14 190h-188z" fill="${colour}" ${ink}/><path d="M44 -90h36l14 190h-44z" fill="${mix(colour, '#3a2340', 0.2)}"/>${at(-8, 10, heart(62, '#ffffff'))}`;

/** He in a new coat, she with an empty purse. */
export const newCoat = (): Drawing =>
  `${room('mall', 'day', 1500)}${glow(430, 430, 560, '#fff3c8', 0.85)}${focusLines(WIDTH, HEIGHT, [440, 480], '#ffffff', 1.3, 5)}
   ${at(450, 430, sparks(450, '#ffe08a', 20, 12))}${near('varen', { x: 450, y: 470, scale: 1.28, clothes: 'modern', expression: 'smile', tilt: -5, gaze: [-4, 0] })}
   ${at(280, 700, `<path d="M60 -60Q30 -40 12 0" fill="none" stroke="#3a2340" stroke-width="5"/><path d="M-30 0h74l20 26v84h-94z" fill="#fffaf0" ${ink}/><text x="16" y="60" font-size="36" font-family="ZCOOL KuaiLe" text-anchor="middle" fill="#e4503a">¥¥¥</text>`, 1.05, 8)}
   ${at(640, 1060, bag('#ff8f9c'), 1.15, 5)}${at(520, 1120, bag('#7fc4c0'), 1, -5)}
   ${near('lira', { x: 196, y: 870, scale: 1.02, expression: 'crying', tilt: -6, gaze: [4, 7] })}
   ${at(330, 1200, `<path d="M-110 -30Q0 -70 110 -30L96 96Q0 120 -96 96z" fill="#e4503a" ${ink}/><path d="M-104 -34Q0 -110 104 -34Q0 6 -104 -34z" fill="#4a1a2c" ${ink}/><circle cx="0" cy="-84" r="13" fill="#ffd24a" ${ink}/>${at(40, -180, '<path d="M0 0q-36 -50 -60 -20q0 34 60 20q36 -50 60 -20q0 34 -60 20z" fill="#d8c8b0" stroke="#3a2340" stroke-width="5"/><path d="M0 -10v34" stroke="#3a2340" stroke-width="9" stroke-linecap="round"/>', 0.8, -12)}<path d="M14 -90q30 -20 6 -44t14 -30" fill="none" stroke="#ffffff" stroke-width="5" stroke-dasharray="4 14" stroke-linecap="round"/>`, 1)}`;

/** Back to back, both sure that they have won. */
export const rivals = (): Drawing =>
  `${flood(WIDTH, HEIGHT, '#ffb04a', '#ff7a3a')}${focusLines(WIDTH, HEIGHT, [230, 640], '#ffe9a8', 0.8, 4)}<path d="M460 0H750V1624H290z" fill="#6a2a8c"/><g transform="translate(470 -30) rotate(6) scale(.32 1)">${lightning(1700, '#ffffff', 9)}</g>${at(375, 300, sparks(330, '#ffffff', 14, 6))}
   ${near('mirela', { x: 520, y: 600, scale: 1.24, view: 'right', expression: 'smile', pose: 'crossed', tilt: 5 })}${near('lira', { x: 236, y: 640, scale: 1.24, view: 'left', expression: 'smile', pose: 'crossed', tilt: -5 })}`;

/**
 * A row of twelve along the card's lower edge, low in the middle and high at the sides, so that
 * the figure behind stays visible. It is painted from left to right, each crystal overlapping the
 * one before it. Two rolls go to each: first height, then width.
 */
const crystals = (seed: number): Drawing => {
  const roll = dice(seed);
  return Array.from({ length: 12 }, (_, i) => {
    // Dividing by 11 and not by 12 puts the last one at the very end: the row runs from -25 to
    // 775, 25 past both edges of the card, in steps of about 73.
    const x = (i / 11) * 800 - 25;
    // The distance from the middle makes the valley: at the outer end 400 × 1.05 adds 420 to the
    // 60, while the crystal at index 5 stands about 36 from the middle and gains only 38. The roll
    // adds up to 250 on top, which roughens the line.
    const high = 60 + Math.abs(x - 375) * 1.05 + roll() * 250;
    // Half the width of the foot. Even at 50 a foot is 100 wide, more than the step of about 73,
    // so neighbours overlap and no gap opens at the bottom.
    const wide = 50 + roll() * 60;
    // Tips lean away from the middle: the leftmost by -400 × 0.34 = -136, the rightmost by 136,
    // and near the middle hardly at all.
    const lean = (x - 375) * 0.34;
    // Down is positive, so height is subtracted. The fixed 250 lifts the whole row: with a roll of
    // 0 the outermost tip is at 1624 - 250 - 480 = 894.
    const top = HEIGHT - 250 - high;
    // Body, then the dark right face over it, then the bright line on the left ridge; in another
    // order the face or the light would vanish. The shoulders take 0.7 of the lean and the tip all
    // of it, while the feet stay put, so the crystal tilts without sliding. Body and face share
    // the tip and the right shoulder, so those points must change in both.
    return `<path d="M${x - wide} 1624L${x - wide * 0.7 + lean * 0.7} ${top + 90}L${x + lean} ${top}L${x + wide * 0.8 + lean * 0.7} ${top + 120}L${x + wide} 1624z" fill="${i % 2 ? '#8fd8d8' : '#5fb0c0'}" fill-opacity=".9"/><path d="M${x + lean} ${top}L${x + wide * 0.8 + lean * 0.7} ${top + 120}L${x + wide} 1624H${x + 6}z" fill="#2f6f8c" fill-opacity=".6"/><path d="M${x - wide * 0.7 + lean * 0.7} ${top + 90}L${x + lean} ${top}" stroke="#eafffa" stroke-width="6"/>`;
  }).join('');
};

/** The tea freezes in the cup: somebody has said her name. */
export const forbiddenName = (): Drawing =>
  `${nightSky(WIDTH, HEIGHT, '#3f9f9c')}${stars(WIDTH, 800, 40, 9)}${at(540, 330, glow(0, 0, 520, '#dff6ff', 0.8) + moon(210))}<g transform="translate(0 620)">${cityRow(WIDTH, 700, '#1c3a5c', 190, 31, 0.5)}</g>${glow(375, 900, 620, '#5fe0b0', 0.45)}
   ${near('halden', { x: 350, y: 560, scale: 1.62, clothes: 'black', expression: 'angry', tilt: 3, light: moonlit })}
   ${crystals(5)}${at(560, 1010, `${glow(0, 0, 230, '#bfffe8', 0.8)}<path d="M70 -30q70 -6 60 44t-76 36" fill="none" stroke="#3a2340" stroke-width="30"/><path d="M70 -30q70 -6 60 44t-76 36" fill="none" stroke="#f4f0e4" stroke-width="17"/><path d="M-92 -70h184q4 150 -92 160q-96 -10 -92 -160z" fill="#f4f0e4" ${ink}/><path d="M-70 40q70 34 140 0" fill="none" stroke="#3f9f7f" stroke-width="9"/><path d="M-92 -70L-70 -150L-44 -96L-20 -210L14 -104L44 -168L60 -92L92 -70Q0 -30 -92 -70z" fill="#bff4f0" ${ink}/><path d="M-20 -210L-8 -92M-70 -150L-56 -84M44 -168L40 -84" stroke="#ffffff" stroke-width="7"/>`, 0.92, 9)}`;

/** On a zebra crossing, a breath apart; the light has turned red again. */
export const anAccident = (): Drawing => {
  // Seven bars, 130 wide with 120 between them, from -260 to 1370 and 2600 long. They are far
  // larger than the card because they are turned by -24 degrees as a whole afterwards, and shorter
  // ones would bare the corners.
  const stripes = [0, 1, 2, 3, 4, 5, 6]
    .map(i => `<path d="M${-260 + i * 250} -900h130v2600h-130z" fill="#f4ecf0"/>`)
    .join('');
  // Turned here about its own 0, 0, the rim where the ice sits on the wafer, and only then set on
  // the card by the caller. The scale of 1 is spelled out because the turn comes after it.
  const cone = (turn: number): Drawing =>
    at(
      0,
      0,
      `<path d="M-34 0h68L0 130z" fill="#e8a860" ${ink}/><path d="M-22 10l34 60M10 4l-26 70" stroke="#a8643a" stroke-width="5"/><path d="M-60 4q-30 -16 -6 -44q-6 -60 60 -60q66 0 62 58q26 20 0 46q-20 20 -44 4q-26 22 -72 -4z" fill="#fff0f4" ${ink}/><path d="M-30 -60q10 -20 34 -20" fill="none" stroke="#ffffff" stroke-width="9" stroke-linecap="round"/>`,
      1,
      turn,
    );
  // Both are placed upright around one shared point, then enlarged by 1.32 and turned by -66
  // degrees as one drawing. They stand about 270 apart here, which becomes about 356 on the card,
  // and the turn carries her above him. To change the fall, change the turn outside; to change the
  // gap, change these numbers.
  const couple =
    near('varen', {
      x: -146,
      y: 22,
      clothes: 'modern',
      view: 'east',
      expression: 'surprised',
    }) + near('lira', { x: 122, y: -8, scale: 0.96, view: 'west', expression: 'shy', tilt: -4 });
  // The dark ellipse has to come after the stripes and before the couple to read as their shadow
  // on the road. The hearts are last and tilt by index: -20, -6, 8 and 22 degrees. The zeros in
  // the pattern are only for the type checker, since each row has its three numbers.
  return `${flood(WIDTH, HEIGHT, '#5a4a78', '#8a5a80')}${at(300, 500, stripes, 1, -24)}${glow(120, 160, 620, '#ff4a4a', 0.7)}${glow(420, 760, 620, '#ffd0b0', 0.55)}
    <ellipse cx="430" cy="900" rx="420" ry="330" fill="#2a1440" fill-opacity=".35"/>${at(285, 640, couple, 1.32, -66)}${at(640, 330, cone(128), 1.05)}${at(110, 1080, cone(-60), 0.95)}
    ${[
      [120, 330, 74],
      [230, 210, 50],
      [500, 250, 58],
      [70, 760, 44],
    ]
      .map(([x = 0, y = 0, size = 0], i) => at(x, y, heart(size, '#ff6f8a', i * 14 - 20)))
      .join('')}`;
};

/** Her own hands, seen with her eyes: is this a human greeting? */
export const pinched = (): Drawing =>
  `${room('dormitory', 'day', 1353, 1.3)}${glow(375, 560, 620, '#fff3d0', 0.85)}
   ${at(375, 590, hooded(`${bust('varen', { clothes: 'modern', expression: 'shy', gaze: [0, 2], tilt: 4 })}<path d="M-330 420Q0 360 330 420L420 1100H-420z" fill="#b48fd8"/>`, '#c9a8e8'), 1.5)}
   ${at(150, 890, `<g transform="scale(-1 1)">${handInSleeve('pinch', '#f5b544')}</g>`, 1.15, 30)}${at(610, 890, handInSleeve('pinch', '#f5b544'), 1.15, -30)}
   ${[
     [120, 300, 66],
     [640, 260, 80],
     [560, 140, 44],
   ]
     .map(([x = 0, y = 0, size = 0], i) => at(x, y, heart(size, '#ff8fa8', i * 16 - 14)))
     .join('')}`;

/** Five came; he is still sitting. */
export const strongest = (): Drawing => {
  // Kept as constant names so that they still count as known people and not as mere strings. The
  // lists of places and turns below are read by the same index: a sixth name needs a sixth entry
  // in each, or it lands at 0, 0.
  const fallen = ['ivo', 'ansel', 'ivo', 'ansel', 'ivo'] as const;
  // The five form an arch around the sitter, highest in the middle at 150, and their turns fan out
  // from -50 to 62. The screen glow can only brighten, and it brightens what is already painted:
  // the fallen and the bolts. The sparks and the sitter at his desk come after it and keep their
  // own colours.
  return `${flood(WIDTH, HEIGHT, '#0c1440', '#3f8fd0')}${focusLines(WIDTH, HEIGHT, [375, 560], '#8fe0ff', 0.85, 6)}${glow(375, 480, 620, '#8fe0ff', 0.75)}
    ${fallen.map((name, i) => at([70, 190, 375, 570, 680][i] ?? 0, [420, 240, 150, 240, 430][i] ?? 0, shadow(name, { x: 0, y: 150, scale: 0.2, pose: i % 2 ? 'run' : 'wave' }, i % 2 ? '#ff6a5a' : '#e0485a'), 1, [-50, -26, 8, 34, 62][i])).join('')}
    <g transform="translate(60 -20) scale(.5 1)">${lightning(900, '#eafcff', 3)}</g><g transform="translate(700 -20) scale(.5 1)">${lightning(840, '#eafcff', 12)}</g>${blend('screen', glow(375, 640, 460, '#5fb8ff', 0.6))}
    ${at(375, 520, sparks(450, '#bff0ff', 22, 5))}${at(375, 560, atTheDesk('teoric', { expression: 'cold', tilt: -3 }, '#45b4e6'), 1.04)}`;
};

/** Four looks into one lens; his never gets there. */
export const photoStrip = (): Drawing => {
  // Each picture is a window of its own: people are placed from its upper left corner, 0 to 524
  // across, and whatever reaches past it is cut off. Set at -262, half its width, it is centred on
  // the strip and leaves 34 of paper on both sides.
  const frame = (y: number, from: string, to: string, people: Drawing): Drawing =>
    `<svg x="-262" y="${y}" width="524" height="352" viewBox="0 0 524 352">${flood(524, 352, from, to, 40)}${people}</svg>`;
  // The frames start 370 apart and are 352 high, so 18 of paper shows between them. The last ends
  // at 184 + 352 = 536 and the paper at 700, which leaves room for the line at 640; a taller frame
  // or a fourth one would need longer paper. The hearts come last because they lie across the
  // frames' edges.
  const strip = stack(
    `<path d="M-296 -590h592v1290h-592z" fill="#2a1440" fill-opacity=".35" transform="translate(14 18)"/><path d="M-296 -590h592v1290h-592z" fill="#fffaf0" ${ink}/>`,
    frame(
      -556,
      '#ffd0a8',
      '#ff9fb0',
      near('lira', { x: 150, y: 200, scale: 0.8, expression: 'laugh', tilt: 6 }) +
        near('varen', {
          x: 376,
          y: 180,
          scale: 1.06,
          clothes: 'modern',
          expression: 'surprised',
          gaze: [0, 0],
        }),
    ),
    frame(
      -186,
      '#bfe6f0',
      '#a8b8ff',
      near('varen', {
        x: 340,
        y: 176,
        scale: 0.9,
        clothes: 'modern',
        expression: 'shy',
        gaze: [0, 0],
        tilt: 4,
      }) + near('lira', { x: 178, y: 210, scale: 0.84, view: 'east', expression: 'asleep', tilt: -6 }),
    ),
    frame(
      184,
      '#ffe6a0',
      '#ffb07a',
      near('lira', {
        x: 176,
        y: 204,
        scale: 0.8,
        expression: 'laugh',
        tilt: 4,
        touches: [{ to: [-150, 90], hand: 'open' }],
      }) +
        near('varen', {
          x: 372,
          y: 172,
          scale: 0.86,
          clothes: 'modern',
          expression: 'smile',
          view: 'west',
          tilt: -6,
        }),
    ),
    words('五月 · 有日期为证', 0, 640, 46, '#e4503a'),
    at(238, -186, heart(80, '#ff6f8a', 12)),
    at(-250, 190, heart(64, '#ff8fa8', -16)),
  );
  // The strip is finished first and then set down as one piece, so the paper, its shadow, the
  // pictures and the writing all tilt by the same -4 degrees. The lights are painted before it and
  // disappear where it covers them.
  return `${flood(WIDTH, HEIGHT, '#5a2a6c', '#e8804a')}${[
    [90, 240, 130],
    [690, 160, 180],
    [60, 900, 170],
    [700, 760, 120],
    [640, 1240, 160],
  ]
    .map(([x = 0, y = 0, r = 0]) => glow(x, y, r, '#ffd98a', 0.9))
    .join('')}${at(375, 640, strip, 1, -4)}`;
};

/** Two chairs from behind, and nothing left to say before the final. */
export const eveningBefore = (): Drawing => {
  // Only the chair is shrunk to 0.7; the name stays outside that scale and keeps its size of 64.
  // It is written after the chair so that it reads on top of it.
  const seat = (name: string, colour: string): Drawing =>
    at(0, 330, chairBack(colour), 0.7) + words(name, 0, 640, 64, '#ffffff');
  // Painted from far to near: hall, trophy, the two people, then the chairs, which must follow the
  // people to hide their backs. The sparks close the list, so neither chair can cover them.
  return stack(
    place('arena', { width: WIDTH, height: HEIGHT, time: 'night', zoom: 1.1 }),
    glow(375, 420, 620, '#8fe0ff', 0.6),
    at(375, 330, trophy(), 0.6),
    lookingAside('lira', {
      x: 205,
      y: 640,
      view: 'east',
      expression: 'smile',
    }),
    lookingAside('teoric', {
      x: 545,
      y: 590,
      scale: 1.06,
      view: 'west',
      expression: 'smile',
    }),
    at(298, 900, handFromTheSide('fist', '#f5b544'), 1.1),
    `<g transform="translate(458 896) scale(-1.16 1.16)">${handFromTheSide('fist', '#f2f7fb')}</g>`,
    at(150, 640, seat('五月', '#f5b544')),
    at(606, 620, seat('Teoric', '#45b4e6')),
    at(375, 890, sparks(110, '#fff0b8', 12, 3)),
  );
};

/** One coat round two, the sun going under before them. */
export const oneCoat = (): Drawing => {
  // The coat is a single shape in this one colour and must stay last: it lies over both bodies and
  // hides the clothes each was drawn with. Its upper edge rises over two shoulders, the right one
  // higher because he sits higher on the card, so moving either person means bending that edge
  // again.
  const cloth = '#dfeaf2';
  return stack(
    room('yacht', 'dusk', 1353),
    glow(375, 520, 620, '#fff0b8', 0.9),
    lookingAside('lira', { x: 250, y: 660, scale: 1.1, view: 'east', expression: 'shy', tilt: 10 }),
    lookingAside('teoric', {
      x: 520,
      y: 560,
      scale: 1.2,
      clothes: 'private',
      view: 'west',
      expression: 'smile',
    }),
    `<path d="M60 1000Q110 900 250 890Q330 900 400 850Q520 780 640 850Q740 900 750 1060V1624H40Q20 1240 60 1000z" fill="${cloth}" ${ink}/>`,
  );
};
