/** A method of somebody with its first arguments, to be called later: once, unless it is wanted more often. */
export function handler<First extends unknown[], Rest extends unknown[]>(
  caller: object,
  method: (...args: [...First, ...Rest]) => void,
  args: First,
  once = true,
): (...more: Rest) => void {
  let isOver = false;
  return (...more) => {
    if (isOver) return;
    isOver = once;
    method.call(caller, ...args, ...more);
  };
}
