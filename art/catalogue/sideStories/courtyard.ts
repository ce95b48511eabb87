/** Seventeen metres between two houses: by night, without power, and with everybody at the windows. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { houses } from '#art/kit/outdoors/houses';
import { nightSky, stars } from '#art/kit/outdoors/sky';
import { dogAsleep, dogSits } from '#art/kit/people/dog';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { inside } from '#art/kit/people/draw/paint';
import { faceToFace } from '#art/kit/people/faceToFace';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, type PersonName, person } from '#art/kit/people/person';
import { together } from '#art/kit/people/together';
import { at, dim, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const HIGH = 1624;
const underStars = { rim: '#cfdcff', air: '#4a5ac0', strength: 0.42 };

const neighbours: readonly PersonName[] = ['grandpa', 'student', 'fanGirl', 'patient', 'passerBy', 'gamer'];

/** One of the two houses: black, or with somebody in every window. */
const house = (x: number, isLit: boolean, seed: number): Drawing =>
  stack(
    `<path d="M${x} 60H${x + 230}V960H${x}z" fill="${isLit ? '#7a5a78' : '#1c1c40'}" ${pen(8, '#12102c')}/>`,
    Array.from({ length: 10 }, (_, i) => {
      const left = x + 22 + (i % 2) * 100;
      const top = 110 + Math.floor(i / 2) * 160;
      const who = neighbours[(i * 5 + seed) % neighbours.length] as PersonName;
      return stack(
        isLit ? glow(left + 43, top + 52, 110, '#ffd27a', 0.6) : '',
        `<path d="M${left} ${top}h86v104h-86z" fill="${isLit ? '#ffe49a' : '#0e0e2a'}" ${pen(6, '#12102c')}/>`,
        isLit && (i + seed) % 3 !== 0
          ? inside(
              `M${left} ${top}h86v104h-86z`,
              closeUp(who, { mood: 'joking', at: [left + 43, top + 56], head: 66, bottom: top + 102 }),
            )
          : '',
        `<path d="M${left - 8} ${top + 104}h102v12h-102z" fill="${isLit ? '#fff0d8' : '#2c2c58'}"/>`,
      );
    }).join(''),
  );

/** Both houses, and the ground from `y` on. */
const ground = (isLit: boolean, y = 950): Drawing =>
  stack(
    nightSky(750, 980, isLit ? '#8a5aa8' : '#3a3c80'),
    isLit ? stars(750, 500, 14, 5) : stars(750, 900, 190, 5, 5),
    at(190, y - 310, houses(370, 330, isLit ? '#4a3f7c' : '#16163a', isLit ? '#ffd98a' : '#16163a', 9, 0.5)),
    at(0, y - 950, house(-40, isLit, 1) + house(560, isLit, 4)),
    `<path d="M0 ${y}H750V${HIGH}H0z" fill="${isLit ? '#6a5478' : '#20204a'}"/><path d="M290 ${y}H460L640 ${HIGH}H110z" fill="${isLit ? '#a88a94' : '#2e2e5e'}"/>`,
  );

export const courtyard = (isLit: boolean): Drawing =>
  stack(
    ground(isLit),
    isLit
      ? stack(
          glow(375, 900, 560, '#ffd98a', 0.7),
          '<ellipse cx="380" cy="1166" rx="190" ry="20" fill="#3a1c48" fill-opacity=".4"/>',
          // everybody sees what they have forgotten to stop
          together('foreheads', {
            who: ['halden', 'lira'],
            wearing: ['private'],
            at: [424, 1160],
            height: 560,
            light: 'lamp',
          }),
          dogSits(500, 1014, 0.36),
        )
      : dogSits(375, 830, 0.42) + dim(750, HIGH, 0.3, '#10103a'),
  );

/** Eight and a half metres from here, and as many from there. He cannot get away. */
const onHisShoes = (): Drawing =>
  stack(
    ground(false, 690),
    dim(750, HIGH, 0.2, '#10103a'),
    glow(390, 520, 330, '#8fa4ff', 0.35),
    '<ellipse cx="400" cy="828" rx="240" ry="20" fill="#0c0a2c" fill-opacity=".5"/>',
    person('lira', {
      stance: 'standing',
      facing: 'right',
      look: { yaw: -50, pitch: -16 },
      eyes: 'ahead',
      mood: 'smile',
      at: [240, 822],
      height: 600,
      light: underStars,
    }),
    person('halden', {
      wearing: 'private',
      stance: 'attention',
      facing: 'left',
      look: { yaw: 30, pitch: -24 },
      eyes: 'ahead',
      mood: { brow: 0.5, smile: 0, lean: 0 },
      at: [466, 822],
      height: 668,
      light: underStars,
    }),
    dogSits(474, 700, 0.34),
  );

