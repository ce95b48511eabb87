/** Where people work and train: studio, office, the bureau, dormitory, canteen, and the hall of the final. */

import { blend, dice, glow, lamplight, motes } from '#art/kit/light';
import { inside } from '#art/kit/people/draw/paint';
import type { PersonName } from '#art/kit/people/person';
import { stack, words } from '#art/kit/shapes';
import { battle, keyboard, playersChair, screen } from '#art/kit/things/computers';
import {
  books,
  clock,
  cone,
  cup,
  milkTea,
  neon,
  parcel,
  plant,
  poster,
  slippers,
} from '#art/kit/things/decoration';
import { bed, deskLamp, fairyLights, sofa } from '#art/kit/things/home';
import { bowl, chair, platter, steam } from '#art/kit/things/kitchen';
import { grade, regrade, type Time } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { folk } from './folk';
import { HIGH, type Place, WIDE } from './planes';
import { curtain, door, outlook, pane, room, standing } from './room';
import { type Stage, stage } from './stage';

/**
 * Depth of the back wall for the studio, office, bureau and dormitory; shelves, signs and counters
 * are placed relative to it. The canteen, arena and passage set a `deep` of their own.
 */
const far = 440;
/**
 * Closing light for the front layer: a warm soft-light glow by day, `lamplight` at dusk and night.
 */
const finish = (time: Time, x = 1330, y = 560): Drawing =>
  time === 'day' ? blend('soft-light', glow(x, y, 1300, '#fff2cc', 0.8)) : lamplight(x, y, 900, 0.9);

/** Streaming: two cameras, a ring of light, a wall that says good evening. */
export const studio: Place = (time, frame) => {
  const set = stage(standing(frame, 1330), grade(time, 'inside'));
  const { colour: c, wall, box, stand, shine, look } = set;
  const back = wall(0, 0, far);
  const shell = room(set, {
    left: -364,
    right: 380,
    far,
    high: 270,
    floor: '#5a4a7c',
    wall: '#6a4f94',
    ceiling: '#2c2248',
    skirting: '#ff8ab0',
  });
  // Six columns by twelve rows of tiles, each 22 by 14 on a grid of 24 by 16, so 2 units of wall
  // show between them. Six is even, so `i` alone would give vertical stripes; adding the row flips
  // each new one. Tile 0 gives 0 and is light, tile 6 in the same column gives 7 and is dark.
  const foam = Array.from({ length: 72 }, (_, i) =>
    back.rect(
      -340 + (i % 6) * 24,
      60 + Math.floor(i / 6) * 16,
      22,
      14,
      c((i + Math.floor(i / 6)) % 2 ? '#4a3570' : '#8064b0'),
    ),
  ).join('');
  // Page position of the ring's centre. The height of 168 has to match the `cy` of -168 in the
  // drawing, or the wide glow would drift off the ring.
  const ring = look([-176, 168, 330]);
  const ringLight = `${shine([-176, 0, 330], '<path d="M-2 -130h4v130h-4z M-24 0l24 -26l24 26l-4 3l-20 -22l-20 22z" fill="#1f1a38"/><circle cx="0" cy="-168" r="34" fill="none" stroke="#fff6dc" stroke-width="9"/><circle cx="0" cy="-168" r="34" fill="none" stroke="#ffffff" stroke-width="3"/>')}${glow(ring.x, ring.y, 460, '#ffe9c0', 0.5)}`;
  const camera = stand(
    [214, 0, 310],
    '<path d="M-2 -116h4v80l26 34l-4 3l-24 -32l-24 32l-4 -3l26 -34z" fill="#1f1a38"/><rect x="-30" y="-148" width="46" height="32" rx="4" fill="#2c2448"/><path d="M16 -142h16v20h-16z" fill="#4a3f70"/><circle cx="-20" cy="-140" r="3" fill="#ff4a4a"/>',
  );
  // Heights add up from what carries them: the shelves at 60 and 120 are 4 thick, so their things
  // stand at 64 and 124, and the drinks stand at 44 on a table of 40 plus 4. In `middle` the sofa,
  // farthest away, is painted first.
  return {
    back: stack(
      shell,
      foam,
      shine([10, 206, far - 4], neon('直播中', 44, '#ff7fa8')),
      shine([-150, 262, far - 4], fairyLights(330, 18, 18)),
      box([190, 60, far - 30], [170, 4, 28], '#8064b0'),
      box([190, 120, far - 30], [170, 4, 28], '#8064b0'),
      stand([198, 64, far - 20], books(90, 31, 30)),
      stand([330, 64, far - 20], plant(44, '#ff9ab0', '#5fb08a')),
      stand([210, 124, far - 20], parcel('#d9a878')),
      stand([306, 124, far - 20], cup('#ffd24a')),
    ),
    middle: stack(
      stand([-20, 0, 400], sofa('#e8709a', '#7fe0d8')),
      ringLight,
      camera,
      box([-70, 40, 290], [120, 4, 44], '#ffffff'),
      stand([-40, 44, 310], milkTea()),
      stand([20, 44, 306], milkTea('#7fc8b8')),
    ),
    front: `${finish(time, 1300, 600)}${motes(WIDE, HIGH, '#ffc8e0', 30, 15)}`,
  };
};

