/** A closed door in front of a room: its leaf slides away, and the reader walks through. */
import { image, layout, panel, tween } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { Living } from '#game/common/dialogue/DialogStage';
import { folder } from '#game/common/kit/parts';
import { SoundInfo1 } from '#game/common/soundinfo/SoundInfos';
import { type Beat, onRow, type Then } from '../beats';
import { borrowPlayer } from '../player';
import { approach, closeUp, shoot } from '../shots';

const skin = folder('pack/chapter11/bg_5/vr', '.png');
const CLOSED = -40;
const OPEN = -400;
/** Cues of chapter 1's table: the door is pushed open, and somebody walks in. */
const OPENS = 15;
const STEPS = 37;
const OPENING = 500;
const WALK = 1500;

export class Door
  extends layout(
    panel(
      'doorway',
      { x: 65, y: 162, width: 623, height: 1476 },
      image('door1', { x: CLOSED, y: 2, skin: skin('door1') }),
    ),
    image({ skin: skin('door2') }),
    image({ x: 683, y: 165, skin: skin('door3') }),
  )
  implements Living
{
  appear(): void {
    this.door1.x = CLOSED;
    Object.assign(this, closeUp(this, 1));
  }
}

/** `during` shows the door as long as it is closed; the background stays as close as the reader has come. */
export const goesThrough = (door: () => Door, ends: Then = 'row'): Beat =>
  onRow((scene, done) => {
    const giveBack = borrowPlayer();
    const play = (cue: number): void => BaseSoundPlay.instance.playSound(SoundInfo1.getUrlByIndex(cue));
    const walk = (): void => {
      play(STEPS);
      approach(scene.mainbg, 1.2, WALK);
      approach(door(), 4, WALK);
    };
    const arrive = (): void => {
      giveBack();
      done(ends);
    };
    scene.show(door());
    play(OPENS);
    tween.to(door().door1, { x: OPEN }, OPENING);
    shoot(scene, { [OPENING]: walk, [OPENING + WALK]: arrive });
  });
