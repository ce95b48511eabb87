/** Where the reader writes: a touch of the field fills in the line that comes next, another touch sends it. */
import { animation, type Control, image, label, layout } from '#engine';
import { QuickUtils } from '#game/base/tools/QuickUtils';
import { sways } from '../tracks';

const PROMPT = '点击输入信息';
const OVER = '对话已结束';
/** Of a longer line the field shows the beginning. */
const LONGEST = 10;

const text = { height: 51, fontSize: 30, valign: 'middle' } as const;

export class ChatBar extends layout(
  image('rule'),
  image(
    'btn_input',
    { x: 26, y: 32, mouseEnabled: false },
    label('txt_input', { ...text, x: 15, y: 5, width: 478, color: '#161616' }),
    label('guanbiao', { ...text, x: 192, y: 5, width: 20, text: '|', align: 'center' }),
  ),
  image('btn_send', { x: 561, y: 32 }),
  animation('ani1', { guanbiao: { visible: sways(true, false, 20) } }),
) {
  private line = '';

  constructor(
    /** The folder of its pictures. */
    private readonly skins: string,
    private readonly send: () => void,
  ) {
    super();
  }

  onAdd(): void {
    this.rule.skin = this.skin('chatline');
    this.btn_input.skin = this.skin('chatbg1');
    this.btn_input.on('click', this, this.inputClick);
    this.btn_send.on('click', this, this.sendClick);
    this.light(false);
    this.prompt();
  }

  /** What leads on now: the robot reader touches it first, whatever else can be touched. */
  get next(): Control | undefined {
    return [this.btn_send, this.btn_input].find(one => one.mouseEnabled);
  }

  /** It is the reader's turn to say this. */
  offer(line: string): void {
    this.line = line;
    this.prompt();
    this.btn_input.mouseEnabled = true;
  }

  /** The field is empty and waits for a touch. */
  prompt(): void {
    this.txt_input.text = PROMPT;
    this.blink(true);
  }

  /** The other one is writing. */
  rest(): void {
    this.btn_input.mouseEnabled = false;
    this.blink(false);
  }

  end(): void {
    this.rest();
    this.txt_input.text = OVER;
    this.btn_input.skin = this.skin('chatbg2');
  }

  private inputClick(): void {
    this.rest();
    this.txt_input.text = QuickUtils.substrLongName(this.line, LONGEST);
    this.light(true);
  }

  private sendClick(): void {
    this.light(false);
    this.send();
  }

  private light(isReady: boolean): void {
    this.btn_send.skin = this.skin(isReady ? 'chatbtn1' : 'chatbtn2');
    this.btn_send.mouseEnabled = isReady;
  }

  private blink(isOn: boolean): void {
    if (isOn) this.ani1.play({ loop: true });
    else this.ani1.stop();
    this.guanbiao.visible = isOn;
  }

  private skin(name: string): string {
    return `${this.skins}${name}.png`;
  }
}
