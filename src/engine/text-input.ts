/** A field to type in: a label until it is tapped, then a field of the page over it. */
import { Image } from './image';
import { Label } from './label';
import { type Field, platform } from './platform';

export class TextInput extends Image {
  maxChars = 0;
  digitsOnly = false;

  private readonly face = new Label();
  private typed = '';
  private hint = '';
  private typedColor = '#000000';
  private hintColor = '#e3dfdf';
  private field: Field | undefined;

  constructor() {
    super();
    this.addChild(this.face).valign = 'middle';
    this.on('click', this, this.open);
  }

  get text(): string {
    return this.typed;
  }
  set text(value: string) {
    this.typed = value;
    if (this.field) this.field.text = value;
    this.showText();
  }

  /** What stands there while nothing is typed. */
  get prompt(): string {
    return this.hint;
  }
  set prompt(value: string) {
    this.hint = value;
    this.showText();
  }

  get color(): string {
    return this.typedColor;
  }
  set color(value: string) {
    this.typedColor = value;
    this.showText();
  }

  get promptColor(): string {
    return this.hintColor;
  }
  set promptColor(value: string) {
    this.hintColor = value;
    this.showText();
  }

  get fontSize(): number {
    return this.face.fontSize;
  }
  set fontSize(value: number) {
    this.face.fontSize = value;
  }

  get align(): 'left' | 'center' {
    return this.face.align === 'center' ? 'center' : 'left';
  }
  set align(value: 'left' | 'center') {
    this.face.align = value;
  }

  protected override sizeChanged(): void {
    super.sizeChanged();
    Object.assign(this.face, { width: this.width, height: this.height });
  }

  protected override release(): void {
    super.release();
    this.field?.close();
  }

  private open(): void {
    if (this.field) return;
    const { fontSize, color, align, maxChars, digitsOnly, prompt, text } = this;
    const corner = this.localToGlobal({ x: 0, y: 0 });
    const end = this.localToGlobal({ x: this.width, y: this.height });
    this.face.visible = false;
    this.field = platform().openField({
      area: { ...corner, width: end.x - corner.x, height: end.y - corner.y },
      ...{ fontSize, color, align, maxChars, digitsOnly, prompt, text },
      changed: typed => {
        this.typed = typed;
      },
      closed: () => {
        this.field = undefined;
        this.face.visible = true;
        this.showText();
      },
    });
  }

  private showText(): void {
    this.face.text = this.typed || this.hint;
    this.face.color = this.typed ? this.color : this.promptColor;
  }
}
