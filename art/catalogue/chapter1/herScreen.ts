/** Episode 3 past her shoulder: what her screen shows, from the hero's page to the question whether she wants to leave. */
import { sparks } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { piece } from '#art/kit/moment';
import { closeUp, person } from '#art/kit/people/person';
import { shoulder } from '#art/kit/people/shots';
import { scenery } from '#art/kit/places/place';
import { HIGH } from '#art/kit/places/planes';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { monitor } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, view } from '#art/picture';

const room = scenery('bedroom', 'night', true);

const past = (page: Drawing): Drawing =>
  stack(
    room(750, HIGH, [820, 700], 1.5),
    dim(750, HIGH, 0.45, '#1a1038'),
    at(375, 560, glow(0, 0, 620, '#ffcf9a', 0.6)),
    at(65, 290, monitor(620, 520, page)),
    shoulder('lira', { at: [375, 1010], head: 400, soft: 2, light: 'lamp' }),
  );

/** While the power is out, her screen is the only light. */
const inTheDark = (page: Drawing): Drawing =>
  stack(
    scenery('bedroomInTheDark', 'night', true)(750, HIGH, [820, 700], 1.5),
    dim(750, HIGH, 0.5, '#0e1030'),
    at(375, 560, glow(0, 0, 560, '#a88ad8', 0.6)),
    at(65, 290, monitor(620, 520, page)),
    shoulder('lira', {
      at: [375, 1010],
      head: 400,
      soft: 2,
      light: { rim: '#a8b8ff', air: '#1c1c48', strength: 0.6 },
    }),
  );

/** He in the game that she plays. */
const heroPage = (wearing: 'game' | 'drenched'): Drawing =>
  stack(
    flood(620, 520, '#2a1c58', '#7a3a5c'),
    '<rect x="24" y="24" width="230" height="472" rx="14" fill="#ffb45a" fill-opacity=".35"/>',
    '<svg x="24" y="24" width="230" height="472" viewBox="0 0 230 472">',
    closeUp('varen', { wearing, mood: 'smile', at: [115, 180], head: 200, bottom: 480 }),
    '</svg>',
    words('Varen', 430, 92, 54, '#ffe2b0'),
    '<path d="M290 118h280" stroke="#ffb45a" stroke-width="4"/>',
    ['性格：温柔。', '从不打断别人说话。', '举止得体，善于', '与人保持距离。']
      .map((text, i) => words(text, 430, [190, 286, 376, 424][i], 32, '#fff3e0'))
      .join(''),
  );

const results = (): Drawing =>
  stack(
    flood(620, 520, '#fffaf2', '#f4e4dc'),
    '<rect x="40" y="36" width="540" height="74" rx="37" fill="#ffffff" stroke="#8a6ac8" stroke-width="6"/>',
    words('英雄掉出来了，怎么放回去', 300, 86, 34, '#4a3468'),
    ['重启试试', '重启没用', '你先问问他愿不愿意']
      .map(
        (text, i) =>
          `${words(text, 56 + text.length * 19, 190 + i * 112, 38, '#3a5ab8')}<path d="M56 ${216 + i * 112}h${430 - i * 60}" stroke="#c8b8c8" stroke-width="12" stroke-linecap="round"/>`,
      )
      .join(''),
  );

const match = (): Drawing => {
  const plays = { stance: 'running', at: [0, 0], metre: 100 } as const;
  return battlefield(
    620,
    520,
    person('varen', { ...plays, wearing: 'game', facing: 'right' }),
    person('hunter', { ...plays, facing: 'left' }),
  );
};

/** The whole screen is light. */
const blaze = (): Drawing =>
  stack(
    flood(620, 520, '#ffe8b0', '#ffb45a'),
    glow(310, 250, 330, '#ffffff', 1),
    at(310, 250, sparks(230, '#ffffff', 30)),
  );

const won = (): Drawing =>
  stack(
    flood(620, 520, '#3a2c74', '#a8507a'),
    glow(180, 260, 260, '#ffd9a0', 0.8),
    person('varen', { wearing: 'game', stance: 'standing', seen: 'front', at: [180, 500], height: 430 }),
    words('胜利', 440, 220, 92, '#ffe2a0'),
    words('6分钟', 440, 300, 42, '#fff3e0'),
  );

const leaving = (): Drawing =>
  stack(
    won(),
    dim(620, 520, 0.6, '#16102c'),
    '<rect x="110" y="130" width="400" height="250" rx="26" fill="#fff6e6" stroke="#3a2340" stroke-width="7"/>',
    words('要退出吗？', 310, 220, 50, '#4a3468'),
    '<rect x="146" y="280" width="140" height="66" rx="33" fill="#d8ccd8"/><rect x="334" y="280" width="140" height="66" rx="33" fill="#ff9a4a"/>',
    words('是', 216, 326, 36, '#4a3468'),
    words('否', 404, 326, 36, '#4a1c20'),
  );

/** Three lines of nothing, as an editor shows them. */
const busy = (): Drawing =>
  stack(
    flood(620, 520, '#fffaf2', '#f4e4dc'),
    '<path d="M0 0h620v64H0z" fill="#8a6ac8"/>',
    words('给客人的维修报告', 310, 46, 34, '#ffffff'),
    [140, 220, 300]
      .flatMap(y =>
        Array.from({ length: 17 }, (_, i) => `<circle cx="${60 + i * 30}" cy="${y}" r="6" fill="#b8a4d0"/>`),
      )
      .join(''),
    '<path d="M60 352v52" stroke="#4a3468" stroke-width="8"/>',
  );

const pages: Record<string, () => Drawing> = {
  results,
  stillWet: () => heroPage('drenched'),
  match,
  blaze,
  won,
  leaving,
  busy,
};

export const herScreen: Catalogue = {
  'pack/bg_1_3/reads.png': view(750, HIGH, () => inTheDark(heroPage('game'))),
  'pack/bg_1_3/lirabg.png': view(750, HIGH, () => past(heroPage('game'))),
  ...Object.fromEntries(
    Object.entries(pages).map(([name, page]) => [
      `pack/bg_1_3/${name}.png`,
      piece([50, 276, 650, 560], () => past(page())),
    ]),
  ),
};
