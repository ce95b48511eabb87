/** Episode 1: a doorbell, a dark house, and somebody who calls. */
import { animation, component, image } from '#engine';
import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { across } from '#game/common/kit/across';
import { hotspot, inTurn, pan, wipeTo, zoomTo } from '#game/common/kit/beats';
import { closer } from '#game/common/kit/camera';
import { messenger } from '#game/common/kit/chats';
import { game } from '#game/common/kit/games';
import { TapThrough } from '#game/common/kit/games/TapThrough';
import type { Page } from '#game/common/kit/page';
import { dim } from '#game/common/kit/parts';
import { PhoneCall } from '#game/common/kit/phone/PhoneCall';
import { hangsUp, rings } from '#game/common/kit/phones';
import { Rain } from '#game/common/kit/props/Rain';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { goes, shows } from '#game/common/kit/tracks';
import { chapter20, pack, StepInfo20, sound, strips20 } from './shared';
import { darkHouse } from './words';

class LivingRoom extends dialogView(
  image('curtain', { skin: pack('curtain.png') }),
  component('rain', Rain),
  component(
    'bell',
    TapThrough,
    {},
    { x: 375, y: 1500, looks: [4, 3, 2, 1, 0].map(left => pack(`bell${left}.png`)) },
  ),
) {
  override readonly scene: Scene<this> = {
    ...chapter20,
    back: wide(pack('room')),
    visits: [
      {
        entry: 100,
        exits: { 119: 200 },
        opens: { title: true, caption: '21:12 Lira客厅', from: 0, panTo: -600 },
      },
    ],
    during: [
      { from: 100, to: 119, music: 2, ambience: 13 },
      { from: 107, drawn: pack('bell_rings.png'), lower: 100 },
      { from: 112, to: 119, x: 0, scale: 1.1 },
      { from: 113, to: 114, shows: ['curtain'], blur: 4 },
      { from: 115, shows: ['rain'] },
    ],
    choices: { 105: choice(answer('拔掉电源', 106), answer('去开门', 110, 'varen')) },
    jumps: { 108: 110 },
    beats: {
      111: wipeTo(),
      112: inTurn(pan(0), closer(1.1)),
      114: across({ way: 200, drags: () => this.curtain }),
      116: game(() => this.bell),
    },
  };
}

class Stairs extends comicPage(image({ skin: pack('stairs.png') })) {
  override readonly page: Page<this> = {
    layer: 2,
    at: 201,
    hasGuide: true,
    strip: { end: 205, leadsTo: 206 },
  };
}

/** The reader pulls the street up, and one window lights up. */
class Street extends comicPage(
  image('street', { skin: pack('street.png') }, image('lamp', { x: 420, y: 610, skin: pack('lamp.png') })),
  animation('lights', { lamp: { alpha: goes(0, 1, 6) } }),
) {
  override readonly page: Page<this> = {
    layer: 3,
    at: 207,
    until: 208,
    swipes: [{ plays: 'lights' }],
    drag: { part: 'street', top: 0, rest: 400 },
    leadsTo: 209,
  };
}

class Pavement extends dialogView(
  dim(
    'phone',
    image({ x: 65, y: 198, skin: pack('phone.png') }, image('news', { x: 28, skin: pack('news.png') })),
  ),
  component('call', PhoneCall, {}, { phone: pack('call.png'), begins: 'slide', sound: sound(25) }),
  animation('drops', { news: { visible: shows(12), y: goes(-200, 300, 8, 12) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter20,
    back: [pack('pavement.png')],
    visits: [{ entry: 300, exits: { 350: 350 }, opens: { caption: '21:40 楼下' } }],
    during: [
      { from: 300, to: 350, music: 1 },
      { from: 331, to: 333, shows: ['call'] },
    ],
    beats: {
      302: inTurn(
        hotspot({ shows: () => this.phone, plays: () => this.drops, waits: 500 }),
        zoomTo(() => this.phone),
      ),
      310: messenger({ title: 'Halden', thread: darkHouse, ends: 320 }),
      330: rings(() => this.call),
      334: hangsUp(() => this.call),
    },
    card: { id: 24, role: 2, at: 340 },
  };
}

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo20,
    start: LivingRoom,
    entries: { 200: 'comic', 209: { scene: Pavement, set: 300 } },
    comic: {
      pages: [Stairs, Street],
      turns: [{ at: 206 }],
      strip: {
        ...strips20,
        panels: {
          202: {
            art: [image('long1', { x: 25, skin: pack('long1.png') })],
            bubbles: [
              [420, 300, 0.5, 1],
              [200, 1100, 0.5, 0.5],
            ],
          },
          203: { art: [image('long2', { x: 25, skin: pack('long2.png') })], bubbles: [[300, 700, 0.5, 0]] },
          204: { art: [image('long3', { x: 25, skin: pack('long3.png') })], bubbles: [[380, 900, 0.5, 0]] },
        },
      },
    },
  };
}
