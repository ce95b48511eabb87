import { animation, box, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { look, moment, pause, zoomTo } from '#game/common/kit/beats';
import { dark, panorama } from '#game/common/kit/parts';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { blinks } from '#game/common/kit/tracks';
import { chapter14, night, pack, playSound, yard } from '../chapter14';

const face = { x: 150, y: 340 };

/** Her living room: with light, by candle, and with light again. */
export class DialogView1 extends dialogView(
  // The camera comes closer to the spot about which the town is placed.
  panorama('town', pack('screen0'), {
    x: 1570,
    y: 812,
    width: 2707,
    height: 1624,
    anchorX: 0.58,
    anchorY: 0.5,
  }),
  image('home', { x: 200, y: 280, skin: yard('home') }),
  image('floor', { skin: night('floor') }),
  image('shy', { x: 270, y: 380, skin: night('shy') }),
  image('halves', { skin: night('halves') }),
  image('dozes', { y: 90, skin: night('dozes') }),
  image('over', { skin: night('over') }),
  image('shut', { ...face, skin: night('shut') }),
  image('laughs', { ...face, skin: night('laughs') }),
  image('lids', dark),
  box('lamp', {}, image('out', { visible: false, skin: pack('screen1_dark.png') })),
  animation('saysGoodNight', { out: { visible: blinks([40, 52], [66, 78]) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter14,
    back: [pack('screen1.png')],
    visits: [
      {
        entry: 100,
        exits: { 119: 120 },
        opens: {
          caption: '18:24 四川成都',
          pans: () => this.town,
          panTo: 400,
          after: zoomTo(() => this.town),
        },
      },
      { entry: 150, exits: { 209: 210 }, opens: { pause: 0, after: look } },
      { entry: 260, exits: { 279: 280 }, opens: { pause: 0 }, end: '停电篇 完', lastWords: 262 },
    ],
    during: [
      { from: 100, music: 1, shows: ['town'] },
      { from: 101, to: 119, music: 2 },
      { from: 102, to: 103, drawn: yard('opposite') },
      { from: 105, to: 108, drawn: yard('phone') },
      { from: 109, drawn: yard('opposite') },
      { from: 109, line: 1, shows: ['home'] },
      { from: 110, line: 1, back: [pack('screen1_dark.png')] },
      { from: 111, to: 119, back: [pack('screen1_dark.png')] },
      { from: 150, music: 1 },
      { from: 150, before: 153, back: [pack('screen2.png')] },
      { from: 151, to: 209, music: 2 },
      { from: 153, to: 209, back: [pack('screen3.png')] },
      // He has sat down beside her.
      { from: 159, to: 178, drawn: 'floor' },
      { from: 163, to: 165, shows: ['shy'] },
      { from: 167, to: 169, shows: ['shy'] },
      { from: 173, to: 176, shows: ['shy'] },
      { from: 179, to: 183, drawn: 'halves', withLira: true },
      { from: 183, shows: ['dozes'] },
      { from: 184, to: 193, drawn: 'over' },
      // She shuts her eyes, and opens one of them.
      { from: 187, to: 188, shows: ['lids'] },
      { from: 189, shows: ['shut'] },
      { from: 192, to: 193, shows: ['laughs'] },
      { from: 260, to: 280, music: 2 },
      { from: 262, drawn: yard('sofa') },
      { from: 267, shows: ['lamp'] },
    ],
    choices: {
      159: choice(answer('继续装睡', 161), answer('回应他', 171)),
      185: choice(answer('赶紧闭上眼睛', 187), answer('找话题破坏情绪', 191)),
    },
    jumps: { 170: 179, 190: 194 },
    beats: {
      153: look,
      194: pause(500, () => playSound(9), { ends: 'row' }),
      267: moment(() => this.saysGoodNight.play()),
    },
    card: { id: 38, role: 2, at: 182 },
  };
}
