/** Lira's bedroom: a workbench for keyboards at the window, a bed nobody made, a door with an umbrella. */
import { blend, glow, lamplight, motes, ramp } from '#art/kit/light';
import { stack } from '#art/kit/shapes';
import { battle, keyboard, playersChair, screen } from '#art/kit/things/computers';
import {
  books,
  clock,
  corkboard,
  cup,
  milkTea,
  parcel,
  plant,
  poster,
  slippers,
} from '#art/kit/things/decoration';
import { bed, deskLamp, fairyLights, figurine, hungKeyboard, raincoatPhoto } from '#art/kit/things/home';
import { grade } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { HIGH, type Place, WIDE } from './planes';
import { curtain, door, outlook, pane, room, standing } from './room';
import { stage } from './stage';

/**
 * Depth of the back wall in room units. The wardrobe, shelf and door are placed as offsets from
 * it, so they follow the wall if it moves. The desk, bed and chair carry their own depths and
 * would stay put.
 */
const far = 450;

/** What is left of a curtain that a flame has tried. */
const scrap = (): Drawing =>
  '<path d="M-20 0h40l-3 26l-7 -9l-6 21l-8 -13l-7 16l-5 -20z" fill="#ee7f72"/><path d="M17 26l-7 -9l-6 21l-8 -13l-7 16l-5 -20l-4 -4l2 11l7 24l8 -13l8 15l8 -21l5 8z" fill="#3a2436"/>';

/**
 * Takes what differs between the variants and returns the drawing function. The second curtain
 * comes in as a function, so it is drawn anew for each picture.
 */
