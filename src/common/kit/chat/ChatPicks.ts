/** Two first messages of the heroine to choose from. The chosen one is sent at once. */
import { Image, image, layout } from '#engine';

/** The picture of an answer, and the one that it takes while it is touched. */
export type Pick = readonly [skin: string, pressed: string];

export class ChatPicks extends layout(
  image('rule'),
  image('btn1', { x: 98, y: 84 }),
  image('btn2', { x: 98, y: 199 }),
) {
  constructor(
    private readonly skins: string,
    private readonly picks: readonly [Pick, Pick],
    private readonly picked: (number: number) => void,
  ) {
    super();
  }

  onAdd(): void {
    this.visible = false;
    this.rule.skin = `${this.skins}chatline.png`;
    this.offer(1, this.btn1);
    this.offer(2, this.btn2);
  }

  private offer(number: 1 | 2, button: Image): void {
    const [skin, pressed] = this.picks[number - 1];
    // It lies ready: a picture that still has to come would take the touch away from the button.
    const lit = button.addChild(new Image());
    const look = (isLit: boolean) => (): void => {
      lit.visible = isLit;
    };
    button.skin = skin;
    lit.skin = pressed;
    lit.visible = false;
    button.on('press', button, look(true));
    button.on('leave', button, look(false));
    button.on('click', button, () => {
      this.visible = false;
      this.picked(number);
    });
  }
}
