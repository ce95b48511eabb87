/** What comes from Teoric: a call without words, a photo, two notices, and voices with wind in them. */
import { colours } from '#art/kit/colours';
import { surface, write } from '#art/kit/interface/parts';
import { houses } from '#art/kit/outdoors/houses';
import { sky } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { closeUp } from '#art/kit/people/person';
import { offer } from '#art/kit/phone/chat';
import { calling, notice, phone, slideKnob } from '#art/kit/phone/phone';
import { messages, telephone } from '#art/kit/phone/sets';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, patch, picture, through, view } from '#art/picture';
import { wallpaper } from '#art/skeletons/vanish';
import type { Thread } from '#game/common/kit/chat/messages';
import { fromAfar, report, whenWillYouBeBack } from '#game/hall/view/zhang_11/episode_8/words';

const eight = (name: string): string => `pack/chapter11/bg_8/${name}.png`;
const trq = (name: string): string => `pack/chapter11/bg_5/trq/${name}.png`;

const { paper, sand } = colours;

/** Six in the morning: the training room, where a machine has been on all night. */
const call = (): Drawing =>
  calling(
    'Teoric',
    place('newTrainingRoom', { width: 750, height: 1624, time: 'dusk', at: [1353, 812] }),
    stack(
      flood(258, 258, '#cfe6f8', '#5f96c8'),
      closeUp('teoric', { wearing: 'club', look: { yaw: 18 }, at: [129, 144], head: 200 }),
    ),
  );

/** A phone on the whole screen, with a little of the scene round it. */
const held = (time: string, shows: Drawing): Drawing => at(57.4, 184, phone(time, shows).draw(), 1.0262);

/** The window of her dormitory, from below, before anybody is awake. */
const herWindow = (asks = false): Drawing =>
  held(
    '09:05',
    stack(
      `<rect width="572" height="1172" fill="${colours.night}"/>`,
      `<svg y="150" width="572" height="820" viewBox="0 0 572 820">${sky(572, 820, 'dusk')}${at(0, 150, houses(572, 300, '#6a6a9c', '#8a86b0', 9, 0))}<path d="M70 120H520V820H70z" fill="#b8aac0"/><path d="M50 96H540V130H50z" fill="#8a7a9c"/>${[
        0, 1, 2, 3,
      ]
        .map(row =>
          [0, 1, 2]
            .map(
              column =>
                `<path d="M${112 + column * 134} ${170 + row * 160}h98v110h-98z" fill="#3f3c68" ${pen(5, '#6a5f88')}/><path d="M${161 + column * 134} ${170 + row * 160}v110" ${pen(5, '#6a5f88')}/>`,
            )
            .join(''),
        )
        .join(
          '',
        )}<circle cx="295" cy="226" r="92" fill="none" ${pen(8, '#ffcf7a')} stroke-dasharray="26 16"/>${at(60, 820, streetTree('#4f7a6c', 4, 360), 1.1)}</svg>`,
      write('Teoric', 286, 104, { size: 40, fill: paper }),
      write('五点五十八分', 286, 1032, { size: 44, fill: paper }),
      asks ? write('（轻触继续）', 286, 1096, { size: 28, fill: sand }) : '',
    ),
  );

/** A phone that shows her wallpaper to the edges. */
const lit = (shown: Drawing): Drawing =>
  surface({
    x: -24,
    y: -28,
    width: 627,
    height: 1253,
    radius: 54,
    fill: ['#4a3560', '#22152f'],
    edge: colours.mauve,
    edgeWidth: 5,
  }) + through(579, 1197, shown, fill => `<rect width="579" height="1197" rx="22" fill="${fill}"/>`);

/** What she could write first, and the same while it is touched. */
const picks = (number: 1 | 2, { messages: [, first] }: Thread): Catalogue => ({
  [eight(`select${number}${number}`)]: offer(first?.text ?? ''),
  [eight(`select${number}`)]: offer(first?.text ?? '', true),
});

const track = (): Drawing =>
  `<rect x="4" y="4" width="436" height="92" rx="46" fill="${colours.night}" fill-opacity=".8" ${pen(5, colours.lamp)}/>`;

export const phones: Catalogue = {
  [eight('iphone1')]: view(750, 1624, call),
  [eight('iphone2')]: picture(750, 1624, () => herWindow()),
  [eight('asks')]: patch(
    picture(750, 1624, () => herWindow(true)),
    240,
    1300,
    270,
    80,
  ),
  ...telephone(
    [eight('wujian_1'), eight('xinxi1'), eight('wujian_2')],
    ['00:12', '星期日'],
    notice('teoric', 'Teoric', '看了。'),
  ),
  ...telephone(
    [eight('wujian_3'), eight('yuyin'), eight('wujian_4')],
    ['10:29', '星期五'],
    notice('teoric', 'Teoric', '[语音] 1秒'),
  ),
  ...picks(1, whenWillYouBeBack),
  ...picks(2, report),
  ...messages(whenWillYouBeBack, 'teoric'),
  ...messages(report, 'teoric'),
  ...messages(fromAfar, 'teoric'),
  [trq('wu1')]: picture(750, 1624, () =>
    stack(
      dim(750, 1624, 0.5, '#120c24'),
      at(87, 247, lit(wallpaper(579, 1197))),
      write('09:40', 376, 420, { size: 120, fill: paper }),
      write('星期五', 376, 510, { size: 38, fill: paper }),
    ),
  ),
  [trq('wu2')]: slideKnob(),
  [trq('wu3')]: picture(444, 100, track),
  [trq('wu4')]: picture(750, 1290, () => at(86, 47, lit(wallpaper(579, 1197, true)))),
};
