/** Three heroes want to be played tonight. The reader marks one, and confirms or closes. */
import { image, layout } from '#engine';
import { playClick } from '#game/common/soundinfo/taps';
import { popUp, sheet } from './popUp';

/**
 * The literal type of n keeps the names exact, so that hero1 and mark1 are typed members of the
 * layout.
 */
const hero = <const N extends 1 | 2 | 3>(n: N, x: number, y: number) =>
  image(
    `hero${n}`,
    { x, y, skin: `pack/big/hero${n}.png` },
    image(`mark${n}`, { x: 523, y: 52, skin: 'pack/common/selectpoint.png', visible: n === 1 }),
  );

export class HeroOffer extends layout(
  sheet(
    'pack/big/herobg.png',
    950,
    hero(1, 70, 316),
    hero(2, 70, 471),
    hero(3, 68, 626),
    image('btn_nolike', { x: 68, y: 814, skin: 'pack/common/btn1.png' }),
    image('btn_toTa', { x: 397, y: 814, skin: 'pack/common/btn2.png' }),
  ),
) {
  /** Hears the number of the hero; 0 for none of them. */
  picked: (hero: number) => void = () => {};
  /**
   * Agrees with the mark visible at the start: confirming without a choice reports hero 1. It is
   * not reset on closing, so number and mark still match at the next opening.
   */
  private marked = 1;

  onAdd(): void {
    this.visible = false;
    this.heroes.forEach(({ card }, i) => {
      card.on('click', this, () => this.mark(i + 1));
    });
    this.btn_toTa.on('click', this, () => this.close(this.marked));
    for (const no of [this.btn_nolike, this.btn_closeWeb]) no.on('click', this, () => this.close(0));
  }

  open(): void {
    popUp(this);
  }

  private mark(number: number): void {
    playClick();
    this.marked = number;
    // Goes through all three, so the earlier mark disappears as the new one shows.
    this.heroes.forEach(({ mark }, i) => {
      mark.visible = i + 1 === number;
    });
  }

  /**
   * Each way out ends here: 1 to 3 for the marked hero, 0 for refusing or closing. The sheet is
   * hidden before the listener hears of it.
   */
  private close(hero: number): void {
    playClick();
    this.visible = false;
    this.picked(hero);
  }

  private get heroes() {
    return [
      { card: this.hero1, mark: this.mark1 },
      { card: this.hero2, mark: this.mark2 },
      { card: this.hero3, mark: this.mark3 },
    ];
  }
}
