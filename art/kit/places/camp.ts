/** The youth camp: a hall with more players than machines, and the running track that waits for whoever loses. */
import { blend, glow, motes } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { sky, stars, sunlight } from '#art/kit/outdoors/sky';
import { streetLamp, streetTree } from '#art/kit/outdoors/street';
import { at, stack } from '#art/kit/shapes';
import { battle, keyboard, player, playersChair, screen } from '#art/kit/things/computers';
import { clock, cone, neon, plant } from '#art/kit/things/decoration';
import { grade, regrade } from '#art/kit/tone';
import { HIGH, type Place, WIDE } from './planes';
import { outlook, pane, room, standing } from './room';
import { stage } from './stage';

/**
 * The lists are indexed with a fixed % 6 here and % 4 for the headsets below. Shorten one without
 * changing the number and undefined gets through, in spite of the casts.
 */
const HAIRS = ['#3a2f48', '#8a5a3a', '#c8604a', '#2a3a58', '#d8a860', '#5a3f6c'];
const HEADSETS = ['#ffb45a', '#6fc4b8', '#ff8a8a', '#9ab8ff'];

export const campHall: Place = (time, frame, rains) => {
  const set = stage(standing(frame, 1330), grade(time, 'inside'));
  const { colour: c, wall, box, stand, shine } = set;
  // Depth of the back wall. Text and neon hang 3 units in front of it.
  const deep = 640;
  const back = wall(0, 0, deep);
  const shell = room(set, {
    left: -500,
    right: 520,
    far: deep,
    high: 300,
    floor: '#b89a78',
    wall: '#cfe0d0',
    ceiling: '#f2f4e8',
    skirting: '#4f9a8a',
  });
  // The green surface leaves 6 units of wooden frame on each side. The three lines read: what do
  // we train today, running laps, run first and then we'll talk.
  const board = stack(
    back.rect(-150, 112, 300, 130, c('#8a6a50')),
    back.rect(-144, 118, 288, 118, c('#2f6a5c')),
    shine(
      [0, 206, deep - 3],
      '<text text-anchor="middle" font-size="27" font-family="ZCOOL KuaiLe" fill="#fffbe8">今天练什么？</text>',
    ),
    shine(
      [0, 166, deep - 3],
      '<text text-anchor="middle" font-size="34" font-family="ZCOOL KuaiLe" fill="#ffe08a">跑圈。</text>',
    ),
    shine(
      [0, 134, deep - 3],
      '<text text-anchor="middle" font-size="19" font-family="ZCOOL KuaiLe" fill="#bfe4d8">跑完再说。</text>',
    ),
  );
  // Builds one table with its machines and its players. The seed picks the battles on the screens,
  // the looks of the players and the empty chairs, so two banks with different seeds do not look
  // alike.
  const bank = (x: number, z: number, count: number, seed: number): string => {
    // The first place is 46 from the left end, the others follow at steps of 78.
    const places = Array.from({ length: count }, (_, i) => x + 46 + i * 78);
    // The 14 makes both ends equal. With five places the last is at 46 + 4 × 78 = 358 and the
    // table is 404 long, which leaves 46 on the right as well. A bank from -470 therefore ends at
    // -66, and the next can start at 80.
    const width = count * 78 + 14;
    // Table, then screens and keyboards, then people, because people sit 46 nearer than the
    // table's front edge. A place stays empty when i + seed leaves 3 on division by 4: seed 3
    // frees the first and the fifth chair, seed 8 only the fourth. Small shifts of 4 and -5 keep
    // the chairs from standing in a ruled line.
    return stack(
      box([x, 70, z], [width, 5, 56], '#fff2dc'),
      wall(x, 0, z).rect(0, 0, width, 70, c('#d8b088')),
      wall(x, 62, z - 0.3).rect(0, 0, width, 4, c('#4f9a8a')),
      places
        .map(
          (u, i) =>
            shine([u, 76, z + 34], screen(battle(62, 35, seed + i))) + shine([u, 77, z + 8], keyboard()),
        )
        .join(''),
      places
        .map((u, i) =>
          stand(
            [u + (i % 2 ? 4 : -5), 0, z - 46],
            (i + seed) % 4 === 3
              ? playersChair('#6fc4b8', '#48506a')
              : stack(
                  player(
                    HAIRS[(i + seed) % 6] as string,
                    HEADSETS[(i + seed) % 4] as string,
                    i % 2 ? '#f4f0e4' : '#4f9a8a',
                    (i + seed) % 3 === 0,
                  ),
                  playersChair('#6fc4b8', '#48506a'),
                ),
          ),
        )
        .join(''),
    );
  };
  // The window's own x goes into its seed, so the two outlooks get different ones, -380 and 270.
  // The far banks at 480 are in the middle layer and the near ones at 300 in front. By day one
  // soft glow does for light; at dusk and night three ceiling cones and a warm glow take over.
  return {
    back: stack(
      shell,
      [-420, 230]
        .map(u =>
          pane(back, [u, 96, 190, 150], outlook(190, 150, { time, seed: 40 + u, rains }), c('#ffffff'), 3),
        )
        .join(''),
      board,
      shine([0, 268, deep - 3], neon('青训营', 34, '#ff9a5a')),
      stand([190, 250, deep - 3], clock(3, 46)),
    ),
    middle: stack(bank(-470, 480, 5, 3), bank(80, 480, 5, 8)),
    front: stack(
      bank(-440, 300, 4, 14),
      bank(130, 300, 4, 21),
      stand([0, 0, 300], plant(90, '#f4eee4', '#4f9a72', 6)),
      time === 'day'
        ? blend('soft-light', glow(1330, 560, 1300, '#fff2cc', 0.8))
        : stack(
            [-260, 0, 260].map(x => shine([x, 296, 420], cone(260, 100, '#ffe2a8', 0.3))).join(''),
            glow(1330, 500, 1200, '#ffc070', 0.3),
          ),
      motes(WIDE, HIGH, '#fff3cc', 24, 9),
    ),
  };
};

