/** Episode 1 outside its strips: street, cafe door, screens, hospital, bedroom. */
import { flame, focusLines, lightning } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { plate } from '#art/kit/interface/buttons';
import { glow } from '#art/kit/light';
import { battlefield, type Standing } from '#art/kit/match';
import { panorama } from '#art/kit/panorama';
import { closeUp, person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, dim, fade, flood, stack, words } from '#art/kit/shapes';
import { neon } from '#art/kit/things/decoration';
import { umbrella } from '#art/kit/things/umbrella';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { cafe } from './cafe';
import { atTheKeys } from './keys';

const backgrounds: Catalogue = {
  ...panorama('pack/bg_0/screen0', 'chengdu', 'day', { rains: true }),
  // The first person whom the reader meets.
  ...panorama('pack/big/screen11', 'cafeStreet', 'day', {
    people: () =>
      closeUp('lira', {
        look: { yaw: 32, pitch: 4, tilt: -5 },
        at: [372, 965],
        head: 335,
        reach: [undefined, { to: [613, 1283], hold: 'clasp', angle: 215 }],
        held: at(613, 1283, umbrella(780, 540, '#e8605a'), 1, -5),
        light: { rim: '#ffdca0', air: '#9fc8ff', strength: 0.16 },
      }),
  }),
  ...panorama('pack/big/screen6', 'cafe', 'day', { rains: true }),
  ...panorama('pack/big/screen12', 'hospitalFront', 'day'),
  ...panorama('pack/big/screen8', 'corridor', 'day', { rains: true }),
  ...panorama('pack/big/screen4', 'bedroom', 'night', { rains: true }),
  ...panorama('pack/big/dark', 'bedroomInTheDark', 'night', { rains: true }),
};

/** One leaf of the cafe's glass door; the light inside shines through. */
const leaf = (width: number, height: number, left: boolean): Drawing => {
  const handle = left ? width - 46 : 22;
  return `<rect width="${width}" height="${height}" fill="#ffc887" fill-opacity=".5"/><path d="M0 0h${width}v${height}H0z M20 20v${height - 40}h${width - 40}V20z" fill="#3d2b5c" fill-rule="evenodd"/>
    <path d="M40 20h90L${left ? 20 : 60} ${height - 20}H20V200z" fill="#ffffff" fill-opacity=".22"/><path d="M${width - 110} 20h40L120 ${height - 20}H70z" fill="#ffffff" fill-opacity=".14"/>
    <rect x="${handle}" y="${height * 0.42}" width="24" height="190" rx="12" fill="#ffe0a6" stroke="#3d2b5c" stroke-width="5"/>
    ${left ? `<g transform="translate(${width / 2 - 10} 300)"><path d="M-96 -60q96 -28 192 0v120q-96 28 -192 0z" fill="#fff6e4" stroke="#3d2b5c" stroke-width="6"/>${words('营业中', 0, 22, 60, '#e8483f')}</g>` : `<g transform="translate(${width / 2 + 10} 560)"><circle r="76" fill="#ffd24a" stroke="#3d2b5c" stroke-width="6"/>${words('小心', 0, -8, 40, '#3d2b5c')}${words('有狗', 0, 36, 40, '#3d2b5c')}</g>`}`;
};

const entrance: Catalogue = {
  'pack/big/webdoor1.png': picture(750, 1624, () => {
    const bricks = Array.from(
      { length: 40 },
      (_, i) =>
        `<rect x="${(i % 8) * 108 - (Math.floor(i / 8) % 2) * 54}" y="${Math.floor(i / 8) * 44}" width="100" height="36" fill="${i % 3 ? '#6a4a86' : '#7a5894'}"/>`,
    ).join('');
    return `<path d="M0 0h750v1624H0z M26 491v845h695V491z" fill="#4f3672" fill-rule="evenodd"/><g>${bricks}</g><path d="M0 470h26v866H0z M721 470h29v866h-29z" fill="#3d2b5c"/>
      <rect y="170" width="750" height="158" fill="#1c1434"/><rect y="182" width="750" height="134" fill="#0e0a20"/><path d="M0 328h750l-24 90q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0q-24 26 -47 0z" fill="#e8604f"/>
      <rect y="420" width="750" height="71" fill="#3d2b5c"/><rect y="1336" width="750" height="288" fill="#7a6a94"/><path d="M90 1370h570l60 150H30z" fill="#3f3360"/>${words('欢迎回来', 375, 1466, 74, '#ffcf8a')}
      <path d="M0 1336h750v14H0z" fill="#ffd9a0"/>`;
  }),
  'pack/big/webdoor2.png': picture(350, 866, () => leaf(350, 866, false)),
  'pack/big/webdoor3.png': picture(350, 848, () => leaf(350, 848, true)),
  'pack/big/webtxt.png': picture(920, 118, () => at(460, 82, neon('Tessel网咖 · 今日不掉线', 68, '#ffb04f'))),
};

