/** A messenger on the whole screen: messages come by themselves, and the reader writes the heroine's own. */

import { box, button, create, dispose, image, label, layout, timer } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { centred } from '#game/common/kit/parts';
import { DESIGN } from '#game/tool/design';
import { ChatBar } from './ChatBar';
import { ChatColumn } from './ChatColumn';
import { ChatPicks, type Pick } from './ChatPicks';
import type { Message, Thread } from './messages';

export interface MessengerScript {
  /** The name of the other one, or a picture of it. */
  title: string;
  thread: Thread;
  /** Her first message is picked from two. The second one begins a thread of its own. */
  picks?: { offers: readonly [Pick, Pick]; second: Thread };
  /** Between two messages, in ms: 800 unless stated, or after hers and after theirs. */
  pause?: number | { mine: number; theirs: number };
  /** Before the first one that comes by itself, if not the same. */
  firstPause?: number;
  /** The field takes her next line without a pause. */
  isQuick?: true;
  /** The reader only reads on, tap by tap. */
  isReadOnly?: true;
  /** The folder of the field and the buttons. */
  skins?: string;
}

export interface ChatHost {
  /** Something has been tapped. */
  clicked(): void;
  /** The number of the pick. */
  picked?(number: number): void;
  closed(): void;
}

const PAUSE = 800;
const THINKING = 1500;
/** A reader who taps faster than this misses nothing. */
const READING = 500;

export class Messenger extends layout(
  image('backdrop', { skin: 'pack/common/chatpaper.png', width: 750, mouseEnabled: true }),
  box(
    'box_main',
    { y: 77 },
    image('rule', { y: 70 }),
    image('title', { x: 384, y: 22, ...centred }),
    label('title1', {
      x: 184,
      y: -18,
      width: 400,
      height: 80,
      fontSize: 44,
      color: '#060606',
      align: 'center',
      valign: 'middle',
    }),
    box('middle', { y: 73 }),
    box('box_bottom', { y: 1426 }),
    box('box_bottom2', { y: 1160 }),
    button('btn_back', { x: 21, visible: false }),
  ),
) {
  private messages!: ChatColumn;
  private bar!: ChatBar;
  private picks: ChatPicks | undefined;
  private thread: Thread;
  /** The newest message. */
  private flag = 0;

  constructor(
    private readonly script: MessengerScript,
    private readonly host: ChatHost,
  ) {
    super();
    this.thread = script.thread;
  }

  init(): void {
    const { title, skins = 'pack/chapter11/bg_5/vr/', picks } = this.script;
    this.messages = this.middle.addChild(create(ChatColumn));
    this.bar = this.box_bottom.addChild(create(ChatBar, skins, () => this.send()));
    if (picks)
      this.picks = this.box_bottom2.addChild(
        create(ChatPicks, skins, picks.offers, number => this.pick(number)),
      );
    this.rule.skin = `${skins}chatline.png`;
    this.btn_back.skin = `${skins}chat_btn.png`;
    if (title.endsWith('.png')) this.title.skin = title;
    else this.title1.text = title;
  }

  /** What the reader touches stays at the foot of the screen. */
  resize(): void {
    const { FitScreenLong } = LayerManager;
    this.backdrop.height = FitScreenLong;
    for (const foot of [this.box_bottom, this.box_bottom2]) foot.y += FitScreenLong - DESIGN.height;
  }

  onAdd(): void {
    const { isReadOnly, firstPause = this.pause } = this.script;
    this.btn_back.on('click', this, this.close);
    this.messages.setThread(this.thread);
    this.messages.show(0, true);
    this.box_bottom.visible = !isReadOnly;
    if (isReadOnly) this.messages.panel_chat.on('click', this, this.readOn);
    else if (this.next?.isMine) this.goOn();
    else timer.once(firstPause, this, this.goOn);
  }

  private get next(): Message | undefined {
    return this.thread.messages[this.flag + 1];
  }

  /** After the newest message. */
  private get pause(): number {
    const { pause = PAUSE } = this.script;
    if (typeof pause === 'number') return pause;
    return this.thread.messages[this.flag].isMine ? pause.mine : pause.theirs;
  }

  private goOn(): void {
    const { next } = this;
    if (!next) this.end();
    else if (!next.isMine) this.receive(next);
    else if (this.picks) this.setPicking(true);
    else this.bar.offer(next.text);
  }

  private receive({ hesitates }: Message): void {
    this.bar.rest();
    if (!hesitates) {
      this.showNext();
      return;
    }
    this.messages.think(this.flag + 1);
    timer.once(THINKING, this, this.showNext);
  }

  private send(): void {
    this.host.clicked();
    this.showNext();
  }

  private showNext(): void {
    const { isQuick } = this.script;
    this.flag += 1;
    this.messages.show(this.flag);
    if (isQuick) this.bar.prompt();
    if (isQuick && this.next?.isMine) this.goOn();
    else timer.once(this.pause, this, this.goOn);
  }

  private setPicking(isOpen: boolean): void {
    if (this.picks) this.picks.visible = isOpen;
    this.box_bottom.visible = !isOpen;
  }

  private pick(number: number): void {
    const { picks } = this.script;
    this.setPicking(false);
    this.picks = undefined;
    if (number === 2 && picks) {
      this.thread = picks.second;
      this.messages.setThread(this.thread);
      this.messages.show(this.flag, true);
    }
    this.host.picked?.(number);
    this.send();
  }

  /** Without a field: the next message, or the way out. */
  private readOn(): void {
    this.messages.mouseEnabled = false;
    if (!this.next) {
      this.end();
      return;
    }
    this.flag += 1;
    this.messages.show(this.flag);
    timer.once(READING, this, this.wait);
  }

  private wait(): void {
    this.messages.mouseEnabled = undefined;
  }

  private end(): void {
    this.bar.end();
    this.btn_back.visible = true;
  }

  private close(): void {
    this.host.clicked();
    dispose(this);
    this.destroy();
    this.host.closed();
  }
}
