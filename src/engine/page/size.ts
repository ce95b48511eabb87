/** The size for which the game is laid out, once, when it opens. */
interface Size {
  width: number;
  height: number;
}

/** In a squarer window the buttons at the foot would lie under its edge: the game keeps this shape, with free sides. */
const SQUAREST = 1.5;

/**
 * The window's, not the monitor's: a browser on a desk shows the game in a part of it. A phone that lies on its side
 * will be turned, and its bars then take as much as they take now.
 */
export function uprightSize(
  { innerWidth, innerHeight }: { innerWidth: number; innerHeight: number },
  monitor: Size,
  isTouched: boolean,
): Size {
  const [near, far] = [innerWidth, innerHeight].sort((one, other) => one - other);
  if (far / near < SQUAREST) return { width: innerHeight / SQUAREST, height: innerHeight };
  if (!isTouched || innerWidth <= innerHeight) return { width: innerWidth, height: innerHeight };
  const [short, long] = [monitor.width, monitor.height].sort((one, other) => one - other);
  return { width: short, height: long - Math.max(0, short - innerHeight) };
}
