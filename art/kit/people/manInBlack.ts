/** The man in black: a coat in the wind, a hood, gloves, boots. Never a face. */
import { glow, ramp } from '#art/kit/light';
import { mix, regrade } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import type { HoldName } from './body/hand';
import type { Point } from './draw/points';
import { lit } from './light';
import { closeHand } from './shots';

const dark = '#120f28';
const cloth = '#1f1a3c';
const fold = '#2f2858';

const legs =
  'M-96 -520L-84 -60Q-120 -30 -128 0H-22Q-20 -40 -26 -80L-2 -480z M10 -500L46 -70Q44 -30 60 0H158Q152 -36 112 -58L96 -520z';
const coat =
  'M-64 -1336L-84 -1290C-130 -1276 -188 -1270 -204 -1232L-128 -950C-136 -800 -206 -640 -330 -500C-380 -446 -440 -430 -520 -438C-460 -396 -400 -376 -336 -386C-350 -350 -372 -328 -400 -310C-310 -296 -220 -320 -150 -392L-120 -330L-50 -380L10 -316L70 -372L168 -318C184 -560 140 -780 120 -950L204 -1232C188 -1270 130 -1276 84 -1290L64 -1336z';
const armDown =
  'M-190 -1256C-228 -1210 -228 -1040 -212 -930C-210 -880 -206 -850 -200 -812Q-212 -770 -196 -738Q-176 -720 -160 -744Q-146 -780 -156 -812C-150 -900 -138 -1010 -112 -1110z';
const farArmDown =
  'M190 -1256C228 -1210 224 -1040 208 -930C206 -880 204 -850 200 -812Q210 -770 196 -738Q178 -722 164 -744Q148 -780 156 -812C150 -900 136 -1010 112 -1110z';
/** Held out to the reader's right, for a lamp: the elbow hangs, and the cuff is wide. */
const armOut =
  'M96 -1278C176 -1270 226 -1246 254 -1200Q290 -1136 338 -1104Q400 -1136 452 -1176Q498 -1136 506 -1066Q436 -1010 366 -974Q316 -952 276 -988Q210 -1050 168 -1104L112 -1120z';
/** A fist round the lamp's handle. */
const fist = 'M458 -1166Q470 -1206 512 -1204Q556 -1198 558 -1160Q560 -1120 530 -1104L492 -1094z';
const armFolds =
  'M212 -1190L300 -1082M300 -1010C336 -1012 380 -1040 430 -1072M342 -1090C330 -1070 322 -1050 322 -1024';
/** Its tip blows along with the coat. */
const hood =
  'M-122 -1250C-150 -1316 -136 -1400 -112 -1462C-130 -1500 -164 -1520 -214 -1524C-160 -1556 -84 -1572 -14 -1560C66 -1546 112 -1486 116 -1412C118 -1350 134 -1306 122 -1250C40 -1222 -40 -1222 -122 -1250z';
const strands =
  'M-60 -1530C-10 -1480 10 -1400 4 -1290M-100 -1440C-84 -1390 -84 -1340 -96 -1280M86 -1460C70 -1400 74 -1340 88 -1280';
const folds =
  'M-8 -1230C-4 -1100 -2 -980 0 -930M-70 -920C-90 -760 -170 -600 -300 -460M-30 -920C-40 -740 -90 -560 -180 -430M20 -920C30 -740 30 -560 10 -360M70 -920C90 -760 110 -560 118 -370';

/** One by one, so that no two cut a hole into each other. */
const shapes = (paths: string, fill: string): Drawing =>
  paths
    .split('z')
    .filter(path => path.trim())
    .map(path => `<path d="${path.trim()}z" fill="${fill}"/>`)
    .join('');