/** The screen fills the view; the room is only its light. */
const atTheScreen = (done: boolean): Drawing => {
  const hero = person('varen', {
    wearing: 'game',
    stance: 'pointing',
    facing: 'right',
    at: [0, 0],
    height: 250,
  });
  const rival = done
    ? '<ellipse cx="0" cy="0" rx="50" ry="14" fill="#ffffff" fill-opacity=".4"/>'
    : person('hunter', { at: [0, 0], height: 200 });
  const standing: Standing = done ? { score: [9, 0], time: '09:00' } : { score: [4, 0], time: '04:12' };
  return stack(
    flood(750, 1624, '#3a2448', '#2c2044'),
    [150, 610]
      .map(
        x =>
          glow(x, 60, 330, '#ffb070', 0.5) +
          at(
            x,
            0,
            '<path d="M-4 0h8v70h-8z" fill="#1c1434"/><path d="M-34 66h68l40 62h-148z" fill="#a85a44"/><path d="M-74 128h148v12h-148z" fill="#ffe2b0"/>',
          ),
      )
      .join(''),
    glow(375, 640, 800, '#7fb8ff', 0.4),
    `<rect x="-30" y="236" width="810" height="700" rx="20" fill="#1a1730"/><path d="M-30 936h810v26H-30z" fill="#2f2a50"/><path d="M300 962h150l30 250H270z" fill="#1f1b38"/>
    <svg x="0" y="262" width="750" height="650" viewBox="0 0 750 650">${battlefield(750, 650, hero, rival, standing)}${done ? dim(750, 650, 0.3, '#3a1a00') + focusLines(750, 650, [375, 380], '#ffe0a0', 0.9) : ''}</svg>
    <svg y="1206" width="750" height="418" viewBox="0 30 700 390">${atTheKeys()}</svg><path d="M0 1200h750v14H0z" fill="#8a80c0"/>`,
  );
};

/** Between a cap and a mask: all that she sees of him. */
const calmEyes = (): Drawing =>
  stack(
    cafe(750, 1624, [1500, 812], 1.3),
    dim(750, 1624, 0.45, '#1d3050'),
    closeUp('teoric', {
      wearing: 'unknown',
      look: { yaw: 8 },
      mood: { open: 0.86, smile: 0 },
      at: [385, 620],
      head: 780,
      light: 'screen',
    }),
  );

const screens: Catalogue = {
  'pack/big/screen7.png': picture(750, 1624, () => atTheScreen(false)),
  'pack/big/screen13.png': picture(750, 1624, () => atTheScreen(true)),
  'pack/big/screen14.png': picture(750, 1624, calmEyes),
  'pack/big/txt.png': picture(560, 150, () =>
    stack(
      '<rect x="4" y="16" width="552" height="118" rx="59" fill="#0f2a2c" fill-opacity=".88" stroke="#7ff0b8" stroke-width="6"/>',
      at(
        76,
        74,
        `${glow(0, 0, 70, '#7ff0b8', 0.8)}<path d="M-12 -40h24v20l20 34q6 24 -16 26h-32q-22 -2 -16 -26l20 -34z" fill="#5fe0a0" stroke="#ffffff" stroke-width="5"/>`,
      ),
      words('使用了 回血药水', 326, 92, 46, '#eafff2'),
    ),
  ),
  'pack/big/dialoglogo.png': picture(700, 460, () =>
    stack(
      glow(350, 230, 340, '#ffb84a', 0.9),
      '<path d="M350 30l58 120l200 -60l-80 150l110 110l-190 -20l-98 90l-98 -90l-190 20l110 -110l-80 -150l200 60z" fill="#b8442f" fill-opacity=".85"/>',
      at(350, 216, soundWord('胜利', 190, { fill: '#ffe08a', rim: '#7a2418', halo: '#fff6dc', tilt: 0 })),
      '<rect x="120" y="350" width="460" height="60" rx="30" fill="#2a1030" fill-opacity=".9"/>',
      words('9 : 0 · 连 药 都 没 剩', 350, 392, 36, '#ffffff'),
    ),
  ),
};

