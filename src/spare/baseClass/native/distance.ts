/** How far two places on earth lie apart, in metres; they are given in degrees. */
const EARTH = 6_378_137;

const radians = (degrees: number): number => (degrees * Math.PI) / 180;

export function Distance(long1: number, lat1: number, long2: number, lat2: number): number {
  const across = Math.sin(radians(lat1 - lat2) / 2) ** 2;
  const along = Math.sin(radians(long1 - long2) / 2) ** 2;
  return 2 * EARTH * Math.asin(Math.sqrt(across + Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * along));
}
