import { animation, box, image, label } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment, pause } from '#game/common/kit/beats';
import { dim, folder } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { shows, sways } from '#game/common/kit/tracks';
import { chapter5, pack1, pack2 } from '../chapter5';

const letter = {
  y: 121,
  width: 50,
  height: 50,
  fontSize: 30,
  color: '#f1ebea',
  align: 'center',
  valign: 'middle',
} as const;

const phone = folder(pack2('phone'), '.png');
const screen = { x: 30, y: 160 };
const face = { x: 376, y: 370 };

/** The dormitory in the evening: a form asks for a name, and she finds one. */
export class DialogView2 extends dialogView(
  box(
    'subbg1',
    { x: -740 },
    image({ x: 740, skin: phone('phone') }),
    image({ x: 740 + screen.x, y: screen.y, skin: phone('tiny') }),
    dim(
      'gaibg',
      image(
        'form',
        { x: 25, y: 550, skin: pack2('xiugaibg.png') },
        image('linebg', { x: 44, y: 127, skin: pack2('xiugaibg2.png') }),
        label('txt1', { ...letter, x: 36, text: '五', visible: false }),
        label('txt2', { ...letter, x: 69, text: '月', visible: false }),
      ),
    ),
  ),
  image('closer', { ...screen, skin: phone('closer') }),
  image('tiny', { ...screen, skin: phone('tiny') }),
  image('turned', { ...screen, skin: phone('back') }),
  image('glass', { ...screen, skin: phone('glass') }),
  image('message', { ...screen, skin: phone('message') }),
  image('shy', { ...face, skin: phone('shy') }),
  image('thinks', { ...face, skin: phone('thinks') }),
  image('reads', { ...face, skin: phone('reads') }),
  animation('blink', {
    linebg: { visible: sways(true, false, 20) },
  }),
  animation('type', {
    txt1: { visible: shows(5) },
    txt2: { visible: shows(10) },
    linebg: {
      x: [
        [0, 44],
        [5, 80],
        [10, 110],
      ],
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter5,
    box: { blackSteps: [507] },
    back: [pack1('screen2.png')],
    visits: [
      { entry: 500, exits: { 599: 600 }, opens: { caption: '19:12 KORVA女生宿舍' }, end: '第五章 完' },
    ],
    during: [
      { from: 500, to: 600, music: 1 },
      { from: 575, to: 576, shows: ['subbg1'], withLira: true },
      { from: 590, shows: ['subbg1'] },
      { from: 501, to: 574, drawn: phone('phone'), withLira: true },
      { from: 507, shows: ['closer'] },
      { from: 521, to: 542, shows: ['tiny'] },
      { from: 543, to: 545, shows: ['turned'] },
      { from: 546, to: 561, shows: ['tiny'] },
      { from: 562, to: 564, shows: ['glass', 'shy'] },
      { from: 565, to: 574, shows: ['tiny'] },
      { from: 572, to: 574, shows: ['thinks'] },
      { from: 577, to: 585, drawn: phone('phone'), withLira: true },
      { from: 577, to: 580, shows: ['tiny'] },
      { from: 581, to: 583, shows: ['glass', 'shy'] },
      { from: 584, to: 585, shows: ['tiny'] },
      { from: 591, to: 594, drawn: phone('phone'), withLira: true },
      { from: 591, to: 592, shows: ['tiny'] },
      { from: 593, to: 594, shows: ['message', 'reads'] },
    ],
    choices: { 507: choice(answer('岔开话题', 521), answer('没有', 541), answer('当然啊', 561, 'varen')) },
    jumps: { 540: 565, 560: 565 },
    beats: {
      575: moment(() => this.showForm(), 'wait'),
      576: moment(() => this.writeName()),
      590: pause(1000, () => {
        this.showForm();
        this.type.play();
      }),
    },
  };

  override init(): void {
    super.init();
    this.gaibg.x = 740;
  }

  /** On a short screen the words rise further than the picture, and the form with them, beside the player's buttons. */
  override resize(): void {
    super.resize();
    this.form.y += LayerManager.bOffset;
    if (LayerManager.bOffset < -90) this.form.scale = 0.86;
  }

  /** An empty field with a blinking cursor. Nobody reads on by itself until the name is typed. */
  private showForm(): void {
    setPlayer({ auto: false });
    this.subbg1.visible = true;
    this.type.rewind();
    this.blink.play({ loop: true });
  }

  private writeName(): void {
    this.showForm();
    this.txt1.visible = true;
    this.txt2.visible = true;
    this.linebg.x = 110;
  }
}
