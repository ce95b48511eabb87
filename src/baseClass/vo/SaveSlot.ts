/** A save slot as it is stored. */
export interface SaveSlot {
  /** 1 to 9; slot 1 is the autosave. */
  id: number;
  /** When it was last written. */
  txtTime?: string;
  headbg: string;
  /** 0 empty, 1 saved. */
  isCun: number;
  chapterId: number;
  episodeId: number;
  step: number;
  index: number;
  /** Where the panel of the step stands in the strip. */
  itemPos: number;
}
