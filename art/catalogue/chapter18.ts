/** The game story: an order at noon, two machines at the bureau, and her room until midnight. */
import { panorama } from '#art/kit/panorama';
import { notice } from '#art/kit/phone/phone';
import { messages, telephone } from '#art/kit/phone/sets';
import { at, pen, stack, words } from '#art/kit/shapes';
import { battle } from '#art/kit/things/computers';
import type { Catalogue, Drawing } from '#art/picture';
import { order } from '#game/hall/view/zhang_18/episode_1/words';
import { untilMidnight } from './sideStories/untilMidnight';
import { varenAtMidnight } from './sideStories/varen';

const file = (name: string): string => `pack/chapter14/${name}`;

const machine = (colour: string, seed: number): Drawing =>
  stack(
    `<path d="M-120 0V-300l24 -40V-620H96v280l24 40V0z" fill="${colour}" ${pen(7)}/><path d="M-96 -620H96v70H-96z" fill="#2a2450" ${pen(6)}/>`,
    words('夜归', 0, -570, 48, '#ffd27a'),
    at(-76, -530, `<svg width="152" height="170" viewBox="0 0 152 170">${battle(152, 170, seed)}</svg>`),
    `<path d="M-80 -534H80v178H-80z" fill="none" ${pen(8, '#1c1838')}/><path d="M-110 -336H110l10 40H-120z" fill="#f4e6d0" ${pen(6)}/><circle cx="-56" cy="-326" r="14" fill="#e8504a" ${pen(4)}/><circle cx="20" cy="-318" r="10" fill="#5fb8c8" ${pen(3)}/><circle cx="56" cy="-318" r="10" fill="#ffd24a" ${pen(3)}/>`,
    at(0, -170, `<path d="M-84 -46H84V46H-84z" fill="#fffdf4" ${pen(5)}/>`, 1, -4),
    words('仅供测试', 0, -158, 34, '#c8403a', 'transform="rotate(-4)"'),
  );

/** “For testing only.” */
const machines = (): Drawing =>
  stack(at(890, 1500, machine('#5f7fc8', 4), 1.4), at(1460, 1500, machine('#c85a4a', 9), 1.4));

export const chapter18: Catalogue = {
  ...varenAtMidnight,
  ...untilMidnight,
  ...panorama(file('screen6'), 'newTrainingRoom', 'day'),
  ...panorama(file('screen2'), 'bureau', 'dusk', { people: machines }),
  ...panorama(file('screen5'), 'bedroomAfterFire', 'night'),
  ...telephone(
    [file('wu_iphone.png'), file('wu_iphone2.png'), file('wu_iphone1.png')],
    ['12:21', '星期三'],
    notice('varen', 'Varen', '晚上送我，不许哭。'),
  ),
  ...messages(order, 'varen'),
};
