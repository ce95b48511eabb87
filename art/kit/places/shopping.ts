/** Where Lira spends what she has: a mall, the tea stall, a cake shop. */
import { blend, glow, lamplight } from '#art/kit/light';
import { sunlight } from '#art/kit/outdoors/sky';
import { type Shop, shopFront } from '#art/kit/outdoors/street';
import { stack } from '#art/kit/shapes';
import { cup, milkTea, neon, pendant, plant } from '#art/kit/things/decoration';
import { fairyLights } from '#art/kit/things/home';
import { chair } from '#art/kit/things/kitchen';
import { type Colour, grade } from '#art/kit/tone';
import { folk } from './folk';
import { HIGH, type Place, WIDE } from './planes';
import { outlook, pane, room, standing } from './room';
import { stage } from './stage';

/**
 * Together they are 1050 wide, which fits between the mall's walls at -560 and 560. `mall` picks
 * its upper row with `% 4`, so that number has to change with the length of this list.
 */
const boutiques: readonly Shop[] = [
  { name: '新衣', width: 270, wall: '#f0e4dc', accent: '#e8708a', inside: '#fff4dc', goods: 'clothes' },
  { name: '留一页', width: 250, wall: '#e4ecec', accent: '#5f9cb8', inside: '#ffedc4', goods: 'books' },
  { name: '小票请拿好', width: 290, wall: '#f4ead4', accent: '#f0a04e', inside: '#fff4dc', goods: 'clothes' },
  { name: '甜点', width: 240, wall: '#f4dcd8', accent: '#c8607a', inside: '#ffe9c0', goods: 'cakes' },
];

/**
 * The hall keeps its daytime colours at every hour; `time` only changes the tint of the glow laid
 * over the front.
 */
export const mall: Place = (time, frame) => {
  // The spread comes first so that `centre` replaces the one from `standing`: the horizon drops
  // from 740 to 800 and more of the upper floor comes into view.
  const set = stage({ ...standing(frame), centre: [1353, 800] }, grade('day', 'inside'));
  const { colour: c, wall, floor, box, stand, shine, look } = set;
  const far = 760;
  const shell = room(set, {
    left: -560,
    right: 560,
    far,
    high: 640,
    floor: '#f0dcd0',
    wall: '#f6ece4',
    ceiling: '#ffffff',
    tiles: true,
    board: 80,
  });
  // Left edge of the next shop. It moves on by each width, so the middles come to -385, -125, 145
  // and 410, and the row ends at 530.
  let x = -520;
  const shops = boutiques
    .map((shop, i) => {
      // Taken before `x` moves on, since a shop front is placed by its middle.
      const middle = x + shop.width / 2;
      x += shop.width;
      // The upper row is shifted by two places, so no shop stands above itself: over the first one
      // comes the third.
      return (
        shine([middle, 0, far - 1], shopFront(shop, i + 21)) +
        shine(
          [middle, 330, far - 1],
          `<g transform="scale(.98)">${shopFront(boutiques[(i + 2) % 4] as Shop, i + 31)}</g>`,
        )
      );
    })
    .join('');
  // The landing before the upper shops: a slab with its top at 328, glass on it and a handrail
  // along the glass. The glass is half transparent and has to be painted after the shops that show
  // through it.
  const rail = stack(
    box([-560, 306, far - 70], [1120, 22, 68], '#e0d0c8'),
    wall(-560, 328, far - 70.2).rect(0, 0, 1120, 44, '#b8e0e8', 'opacity=".45"'),
    wall(-560, 370, far - 70.4).rect(0, 0, 1120, 6, c('#c8a080')),
  );
  // `glow` is placed in picture pixels, so `look` first turns the floor spots into picture points.
  // At a depth of 420 the floor lies at y = 800 + 1650 × 148 / 420, about 1381, and the three
  // lights at x 174, 1353 and 2532.
  const shimmer = [-300, 0, 300]
    .map(u => look([u, 0, 420]))
    .map(p => glow(p.x, p.y, 330, '#ffffff', 0.6, 0.2))
    .join('');
  // Drawn from its foot with y going down, so -330 is the top of the steps, level with the foot of
  // the upper shops.
  const stairs = stand(
    [330, 0, 470],
    '<path d="M-170 0L110 -330h46L-100 0z" fill="#c8ccd8"/><path d="M-176 -60L104 -396h20L-150 -60z" fill="#5f6480"/><path d="M-150 0L130 -330" stroke="#8a90a8" stroke-width="18" stroke-dasharray="10 7"/><path d="M-186 -76L100 -410" stroke="#2f3250" stroke-width="9" stroke-linecap="round"/>',
  );
  return {
    back: `${shell}${shops}${rail}${shimmer}`,
    middle: stack(
      stairs,
      stand(
        [-250, 0, 400],
        '<path d="M-70 -44h140v12h-140z M-60 -32h10v32h-10z M50 -32h10v32h-10z" fill="#c88a60"/>',
      ),
      stand([-120, 0, 410], plant(120, '#ffffff', '#4f9a78', 5)),
    ),
    front: stack(
      [-260, 0, 260].map(u => shine([u, 640, 420], pendant(150, '#f0b070', '#fff0c8', 1.1))).join(''),
      floor(-40, 0, 100).rect(0, 0, 0, 0, 'none'),
      blend('soft-light', glow(1353, 640, 1400, time === 'night' ? '#ffd8a8' : '#fff0d0', 0.7)),
    ),
  };
};

