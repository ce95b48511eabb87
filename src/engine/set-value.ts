/** Browsers find a setter several times faster by a name in the code than by one in a variable. */
export function setValue(target: Record<string, unknown>, name: string, value: unknown): void {
  switch (name) {
    case 'x':
      target.x = value;
      break;
    case 'y':
      target.y = value;
      break;
    case 'alpha':
      target.alpha = value;
      break;
    case 'scale':
      target.scale = value;
      break;
    default:
      target[name] = value;
  }
}
