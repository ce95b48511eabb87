/** Two years ago: a name is struck out, a slot is empty, and everybody was there. */
import { focusLines } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { shot, strip } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { together } from '#art/kit/people/together';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { eighteen, file, tessel } from './eighteen';

const HIGH = 1624;
const cold = { light: 'night' } as const;

/** The sheet that the examiner reads out. */
const sheet = (): Drawing =>
  stack(
    `<path d="M-270 -330H270V330H-270z" fill="#fffaf2" ${pen(8)}/>`,

    words('五号机', -170, -270, 44, '#8a7a9c'),
    words('Lira', 0, -30, 110, '#3a3050'),
    words('自愿放弃', 0, 50, 44, '#b8304a'),
    '<path d="M-210 110H210" stroke="#c8b8d0" stroke-width="5"/>',
    words('Mirela', 0, 230, 100, '#2a3566'),
  );

const struck = (): Drawing =>
  '<path d="M-150 16Q-40 -22 60 4T156 -20" fill="none" stroke="#e8303a" stroke-width="17" stroke-linecap="round"/><path d="M-140 36Q0 8 148 10" fill="none" stroke="#e8303a" stroke-width="10" stroke-linecap="round"/>';

const verdict = (): Drawing =>
  stack(
    flood(750, HIGH, '#2c2452', '#6a3a5a'),
    glow(380, 530, 620, '#ffe0a0', 0.6),
    at(372, 486, sheet(), 1, -4),
    closeHand('staff', { hold: 'pinch', wrist: [40, 790], angle: -30, long: 180 }),
    closeHand('lira', { ...eighteen, hold: 'point', wrist: [700, 850], angle: -128, long: 200 }),
    '<path d="M0 1040Q375 980 750 1040V1624H0z" fill="#1c1436" fill-opacity=".55"/>',
  );

/** Nine recorders, and eight recordings. */
const emptySlot = (): Drawing =>
  stack(
    flood(750, HIGH, '#1a1c3c', '#3a3460'),
    Array.from({ length: 9 }, (_, i) => {
      const [x, y] = [60 + (i % 3) * 216, 470 + Math.floor(i / 3) * 230];
      const isOurs = i === 4;
      return `<g transform="translate(${x} ${y})"><rect width="198" height="190" rx="12" fill="${isOurs ? '#0a0a1c' : '#4a5488'}" ${pen(7)}/>${
        isOurs
          ? '<path d="M20 34Q76 44 84 76T132 118" fill="none" stroke="#6a74a8" stroke-width="9" stroke-linecap="round"/>'
          : '<path d="M22 34H176V120H22z" fill="#2a3260"/><circle cx="62" cy="76" r="24" fill="#8f9cd8"/><circle cx="136" cy="76" r="24" fill="#8f9cd8"/><circle cx="166" cy="152" r="9" fill="#7fe0a0"/>'
      }${words(`${'一二三四五六七八九'[i]}号机`, 86, 166, 32, isOurs ? '#ffd98a' : '#d8e0ff')}</g>`;
    }).join(''),
    glow(375, 800, 260, '#ffd98a', 0.4),
    closeUp('lira', { ...eighteen, seen: 'back', at: [375, 1450], head: 520, ...cold }),
  );

export const struckOut: Catalogue = {
  [file('mainbg3')]: view(750, HIGH, verdict),
  [file('mainbg4')]: view(750, HIGH, emptySlot),
  [file('bg3_1')]: picture(300, 90, () => at(150, 40, struck())),
  // 118: what people say when nobody can prove anything.
  [file('long8')]: strip(700, 1454, () => [
    shot(
      6,
      486,
      stack(
        flood(700, 486, '#3a4468', '#8a94b8'),
        audience(
          700,
          [
            [260, 0.85, 5],
            [440, 1.1, 4],
          ],
          'stone',
        ),
      ),
    ),
    shot(
      510,
      380,
      stack(
        flood(700, 380, '#1a1c3c', '#4a4a7a'),
        glow(350, 300, 240, '#8fa8ff', 0.4),
        person('lira', {
          ...eighteen,
          stance: 'standing',
          mood: 'hurt',
          at: [590, 360],
          height: 300,
          ...cold,
        }),
      ),
    ),
    shot(910, 540, stack(tessel(700, 540, [600, 860], 1.7), dim(700, 540, 0.3, '#1a1240'))),
  ]),
  // 119: everybody was there.
  [file('long9_1')]: strip(700, 1311, () => [
    shot(
      20,
      580,
      stack(
        tessel(700, 610, [1353, 800], 1.4),
        person('staff', {
          stance: 'waving',
          mood: { open: 0.6, brow: 0.5, smile: -0.5 },
          at: [370, 960],
          metre: 470,
          light: 'lamp',
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      640,
      650,
      stack(
        flood(700, 680, '#ff8a6a', '#b83a5a'),
        focusLines(700, 680, [430, 330], '#ffd9c8', 0.6),
        closeUp('lira', {
          ...eighteen,
          mood: 'hurt',
          look: { yaw: 24, pitch: 6 },
          eyes: 'ahead',
          at: [430, 370],
          head: 520,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('long9_2')]: strip(700, 1439, () => [
    shot(
      20,
      580,
      stack(
        flood(700, 580, '#a8b4c8', '#5a6488', 20),
        closeUp('ostan', {
          mood: { frown: -0.6, open: 0.7 },
          look: { yaw: -20, pitch: -16 },
          eyes: 'ahead',
          at: [410, 240],
          head: 320,
        }),
        closeUp('jory', {
          mood: 'afraid',
          look: { yaw: 30, pitch: -20 },
          eyes: 'ahead',
          at: [160, 260],
          head: 310,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      640,
      790,
      stack(
        flood(700, 790, '#4a1f4a', '#c8507a'),
        glow(480, 260, 420, '#ffb0c0', 0.5),
        together('whisper', {
          who: ['mirela', 'lira'],
          wearing: [undefined, 'dress'],
          moods: ['smile', 'hurt'],
          at: [440, 1800],
          height: 1420,
          light: 'dusk',
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
};
