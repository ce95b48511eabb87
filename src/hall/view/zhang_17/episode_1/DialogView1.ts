import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { caption, inTurn, look, pan } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter17, pack, pool } from '../chapter17';
import { present } from './words';

/** The pool, from end to end: he swims it in a sentence. */
export class DialogView1 extends dialogView(
  image('grasped', { x: 220, y: 160, skin: pack('grasped.png') }),
  image('deep', { x: 40, y: 260, skin: pool('deep.png') }),
  image('ring', { x: 430, y: 520, skin: pool('ring.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter17,
    back: wide('pack/chapter16/screen1'),
    visits: [
      {
        entry: 100,
        exits: { 229: 230 },
        opens: { pause: 0, after: messenger({ title: 'Halden', thread: present, ends: 141 }) },
        end: '游泳篇 完',
        lastWords: 217,
      },
    ],
    during: [
      { from: 100, to: 160, music: 1 },
      { from: 141, to: 160, x: -1100 },
      { from: 161, to: 230, music: 2, x: 0 },
      { from: 147, line: 1, drawn: pool('laneThree.png') },
      { from: 148, drawn: pool('laneThree.png') },
      { from: 162, to: 163, drawn: pool('drifts.png'), withLira: true },
      { from: 165, to: 167, drawn: pack('under.png') },
      { from: 167, shows: ['grasped'] },
      { from: 168, drawn: pool('held.png'), withLira: true },
      { from: 174, drawn: pool('held.png'), withLira: true },
      { from: 174, shows: ['deep'] },
      { from: 176, drawn: pack('under.png') },
      { from: 177, to: 185, drawn: pool('held.png'), withLira: true },
      // one metre twenty
      { from: 183, to: 185, shows: ['deep'] },
      { from: 186, to: 192, drawn: pool('calf.png'), withLira: true },
      { from: 194, to: 196, drawn: pool('boy.png') },
      { from: 199, to: 204, drawn: pool('offers.png') },
      // She lies on his hand and looks up.
      { from: 205, to: 210, drawn: pack('lesson.png') },
      { from: 213, to: 221, drawn: pool('feet.png'), withLira: true },
      { from: 216, to: 221, shows: ['ring'] },
      { from: 222, to: 224, drawn: pool('towel.png'), withLira: true },
    ],
    beats: {
      141: caption('13:27 游泳馆', { from: 0, panTo: -1100 }),
      145: inTurn(pan(0), pan(-1100)),
      // The music changes as the camera sets off.
      161: inTurn(look, pan(0)),
    },
    choices: {
      174: choice(answer('立马推开他', 176), answer('生命重要，抱着就抱着吧', 181)),
      201: choice(answer('要', 203), answer('不要', 211)),
    },
    jumps: { 180: 186, 210: 216 },
    card: { id: 39, role: 2, at: 172 },
  };
}
