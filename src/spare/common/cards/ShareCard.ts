/**
 * A picture card whose picture can be handed to the host app. The button is hidden, as no host of the game takes
 * pictures yet; a scene that offers it makes `btn_share` visible after `play`.
 */
import { animation, type Button, button, type Timeline } from '#engine';
import { BOOK_ID, HostCalls } from '#game/base/HostCalls';
import { ShareView } from '#game/common/cards/ShareView';
import { goes } from '#game/common/kit/tracks';
import { playClick } from '#game/common/soundinfo/taps';
import { Base64Info } from './Base64Info';

const LAST_CARD = 43;

export class ShareCard extends ShareView {
  declare readonly btn_share: Button;
  declare private readonly ani2: Timeline;

  override onAdd(): void {
    super.onAdd();
    button('btn_share', { x: 143, y: 1071, skin: 'pack/common/btnShare.png', visible: false }).place(
      this.box_main,
      this,
    );
    // It comes together with the button that closes the card.
    animation('ani2', {
      btn_share: {
        alpha: goes(0, 1, 10, 30),
        mouseEnabled: [
          [0, false],
          [40, true],
        ],
      },
    }).place(this, this);
    this.btn_share.on('click', this, this.shareClick);
  }

  override play(): void {
    super.play();
    this.btn_share.visible = false;
    this.ani2.play();
  }

  private shareClick(): void {
    playClick();
    const id = Number(/^pack\/share\/share(\d+)\.png$/.exec(this.sharebg.skin)?.[1]);
    void Base64Info.share(id >= 1 && id <= LAST_CARD ? id : 1).then(picture => {
      if (picture) HostCalls.shareImage(BOOK_ID, picture);
    });
  }
}
