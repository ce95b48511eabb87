/** A bound method with preset arguments. Runs once, unless `once` is false. */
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
