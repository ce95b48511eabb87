/** Lira's phone: a search page, and what it finds about tea, stars and people who fall out of games. */
import { plate } from '#art/kit/interface/buttons';
import { glow } from '#art/kit/light';
import { closeUp, person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { bubbleTea } from '#art/kit/things/props';
import { type Catalogue, type Drawing, type Picture, picture, through, view } from '#art/picture';

const ink = pen(5);
const [dark, grey, red] = ['#3a2340', '#8a7a90', '#e0503c'];

const text = (line: string, x: number, y: number, size = 30, fill = dark): Drawing =>
  words(line, x, y, size, fill, 'style="text-anchor:start"');

/** Lines under each other. */
const lines = (x: number, y: number, size: number, fill: string, ...all: string[]): Drawing =>
  all.map((line, i) => text(line, x, y + i * size * 1.45, size, fill)).join('');

const card = (y: number, height: number, ...inside: Drawing[]): Drawing =>
  at(
    0,
    y,
    `<rect x="6" y="6" width="523" height="${height - 12}" rx="24" fill="#ffffff" stroke="#ecdfe6" stroke-width="4"/>${inside.join('')}`,
  );

const window = (width: number, height: number, inside: Drawing, radius = 18): Drawing =>
  through(
    width,
    height,
    inside,
    fill => `<rect width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`,
  );

const lens = (x: number, y: number, colour = grey): Drawing =>
  `<g fill="none" stroke="${colour}" stroke-width="6" stroke-linecap="round"><circle cx="${x}" cy="${y}" r="13"/><path d="M${x + 10} ${y + 10}l12 12"/></g>`;

const searches = ['最新的网红奶茶', '星座运势', '从游戏世界穿越到现实世界'];

/** What she has looked for before; the rows take taps. */
const history = (x: number, heights: readonly number[]): Drawing =>
  searches
    .map((line, i) =>
      stack(
        `<circle cx="${x + 20}" cy="${heights[i]}" r="15" fill="none" stroke="${grey}" stroke-width="5"/><path d="M${x + 20} ${heights[i] - 8}v9l7 5" fill="none" stroke="${grey}" stroke-width="5" stroke-linecap="round"/>`,
        text(line, x + 54, heights[i] + 11, 31),
        `<path d="M${x} ${heights[i] + 38}h480" stroke="#f0e6ec" stroke-width="3"/>`,
      ),
    )
    .join('');

const start = (isOpen: boolean): Drawing =>
  stack(
    words('找找看', 267, 84, 72, red),
    `<rect x="8" y="112" width="518" height="74" rx="37" fill="#ffffff" stroke="${isOpen ? red : '#d8c8d2'}" stroke-width="6"/>`,
    lens(50, 146),
    text(isOpen ? '|' : '今天想知道什么？', 88, 160, 32, isOpen ? red : grey),
    isOpen ? history(20, [245, 325, 410]) : '',
  );

const title = (name: string, search: string): Picture =>
  picture(589, 150, () =>
    stack(
      `<rect x="16" y="4" width="516" height="76" rx="38" fill="#ffffff" stroke="#d8c8d2" stroke-width="5"/>`,
      lens(56, 40),
      text(search, 92, 53, search.length > 10 ? 28 : 32),
      words(name, 294, 136, 42, red),
    ),
  );

const page = (height: number, draw: () => Drawing): Picture => picture(535, height, draw);

const stars = (x: number, y: number, count: number): Drawing =>
  Array.from(
    { length: 5 },
    (_, i) =>
      `<path transform="translate(${x + i * 34} ${y})" d="M0 -14l4 9l10 1l-7 7l2 10l-9 -5l-9 5l2 -10l-7 -7l10 -1z" fill="${i < count ? '#ffb52e' : '#e4dae0'}"/>`,
  ).join('');

const ranked = (y: number, number: string, name: string, more: string, count: number): Drawing =>
  card(
    y,
    200,
    words(number, 62, 122, 68, red),
    text(name, 122, 76, 40),
    stars(138, 108, count),
    text(more, 122, 166, 27, grey),
  );

const tea: Catalogue = {
  naichabg: title('全城奶茶榜', searches[0]),
  naicha1: page(832, () =>
    card(
      0,
      832,
      at(26, 26, window(483, 380, flood(483, 380, '#ffe2b0', '#ff9a8a') + bubbleTea(240, 26, 1.15, 4), 22)),
      words('第一名', 110, 96, 50, '#ffffff', `stroke="${red}" stroke-width="10" paint-order="stroke"`),
      text('随便甜', 30, 480, 62),
      stars(290, 460, 5),
      lines(30, 548, 32, dark, '甜度：随缘', '招牌：珍珠奶茶', '老板娘：容易手滑'),
      lines(30, 708, 28, grey, '“喝到了十分！当天就加了薪。”', '“喝到了零分。也挺好，像水。”'),
    ),
  ),
  naicha2: page(850, () =>
    stack(
      ranked(0, '2', '三分糖研究所', '三分糖，七分研究', 4),
      ranked(212, '3', '一杯就走', '店里没有椅子', 3),
      ranked(424, '4', '满杯不找零', '杯子很满，找零很慢', 3),
      ranked(636, '5', '等一下茶', '请再等一下', 2),
    ),
  ),
  naicha3: page(840, () =>
    card(
      0,
      840,
      text('最新评论', 30, 70, 42, red),
      lines(30, 140, 29, dark, '昨天有两位帅哥在这儿喝奶茶。', '谁也不笑。我买了三杯看完的。'),
      stars(44, 244, 5),
      '<path d="M30 280h475" stroke="#f0e6ec" stroke-width="4"/>',
      lines(30, 340, 29, dark, '那个红头发的，袖子冒烟。', '求同款。'),
      stars(44, 444, 5),
      '<path d="M30 480h475" stroke="#f0e6ec" stroke-width="4"/>',
      lines(30, 540, 29, dark, '那个绑头发的是不是医生？', '他叫我少喝冰的。', '我妈都没这么说过。'),
      stars(44, 690, 4),
      text('还有 214 条', 30, 780, 28, grey),
    ),
  ),
};

const night = (width: number, height: number): Drawing =>
  stack(
    flood(width, height, '#2a1e5c', '#8a5ab0'),
    Array.from(
      { length: 34 },
      (_, i) =>
        `<circle cx="${(i * 83) % width}" cy="${(i * 47) % height}" r="${1.5 + (i % 3)}" fill="#fff2c8"/>`,
    ).join(''),
  );

const horoscope: Catalogue = {
  starbg: title('今日运势', searches[1]),
  star1: page(832, () =>
    card(
      0,
      832,
      at(
        26,
        26,
        window(
          483,
          400,
          stack(
            night(483, 400),
            glow(240, 200, 190, '#ffd88a', 0.7),
            '<path d="M180 90a120 120 0 1 0 110 210a100 100 0 1 1 -110 -210z" fill="#ffe9a8"/>',
            words('宜 牵手', 330, 214, 62, '#ffffff'),
          ),
          22,
        ),
      ),
      text('今天：不宜出门', 30, 506, 54),
      lines(30, 574, 32, dark, '非要出门，请牵好身边的人。', '风大的话，牵紧一点。'),
      text('幸运颜色：会褪的那种红', 30, 718, 31, grey),
      text('幸运数字：41', 30, 772, 31, grey),
    ),
  ),
  star2: page(850, () =>
    card(
      0,
      850,
      text('感情', 30, 76, 48, red),
      lines(30, 136, 31, dark, '有人问了你一个问题。', '你答得太快，他记得太牢。'),
      text('事业', 30, 290, 48, red),
      lines(30, 350, 31, dark, '键盘会等你。', '还差一天，多一分钟也不行。'),
      text('健康', 30, 504, 48, red),
      lines(30, 564, 31, dark, '你的医生今天也没有睡。', '你可以替他说一次“多睡觉”。'),
      text('小人', 30, 718, 48, red),
      text('今天没有小人，只有楼梯。', 30, 778, 31),
    ),
  ),
  star3: page(840, () =>
    card(
      0,
      840,
      text('今日会遇见', 30, 76, 48, red),
      at(
        130,
        110,
        window(
          275,
          275,
          stack(
            flood(275, 275, '#a8d8f0', '#5f86b8'),
            closeUp('teoric', { wearing: 'unknown', at: [138, 150], head: 210, look: { yaw: 10 } }),
          ),
          138,
        ),
      ),
      words('？', 410, 180, 90, red),
      lines(30, 470, 32, dark, '一个不说话的人。', '他会先认出你的手。'),
      text('准不准，看缘分。', 30, 620, 32, grey),
      text('不准也不退款。本来就没收钱。', 30, 674, 29, grey),
      text('赞 3.2万', 30, 780, 28, grey),
    ),
  ),
};

const post = (y: number, height: number, who: string, floor: string, ...said: string[]): Drawing =>
  card(
    y,
    height,
    `<circle cx="58" cy="58" r="28" fill="#d8c8e8" ${ink}/><path d="M36 76q22 -28 44 0" fill="none" stroke="${dark}" stroke-width="5"/>`,
    text(who, 104, 68, 30, grey),
    text(floor, 440, 68, 26, grey),
    lines(30, 134, 33, dark, ...said),
  );

const forum: Catalogue = {
  gamebg: title('《夜归》玩家论坛', searches[2]),
  game1: page(832, () =>
    stack(
      // The advert at its head leads out of the game.
      window(
        523,
        235,
        stack(
          flood(523, 235, '#3a1a4c', '#e0603c'),
          person('varen', { wearing: 'game', stance: 'striding', at: [400, 420], height: 400 }),
          words('今晚不掉线', 176, 100, 54, '#ffe0a0'),
          words('点这里看看', 168, 168, 34, '#ffffff'),
        ),
      ),
      at(0, 250, ''),
      post(250, 290, '求助的人', '楼主', '英雄从屏幕里出来了，', '怎么放回去？', '急。他在吃我的毛肚。'),
      post(552, 270, '热心玩家', '2楼', '重启试试。', '重启没用的话，', '再重启一次。'),
    ),
  ),
  game2: page(850, () =>
    stack(
      post(0, 262, '路过', '17楼', '别笑。我家也来过一个。', '从第三天起，他开始变透明。'),
      post(274, 200, '求助的人', '楼主', '……那怎么送他回去？'),
      card(
        486,
        352,
        text('路过', 104, 68, 30, grey),
        `<circle cx="58" cy="58" r="28" fill="#b8d8c8" ${ink}/>`,
        text('41楼', 440, 68, 26, grey),
        text('关机。', 30, 172, 66, red),
        text('别等。', 30, 262, 66, red),
        text('有 0 个人觉得有用', 30, 320, 26, grey),
      ),
    ),
  ),
  game3: page(840, () =>
    stack(
      post(0, 214, '求助的人', '楼主', '那你关了吗？'),
      post(226, 214, '路过', '43楼', '没有。'),
      post(452, 262, '路过', '44楼', '电脑开了两年了。', '电费挺贵的。'),
      text('楼主已离开。', 170, 780, 30, grey),
    ),
  ),
};

const parts: Catalogue = {
  appbg: view(750, 1624, () =>
    stack(
      place('bedroomAfterFire', { width: 750, height: 1624, time: 'day', at: [1900, 812], zoom: 1.4 }),
      dim(750, 1624, 0.5),
      `<rect x="46" y="176" width="658" height="1306" rx="74" fill="#2a2036"/><rect x="46" y="176" width="658" height="1306" rx="74" fill="none" stroke="#6a5a80" stroke-width="7"/>`,
      at(66, 196, window(618, 1266, flood(618, 1266, '#fff6f0', '#ffe4e0'), 56)),
      '<rect x="300" y="212" width="150" height="30" rx="15" fill="#2a2036"/>',
      text('09:52', 110, 240, 30),
      '<rect x="586" y="218" width="46" height="22" rx="6" fill="none" stroke="#3a2340" stroke-width="4"/><rect x="590" y="222" width="14" height="14" fill="#e0503c"/>',
    ),
  ),
  app1: picture(534, 200, () => start(false)),
  app2: picture(534, 500, () => start(true)),
  soubg: picture(500, 240, () => history(4, [21, 101, 186])),
  soukuang: picture(
    442,
    75,
    () =>
      `<rect x="4" y="4" width="434" height="67" rx="33" fill="#ffffff" stroke="${red}" stroke-width="6"/>`,
  ),
  endbg: picture(180, 60, () => words('到底啦', 90, 42, 32, grey)),
  btnclose: plate({ width: 583, height: 69, word: '关上手机' }),
};

export const phone: Catalogue = Object.fromEntries(
  Object.entries({ ...parts, ...tea, ...horoscope, ...forum }).map(([name, one]) => [
    `pack/chapter2/bg_3/${name}.png`,
    one,
  ]),
);