export const office: Place = (time, frame, rains) => {
  const set = stage(standing(frame, 1330), grade(time, 'inside'));
  const { colour: c, wall, box, stand, shine } = set;
  const back = wall(0, 0, far);
  const shell = room(set, {
    left: -364,
    right: 380,
    far,
    high: 276,
    floor: '#8a6a70',
    wall: '#d8cfe0',
    ceiling: '#f4f0f4',
  });
  // The cabinet front lies at `far - 40`, its recesses 0.2 nearer and their contents 0.4 nearer,
  // which keeps the three in order of depth. Recesses are 46 high and 56 apart, leaving boards of
  // 10. The desk top ends at 79 (72 + 7), and what stands on it starts there or, for the keyboard,
  // at 80.
  return {
    back: stack(
      shell,
      pane(back, [-200, 70, 330, 180], outlook(330, 180, { time, seed: 91, rains }), c('#4a4464'), 4),
      box([176, 0, far - 40], [180, 190, 38], '#7a5a6c'),
      [16, 72, 128]
        .map(
          (v, i) =>
            wall(186, v, far - 40.2).rect(0, 0, 160, 46, c('#4f3a50')) +
            stand(
              [190, v + 1, far - 40.4],
              i === 1
                ? '<g fill="#f4c452"><path d="M20 -36h24q0 18 -12 20q-12 -2 -12 -20z M29 -17h6v9h-6z M22 -8h20v8h-20z"/><path d="M80 -40h30q0 22 -15 25q-15 -3 -15 -25z M92 -17h6v9h-6z M84 -8h22v8h-22z"/></g>'
                : books(150, i + 40, 40),
            ),
        )
        .join(''),
      stand([-330, 214, far - 3], `<g transform="scale(1.2)">${poster('#23305c', '#7fd6ff')}</g>`),
    ),
    middle: stack(
      stand([-30, 0, 384], playersChair('#c9a070', '#3a2f48')),
      box([-160, 72, 290], [300, 7, 90], '#8a5a48'),
      box([-150, 0, 296], [280, 72, 5], '#6a4238'),
      shine([74, 79, 340], screen(battle(62, 35, 30), '#e8e4f0')),
      shine([40, 80, 312], keyboard()),
      stand([-120, 79, 330], plant(40, '#ffffff', '#4f9a78')),
      stand(
        [-70, 79, 320],
        '<path d="M-24 -4h48v4h-48z" fill="#ffffff"/><path d="M-20 -8h44v4h-44z" fill="#e8e0f0"/><path d="M18 -12l16 -8" stroke="#d0483f" stroke-width="2.400"/>',
      ),
    ),
    front: `${stand([-250, 0, 280], plant(160, '#e0d0c0', '#3f8a70', 8))}${finish(time)}`,
  };
};

