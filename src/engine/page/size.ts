/** The size for which the game is laid out, once, when it opens. */
interface Size {
  width: number;
  height: number;
}

/**
 * The window's, not the monitor's: a browser on a desk shows the game in a part of it. A phone that lies on its side
 * will be turned, and its bars then take as much as they take now.
 */
export function uprightSize(
  { innerWidth, innerHeight }: { innerWidth: number; innerHeight: number },
  monitor: Size,
  isTouched: boolean,
): Size {
  if (!isTouched || innerWidth <= innerHeight) return { width: innerWidth, height: innerHeight };
  const [short, long] = [monitor.width, monitor.height].sort((one, other) => one - other);
  return { width: short, height: long - Math.max(0, short - innerHeight) };
}
