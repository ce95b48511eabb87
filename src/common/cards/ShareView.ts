/** The picture card: a picture for the gallery swings in, and waits until the reader closes it. */
import { animation, box, button, dispose, image, layout, timer } from '#engine';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { KeelAnim } from '#game/common/dialogue/KeelAnim';
import { black, centred } from '#game/common/kit/parts';
import { borrowPlayer } from '#game/common/kit/player';
import type { Card } from '#game/common/kit/scene';
import { goes } from '#game/common/kit/tracks';
import { SoundInfo1 } from '#game/common/soundinfo/SoundInfos';
import { playClick } from '#game/common/soundinfo/taps';
import { fitPage } from '#game/common/ui/fitPage';

const card = { width: 588, height: 1406 };

export class ShareView extends layout(
  image('maskbg', { ...black, alpha: 0.8, mouseEnabled: true }),
  box(
    'box_main',
    { x: 85, y: 200, ...card },
    image('sharebg', { x: 288.75, y: 625.24, ...centred, scale: 0.77 }),
    box('box_anim', card),
    button('closeShare', {
      x: 565,
      y: 14,
      ...centred,
      skin: 'pack/common/closeShare.png',
      hitArea: { x: -20, y: -20, width: 112, height: 112 },
    }),
  ),
  animation('ani1', {
    sharebg: { scale: goes(2, 0.77, 20), rotation: goes(-20, 0, 20) },
    closeShare: {
      alpha: goes(0, 1, 10, 30),
      mouseEnabled: [
        [0, false],
        [40, true],
      ],
    },
  }),
) {
  private readonly keelAnim1 = new KeelAnim();
  private shareid = 0;
  private roletype = 0;
  private givePlayerBack: (() => void) | undefined;

  resize(): void {
    this.maskbg.height = LayerManager.FitScreenLong;
    fitPage(this.box_main, 160, 1500);
  }

  onAdd(): void {
    this.visible = false;
  }

  /** The card's id, 1 to 43, and whose it is: 1 Varen, 2 Halden, 3 Teoric, 4 others, 5 endings. */
  setData(imageurl: string, shareid = 0, roletype = 0): void {
    this.sharebg.skin = imageurl;
    this.shareid = shareid;
    this.roletype = roletype;
  }

  /** Gives the reader this card; `closed` hears that it has been looked at. */
  give({ id, role }: Pick<Card, 'id' | 'role'>, closed: () => void): void {
    const close = (): void => {
      this.closeShare.off('click', this, close);
      this.close();
      closed();
    };
    this.setData(`pack/share/share${id}.png`, id, role);
    this.closeShare.on('click', this, close);
    this.play();
  }

  play(): void {
    UserData.saveCGHeartItem(this.shareid, this.roletype);
    this.show();
    this.givePlayerBack = borrowPlayer(true);
  }

  /** Looked at once more, from the notes book: whatever the story is doing beneath stays as it is. */
  show(): void {
    BaseSoundPlay.instance.playSound(SoundInfo1.getUrlByIndex(64));
    this.visible = true;
    this.ani1.play();
    timer.once(600, this, this.flourish);
  }

  close(): void {
    playClick();
    this.visible = false;
    this.replay();
    this.givePlayerBack?.();
    this.givePlayerBack = undefined;
  }

  /** The reader has scrolled back past the card. */
  replay(): void {
    this.keelAnim1.hide();
  }

  onRemove(): void {
    dispose(this);
    this.keelAnim1.onRemove();
    this.destroy();
  }

  private flourish(): void {
    this.keelAnim1.show();
    this.keelAnim1.playSwf(this.box_anim, 'cg', false);
  }
}
