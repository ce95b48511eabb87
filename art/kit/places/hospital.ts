/** The hospital where Halden works: corridor, his consulting room, a ward. */
import { blend, glow, lamplight, motes } from '#art/kit/light';
import { stack } from '#art/kit/shapes';
import { bench, drip, hospitalBed, pulse, trolley } from '#art/kit/things/clinic';
import { keyboard, screen } from '#art/kit/things/computers';
import { books, clock, corkboard, cup, plant } from '#art/kit/things/decoration';
import { grade, type Time } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { folk } from './folk';
import { HIGH, type Place, WIDE } from './planes';
import { curtain, door, outlook, pane, room, standing } from './room';
import { type Stage, stage } from './stage';

/**
 * Draws three hospital interiors as back, middle and front layers of SVG markup: a corridor, a
 * consulting room with open or shut blinds, and a ward. Each builder makes a stage from the frame
 * and the time, lays the bare room first, then adds fittings and furniture in room coordinates,
 * with x to the right, y up and z away from the viewer. Order in the strings decides what covers
 * what; z does not. The front layers end with the same finishing light, so it falls on whatever
 * was drawn before.
 */
const mint = '#c4e2d6';
const cream = '#fbf2de';

/**
 * The positions here are picture points, not room points, so the light stays put whatever the
 * frame shows. `seed` goes to the motes alone.
 */
const finish = (time: Time, seed: number) =>
  `${time === 'day' ? blend('soft-light', glow(1250, 560, 1250, '#fff2cc', 0.8)) : lamplight(1350, 420, 900, 0.7)}${motes(WIDE, HIGH, '#ffffff', 22, seed)}`;

/**
 * Centred on x = 0 so that it can be hung by its middle. The width is fixed at 68 and does not
 * grow with the text.
 */
const plate = (text: string, colour: string) =>
  `<rect x="-34" y="-17" width="68" height="20" rx="3" fill="${colour}"/><text y="-2" font-family="ZCOOL KuaiLe" font-size="14" text-anchor="middle" fill="#ffffff">${text}</text>`;

/** Lower half of the wall in mint, with a rail on it. */
const dado = (set: Stage, left: number, right: number, z: number) => {
  // The surface has its origin at `left`, so the strips start at 0 and are right - left long. The
  // mint reaches from 10 to 102 and the rail starts at 100; the overlap of 2 keeps the wall from
  // showing between them.
  const on = set.wall(left, 0, z);
  return `${on.rect(0, 10, right - left, 92, set.colour(mint))}${on.rect(0, 100, right - left, 6, set.colour('#e0a868'))}`;
};

