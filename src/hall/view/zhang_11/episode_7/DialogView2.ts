import { box, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import { folder, panorama } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { basin, chapter11, pack2, pack5, pack7 } from '../chapter11';

const car = folder(pack7('car'), '.png');
const GATE = -858;
/** Through the rear window. */
const behind = { y: 150, scale: 0.6 };
const seat = image({ skin: pack5('screen29.png') });

/** The gate of the camp, two boxes and a wash basin; then his car, and somebody who stays behind. */
export class DialogView2 extends dialogView(
  box('car', {}, panorama('gate', pack5('screen24'), { ...behind, x: -371 }), seat),
  box('drives', {}, panorama('street', pack2('screen12'), { ...behind, x: -500 }), seat),
  image('proud', { x: 400, y: 250, skin: basin('proud') }),
  image('asks', { x: 190, y: 300, skin: car('asks') }),
  image('mirror', { skin: car('mirror') }),
  image('smaller', { x: 230, y: 210, skin: car('smaller') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen24')),
    visits: [
      { entry: 120, exits: { 189: 190 }, opens: { caption: '09:18  青训营', from: -18, panTo: GATE } },
    ],
    during: [
      { from: 120, to: 190, music: 22, ambience: 13, x: GATE },
      { from: 121, to: 126, drawn: basin('porters') },
      { from: 125, shows: ['proud'] },
      { from: 170, to: 177, shows: ['car'] },
      { from: 171, to: 176, drawn: car('pillow') },
      { from: 176, shows: ['asks'] },
      { from: 178, drawn: 'mirror' },
      { from: 178, line: 1, shows: ['smaller'] },
      { from: 179, before: 190, shows: ['drives'] },
    ],
    choices: {
      126: choice(answer('是是是，赶紧出发吧', 128), answer('我才是你的小跟班', 141, 'halden')),
    },
    jumps: { 140: 170 },
    beats: { 170: wipeTo() },
  };
}
