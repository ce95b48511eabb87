/** Teoric's route, the welcome: a surprise has hidden in the wrong room. */

import { HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { megaphone } from '#art/kit/people/cast/things/tools';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { type PersonName, person } from '#art/kit/people/person';
import { at, flood, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { lounge } from './places';

const three: PersonName[] = ['fenno', 'jory', 'bram'];

/** As high as their ankles, as everybody sees it who looks down to sign. */
const hides = (): Drawing =>
  stack(
    flood(WIDTH, 700, '#c89a84', '#dcb49c'),
    '<path d="M0 560H750V596H0z" fill="#fff3e4"/>',
    `<path d="M0 596H750V${HEIGHT}H0z" fill="#a87a5c"/><path d="M0 860H750M0 1180H750M210 596L20 ${HEIGHT}M540 596L730 ${HEIGHT}" stroke="#8a6048" stroke-width="6"/>`,
    '<ellipse cx="375" cy="716" rx="400" ry="46" fill="#6a4434" fill-opacity=".5"/>',
    ...three.map((who, i) =>
      person(who, {
        stance: 'attention',
        seen: 'front',
        at: [130 + i * 205, 730],
        metre: 640,
        light: 'room',
      }),
    ),
    at(694, 690, megaphone(), 0.6, 12),
    surface(
      path('-30,-40! 780,-40! 770,572! 640,590 520,570 390,592 260,570 130,590 -20,572!'),
      dyed('#5f7fb8'),
      {
        depth: 30,
        folds: [70, 200, 330, 460, 590, 700].map(x => [path(`${x},-30 ${x - 12},260 ${x + 8},560`), 24]),
      },
    ),
  );

/** Whoever signs slowly sees nothing. */
const tiptoes = (): Drawing =>
  stack(
    at(0, -384, lounge()),
    `<path d="M0 872H750V${HEIGHT}H0z" fill="#a87a5c"/>`,
    ...three.map((who, i) =>
      person(who, {
        stance: 'sneaking',
        facing: 'right',
        mood: 'afraid',
        at: [110 + i * 215, 846 + (i % 2) * 14],
        metre: 300,
        light: 'room',
      }),
    ),
  );

export const wrongRoom = inFolder('pack/chapter11/bg_8/curtain', {
  shoes: whole(hides),
  tiptoes: whole(tiptoes),
});
