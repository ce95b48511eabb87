/** Where the side stories go: the pool, the ice, the fair with its wheel. */
import { blend, dice, glow, lamplight, ramp } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { sky } from '#art/kit/outdoors/sky';
import { foliage, lanterns } from '#art/kit/outdoors/street';
import { at, stack } from '#art/kit/shapes';
import { plant } from '#art/kit/things/decoration';
import { fairyLights } from '#art/kit/things/home';
import { grade, lighter, mix, regrade, type Time } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { folk } from './folk';
import { type Frame, HIGH, type Place, type Planes, WIDE } from './planes';
import { outlook, pane, room, standing } from './room';
import { stage } from './stage';

/** Curls of light on water, an area of the picture. */
const ripples = (top: number, count: number, seed: number): Drawing => {
  // One seeded sequence supplies depth, then x, then opacity for each curl. An extra roll anywhere
  // in the loop shifts the values of the curls after it, so the whole surface changes.
  const roll = dice(seed);
  return Array.from({ length: count }, () => {
    // Squaring the roll crowds the curls towards the top, where the water is farthest: a roll of
    // 0.5 lands a quarter of the way down, not half.
    const t = roll();
    const y = top + t * t * (HIGH - top);
    // Nearer curls are wider. At 500 below the top w is 30 + 170 = 200, and since the path runs
    // one arch up and a mirrored one down, the curl covers 400.
    const w = 30 + (y - top) * 0.34;
    return `<path d="M${(roll() * WIDE).toFixed(0)} ${y.toFixed(0)}q${(w * 0.5).toFixed(0)} ${(-w * 0.16).toFixed(0)} ${w.toFixed(0)} 0t${w.toFixed(0)} 0" fill="none" stroke="#ffffff" stroke-width="${(3 + (y - top) * 0.008).toFixed(1)}" stroke-linecap="round" stroke-opacity="${(0.25 + roll() * 0.4).toFixed(2)}"/>`;
  }).join('');
};

/**
 * The room is built in stage units, while the ripples and the closing light are placed straight in
 * picture units. Changing the camera moves the first and leaves the second, so those numbers have
 * to be adjusted by hand.
 */
