/** The comic of episode 2: three nights, one sentence, and a window that stays lit until the morning. */
import { focusLines, streaks } from '#art/kit/effects/lines';
import { flowers, sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { houses } from '#art/kit/outdoors/houses';
import { driftingCloud, moon, nightSky, sky, stars } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { shot, strip } from '#art/kit/panel';
import { surface } from '#art/kit/people/draw/fabric';
import { fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { together } from '#art/kit/people/together';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/computers';
import { neon } from '#art/kit/things/decoration';
import { monitor } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter7/bg_2/${name}.png`;
const hall = scenery('newTrainingRoom', 'night');
const light = 'screen';

const dark = (width: number, height: number, spot: readonly [number, number], zoom: number): Drawing =>
  stack(hall(width, height, spot, zoom), dim(width, height, 0.45, '#0c1440'));

/** What both of them look at. */
const game = (width: number, height: number, isLost = false): Drawing =>
  monitor(
    width,
    height,
    stack(
      battlefield(width, height, '', ''),
      isLost
        ? stack(
            dim(width, height, 0.72, '#2a2440'),
            words('失败', width / 2, height * 0.62, height * 0.36, '#ff8a7a'),
          )
        : '',
    ),
  );

/** He says it once more. */
const patient = (x: number, y: number): Drawing =>
  person('teoric', {
    wearing: 'club',
    stance: 'crossed',
    facing: 'right',
    look: { yaw: -30 },
    eyes: 'ahead',
    at: [x, y],
    metre: 235,
    light,
  });

/** The house at night, and the only window in which somebody is still awake. */
const lateWindow = (): Drawing =>
  stack(
    `<path d="M-10 330H760V1400H-10z" fill="#242c5c" ${pen(8)}/><path d="M-10 290H760V350H-10z" fill="#3a4478"/>`,
    Array.from({ length: 12 }, (_, i) => {
      const [x, y] = [50 + (i % 4) * 172, 420 + Math.floor(i / 4) * 230];
      return i === 5
        ? stack(
            glow(x + 66, y + 80, 300, '#ffe08a', 0.9),
            `<path d="M${x} ${y}h132v160h-132z" fill="#ffe6a0" ${pen(7)}/><path d="M${x + 16} ${y + 160}q4 -60 32 -62q26 2 30 62z M${x + 70} ${y + 160}q2 -44 24 -46q22 2 26 46z" fill="#3a2f58"/><circle cx="${x + 47}" cy="${y + 82}" r="17" fill="#3a2f58"/><circle cx="${x + 95}" cy="${y + 100}" r="15" fill="#3a2f58"/>`,
          )
        : `<path d="M${x} ${y}h132v160h-132z" fill="#161c44" ${pen(6)}/>`;
    }).join(''),
    at(375, 240, neon('V.O.R.X', 92, '#8fe0ff')),
    [70, 690].map((x, i) => at(x, 1260, streetTree('#2f5a68', i + 3, 330), 1.5)).join(''),
    '<path d="M-10 1180H760V1400H-10z" fill="#1a2048"/>',
  );

const asleep = (): Drawing => {
  const dreaming = { open: 0, smile: 0.5, lean: 0, blush: 0.5 };
  return stack(
    sky(700, 1110, 'dusk'),
    at(0, 250, houses(700, 330, '#b07a9c', '#ffe6b8', 8, 0.3)),
    glow(350, 400, 560, '#ffe6a0', 0.95),
    '<path d="M0 0H40V900H0z M660 0H700V900H660z M334 0h32V900H334z" fill="#5a3f74"/>',
    together('onHisShoulder', {
      who: ['teoric', 'lira'],
      wearing: ['club'],
      moods: [dreaming, dreaming],
      at: [480, 1880],
      height: 1980,
      bottom: 960,
      furniture: false,
      light: 'dusk',
    }),
    surface(path('-20,900! 720,900! 720,1200! -20,1200!'), fabrics.wood, { depth: 12 }),
    '<path d="M-20 894H720V916H-20z" fill="#ffdca8"/>',
    glow(350, 960, 420, '#ffe0a0', 0.5, 0.4),
    at(350, 1040, keyboard(), 6),
    sparkle(700, 420, 18, ['#fff3c0', '#ffffff'], 7, 14),
  );
};

export const nights: Catalogue = {
  // Everybody else has gone home.
  [file('mainbg1')]: view(750, HIGH, () =>
    stack(
      dark(750, HIGH, [1353, 860], 1.15),
      at(60, 560, game(280, 180)),
      at(410, 560, game(280, 180)),
      glow(375, 700, 460, '#7fc8ff', 0.6),
      '<path d="M0 790H750V840H0z" fill="#c8d8f0"/><path d="M0 840H750V1624H0z" fill="#141a44"/>',
      shoulder('teoric', { wearing: 'club', at: [210, 890], head: 330, soft: 0, light }),
      shoulder('lira', { at: [540, 930], head: 300, soft: 0, light }),
    ),
  ),
  [file('mainbg2')]: view(750, HIGH, () => stack(nightSky(750, HIGH, '#4a4a9c'), at(590, 260, moon(76)))),
  [file('star')]: picture(740, 700, () => stars(740, 700, 60, 11, 4)),
  [file('yun')]: picture(1100, 420, () => driftingCloud(1100, 420, '#5a5aa8', '#2f3478', 5)),
  [file('house')]: picture(750, 1400, lateWindow),
  // He has seen something.
  [file('mainbg3')]: view(750, HIGH, () =>
    stack(
      flood(750, HIGH, '#16205c', '#3a6ab8', 20),
      focusLines(750, HIGH, [450, 980], '#8fd8ff', 0.9),
      closeUp('teoric', {
        wearing: 'club',
        mood: { open: 1.05, brow: 0.35, smile: 0.05 },
        look: { yaw: 24 },
        eyes: 'ahead',
        at: [450, 960],
        head: 700,
        light,
      }),
    ),
  ),
  // Her turn.
  [file('mainbg4')]: view(750, HIGH, () =>
    stack(
      flood(750, HIGH, '#ff9a4a', '#ffd86a', 20),
      focusLines(750, HIGH, [400, 1020], '#ffffff', 0.9),
      closeUp('lira', {
        mood: { open: 1, brow: -0.2, frown: 0.5, smile: 0.6 },
        look: { yaw: -6, tilt: -4 },
        at: [400, 1010],
        head: 720,
      }),
    ),
  ),
  // She sinks; he notices without looking.
  [file('long1')]: strip(700, 1557, () => [
    shot(
      0,
      480,
      stack(
        dark(700, 520, [1200, 960], 1.5),
        person('lira', { stance: 'typing', facing: 'left', mood: 'hurt', at: [440, 500], metre: 300, light }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      560,
      560,
      stack(
        flood(700, 600, '#1c2a6c', '#3f78c0', 20),
        closeUp('teoric', {
          wearing: 'club',
          mood: { open: 0.7, brow: 0, frown: 0.3, smile: -0.05 },
          look: { yaw: 30 },
          eyes: 'ahead',
          at: [460, 290],
          head: 440,
          light,
        }),
      ),
      { top: [0, 30], bottom: [30, 0] },
    ),
    shot(
      1170,
      380,
      stack(
        flood(700, 420, '#ffd86a', '#ff9a5a', 20),
        focusLines(700, 420, [350, 220], '#ffffff', 0.7),
        closeUp('lira', { mood: 'surprised', look: { yaw: -20 }, at: [350, 230], head: 330 }),
      ),
      { top: [30, 0], over: at(110, 80, soundWord('唰', 110)) },
    ),
  ]),
  [file('long2_1')]: strip(700, 1032, () => [
    shot(
      170,
      700,
      stack(
        flood(700, 740, '#3a4a9c', '#141a48', 20),
        glow(420, 120, 420, '#8fd8ff', 0.7),
        `<path d="M250 250Q250 130 370 130Q490 130 490 250V460Q490 560 370 560Q250 560 250 460z" fill="#e4ecf8" ${pen(8)}/><path d="M370 130V290" ${pen(6)}/>`,
        closeHand('lira', { hold: 'grip', wrist: [400, 560], angle: -96, long: 330, light }),
        closeHand('teoric', {
          wearing: 'club',
          hold: 'point',
          wrist: [150, 60],
          angle: 52,
          long: 250,
          light,
        }),
        sparkle(700, 400, 10, ['#ffffff'], 4, 16),
      ),
      { bottom: [0, 40], over: at(590, 130, soundWord('抓——', 90, { tilt: 12 })) },
    ),
  ]),
  [file('long2_2')]: strip(700, 1148, () => [
    shot(
      170,
      400,
      stack(
        dark(700, 440, [1700, 900], 1.7),
        at(380, 70, game(250, 160, true)),
        patient(70, 470),
        person('lira', {
          stance: 'slamming',
          facing: 'right',
          mood: 'angry',
          at: [230, 470],
          metre: 270,
          light,
        }),
      ),
      { top: [40, 0] },
    ),
    shot(
      740,
      390,
      stack(
        dark(700, 420, [900, 900], 1.7),
        patient(350, 440),
        at(40, 60, game(250, 160, true)),
        person('lira', { stance: 'slumped', facing: 'left', at: [450, 390], metre: 290, light }),
      ),
    ),
  ]),
  // She asks; later she presses W without wanting to.
  [file('long3')]: strip(700, 2060, () => [
    shot(
      110,
      960,
      stack(
        flood(700, 1000, '#24307c', '#8f6ab8', 20),
        streaks(700, 1000, '#8fa8ff', 80, 20),
        at(80, 1150, distant(patient(0, 0), 2), 2.3),
        closeUp('lira', {
          mood: { open: 0.7, squint: 0.3, brow: 0.3, frown: -0.4, smile: -0.4 },
          look: { yaw: 24, tilt: 8 },
          eyes: 'ahead',
          at: [420, 520],
          head: 620,
          light,
        }),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      1370,
      380,
      stack(
        dark(700, 420, [1353, 940], 1.6),
        together('waking', {
          who: ['teoric', 'lira'],
          wearing: ['club'],
          moods: [{ open: 0.8, brow: 0.3, smile: 0.2 }, {}],
          at: [600, 420],
          height: 360,
          light,
        }),
      ),
      { top: [40, 0] },
    ),
  ]),
  [file('long4')]: strip(700, 1446, () => [
    shot(
      320,
      1080,
      stack(
        dark(700, 1120, [1353, 900], 1.3),
        at(130, 120, game(440, 280, true)),
        glow(350, 300, 460, '#ff8a7a', 0.4),
        '<path d="M0 500H700V560H0z" fill="#c8d8f0"/><path d="M0 560H700V1120H0z" fill="#141a44"/>',
        shoulder('lira', { at: [350, 700], head: 440, soft: 0, light }),
      ),
    ),
  ]),
  // The first kind thing that he says is about the game, and not only about the game.
  [file('long5_1')]: strip(700, 1220, () => [
    shot(
      180,
      880,
      stack(
        flood(700, 920, '#2a4a9c', '#ffb08a', 30),
        flowers(
          [
            [90, 700, 80],
            [620, 140, 90],
          ],
          '#cfe4ff',
        ),
        closeUp('teoric', {
          wearing: 'club',
          mood: { open: 0.85, brow: 0.25, smile: 0.35 },
          look: { yaw: 14, tilt: 4 },
          at: [380, 470],
          head: 620,
          light,
        }),
      ),
      { bottom: [0, 40] },
    ),
  ]),
  [file('long5_2')]: strip(700, 1444, () => [
    shot(
      110,
      640,
      stack(
        flood(700, 680, '#ffcf6a', '#ff7a4a', 20),
        focusLines(700, 680, [500, 250], '#ffffff', 0.5),
        closeHand('teoric', { wearing: 'club', hold: 'point', wrist: [240, 430], angle: -34, long: 330 }),
      ),
      { top: [0, 40], over: at(560, 110, soundWord('动！', 130)) },
    ),
    shot(
      940,
      480,
      stack(
        dark(700, 520, [1353, 900], 1.6),
        glow(350, 250, 380, '#ffe0a0', 0.5),
        closeUp('lira', {
          mood: { open: 1.1, brow: 0.5, smile: 0.3, blush: 0.5 },
          look: { yaw: -24 },
          eyes: 'ahead',
          at: [190, 290],
          head: 350,
          light,
        }),
        closeUp('teoric', {
          wearing: 'club',
          mood: { open: 0.7, smile: 0, blush: 0.6 },
          look: { yaw: -30 },
          eyes: 'ahead',
          at: [510, 270],
          head: 370,
          light,
        }),
      ),
    ),
  ]),
  [file('long6')]: strip(700, 1110, () => [shot(0, 1110, asleep())]),
};