/** A corridor that meets another one: the second runs away from us, towards a window. */
export const corridor: Place = (time, frame, rains) => {
  const set = stage(standing(frame, 1130), grade(time, 'inside'));
  const { colour: c, wall, side, floor, box, stand, shine } = set;
  const far = 440;
  const end = 1700;
  // Half the width of the opening: the second corridor runs from -118 to 118.
  const gap = 118;
  // The shell is told nothing of the opening. The second corridor is painted over its back wall
  // afterwards, which is why `deep` has to follow it.
  const shell = room(set, {
    left: -310,
    right: 430,
    far,
    high: 272,
    floor: '#cfe0e2',
    wall: cream,
    ceiling: '#ffffff',
    tiles: true,
    board: 58,
  });
  const tiles = [640, 860, 1080, 1300, 1500]
    .map(z => floor(-gap, 0.1, z).rect(0, 0, gap * 2, 3, c('#a8c0c8'), 'opacity=".6"'))
    .join('');
  // The lamps hang at 271, just under the ceiling at 272. Their colour skips the grading, so they
  // stay bright at other times of day too.
  const lights = [520, 760, 1000, 1240, 1480]
    .map(z => floor(-26, 271, z).rect(0, 0, 52, 100, '#fffef2'))
    .join('');
  // Each depth gets a pair of doors, one on either wall. The second rectangle is the glass in the
  // door, so it has to come after the leaf.
  const doors = [540, 820, 1100, 1380]
    .map(z =>
      [-gap, gap]
        .map(
          x =>
            side(x, 0, z).rect(0, 0, 96, 206, c('#d89a6a')) +
            side(x, 0, z).rect(30, 130, 34, 50, c('#e8f4ff')),
        )
        .join(''),
    )
    .join('');
  // Built from the large surfaces inwards: floor, ceiling and walls first, then the lines, doors
  // and lamps on them, then the end wall with its window. The pale wedge is light from that
  // window; it starts at 700, is 990 long and so stops at 1690, just before the end at 1700, while
  // it narrows from 100 to 40.
  const deep = stack(
    floor(-gap, 0, far).rect(0, 0, gap * 2, end - far, c('#dcebea')),
    floor(-gap, 272, far).rect(0, 0, gap * 2, end - far, c('#f4f4ee')),
    [-gap, gap]
      .map(
        x =>
          side(x, 0, far).rect(0, 0, end - far, 272, c('#efe3cc')) +
          side(x, 0, far).rect(0, 10, end - far, 92, c('#aed2c6')) +
          side(x, 0, far).rect(0, 100, end - far, 6, c('#cf9860')),
      )
      .join(''),
    tiles,
    doors,
    lights,
    wall(-gap, 0, end).rect(0, 0, gap * 2, 272, c('#f6ecd8')),
    wall(-70, 60, end).rect(0, 0, 140, 160, time === 'day' ? '#fffdf0' : c('#8fa0d8')),
    wall(-2, 60, end).rect(0, 0, 4, 160, c('#cbb89a')),
    floor(-50, 0.4, 700).shape(
      [
        [0, 0],
        [100, 0],
        [70, 990],
        [30, 990],
      ],
      '#ffffff',
      'opacity=".4"',
    ),
    stand([-60, 0, 980], trolley()),
    stand(
      [66, 0, 1240],
      '<path d="M-16 -70l-4 66h40l-4 -66z" fill="#9ccfe0"/><path d="M-14 -118q14 -14 28 0l4 50h-36z" fill="#9ccfe0"/><circle cx="0" cy="-134" r="12" fill="#5a3a44"/><path d="M-9 -146h18v7h-18z" fill="#ffffff"/>',
    ),
  );
  const back = wall(0, 0, far);
  // Each dado stops at the edge of the opening, -gap here and gap on the right, so that no strip
  // runs across the second corridor.
  const leftWall = `${dado(set, -310, -gap, far)}${pane(back, [-282, 118, 140, 112], outlook(140, 112, { time, seed: 31, rains }), c('#ffffff'), 2)}`;
  // The glass follows the door because it lies in its leaf. The plate hangs at 204, the middle of
  // the glass: 186 + 36 / 2.
  const rightWall = stack(
    dado(set, gap, 430, far),
    door(back, 158, c('#d89a6a')),
    back.rect(186, 124, 36, 54, c('#e4f4ff')),
    stand([204, 236, far - 2], plate('急诊室', '#e0605a')),
    stand([316, 214, far - 2], corkboard('#c98a5a', 9)),
    stand([137, 206, far - 2], clock(14, 6)),
  );
  const sign = shine(
    [0, 262, far - 20],
    `<rect x="-58" y="0" width="116" height="24" rx="3" fill="#2f8a80"/><text x="-8" y="17" font-family="ZCOOL KuaiLe" font-size="15" text-anchor="middle" fill="#ffffff">门诊 · 药房</text><path d="M45 18v-12m-5 5l5 -5l5 5" fill="none" stroke="#fff" stroke-width="2.4"/>`,
  );
  // Posts that cover the seam between the near wall and the second corridor. Both lie inside the
  // opening, hence gap - 8 on the right: that post fills 110 to 118.
  const corner = [-gap, gap - 8].map(x => box([x, 0, far - 5], [8, 272, 5], '#e9dcc2')).join('');

  // The two people sit at 392, a little nearer than their bench at 396, and are drawn after it.
  return {
    back: `${shell}${deep}${leftWall}${rightWall}${corner}${sign}`,
    middle: stack(
      stand([-210, 0, 396], bench('#5aa8b8')),
      stand([-210, 4, 392], folk('grandpa', { stance: 'onBed', mood: { open: 0 }, look: { tilt: 9 } })),
      stand(
        [-150, 4, 392],
        folk('student', { stance: 'onBed', mood: 'hurt', look: { yaw: 36 }, eyes: 'ahead' }),
      ),
      stand([372, 0, 396], bench('#5aa8b8')),
      stand([150, 0, 410], plant(112, '#ffffff', '#4f9a70', 5)),
    ),
    front: `${stand([300, 0, 262], drip())}${finish(time, 4)}`,
  };
};

