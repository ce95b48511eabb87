/** A chat in a small window over the scene: the reader's lines are typed letter by letter, then sent. */
import { box, Image, image, label, layout, panel, timer, tween } from '#engine';
import { QuickUtils } from '#game/base/tools/QuickUtils';
import { TextPresenta } from '#game/tool/TextPresenta';
import { dusk } from '../parts';
import type { ChatHost } from './Messenger';
import type { Message, Thread } from './messages';

export interface WindowScript {
  thread: Thread;
  /** What an empty field says. */
  tip?: string;
  /** Of a line with more characters the field shows the beginning. */
  longest?: number;
  /** The folder of the window, the field and the button. */
  skins: string;
}

const TOP = 19;
/** Where her own messages end, on the right. */
const EDGE = 662;
const ROW = 120;
/** So many messages have room in the window. */
const ROOM = 4;
const ANSWER = 1000;

const words = { x: 24, width: 400, height: 58, valign: 'middle' } as const;

export class WindowChat extends layout(
  dusk,
  image('frame', { x: 20, y: 319 }),
  panel('panel_chat', { x: 25, y: 321, width: 702, height: 518 }, box('panel_box', { x: 20, y: TOP })),
  image(
    'btn_input',
    { x: 35, y: 858 },
    label('txt_context', { ...words, fontSize: 24, color: '#efe7e7' }),
    label('txtTip', { ...words, fontSize: 30, color: '#f6f6f6', align: 'center' }),
  ),
  image('btn_send', { x: 505, y: 845 }, image('select1', { visible: false })),
) {
  private readonly typewriter = new TextPresenta();
  /** How many messages are there. */
  private shown = 0;

  constructor(
    private readonly script: WindowScript,
    private readonly host: ChatHost,
  ) {
    super();
  }

  init(): void {
    const { skins } = this.script;
    this.frame.skin = `${skins}chatbg5.png`;
    this.btn_input.skin = `${skins}chatbg.png`;
    this.btn_send.skin = `${skins}sendbg2.png`;
    this.select1.skin = `${skins}sendbg1.png`;
  }

  onAdd(): void {
    this.btn_input.on('click', this, this.inputClick);
    this.btn_send.on('click', this, this.sendClick);
    this.light(false);
    this.goOn();
  }

  /** Shows the messages that come by themselves, up to the next one of the heroine. */
  private goOn(): void {
    if (this.next && !this.next.isMine) this.show();
    if (!this.next) this.end();
    else if (this.next.isMine) this.offer();
    else timer.once(ANSWER, this, this.insist);
  }

  /** The other one writes once more, and nobody has answered. */
  private insist(): void {
    this.host.clicked();
    this.goOn();
  }

  private get next(): Message | undefined {
    return this.script.thread.messages[this.shown];
  }

  private show(): void {
    const picture = this.panel_box.addChild(new Image());
    picture.skin = `${this.script.thread.folder}${this.next?.name}.png`;
    if (this.next?.isMine) Object.assign(picture, { anchorX: 1, x: EDGE });
    picture.y = this.shown * ROW;
    this.shown += 1;
    if (this.shown > ROOM) tween.to(this.panel_box, { y: TOP - (this.shown - ROOM) * ROW }, 300);
  }

  private offer(): void {
    this.say(this.script.tip ?? '点击此处进行对话');
    this.btn_input.mouseEnabled = true;
  }

  private inputClick(): void {
    this.say('');
    const line = QuickUtils.substrLongName(
      this.next?.text ?? '',
      this.script.longest ?? Number.POSITIVE_INFINITY,
    );
    this.typewriter.textPlay(line, this.txt_context, this, () => this.light(true));
  }

  private sendClick(): void {
    this.host.clicked();
    this.light(false);
    this.show();
    if (this.next) timer.once(ANSWER, this, this.goOn);
    else this.end();
  }

  /** The window stays until the next line of dialogue. */
  private end(): void {
    this.say('对话已结束');
    this.txtTip.color = '#a69c9c';
    this.host.closed();
  }

  /** The field takes no touch while it says this, or while a line is being typed. */
  private say(tip: string): void {
    this.btn_input.mouseEnabled = false;
    this.txt_context.text = '';
    this.txtTip.text = tip;
  }

  private light(isReady: boolean): void {
    this.select1.visible = isReady;
    this.btn_send.mouseEnabled = isReady;
  }
}
