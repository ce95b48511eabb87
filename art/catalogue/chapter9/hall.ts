/** The hall of the match as one sees it from the last row, its corridor, and the street before it. */
import { beams } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { sky } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { audience } from '#art/kit/people/audience';
import { closeUp } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { neon, plant } from '#art/kit/things/decoration';
import { type Drawing, through } from '#art/picture';

const HIGH = 1624;

/** No larger than a postage stamp. */
const farStage = (x: number, y: number, width: number): Drawing => {
  const height = width * 0.56;
  const stage = place('arena', { width, height, time: 'night', at: [1353, 640], zoom: 1.35 });
  return stack(
    glow(x, y, width, '#8fb8ff', 0.7, 0.7),
    `<g transform="translate(${x - width / 2} ${y - height / 2})">${through(width, height, stage, fill => `<rect width="${width}" height="${height}" fill="${fill}"/>`)}<rect width="${width}" height="${height}" fill="none" ${pen(6, '#0c0a26')}/></g>`,
  );
};

/** Somebody's stick of light. */
const stick = (x: number, y: number, size: number, index: number): Drawing =>
  index % 3
    ? ''
    : at(
        x + 90 * size,
        y - 60 * size,
        `${glow(0, -80, 90, index % 2 ? '#7fe0ff' : '#ff8ab8', 0.6)}<path d="M0 60V-20" ${pen(26, '#1a1538')}/><path d="M0 -30V-130" ${pen(22, index % 2 ? '#7fe0ff' : '#ff8ab8')}/>`,
        size,
        (index % 5) * 9 - 18,
      );

/** Rows of heads, and far below them the light. */
export const fromTheLastRow = (width: number, stageAt: number): Drawing =>
  stack(
    flood(width, HIGH, '#0f0b2c', '#2c2468'),
    beams(
      900,
      '#9fb8ff',
      [-260, -120, 0, 120, 260].map(x => [stageAt + x * 0.8, stageAt + x * 1.8 - 60, stageAt + x * 1.8 + 60]),
      0.4,
    ),
    farStage(stageAt, 560, 330),
    audience(
      width,
      [
        [760, 0.2, Math.round(width / 42)],
        [836, 0.3, Math.round(width / 62)],
        [940, 0.46, Math.round(width / 92)],
        [1100, 0.72, Math.round(width / 148)],
      ],
      'away',
      stick,
    ),
    dim(width, HIGH, 0.34, '#120c3c'),
    // The backs of the seats before ours.
    Array.from({ length: Math.ceil(width / 250) }, (_, i) =>
      at(
        125 + i * 250,
        1260,
        `<path d="M-112 0Q-112 -70 -60 -74H60Q112 -70 112 0V380H-112z" fill="#3a2f78" ${pen(7, '#120c30')}/><path d="M-80 6Q-80 -40 -44 -42H44Q80 -40 80 6V40H-80z" fill="#5448a0"/>`,
      ),
    ).join(''),
  );

/** Whoever comes late sees the way out first. */
export const lateEntrance = (): Drawing =>
  stack(
    '<path d="M0 300H420V1624H0z" fill="#17123c"/>',
    glow(210, 620, 420, '#7fe8b0', 0.35),
    `<path d="M90 560H330V1200H90z" fill="#2f2a5c" ${pen(8, '#0c0a26')}/><path d="M210 560V1200" ${pen(7, '#0c0a26')}/><path d="M176 860v90M244 860v90" ${pen(12, '#b8b4dc')}/>`,
    at(210, 490, `<path d="M-110 -44H110V40H-110z" fill="#2f9a6a" ${pen(6, '#0c0a26')}/>`),
    words('看台', 210, 506, 52, '#e4fff0'),
    '<path d="M420 1624V1180l-70 40v60l-90 40v60l-90 40v60l-90 40v60H0v84z" fill="#241d54"/>',
  );