const bedroomWith =
  (second: () => Drawing, hasPower = true): Place =>
  (time, frame, rains) => {
    const set = stage(standing(frame, 1250), grade(time, 'inside'));
    const { colour: c, wall, floor, box, stand, shine, look } = set;
    // Dusk counts as lit, so the lamps treat it like night. The sunbeam further down treats it
    // like day.
    const lit = time !== 'day';
    // Two units in front of the wall, so that hung things lie nearer than the wall plane. Without
    // "as const" the result would be a plain number[] and not a triple.
    const onWall = (x: number, y: number) => [x, y, far - 2] as const;
    const shell = room(set, {
      left: -344,
      right: 402,
      far,
      high: 278,
      floor: '#bd8264',
      wall: '#e6b3a0',
      ceiling: '#f4dccb',
    });
    // The plane starts at 0, 0, so positions on it are the room's own coordinates.
    const back = wall(0, 0, far);
    const light = { day: '#fff1cf', dusk: '#ffb27a', night: '#8fa0ff' }[time];

    // Painted in this order so that the rail ends up on top: the curtains hang from height 262 and
    // the rail covers 259 to 264, hiding their upper edges.
    const window = stack(
      pane(back, [-218, 100, 168, 146], outlook(168, 146, { time, seed: 9, rains }), c('#fff3e6'), 2),
      stand(onWall(-248, 262), curtain(46, 190, '#ee7f72')),
      stand(onWall(-64, 262), second()),
      back.rect(-258, 259, 246, 5, c('#8a5448')),
    );

    // Two columns and three rows, filled left to right and then downwards. Number 3, for example,
    // gets x = 4 + 54 = 58 and y = 250 - 25 = 225. The index also feeds the seed, which runs from
    // 5 to 10.
    const keyboards = [
      ['#4a4f7c', '#e4e0f0'],
      ['#e9e0d4', '#7a6a8a'],
      ['#2c2a44', '#ff9a8a'],
      ['#9ad0c8', '#fffaf0'],
      ['#f2b45a', '#5a3a4a'],
      ['#c86a7a', '#ffe9d8'],
    ].map(([shellColour, keys], i) =>
      stand(
        onWall(4 + (i % 2) * 54, 250 - Math.floor(i / 2) * 25),
        hungKeyboard(shellColour as string, keys as string, i + 5),
      ),
    );
    // The board is 4 thick from height 160, so whatever stands on it starts at 164.
    const shelf = stack(
      box([0, 160, far - 26], [112, 4, 24], '#a86a50'),
      stand([4, 164, far - 20], books(62, 8, 22)),
      stand([88, 164, far - 16], plant(28, '#f0907a', '#5fa872')),
    );
    const things = `${stand(onWall(-330, 226), corkboard('#8a5448', 4))}${stand(onWall(266, 232), clock(19, 42))}`;

    // The top ends at 70 + 6 = 76, the height from which the things on the desk are placed. Drawer
    // fronts lie at depth 351.8 and their handles at 351.6, slightly nearer than the cabinet's
    // face at 352, so each layer sits in front of the one before.
    const desk = stack(
      box([-268, 70, 346], [276, 6, 92], '#b5704f'),
      box([-262, 0, 352], [54, 70, 80], '#d2906c'),
      [10, 38]
        .map(
          v =>
            wall(-257, v, 351.8).rect(0, 0, 44, 22, c('#e0a580')) +
            wall(-241, v + 10, 351.6).rect(0, 0, 12, 2.6, c('#6a4038')),
        )
        .join(''),
      box([-2, 0, 352], [8, 70, 80], '#d2906c'),
    );
    // Kept apart from the desk so that it can be painted after it. The lamp changes from shine to
    // stand when the power is out, while the screen uses shine in both cases.
    const onDesk = stack(
      shine([-200, 76, 410], screen(battle(62, 35, 11), '#3a3454')),
      shine([-192, 77, 376], keyboard()),
      (hasPower ? shine : stand)([-96, 76, 392], deskLamp('#ff8a6a', hasPower)),
      stand([-78, 77, 368], figurine()),
      stand([-46, 77, 380], raincoatPhoto()),
      stand([-254, 77, 384], cup('#fff3e0', true)),
      stand([-236, 77, 368], milkTea()),
      stand([-140, 92, 366], hungKeyboard('#3a3a5c', '#f4e8d8', 2)),
    );

    // ramp gives back a definition and the fill that refers to it. The definition has to be put
    // into the picture as well, which the wardrobe does with its first entry; without it the fill
    // would point at nothing.
    const [robe, robeFill] = ramp([
      [0, c('#d99a78')],
      [1, c('#b5704f')],
    ]);
    const wardrobe = stack(
      robe,
      box([238, 0, far - 62], [56, 214, 60], '#c98862'),
      wall(242, 8, far - 62.2).rect(0, 0, 48, 200, robeFill),
      wall(265, 8, far - 62.3).rect(0, 0, 2, 200, c('#8a5448')),
      stand([264, 214, far - 40], parcel('#d9a878')),
    );
    const exit = stack(
      door(back, 302, c('#b8755c'), 'left'),
      stand(
        [384, 0, far - 40],
        '<path d="M2 -78q6 -5 7 3M1 -74l-3 46" fill="none" stroke="#3a3050" stroke-width="2.6"/><path d="M-4 -62h9l-2 36h-6z" fill="#e85a5a"/><path d="M-11 -32h20l-3 32h-14z" fill="#5a6a9c"/>',
      ),
      stand(
        [348, 186, far - 4],
        '<path d="M-14 0h34" stroke="#7a4a40" stroke-width="4"/><path d="M-10 2q10 -6 16 2l4 66q-14 5 -24 -1z" fill="#f2c14e"/><path d="M12 2q8 -5 12 2l5 50q-10 5 -18 1z" fill="#7f8fd0"/>',
      ),
    );

    // Three discs round one centre, each a tenth of a unit higher and smaller than the last, so
    // the rings show from the outside in.
    const rug = stack(
      floor(70, 0.3, 260).disc(0, 0, 92, c('#f8e0cc')),
      floor(70, 0.4, 260).disc(0, 0, 76, c('#ef9484'), 'opacity=".8"'),
      floor(70, 0.5, 260).disc(0, 0, 46, c('#f8e0cc'), 'opacity=".7"'),
    );
    // Two patches of light, one for each half of the window. Each is 78 wide near the wall and 102
    // wide at its near end, where it has slid 88 to the right. At height 0.6 they lie just above
    // the rug, whose top disc is at 0.5.
    const beam = blend(
      'screen',
      [0, 86]
        .map(u =>
          floor(-210 + u, 0.6, 150).shape(
            [
              [0, 290],
              [78, 290],
              [190, -30],
              [88, -30],
            ],
            light,
            `opacity="${time === 'night' ? 0.12 : 0.3}"`,
          ),
        )
        .join(''),
    );
    // Turns a point in the room into a point in the picture, because lamplight wants picture
    // coordinates. Move the desk lamp and this point has to move with it.
    const lamp = look([-118, 114, 390]);
    // By day the sunlight is the same with or without power. After dark a power cut leaves this
    // empty, and the glow of the screen has to do.
    const lamps = lit
      ? hasPower
        ? lamplight(lamp.x, lamp.y, 640) + lamplight(1760, 330, 520, 0.6)
        : ''
      : blend('soft-light', glow(780, 600, 1000, '#fff0c0', 0.8)) +
        blend('screen', glow(770, 560, 520, '#fff3d0', 0.3));

    // Rug and sunbeam belong to the back, so the furniture covers them. The lamplight comes in the
    // front layer, after the furniture, so that it falls on it.
    return {
      back: `${shell}${window}${things}${keyboards.join('')}${shelf}${exit}${rug}${beam}`,
      middle: stack(
        wardrobe,
        stand(onWall(142, 250), `<g transform="scale(1.15)">${poster('#3a2a5c', '#ff8a5a')}</g>`),
        (hasPower ? shine : stand)([30, 272, far - 6], fairyLights(214, 14, 14, hasPower)),
        stand([34, 0, 380], bed('#6f82cc', '#9c5f48')),
        desk,
        onDesk,
        stand([8, 0, 318], playersChair('#ff7f8f', '#4a4468')),
        stand([128, 0, 262], slippers('#ffb0b8')),
      ),
      front: stack(
        stand([-130, 0, 270], parcel('#c98f64')),
        stand([280, 0, 262], plant(140, '#c9685a', '#3a7a60', 6)),
        lamps,
        motes(WIDE, HIGH, '#fff0c8', 36, 3),
      ),
    };
  };

/**
 * Must stand above the exports: bedroomWith is called while the module loads, and a const cannot
 * be read before its own line has run.
 */
const whole = (): Drawing => curtain(42, 190, '#ee7f72');
export const bedroom = bedroomWith(whole);
/** The power is out, and only her screen is on. */
export const bedroomInTheDark = bedroomWith(whole, false);
/** From the evening on which Varen came. */
export const bedroomAfterFire = bedroomWith(scrap);
