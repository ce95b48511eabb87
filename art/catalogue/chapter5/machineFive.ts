/** Episode 2: a recording that somebody has taken with a telephone, and how often it has been watched. */
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, dim, stack, words } from '#art/kit/shapes';
import { monitor } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';

const [WIDTH, HEIGHT] = [690, 520];

/** Of bad quality, and from behind. */
const film = (): Drawing =>
  stack(
    distant(
      stack(
        place('cafe', { width: WIDTH, height: HEIGHT, time: 'night', at: [900, 800], zoom: 1.1 }),
        dim(WIDTH, HEIGHT, 0.3, '#101440'),
        person('lira', { stance: 'atDeskBehind', at: [345, 790], metre: 560, light: 'screen' }),
      ),
      4,
    ),
    Array.from(
      { length: 26 },
      (_, i) => `<path d="M0 ${i * 20}H${WIDTH}" stroke="#0c1030" stroke-width="4" stroke-opacity=".2"/>`,
    ).join(''),
    words('Tessel  5', 130, 490, 34, '#ffffff'),
  );

const recording = (times = ''): Drawing =>
  stack(
    behind('trainingRoom', 7, { time: 'day', at: [1270, 812] }),
    '<path d="M-20 850H770V1640H-20z" fill="#3e4478"/><path d="M-20 850H770V864H-20z" fill="#7fd6ff"/>',
    at(
      30,
      180,
      monitor(
        WIDTH,
        HEIGHT + 60,
        stack(
          film(),
          `<path d="M0 ${HEIGHT}H${WIDTH}V${HEIGHT + 60}H0z" fill="#14163a"/><path d="M24 ${HEIGHT + 14}L52 ${HEIGHT + 30}L24 ${HEIGHT + 46}z" fill="#ffffff"/><path d="M80 ${HEIGHT + 30}H500" stroke="#56608e" stroke-width="9"/><path d="M80 ${HEIGHT + 30}H330" stroke="#7fd6ff" stroke-width="9"/><circle cx="330" cy="${HEIGHT + 30}" r="13" fill="#ffffff"/>`,
          words(times, 596, HEIGHT + 42, 34, '#ffd27a'),
        ),
      ),
    ),
  );

export const machineFive = inFolder('pack/chapter5/bg_2/recording', {
  five: whole(() => recording()),
  watched: piece([540, 690, 190, 80], () => recording('播放 41')),
});
