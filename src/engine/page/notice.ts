/** Tells the reader in plain words, over the black page, why the game cannot go on. The page says how it looks. */
export function notice(text: string): void {
  const note = document.createElement('p');
  note.setAttribute('role', 'alert');
  note.textContent = text;
  note.style.zIndex = '2';
  document.body.append(note);
}