export const pool: Place = (time, frame, rains) => {
  const set = stage({ ...standing(frame, 1353, 0, 190), centre: [1353, 660] }, grade(time, 'inside'));
  const { colour: c, wall, side, floor, box, stand } = set;
  // Shared by the room and the back wall plane, so that the windows lie on the wall that the room
  // draws.
  const far = 1000;
  const back = wall(0, 0, far);
  const shell = room(set, {
    left: -520,
    right: 520,
    far,
    high: 420,
    floor: '#e0ecec',
    wall: '#cfe8ea',
    ceiling: '#f4fafa',
    tiles: true,
    board: 60,
  });
  // A white halfway house between plain and graded, so the far end of the water follows the hour
  // less strongly than the walls do.
  const lamp = mix('#ffffff', c('#ffffff'), 0.4);
  // The first result is markup that has to be in the drawing, the second is the fill that refers
  // to it. That is why water stands in the stack just before the rectangle painted with waterFill.
  const [water, waterFill] = ramp([
    [0, mix('#a8ecf0', lamp, 0.12)],
    [1, mix('#2f9cc0', c('#2f9cc0'), 0.4)],
  ]);
  // The ropes lie halfway between the starting blocks: -210 is midway between -280 and -140.
  // Floats start at depth 120 and come every 76, so the eleventh is at 880; even ones are coral,
  // which puts coral at both ends. Their height of 0.6 keeps them above the water at 0.4.
  const lanes = [-210, -70, 70, 210]
    .map(x =>
      Array.from({ length: 11 }, (_, i) =>
        floor(x, 0.6, 120 + i * 76).rect(0, 0, 6, 40, c(i % 2 ? '#ffffff' : '#ff7a6a')),
      ).join(''),
    )
    .join('');
  // Three windows, 260 wide with gaps of 50, run from -440 to 440 and so sit evenly about the
  // middle. Each has its own seed, 80 to 82, so the views differ.
  const windows = [-440, -130, 180]
    .map((u, i) =>
      pane(back, [u, 90, 260, 240], outlook(260, 240, { time, seed: 80 + i, rains }), c('#ffffff'), 3),
    )
    .join('');
  // Subtracting 28, half the width, centres a block on its x. The number stands one unit nearer
  // than the front face at 905 and is drawn after the box, otherwise the box would cover it.
  const blocks = [-280, -140, 0, 140, 280]
    .map(
      (x, i) =>
        `${box([x - 28, 0, 905], [56, 46, 50], '#5f9cc4')}${stand([x, 34, 904], `<text font-family="ZCOOL KuaiLe" font-size="34" text-anchor="middle" fill="#ffffff">${i + 1}</text>`)}`,
    )
    .join('');
  // Each pennant has to hang from the curve of the rope, whose control point at 60 makes it sag 30
  // in the middle. The height formula follows that: for i = 12 it gives 60 * 12.5 * 12 * 2 / 600 =
  // 30, and for i = 0 just 2.4. Changing the rope's sag or the 24 pennants means changing the
  // formula too.
  const flags = [330, 560, 800]
    .map(z =>
      stand(
        [-480, 330, z],
        `<path d="M0 0Q480 60 960 0" fill="none" stroke="#8fb8c8" stroke-width="2"/>${Array.from({ length: 24 }, (_, i) => `<path d="M${i * 40 + 8} ${(60 * (i + 0.5) * (24 - i) * 2) / 600}h24l-12 26z" fill="${['#ff8a6a', '#ffd24a', '#5fb8c8', '#ffffff'][i % 4]}"/>`).join('')}`,
      ),
    )
    .join('');
  // Order matters here, as later shapes cover earlier ones: water over the floor, ropes and pool
  // edges over the water, ripples last. By day a soft-light glow closes the front; dusk and night
  // get lamplight instead.
  return {
    back: stack(
      shell,
      windows,
      flags,
      water,
      floor(-360, 0.4, 110).rect(0, 0, 720, 780, waterFill),
      lanes,
      [-380, 360].map(x => floor(x, 0.5, 110).rect(0, 0, 20, 790, c('#ffffff'))).join(''),
      ripples(1040, 60, 5),
    ),
    middle: stack(
      blocks,
      stand(
        [440, 0, 620],
        '<path d="M-34 -150h68v10h-68z M-30 -140l-12 140h8l12 -140z M30 -140l12 140h-8l-12 -140z" fill="#ffffff"/><path d="M-34 -200h68v44h-68z" fill="#e8504a"/><path d="M-36 -96h72v6h-72z M-40 -50h80v6h-80z" fill="#ffffff"/>',
      ),
      side(-520, 0, 300).rect(0, 120, 300, 60, c('#5f9cc4')),
    ),
    front: `${stand([-390, 0, 300], plant(170, '#ffffff', '#3f9a80', 5))}${time === 'day' ? blend('soft-light', glow(1353, 500, 1400, '#fff6d8', 0.85)) : lamplight(1353, 500, 1000, 0.7)}`,
  };
};

/** Makes new ice, at walking pace; whoever drives it sits at the back. */
const smoother = (): Drawing =>
  stack(
    '<ellipse cx="0" cy="4" rx="190" ry="10" fill="#5f86b8" fill-opacity=".4"/>',
    `<g transform="translate(104 -92)">${folk('grandpa', { stance: 'typing', facing: 'left' })}</g>`,
    '<path d="M-170 -30V-130Q-170 -150 -150 -150H40V-90H160V-30z" fill="#f8fbff" stroke="#3a4a78" stroke-width="4" stroke-linejoin="round"/><path d="M-170 -70H160V-46H-170z" fill="#e8604f"/><path d="M-130 -134H10V-86H-130z" fill="#bcd8f0"/><path d="M160 -40H196V-6H150z" fill="#4f6aa4" stroke="#3a4a78" stroke-width="4"/><path d="M52 -92L36 -128" stroke="#3a4a78" stroke-width="7" stroke-linecap="round"/>',
    [-110, 90]
      .map(
        x =>
          `<circle cx="${x}" cy="-26" r="28" fill="#2c3458"/><circle cx="${x}" cy="-26" r="12" fill="#c4d4ec"/>`,
      )
      .join(''),
  );

/**
 * Both rinks come from here and differ just in the middle plane, skaters or the ice machine. A
 * change to the hall, the boards or the light shows in both.
 */
