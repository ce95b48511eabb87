/** What flies and shines round the night flight: skies, houses, arrows, sparks. */
import { lightning, sparks } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { cloud, driftingCloud, moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { cityRow } from '#art/kit/places/gameCity';
import { place } from '#art/kit/places/place';
import { at, flood, stack } from '#art/kit/shapes';
import { arrow } from '#art/kit/things/fantasy';
import { type Catalogue, type Picture, picture, view } from '#art/picture';

const skies: Catalogue = {
  'pack/big_1_2/bg_1.png': picture(750, 1624, () =>
    stack(nightSky(750, 1624, '#b86a98'), stars(750, 1100, 70, 15, 2.8), glow(180, 300, 620, '#9fb0ff', 0.3)),
  ),
  'pack/big_1_2/bg_2.png': picture(750, 1624, () =>
    stack(
      nightSky(750, 1624, '#d98a8a'),
      stars(750, 1200, 60, 16, 2.8),
      glow(650, 190, 700, '#ffe0a8', 0.5),
      `<g transform="translate(0 1180)">${cityRow(750, 444, '#4a3a80', 170, 12, 0.7)}</g>`,
    ),
  ),
  'pack/big_1_2/bg_3.png': view(
    750,
    1624,
    () => `${place('gameCity', { width: 750, height: 1624, time: 'night', at: [1353, 812], zoom: 1.3 })}`,
  ),
  'pack/big_1_2/bg_4.png': picture(
    750,
    1624,
    () =>
      `${flood(750, 1624, '#0a0c28', '#4a4488')}${[
        [0, 300, 500],
        [260, 210, 560],
        [60, 470, 760],
      ]
        .map(([x, y, w], i) => at(x as number, y as number, cloud(w as number, '#4a4a80', '#22224c', i + 2)))
        .join('')}`,
  ),
  'pack/big_1_2/moon.png': picture(250, 250, () => at(125, 125, moon(120))),
  'pack/big_1_2/star_1.png': picture(500, 420, () => stars(500, 420, 12, 44, 4)),
  'pack/big_1_2/clould_1.png': picture(
    800,
    220,
    () =>
      at(300, 0, driftingCloud(500, 180, '#7466b8', '#4c4290', 8)) +
      at(0, 20, driftingCloud(620, 200, '#9484d4', '#5a4ea2', 3)),
  ),
  'pack/big_1_2/clould_2.png': picture(
    1580,
    260,
    () =>
      at(420, 0, driftingCloud(760, 200, '#6c5eb0', '#443a84', 6)) +
      at(0, 40, driftingCloud(720, 220, '#8a7acc', '#54489c', 5)) +
      at(900, 50, driftingCloud(680, 210, '#8474c6', '#54489c', 9)),
  ),
  'pack/big_1_2/house1_1.png': picture(750, 1110, () => cityRow(750, 1110, '#7a66b8', 150, 51, 0.2)),
  'pack/big_1_2/house1_2.png': picture(750, 1370, () => cityRow(750, 1370, '#66529c', 210, 52, 0.46)),
  'pack/big_1_2/house1_3.png': picture(750, 1340, () => cityRow(750, 1340, '#523f84', 280, 53, 0.62)),
  'pack/big_1_2/house1_4.png': picture(750, 1260, () => cityRow(750, 1260, '#3f2f6a', 400, 54, 0.8)),
  'pack/big_1_2/house2.png': picture(750, 740, () => cityRow(750, 740, '#3a3068', 260, 55, 0.74)),
  'pack/big_1_2/light_1.png': picture(750, 1500, () => at(400, 10, lightning(1450))),
  'pack/big_1_2/lighticon.png': picture(
    240,
    240,
    () =>
      `${glow(120, 120, 120, '#ff4a4a', 0.95)}<path d="M66 170v-44a54 54 0 0 1 108 0v44z" fill="#ff5a4a" stroke="#3a2340" stroke-width="7"/><path d="M48 168h144v28H48z" fill="#4a4468" stroke="#3a2340" stroke-width="7"/><path d="M92 150v-20q4 -26 28 -30" fill="none" stroke="#ffe0d8" stroke-width="9" stroke-linecap="round"/>`,
  ),
};

const flying = (width: number, height: number, x: number, y: number, turn: number, length = 300): Picture =>
  picture(width, height, () => at(x, y, arrow(length), 1, turn));

const things: Catalogue = {
  'pack/big_1_2/arrow_1.png': flying(340, 270, 320, 30, -36),
  'pack/big_1_2/arrow_2.png': flying(300, 120, 20, 70, 172, 210),
  'pack/big_1_2/arrow_3.png': flying(360, 320, 24, 290, 140),
  'pack/big_1_2/arrow_4.png': flying(470, 150, 450, 100, 10, 360),
  'pack/big_1_2/arrow_5.png': flying(470, 150, 20, 60, 188, 360),
  'pack/big_1_2/arrow_6.png': flying(360, 320, 24, 30, 222),
  'pack/big_1_2/spark_1.png': picture(320, 320, () => at(160, 160, sparks(158, '#ffd27a', 26))),
  'pack/big_1_2/Dot_1.png': picture(
    750,
    430,
    () =>
      `${flood(750, 430, '#ff9a5a', '#ffd27a')}<g fill="#e8603f" fill-opacity=".35">${Array.from({ length: 140 }, (_, i) => `<circle cx="${(i % 20) * 40 + (Math.floor(i / 20) % 2) * 20}" cy="${Math.floor(i / 20) * 64 + 20}" r="${5 + Math.floor(i / 20) * 2.4}"/>`).join('')}</g><path d="M0 0h750v9H0z M0 421h750v9H0z" fill="#2a1836"/>`,
  ),
};

export const flightSky: Catalogue = { ...skies, ...things };
