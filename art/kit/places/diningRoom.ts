/** Lira's dining room: three chairs round a hot pot under one lamp; the front door on the left, the kitchen on the right. */
import { blend, glow, lamplight, motes } from '#art/kit/light';
import { stack } from '#art/kit/shapes';
import { clock, pendant, plant, slippers } from '#art/kit/things/decoration';
import { bowl, chair, crockery, fridge, hotPot, platter, steam } from '#art/kit/things/kitchen';
import { grade } from '#art/kit/tone';
import { HIGH, type Place, WIDE } from './planes';
import { curtain, door, outlook, pane, room, standing } from './room';
import { stage } from './stage';

/**
 * Draws the room as three layers of SVG markup, back, middle and front, from one builder that
 * serves both the laid and the bare table. Positions are room coordinates: x to the right, y up
 * from the floor, z away from the viewer, so `far` is the depth of the back wall. The stage places
 * them in the picture for the given frame and time. Nothing here sorts by depth: what comes later
 * in a string covers what came before, so the order of the pieces matters.
 */
const far = 440;

const diningRoomWith =
  (isLaid: boolean): Place =>
  (time, frame, rains) => {
    const set = stage(standing(frame, 1330), grade(time, 'inside'));
    const { colour: c, wall, floor, box, stand, shine, look } = set;
    const back = wall(0, 0, far);
    const shell = room(set, {
      left: -366,
      right: 380,
      far,
      high: 276,
      floor: '#c4855c',
      wall: '#f0c294',
      ceiling: '#f8e2c4',
      tiles: true,
      board: 46,
    });
    const entrance = stack(
      door(back, -300, c('#a85f48')),
      stand(
        [-176, 0, far - 26],
        '<rect x="-30" y="-44" width="60" height="44" fill="#b8755c"/><path d="M-30 -22h60" stroke="#7a4538" stroke-width="2"/><path d="M-24 -24q2 -9 9 -8l4 4q6 1 6 4z M4 -24q2 -9 9 -8l4 4q6 1 6 4z" fill="#5a6aa8"/><path d="M-24 -2q2 -9 9 -8l4 4q6 1 6 4z" fill="#f2c14e"/><path d="M4 -2q2 -7 8 -7l8 5v2z" fill="#ff8a8a"/>',
      ),
      stand(
        [-176, 190, far - 3],
        '<path d="M-26 0h52v5h-52z" fill="#7a4538"/><path d="M-20 4q8 -5 14 1l4 52q-12 5 -20 0z" fill="#f2c14e"/><path d="M4 4q10 -5 16 2l3 44q-10 4 -18 0z" fill="#d8dcec"/>',
      ),
    );
    // The outlook is made for the same 150 by 118 as the pane around it, so change both together.
    // The rod comes last because the curtains hang from 244, within its 242 to 247, and it has to
    // cover their upper edge.
    const window = stack(
      pane(back, [-96, 112, 150, 118], outlook(150, 118, { time, seed: 15, rains }), c('#fff3e0'), 2),
      stand([-122, 244, far - 3], curtain(34, 142, '#f6dcae')),
      stand([46, 244, far - 3], curtain(34, 142, '#f6dcae')),
      back.rect(-130, 242, 220, 5, c('#8a5448')),
    );
    // The worktop overhangs the cupboard by 4 at the left, right and front, and its top is at 86 +
    // 5 = 91, where the red pot stands. Doors sit 0.2 and handles 0.4 before the cupboard's face
    // at far - 62.
    const kitchen = stack(
      box([112, 0, far - 62], [162, 86, 60], '#e08f6a'),
      box([108, 86, far - 66], [170, 5, 64], '#fff0dc'),
      [118, 172, 226]
        .map(
          u =>
            wall(u, 10, far - 62.2).rect(0, 0, 44, 66, c('#eca47e')) +
            wall(u + 36, 46, far - 62.4).rect(0, 0, 4, 16, c('#7a4538')),
        )
        .join(''),
      back.rect(108, 92, 170, 62, c('#fbe6c8')),
      Array.from({ length: 11 }, (_, i) => back.rect(108 + i * 16, 92, 1, 62, c('#e0b890'))).join(''),
      [112, 133].map(v => back.rect(108, v, 170, 1, c('#e0b890'))).join(''),
      [168, 208]
        .map(
          (y, i) =>
            box([112, y, far - 26], [160, 4, 24], '#a85f48') +
            stand([114, y + 4, far - 18], crockery(156, i + 3)),
        )
        .join(''),
      stand(
        [148, 91, far - 40],
        '<path d="M-14 -18h28l-3 18h-22z" fill="#e0523f"/><path d="M-16 -20h32v4h-32z" fill="#b83a34"/><path d="M-3 -24h6v4h-6z M14 -16l12 -4v4l-11 4z" fill="#5a2a30"/>',
      ),
      stand([322, 0, far - 30], fridge('#9fc9c4')),
      stand([92, 232, far - 3], clock(20, 31)),
    );

    // The chairs stand beyond the table, whose rear edge is at 250 + 110 = 360, so they are drawn
    // first and the table covers their lower parts.
    const table = stack(
      floor(-20, 0.3, 300).disc(0, 0, 150, c('#9a5a48'), 'opacity=".5"'),
      stand([-118, 0, 372], chair('#b0664a')),
      stand([0, 0, 384], chair('#b0664a')),
      stand([112, 0, 372], chair('#b0664a')),
      [-118, 106].map(x => box([x, 0, 262], [9, 70, 9], '#8f4f3c')).join(''),
      box([-140, 70, 250], [270, 6, 110], '#cf8355'),
    );
    // The dishes rest at 76, the upper side of the table: 70 for the legs and 6 for the board.
    // Raise one and the other has to follow.
    const dinner = stack(
      stand([-4, 76, 312], hotPot()),
      stand([-92, 76, 300], platter(['#e8605a', '#f7b0a0'])),
      stand([74, 76, 322], platter(['#7fc46a', '#c8e49a'])),
      stand([84, 76, 280], platter(['#f4d9a8', '#e0a860'])),
      stand([-58, 76, 272], bowl('#e9f0f6')),
      stand([36, 76, 270], bowl('#f6d0c0')),
      stand([-104, 76, 336], bowl('#bfe0d8')),
      shine([-4, 106, 311], steam(40, 92, 0.4)),
    );
    // Glows are laid over the picture, not placed in the room, so these room points are turned
    // into picture points first. There y grows downwards, and + 80 lowers the lamplight.
    const lamp = look([-4, 160, 312]);
    const pot = look([-4, 106, 312]);
    const night = time !== 'day';

    return {
      back: `${shell}${entrance}${window}${kitchen}${stand([-232, 0, 330], slippers('#8fb8e0'))}`,
      middle: isLaid ? table + dinner : table,
      front: stack(
        shine([-4, 276, 300], pendant(66, '#e0583f', '#ffd890', 1.15)),
        stand([-220, 0, 262], plant(130, '#d9785f', '#3f8a68', 6)),
        lamplight(lamp.x, lamp.y + 80, 800, night ? 1 : 0.5),
        isLaid ? blend('screen', glow(pot.x, pot.y, 300, '#ffb070', 0.3)) : '',
        motes(WIDE, HIGH, '#ffe6b0', 34, 5),
      ),
    };
  };

export const diningRoom = diningRoomWith(true);
/** Nobody has cooked yet. */
export const diningRoomBefore = diningRoomWith(false);
