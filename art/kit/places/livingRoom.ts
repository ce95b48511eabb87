/** Lira's living room: the sofa somebody sleeps on, a wall of photographs, the balcony behind it. */
import { blend, glow, lamplight, motes } from '#art/kit/light';
import { stack } from '#art/kit/shapes';
import { books, clock, cup, plant } from '#art/kit/things/decoration';
import { sofa } from '#art/kit/things/home';
import { grade } from '#art/kit/tone';
import { HIGH, type Place, WIDE } from './planes';
import { curtain, outlook, pane, room, standing } from './room';
import { stage } from './stage';

/**
 * The back wall's depth. Things hung on it use far - 3 to stay just in front, and the cabinet
 * starts at far - 46 with a depth of 44, which leaves 2 behind it.
 */
const far = 450;

export const livingRoom: Place = (time, frame, rains) => {
  const set = stage(standing(frame, 1300), grade(time, 'inside'));
  const { colour: c, wall, floor, box, stand, shine, look } = set;
  const back = wall(0, 0, far);
  const shell = room(set, {
    left: -358,
    right: 388,
    far,
    high: 280,
    floor: '#c98f68',
    wall: '#a9cbbd',
    ceiling: '#eef0e0',
  });
  // Curtains come after the pane and overlap its edges by about 20 on both sides. The rail comes
  // last, from 254 to 259, and covers their tops at 256.
  const balcony = stack(
    pane(back, [-330, 14, 214, 226], outlook(214, 226, { time, seed: 21, rains }), c('#fffaf0'), 3),
    stand([-356, 256, far - 3], curtain(46, 250, '#fbe8cf')),
    stand([-138, 256, far - 3], curtain(50, 250, '#fbe8cf')),
    back.rect(-358, 254, 280, 5, c('#8a5448')),
  );
  // Each row is left, bottom, width, height and tint, measured upwards on the wall. Three nested
  // rectangles make a frame: a 42 by 32 photograph gets a 48 by 38 border, a pale mount, and a 34
  // by 24 picture on whose lower edge the figure stands.
  const frames = [
    [-40, 176, 42, 32, '#ffb0a0'],
    [12, 192, 30, 40, '#8fc0d8'],
    [52, 174, 46, 34, '#ffd98a'],
    [14, 150, 30, 32, '#c9b0e8'],
  ].map(([u, v, w, h, tint]) => {
    const [x, y, width, height] = [u, v, w, h] as [number, number, number, number];
    return `${back.rect(x - 3, y - 3, width + 6, height + 6, c('#8a5a48'))}${back.rect(x, y, width, height, c('#fffaf0'))}${back.rect(x + 4, y + 4, width - 8, height - 8, c(tint as string))}
      ${stand([x + width / 2, y + 4, far - 3], `<path d="M-9 0q0 -10 5 -11q-3 -7 2 -8q5 1 2 8q5 1 5 11z" fill="#5a4a68" opacity=".7"/>`)}`;
  });
  // The drawer fronts sit 0.2 nearer than the cabinet's face and are painted after it, or they
  // would vanish behind it.
  const cabinet = stack(
    box([170, 0, far - 46], [190, 54, 44], '#b8754f'),
    [176, 238, 300].map(u => wall(u, 6, far - 46.2).rect(0, 0, 56, 42, c('#cf8f66'))).join(''),
    back.rect(182, 78, 166, 98, c('#2a2640')),
    back.rect(186, 82, 158, 90, c('#4a5584')),
    back.shape(
      [
        [186, 172],
        [250, 172],
        [210, 82],
        [186, 82],
      ],
      '#ffffff',
      'opacity=".12"',
    ),
    box([176, 206, far - 24], [180, 4, 22], '#b8754f'),
    stand([180, 210, far - 16], books(120, 12, 26)),
    stand([330, 210, far - 14], plant(34, '#f0907a', '#5fa872')),
    stand([140, 226, far - 3], clock(9, 46)),
  );
  const rug = `${floor(10, 0.3, 300).disc(0, 0, 150, c('#f3dcc0'))}${floor(10, 0.4, 300).disc(0, 0, 128, c('#e08a70'), 'opacity=".55"')}`;
  // The top starts at 34 and is 5 thick, so whatever lies on the table stands at 39.
  const table = stack(
    box([-50, 34, 262], [120, 5, 54], '#d99a6a'),
    [-44, 58].map(x => box([x, 0, 266], [6, 34, 6], '#8f5a40')).join(''),
    stand([-20, 39, 290], cup('#fff3e0', true)),
    stand(
      [30, 39, 286],
      '<path d="M-18 -3h36v3h-36z" fill="#ff9a8a"/><path d="M-16 -6h34v3h-34z" fill="#7fa8d0"/>',
    ),
  );
  // The picture point from which the evening light spreads. It is set apart from the lamp drawn
  // below, so move both together.
  const lamp = look([158, 150, 400]);
  const floorLamp = `${stand([146, 0, 404], '<path d="M-14 -3h28v3h-28z M-1.4 -150h2.8v150h-2.8z" fill="#6a4a50"/>')}${shine([146, 150, 404], `${glow(0, -8, 80, '#ffd890', 0.55)}<path d="M-14 -28h28l8 34h-44z" fill="#ffe0a8"/>`)}`;
  const night = time !== 'day';
  // Three strips of light, 66 wide and 74 apart, slant from the window to the right and widen to
  // 90. Screen can only brighten what is already painted, so the beam has to follow the rug and
  // cabinet.
  const beam = blend(
    'screen',
    [0, 74, 148]
      .map(u =>
        floor(-326 + u, 0.6, 190).shape(
          [
            [0, 240],
            [66, 240],
            [190, -20],
            [100, -20],
          ],
          '#fff0c8',
          `opacity="${night ? 0.08 : 0.3}"`,
        ),
      )
      .join(''),
  );

  // The sofa, the lamp and then the nearer table: this order lets the table cover the sofa.
  return {
    back: `${shell}${balcony}${frames.join('')}${cabinet}${rug}${beam}`,
    middle: `${stand([24, 0, 392], sofa('#e88a6a', '#7fb8b0'))}${floorLamp}${table}`,
    front: stack(
      stand([-200, 0, 290], plant(150, '#e9d8c0', '#3f8a68', 9)),
      night ? lamplight(lamp.x, lamp.y, 740) : blend('soft-light', glow(560, 640, 1100, '#fff0c0', 0.8)),
      motes(WIDE, HIGH, '#fff0c8', 34, 8),
    ),
  };
};