const rink = (frame: Frame, isFull: boolean): Planes => {
  const set = stage(
    { ...standing(frame, 1353, 0, 170), centre: [1353, 700] },
    // Floodlight knows no hour.
    grade('day', 'inside'),
  );
  const { colour: c, wall, floor, box, stand, shine } = set;
  const far = 1100;
  const back = wall(0, 0, far);
  const shell = room(set, {
    left: -640,
    right: 640,
    far,
    high: 460,
    floor: '#e8f4fc',
    wall: '#6f8fc4',
    ceiling: '#3f5490',
    board: 4000,
    skirting: '#ffffff',
  });
  // The trails use up this sequence four rolls at a time: x, y, then two for the bend. Both bends
  // subtract 0.5, so a scratch may curve either way.
  const roll = dice(8);
  const trails = Array.from({ length: 26 }, () => {
    const [x, y] = [roll() * WIDE, 960 + roll() * 620];
    // Scratches grow towards the viewer. At y = 960 w is 162, at y = 1580 it is 596, and the
    // stroke goes from about 3.4 to 7.1 along with it.
    const w = 120 + (y - 900) * 0.7;
    return `<path d="M${x.toFixed(0)} ${y.toFixed(0)}q${(w * 0.6).toFixed(0)} ${((roll() - 0.5) * w * 0.5).toFixed(0)} ${(w * 1.4).toFixed(0)} ${((roll() - 0.5) * w * 0.2).toFixed(0)}" fill="none" stroke="#a9cbe4" stroke-width="${(3 + (y - 900) * 0.006).toFixed(1)}" stroke-opacity=".7"/>`;
  }).join('');
  // Depths cycle through 820, 730 and 640, so neighbours never stand in one row. Painting follows
  // the list and not the depth, so keep the x values apart: a farther skater listed later would
  // cover a nearer one. The skates are added after the options and therefore win over them.
  const skaters = (
    [
      [-430, 'trainee', { stance: 'running', facing: 'right' }],
      [-250, 'student', { stance: 'stumbling', mood: 'surprised' }],
      [-70, 'paleGirl', { stance: 'greeting', mood: 'smile' }],
      [190, 'gamer', { stance: 'running', mood: 'joking' }],
      [330, 'bigFan', { stance: 'pointing', mood: 'joking' }],
      [470, 'passerBy', { stance: 'walking' }],
    ] as const
  )
    .map(([x, name, options], i) =>
      stand(
        [x, 0, 820 - (i % 3) * 90],
        `<ellipse cx="0" cy="2" rx="30" ry="4" fill="#5f86b8" fill-opacity=".4"/>${folk(name, { ...options, skates: true })}`,
        200,
      ),
    )
    .join('');
  // The crowd is two rows of 30, 42 apart, at heights 150 and 206, behind boards that are 100
  // high. The red strip sits 0.2 nearer than the face of those boards and follows them. The sign
  // is drawn at font size 32, because the replace swaps the 52 in its markup; that attribute must
  // keep its exact spelling for the swap to work.
  return {
    back: stack(
      shell,
      back.rect(-640, 130, 1280, 150, c('#4f6aa4')),
      Array.from(
        { length: 60 },
        (_, i) =>
          `${stand([-620 + (i % 30) * 42, 150 + Math.floor(i / 30) * 56, far - 4], `<circle cx="0" cy="-22" r="10" fill="${['#f4cdb4', '#e8b89a'][i % 2]}"/><path d="M-15 4q0 -18 15 -18t15 18v12h-30z" fill="${['#e8806a', '#7fa8d8', '#f2d27a', '#a88ac8'][i % 4]}"/>`)}`,
      ).join(''),
      box([-640, 0, far - 60], [1280, 100, 12], '#ffffff'),
      wall(-640, 66, far - 60.2).rect(0, 0, 1280, 12, c('#e8604f')),
      shine(
        [0, 390, far - 6],
        '<rect x="-130" y="-50" width="260" height="90" rx="8" fill="#1c2450"/><text y="14" font-family="ZCOOL KuaiLe" font-size="52" text-anchor="middle" fill="#8fe0ff">冰上请勿牵错手</text>'.replace(
          'font-size="52"',
          'font-size="32"',
        ),
      ),
      trails,
    ),
    middle: isFull ? skaters : stand([220, 0, 700], smoother(), 200),
    front: stack(
      [-400, 0, 400]
        .map(x => {
          // Glows are placed in picture units, so the spot on the ice is first projected through
          // the stage. That way the shine stays on the same piece of ice when the frame changes.
          const spot = set.look([x, 0, 560]);
          return glow(spot.x, spot.y, 420, '#ffffff', 0.5, 0.26);
        })
        .join(''),
      box([-640, 0, 190], [1280, 92, 12], '#ffffff'),
      floor(-640, 0, 60).rect(0, 0, 1280, 128, c('#4f5a84')),
      blend('soft-light', glow(1353, 640, 1400, '#dff0ff', 0.8)),
    ),
  };
};

