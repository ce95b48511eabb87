/** On the way: the underground, the night train between Chengdu and Shanghai, a car at dusk. */
import { blend, dice, glow, lamplight } from '#art/kit/light';
import { stack } from '#art/kit/shapes';
import { neon, pendant } from '#art/kit/things/decoration';
import { bowl, steam } from '#art/kit/things/kitchen';
import { darker, grade, lighter } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { HIGH, type Place, WIDE } from './planes';
import { curtain, outlook, pane, room, standing } from './room';
import { stage } from './stage';

/** A carriage wall with windows, seats below and straps above; the town rushes by. */
export const subway: Place = (time, frame) => {
  // Colours are graded as day at any hour; `time` counts once, for the tint of the glow in
  // `front`.
  const set = stage(standing(frame, 1353), grade('day', 'inside'));
  const { colour: c, wall, box, stand, floor, shine } = set;
  const far = 400;
  const back = wall(0, 0, far);
  const shell = room(set, {
    left: -340,
    right: 340,
    far,
    high: 236,
    floor: '#7f8aa4',
    wall: '#dfe8ee',
    ceiling: '#f4f8fa',
    tiles: true,
    board: 70,
    skirting: '#5f9cc4',
  });
  // Streaks start up to 30 units left of the pane, so some come in from outside its edge. The
  // roller is made from the width alone, and every window asks for the same 116 by 80.
  const tunnel = (width: number, height: number): Drawing => {
    const roll = dice(width);
    return `<rect width="${width}" height="${height}" fill="#1c2346"/>${Array.from({ length: 16 }, () => `<rect x="${(roll() * width - 30).toFixed(0)}" y="${(roll() * height).toFixed(0)}" width="${(40 + roll() * 90).toFixed(0)}" height="2.6" rx="1.3" fill="${roll() > 0.5 ? '#ffcf7a' : '#7fb8ff'}" fill-opacity=".75"/>`).join('')}`;
  };
  // The tunnel is drawn 116 wide, enough for the two broader inner windows as well as the 110
  // ones. The gap from -30 to 60 is left for the two door leaves, which fill -26 to 26.
  const windows = [-316, -146, 60, 216]
    .map((u, i) => pane(back, [u, 104, i === 1 || i === 2 ? 116 : 110, 80], tunnel(116, 80), c('#8fa2b4'), 1))
    .join('');
  const doors = [-26, 0]
    .map(u => `${back.rect(u, 8, 26, 196, c('#b4c4d0'))}${back.rect(u + 5, 92, 16, 88, c('#2a3258'))}`)
    .join('');
  // Each bench is 250 wide, and the four seams cut it into five seats of 50. The seams lie at
  // depth 393.8, a hair nearer than the backrest at 394, and are painted after it.
  const seats = [-318, 54]
    .map(x =>
      stack(
        box([x, 36, 330], [250, 10, 62], '#e8785a'),
        wall(x, 46, 394).rect(0, 0, 250, 44, c('#d9603f')),
        box([x, 0, 340], [250, 36, 50], '#9aa8ba'),
        [50, 100, 150, 200].map(u => wall(x + u, 46, 393.8).rect(0, 0, 1.6, 44, c('#a8442c'))).join(''),
      ),
    )
    .join('');
  // The poles stand at the inner ends of the benches (-68 and 54) and reach 234, just below the
  // ceiling at 236.
  const poles = [-70, 52]
    .map(x =>
      stand(
        [x, 0, 330],
        '<path d="M-2.400 -234h4.800v234h-4.800z" fill="#f4d26a"/><path d="M-2.400 -234h1.600v234h-1.600z" fill="#fff6c8"/>',
      ),
    )
    .join('');
  // Positions count upwards from the floor, but the path inside `stand` counts downwards as SVG
  // does: a strap fixed at 214 hangs 38 units, to 176.
  const straps = Array.from({ length: 11 }, (_, i) =>
    stand(
      [-300 + i * 60, 214, 300],
      '<path d="M-1.400 0h2.800v22h-2.800z" fill="#5a6884"/><path d="M0 22l-9 16h18z" fill="none" stroke="#ffffff" stroke-width="3.400" stroke-linejoin="round"/>',
    ),
  ).join('');
  // `floor` also serves for the ceiling lamps: it gives a flat plane at height 235, one unit under
  // the ceiling.
  return {
    back: `${shell}${windows}${doors}${back.rect(-330, 196, 660, 26, c('#f2c14e'))}${stand([0, 216, far - 2], '<path d="M-310 8h620" stroke="#ffffff" stroke-width="3"/><g fill="#ffffff"><circle cx="-280" cy="8" r="5"/><circle cx="-160" cy="8" r="5"/><circle cx="-40" cy="8" r="5"/><circle cx="80" cy="8" r="5" fill="#e8483f"/><circle cx="200" cy="8" r="5"/></g>')}${[-200, 0, 200].map(x => floor(x - 30, 235, 120).rect(0, 0, 60, 260, '#fffef4')).join('')}`,
    middle: `${seats}${poles}`,
    front: stack(
      straps,
      shine([0, 236, 260], ''),
      blend('soft-light', glow(1353, 500, 1300, time === 'night' ? '#cfe0ff' : '#fff0d0', 0.6)),
    ),
  };
};