/**
 * The line where the sky ends and the grass begins. The dormitory stands on it and the trees are
 * placed 40 below it.
 */
const GROUND = 1010;

/** Red lanes round a lawn, the dormitory behind, and a row of lamps that go on one by one. */
export const campGround: Place = time => {
  const c = grade(time, 'outside');
  // Dusk switches the windows and the street lamps on, but the stars wait for night.
  const isLit = time !== 'day';
  // Twelve columns on four floors. The rule leaves a window dark when column and floor give the
  // same rest on division by 4: column 1 on floor 1 gives 7 + 5 = 12, so it is dark. That makes a
  // slanting pattern with a quarter of the windows off. Lit ones skip the grading, so they keep
  // their full yellow.
  const windows = Array.from({ length: 48 }, (_, i) => {
    const [column, floor] = [i % 12, Math.floor(i / 12)];
    const isOn = isLit && (column * 7 + floor * 5) % 4 !== 0;
    return `<path d="M${1240 + column * 104} ${500 + floor * 110}h62v66h-62z" fill="${isOn ? '#ffdf9e' : c('#8fb4cc')}"/>`;
  }).join('');
  const house = `<path d="M1200 450H2480V${GROUND}H1200z" fill="${c('#f0dcc0')}"/><path d="M1180 424H2500V466H1180z" fill="${c('#c8785a')}"/>${windows}`;
  // The distance grows with i squared, so the lanes spread towards the viewer: 0, 41, 108, 201,
  // 320. The lines thicken along with them from 5 to 13. Their ends lie outside the left edge and
  // at 2747, with the bend in the middle at 1353.
  const lanes = [0, 1, 2, 3, 4]
    .map(
      i =>
        `<path d="M-40 ${1190 + i * i * 13 + i * 28}Q1353 ${1130 + i * i * 13 + i * 28} 2747 ${1190 + i * i * 13 + i * 28}" fill="none" stroke="${c('#fff4e4')}" stroke-width="${5 + i * 2}"/>`,
    )
    .join('');
  // Painted from the sky forwards, and the red track goes over the grass. The sign's plate is
  // graded with the time of day, while its neon letters are not and so stay bright. Trees come
  // before lamps, so a lamp post stands in front of a crown where they meet.
  return {
    back: stack(
      sky(WIDE, GROUND, time),
      time === 'night' ? stars(WIDE, 380, 34, 21) : '',
      at(0, 700, houses(WIDE, 310, c('#a8bcd0'), '#ffe2a0', 88, isLit ? 0.45 : 0.06)),
      house,
      at(1840, 440, regrade('<path d="M-230 -74H230V0H-230z" fill="#4f9a8a"/>', c)),
      at(1840, 404, neon('青训营', 62, '#ffe6a0')),
      `<path d="M0 ${GROUND}H${WIDE}V${HIGH}H0z" fill="${c('#7fb27a')}"/>`,
      `<path d="M0 1180Q1353 1110 ${WIDE} 1180V${HIGH}H0z" fill="${c('#d8705a')}"/>${lanes}`,
    ),
    middle: stack(
      [120, 480, 900, 2560]
        .map((x, i) => at(x, GROUND + 40, regrade(streetTree('#6fa86a', i + 2, 320), c), 1.5))
        .join(''),
      [330, 760, 1300, 1650, 2010, 2420].map(x => at(x, 1130, streetLamp('#ffdf9e', isLit), 1.9)).join(''),
    ),
    front: sunlight(time),
  };
};