/** The game bureau: numbered windows, one form for everything, lunch at twelve. */
export const bureau: Place = (time, frame) => {
  const set = stage(standing(frame, 1330), grade(time, 'inside'));
  const { colour: c, wall, box, stand, shine, floor } = set;
  const back = wall(0, 0, far);
  const shell = room(set, {
    left: -364,
    right: 380,
    far,
    high: 300,
    floor: '#8f9ab0',
    wall: '#a9b8b4',
    ceiling: '#dfe6e4',
    tiles: true,
    board: 56,
    skirting: '#5f7a74',
  });
  // One name for each counter, matched by position, as are the signs below. The casts hide a
  // missing entry, so a fourth counter needs a fourth clerk and a fourth sign.
  const clerks: readonly PersonName[] = ['staff', 'reporter', 'grandpa'];
  // The glass sits 6 inside the frame and ends at height 200. The clerk stands at -8 and is
  // clipped 208 above the feet, which lands on the same edge. `regrade` turns the figure into one
  // colour, and twelve slats lie over it.
  const counters = [-300, -90, 120]
    .map((u, i) =>
      stack(
        back.rect(u, 96, 176, 110, c('#4a5f5c')),
        back.rect(u + 6, 102, 164, 98, c('#e4efe8')),
        // Only shapes behind the blinds: a face would rest on the shoulder of whoever speaks.
        stand(
          [u + 88, -8, far - 3],
          inside(
            'M-82 -208H82V-106H-82z',
            regrade(folk(clerks[i] as PersonName), () => '#b4cac0') +
              Array.from(
                { length: 12 },
                (_, slat) => `<path d="M-79 ${slat * 8.5 - 206}H79" stroke="#93aca2" stroke-width="1.4"/>`,
              ).join(''),
          ),
        ),
        shine(
          [u + 88, 224, far - 4],
          `<rect x="-46" y="-18" width="92" height="28" rx="4" fill="#10241f"/>${neon(['受理', '复核', '午休'][i] as string, 20, i === 2 ? '#ff7a6a' : '#7fe0b0')}`,
        ),
      ),
    )
    .join('');
  // The counter is painted after the windows and in front of them. Its top ends at 91 (84 + 7),
  // where cups and forms stand. The yellow floor lines start at depth 150 and run 230, which
  // brings them to the counter's edge at 380.
  return {
    back: stack(
      shell,
      counters,
      stand([0, 278, far - 3], clock(11, 46)),
      stand(
        [-62, 270, far - 3],
        words('游戏监管局', 0, 0, 18, '#2f4a46') + words('请勿惊慌', 0, 14, 11, '#4a6a64'),
      ),
      box([-330, 84, far - 60], [660, 7, 60], '#7a5f50'),
      box([-330, 0, far - 52], [660, 84, 6], '#a08470'),
      [-250, -40, 170]
        .map(
          x =>
            stand([x, 91, far - 40], cup('#ffffff', true)) +
            stand(
              [x + 44, 91, far - 40],
              '<path d="M-16 -16h32v16h-32z" fill="#ffffff"/><path d="M-16 -16h32v4h-32z" fill="#d0483f"/>',
            ),
        )
        .join(''),
      floor(-200, 0.3, 150).rect(0, 0, 5, 230, c('#e8c04e')),
      floor(200, 0.3, 150).rect(0, 0, 5, 230, c('#e8c04e')),
    ),
    middle: [-220, 20, 250].map(x => stand([x, 0, 300], chair('#6a8a84'))).join(''),
    front: `${stand([-306, 0, 290], plant(130, '#c8d4d0', '#4f8a70', 4))}${finish(time, 1330, 480)}`,
  };
};

