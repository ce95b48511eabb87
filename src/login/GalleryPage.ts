/** The picture cards of the story, all of them or those of one lead. */
import { box, type Control, image, label, layout, list } from '#engine';
import { playClick } from '#game/common/soundinfo/taps';
import { BeatItem } from './BeatItem';
import { GROUPS } from './cards';
import { EndItem } from './EndItem';
import { NoteInfo } from './NoteInfo';
import { showRows } from './parts';

/**
 * Three cards of 228 and two gaps of 10 fill the width exactly: 684 + 20 = 704.
 */
const grid = { x: 23, width: 704, columns: 3, spaceX: 10, spaceY: 12 };

/** How many of the cards shown are unlocked. */
const counter = (words: string) =>
  label('txt_value', {
    x: 23,
    y: 299,
    width: 704,
    height: 40,
    fontSize: 28,
    color: '#ffe9b8',
    align: 'center',
    valign: 'middle',
    text: words,
  });

const word = (color: string, text: string) =>
  label({ width: 168, height: 84, fontSize: 30, color, align: 'center', valign: 'middle', text });

/**
 * The words are written twice, in white on the button and in dark inside the chosen picture.
 * Showing that picture is thus enough to change both background and colour.
 */
const filter = <const Tab extends string, const Chosen extends string>(
  tab: Tab,
  chosen: Chosen,
  x: number,
  text: string,
) =>
  box(
    tab,
    { x, width: 168, height: 88 },
    image({ skin: 'pack/system/rolebtn.png' }),
    word('#ffffff', text),
    image(chosen, { skin: 'pack/system/rolebtn1.png', visible: false }, word('#3a2340', text)),
  );

/**
 * The order counts: the buttons and the chosen marks are matched to these groups by index, so
 * btnRole1 and select1 must stand for the first one. The cards follow the same order when all are
 * shown.
 */
const ALL = [GROUPS.varen, GROUPS.halden, GROUPS.teoric, GROUPS.others];

export class GalleryPage extends layout(
  counter(''),
  box(
    'box_bg',
    { x: 23, y: 346 },
    filter('btnRole1', 'select1', 0, 'Varen'),
    filter('btnRole2', 'select2', 178, 'Halden'),
    filter('btnRole3', 'select3', 356, 'Teoric'),
    filter('btnRole4', 'select4', 534, '其它'),
  ),
  list('list_beat', { ...grid, y: 446, height: 816 }),
) {
  /** The lead whose cards are shown, if not all are. */
  private selecRolePoint: number | undefined;
  private chosen: Control[] = [];

  onAdd(): void {
    this.chosen = [this.select1, this.select2, this.select3, this.select4];
    [this.btnRole1, this.btnRole2, this.btnRole3, this.btnRole4].forEach((tab, i) => {
      tab.on('click', this, () => this.selectClick(ALL[i]));
    });
    this.showCards();
  }

  /** Tapped again, a lead's button shows all cards once more. */
  private selectClick(group: number): void {
    playClick();
    // Choosing Halden sets his group; choosing him again clears it, and undefined means all.
    this.selecRolePoint = group === this.selecRolePoint ? undefined : group;
    this.list_beat.scrollY = 0;
    this.showCards();
  }

  private showCards(): void {
    // Without a choice each group is compared with itself and stays. With one, only the equal
    // group is left.
    const groups = ALL.filter(group => (this.selecRolePoint ?? group) === group);
    const cards = groups.flatMap(group => NoteInfo.cardsOf(group));
    this.chosen.forEach((mark, i) => {
      // While nothing is chosen no group equals undefined, so every mark is hidden.
      mark.visible = ALL[i] === this.selecRolePoint;
    });
    this.txt_value.text = `已收集心跳回忆：${unlocked(cards)}`;
    showRows(this.list_beat, BeatItem, cards);
  }
}

/** The endings, three for each lead. */
export class EndingsPage extends layout(counter(''), list('list_end', { ...grid, y: 346, height: 924 })) {
  /**
   * One fixed group without a filter, so the rows are made just once, as EndItem.
   */
  onAdd(): void {
    const cards = NoteInfo.cardsOf(GROUPS.endings);
    this.txt_value.text = `已收集探索结局：${unlocked(cards)}`;
    showRows(this.list_end, EndItem, cards);
  }
}

/**
 * Two open cards of nine give "2/9", and no cards give "0/0". It may stand below the classes
 * because it is only called once their methods run.
 */
const unlocked = (cards: readonly { state: number }[]): string =>
  `${cards.filter(card => card.state === 1).length}/${cards.length}`;