/** The dining car where Lira's mother cooks: lamps on the tables, fields in the dark outside. */
export const nightTrain: Place = (time, frame, rains) => {
  const set = stage(standing(frame, 1353), grade(time, 'inside'));
  const { colour: c, wall, floor, box, stand, shine, look } = set;
  const far = 430;
  const back = wall(0, 0, far);
  const shell = room(set, {
    left: -360,
    right: 360,
    far,
    high: 244,
    floor: '#8a4a44',
    wall: '#b8704c',
    ceiling: '#e8c8a0',
    skirting: '#6a3430',
  });
  // Left edges of the windows, 220 apart. The tables work out their centres from them, but the
  // pendants in `front` repeat those centres as plain numbers (-330 + 98 = -232, then -12 and
  // 208), so moving a bay means changing both.
  const bays = [-330, -110, 110];
  const windows = bays
    .map((u, i) =>
      stack(
        pane(back, [u, 92, 196, 104], outlook(196, 104, { time, seed: 60 + i, rains }), c('#7a3f34'), 1),
        stand([u - 8, 206, far - 3], curtain(26, 116, '#c4423c')),
        stand([u + 178, 206, far - 3], curtain(26, 116, '#c4423c')),
      ),
    )
    .join('');
  const tables = bays
    .map(u => {
      const x = u + 98;
      // `look` turns a point in the carriage into a place on the page. The last glow of the table
      // needs that, because it is drawn straight onto the page, while the lamp's own glow sits
      // inside `shine`.
      const lamp = look([x, 104, 350]);
      // From the centre the table reaches 54 each way, and the benches run from 62 to 108. With
      // bays 220 apart that leaves 4 units between the benches of neighbours.
      return stack(
        box([x - 108, 0, 330], [46, 104, 70], '#2f6a6a'),
        box([x + 62, 0, 330], [46, 104, 70], '#2f6a6a'),
        box([x - 54, 70, 310], [108, 5, 86], '#fff4e0'),
        box([x - 5, 0, 350], [10, 70, 10], '#6a3f38'),
        stand([x - 26, 75, 330], bowl('#ffffff', '#ffcf9a')),
        stand([x + 24, 75, 336], bowl('#ffffff')),
        shine(
          [x, 75, 372],
          `${glow(0, -30, 60, '#ffcf80', 0.7)}<path d="M-2 -14h4v14h-4z M-7 -2h14v2h-14z" fill="#c99a5a"/><path d="M-9 -34h18l5 20h-28z" fill="#ffdf9a"/>`,
        ),
        shine([x - 26, 88, 329], steam(8, 34, 0.4)),
        glow(lamp.x, lamp.y, 40, '#ffffff', 0.1),
      );
    })
    .join('');
  const sign = shine([-104, 218, far - 6], neon('餐车 · 成都—上海', 15, '#ffcf80'));
  return {
    back: `${shell}${windows}${sign}${back.rect(-360, 74, 720, 8, c('#e0a868'))}`,
    middle: tables,
    front: stack(
      [-232, -12, 208].map(x => shine([x, 244, 300], pendant(20, '#b8442f', '#ffdf9e', 0.62))).join(''),
      floor(-40, 0.4, 120).rect(0, 0, 80, 190, c('#c4423c'), 'opacity=".6"'),
      lamplight(1353, 760, 900, time === 'day' ? 0.4 : 1),
    ),
  };
};