/** Four girls, two bunks, one washing line. */
export const dormitory: Place = (time, frame, rains) => {
  const set = stage(standing(frame, 1330), grade(time, 'inside'));
  const { colour: c, wall, box, stand, shine } = set;
  const back = wall(0, 0, far);
  const shell = room(set, {
    left: -364,
    right: 380,
    far,
    high: 280,
    floor: '#c09a80',
    wall: '#f0cfd0',
    ceiling: '#fbeee8',
  });
  // `x` is the left end of the beds; the posts stand at `x - 4` and `x + 206`, and the rail of 217
  // reaches their outer edges. The bunk at -340 thus covers -344 to -127, clear of the table that
  // starts at -66.
  const bunk = (x: number, one: string, two: string) =>
    stack(
      [x - 4, x + 206].map(u => box([u, 0, 366], [7, 210, 7], '#8fa0c4')).join(''),
      stand([x, 118, 372], bed(one, '#b0bcd8')),
      stand([x, 0, 372], bed(two, '#b0bcd8')),
      box([x - 4, 204, 366], [217, 5, 7], '#8fa0c4'),
    );
  // Window and table share the space between the bunks, from -127 to 126. The table top ends at 75
  // (70 + 5), so lamp, books and drink start there and have to follow a change of its height.
  return {
    back: stack(
      shell,
      pane(back, [-56, 100, 130, 146], outlook(130, 146, { time, seed: 99, rains }), c('#ffffff'), 2),
      stand([-90, 260, far - 3], curtain(40, 180, '#f4a8b0')),
      stand([68, 260, far - 3], curtain(40, 180, '#f4a8b0')),
      shine([-110, 274, 400], fairyLights(230, 16, 13)),
    ),
    middle: stack(
      bunk(-340, '#f2b45a', '#7fb8d0'),
      bunk(130, '#e8809a', '#a890d8'),
      box([-66, 70, 380], [150, 5, 50], '#d9a080'),
      [-60, 72].map(x => box([x, 0, 384], [6, 70, 6], '#b07a5c')).join(''),
      shine([34, 75, 404], deskLamp('#ff9a8a')),
      stand([-40, 75, 400], books(44, 7, 20)),
      stand([2, 75, 396], milkTea()),
    ),
    front: stack(
      stand([-40, 0, 290], slippers('#ffb0c0')),
      stand([80, 0, 300], slippers('#a8d0f0')),
      finish(time, 1360, 620),
    ),
  };
};

export const canteen: Place = (time, frame) => {
  const set = stage(standing(frame, 1330), grade(time, 'inside'));
  const { colour: c, wall, box, stand, shine } = set;
  // Things on this wall must be measured from `deep`; with the shared `far` they would float 180
  // units in front of it.
  const deep = 620;
  const back = wall(0, 0, deep);
  const shell = room(set, {
    left: -470,
    right: 490,
    far: deep,
    high: 300,
    floor: '#b8c0c4',
    wall: '#f4dcae',
    ceiling: '#fbf4e4',
    tiles: true,
    board: 60,
  });
  // `x` is the middle and `z` the near edge of the table. The chairs stand at `z + 74`, behind the
  // top that ends at `z + 62`, so they are drawn first and the table covers part of them.
  const table = (x: number, z: number) =>
    stack(
      [-54, 0, 54].map(dx => stand([x + dx, 0, z + 74], chair('#ff8a5a'))).join(''),
      box([x - 90, 70, z], [180, 5, 62], '#fff4e0'),
      [x - 82, x + 74].map(u => box([u, 0, z + 6], [7, 70, 7], '#8a94a4')).join(''),
      stand([x - 40, 75, z + 26], platter(['#7fc46a', '#f2c060'])),
      stand([x + 10, 75, z + 22], bowl('#ffffff')),
      stand([x + 50, 75, z + 30], platter(['#e8605a', '#f0b890'])),
    );
  // The trays take their colours by position, so a sixth tray needs a sixth colour. They stand at
  // 97, the top of the counter (90 + 7). The table at depth 232 goes into `front`, being nearer
  // than the two at 400.
  return {
    back: stack(
      shell,
      back.rect(-330, 96, 660, 130, c('#5f8f8a')),
      back.rect(-322, 104, 644, 114, c('#ffefd0')),
      box([-350, 90, deep - 50], [700, 7, 48], '#c8d0d4'),
      box([-350, 0, deep - 44], [700, 90, 6], '#e8a070'),
      [-250, -130, -10, 110, 230]
        .map(
          (x, i) =>
            stand(
              [x, 97, deep - 30],
              `<path d="M-34 -16h68v16h-68z" fill="#b4bcc8"/><ellipse cx="0" cy="-16" rx="32" ry="5" fill="${['#e0503f', '#7fc46a', '#f2c060', '#d99a5a', '#f4e8d0'][i]}"/>`,
            ) + shine([x, 114, deep - 30], steam(24, 60, 0.35)),
        )
        .join(''),
      shine([0, 262, deep - 4], neon('零分也得吃饭', 36, '#ff8a4a')),
    ),
    middle: `${table(-220, 400)}${table(200, 400)}`,
    front: `${table(10, 232)}${finish(time)}`,
  };
};

