import { animation, box, component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { moment, pan, pause, zoomTo } from '#game/common/kit/beats';
import { windowChat } from '#game/common/kit/chats';
import { game } from '#game/common/kit/games';
import { KeyDuel } from '#game/common/kit/games/KeyDuel';
import { centred, dim, folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { grows, shows } from '#game/common/kit/tracks';
import { chapter6, pack2, sound } from '../chapter6';
import { ResGroupsConfigs6 } from '../files';
import { inTheGame } from './words';

const left = folder(pack2('left'), '.png');

/** The arena: a name on a screen, four keys that decide a match, and a photo for which she does not duck. */
export class DialogView1 extends dialogView(
  image('booth', { skin: pack2('screen5.png') }),
  image('desk', { skin: pack2('screen3.png') }),
  image('alone', { skin: left('alone') }),
  image('him', { y: 90, skin: left('him') }),
  image('spent', { y: 90, skin: left('spent') }),
  image('seen', { x: 400, y: 400, skin: left('seen') }),
  image('fights', { x: 70, y: 270, skin: left('fights') }),
  image('blink', { skin: left('blink') }),
  image('runs', { x: 100, y: 160, skin: pack2('steps/runs.png') }),
  image('hears', { y: 160, skin: pack2('steps/hears.png') }),
  image('cold', { x: 160, y: 60, skin: pack2('aside/cold.png') }),
  image('stays', { x: 115, y: 130, skin: pack2('photo/stays.png') }),
  image('bigScreen', { x: 25, y: 200, skin: pack2('subg1.png') }),
  dim(
    'victory',
    image(
      { x: 22, y: 300, skin: pack2('subg2.png') },
      image('cup', { x: 349, y: 404, ...centred, skin: pack2('winbg.png') }),
    ),
  ),
  inFront(
    component('duel', KeyDuel, {}, { skins: pack2(''), tip: 'jiantipbg', sound: sound(18) }),
    box(
      'cameras',
      {},
      image(
        'flash',
        { x: -393, y: -158, skin: pack2('shangguang1.png') },
        image('secondFlash', { x: 710, y: 744, skin: pack2('shangguang2.png') }),
      ),
    ),
  ),
  animation('wins', { cup: grows(5) }),
  animation('flashes', { flash: { visible: shows(4, 10) }, secondFlash: { visible: shows(7) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    back: wide(pack2('screen1')),
    visits: [
      {
        entry: 100,
        exits: { 199: 200 },
        opens: { caption: '14:52 全明星嘉年华', from: -1860, panTo: -1064 },
        isSilentAfter: true,
      },
      { entry: 400, exits: { 459: 460 }, opens: { pause: 0 } },
      { entry: 480, exits: { 599: 600 } },
    ],
    during: [
      { from: 100, to: 199, music: 2, ambience: 8, x: -1064 },
      { from: 103, before: 117, shows: ['bigScreen'] },
      { from: 117, x: -1860, shows: ['desk'] },
      { from: 118, before: 129, x: -460 },
      { from: 129, drawn: pack2('steps/walks.png'), withLira: true },
      { from: 129, line: 1, shows: ['runs'] },
      { from: 130, shows: ['desk'] },
      { from: 134, shows: ['desk'] },
      { from: 135, drawn: pack2('steps/walks.png'), withLira: true },
      { from: 154, to: 157, shows: ['booth'] },
      { from: 155, to: 156, shows: ['desk'] },
      { from: 161, drawn: pack2('aside/wall.png') },
      { from: 163, line: 1, drawn: pack2('aside/lunch.png') },
      { from: 168, drawn: pack2('aside/lunch.png') },
      { from: 168, shows: ['cold'] },
      { from: 400, to: 459, music: 4, ambience: 8, x: -1064 },
      { from: 420, to: 435, shows: ['booth'] },
      { from: 420, to: 422, shows: ['desk'] },
      { from: 431, shows: ['desk'] },
      { from: 436, shows: ['desk'] },
      { from: 438, shows: ['desk'] },
      { from: 443, to: 448, drawn: 'alone', withLira: true },
      { from: 445, to: 447, shows: ['him'] },
      { from: 446, shows: ['seen'] },
      { from: 447, shows: ['fights'] },
      { from: 448, shows: ['spent', 'seen'] },
      { from: 449, drawn: 'blink' },
      { from: 480, to: 599, music: 3, ambience: 8, x: -1064 },
      { from: 483, shows: ['victory'] },
      { from: 484, drawn: pack2('steps/walks.png'), withLira: true, shows: ['hears'] },
      { from: 489, to: 491, drawn: pack2('photo/blinks.png') },
      { from: 491, shows: ['stays'] },
      { from: 489, to: 490, shows: ['cameras'] },
      { from: 497, drawn: pack2('photo/print.png') },
    ],
    jumps: { 421: 423, 434: 441 },
    beats: {
      103: pause(1500, () => {}, { ends: 'next', hidesButtons: true }),
      117: pan(-1860),
      118: pan(-460),
      129: pan(-1064),
      154: zoomTo(() => this.mainbg, 'row'),
      402: game(
        () => this.duel,
        hasWon => (hasWon ? 420 : 422),
      ),
      423: windowChat({
        thread: inTheGame,
        tip: '点击此处开始对话',
        skins: pack2(''),
        ends: { waitsAt: 424 },
      }),
      424: game(
        () => this.duel,
        hasWon => (hasWon ? 430 : 435),
      ),
      483: moment(() => this.wins.play(), 'wait'),
      489: this.photo,
      490: this.photo,
    },
    card: { id: 10, role: 4, at: 496, leadsTo: 'wait' },
    frees: { 400: ResGroupsConfigs6.clearTiaoMan2 },
  };

  private get photo() {
    return moment(() => {
      this.show(this.cameras);
      this.flashes.play();
    });
  }
}
