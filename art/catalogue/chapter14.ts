/** The blackout story: a town without light, a thief who lines up shoes, a candle, and seventeen metres. */
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { nightSky, stars } from '#art/kit/outdoors/sky';
import { panorama } from '#art/kit/panorama';
import { dogFace } from '#art/kit/people/dog';
import { closeUp, type PersonName } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { slippers } from '#art/kit/things/decoration';
import { type Catalogue, type Drawing, view } from '#art/picture';
import { candle } from './album/keepsakes';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter15/${name}`;

const livingRoom = (): Drawing =>
  place('livingRoom', { width: 750, height: HIGH, time: 'night', at: [1480, 812] });

const byCandle = (): Drawing =>
  stack(
    livingRoom(),
    dim(750, HIGH, 0.72, '#0c0a2c'),
    glow(190, 700, 560, '#ffb45a', 0.55),
    `<path d="M60 848H320V876H60z M90 876h24v300h-24z M266 876h24v300h-24z" fill="#7a4c44" ${pen(6, '#1c1838')}/>`,
    at(190, 800, candle(), 0.8),
  );

const blanket = (): Drawing =>
  stack(
    `<path d="M-20 900Q180 760 420 800T770 760V${HIGH}H-20z" fill="#7fae9c" ${pen(9)}/>`,
    '<path d="M60 960q160 -90 330 -60M470 900q130 -40 260 -50M120 1080q180 -70 420 -60" fill="none" stroke="#5f8f7c" stroke-width="14" stroke-linecap="round"/>',
  );

/** Whoever looks closely sees that she looks, too. */
const asleep = (): Drawing =>
  stack(
    flood(750, HIGH, '#c86a58', '#8a3f4c', 20),
    `<path d="M-30 640Q160 470 420 500T790 560V1000H-30z" fill="#fff0d8" ${pen(9)}/>`,
    at(
      330,
      560,
      closeUp('lira', {
        mood: { open: 0.28, smile: -0.1, blush: 0.6, brow: 0.3 },
        look: { yaw: 14 },
        at: [0, 0],
        head: 470,
        bottom: 900,
      }),
      1,
      -62,
    ),
    blanket(),
    dim(750, HIGH, 0.5, '#100c34'),
    glow(430, 420, 520, '#ffe2a8', 0.5),
  );

/** The inside of her front door; a torch shines in when it stands open. */
const frontDoor = (isOpen: boolean): Drawing =>
  stack(
    flood(750, 770, '#3c4268', '#2c3054'),
    `<path d="M0 750H750V${HIGH}H0z" fill="#2a2444"/><path d="M0 740H750v20H0z" fill="#4c4c74"/>`,
    `<path d="M180 30H570V750H180z" fill="#14122c" ${pen(16, '#4c4c74')}/>`,
    isOpen
      ? stack(
          glow(386, 420, 400, '#ffe6a8', 0.75),
          `<path d="M330 750H560L740 ${HIGH}H110z" fill="#ffe6a8" fill-opacity=".5"/>`,
          `<path d="M180 30L300 80V806L180 750z" fill="#6a4a58" ${pen(9, '#1c1838')}/>`,
        )
      : stack(
          `<path d="M190 40H560V750H190z" fill="#5a4460" ${pen(9, '#1c1838')}/>`,
          `<path d="M230 90H520V340H230z M230 400H520V690H230z" fill="none" ${pen(9, '#44344e')}/>`,
          glow(510, 430, 150, '#dfe8ff', 0.5),
          `<circle cx="510" cy="430" r="30" fill="#8a92b8" ${pen(6, '#1c1838')}/><path d="M510 430L410 470" ${pen(30, '#1c1838')}/><path d="M510 430L410 470" ${pen(18, '#c4cce8')}/>`,
          '<path d="M380 390q-18 40 0 84M352 378q-28 52 0 112" fill="none" stroke="#c4cce8" stroke-width="8" stroke-linecap="round"/>',
        ),
    // Hers lie as they fell, until somebody has been here.
    isOpen
      ? at(330, 886, slippers('#ff9a8a'), 4.6) + at(510, 886, slippers('#5fae94'), 5)
      : at(250, 860, slippers('#b87a88'), 4.6, 38),
  );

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
          ? closeUp(who, { mood: 'joking', at: [left + 43, top + 56], head: 66, bottom: top + 102 })
          : '',
        `<path d="M${left - 8} ${top + 104}h102v12h-102z" fill="${isLit ? '#fff0d8' : '#2c2c58'}"/>`,
      );
    }).join(''),
  );

/** He sits half way between the houses, and waits for a shoe. */
const dog = (): Drawing =>
  stack(
    `<path d="M-84 40Q-118 300 -84 420H84Q118 300 84 40z" fill="#f2a04c" ${pen(7, '#47201a')}/><path d="M-44 70Q-60 260 -40 400H40Q60 260 44 70z" fill="#fff0dc"/>`,
    dogFace(0, 0, 1.05, 'proud'),
  );

const courtyard = (isLit: boolean): Drawing =>
  stack(
    nightSky(750, 980, isLit ? '#8a5aa8' : '#3a3c80'),
    isLit ? stars(750, 500, 14, 5) : stars(750, 900, 190, 5, 5),
    at(190, 640, houses(370, 330, isLit ? '#4a3f7c' : '#16163a', isLit ? '#ffd98a' : '#16163a', 9, 0.5)),
    house(-40, isLit, 1),
    house(560, isLit, 4),
    `<path d="M0 950H750V${HIGH}H0z" fill="${isLit ? '#6a5478' : '#20204a'}"/><path d="M290 950H460L640 ${HIGH}H110z" fill="${isLit ? '#a88a94' : '#2e2e5e'}"/>`,
    at(375, 830, dog(), 0.42),
    isLit ? glow(375, 900, 520, '#ffd98a', 0.5) : dim(750, HIGH, 0.3, '#10103a'),
  );

export const chapter14: Catalogue = {
  ...panorama(file('screen0'), 'chengdu', 'dusk'),
  [file('screen1.png')]: view(750, HIGH, livingRoom),
  [file('screen2.png')]: view(750, HIGH, asleep),
  [file('screen3.png')]: view(750, HIGH, byCandle),
  [file('screen4.png')]: view(750, HIGH, () => frontDoor(false)),
  [file('screen5.png')]: view(750, HIGH, () => courtyard(false)),
  [file('screen5_lit.png')]: view(750, HIGH, () => courtyard(true)),
  [file('screen6.png')]: view(750, HIGH, () => frontDoor(true)),
};