/** “……不说了。” */
const near = (mood: Partial<Expression>): Drawing =>
  stack(
    nightSky(750, HIGH, '#4a4ca0'),
    stars(750, 1500, 230, 8, 7),
    glow(375, 470, 420, '#8fa4ff', 0.5),
    faceToFace({
      who: 'halden',
      wearing: 'private',
      mood: { smile: 0.4, lean: 0, blush: 0.9, ...mood },
      hers: { at: [176, 500], pitch: 12, tilt: -6 },
      his: { at: [566, 390], pitch: -10, tilt: -6 },
      light: underStars,
    }),
  );

/** Whoever was afraid of the dark may have everything. */
const onTheSofa = (): Drawing =>
  stack(
    behind('livingRoom', 7, { time: 'night', at: [1480, 700], zoom: 1.2 }),
    glow(375, 400, 460, '#ffdf9a', 0.7),
    surface(path('-40,330 40,270 375,250 710,270 790,330! 790,900! -40,900!'), dyed('#a84a48'), {
      depth: 26,
    }),
    surface(path('-40,600 100,570 375,560 650,570 790,600! 790,1100! -40,1100!'), dyed('#c8645a'), {
      depth: 26,
    }),
    surface(
      path(
        '-40,640 120,596 300,620 470,590 640,612 790,600! 790,800 690,850 560,820 420,868 250,826 90,862 -40,820!',
      ),
      fabrics.blanket,
      {
        depth: 26,
        folds: [
          [path('120,640 150,740 110,840'), 22],
          [path('600,630 560,730 600,810'), 22],
        ],
        more: '<path d="M-40 690Q200 640 400 680T790 660M-40 760Q200 720 400 760T790 730" fill="none" stroke="#ffe2b8" stroke-width="12" stroke-opacity=".5"/>',
      },
    ),
    dogAsleep(375, 560, 1.25),
    `<path d="M-20 1080H770V1640H-20z" fill="#6a4a58"/><path d="M-20 1060H770V1090H-20z" fill="#7a343c"/>`,
  );

/** What she sees from her room: everybody is at home but one. */
const opposite = (isLit = false): Drawing =>
  stack(
    `<path d="M-20 -20H770V1640H-20z" fill="#6a4a70"/>`,
    [0, 1, 2]
      .flatMap(row =>
        [0, 1, 2].map(i => {
          const [x, y] = [60 + i * 232, 100 + row * 262];
          const his = row === 1 && i === 1;
          const on = isLit || !his;
          return stack(
            on ? glow(x + 84, y + 92, 210, '#ffd27a', 0.6) : '',
            `<path d="M${x} ${y}h168v184h-168z" fill="${on ? '#ffe49a' : '#1a1c48'}" ${pen(10, '#3a2448')}/>`,
            on
              ? `<path d="M${x + 4} ${y + 4}h${34 + i * 6}q-6 90 -30 176h-4z M${x + 164} ${y + 4}h-${30 + row * 8}q6 90 26 176h4z" fill="#f2a86a"/>`
              : '',
            `<path d="M${x + 84} ${y}v184" ${pen(7, '#3a2448')}/><path d="M${x - 14} ${y + 186}h196v18h-196z" fill="#8a6a88" ${pen(5, '#3a2448')}/>`,
            his
              ? `<path d="M${x + 110} ${y + 186}v-34h38v34z" fill="#3f9f7f" ${pen(5, '#3a2448')}/><path d="M${x + 129} ${y + 150}q-20 -30 -4 -46M${x + 129} ${y + 150}q18 -24 14 -44" fill="none" ${pen(7, '#5fb87f')}/>`
              : '',
          );
        }),
      )
      .join(''),
    // her own window sill
    '<path d="M-20 -20H30V900H-20z M720 -20H770V900H720z" fill="#2c2450"/><path d="M-20 880H770V1640H-20z" fill="#3a2c5c"/><path d="M-20 868H770V900H-20z" fill="#5a4a80"/>',
  );

/** From the hospital: he has thought of the microwave, and not of her question. */
const onThePhone = (): Drawing =>
  stack(
    behind('corridor', 6, { time: 'night', at: [1500, 760], zoom: 1.2 }),
    closeUp('halden', {
      wearing: 'white',
      stance: 'phoning',
      at: [370, 390],
      head: 430,
      look: { yaw: 14, pitch: 2, tilt: 3 },
      mood: { open: 0.85, smile: 0.3, lean: 0, frown: -0.3 },
      light: 'room',
    }),
  );

export const inTheCourtyard = inFolder('pack/chapter15/yard', {
  opposite: whole(() => opposite()),
  home: piece([200, 280, 350, 350], () => opposite(true)),
  phone: whole(onThePhone),
  shoes: whole(onHisShoes),
  near: whole(() => near({ open: 0.8, brow: 0.4 })),
  shut: piece([130, 280, 480, 440], () => near({ open: 0, brow: 0.4 })),
  sofa: whole(onTheSofa),
});
