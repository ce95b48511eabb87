/** Skeletons and their pictures. */

/** A file below res/swfs/: the skeleton itself or one of the pictures beside it. */
export async function makeSkeleton(_path: string): Promise<Uint8Array | undefined> {
  return undefined;
}
