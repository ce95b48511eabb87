/**
 * All ways to choose some of a list, each in the list's order. With `canChongfu` one and the same place may be
 * chosen more than once.
 */
import { Debug } from '#game/tool/Debug';

export function pailie<Item>(sourceArr: readonly Item[], sszie: number, canChongfu = true): Item[][] {
  let chosen: number[][] = [[]];
  for (let length = 1; length <= sszie; length += 1) {
    chosen = chosen.flatMap(places => {
      const first = places.at(-1) ?? 0;
      return sourceArr.slice(first).map((_item, further) => [...places, first + further]);
    });
    Debug.log(`node length:${chosen.length}`);
  }
  if (!canChongfu) chosen = chosen.filter(places => new Set(places).size === places.length);
  return chosen.map(places => places.map(place => sourceArr[place]));
}