/** 随便甜, seen from the queue: sweetness by luck. */
export const teaStall: Place = (time, frame) => {
  // There is no `room` here, only a wall 340 high. It covers the picture from about y 96 to y
  // 1431, and the plain rectangle painted first fills what is left above and below.
  const set = stage({ ...standing(frame, 1353), centre: [1353, 850] }, grade(time, 'outside'));
  const { colour: c, wall, box, stand, shine } = set;
  const far = 420;
  // Starts at x 0 and at the floor, so `u` and `v` on it are the same as x and y in the set.
  const back = wall(0, 0, far);
  // `y` is the height of whatever the cups stand on: 144 is the top of the shelves, 96 the top of
  // the counter. The four colours repeat from the fifth cup on.
  const cups = (count: number, x: number, y: number, step: number) =>
    Array.from({ length: count }, (_, i) =>
      stand([x + i * step, y, far - 12], milkTea(['#ff8f9c', '#7fc8b8', '#f2b45a', '#b090e0'][i % 4])),
    ).join('');
  // The board reaches from 150 to 226 and the rows run down from 212 in steps of 17. Four rows end
  // at 161; a fifth would fall below the board.
  const menu = (u: number, rows: readonly string[]) =>
    `${back.rect(u, 150, 104, 76, c('#4a2f44'))}${stand([u + 52, 212, far - 3], rows.map((row, i) => `<text y="${i * 17}" font-family="ZCOOL KuaiLe" font-size="12.500" text-anchor="middle" fill="#ffe9c8">${row}</text>`).join(''))}`;
  // The seller is painted before the counter, which hides her lower half. The 18 stripes at steps
  // of 30 fill exactly the 540 of the counter's front.
  return {
    back: stack(
      `<rect width="${WIDE}" height="${HIGH}" fill="${c('#f4b8a8')}"/>`,
      back.rect(-400, 0, 800, 340, c('#f6c8b4')),
      back.rect(-260, 92, 520, 150, '#fff0cf'),
      box([-250, 140, far - 20], [150, 4, 18], '#c98a6a'),
      box([100, 140, far - 20], [150, 4, 18], '#c98a6a'),
      cups(6, -234, 144, 24),
      cups(6, 116, 144, 24),
      menu(6, ['珍珠奶茶  十二', '青提  十五', '今天甜不甜', '看运气']),
      stand([-62, 0, far - 30], folk('teaSeller', { mood: 'smile', look: { tilt: 5 } })),
      box([-280, 88, far - 90], [560, 8, 90], '#fff4e4'),
      box([-270, 0, far - 82], [540, 88, 6], '#ff9a9a'),
      Array.from({ length: 18 }, (_, i) =>
        wall(-270 + i * 30, 0, far - 82.2).rect(0, 0, 15, 88, c('#ffb8b0')),
      ).join(''),
    ),
    middle: stack(
      cups(4, -180, 96, 30),
      stand(
        [150, 96, 350],
        '<path d="M-30 -40h60l-6 40h-48z" fill="#ffffff"/><path d="M-24 -34h48l-2 12h-44z" fill="#ffd24a"/><g stroke-width="4" stroke-linecap="round"><path d="M-14 -40l-8 -34" stroke="#ff8f9c"/><path d="M0 -40v-38" stroke="#7fc8b8"/><path d="M14 -40l8 -34" stroke="#f2b45a"/></g>',
      ),
      stand(
        [0, 246, far - 60],
        `${Array.from({ length: 16 }, (_, i) => `<path d="M${-296 + i * 37} -26h37v50q-18 20 -37 0z" fill="${i % 2 ? '#fff6e8' : '#ff8f8f'}"/>`).join('')}`,
      ),
      shine([0, 282, far - 62], neon('随便甜', 40, '#ff7f7f')),
    ),
    front: `${shine([-210, 300, 330], fairyLights(420, 20, 18))}${time === 'day' ? sunlight(time) : lamplight(1353, 700, 900, 0.9)}`,
  };
};

