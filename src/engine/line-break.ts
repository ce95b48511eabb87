/** Breaks texts into lines as Chinese is set, which browsers do for pages but not for a canvas. */

/**
 * What stays together: a Latin word or one character, with the marks that may not begin a line after it and
 * those that may not end one before it.
 */
const UNIT =
  /[“‘（《「【]*(?:[\p{Script=Latin}\d][\p{Script=Latin}\d'’.-]*|.)[，。！？、；：”’）》」】…—～·,.!?;:%]*/gsu;

export function breakLines(text: string, width: number, measure: (piece: string) => number): string {
  return text
    .split('\n')
    .map(line => breakLine(line, width, measure))
    .join('\n');
}

function breakLine(text: string, width: number, measure: (piece: string) => number): string {
  const lines = [''];
  let filled = 0;
  for (const unit of text.match(UNIT) ?? []) {
    // In a column narrower than a word, a line takes what it can.
    for (const piece of measure(unit) > width ? unit : [unit]) {
      const length = measure(piece);
      if (filled > 0 && filled + length > width) {
        lines.push('');
        filled = 0;
        if (piece === ' ') continue;
      }
      lines[lines.length - 1] += piece;
      filled += length;
    }
  }
  return lines.join('\n');
}
