/** Episode 1: it is late, and he looks down at the road. */
import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeUp } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];

const night = (): Drawing =>
  place('bedroomAfterFire', { width: WIDTH, height: HEIGHT, time: 'night', at: [800, 690], zoom: 1.6 });

/** Somebody over there is awake, too. */
const opposite = (): Drawing =>
  stack(
    night(),
    '<path d="M480 1150V640H664V1150z" fill="#2a2858"/><path d="M470 624H674V646H470z" fill="#1c1a44"/>',
    [662, 782, 902, 1022]
      .flatMap(y => [506, 590].map(x => `<path d="M${x} ${y}h48v76h-48z" fill="#1c1a44"/>`))
      .join(''),
    glow(530, 700, 170, '#ffe08a', 0.9),
    '<path d="M506 662h48v76h-48z" fill="#fff0b8"/><path d="M530 662v76" stroke="#2a2858" stroke-width="4"/>',
  );

/** The half that the flame has left. */
const half = (): Drawing =>
  surface(
    path(
      '-40,226! 60,236 170,226 280,238 388,228! 396,560 404,900 398,1172! 300,1160 190,1176 80,1162 -40,1174!',
    ),
    dyed('#a04448'),
    {
      depth: 22,
      folds: [
        [path('60,236 52,700 64,1160'), 24],
        [path('170,230 184,700 170,1170'), 26],
        [path('280,238 276,700 296,1160'), 24],
      ],
    },
  );

export const atTheWindow: Catalogue = {
  'pack/chapter3/bg_1/atTheWindow.png': picture(WIDTH, HEIGHT, () =>
    stack(
      night(),
      closeUp('varen', {
        wearing: 'modern',
        seen: 'back',
        at: [300, 470],
        head: 330,
        look: { yaw: -112, pitch: -16 },
        eyes: 'ahead',
        light: 'night',
      }),
    ),
  ),
  ...inFolder('pack/chapter3/bg_1', {
    opposite: whole(opposite),
    halfCurtain: piece([0, 200, 430, 990], () => stack(opposite(), half())),
  }),
};
