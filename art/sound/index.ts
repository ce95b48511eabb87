/** Everything that sounds. */

/** The sound file that a path names. */
export async function makeSound(_path: string): Promise<Uint8Array | undefined> {
  return undefined;
}

/** How long it is, in ms, told without making it. */
export function soundLength(_path: string): number | undefined {
  return undefined;
}