/** Halden's room: more books than a doctor needs, two cups, a jar of sweets for brave people. */
const consultingRoomWith =
  (isShut: boolean): Place =>
  (time, frame, rains) => {
    const set = stage(standing(frame, 1330), grade(time, 'inside'));
    const { colour: c, wall, floor, box, stand, shine, look } = set;
    const far = 440;
    const back = wall(0, 0, far);
    const shell = room(set, {
      left: -364,
      right: 380,
      far,
      high: 272,
      floor: '#c99a70',
      wall: '#dcebe0',
      ceiling: '#ffffff',
    });
    // Slats hang downwards from 234 in steps of 7. Shut, 20 slats of 6 reach down to 101 and so
    // cover the whole window, which begins at 104, with slits of 1 between them. Open, 7 slats of
    // 3 end at 192 and leave the lower part free. They are 2 wider than the window on either side.
    const blinds = Array.from({ length: isShut ? 20 : 7 }, (_, i) =>
      back.rect(-72, 234 - i * 7, 180, isShut ? 6 : 3, c('#fff6e4')),
    ).join('');
    const window =
      pane(back, [-70, 104, 176, 136], outlook(176, 136, { time, seed: 44, rains }), c('#ffffff'), 2) +
      blinds;
    // The case has its face at far - 34; the dark recesses, the books and the jar come 0.2, 0.4
    // and 0.6 before it, in the order they are painted. The third shelf gets 80 of books instead
    // of 128, which leaves room for the jar at -180.
    const shelves = stack(
      box([-300, 0, far - 34], [150, 232, 32], '#a8704c'),
      [14, 66, 118, 170]
        .map(
          (y, i) =>
            wall(-292, y, far - 34.2).rect(0, 0, 134, 44, c('#5f3c34')) +
            stand([-290, y + 1, far - 34.4], books(i === 2 ? 80 : 128, i + 17, 38)),
        )
        .join(''),
      stand(
        [-180, 119, far - 34.6],
        '<path d="M-12 -24h24v24h-24z" fill="#dff1ff" opacity=".8"/><g fill="#ff8a8a"><circle cx="-6" cy="-5" r="4"/><circle cx="6" cy="-6" r="4" fill="#ffd060"/><circle cx="0" cy="-13" r="4" fill="#8fd0b0"/></g><path d="M-13 -28h26v5h-26z" fill="#e0605a"/>',
      ),
    );
    const couch = stack(
      stand([176, 0, far - 50], hospitalBed('#8fc6c0')),
      stand([210, 252, far - 70], curtain(52, 236, '#b8dcd4')),
      stand(
        [128, 210, far - 3],
        '<rect width="46" height="64" x="-10" fill="#fffaf0"/><circle cx="13" cy="14" r="7" fill="#e8b09a"/><path d="M3 24h20l4 32h-28z" fill="#f2c8b4"/><path d="M13 24v30M5 32h16M6 40h14" stroke="#d0605a" stroke-width="1.6"/>',
      ),
    );
    // The board is 6 thick on a front 72 high, so things on the desk stand at 78. The lighter
    // panel lies 0.2 before that front.
    const desk = stack(
      box([-130, 72, 300], [250, 6, 88], '#d9a070'),
      box([-124, 0, 306], [240, 72, 5], '#b8794f'),
      wall(-112, 10, 305.8).rect(0, 0, 216, 52, c('#c98a5c')),
      shine([64, 78, 352], screen(pulse(62, 35), '#e8edf6')),
      shine([30, 79, 320], keyboard()),
      stand([-96, 78, 340], cup('#ffffff', true)),
      stand([-74, 78, 336], cup('#8fc6c0')),
      stand(
        [-30, 78, 330],
        '<path d="M-20 -3l36 0l4 3h-44z" fill="#ffffff"/><path d="M-14 -2.4h24" stroke="#8aa0b8" stroke-width="1"/><path d="M20 -4l14 -6" stroke="#3a5a9c" stroke-width="2"/>',
      ),
      stand([-112, 78, 350], plant(34, '#f6e6cc', '#4f9a70', 2)),
    );
    // The seat goes into the back layer and the desk into the middle one, so that the desk hides
    // its lower part.
    const seat = stand(
      [0, 0, 384],
      '<path d="M-30 -112q0 -14 14 -14h32q14 0 14 14l-4 60h-52z" fill="#4f6f8c"/><path d="M-22 -116q22 -8 44 0l-3 50h-38z" fill="#6a8cab"/>',
    );
    const hook = stand(
      [-118, 206, far - 3],
      '<path d="M-8 0h34v4h-34z" fill="#8a5a40"/><path d="M0 4q10 -6 20 0l8 86q-18 7 -36 0z" fill="#ffffff"/><path d="M10 6l-3 82M10 6l4 82" stroke="#c9d4e4" stroke-width="1.6"/>',
    );
    // Used when it is not day. The finishing light then adds a second glow at a fixed point of the
    // picture.
    const lamp = look([0, 170, 330]);

    return {
      back: `${shell}${window}${shelves}${hook}${couch}${seat}${floor(-60, 0.3, 240).rect(0, 0, 130, 60, c('#b07850'), 'opacity=".3"')}`,
      middle: desk,
      front: stack(
        stand([256, 0, 262], drip()),
        time === 'day' ? '' : lamplight(lamp.x, lamp.y, 700),
        finish(time, 6),
      ),
    };
  };

