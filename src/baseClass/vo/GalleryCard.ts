/** A card of the gallery as it is stored. */
export interface GalleryCard {
  /** Its place within its group, from 1. */
  id: number;
  name: string;
  /** 0 locked, 1 unlocked. */
  state: number;
  /** The picture card that unlocks it, 1 to 43. */
  shareid: number;
  /** 1 Varen, 2 Halden, 3 Teoric, 4 others, 5 endings. */
  roletype: number;
  /** 0 new, 1 seen. */
  hot: number;
}
