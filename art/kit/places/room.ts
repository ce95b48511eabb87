/** The shell of a room and what is fixed to it: floor, walls, ceiling, windows, doors. */
import { ramp } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { rain, sky } from '#art/kit/outdoors/sky';
import { stack } from '#art/kit/shapes';
import { type Colour, darker, lighter, mix, type Time } from '#art/kit/tone';
import { type Drawing, uid } from '#art/picture';
import type { Frame } from './planes';
import type { Camera, Stage, Surface } from './stage';

/**
 * `left`, `right`, `far` and `high` are positions in the set, not sizes: the room's width is
 * `right - left`, and its floor lies at y 0. Colours are given ungraded, because `room` puts them
 * through the set's own grade.
 */
interface Shell {
  /** Left and right wall, the back wall and the ceiling, in centimetres. */
  left: number;
  right: number;
  /**
   * Has to lie beyond z 100, where `room` lets the floor and the side walls begin.
   */
  far: number;
  high: number;
  floor: Colour;
  wall: Colour;
  ceiling: Colour;
  /** Width of a floorboard or a tile. */
  board?: number;
  /**
   * Adds joints across the room at the spacing of those that run in, which makes `board` the side
   * of a square tile.
   */
  tiles?: boolean;
  skirting?: Colour;
}

/** Eye and lens that suit most rooms; `x` is where the eye stands, `shift` where that is in the picture. */
export const standing = (frame: Frame, shift = 1353, x = 0, height = 148): Camera => ({
  frame,
  eye: [x, height, 0],
  centre: [shift, 740],
  lens: 1650,
});

/**
 * Nothing is sorted by depth: the order in the stack decides what covers what. The walls go over
 * the floor and the skirting over the walls, so whatever stands in the room has to be drawn after
 * this.
 */
export const room = (set: Stage, shell: Shell): Drawing => {
  const { left, right, far, high } = shell;
  const { colour: c, wall, side, floor } = set;
  const near = 100;
  const width = right - left;
  const depth = far - near;
  // A ramp comes as a definition and the fill that refers to it. Both definitions lead the stack
  // below; without them the floor and the back wall would have no colour to point at.
  const [ground, groundFill] = ramp([
    [0, c(darker(shell.floor, 0.12))],
    [0.35, c(lighter(shell.floor, 0.12))],
    [1, c(darker(shell.floor, 0.35))],
  ]);
  const [back, backFill] = ramp([
    [0, c(darker(shell.wall, 0.16))],
    [0.6, c(lighter(shell.wall, 0.14))],
    [1, c(shell.wall)],
  ]);
  const sideFill = c(darker(shell.wall, 0.17));
  const joint = c(darker(shell.floor, 0.4));
  const board = shell.board ?? 22;
  // The first joint lies at the left wall. A room 740 wide with boards of 44 gets 17 joints, the
  // last one 704 from the left, so a narrower board of 36 is left at the right wall.
  const lines = Array.from({ length: Math.ceil(width / board) }, (_, i) =>
    floor(left + i * board, 0, near).rect(0, 0, 1, depth, joint, 'opacity=".4"'),
  );
  const rows = shell.tiles
    ? Array.from({ length: Math.ceil(depth / board) }, (_, i) =>
        floor(left, 0, near + i * board).rect(0, 0, width, 1, joint, 'opacity=".4"'),
      )
    : [];
  const skirting = shell.skirting ? c(shell.skirting) : lighter(c(shell.wall), 0.4);
  return stack(
    ground,
    back,
    floor(left, high, near).rect(0, 0, width, depth, c(shell.ceiling)),
    floor(left, 0, near).rect(0, 0, width, depth, groundFill),
    lines.join(''),
    rows.join(''),
    wall(left, 0, far).rect(0, 0, width, high, backFill),
    side(left, 0, near).rect(0, 0, depth, high, sideFill),
    side(right, 0, near).rect(0, 0, depth, high, sideFill),
    wall(left, 0, far).rect(0, 0, width, 10, skirting),
    wall(left, high - 7, far).rect(0, 0, width, 7, skirting, 'opacity=".7"'),
    [left, right].map(x => side(x, 0, near).rect(0, 0, depth, 10, darker(skirting, 0.15))).join(''),
  );
};

interface Outlook {
  time: Time;
  seed?: number;
  rains: boolean;
}