/**
 * The hour is accepted to fit the type and then ignored, so day and night give the same hall.
 */
export const iceRink: Place = (_time, frame) => rink(frame, true);
/** Everybody waits at the side. */
export const emptyIceRink: Place = (_time, frame) => rink(frame, false);

/** A wheel with lit gondolas; its axis at 0, 0. */
const wheel = (radius: number, time: Time): Drawing => {
  // The four gondola colours repeat round the circle. With 14, the last gondola takes the second
  // colour beside the first one's first; a count of 13 would put two of the same colour side by
  // side.
  const count = 14;
  const rim = time === 'day' ? '#ff8a9a' : '#ff7fb0';
  // Sizes are shares of the radius, so the wheel can be drawn at any size; the gondolas were laid
  // out for 420 and are scaled to match. They are moved round the rim but not turned, so they hang
  // upright. The legs reach 1.3 radii down: with 430 at a height of 560 they end at 1119, just
  // below the ground line at 1090.
  return `<path d="M-${radius * 0.62} ${radius * 1.3}L0 0L${radius * 0.62} ${radius * 1.3}" fill="none" stroke="#6a5a94" stroke-width="${radius * 0.05}"/><circle r="${radius}" fill="none" stroke="${rim}" stroke-width="${radius * 0.035}"/><circle r="${radius * 0.88}" fill="none" stroke="#ffffff" stroke-width="${radius * 0.014}"/>${Array.from(
    { length: count },
    (_, i) => {
      const a = (i / count) * Math.PI * 2;
      const [x, y] = [Math.cos(a) * radius, Math.sin(a) * radius];
      const colour = ['#ffd24a', '#5fc4c8', '#ff8a6a', '#b08af0'][i % 4] as string;
      return `<path d="M0 0L${x.toFixed(0)} ${y.toFixed(0)}" stroke="${lighter(rim, 0.3)}" stroke-width="${radius * 0.012}"/><g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${radius / 420})">${time === 'day' ? '' : glow(0, 40, 80, colour, 0.7)}<path d="M-34 18h68v44q-34 26 -68 0z" fill="${colour}"/><path d="M-38 18q38 -36 76 0z" fill="${mix(colour, '#ffffff', 0.4)}"/><rect x="-24" y="24" width="48" height="20" fill="#fff6d8"/></g>`;
    },
  ).join('')}<circle r="${radius * 0.09}" fill="#ffd24a"/>`;
};

export const amusementPark: Place = time => {
  // Colours passed through c darken with the hour. Those written bare, such as booth hatches and
  // castle windows, keep their brightness and so seem lit after dark.
  const c = grade(time, 'outside');
  const lit = time !== 'day';
  const ground = 1090;
  // x is the middle of the booth, and its foot is 60 below the horizon, so it stands in front of
  // the castle and the wheel.
  const booth = (x: number, colour: string, name: string) =>
    at(
      x,
      ground + 60,
      `${lit ? glow(0, -140, 260, '#ffb45a', 0.5) : ''}<path d="M-150 -190h300v190h-300z" fill="${c('#fff0dc')}"/><path d="M-130 -160h260v86h-260z" fill="#ffdf9e"/><path d="M-150 -60h300v60h-300z" fill="${c(colour)}"/>${Array.from({ length: 8 }, (_, i) => `<path d="M${-170 + i * 42.5} -200l${20 - i * 5} -84h${30}l${22.5 - i * 5 + 5 * i - (20 - i * 5) + (20 - i * 5) - 10} 84v22q-21 16 -42 0z" fill="${i % 2 ? '#ffffff' : c(colour)}"/>`).join('')}<text y="-18" font-family="ZCOOL KuaiLe" font-size="42" text-anchor="middle" fill="#ffffff">${name}</text>`,
    );
  // Drawn from its foot upwards, so placing it at the ground line is enough. The tallest tip is
  // 630 up, times 1.25, which puts it at about y = 302.
  const castle = at(
    620,
    ground,
    `<g fill="${c('#c8a8e0')}"><path d="M-190 -330h90v330h-90z M100 -330h90v330h-90z M-100 -240h200v240h-200z M-46 -470h92v240h-92z"/></g><g fill="${c('#e8607f')}"><path d="M-206 -330l61 -130l61 130z M84 -330l61 -130l61 130z M-62 -470l62 -160l62 160z"/></g><g fill="#ffdf9a"><path d="M-160 -270h30v50h-30z M130 -270h30v50h-30z M-15 -400h30v54h-30z M-34 0v-90q34 -46 68 0v90z"/></g>`,
    1.25,
  );
  const [road, roadFill] = ramp([
    [0, c('#f0c8b4')],
    [1, c('#a8809c')],
  ]);
  // The houses are 420 high and moved to ground - 420, so their feet meet the horizon; change both
  // numbers together. The trees are regraded as finished drawings, because they choose their
  // shades themselves. In front, the two strings of lanterns start 1350 apart, and 520 * 2.6 =
  // 1352 lets the second carry on where the first ends.
  return {
    back: stack(
      sky(WIDE, ground, time),
      `<g transform="translate(0 ${ground - 420})">${houses(WIDE, 420, c('#a8b8d4'), '#ffe2a0', 33, lit ? 0.5 : 0.08)}</g>`,
      at(1500, 560, wheel(430, time)),
      castle,
      road,
      `<path d="M0 ${ground}H${WIDE}V${HIGH}H0z" fill="${roadFill}"/>
      <g transform="translate(0 ${ground - 40})">${Array.from({ length: 12 }, (_, i) => at(i * 250 + 60, 30, regrade(foliage(260, 140, '#6fae80', i + 3), c))).join('')}</g>`,
    ),
    middle: stack(
      booth(1000, '#e8604f', '棉花糖'),
      booth(2100, '#5fa8c8', '打气球'),
      booth(250, '#f0a84a', '许愿票'),
      at(
        2480,
        ground + 50,
        `${lit ? glow(0, -220, 320, '#ffb45a', 0.5) : ''}<path d="M-220 -250Q0 -390 220 -250v26h-440z" fill="${c('#ff8a9a')}"/><path d="M-8 -420h16v60h-16z" fill="#ffd24a"/><path d="M-200 -226h400v10h-400z M-210 -24h420v30h-420z" fill="${c('#ffd98a')}"/>${[-150, -50, 50, 150].map((x, i) => `<path d="M${x - 3} -220h6v196h-6z" fill="#ffe9b8"/><path d="M${x - 34} ${-110 + (i % 2) * 30}q10 -34 40 -26l14 -22l10 8l-6 26q10 20 -6 34h-40q-14 -4 -12 -20z" fill="${['#ffffff', '#c8a8e0', '#f0c8a0', '#a8d8d0'][i]}"/>`).join('')}`,
        1.1,
      ),
    ),
    front: stack(
      at(0, 150, lanterns(520, 8, lit), 2.6),
      at(1350, 150, lanterns(520, 8, lit), 2.6),
      at(0, 330, fairyLights(1353, 60, 26), 2),
      [
        [330, 1280, '#ff7a8a'],
        [420, 1240, '#ffd24a'],
        [1840, 1260, '#7fc8f0'],
        [1920, 1300, '#ff9a5a'],
      ]
        .map(([x, y, colour]) =>
          at(
            x as number,
            y as number,
            `<path d="M0 60q-10 60 4 130" fill="none" stroke="#ffffff" stroke-width="3"/><ellipse cx="0" cy="0" rx="46" ry="56" fill="${colour}"/><ellipse cx="-16" cy="-20" rx="10" ry="16" fill="#ffffff" fill-opacity=".6"/>`,
            1.4,
          ),
        )
        .join(''),
      lit ? lamplight(1353, 900, 1100, 0.7) : blend('soft-light', glow(1400, 500, 1400, '#fff0c0', 0.8)),
    ),
  };
};