/** The back seat of a large car, lights passing by. */
export const carInside: Place = (time, _, rains) => {
  // No stage here: the car is drawn straight in page units, so the frame has no effect and moving
  // a part means changing its own numbers.
  const c = grade(time, 'inside');
  // The outlook is drawn at 736 by 187 and enlarged about three times. The two ratios differ
  // slightly, so `none` lets it fill the box without a strip left over.
  const view = `<svg x="250" y="270" width="2207" height="560" viewBox="0 0 736 187" preserveAspectRatio="none">${outlook(736, 187, { time, seed: 71, rains })}</svg>`;
  const seat = (x: number) =>
    `<g transform="translate(${x} 1624)"><path d="M-330 0Q-370 -500 -290 -620Q-230 -680 0 -680Q230 -680 290 -620Q370 -500 330 0z" fill="${c('#7a5a5c')}"/><path d="M-250 0Q-270 -440 -210 -560Q-160 -600 0 -600Q160 -600 210 -560Q270 -440 250 0z" fill="${c(lighter('#7a5a5c', 0.16))}"/><path d="M-150 -660q-20 -130 40 -150h220q60 20 40 150z" fill="${c('#8f6c6a')}"/><path d="M-4 -590V0M-210 -300q210 40 420 0" stroke="${c(darker('#7a5a5c', 0.3))}" stroke-width="9" fill="none"/></g>`;
  /** Between the seats: what the driver looks at, and what dances from the mirror. */
  const dashboard = `<path d="M330 900Q1353 760 2377 900V1180H330z" fill="${c('#3a2c3c')}"/><path d="M330 900Q1353 760 2377 900V922Q1353 784 330 922z" fill="${c('#7a6068')}"/>
    <rect x="1153" y="876" width="400" height="180" rx="26" fill="${c('#241a2c')}"/><rect x="1183" y="900" width="340" height="92" rx="12" fill="#12304a"/><text x="1353" y="968" font-family="ZCOOL KuaiLe" font-size="62" text-anchor="middle" fill="#8fe0ff">前方平稳</text>${[1223, 1303, 1403, 1483].map(x => `<circle cx="${x}" cy="1024" r="15" fill="${c('#8a7080')}"/>`).join('')}
    ${[960, 1746].map(x => `<rect x="${x - 90}" y="920" width="180" height="76" rx="20" fill="${c('#241a2c')}"/><path d="M${x - 74} 944h148M${x - 74} 968h148" stroke="${c('#6a5060')}" stroke-width="8"/>`).join('')}
    <path d="M1203 1080h300l50 544h-400z" fill="${c('#4a3844')}"/><path d="M1338 1130h30v170h-30z" fill="${c('#241a2c')}"/><circle cx="1353" cy="1130" r="42" fill="${c('#8f6c6a')}"/>`;
  // The cord starts at 360, the lower edge of the mirror (236 + 124), and ends at 486, just inside
  // the star whose tip is at 482.
  const mirror = `<path d="M1340 180h26v70h-26z" fill="${c('#2a2030')}"/><rect x="1133" y="236" width="440" height="124" rx="46" fill="${c('#2a2030')}"/><rect x="1151" y="252" width="404" height="92" rx="34" fill="${c('#b4c8dc')}"/><path d="M1200 252h90l-50 92h-60z" fill="#ffffff" fill-opacity=".4"/>
    <path d="M1353 360Q1368 430 1358 486" fill="none" stroke="#f3e0c0" stroke-width="7"/><path d="M1358 482l20 44l48 5l-36 33l10 48l-42 -24l-42 24l10 -48l-36 -33l48 -5z" fill="#ffd24a" stroke="${c('#8a5a34')}" stroke-width="7" stroke-linejoin="round"/><path d="M1358 612v44M1346 610v34M1370 610v34" stroke="#ff8fa8" stroke-width="6" stroke-linecap="round"/>`;
  // Order matters: view and wipers go first, then the car body covers their edges. Both outlines
  // of the body run clockwise, so without `evenodd` the window hole would be filled and the view
  // gone.
  return {
    back: `<rect width="${WIDE}" height="${HIGH}" fill="${c('#d8c4b4')}"/><path d="M0 0H${WIDE}V190Q1353 90 0 190z" fill="${c('#efe2d2')}"/>${view}<path d="M600 830Q1200 790 1290 560M1500 830Q2060 800 2160 560" fill="none" stroke="#2a2030" stroke-width="12" stroke-linecap="round"/><path d="M0 180H${WIDE}V960H0z M250 330Q270 270 340 270H2367Q2437 270 2457 330L2497 770Q2497 830 2420 830H287Q210 830 210 770z" fill="${c('#4a3a48')}" fill-rule="evenodd"/><path d="M0 900H${WIDE}V${HIGH}H0z" fill="${c('#6a4f54')}"/>${dashboard}${mirror}`,
    middle: [660, 2046].map(seat).join(''),
    front: `${glow(1353, 120, 620, '#ffe0a8', 0.5)}${time === 'day' ? blend('soft-light', glow(1353, 500, 1400, '#fff0d0', 0.7)) : lamplight(1353, 700, 900, 0.7)}`,
  };
};