/**
 * `rains` reaches only the view in the window.
 */
export const cakeShop: Place = (time, frame, rains) => {
  const set = stage(standing(frame, 1330), grade(time, 'inside'));
  const { colour: c, wall, box, stand, shine, look } = set;
  const far = 430;
  const back = wall(0, 0, far);
  const shell = room(set, {
    left: -360,
    right: 380,
    far,
    high: 276,
    floor: '#c89a7c',
    wall: '#f2c4b0',
    ceiling: '#fff2e4',
    tiles: true,
    board: 44,
  });
  // Stands on 0, 0 in plain colours, because `stand` grades the whole drawing later; grading
  // `colour` here as well would do it twice.
  const cake = (colour: Colour) =>
    `<path d="M-17 -16h34v16h-34z" fill="#fff4e0"/><path d="M-17 -16h34v6q-5 6 -9 0q-4 6 -8 0q-4 6 -8 0q-5 6 -9 0z" fill="${colour}"/><ellipse cx="0" cy="-16" rx="17" ry="4" fill="${colour}"/><circle cx="0" cy="-21" r="4.400" fill="#e0404a"/>`;
  // Adding the height to the index shifts the colours between the shelves: at 46 the row starts
  // with the third colour, at 80 with the first. `y` has to be a whole number, or the lookup finds
  // no colour.
  const shelf = (y: number, z: number) =>
    [-170, -122, -74, -26, 22, 70, 118]
      .map((x, i) =>
        stand([x, y, z], cake(['#ff9aa8', '#a8603f', '#f2d08a', '#b8dc9a'][(i + y) % 4] as Colour)),
      )
      .join('');
  // The middle of the row of cakes as a picture point, for the glow in front: x = 1330 - 1650 × 26
  // / 330 = 1200 and y = 740 + 1650 × 88 / 330 = 1180.
  const glass = look([-26, 60, 330]);
  // The display case is built from the inside out: back panel, lower cakes, glass shelf, upper
  // cakes, then the front pane and its reflection, and last the counter top at 112. Moving the
  // pane earlier would leave the cakes in front of the glass.
  return {
    back: stack(
      shell,
      pane(back, [170, 86, 170, 150], outlook(170, 150, { time, seed: 55, rains }), c('#8a5448'), 2),
      shine([-90, 224, far - 4], neon('留一块', 52, '#ff8a6a')),
      box([-290, 140, far - 26], [250, 4, 24], '#a8684c'),
      [-270, -226, -182, -138, -94]
        .map((x, i) =>
          stand(
            [x, 144, far - 16],
            i % 2
              ? cup('#ffffff')
              : '<path d="M-18 -12q0 -14 18 -14t18 14v12h-36z" fill="#d99a54"/><path d="M-10 -22l6 10M0 -24l4 12M10 -22l2 10" stroke="#fff0d0" stroke-width="2.400"/>',
          ),
        )
        .join(''),
    ),
    middle: stack(
      box([-210, 0, 320], [370, 44, 70], '#a8684c'),
      wall(-204, 44, 390).rect(0, 0, 358, 66, c('#fff0d4')),
      shelf(46, 350),
      box([-204, 78, 340], [358, 2, 48], '#d8e8ec'),
      shelf(80, 360),
      wall(-210, 44, 320).rect(0, 0, 370, 68, '#dff4ff', 'opacity=".26"'),
      wall(-190, 46, 319.8).shape(
        [
          [0, 0],
          [40, 0],
          [90, 64],
          [50, 64],
        ],
        '#ffffff',
        'opacity=".4"',
      ),
      box([-214, 112, 316], [378, 6, 78], '#c98a68'),
      stand(
        [120, 118, 340],
        '<path d="M-22 -30h44v30h-44z" fill="#5a4a68"/><path d="M-18 -26h36v12h-36z" fill="#8fe0c8"/><path d="M-6 -44h14v14h-14z" fill="#ffffff"/>',
      ),
    ),
    front: stack(
      [-140, 60].map(x => shine([x, 276, 300], pendant(58, '#e8806a', '#ffe2a8', 0.8))).join(''),
      stand([260, 0, 300], chair('#c87a5a')),
      glow(glass.x, glass.y, 420, '#fff0c8', 0.4),
      time === 'day' ? sunlight(time) : lamplight(1300, 640, 900),
    ),
  };
};
