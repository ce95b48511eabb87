import { animation, box, easing, image, tween } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Beat, hotspot, inTurn, moment, pan, pause } from '#game/common/kit/beats';
import { centred } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { shoot } from '#game/common/kit/shots';
import { grows, sways } from '#game/common/kit/tracks';
import { chapter3, pack1, pack2, playMusic, playSound, sound } from '../chapter3';

/** Where the camera stands in the cafe: at the empty chair on her left, at her machine, before the others. */
const [left, hers, theirs] = [-40, -1160, -1957];
const turnsTo = (x: number): Beat => pan(x, { ms: 1000 });

/** What she reads on the map, in this order. The picture is 630 × 960. */
const bush = [189, 316] as const;
const river = [472, 460] as const;
const theirLamp = [175, 728] as const;
const himself = [464, 900] as const;
type Spot = readonly [x: number, y: number];

/** Tessel cafe: five against five, and one who looks only at her. */
export class DialogView3 extends dialogView(
  image('firstBlood', { skin: pack1('screen7.png') }),
  image('banner', { ...centred, x: 375, y: 400, skin: pack1('txtTip.png') }),
  image('dogComes', { skin: pack1('dogComes.png') }),
  image('dogStays', { skin: pack1('dogStays.png') }),
  image('twoOfThem', { skin: pack1('twoOfThem.png') }),
  image('coins', { skin: pack1('coins.png') }),
  image('bean', { skin: pack1('bean.png') }),
  image('runsOut', { skin: pack1('runsOut.png') }),
  image('cocoa', { x: 50, y: 224, skin: pack1('cocoa.png') }),
  box(
    'versus',
    { x: 45, y: 174 },
    image('she', { x: -750, skin: pack1('icon1.png') }),
    image('they', { x: 750, y: 387, skin: pack1('icon2.png') }),
  ),
  box(
    'map',
    { x: 64, y: 202, width: 637, height: 960 },
    image(
      'gamebg',
      { skin: pack1('icon3.png') },
      image('inTheBush', { x: 50, y: 180, skin: pack1('inTheBush.png') }),
    ),
    image(
      'spot',
      { ...centred, skin: pack1('fingerTip.png') },
      image('ring', { ...centred, x: 65, y: 65, skin: 'pack/common/guangquan.png' }),
    ),
  ),
  animation('grows', { banner: grows(7) }),
  animation('pulses', { ring: { scale: sways(1, 0.95, 30), alpha: sways(1, 0.8, 30) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter3,
    box: { blackSteps: [260, 277] },
    back: wide(pack2('screen1')),
    visits: [
      { entry: 251, exits: { 379: 380 }, opens: { caption: '10:36 Tessel网咖' }, isSilentAfter: true },
    ],
    during: [
      { from: 251, to: 380, music: 2, ambience: 21, x: left },
      { from: 259, before: 279, x: hers },
      { from: 266, to: 268, drawn: pack1('wrongWayRound.png') },
      { from: 273, to: 380, music: 3 },
      // Whoever plays, except for him: he sits the wrong way round.
      { from: 254, to: 255, table: 'cafe' },
      { from: 259, to: 265, table: 'cafe' },
      { from: 274, to: 275, table: 'cafe' },
      { from: 277, table: 'cafe' },
      { from: 290, to: 300, table: 'cafe' },
      { from: 308, table: 'cafe' },
      { from: 280, drawn: 'dogComes' },
      { from: 281, drawn: 'dogStays' },
      { from: 287, drawn: pack1('fourKeys.png') },
      { from: 290, before: 313, x: hers },
      { from: 295, to: 297, drawn: 'twoOfThem' },
      { from: 298, shows: ['firstBlood', 'banner'] },
      { from: 301, to: 304, drawn: 'coins' },
      { from: 305, shows: ['cocoa'], blur: 5 },
      { from: 309, to: 312, drawn: pack1('wrongWayRound.png') },
      { from: 313, before: 350, x: theirs, table: 'cafe' },
      { from: 314, to: 319, drawn: 'bean' },
      { from: 321, before: 350, drawn: pack1('wrongWayRound.png') },
      { from: 350, to: 380, x: hers, music: 4 },
      { from: 350, to: 351, shows: ['versus'] },
      { from: 352, to: 358, shows: ['map'] },
      { from: 367, before: 370, x: theirs, table: 'cafe' },
      { from: 370, before: 374, x: left },
      { from: 374, to: 380, x: theirs, table: 'cafe' },
      { from: 376, to: 378, drawn: 'runsOut' },
    ],
    choices: {
      260: choice(answer('需要', 262), answer('不需要', 264)),
      277: choice(answer('不废话，实力说话', 278, 'everybody'), answer('反驳', 278)),
    },
    jumps: { 263: 265 },
    beats: {
      259: turnsTo(hers),
      279: turnsTo(left),
      290: turnsTo(hers),
      298: moment(() => {
        this.grows.play();
        playSound(37);
      }, 'wait'),
      313: turnsTo(theirs),
      350: inTurn(
        turnsTo(hers),
        pause(500, () => this.faceEachOther()),
      ),
      351: inTurn(
        pause(500, () => this.part()),
        this.looksAt(bush, () => this.find()),
      ),
      353: inTurn(
        pause(250, () => this.stepBack()),
        this.looksAt(river),
      ),
      355: inTurn(
        pause(250, () => this.stepBack()),
        this.looksAt(theirLamp),
      ),
      357: inTurn(
        pause(250, () => this.stepBack()),
        this.looksAt(himself),
      ),
      367: turnsTo(theirs),
      370: turnsTo(left),
      374: turnsTo(theirs),
    },
  };

  private faceEachOther(): void {
    playMusic(4);
    playSound(42);
    this.slide(0, 0);
  }

  private part(): void {
    playSound(43);
    this.slide(-750, 750);
    this.inTheBush.alpha = 0;
  }

  /** First one sees only that the grass is bent. */
  private find(): void {
    shoot(this, { 1500: () => tween.to(this.inTheBush, { alpha: 1 }, 300) });
  }

  private slide(she: number, they: number): void {
    tween.to(this.she, { x: she }, 500, { ease: easing.backInOut });
    tween.to(this.they, { x: they }, 500, { ease: easing.backInOut });
  }

  /** Something is wrong there. The reader touches it, and sees it from close by. */
  private looksAt([x, y]: Spot, found = (): void => {}): Beat {
    const mark = hotspot({
      shows: () => this.map,
      taps: () => this.spot,
      plays: () => this.pulses,
      loops: true,
      sound: sound(44),
      tapSound: sound(39),
      tapped: () => {
        this.spot.visible = false;
        Object.assign(this.gamebg, { x, y, anchorX: x / 630, anchorY: y / 960 });
        // Above the words.
        tween.to(this.gamebg, { scale: 1.2, y: Math.min(y, 540) }, 250);
        found();
      },
      lasts: 250,
      keepsButtons: true,
    });
    const place = moment(() => Object.assign(this.spot, { x, y, visible: true }));
    return inTurn(place, mark);
  }

  private stepBack(): void {
    tween.to(this.gamebg, { scale: 1, y: this.gamebg.anchorY * 960 }, 250);
  }
}