const cast = { pillar: '#c8d0e4', wall: '#8a96c0', low: '#5a6698', floor: '#9aa4c4' };

const portrait = (x: number, who: 'teoric' | 'mirela' | 'fenno' | 'ostan', colour: string): Drawing =>
  at(
    x,
    420,
    stack(
      `<path d="M-130 -10H130V370H-130z" fill="#f4f7ff" ${pen(7)}/>`,
      `<g transform="translate(-116 4)">${through(232, 290, stack(flood(232, 290, colour, '#ffffff'), closeUp(who, { mood: { smile: 0.1 }, at: [116, 140], head: 190, bottom: 290 })), fill => `<rect width="232" height="290" fill="${fill}"/>`)}</g>`,
      words('V.O.R.X', 0, 346, 46, '#2a4a9c'),
    ),
  );

/** Behind the stage: one end leads out, from the other one comes whoever has just won. */
export const corridor = (): Drawing =>
  stack(
    flood(1500, 1150, cast.wall, cast.pillar),
    `<path d="M0 900H1500V1150H0z" fill="${cast.low}"/><path d="M0 884H1500v20H0z" fill="#7fd6ff"/>`,
    [190, 720, 1250]
      .map(x =>
        stack(
          glow(x, 130, 380, '#f4fbff', 0.9, 0.6),
          `<path d="M${x - 130} 70H${x + 130}v34H${x - 130}z" fill="#ffffff" ${pen(5)}/>`,
        ),
      )
      .join(''),
    `<path d="M0 210H1500" ${pen(22, '#6a769f')}/><path d="M0 248H1500" ${pen(10, '#ff9a6a')}/>`,
    `<path d="M40 380H300V1150H40z" fill="#3f8f7c" ${pen(9)}/><path d="M170 380V1150" ${pen(7)}/><path d="M140 760v110M200 760v110" ${pen(14, '#e8f4f0')}/>`,
    at(170, 320, `<path d="M-100 -38H100V36H-100z" fill="#2f9a6a" ${pen(6)}/>`),
    words('后门', 170, 336, 50, '#e4fff0'),
    portrait(480, 'mirela', '#ff9ab0'),
    portrait(790, 'teoric', '#8fc8f0'),
    `<path d="M1010 400H1390V1150H1010z" fill="#1c1f4c" ${pen(9)}/>`,
    glow(1200, 760, 330, '#8fb8ff', 0.8),
    `<path d="M1010 400H1390V1150H1010z" fill="none" ${pen(9)}/><path d="M1010 400L1090 470V1110L1010 1150z" fill="#c8384a" ${pen(7)}/><path d="M1390 400L1310 470V1110L1390 1150z" fill="#c8384a" ${pen(7)}/>`,
    at(1200, 330, neon('舞台', 74, '#ffd27a')),
    `<path d="M0 1150H1500V${HIGH}H0z" fill="${cast.floor}"/><path d="M0 1150H1500v18H0z" fill="#dfe6f6"/>`,
    [0, 1, 2, 3, 4, 5, 6]
      .map(i => `<path d="M${i * 250} 1168L${i * 330 - 240} ${HIGH}" ${pen(5, '#7a86ac')}/>`)
      .join(''),
    `<path d="M1010 1168H1390L1500 ${HIGH}H900z" fill="#bfd4ff" fill-opacity=".4"/>`,
    at(
      920,
      1180,
      `<path d="M-54 -130H54V0H-54z" fill="#3a4270" ${pen(6)}/><path d="M-54 -90H54" ${pen(6, '#7fd6ff')}/>`,
    ),
  );

const toiletDoor = (x: number, colour: string, who: string, body: string): Drawing =>
  stack(
    `<path d="M${x - 125} 500H${x + 125}V1150H${x - 125}z" fill="${colour}" ${pen(9)}/><path d="M${x + 88} 800v90" ${pen(14, '#e8f4f0')}/>`,
    at(x, 650, `<circle cy="-60" r="22" fill="#ffffff"/><path d="${body}" fill="#ffffff"/>`),
    words(who, x, 826, 58, '#ffffff'),
  );

