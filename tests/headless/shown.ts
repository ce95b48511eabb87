import type { Control } from '#engine';

/** The topmost visible control with this name, as the layouts give it. */
export function shownIn(control: Control, name: string): Control | undefined {
  if (!control.visible) return undefined;
  if (control.name === name) return control;
  for (let i = control.children.length - 1; i >= 0; i--) {
    const found = shownIn(control.children[i], name);
    if (found) return found;
  }
  return undefined;
}