/** The final: two rows of players on a lit stage, and everybody is watching. */
export const arena: Place = (_time, frame) => {
  // The hall has its own camera instead of `standing` and is graded as day at any hour. Height 0
  // is the floor of the stage, whose front edge goes down to -60.
  const set: Stage = stage(
    { frame, eye: [0, 210, 0], centre: [1353, 700], lens: 1500 },
    grade('day', 'inside'),
  );
  const { wall, floor, box, stand, shine, look } = set;
  const deep = 1200;
  const roll = dice(77);
  const big = wall(-330, 200, deep).print(0, 0, 660, 330, battle(660, 330, 12), 1);
  // The angle grows with the distance from the middle and changes sign with the side, about 24
  // degrees at 520 and about 6 at 140, so the beams lean inwards.
  const beams = [-520, -330, -140, 140, 330, 520]
    .map((x, i) =>
      shine(
        [x, 640, 900],
        `<g transform="rotate(${x / 22})">${cone(900, 150, i % 2 ? '#ff9ac0' : '#8fd8ff', 0.4)}</g>`,
      ),
    )
    .join('');
  // Three rows of thirty, each 96 lower, larger and darker than the last and painted over it. The
  // middle row shifts by 48, half the spacing, to fill the gaps: head 31 is in row 1, column 1,
  // and lands between 104 and 128.
  const heads = Array.from({ length: 90 }, (_, i) => {
    const row = Math.floor(i / 30);
    const x = (i % 30) * 96 + (row % 2) * 48 + roll() * 24 - 40;
    const y = 1380 + row * 96;
    const s = 1 + row * 0.28;
    // About a third of the heads raise an arm, and just those take another roll for the colour of
    // the stick. A different threshold therefore shifts the rolls of the heads that follow.
    const arm =
      roll() > 0.66
        ? `<path d="M26 40l26 -84l12 4l-20 90z" fill="#14102c"/><path d="M50 -48l10 -60l8 2l-6 60z" fill="${roll() > 0.5 ? '#7fe0ff' : '#ff8ab8'}"/>`
        : '';
    return `<g transform="translate(${x.toFixed(0)} ${y}) scale(${s})">${arm}<path d="M-52 190q-4 -116 30 -128h44q34 12 30 128z" fill="${['#1a1538', '#14102c', '#0e0a22'][row]}"/><circle r="31" cy="30" fill="${['#1f1a42', '#181334', '#110d28'][row]}"/></g>`;
  }).join('');
  // Five screens 64 apart begin 36 inside the table, so the last stands at 292 of 330. The accent
  // strip lies at 799.8, just before the panel at 800.2. Starts of -440 and 110 leave the tables
  // equally far from the middle.
  const team = (from: number, accent: string) =>
    stack(
      box([from, 70, 800], [330, 7, 60], '#e8eef8'),
      wall(from, 0, 800.2).rect(0, 0, 330, 70, '#2a2f6c'),
      wall(from, 58, 799.8).rect(0, 0, 330, 6, accent),
      [0, 1, 2, 3, 4]
        .map(i =>
          shine(
            [from + 36 + i * 64, 77, 830],
            `<g transform="scale(.8)">${screen(battle(62, 35, i + 3))}</g>`,
          ),
        )
        .join(''),
    );
  const spot = look([0, 0, 840]);
  // No `room` is called here, so a full page rectangle has to lie under everything. The stage
  // floor starts at 640 and is 560 deep, which joins it to the back wall at 1200.
  return {
    back: stack(
      `<rect width="${WIDE}" height="${HIGH}" fill="#120e30"/>`,
      wall(-900, 0, deep).rect(0, 0, 1800, 700, '#1f1b4c'),
      big,
      wall(-340, 190, deep - 0.2).rect(0, 0, 680, 8, '#ffcf7a'),
      wall(-340, 530, deep - 0.2).rect(0, 0, 680, 8, '#ffcf7a'),
      [-680, 430].map(u => wall(u, 240, deep - 1).print(0, 0, 250, 210, battle(250, 210, u + 900))).join(''),
      floor(-760, 0, 640).rect(0, 0, 1520, 560, '#3a3480'),
      Array.from({ length: 13 }, (_, i) =>
        floor(-760 + i * 126, 0.2, 640).rect(0, 0, 4, 560, '#7fd8ff', 'opacity=".6"'),
      ).join(''),
      wall(-760, -60, 640).rect(0, 0, 1520, 60, '#241e58'),
      wall(-760, -12, 639.8).rect(0, 0, 1520, 8, '#ff8ab8'),
    ),
    middle: stack(
      team(-440, '#7fd8ff'),
      team(110, '#ff8a6a'),
      glow(spot.x, spot.y, 420, '#fff0c0', 0.7, 0.24),
      stand(
        [0, 0, 860],
        '<path d="M-16 -60h32l-6 -50h-20z M-30 0h60v-12h-60z M-5 -60h10v50h-10z" fill="#f4c452"/><path d="M-22 -112h44q0 30 -22 40q-22 -10 -22 -40z" fill="#ffe08a"/>',
      ),
    ),
    front: stack(blend('screen', beams), heads, motes(WIDE, 1200, '#ffe9b8', 60, 4)),
  };
};

