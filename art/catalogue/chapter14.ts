/** The blackout story: a town without light, a thief who lines up shoes, a candle, and seventeen metres. */
import { lampAt } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { panorama } from '#art/kit/panorama';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeUp } from '#art/kit/people/person';
import { inLight } from '#art/kit/places/inLight';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { slippers } from '#art/kit/things/decoration';
import { type Catalogue, type Drawing, uid, view } from '#art/picture';
import { candle } from './album/keepsakes';
import { courtyard, inTheCourtyard } from './sideStories/courtyard';
import { blanket, haldenAtNight } from './sideStories/halden';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter15/${name}`;

const livingRoom = (): Drawing =>
  place('livingRoom', { width: 750, height: HIGH, time: 'night', at: [1480, 812] });

const noPower = (): Drawing => stack(livingRoom(), dim(750, HIGH, 0.74, '#0c0a2c'));

const byCandle = (): Drawing =>
  stack(
    noPower(),
    glow(190, 700, 560, '#ffb45a', 0.55),
    `<path d="M60 848H320V876H60z M90 876h24v300h-24z M266 876h24v300h-24z" fill="#7a4c44" ${pen(6, '#1c1838')}/>`,
    at(190, 800, candle(), 0.8),
  );

const sleeper = (open: number): Drawing =>
  closeUp('lira', {
    mood: { open, smile: -0.1, blush: 0.6, brow: 0.3 },
    look: { yaw: 14 },
    at: [0, 0],
    head: 470,
    bottom: 900,
  });

/** Cut out as a whole: drawing by drawing, its edge would show on her cheek. */
const shutEye = (): Drawing => {
  const id = uid('e');
  return `<mask id="${id}" maskUnits="userSpaceOnUse"><path d="M-46 -10H110V96H-46z" fill="#ffffff"/></mask><g mask="url(#${id})">${sleeper(0)}</g>`;
};

/** Whoever looks closely sees that she looks, too: with one eye. */
const asleep = (): Drawing =>
  stack(
    flood(750, HIGH, '#c86a58', '#8a3f4c', 20),
    surface(path('-30,640 90,520 300,480 560,520 790,560! 790,1000! -30,1000!'), dyed('#fff0dc'), {
      depth: 30,
    }),
    at(330, 560, stack(sleeper(0.42), shutEye()), 1, -62),
    blanket(),
    // a torch on the floor, and its light from the ceiling
    lampAt(750, HIGH, [520, 360], 1150, [
      [0, '#fff0d0'],
      [0.4, '#e0a890'],
      [1, '#3a2c74'],
    ]),
  );

/** The inside of her front door. A torch shines in, and then about, as soon as somebody `hasCome`. */
const frontDoor = (isOpen: boolean, hasCome = isOpen): Drawing =>
  stack(
    flood(750, 770, '#4a5284', '#343a68'),
    `<path d="M0 750H750V${HIGH}H0z" fill="#3a3060"/><path d="M0 830H750M0 950H750M0 1110H750M0 1320H750M230 750V830M520 830V950M140 950V1110M600 1110V1320M280 1110V1320" ${pen(5, '#2a2450')}/><path d="M640 210H750" ${pen(12, '#6a5a80')}/><path d="M672 214Q650 330 660 560H750V214z" fill="#c89a3a"/><path d="M0 740H750v20H0z" fill="#4c4c74"/>`,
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
          hasCome ? '' : glow(510, 430, 150, '#dfe8ff', 0.5),
          `<circle cx="510" cy="430" r="30" fill="#8a92b8" ${pen(6, '#1c1838')}/><path d="M510 430L410 ${hasCome ? 430 : 470}" ${pen(30, '#1c1838')}/><path d="M510 430L410 ${hasCome ? 430 : 470}" ${pen(18, '#c4cce8')}/>`,
          hasCome
            ? glow(390, 860, 430, '#ffe6a8', 0.9)
            : '<path d="M380 390q-18 40 0 84M352 378q-28 52 0 112" fill="none" stroke="#c4cce8" stroke-width="8" stroke-linecap="round"/>',
        ),
    // Hers lie as they fell, until somebody has been here.
    hasCome && !isOpen
      ? at(310, 800, slippers('#ff9a8a'), 4.6) + at(490, 800, slippers('#5fae94'), 5)
      : at(270, 806, slippers('#b87a88'), 4.6, 38),
  );

export const chapter14: Catalogue = {
  ...haldenAtNight,
  ...inTheCourtyard,
  ...panorama(file('screen0'), 'chengdu', 'dusk'),
  [file('screen1.png')]: view(750, HIGH, livingRoom),
  [file('screen1_dark.png')]: view(750, HIGH, noPower),
  [file('screen2.png')]: view(750, HIGH, asleep),
  [file('screen3.png')]: view(750, HIGH, byCandle),
  [file('screen4.png')]: inLight([510, 430], () => frontDoor(false), '#5a5aa0'),
  [file('screen5.png')]: view(750, HIGH, () => courtyard(false)),
  [file('screen5_lit.png')]: view(750, HIGH, () => courtyard(true)),
  [file('screen6.png')]: inLight([400, 560], () => frontDoor(true), '#5a5aa0'),
  [file('screen6_shut.png')]: inLight([400, 800], () => frontDoor(false, true), '#5a5aa0'),
};