/** What a window shows. */
export const outlook = (width: number, height: number, { time, seed = 4, rains }: Outlook): Drawing => {
  const far = { day: '#a9bfd8', dusk: '#a0628c', night: '#2c3270' }[time];
  const near = { day: '#8096b8', dusk: '#6d4378', night: '#1c2154' }[time];
  const share = time === 'day' ? 0.08 : 0.42;
  // An id of its own keeps two windows in one picture from being clipped to each other's size.
  const id = uid('outlook');
  // Both rows of houses end at the lower edge of the view. In a window 150 high the far row starts
  // at 52.5 and the near one at 93, and the near one is painted over it.
  return `<clipPath id="${id}"><rect width="${width}" height="${height}"/></clipPath><g clip-path="url(#${id})">${sky(width, height, time)}
    <g transform="translate(0 ${height * 0.35})">${houses(width, height * 0.65, far, '#ffe2a0', seed, share)}</g>
    <g transform="translate(0 ${height * 0.62})">${houses(width, height * 0.38, near, '#ffd183', seed + 1, share)}</g>
    ${rains ? rain(width, height, 80, seed, height * 0.17, height * 0.011) : ''}</g>`;
};

/** A window with its frame and sill; `panes` beside each other. */
export const pane = (
  on: Surface,
  [u, v, width, height]: readonly [number, number, number, number],
  view: Drawing,
  frame: Colour,
  panes = 2,
  strips = 1,
): Drawing => {
  // One bar fewer than panes, each 4 wide and centred on its division: two panes across 170 put it
  // from 83 to 87.
  const bars = Array.from({ length: panes - 1 }, (_, i) =>
    on.rect(u + ((i + 1) * width) / panes - 2, v, 4, height, frame),
  );
  // The frame is a full rectangle 6 larger on each side, so the view must be painted over it, then
  // the reflection, then the bars. `frame` is used as it comes, so the caller grades it first.
  return `${on.rect(u - 6, v - 6, width + 12, height + 12, frame)}${on.print(u, v, width, height, view, strips)}
    ${on.shape(
      [
        [u, v + height],
        [u + width * 0.3, v + height],
        [u + width * 0.12, v],
        [u, v],
      ],
      '#ffffff',
      'opacity=".13"',
    )}
    ${bars.join('')}${on.rect(u, v + height * 0.66, width, 3.4, frame)}${on.rect(u - 12, v - 11, width + 24, 7, lighter(frame, 0.35))}`;
};

/** A curtain that hangs in folds from 0, 0 downwards. */
export const curtain = (width: number, height: number, colour: Colour): Drawing => {
  // Folds are about 11 wide, but there are at least three: a width of 20 would round to two and
  // gets three of 6.7.
  const folds = Math.max(3, Math.round(width / 11));
  const step = width / folds;
  const [definition, fill] = ramp(
    [
      [0, darker(colour, 0.22)],
      [0.4, lighter(colour, 0.25)],
      [1, darker(colour, 0.12)],
    ],
    90,
  );
  return (
    definition +
    Array.from({ length: folds }, (_, i) => {
      const x = i * step;
      // The extra 0.4 overlaps the next fold and hides the seam. Odd folds hang 2 lower and each
      // hem sags by 1.5, so the cloth reaches up to 3.5 below `height`.
      return `<path d="M${x} 0h${step + 0.4}q2 ${height * 0.5} ${i % 2 ? 1.5 : -0.5} ${height + (i % 2 ? 2 : 0)}q${-step / 2} 3 ${-step - 1} 0q-1 ${-height * 0.5} 0 ${-height}z" fill="${fill}"/>`;
    }).join('')
  );
};

/** A door in a wall, with its frame and handle. */
export const door = (
  on: Surface,
  u: number,
  colour: Colour,
  handle: 'left' | 'right' = 'right',
  high = 206,
): Drawing => {
  const width = 92;
  // Left edge of the handle's plate. The lever starts further in on either side, so it points to
  // the middle of the door.
  const side = handle === 'right' ? u + width - 14 : u + 8;
  // Heights count from the foot of `on`, which therefore has to start at the floor. The panels are
  // fixed and end at 192, so `high` must stay above that.
  return `${on.rect(u - 8, 0, width + 16, high + 8, lighter(colour, 0.4))}${on.rect(u, 0, width, high, colour)}
    ${[16, 112].map(v => on.rect(u + 13, v, width - 26, 80, darker(colour, 0.12)) + on.rect(u + 16, v + 3, width - 32, 74, mix(colour, '#ffffff', 0.08))).join('')}
    ${on.rect(side, 98, 6, 16, '#e9c58a')}${on.rect(side - (handle === 'right' ? 8 : -2), 106, 12, 3.4, '#ffe0a6')}`;
};
