/** Two years ago: one witness is left, and a light stays under her door. */
import { focusLines } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { dice, glow } from '#art/kit/light';
import { rain } from '#art/kit/outdoors/sky';
import { shot, strip } from '#art/kit/panel';
import { dogFace, dogTrots } from '#art/kit/people/dog';
import { closeUp, person } from '#art/kit/people/person';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { eighteen, file, tessel } from './eighteen';

const wetStreet = scenery('cafeStreet', 'dusk');
const bedroom = scenery('bedroom', 'night');
const cold = { light: 'night' } as const;

/** Seen from the floor: a line of light, and in the middle of it somebody who sits there until it is day. */
export const underTheDoor = (): Drawing => {
  const roll = dice(3);
  const boards = Array.from(
    { length: 7 },
    (_, i) => `<path d="M${-200 + i * 170} 703L${120 + i * 85} 380" stroke="#1a1838" stroke-width="5"/>`,
  ).join('');
  return stack(
    flood(750, 703, '#0c0e2c', '#1e1c44'),
    '<path d="M0 0H750V352H0z" fill="#2c2856"/><path d="M70 0H680V310H70z" fill="none" stroke="#221e48" stroke-width="12"/>',
    '<path d="M0 376H750V703H0z" fill="#2a2448"/>',
    boards,
    '<path d="M0 376H750L900 703H-150z" fill="#ffc98a" fill-opacity=".28"/>',
    // The shadow falls into the room.
    '<path d="M270 376H480L560 703H190z" fill="#141230" fill-opacity=".72"/>',
    Array.from(
      { length: 14 },
      () =>
        `<circle cx="${(roll() * 750).toFixed(0)}" cy="${(390 + roll() * 260).toFixed(0)}" r="3" fill="#ffe9b8" fill-opacity=".5"/>`,
    ).join(''),
  );
};

/** What shines between door and floor, except where he sits. */
export const lightAroundHim = (): Drawing =>
  stack(
    glow(380, 30, 380, '#ffe9b0', 0.8, 0.08),
    '<path d="M0 20H276V40H0z M474 20H760V40H474z" fill="#fff3cc"/>',
  );

export const underHerDoor: Catalogue = {
  [file('long12')]: picture(750, 703, underTheDoor),
  [file('linebg')]: picture(760, 60, lightAroundHim),
  // 120: one witness is left.
  [file('long10_1')]: strip(698, 1472, () => [
    shot(
      20,
      330,
      stack(
        flood(700, 350, '#ffd98a', '#ff9a5a', 20),
        focusLines(700, 350, [420, 190], '#ffffff', 0.7),
        dogFace(440, 200, 1.15, 'barks'),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      380,
      500,
      stack(
        wetStreet(700, 520, [700, 1000], 1.5),
        person('lira', {
          ...eighteen,
          stance: 'crouching',
          mood: 'hurt',
          eyes: 'ahead',
          at: [500, 480],
          metre: 350,
          ...cold,
        }),
        `<g transform="translate(360 0) scale(-1 1)">${dogTrots(180, 480, 0.62)}</g>`,
      ),
      { top: [0, 20] },
    ),
    shot(
      930,
      520,
      stack(
        tessel(700, 520, [1800, 800], 1.8),
        dim(700, 520, 0.2, '#1a1240'),
        closeUp('staff', {
          mood: { squint: 0.6, brow: 0.7, frown: 0.4 },
          look: { yaw: 22, pitch: -16 },
          eyes: 'ahead',
          at: [490, 250],
          head: 360,
          light: 'lamp',
        }),
        at(
          470,
          520,
          `<path d="M-170 -76H180L200 60H-190z" fill="#fffaf2" ${pen(6)}/>${words('Mirela', 0, 8, 60, '#2a3566')}`,
          1,
          -4,
        ),
      ),
    ),
  ]),
  [file('long10_2')]: strip(698, 1688, () => [
    shot(
      20,
      790,
      stack(
        wetStreet(700, 790, [620, 860], 1.1),
        rain(700, 790, 90, 4),
        person('lira', { ...eighteen, seen: 'back', stance: 'walking', at: [470, 690], metre: 210, ...cold }),
      ),
    ),
    shot(
      840,
      820,
      stack(
        flood(700, 820, '#3a4a78', '#1c2448'),
        '<path d="M0 650H700V820H0z" fill="#202a56"/><path d="M0 650H700v6H0z" fill="#5a6aa0"/><ellipse cx="330" cy="764" rx="330" ry="26" fill="#5a6aa0" fill-opacity=".35"/>',
        rain(700, 820, 110, 9, 80, 4),
        person('lira', {
          ...eighteen,
          seen: 'back',
          stance: 'standing',
          at: [545, 768],
          metre: 345,
          ...cold,
        }),
      ),
    ),
  ]),
  // 121: somebody knocks, and does not go away.
  [file('long11_1')]: strip(700, 1267, () => [
    shot(
      20,
      660,
      stack(
        bedroom(700, 690, [1900, 900], 1.3),
        dim(700, 690, 0.45, '#0c1030'),
        person('lira', {
          ...eighteen,
          stance: 'knees',
          mood: 'hurt',
          look: { yaw: 30, pitch: -14 },
          eyes: 'ahead',
          at: [380, 640],
          metre: 430,
          ...cold,
        }),
      ),
      {
        bottom: [0, 30],
        over: at(540, 40, soundWord('咚', 110, { fill: '#d8e0ff', rim: '#1c2448', tilt: 8 })),
      },
    ),
    shot(
      720,
      530,
      stack(
        flood(700, 560, '#141a40', '#3a3a70'),
        closeUp('lira', {
          ...eighteen,
          mood: { open: 0.7, frown: -1, brow: 0.2, tears: 1 },
          look: { yaw: -18, pitch: -10 },
          eyes: 'ahead',
          at: [420, 330],
          head: 460,
          ...cold,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('long11_2')]: strip(700, 2143, () => [
    shot(
      20,
      620,
      stack(
        flood(700, 650, '#10143a', '#2c2c5a'),
        '<path d="M170 30H530V650H170z" fill="#3a3466"/><path d="M210 80H490V330H210z M210 370H490V610H210z" fill="none" stroke="#2a2650" stroke-width="10"/><circle cx="492" cy="350" r="14" fill="#8a7ab0"/>',
        '<path d="M170 634H530V650H170z" fill="#ffe0a0"/>',
        glow(350, 650, 300, '#ffd98a', 0.5, 0.4),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      680,
      690,
      stack(
        flood(700, 720, '#10143a', '#34305e'),
        '<path d="M430 0H700V720H430z" fill="#3a3466"/><path d="M430 0h12V720h-12z" fill="#5a5490"/>',
        person('lira', {
          ...eighteen,
          stance: 'knees',
          facing: 'right',
          mood: { open: 0.2, frown: -0.8 },
          at: [300, 640],
          metre: 480,
          ...cold,
        }),
        glow(560, 715, 260, '#ffd98a', 0.5, 0.3),
      ),
      { top: [0, 30] },
    ),
  ]),
};
