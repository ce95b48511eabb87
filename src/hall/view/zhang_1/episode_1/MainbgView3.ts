/** The hospital: she only wants a plaster, and walks past a certain door twice. */
import { animation, box, image, panel, tween } from '#engine';
import { UserData } from '#game/base/UserData';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { own, pan, type Then } from '#game/common/kit/beats';
import { aboutMiddle, panorama, screen } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { YuAnim } from '#game/common/kit/props/YuAnim';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { dive, shoot } from '#game/common/kit/shots';
import { goes } from '#game/common/kit/tracks';
import { chapter1, playAmbience, playMusic, playSound } from '../chapter1';
import { ResGroupsConfigs1 } from '../files';
import { StepInfo } from '../StepInfo';

export class MainbgView3 extends dialogView(
  image('hallway', { ...aboutMiddle, skin: 'pack/big/screen9.png' }),
  image('clinic', { ...aboutMiddle, skin: 'pack/big/screen10.png' }),
  box(
    'wall',
    aboutMiddle,
    image({ skin: 'pack/big/door2.png' }),
    image({ x: 683, y: 164, skin: 'pack/big/door3.png' }),
    panel({ x: 65, y: 162, width: 623, height: 1476 }, image('door', { x: -40, skin: 'pack/big/door1.png' })),
  ),
  image('pulse', { skin: 'pack/big/pulse.png' }),
  panorama('front', 'pack/big/screen12'),
  box('rain', screen),
  animation('walks', {
    this: {
      y: [
        [0, 0],
        [10, 10],
        [20, 0],
        [30, 10],
        [40, 0],
      ],
    },
    hallway: { scale: goes(1, 1.2, 50) },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter1,
    box: { blackSteps: [74] },
    back: wide('pack/big/screen8'),
    visits: [
      {
        entry: 39,
        exits: { 79: 79, 101: 101 },
        opens: {
          caption: '14:06 医大附属医院',
          pans: () => this.front,
          from: -1953,
          panTo: -373,
          after: own(done => this.goInside(done)),
        },
      },
    ],
    during: [
      { from: 39, to: 50, music: 41 },
      { from: 51, to: 101, music: 42 },
      { from: 39, ambience: 1, shows: ['front', 'rain'] },
      { from: 41, to: 101, ambience: 3, x: -1300 },
      { from: 45, to: 101, x: -750 },
      { from: 52, to: 57, shows: ['clinic', 'wall'] },
      { from: 58, to: 101, shows: ['clinic'] },
      { from: 59, to: 74, table: 'doctor' },
      { from: 59, line: 1, drawn: 'pulse' },
      { from: 60, drawn: 'pulse' },
      { from: 65, to: 66, drawn: 'pulse' },
    ],
    beats: {
      45: pan(-750),
      50: own(done => this.walkToTheDoor(done), true),
      56: own(done => this.letThePatientOut(done), true),
    },
    choices: {
      74: {
        ...choice(answer('直接离开', 76), answer('和病患说两句', 80)),
        isForgotten: true,
        keepsPeople: true,
      },
    },
    frees: { 39: ResGroupsConfigs1.clearSeen1_39 },
  };
  private weather!: YuAnim;

  override onAdd(): void {
    super.onAdd();
    this.weather = new YuAnim(this.rain);
  }

  override replayStep1(): void {
    super.replayStep1();
    // Who comes back inside the clinic has left the rain behind.
    if (!this.rain.visible) this.weather.stop();
  }

  private goInside(done: (then: Then) => void): void {
    const { front, mainbg, maskbg, rain } = this;
    const arrive = (): void => {
      this.weather.stop();
      front.visible = false;
      rain.visible = false;
      mainbg.x = 0;
      playAmbience(3);
      shoot(this, { 1000: () => tween.to(mainbg, { x: -1400 }, 1000), 2200: () => done('next') });
    };
    dive(maskbg, front, 2, arrive);
  }

  private walkToTheDoor(done: (then: Then) => void): void {
    const { hallway, clinic, wall } = this;
    const fadeIn = (picture: typeof wall): void => {
      Object.assign(picture, { visible: true, alpha: 0 });
      tween.to(picture, { alpha: 1 }, 500);
    };
    UserData.setStep(51);
    fadeIn(hallway);
    shoot(this, {
      500: () => {
        this.walks.play();
        playSound(36);
      },
      2500: () => {
        fadeIn(clinic);
        fadeIn(wall);
      },
      3500: () => {
        playMusic(42);
        done('next');
      },
    });
  }

  private letThePatientOut(done: (then: Then) => void): void {
    const { roleItem, people, clinic, wall, door } = this;
    setPlayer({ auto: false });
    UserData.setStep(57);
    Object.assign(roleItem, { visible: true, alpha: 1 });
    const row = StepInfo.getDataByStep(57);
    if (row) roleItem.setRole1(row);
    playSound(15);
    tween.to(door, { x: -400 }, 500);
    shoot(this, {
      500: () => tween.to(people, { x: 750 }, 1000),
      1500: () => {
        playSound(37);
        tween.to(clinic, { scaleX: 1.2, scaleY: 1.2 }, 1500);
        tween.to(wall, { scaleX: 4, scaleY: 4 }, 1500);
      },
      3000: () => {
        people.x = 0;
        roleItem.reset();
        setPlayer({ auto: true });
        done('next');
      },
    });
  }
}
