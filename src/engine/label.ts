/** Text: one line with visible overflow by default; wrapped, clipped and aligned when asked. */
import { Container, Text } from 'pixi.js';
import { Clip } from './clip';
import { Control } from './control';
import { fonts } from './fonts';
import { breakLines } from './line-break';
import { ruler } from './ruler';

/** What a label falls back to when its own font lacks a character. */
const FALLBACK_FONTS = ['Microsoft YaHei', 'PingFang SC', 'Noto Sans CJK SC', 'sans-serif'];

const shown = new Set<Label>();
fonts.onArrival(() => {
  for (const label of shown) label.useNewFonts();
});

export class Label extends Control {
  private written = '';
  /** The text as it is drawn, in lines. */
  private readonly face: Text;
  private clip: Clip | undefined;
  /** With which fonts its style was made; none while it is out of date. */
  private fontsKnown: number | undefined;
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
  }

  get text(): string {
    return this.written;
  }
  set text(value: string) {
    if (value === this.written) return;
    this.written = value;
    this.rewrite();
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

  /** The text as it is broken into lines. */
  get lines(): string[] {
    return this.face.text.split('\n');
  }

  protected override get firstChildPlace(): number {
    return this.node.children.length - this.children.length;
  }

  protected override naturalSize(side: 'width' | 'height'): number {
    return this.written === '' ? 0 : this.face[side];
  }

  protected override sizeChanged(): void {
    super.sizeChanged();
    if (this.style.wordWrap) this.breakText();
    this.arrange();
  }

  protected override stageChanged(): void {
    if (!this.isOnStage) shown.delete(this);
    else {
      shown.add(this);
      this.useNewFonts();
    }
  }

  /** The font that the label asked for may have come by now. */
  useNewFonts(): void {
    if (this.fontsKnown !== fonts.arrived) this.restyle();
  }

  private change<Name extends keyof Label['style']>(name: Name, value: Label['style'][Name]): void {
    if (this.style[name] === value) return;
    this.style[name] = value;
    this.restyle();
  }

  /** A layout sets one property after the other; until there is something to read, none of them matters. */
  private restyle(): void {
    this.fontsKnown = undefined;
    if (this.written !== '') this.rewrite();
  }

  private applyStyle(): void {
    const { fontSize, color, bold, align, leading } = this.style;
    this.fontsKnown = fonts.arrived;
    this.face.style = {
      fontFamily: this.families,
      fontSize,
      fill: color,
      fontWeight: bold ? 'bold' : 'normal',
      align,
      lineHeight: Math.round(fontSize * 1.2) + leading,
      whiteSpace: 'pre',
      padding: 4,
    };
  }

  /** A new list each time, because PixiJS writes into the one it gets. */
  private get families(): string[] {
    const { font } = this.style;
    return fonts.has(font) ? [font, ...FALLBACK_FONTS] : [...FALLBACK_FONTS];
  }

  private rewrite(): void {
    if (this.fontsKnown === undefined) this.applyStyle();
    this.breakText();
    // Without a size of its own the label is as large as its text, and anchors refer to that.
    if (this.hasGivenSize) this.arrange();
    else this.sizeChanged();
  }

  private breakText(): void {
    const { fontSize, bold, wordWrap } = this.style;
    if (!wordWrap || !this.hasGivenWidth) {
      this.face.text = this.written;
      return;
    }
    const family = this.families.map(name => `"${name}"`).join();
    const widthOf = ruler(`${bold ? 'bold' : 'normal'} ${fontSize}px ${family}`);
    this.face.text = breakLines(this.written, this.width, widthOf);
  }

  /** Measuring text takes time, so it is only done for texts that are not simply top left. */
  private arrange(): void {
    const { align, valign, overflow } = this.style;
    const spare = (side: 'width' | 'height'): number => this[side] - this.face[side];
    this.face.x =
      align === 'left' || !this.hasGivenWidth ? 0 : spare('width') * (align === 'center' ? 0.5 : 1);
    this.face.y =
      valign === 'top' || !this.hasGivenHeight ? 0 : spare('height') * (valign === 'middle' ? 0.5 : 1);
    const isTooLong =
      overflow === 'hidden' && this.hasGivenSize && (spare('width') < 0 || spare('height') < 0);
    if (isTooLong) {
      this.clip ??= this.node.addChildAt(new Clip(), 0);
      this.clip.resize(this.width, this.height);
      this.face.mask = this.clip;
    } else if (this.clip) {
      this.face.mask = null;
      this.clip.destroy();
      this.clip = undefined;
    }
  }
}