/** A passage with a door at its end, behind a stage or in somebody's villa. */
export const passage: Place = (time, frame) => {
  const set = stage(standing(frame, 1353), grade(time, 'inside'));
  const { colour: c, wall, side, floor, box, stand, shine } = set;
  const deep = 1300;
  const shell = room(set, {
    left: -190,
    right: 190,
    far: deep,
    high: 270,
    floor: '#8a5a6a',
    wall: '#c8a89c',
    ceiling: '#e8d8cc',
  });
  // Lamps hang in pairs, 4 units in from each wall, at depths that miss the doors: a door at 420
  // ends at 516, and the next lamp is at 560.
  const lamps = [330, 560, 800, 1050]
    .map(z =>
      [-186, 186]
        .map(x =>
          shine(
            [x, 190, z],
            `${glow(0, 0, 90, '#ffd890', 0.6)}<path d="M-8 -12h16l4 24h-24z" fill="#ffe6b0"/>`,
          ),
        )
        .join(''),
    )
    .join('');
  // `side` lays a plane along the passage wall, so the 96 of a door runs into the depth. The inner
  // panel shares that plane and shows because it is painted second.
  const doors = [420, 680, 940]
    .map(z =>
      [-190, 190]
        .map(
          x =>
            side(x, 0, z).rect(0, 0, 96, 208, c('#7a4a50')) +
            side(x, 0, z).rect(12, 20, 72, 168, c('#94606a')),
        )
        .join(''),
    )
    .join('');
  // The carpet lies at 0.4 and its borders at 0.6, each just above what it covers. It starts at
  // 110 and runs 1180, stopping 10 short of the end wall. The vase stands at 74, the height of the
  // cabinet under it.
  return {
    back: stack(
      shell,
      floor(-70, 0.4, 110).rect(0, 0, 140, 1180, c('#b8444a')),
      [-70, 62].map(u => floor(u, 0.6, 110).rect(0, 0, 8, 1180, c('#f0c070'))).join(''),
      doors,
      door(wall(0, 0, deep), -46, c('#6a3f48')),
    ),
    middle: stack(
      lamps,
      box([-182, 0, 520], [44, 74, 70], '#8a5a48'),
      stand(
        [-160, 74, 556],
        '<path d="M-8 -24h16l-3 24h-10z" fill="#ffffff"/><g fill="#ff9aa8"><circle cx="-9" cy="-34" r="9"/><circle cx="9" cy="-36" r="9"/><circle cx="0" cy="-46" r="10" fill="#ffd27a"/></g>',
      ),
    ),
    front: finish(time, 1353, 620),
  };
};
