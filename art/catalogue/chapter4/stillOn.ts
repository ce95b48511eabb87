/** Episode 1: the lights are off, and one screen begins again. */
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { person } from '#art/kit/people/person';
import { at, flood, stack, words } from '#art/kit/shapes';
import { monitor } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];

/** His whiteboard, his screen, and the light that it throws on him. */
export const atHisScreen = (board: Drawing, match: Drawing): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#080a20', '#181a40'),
    at(
      40,
      200,
      `<path d="M0 0H360V230H0z" fill="#56608e" stroke="#2a3058" stroke-width="10"/>${words('找到她', 150, 96, 76, '#1a1e44')}${board}`,
      1,
      -2,
    ),
    glow(400, 640, 640, '#4f8fd0', 0.6),
    at(110, 470, monitor(530, 320, match)),
    '<path d="M0 880H750V930H0z" fill="#2c3266"/><path d="M0 880H750v8H0z" fill="#7fb0ff"/><path d="M0 930H750V1624H0z" fill="#0e1030"/>',
    '<ellipse cx="390" cy="1410" rx="330" ry="44" fill="#2c4a90" fill-opacity=".4"/>',
    person('teoric', {
      wearing: 'club',
      stance: 'atDeskBehind',
      at: [380, 1420],
      metre: 560,
      light: 'screen',
    }),
  );

export const stillOn: Catalogue = {
  'pack/chapter4/bg_1/stillOn.png': picture(WIDTH, HEIGHT, () =>
    atHisScreen(words('路过的', 206, 186, 62, '#1a1e44'), battlefield(530, 320, '', '')),
  ),
};
