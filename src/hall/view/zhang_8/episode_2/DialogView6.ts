import { animation, component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { changeTo, hotspot, inTurn, pause, wipeTo } from '#game/common/kit/beats';
import { game } from '#game/common/kit/games';
import { TapThrough } from '#game/common/kit/games/TapThrough';
import { centred, dim, panorama } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { zoomInto } from '#game/common/kit/Transition';
import { grows } from '#game/common/kit/tracks';
import { chapter8, pack2, sound } from '../chapter8';
import { Prompt } from './Prompt';
import { Remote } from './Remote';
import { Update } from './Update';

const upTo = (last: number, picture: string): string[] =>
  Array.from({ length: last }, (_, i) => pack2(`${picture}${i + 1}.png`));

/** An afternoon at home: four channels, a bag of crisps, eight dumplings and an update. */
export class DialogView6 extends dialogView(
  image('television', { x: 376, y: 411, ...centred, skin: pack2('dianshi/page1.png') }),
  component('remote', Remote),
  panorama('city', pack2('screen0')),
  dim('dusk'),
  component('hint', Prompt, { x: 197, y: 956 }, { skin: pack2('lingshi/tip.png'), x: 100, y: -36 }),
  component(
    'bag',
    TapThrough,
    {},
    {
      x: 375,
      y: 812,
      looks: upTo(5, 'lingshi/ling'),
      sounds: [sound(16), sound(17)],
    },
  ),
  image(
    'table',
    { skin: pack2('jiaozibg1.png') },
    image('pop2', { x: 363, y: 414, ...centred, scale: 0, skin: pack2('pop2.png') }),
  ),
  image('laid', { skin: pack2('jiaozibg0.png') }),
  component(
    'plate',
    TapThrough,
    {},
    {
      x: 358,
      y: 385,
      looks: ['', ...upTo(8, 'jiaozi')],
      sounds: [sound(12)],
      isWide: true,
    },
  ),
  image(
    'stillChewing',
    { skin: pack2('jiaozibg2.png') },
    image('pop1', { x: 410, y: 718, anchorX: 0.5, anchorY: 1, skin: pack2('pop1.png') }),
  ),
  component('update', Update),
  animation('protests', { pop2: grows(7) }),
  animation('admits', { pop1: grows(7) }),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: [pack2('dianshi/screen1.png')],
    pansSteadily: true,
    visits: [
      {
        entry: 230,
        exits: { 249: 250 },
        opens: {
          caption: '15:36 四川成都',
          isSilent: true,
          pans: () => this.city,
          from: 0,
          panTo: -953,
          after: changeTo(() => zoomInto(this.city), {
            beneath: () => {
              this.city.alpha = 0;
            },
          }),
        },
      },
    ],
    during: [
      { from: 230, to: 249, music: 1 },
      { from: 230, shows: ['television', 'remote', 'city'] },
      { from: 231, to: 240, shows: ['television', 'remote'] },
      { from: 233, shows: ['television', 'remote', 'dusk'] },
      { from: 235, to: 241, shows: ['laid'] },
      { from: 242, shows: ['table'] },
      { from: 236, shows: ['stillChewing'] },
      { from: 237, to: 249, shows: ['update'] },
    ],
    beats: {
      231: game(() => this.remote.pointedAt(this.television)),
      233: inTurn(
        hotspot({ shows: () => this.hint, keepsButtons: true }),
        game(() => this.bag),
      ),
      235: wipeTo(undefined, 'next'),
      242: inTurn(
        pause(300, () => this.protests.play()),
        game(() => this.plate),
      ),
      236: pause(500, () => this.admits.play()),
      237: game(() => this.update),
    },
  };
}
