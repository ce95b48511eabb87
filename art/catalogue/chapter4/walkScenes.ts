/** Where episode 1 happens, and the two hands in the shopping street. */
import { focusLines, heart } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { driftingCloud, sky } from '#art/kit/outdoors/sky';
import { framed } from '#art/kit/panel';
import { halves, panorama } from '#art/kit/panorama';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place, scenery } from '#art/kit/places/place';
import { HIGH, WIDE } from '#art/kit/places/planes';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { frontGarden } from './frontGarden';

const street = scenery('shoppingStreet', 'day');
const modern = { wearing: 'modern' } as const;

/** Houses with a cornice, to be pushed up from below; two small people walk past them. */
const houseFront = (): Drawing =>
  stack(
    at(0, 34, street(750, 860, [1350, 830], 1.35)),
    `<path d="M0 6H750V40H0z" fill="#c98a6a" ${pen(6)}/><path d="M0 40H750v12H0z" fill="#7a4a4a" fill-opacity=".5"/>`,
    person('lira', { stance: 'walking', at: [220, 590], metre: 190, light: 'day' }),
    person('varen', { ...modern, stance: 'box', at: [450, 600], metre: 190, light: 'day' }),
  );

/** Under the wall of the night city: a stone table, and tea. */
const teaTable = (): Drawing =>
  stack(
    '<ellipse cx="390" cy="1330" rx="330" ry="42" fill="#0c0a2c" fill-opacity=".5"/>',
    `<path d="M330 1130h110l26 190h-162z" fill="#4a4484" ${pen(7)}/><ellipse cx="386" cy="1120" rx="290" ry="54" fill="#6a62a8" ${pen(7)}/><ellipse cx="386" cy="1110" rx="290" ry="50" fill="#8a82c4"/>`,
    at(
      380,
      1096,
      `<path d="M-70 0q-16 -84 70 -88q86 4 70 88z" fill="#d8e8f0" ${pen(6)}/><path d="M66 -50q60 -16 52 -60" fill="none" ${pen(16)}/><path d="M66 -50q60 -16 52 -60" fill="none" ${pen(7, '#d8e8f0')}/><circle cy="-96" r="12" fill="#d8e8f0" ${pen(5)}/>`,
    ),
    [164, 264, 596]
      .map(x => at(x, 1108, `<path d="M-30 -34h60l-10 40h-40z" fill="#fff6ea" ${pen(5)}/>`))
      .join(''),
    at(350, 830, steam(120, 180, 0.6)),
  );

/** A shout that slides in from the side: a card with a face. */
const shouter = (draw: Drawing, from: string, to: string): Drawing =>
  framed(
    { width: 300, height: 470 },
    stack(flood(300, 470, from, to, 60), focusLines(300, 470, [150, 200], '#ffffff', 0.7), draw),
  );

/** A close-up across the whole screen. */
const closeShot = (draw: Drawing): Drawing =>
  stack(at(0, 0, street(750, 409, [1300, 620], 3)), glow(375, 200, 420, '#ffd9a0', 0.75), draw);

const hisHand = (): Drawing =>
  closeHand('varen', { ...modern, hold: 'offer', wrist: [240, 300], angle: -24, long: 250, light: 'dusk' });