/** In the power cut: the right half of Lira's screen, and the light that it throws into her room. */
const screenAtNight = (): Drawing =>
  stack(
    glow(90, 500, 500, '#8fd0ff', 0.7),
    '<path d="M0 430H171V571H0z" fill="#dff4ff"/><path d="M0 571V520Q90 460 171 490V571z" fill="#9fd0f4"/>',
    glow(86, 506, 90, '#ff9a4a', 0.95),
    at(86, 530, flame(86)),
  );

const clinicDoor: Catalogue = {
  'pack/big/screen9.png': picture(750, 1624, () =>
    place('corridor', {
      width: 750,
      height: 1624,
      time: 'day',
      rains: true,
      at: [1890, 800],
      zoom: 1.25,
      people: person('lira', { seen: 'back', look: { tilt: 6 }, at: [330, 1560], height: 930 }),
    }),
  ),
  'pack/big/screen10.png': picture(750, 1624, () =>
    place('consultingRoom', { width: 750, height: 1624, time: 'day', rains: true, at: [1330, 812] }),
  ),
  'pack/big/door1.png': picture(704, 1476, () =>
    stack(
      flood(704, 1476, '#dca878', '#c08858', 90),
      `<rect x="200" y="210" width="300" height="270" rx="12" fill="#f6fbff"/><path d="M200 360L300 210h80L200 470z" fill="#ffffff"/><rect x="200" y="210" width="300" height="270" rx="12" fill="none" stroke="#9c6a44" stroke-width="12"/>
     <rect x="190" y="530" width="320" height="130" rx="10" fill="#3f9f7f"/>`,
      words('诊室 · Halden', 350, 588, 40, '#ffffff'),
      words('先敲门，再说没事。', 350, 636, 30, '#d8fff0'),
      '<rect x="606" y="700" width="30" height="230" rx="15" fill="#f4e0b8" stroke="#9c6a44" stroke-width="6"/><path d="M690 0h14v1476h-14z" fill="#a87448"/>',
    ),
  ),
  'pack/big/door2.png': picture(
    750,
    1624,
    () =>
      `<path d="M0 0h750v1624H0z M65 162v1476h623V162z" fill="#fbf2de" fill-rule="evenodd"/><path d="M0 900h65v724H0z M688 900h62v724h-62z" fill="#c4e2d6"/><path d="M0 890h65v18H0z M688 890h62v18h-62z" fill="#e0a868"/>
     <path d="M41 138h671v1486h-24V162H65v1462H41z" fill="#a87448"/><rect x="225" y="34" width="300" height="76" rx="10" fill="#e0605a"/>${words('急诊室', 375, 90, 54, '#ffffff')}`,
  ),
  'pack/big/door3.png': picture(
    30,
    1460,
    () => '<path d="M0 0h30v1460H0z" fill="#8f5f3a"/><path d="M0 0h8v1460H0z" fill="#c99464"/>',
  ),
  'pack/big/screenlight.png': picture(600, 1000, () => screenAtNight()),
  'pack/big/leilight.png': picture(750, 1624, () =>
    stack(
      flood(750, 1624, '#dfe8ff', '#8f9cf0'),
      at(430, -20, lightning(1300)),
      glow(430, 500, 900, '#ffffff', 0.8),
    ),
  ),
};

const startPage: Catalogue = {
  'pack/bg_0/mainbg.png': view(750, 1624, () =>
    stack(
      place('gameCity', {
        width: 750,
        height: 1624,
        time: 'night',
        at: [1353, 760],
        zoom: 1.12,
        people: person('varen', {
          wearing: 'game',
          stance: 'hip',
          mood: 'smile',
          at: [375, 1800],
          height: 1230,
          light: 'night',
        }),
      }),
      fade(750, 760, 864),
      at(375, 372, neon('夜归', 220, '#ff9a4a')),
      words('灯还亮着，我就还在。', 375, 1236, 48, '#fff3d8'),
    ),
  ),
  'pack/bg_0/startbtn.png': plate({ width: 420, height: 132, word: '开始匹配', size: 62 }),
  'pack/bg_0/arrowbg.png': picture(
    120,
    130,
    () =>
      '<path d="M60 8l50 62H80v48H40V70H10z" fill="#ffe9b8" stroke="#5a1f3c" stroke-width="8" stroke-linejoin="round"/>',
  ),
};

export const scenes: Catalogue = { ...backgrounds, ...entrance, ...screens, ...clinicDoor, ...startPage };