export const consultingRoom = consultingRoomWith(false);
/** Nobody looks in. */
export const shutConsultingRoom = consultingRoomWith(true);

/** What every visitor brings. */
const fruit = (): Drawing =>
  '<path d="M-24 -16h48l-6 16h-36z" fill="#c98a50"/><circle cx="-14" cy="-22" r="10" fill="#f0503f"/><circle cx="5" cy="-24" r="10" fill="#ffa43a"/><circle cx="18" cy="-19" r="8" fill="#f0c83a"/><circle cx="-4" cy="-34" r="9" fill="#8fc050"/><path d="M-25 -16Q0 -72 25 -16" fill="none" stroke="#a8683a" stroke-width="4"/>';

/** A ward with two beds, rain or sun at the window, somebody's flowers. */
export const ward: Place = (time, frame, rains) => {
  const set = stage(standing(frame, 1330), grade(time, 'inside'));
  const { colour: c, wall, box, stand, shine } = set;
  const far = 440;
  const back = wall(0, 0, far);
  const shell = room(set, {
    left: -364,
    right: 380,
    far,
    high: 272,
    floor: '#d4e2e0',
    wall: '#f4ecd8',
    ceiling: '#ffffff',
    tiles: true,
    board: 54,
  });
  // `x` is the left edge. The flowers stand on the top at 62, halfway into the depth of 40 and
  // close to the middle of the width of 46.
  const table = (x: number) =>
    `${box([x, 0, far - 60], [46, 62, 40], '#e4b98c')}${stand([x + 22, 62, far - 40], '<path d="M-6 -18h12l-2 18h-8z" fill="#8fc6e8"/><g fill="#ff9aa8"><circle cx="-8" cy="-28" r="6"/><circle cx="8" cy="-30" r="6" fill="#ffd27a"/><circle cx="0" cy="-37" r="6.6"/></g>')}`;
  // The dado runs along the whole wall, because the window starts at 110, above the rail that ends
  // at 106. Beds stand at -336 and 96 with their tables about 220 further right; keep those
  // distances when a bed moves, and the strip lights above them too. The curtain rod follows the
  // curtains to cover their upper edge.
  return {
    back: stack(
      shell,
      dado(set, -364, 380, far),
      pane(back, [-90, 110, 190, 130], outlook(190, 130, { time, seed: 52, rains }), c('#ffffff'), 3),
      stand([-128, 252, far - 3], curtain(40, 160, '#a8d8cc')),
      stand([104, 252, far - 3], curtain(40, 160, '#a8d8cc')),
      back.rect(-140, 250, 300, 4, c('#c9a070')),
      shine([-196, 168, far - 8], `<g transform="translate(-20 -30)">${pulse(44, 32)}</g>`),
      stand([250, 220, far - 3], clock(18, 47)),
      back.rect(176, 120, 44, 62, c('#ffffff')),
      stand(
        [198, 162, far - 4],
        '<text font-family="ZCOOL KuaiLe" font-size="11" text-anchor="middle" fill="#3f8f7a"><tspan x="0" y="0">今天</tspan><tspan x="0" y="15">少跑</tspan><tspan x="0" y="30">多睡</tspan></text>',
      ),
      [-250, 150]
        .map(x => shine([x + 40, 262, far - 20], '<path d="M-60 0h120" stroke="#b4c4cc" stroke-width="4"/>'))
        .join(''),
    ),
    middle: stack(
      stand([-336, 0, 370], hospitalBed('#8fbfe0')),
      stand([-86, 62, far - 34], fruit()),
      table(-118),
      stand([96, 0, 370], hospitalBed('#8fbfe0')),
      table(316),
      stand([-350, 0, 366], drip()),
    ),
    front: `${stand([-6, 0, 300], '<path d="M-24 -46h48v6h-48z" fill="#5aa8b8"/><path d="M-20 -40h4v40h-4z M16 -40h4v40h-4z" fill="#8a94ac"/>')}${finish(time, 9)}`,
  };
};