const scenes: Catalogue = {
  // The sign and the empty chair stand where the scene looks.
  ...halves('pack/chapter4/bg_1/screen6', () =>
    place('trainingRoom', { width: WIDE, height: HIGH, time: 'night', at: [1428, 812], zoom: 1.06 }),
  ),
  ...panorama('pack/chapter4/bg_1/screen2', 'shoppingStreet', 'day'),
  ...panorama('pack/chapter4/bg_1/screen1', 'office', 'day'),
  ...halves('pack/chapter4/bg_1/screen5', frontGarden),
  'pack/chapter4/bg_1/screen3.png': picture(750, HIGH, () =>
    place('gameCity', { width: 750, height: HIGH, time: 'night', at: [1353, 812], people: teaTable() }),
  ),
  'pack/chapter4/bg_1/screen4.png': picture(750, HIGH, () =>
    place('studio', {
      width: 750,
      height: HIGH,
      time: 'day',
      at: [1353, 812],
      people: person('kexa', {
        stance: 'cheering',
        mood: 'joking',
        at: [390, 1400],
        height: 900,
        light: 'stage',
      }),
    }),
  ),
  'pack/chapter4/bg_1/yuebg.png': picture(300, 470, () =>
    shouter(
      closeUp('fenno', { mood: 'surprised', look: { yaw: -24 }, at: [150, 200], head: 290 }),
      '#ffd45a',
      '#ff8a3a',
    ),
  ),
  'pack/chapter4/bg_1/dibg.png': picture(300, 470, () =>
    shouter(
      closeUp('ostan', { mood: 'surprised', look: { yaw: 24 }, at: [150, 200], head: 290 }),
      '#7fd0e8',
      '#3a7ac8',
    ),
  ),
};

const hands: Catalogue = {
  'pack/chapter4/bg_1/shoubg.png': picture(750, 428, () => '<path d="M0 0H750V428H0z" fill="#fff6ea"/>'),
  'pack/chapter4/bg_1/shou1.png': picture(750, 409, () => closeShot(hisHand())),
  // So lightly that she could go at any time.
  'pack/chapter4/bg_1/shou2.png': picture(750, 409, () =>
    closeShot(
      hisHand() +
        closeHand('lira', { hold: 'reach', wrist: [512, 172], angle: 158, long: 220, light: 'dusk' }),
    ),
  ),
  'pack/chapter4/bg_1/aibg1.png': picture(64, 64, () => at(32, 30, heart(54, '#ff5a7a'))),
  'pack/chapter4/bg_1/aibg2.png': picture(50, 50, () => at(25, 24, heart(40, '#ff8aa0'))),
  'pack/chapter4/bg_1/aibg3.png': picture(40, 40, () => at(20, 19, heart(30, '#ffb0c0'))),
  // Lashes along the lower edge; the other lid is the same picture upside down.
  'pack/chapter4/bg_1/yanjing.png': picture(790, 1320, () =>
    stack(
      '<path d="M0 0H790V1210Q395 1330 0 1210z" fill="#1a1024"/>',
      Array.from({ length: 15 }, (_, i) => {
        const x = 60 + i * 48;
        const lean = (x - 395) / 9;
        const y = 1210 + Math.sin((x / 790) * Math.PI) * 58;
        return `<path d="M${x - 9} ${y.toFixed(0)}q${(lean * 0.4).toFixed(0)} 26 ${lean.toFixed(0)} 44q-4 -26 ${(20 - lean).toFixed(0)} -44z" fill="#1a1024"/>`;
      }).join(''),
    ),
  ),
};

const page: Catalogue = {
  'pack/chapter4/bg_1/mainbg1.png': view(750, HIGH, () =>
    stack(
      sky(750, HIGH, 'day'),
      glow(390, 1350, 900, '#ffd08a', 0.9),
      at(0, 1240, houses(750, 384, '#b8a0b8', '#fff0c0', 9, 0.12)),
    ),
  ),
  'pack/chapter4/bg_1/sun.png': picture(140, 140, () =>
    stack(glow(70, 70, 70, '#fff0b0', 1), '<circle cx="70" cy="70" r="42" fill="#fff6d0"/>'),
  ),
  'pack/chapter4/bg_1/yun.png': picture(1895, 420, () =>
    stack(
      at(0, 60, driftingCloud(820, 260, '#ffffff', '#f4e4e0', 4)),
      at(760, 0, driftingCloud(620, 220, '#ffffff', '#f4e4e0', 8)),
      at(1290, 120, driftingCloud(600, 240, '#ffffff', '#f4e4e0', 15)),
    ),
  ),
  'pack/chapter4/bg_1/hourse.png': picture(750, 900, houseFront),
};

export const walkScenes: Catalogue = { ...scenes, ...hands, ...page };
