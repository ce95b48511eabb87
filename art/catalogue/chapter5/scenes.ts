/** Where chapter 5 happens, and what lies on its tables: the parcel, the clock, the form. */

import { colours } from '#art/kit/colours';
import { flame, sparks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { thing } from '#art/kit/modelled';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { panorama } from '#art/kit/panorama';
import { closeUp, person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { neon } from '#art/kit/things/decoration';
import { monitor } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, patch, picture, uid } from '#art/picture';
import { ghost } from './ghost';
import { her, him } from './street';
import { daySky, scribble } from './things';
import { clubTower } from './tower';

const HIGH = 1624;
const { ink } = colours;
const edge = pen(7);

/** Behind the glass at the end of the hall somebody plays on, his back to everybody. */
/** He sits there at night; by day he is with the others. */
const glassRoom = (isThere = true): Drawing =>
  stack(
    flood(750, HIGH, '#0f1230', '#232a5c'),
    '<path d="M60 250h630v1100h-630z" fill="#18204a"/>',
    glow(375, 700, 640, '#5fb8f0', 0.55),
    at(170, 500, monitor(410, 250, at(0, 0, battlefield(1025, 625, '', ''), 0.4))),
    '<path d="M90 830h570v26h-570z" fill="#e4eefa"/><path d="M90 856h570v8h-570z" fill="#7fd6ff"/>',
    isThere
      ? closeUp('teoric', {
          wearing: 'club',
          seen: 'back',
          at: [375, 800],
          head: 300,
          light: { rim: '#bff0ff', air: '#141c54', strength: 0.7 },
        })
      : '',
    `<path d="M186 1010Q210 950 375 950Q540 950 564 1010L590 1500H160z" fill="#10142e"/><path d="M186 1010Q210 950 260 952L250 1500H160z M564 1010Q540 950 490 952L500 1500H590z" fill="#2f7fae"/>
   <path d="M60 250h270L130 1350H60z M470 250h70L330 1350h-80z" fill="#ffffff" fill-opacity=".07"/>
   <path d="M0 0h750v250H0z M0 250h60v1374H0z M690 250h60v1374h-60z" fill="#0c0e26"/><path d="M52 242h646v16h-646z M52 242h16v1130h-16z M682 242h16v1130h-16z M367 242h12v240h-12z" fill="#3f4f8c"/>`,
    at(375, 228, neon('训练中', 52, '#7fd6ff')),
    '<path d="M0 1350h750v274H0z" fill="#141838"/><path d="M110 1350h530l80 274H30z" fill="#5fb8f0" fill-opacity=".16"/>',
  );

const rivalsInTheGrass = (): Drawing =>
  (['thunder', 'boulder', 'archer'] as const)
    .map((who, i) =>
      person(who, {
        stance: 'hip',
        at: [i * 150 - 120, 40 + (i % 2) * 50],
        metre: 112,
        light: { rim: '#ff9a6a', air: '#5a1030', strength: 0.9 },
      }),
    )
    .join('');

/** The road to the club: it can be seen from everywhere. */
const towardsTheClub = (): Drawing =>
  stack(
    daySky(750, HIGH),
    glow(600, 260, 420, '#fff6d0', 0.9),
    at(20, 420, cloud(330, '#ffffff', '#d4ecf8', 3)),
    at(470, 560, cloud(300, '#ffffff', '#d4ecf8', 8)),
    at(230, 330, clubTower(300, 850)),
    at(0, 880, houses(330, 330, '#8fa8c8', '#dff0fa', 4, 0.2)),
    at(500, 920, houses(250, 290, '#7f9ac0', '#dff0fa', 9, 0.2)),
    '<path d="M0 1180h750v444H0z" fill="#b8d4a0"/><path d="M330 1180h100l330 444H20z" fill="#ece0e0"/><path d="M374 1180h12l24 444h-60z" fill="#ffffff" fill-opacity=".7"/>',
    [0, 1, 2]
      .flatMap(i => {
        const y = 1230 + i * i * 58 + i * 40;
        const size = 0.5 + i * 0.42;
        return [-1, 1].map(side =>
          at(380 + side * (128 + i * 124), y, streetTree('#6fb478', i * 2 + side + 2, 300), size * 0.9),
        );
      })
      .join(''),
    person('lira', { ...her, stance: 'walking', seen: 'back', at: [320, 1590], metre: 178 }),
    person('varen', { ...him, stance: 'walking', seen: 'back', at: [450, 1590], metre: 178 }),
  );

const places: Catalogue = {
  'pack/chapter5/bg_1/screen5.png': picture(750, HIGH, () =>
    place('livingRoom', { width: 750, height: HIGH, time: 'day', at: [1500, 812] }),
  ),
  'pack/chapter5/bg_1/screen8.png': picture(750, HIGH, () =>
    place('shoppingStreet', {
      width: 750,
      height: HIGH,
      time: 'day',
      at: [1500, 812],
      people: stack(
        '<ellipse cx="420" cy="1400" rx="190" ry="20" fill="#1a1038" fill-opacity=".3"/>',
        person('lira', {
          ...her,
          stance: 'walking',
          mood: { wry: 0.6, smile: 0.1 },
          look: { yaw: -34, pitch: 8 },
          eyes: 'ahead',
          at: [300, 1400],
          metre: 365,
        }),
        person('varen', {
          ...him,
          stance: 'walking',
          mood: { smile: 0.5, brow: 0.5, gaze: [0.4, -0.9] },
          look: { yaw: 20, pitch: 10 },
          at: [500, 1396],
          metre: 365,
        }),
      ),
    }),
  ),
  'pack/chapter5/bg_1/mainbg2.png': picture(750, HIGH, towardsTheClub),
  ...panorama('pack/chapter5/bg_1/screen1', 'office', 'day'),
  ...panorama('pack/chapter5/bg_1/screen6', 'trainingRoom', 'day'),
  'pack/chapter5/bg_1/screen3.png': picture(750, HIGH, () => glassRoom()),
  'pack/chapter5/bg_1/empty.png': patch(
    picture(750, HIGH, () => glassRoom(false)),
    50,
    540,
    670,
    860,
  ),
  'pack/chapter5/bg_1/screen7.png': picture(1490, HIGH, () =>
    battlefield(
      1490,
      HIGH,
      person('varen', {
        wearing: 'game',
        facing: 'right',
        stance: 'hip',
        at: [0, 60],
        metre: 225,
        light: 'night',
      }),
      rivalsInTheGrass(),
    ),
  ),
  'pack/chapter5/bg_1/screen2.png': picture(750, HIGH, () =>
    place('dormitory', { width: 750, height: HIGH, time: 'dusk', at: [1353, 812] }),
  ),
};

/** 750 × 940, standing on its lower edge. */
const parcel = (isOpen: boolean): Drawing => {
  const box = `<ellipse cx="375" cy="880" rx="340" ry="44" fill="#140c2c" fill-opacity=".4"/>
    <path d="M70 430L390 520V900L96 800z" fill="#e0a868" ${edge}/><path d="M390 520L680 420L654 780L390 900z" fill="#c08850" ${edge}/>`;
  const label = `<g transform="matrix(1 .3 0 1 130 520)"><rect width="210" height="170" rx="8" fill="#fffaf0" ${edge}/>${words('收件人', 68, 48, 30, '#8a7a9c')}${words('Lira', 104, 102, 52, ink)}${words('小心：有惊喜', 105, 146, 28, '#e4503a')}</g>`;
  if (!isOpen)
    return `${box}<path d="M70 430L360 344L680 420L390 520z" fill="#f0c088" ${edge}/><path d="M206 390L520 474L556 462L244 378z" fill="#fff0d0" ${edge}/><path d="M520 474L556 462V560L520 574z" fill="#f0dcb4" ${edge}/>${label}${at(560, 640, '<path d="M-50 -30h100M0 -30v70M-40 40h80M-50 -64l50 34l50 -34" fill="none" stroke="#8a5a34" stroke-width="10"/>')}`;
  const sock = (colour: string, stripe: string): Drawing =>
    `<path d="M-46 -230h92v130q0 40 40 66t30 66q-10 40 -70 30q-70 -20 -92 -74z" fill="${colour}" ${edge}/><path d="M-50 -236h100v44h-100z" fill="${stripe}" ${edge}/><path d="M-42 -140h84M-42 -104h86" stroke="${stripe}" stroke-width="16"/><path d="M56 20q24 10 48 -14" fill="none" stroke="${stripe}" stroke-width="18" stroke-linecap="round"/>`;
  return stack(
    box,
    `<path d="M70 430L360 344L680 420L390 520z" fill="#5a3a2c" ${edge}/>`,
    glow(375, 330, 330, '#ffe0a0', 0.9),
    at(540, 400, sock('#5fb8d8', '#ffffff'), 0.86, 14),
    at(470, 420, sock('#f5b544', '#ffffff'), 0.86, -5),
    at(
      130,
      20,
      stack(
        `<path d="M0 0h300v420l-150 -30L0 420z" fill="#fffaf0" ${edge}/><path d="M0 0h300v70h-300z" fill="#2a3566"/>`,
        words('KORVA', 150, 50, 44, '#8fe0ff'),
        words('感谢您的申请。', 150, 130, 36, ink),
        words('欢迎来试训。', 150, 180, 36, ink),
        `<g transform="translate(40 230)">${scribble(220, 2, 34)}</g>`,
        words('Ossa', 216, 330, 44, '#c23a30'),
      ),
      1,
      -6,
    ),
    `<path d="M70 430L390 520V900L96 800z" fill="#e0a868" ${edge}/><path d="M390 520L680 420L654 780L390 900z" fill="#c08850" ${edge}/><path d="M70 430L390 520L330 610L10 500z" fill="#f0c088" ${edge}/><path d="M390 520L680 420L740 490L450 600z" fill="#d8a468" ${edge}/>`,
    label,
  );
};

/** The clock on the wall, and what the window behind it would show. */
const clock = (hour: number, minute: number, sky: Drawing): Drawing => {
  const face = uid('face');
  const marks = Array.from(
    { length: 12 },
    (_, i) =>
      `<path transform="rotate(${i * 30})" d="M0 -246v${i % 3 ? 22 : 40}" stroke="#ffffff" stroke-width="${i % 3 ? 9 : 15}" stroke-linecap="round"/>`,
  ).join('');
  const hand = (long: number, wide: number, turn: number) =>
    `<path transform="rotate(${turn})" d="M0 34V${-long}" stroke="${ink}" stroke-width="${wide + 12}" stroke-linecap="round"/><path transform="rotate(${turn})" d="M0 34V${-long}" stroke="#ffffff" stroke-width="${wide}" stroke-linecap="round"/>`;
  return `<circle cx="323" cy="336" r="312" fill="#140c2c" fill-opacity=".4"/><circle cx="323" cy="323" r="312" fill="#fffaf0" ${edge}/>
    <clipPath id="${face}"><circle cx="323" cy="323" r="272"/></clipPath><g clip-path="url(#${face})"><g transform="translate(51 51)">${sky}</g></g><circle cx="323" cy="323" r="272" fill="none" ${edge}/>
    <g transform="translate(323 323)">${marks}${hand(140, 22, (hour % 12) * 30 + minute / 2)}${hand(208, 14, minute * 6)}<circle r="22" fill="#e4503a" stroke="#ffffff" stroke-width="7"/></g>`;
};

const evening = (): Drawing =>
  stack(
    flood(544, 544, '#ff8a5a', '#ffe0a0'),
    '<circle cx="272" cy="380" r="70" fill="#fff3c8"/>',
    at(0, 380, houses(544, 170, '#a8506a', '#ffe0a0', 5, 0.4)),
  );
const night = (): Drawing =>
  stack(
    nightSky(544, 544),
    stars(544, 360, 26, 5),
    at(400, 150, moon(46)),
    at(0, 390, houses(544, 160, '#33306a', '#ffd98a', 7, 0.5)),
  );
const nearlyMidnight = (): Drawing =>
  stack(flood(544, 544, '#0c0a24', '#241c50'), stars(544, 420, 34, 9), at(272, 452, flame(150)));

const things: Catalogue = {
  'pack/chapter5/bg_1/kuaidi1.png': thing(750, 940, () => parcel(false)),
  'pack/chapter5/bg_1/kuaidi2.png': thing(750, 940, () => parcel(true)),
  'pack/chapter5/bg_1/shizhong1.png': thing(646, 660, () => clock(18, 0, evening())),
  'pack/chapter5/bg_1/shizhong2.png': thing(646, 660, () => clock(22, 0, night())),
  'pack/chapter5/bg_1/shizhong3.png': thing(646, 660, () => clock(23, 50, nearlyMidnight())),
  'pack/chapter5/bg_1/diannao.png': picture(750, 620, () =>
    at(
      55,
      40,
      monitor(
        640,
        420,
        stack(
          at(
            0,
            0,
            battlefield(
              1280,
              840,
              person('varen', { wearing: 'game', facing: 'right', at: [0, 40], metre: 200 }),
              ghost({ stance: 'hip', at: [0, 40], metre: 180 }),
            ),
            0.5,
          ),
          dim(640, 420, 0.2, '#1a1038'),
          words('路过的  vs  录像 · T.', 243, 396, 30, '#ffffff'),
        ),
      ),
    ),
  ),
  'pack/chapter5/bg_1/win.png': picture(560, 300, () =>
    at(
      280,
      150,
      `${sparks(150, '#ffe08a', 18)}${soundWord('胜利', 190, { fill: '#ffe08a', rim: '#7a2418', halo: '#fff6dc', tilt: -5 })}`,
    ),
  ),
  // The club's form: the name is typed at 36, 121.
  'pack/chapter5/bg_2/xiugaibg.png': picture(700, 360, () =>
    stack(
      '<rect x="6" y="14" width="688" height="340" rx="28" fill="#140c2c" fill-opacity=".45"/><rect x="4" y="4" width="692" height="336" rx="28" fill="#24305e" stroke="#8fe0ff" stroke-width="7"/>',
      words('KORVA · 选手名', 180, 74, 42, '#8fe0ff'),
      '<rect x="24" y="102" width="652" height="88" rx="16" fill="#10142e" stroke="#5f7fc0" stroke-width="5"/>',
      words('最多四个字。以后全场都会喊它。', 262, 238, 30, '#a9b6e8'),
      '<rect x="470" y="254" width="200" height="66" rx="33" fill="#ff9a4a"/>',
      words('就是它', 570, 300, 38, '#3a1a30'),
    ),
  ),
  'pack/chapter5/bg_2/xiugaibg2.png': picture(
    6,
    40,
    () => '<rect width="6" height="40" rx="3" fill="#8fe0ff"/>',
  ),
};

/** The game loads these with the chapter and shows them nowhere. */
const unseen: Catalogue = Object.fromEntries(
  [
    ...['screen4', 'timebg', 'timebg2', 'timebg3', 'timebg4', 'light4', 'POP30'].map(name => `bg_1/${name}`),
    ...['bg_1', 'bg_2'].flatMap(folder => ['long3', 'long5', 'long7'].map(name => `${folder}/${name}`)),
    'bg_1/long1',
  ].map(name => [`pack/chapter5/${name}.png`, picture(2, 2, () => '')]),
);

export const scenes: Catalogue = { ...places, ...things, ...unseen };
