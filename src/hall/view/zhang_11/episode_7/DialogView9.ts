import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { caption } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import { folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5, pack7 } from '../chapter11';
import { catCommittee } from './words';

const spoons = folder(pack7('spoons'), '.png');
const shoulder = folder(pack7('shoulder'), '.png');

/** A park on the morning of the finals: somebody who has never asked for anything wants three things. */
export class DialogView9 extends dialogView(
  image('eats', { x: 330, y: 200, skin: spoons('eats') }),
  image('asks', { x: 330, y: 460, skin: spoons('asks') }),
  image('second', { x: 60, y: 200, skin: spoons('second') }),
  image('shy', { x: 380, y: 220, skin: spoons('shy') }),
  image('remembers', { x: 380, y: 220, skin: spoons('remembers') }),
  image('whole', { x: 200, y: 200, skin: shoulder('whole') }),
  image('sleeps', { x: 340, y: 400, skin: shoulder('sleeps') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen28.png')],
    visits: [
      {
        entry: 450,
        exits: { 539: 540 },
        opens: {
          pause: 0,
          after: messenger({
            title: 'ZEKO饲养委员会',
            thread: catCommittee,
            isReadOnly: true,
            ends: 501,
          }),
        },
      },
    ],
    during: [
      { from: 450, before: 501, music: 5, ambience: 13 },
      { from: 501, to: 540, music: 22, ambience: 13 },
      { from: 505, to: 514, drawn: spoons('lastOne'), withLira: true },
      { from: 515, to: 519, drawn: spoons('first') },
      { from: 519, shows: ['second'] },
      { from: 520, to: 524, drawn: spoons('lastOne'), withLira: true },
      { from: 509, shows: ['eats'] },
      { from: 510, to: 514, shows: ['asks'] },
      { from: 520, to: 524, shows: ['asks'] },
      { from: 520, to: 523, shows: ['shy'] },
      { from: 524, shows: ['remembers'] },
      { from: 525, to: 531, drawn: shoulder('half'), withLira: true },
      { from: 525, line: 1, shows: ['whole'] },
      { from: 526, to: 531, shows: ['whole'] },
      { from: 530, to: 531, shows: ['sleeps'] },
    ],
    beats: { 501: caption('08:12 某公园') },
    card: { id: 23, role: 2, at: 534, leadsTo: 'wait' },
  };
}
