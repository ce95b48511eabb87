/** A text field of the page, laid exactly over its place on the canvas. */
import type { Field, FieldSettings } from '../platform';
import { screen } from './screen';

export function openField(settings: FieldSettings): Field {
  const { area, fontSize, color, align, maxChars, digitsOnly, prompt, text, changed, closed } = settings;
  const input = document.createElement('input');
  input.value = text;
  input.placeholder = prompt;
  if (maxChars) input.maxLength = maxChars;
  if (digitsOnly) input.inputMode = 'numeric';
  input.autocomplete = 'off';
  const lie = (): void => {
    const { canvas } = screen;
    if (!canvas) return;
    const rect = canvas.getBoundingClientRect();
    const scale = rect.width / screen.width;
    input.style.cssText =
      `position:fixed;left:${rect.left + area.x * scale}px;top:${rect.top + area.y * scale}px;` +
      `width:${area.width * scale}px;height:${area.height * scale}px;font:${fontSize * scale}px FZY3JW,sans-serif;` +
      'box-sizing:border-box;padding:0;border:0;outline:0;background:none;z-index:1';
    input.style.color = color;
    input.style.textAlign = align;
  };
  lie();
  window.addEventListener('resize', lie);
  input.addEventListener('input', () => {
    if (digitsOnly) input.value = input.value.replace(/\D/g, '');
    changed(input.value);
  });
  const close = (): void => {
    window.removeEventListener('resize', lie);
    input.removeEventListener('blur', close);
    input.remove();
    closed();
  };
  input.addEventListener('blur', close);
  input.addEventListener('keydown', event => {
    if (event.key === 'Enter') close();
  });
  document.body.append(input);
  // Phones open their keyboard only when this happens within the tap.
  input.focus();
  return {
    get text() {
      return input.value;
    },
    set text(value) {
      input.value = value;
    },
    close,
  };
}
