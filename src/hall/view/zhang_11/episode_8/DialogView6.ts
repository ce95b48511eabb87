import { component, image, tween } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { caption, fadeTo, hotspot, inTurn, look, moment, wipeTo, zoomTo } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import { dim, folder, panorama } from '#game/common/kit/parts';
import { PhoneCall } from '#game/common/kit/phone/PhoneCall';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { away, chapter11, pack5, pack8 } from '../chapter11';
import { phone } from './phone';
import { report, whenWillYouBeBack } from './words';

const drawer = folder(pack8('drawer'), '.png');
const roof = folder(pack8('roof'), '.png');
const home = folder(pack8('home'), '.png');
const apart = folder(pack8('apart'), '.png');
const heroes = folder(pack8('heroes'), '.png');
/** Her face above his drawer. */
const her = { x: 30, y: 330 };

/** Something that she looks at closely. */
const seen = <const Name extends string>(name: Name, skin: string) =>
  dim(name, image({ x: 95, y: 300, skin }));

/** The training room with his chair in it: while he is there, while he is away, and when he is back. */
export class DialogView6 extends dialogView(
  panorama('town', pack5('trq/dusk')),
  image('doubts', { x: 400, y: 330, skin: home('doubts') }),
  image('taken', { y: 330, skin: home('taken') }),
  image('falls', { y: 20, skin: home('falls') }),
  image('date', { ...her, skin: drawer('date') }),
  image('you', { ...her, skin: drawer('you') }),
  image('why', { ...her, skin: drawer('why') }),
  image('breath', { x: 380, y: 230, skin: drawer('breath') }),
  image('bows', { x: 196, y: 214, skin: heroes('bows') }),
  image('sulks', { skin: roof('sulks') }),
  image('waves', { skin: roof('waves') }),
  seen('sentBack', drawer('sentBack')),
  dim('handsOver', image({ y: 300, skin: away('handsOver') })),
  seen('tickets', apart('tickets')),
  seen('note', away('note')),
  seen('under', away('under')),
  seen('onHisChair', away('onHisChair')),
  component('call', PhoneCall, {}, { phone: away('kexa'), begins: 'talk' }),
  image('hushed', { x: 246, y: 389, skin: away('hushed') }),
  ...phone('wujian_1.png', 'xinxi1.png', 'wujian_2.png'),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen6')),
    visits: [
      { entry: 240, exits: { 349: 350 } },
      { entry: 350, exits: { 439: 440 }, opens: { pause: 0 } },
      { entry: 460, exits: { 479: 480 }, opens: { pause: 0, from: -600 } },
      { entry: 570, exits: { 609: 610 }, opens: { pause: 0, from: -1000 } },
    ],
    during: [
      { from: 240, before: 306, music: 2, x: -1400 },
      { from: 240, to: 241, back: this.atNight },
      { from: 242, to: 250, drawn: home('surprise'), lower: 80 },
      { from: 249, to: 250, shows: ['doubts'] },
      { from: 261, to: 263, drawn: home('surprise'), lower: 80 },
      { from: 262, to: 263, shows: ['taken'] },
      { from: 264, to: 265, drawn: home('crouches'), withLira: true },
      { from: 266, drawn: home('surprise'), lower: 80 },
      { from: 266, line: 1, shows: ['falls'] },
      { from: 271, to: 272, drawn: home('inTheMiddle') },
      { from: 276, to: 280, drawn: home('silence') },
      { from: 301, line: 1, drawn: apart('setsDown') },
      { from: 330, shows: ['handsOver'] },
      { from: 331, to: 340, drawn: drawer('opened'), withLira: true },
      { from: 334, to: 335, shows: ['date'] },
      { from: 336, shows: ['you'] },
      { from: 337, to: 340, shows: ['why'] },
      { from: 338, line: 1, shows: ['breath'] },
      { from: 341, drawn: drawer('left'), withLira: true },
      { from: 305, drawn: 'sulks', withLira: true, shows: ['town'] },
      { from: 305, line: 1, shows: ['waves'] },
      { from: 306, before: 400, music: 1, x: 0 },
      { from: 306, to: 307, drawn: apart('looksBack') },
      { from: 308, line: 1, shows: ['note'] },
      { from: 309, shows: ['note'] },
      { from: 315, to: 316, shows: ['sentBack'] },
      { from: 317, to: 320, drawn: apart('besideHer'), withLira: true },
      { from: 350, to: 360, back: this.atNight },
      { from: 351, to: 353, shows: ['phone'] },
      { from: 360, shows: ['phone'] },
      { from: 400, to: 439, music: 2, x: -1000 },
      { from: 400, shows: ['onHisChair'] },
      { from: 404, shows: ['onHisChair'] },
      { from: 405, line: 1, shows: ['tickets'] },
      { from: 406, shows: ['tickets'] },
      { from: 408, to: 415, shows: ['call'] },
      { from: 413, to: 414, shows: ['hushed'] },
      { from: 422, line: 1, shows: ['under'] },
      { from: 423, to: 424, shows: ['under'] },
      { from: 460, to: 479, music: 1, x: -600 },
      { from: 461, drawn: heroes('folded') },
      { from: 462, table: 'training' },
      { from: 463, to: 467, drawn: heroes('chosen') },
      { from: 463, line: 1, shows: ['bows'] },
      { from: 464, to: 465, shows: ['bows'] },
      { from: 468, line: 1, drawn: apart('seventhTry') },
      { from: 469, drawn: apart('seventhTry') },
      { from: 470, drawn: apart('keepsIt') },
      { from: 570, to: 609, music: 2, x: -1000, back: this.atNight },
      { from: 574, to: 608, table: 'training' },
      { from: 601, to: 603, drawn: apart('fists') },
    ],
    choices: {
      245: choice(answer('装作惊喜', 247), answer('淡定', 261)),
      280: choice(answer('刚刚是他送我过来的。', 282, 'teoric'), answer('我是猜的', 296)),
      406: choice(answer('问问Kexa', 408), answer('等以后问问Teoric', 421)),
      574: choice(answer('期待', 576), answer('紧张', 591)),
    },
    jumps: { 260: 270, 295: 300, 420: 439, 590: 600 },
    beats: {
      305: inTurn(
        fadeTo(() => this.showsHer(0)),
        caption('18:06 四川成都', { pans: () => this.town, panTo: -1000 }),
        moment(() => this.showsHer(1, 500)),
      ),
      306: wipeTo(() => this.standAt(0)),
      351: hotspot({ shows: () => this.phone, plays: () => this.dropsIn }),
      360: inTurn(
        look,
        zoomTo(() => this.phone),
        messenger({
          title: 'Teoric',
          thread: whenWillYouBeBack,
          picks: {
            offers: [
              [pack8('select11.png'), pack8('select1.png')],
              [pack8('select22.png'), pack8('select2.png')],
            ],
            second: report,
          },
          likes: ['teoric'],
          ends: 400,
        }),
      ),
      400: moment(() => this.standAt(-1000)),
    },
    card: { id: 25, role: 3, at: 600, leadsTo: 'wait' },
  };

  private get atNight(): string[] {
    return wide(pack5('screen6_night'));
  }

  /** First the town alone, then whoever stands above it. */
  private showsHer(alpha: number, ms = 0): void {
    tween.to(this.sulks, { alpha }, ms);
  }

  private standAt(x: number): void {
    this.mainbg.x = x;
  }
}