const heldOut = `${shapes(fist, cloth)}<path d="M512 -1196L520 -1150M536 -1184L540 -1140" stroke="${dark}" stroke-width="8" stroke-linecap="round"/>
  ${shapes(armOut, dark)}<path d="${armFolds}" fill="none" stroke="${fold}" stroke-width="9" stroke-linecap="round"/>`;

interface Walker {
  /** The light behind him. */
  rim?: string;
  /** One arm held out to the right. */
  reaches?: boolean;
}

/** From behind; the middle of his feet at 0, 0, 1500 tall, his coat blown to the left. */
export const walker = ({ rim = '#a9c0ff', reaches = false }: Walker = {}): Drawing => {
  const arms = armDown + (reaches ? armOut : farArmDown);
  const outline = shapes(legs + coat + arms + hood + (reaches ? fist : ''), rim);
  return `<g transform="translate(-8 -5)">${outline}</g><g transform="translate(6 -3)" fill-opacity=".5">${outline}</g>
    ${shapes(legs + coat, dark)}<path d="${folds}" fill="none" stroke="${fold}" stroke-width="9" stroke-linecap="round"/>
    <path d="M-128 -962Q0 -930 122 -962V-912Q0 -880 -132 -912z" fill="${cloth}"/>
    ${shapes(arms, dark)}<path d="M-176 -1180C-196 -1100 -200 -1000 -196 -900" fill="none" stroke="${fold}" stroke-width="9" stroke-linecap="round"/>
    ${reaches ? heldOut : ''}
    ${shapes(hood, cloth)}<path d="${strands}" fill="none" stroke="${dark}" stroke-width="9" stroke-linecap="round"/>`;
};

/** His hand in a glove. */
export const glove = (hold: HoldName, wrist: Point, long: number, angle = -90, rim = '#a9c0ff'): Drawing =>
  lit(
    regrade(closeHand('halden', { wearing: 'black', hold, wrist, long, angle }), colour =>
      mix(colour, dark, 0.84),
    ),
    { rim, air: dark, strength: 0 },
    1.2,
  );

/** A boot that walks to the right and comes out of the dark; 250 × 350, its sole at the bottom. */
export const boot = (rim = '#a9c0ff'): Drawing => {
  const [shade, fill] = ramp([
    [0, dark, 0],
    [0.3, dark, 0.95],
    [1, dark],
  ]);
  const shaft =
    'M52 0H160C150 90 142 170 150 222C180 244 228 250 242 286Q246 304 240 318H44C34 270 58 190 52 0z';
  return `<ellipse cx="140" cy="334" rx="108" ry="14" fill="#0a0820" fill-opacity=".55"/>${shade}<path d="${shaft}" fill="${fill}"/>
    <path d="M42 316H244Q244 334 232 336H118L110 330L106 346H46z" fill="#07061a"/><path d="M156 70C148 130 142 180 152 218C182 240 226 246 240 280" fill="none" stroke="${rim}" stroke-width="8" stroke-linecap="round"/>
    <path d="M50 206Q100 232 150 206M48 240Q104 262 168 238" fill="none" stroke="${fold}" stroke-width="14"/><path d="M92 208h26v24h-26z" fill="none" stroke="${rim}" stroke-width="6"/><path d="M70 60C74 130 70 190 60 250" fill="none" stroke="${fold}" stroke-width="12" stroke-linecap="round"/>`;
};

/** What he takes: a flame that leaves its lamp. */
export const lightOfLife = (radius: number): Drawing =>
  `${glow(0, 0, radius * 2.2, '#ffb45a', 0.85)}${glow(0, 0, radius, '#fff0c0', 1)}<path transform="scale(${radius / 60})" d="M0 50q-40 -14 -14 -62q4 14 12 12q0 -28 12 -44q30 56 10 84q-8 12 -20 10z" fill="#ff9a3a"/><path transform="scale(${radius / 60})" d="M0 44q-20 -8 -4 -36q12 -8 10 -18q16 34 6 48q-4 8 -12 6z" fill="#fff3c0"/>`;