/** Whoever takes the fifth of four doors. */
export const beforeTheToilets = (): Drawing =>
  stack(
    flood(750, 1150, cast.wall, cast.pillar),
    `<path d="M0 900H750V1150H0z" fill="${cast.low}"/><path d="M0 884H750v20H0z" fill="#7fd6ff"/>`,
    glow(375, 190, 420, '#f4fbff', 0.8, 0.6),
    at(375, 400, `<path d="M-150 -56H150V54H-150z" fill="#2a4a9c" ${pen(6)}/>`),
    words('洗手间', 375, 422, 70, '#ffffff'),
    toiletDoor(210, '#4a7ab8', '男', 'M-34 -30H34V40H18V100H-18V40H-34z'),
    toiletDoor(540, '#c8607c', '女', 'M-18 -30H18L46 60H18V100H-18V60H-46z'),
    `<path d="M0 1150H750V${HIGH}H0z" fill="${cast.floor}"/><path d="M0 1150H750v18H0z" fill="#dfe6f6"/>`,
    [0, 1, 2, 3]
      .map(i => `<path d="M${i * 250} 1168L${i * 330 - 120} ${HIGH}" ${pen(5, '#7a86ac')}/>`)
      .join(''),
  );

/** The way home: a green light, and nobody goes. */
const walk =
  '<circle cy="-684" r="38" fill="#5fe88a"/><path d="M-8 -706q8 -8 16 0l4 22l10 24l-10 2l-12 -20l-14 20l-8 -6l12 -26z" fill="#0f5a34"/>';

export const beforeTheHall = (light: 'green' | 'red' = 'green'): Drawing =>
  stack(
    sky(1354, 1000, 'dusk'),
    at(0, 660, houses(1354, 340, '#a8708c', '#ffe2a0', 31, 0.4)),
    `<path d="M-40 1010V640Q340 360 900 560V1010z" fill="#f0c8b0" ${pen(8)}/><path d="M-40 640Q340 360 900 560V640Q340 450 -40 730z" fill="#7a5a9c" ${pen(7)}/>`,
    Array.from(
      { length: 9 },
      (_, i) => `<path d="M${10 + i * 100} 800h64v210h-64z" fill="#ffe6a8" ${pen(5, '#a86a78')}/>`,
    ).join(''),
    at(400, 720, neon('电竞馆', 92, '#ffe08a')),
    `<path d="M0 1010H1354V${HIGH}H0z" fill="#a88aa0"/><path d="M0 1110H1354V${HIGH}H0z" fill="#6a5a80"/><path d="M0 1100H1354v16H0z" fill="#f0d8cc"/>`,
    [0, 1, 2, 3, 4, 5]
      .map(i => `<path d="M${70 + i * 150} 1150h86l${(i - 2) * 44} 430h-150z" fill="#f4e6e0"/>`)
      .join(''),
    at(840, 1060, streetTree('#8f9a6a', 4, 330), 1.6),
    at(
      90,
      1140,
      stack(
        `<path d="M-10 0V-640h20V0z" fill="#4a3f60" ${pen(5)}/><path d="M-52 -860H52V-620H-52z" fill="#2a2440" ${pen(6)}/><circle cy="-796" r="34" fill="#5a2a38"/>`,
        light === 'green'
          ? stack(glow(0, -684, 150, '#7fffa8', 0.9), walk)
          : stack(
              '<circle cy="-684" r="34" fill="#2a5a44"/>',
              glow(0, -796, 150, '#ff8a7a', 0.9),
              '<circle cy="-796" r="38" fill="#ff5a48"/>',
            ),
      ),
    ),
    at(1180, 1090, plant(120, '#f4eee4', '#5f9a72', 4), 2),
  );
