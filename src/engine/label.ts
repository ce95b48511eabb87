/** Text: one line with visible overflow by default; wrapped, clipped and aligned when asked. */
import { Container, Graphics, Text } from 'pixi.js';
import { Control } from './control';

/** What a label falls back to when its own font lacks a character. */
const FALLBACK_FONTS = ['Microsoft YaHei', 'PingFang SC', 'Noto Sans CJK SC', 'sans-serif'];

export class Label extends Control {
  private readonly face: Text;
  private clip: Graphics | undefined;
  private style = {
    font: 'FZY3JW',
    fontSize: 28,
    color: '#000000',
    bold: false,
    align: 'left' as 'left' | 'center' | 'right',
    valign: 'top' as 'top' | 'middle' | 'bottom',
    leading: 0,
    wordWrap: false,
    overflow: 'visible' as 'visible' | 'hidden',
  };

  constructor() {
    super(new Container());
    this.face = this.node.addChild(new Text({ text: '' }));
    this.restyle();
  }

  get text(): string {
    return this.face.text;
  }
  set text(value: string) {
    if (value === this.face.text) return;
    this.face.text = value;
    this.arrange();
  }

  get font(): string {
    return this.style.font;
  }
  set font(value: string) {
    this.change('font', value);
  }
  get fontSize(): number {
    return this.style.fontSize;
  }
  set fontSize(value: number) {
    this.change('fontSize', value);
  }
  get color(): string {
    return this.style.color;
  }
  set color(value: string) {
    this.change('color', value);
  }
  get bold(): boolean {
    return this.style.bold;
  }
  set bold(value: boolean) {
    this.change('bold', value);
  }
  get align(): 'left' | 'center' | 'right' {
    return this.style.align;
  }
  set align(value: 'left' | 'center' | 'right') {
    this.change('align', value);
  }
  get valign(): 'top' | 'middle' | 'bottom' {
    return this.style.valign;
  }
  set valign(value: 'top' | 'middle' | 'bottom') {
    this.change('valign', value);
  }
  /** Extra space between lines. */
  get leading(): number {
    return this.style.leading;
  }
  set leading(value: number) {
    this.change('leading', value);
  }
  get wordWrap(): boolean {
    return this.style.wordWrap;
  }
  set wordWrap(value: boolean) {
    this.change('wordWrap', value);
  }
  get overflow(): 'visible' | 'hidden' {
    return this.style.overflow;
  }
  set overflow(value: 'visible' | 'hidden') {
    this.change('overflow', value);
  }

  /** How high the text stands, whatever the size of the label. */
  get textHeight(): number {
    return this.face.height;
  }

  protected override get firstChildPlace(): number {
    return this.node.children.length - this.children.length;
  }

  protected override naturalSize(side: 'width' | 'height'): number {
    return this.face.text === '' ? 0 : this.face[side];
  }

  protected override sizeChanged(): void {
    super.sizeChanged();
    this.restyle();
  }

  private change<Name extends keyof Label['style']>(name: Name, value: Label['style'][Name]): void {
    if (this.style[name] === value) return;
    this.style[name] = value;
    this.restyle();
  }

  private restyle(): void {
    const { font, fontSize, color, bold, align, leading, wordWrap } = this.style;
    this.face.style = {
      fontFamily: [font, ...FALLBACK_FONTS],
      fontSize,
      fill: color,
      fontWeight: bold ? 'bold' : 'normal',
      align,
      lineHeight: Math.round(fontSize * 1.2) + leading,
      whiteSpace: 'pre',
      wordWrap: wordWrap && this.hasGivenWidth,
      wordWrapWidth: wordWrap && this.hasGivenWidth ? this.width : 100,
      breakWords: true,
      padding: 4,
    };
    this.arrange();
  }

  /** Measuring text is dear, so it is only done for texts that are not simply top left. */
  private arrange(): void {
    const { align, valign, overflow } = this.style;
    const spare = (side: 'width' | 'height'): number => this[side] - this.face[side];
    this.face.x =
      align === 'left' || !this.hasGivenWidth ? 0 : spare('width') * (align === 'center' ? 0.5 : 1);
    this.face.y =
      valign === 'top' || !this.hasGivenHeight ? 0 : spare('height') * (valign === 'middle' ? 0.5 : 1);
    if (overflow === 'hidden' && this.hasGivenSize) {
      this.clip ??= this.node.addChildAt(new Graphics(), 0);
      this.clip.clear().rect(0, 0, this.width, this.height).fill(0xffffff);
      this.face.mask = this.clip;
    } else if (this.clip) {
      this.face.mask = null;
      this.clip.destroy();
      this.clip = undefined;
    }
  }
}
