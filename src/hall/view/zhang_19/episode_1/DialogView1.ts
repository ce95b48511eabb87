import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { caption } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter19, hall, pack } from '../chapter19';
import { thanks } from './words';

/** The archery hall: first breathe, then let go. */
export class DialogView1 extends dialogView(
  image('applause', { x: 230, y: 480, skin: hall('applause') }),
  image('looksBack', { x: 120, y: 90, skin: hall('looksBack') }),
  image('inhale', { x: 190, y: 300, skin: hall('inhale') }),
  image('breathes', { y: 265, skin: hall('breathes') }),
  image('taken', { y: 100, skin: hall('taken') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter19,
    back: [pack('screen1_1.jpg')],
    visits: [
      {
        entry: 100,
        exits: { 249: 250 },
        opens: { pause: 0, after: messenger({ title: 'Teoric', thread: thanks, ends: 141 }) },
        end: '射箭篇 完',
        lastWords: 238,
      },
    ],
    during: [
      { from: 100, music: 1 },
      { from: 141, to: 250, music: 2 },
      { from: 144, to: 146, drawn: hall('proud') },
      { from: 159, to: 160, drawn: hall('covered'), withLira: true },
      { from: 164, to: 166, drawn: hall('ceiling') },
      { from: 167, to: 169, drawn: hall('shoe') },
      // He stands behind her, and holds half of it.
      { from: 172, to: 180, drawn: hall('drawn'), withLira: true },
      { from: 186, to: 196, drawn: hall('drawn'), withLira: true },
      { from: 190, to: 195, shows: ['looksBack'] },
      { from: 196, shows: ['inhale'] },
      { from: 201, to: 205, drawn: hall('six') },
      { from: 205, shows: ['applause'] },
      { from: 206, to: 221, drawn: hall('near'), withLira: true },
      { from: 213, to: 220, shows: ['breathes'] },
      { from: 223, to: 227, drawn: hall('morning') },
      { from: 238, to: 241, drawn: hall('embroidered') },
      { from: 244, to: 249, drawn: hall('lent') },
      { from: 246, to: 249, shows: ['taken'] },
    ],
    beats: { 141: caption('09:12 射箭馆') },
    choices: {
      152: choice(answer('闭左眼', 154), answer('闭右眼', 161)),
      169: choice(answer('你教我吧', 171), answer('其实刚刚两箭都是热身', 181)),
      207: choice(answer('你离我太近了', 209), answer('没什么', 221)),
    },
    jumps: { 160: 164, 180: 188, 220: 222 },
    card: { id: 43, role: 3, at: 200 },
  };
}
