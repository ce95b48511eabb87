/** Tells the reader in plain words, over the black page, why the game cannot go on. */
export function notice(text: string): void {
  const note = document.createElement('p');
  note.setAttribute('role', 'alert');
  note.textContent = text;
  note.style.cssText =
    'position:fixed;inset:auto 8% 40%;margin:0;padding:24px;border-radius:12px;background:#fff;color:#222;' +
    'font:18px/1.6 sans-serif;text-align:center;z-index:2';
  document.body.append(note);
}
