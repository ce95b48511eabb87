/** The diary: four people, the notes about each of them, and how close Lira has come to the three. */
import { box, button, type Control, image, label, layout, list, panel, parts, tween } from '#engine';
import { heartsOf } from '#game/base/hearts';
import { type Affection, records } from '#game/base/records';
import { HALDEN, LIRA, type NoteRecord, TEORIC, VAREN, type Whose } from '#game/baseClass/vo/NoteRecord';
import { playClick } from '#game/common/soundinfo/taps';
import { NoteInfo } from './NoteInfo';
import { NoteItem } from './NoteItem';
import { showRows, sideTab } from './parts';

/**
 * Draws an empty heart with a full one hidden inside it; setHeartState uncovers the full one. The
 * const type parameters keep both names literal, so that the layout can offer them as typed
 * fields.
 */
const heart = <const Slot extends string, const Full extends string>(slot: Slot, full: Full, x: number) =>
  image(
    slot,
    { skin: 'pack/system/heartbg.png', x },
    image(full, { skin: 'pack/system/heartbg1.png', visible: false }),
  );

/**
 * Distance between the ruled lines: the first lies at 84, the tenth at 84 + 9 * 58 = 606.
 */
const LINE = 58;
const rules = parts(
  ...Array.from({ length: 10 }, (_, i) =>
    image({ skin: 'pack/system/infoline.png', x: 62, y: 84 + i * LINE, alpha: 0.5 }),
  ),
);

/**
 * The key under which each lead's affection is kept. Lira has no entry, and that is how
 * roleSelectClick knows to hide the hearts.
 */
const LEADS: Partial<Record<Whose, keyof Affection>> = { [TEORIC]: 'tqr', [HALDEN]: 'hd', [VAREN]: 'vr' };
/** Where the note that is being read stands beside the list. */
const READING = -618;

/**
 * Ties a person to the controls of their tab, so that the methods can loop over people instead of
 * naming each control.
 */
interface Role {
  whose: Whose;
  tab: Control;
  chosen: Control;
  point: Control;
}

export class DiaryPage extends layout(
  image({ skin: 'pack/system/guideline.png', x: 60, y: 500 }),
  image({ skin: 'pack/system/guideline.png', x: 60, y: 724 }),
  image({ skin: 'pack/system/guideline.png', x: 60, y: 948 }),
  sideTab(['btn_role1', 'roleSel1', 'redpoint1'], 320, 'Lira'),
  sideTab(['btn_role2', 'roleSel2', 'redpoint2'], 544, 'Teoric'),
  sideTab(['btn_role3', 'roleSel3', 'redpoint3'], 768, 'Halden'),
  sideTab(['btn_role4', 'roleSel4', 'redpoint4'], 992, 'Varen'),
  panel(
    'panel_info',
    { x: 120, y: 322, width: 618, height: 794 },
    box(
      'box_change',
      {},
      list('list_note', { width: 612, height: 790, spaceY: 10 }),
      label('noTIps', {
        y: 250,
        width: 616,
        height: 60,
        fontSize: 32,
        color: '#a98bb8',
        align: 'center',
        text: '你还没有写下任何小心情哦……',
        visible: false,
      }),
      box(
        'box_info',
        { x: -READING },
        image({ skin: 'pack/system/infobg.png' }),
        rules,
        label('txt_context', {
          x: 62,
          y: 36,
          width: 518,
          height: 580,
          fontSize: 34,
          leading: 17,
          color: '#ffffff',
          wordWrap: true,
          overflow: 'hidden',
        }),
        button('btn_back', {
          skin: 'pack/system/backbtn.png',
          x: 424,
          y: 682,
          hitArea: { x: -20, y: -12, width: 190, height: 100 },
        }),
      ),
    ),
  ),
  box(
    'box_comments',
    { x: 140, y: 1146, visible: false },
    label('txttip', { y: 6, fontSize: 30, color: '#ffe9b8', text: '好感度' }),
    heart('heart1', 'heart11', 120),
    heart('heart2', 'heart22', 184),
    heart('heart3', 'heart33', 248),
    heart('heart4', 'heart44', 312),
  ),
) {
  /**
   * Filled in onAdd. Until then updateBijiHot and roleSelectClick have no tabs to mark.
   */
  private roles: Role[] = [];

  onAdd(): void {
    this.roles = [
      { whose: LIRA, tab: this.btn_role1, chosen: this.roleSel1, point: this.redpoint1 },
      { whose: TEORIC, tab: this.btn_role2, chosen: this.roleSel2, point: this.redpoint2 },
      { whose: HALDEN, tab: this.btn_role3, chosen: this.roleSel3, point: this.redpoint3 },
      { whose: VAREN, tab: this.btn_role4, chosen: this.roleSel4, point: this.redpoint4 },
    ];
    for (const { tab, whose } of this.roles) {
      tab.on('click', this, () => {
        playClick();
        this.roleSelectClick(whose);
      });
    }
    this.btn_back.on('click', this, this.closeInfoClick);
  }

  /** The notes are there. */
  open(): void {
    // Begins with Lira, whose page shows no hearts.
    this.roleSelectClick(LIRA);
  }

  /**
   * A person's point is lit as long as at least one of their markers has hot at 0. It reads the
   * markers afresh but doesn't watch them, so it has to be called again after they change.
   */
  updateBijiHot(): void {
    const unread = records.noteMarkers.list.filter(marker => marker.hot === 0);
    for (const { whose, point } of this.roles)
      point.visible = unread.some(({ roleType }) => roleType === whose);
  }

  /**
   * The note lies at x 618 inside box_change, just beyond the panel's width of 618. Moving the
   * whole box to -618 therefore pushes the list out and brings the note in. The text is set first,
   * so the old note doesn't slide into view.
   */
  read(note: NoteRecord): void {
    this.txt_context.text = note.context;
    this.changeInfo(READING);
  }

  /**
   * Redraws everything that depends on the person: tab, notes, the hint for an empty list, and
   * hearts. The last step slides back to the list, so that a note left open doesn't stay in front
   * of someone else's tab.
   */
  private roleSelectClick(whose: Whose): void {
    for (const role of this.roles) role.chosen.visible = role.whose === whose;
    const notes = NoteInfo.notesOf(whose);
    // The list may still be scrolled down from the person before, so the new notes start at the
    // top.
    this.list_note.scrollY = 0;
    showRows(this.list_note, NoteItem, notes);
    this.noTIps.visible = notes.length === 0;
    const lead = LEADS[whose];
    this.box_comments.visible = lead !== undefined;
    if (lead) this.setHeartState(heartsOf(lead));
    this.changeInfo(0);
  }

  /**
   * Fills from the left: with 2 the hearts at 0 and 1 are shown and the others hidden. 0 shows
   * none, and 4 or more shows all four.
   */
  private setHeartState(hearts: number): void {
    [this.heart11, this.heart22, this.heart33, this.heart44].forEach((heart, i) => {
      heart.visible = i < hearts;
    });
  }

  private closeInfoClick(): void {
    playClick();
    this.changeInfo(0);
  }

  /** Slides between the list and the note that is being read. */
  private changeInfo(x: number): void {
    tween.to(this.box_change, { x }, 300);
  }
}
