/** The little that PixiJS asks of a browser when nothing is drawn. Imported before PixiJS itself. */

const navigator = { userAgent: 'headless', platform: '', maxTouchPoints: 0 };

/** Nobody looks at the letters, so a text is as wide as its characters: Chinese ones fill a square. */
class TextRuler {
  font = '';

  measureText(text: string): Partial<TextMetrics> {
    const size = Number(/([\d.]+)px/.exec(this.font)?.[1] ?? 10);
    let halves = 0;
    for (let i = 0; i < text.length; i++) halves += text.charCodeAt(i) < 0x2e80 ? 1 : 2;
    return {
      width: (halves * size) / 2,
      actualBoundingBoxAscent: size * 0.8,
      actualBoundingBoxDescent: size * 0.2,
    };
  }
}

export const dom = {
  createCanvas: () => ({ width: 0, height: 0, getContext: () => new TextRuler() }),
  getCanvasRenderingContext2D: () => TextRuler,
  getNavigator: () => navigator,
};

globalThis.navigator ??= navigator as Navigator;
