/** Any place by name: a window onto its wide picture. */
import { solid, vignette } from '#art/kit/light';
import type { Time } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { bedroom, bedroomAfterFire, bedroomInTheDark } from './bedroom';
import { cafe } from './cafe';
import { campGround, campHall } from './camp';
import { chengdu } from './chengdu';
import { newTrainingRoom, trainingRoom } from './club';
import { diningRoom, diningRoomBefore } from './diningRoom';
import { gameCity } from './gameCity';
import { consultingRoom, corridor, shutConsultingRoom, ward } from './hospital';
import { hospitalFront, hospitalTower } from './hospitalFront';
import { amusementPark, emptyIceRink, iceRink, pool } from './leisure';
import { livingRoom } from './livingRoom';
import { archery, hotSpring, park, rooftop, yacht } from './outside';
import { HIGH, type Place, WIDE } from './planes';
import { cakeShop, mall, teaStall } from './shopping';
import { cafeStreet, homeStreet, shoppingStreet } from './street';
import { carInside, nightTrain, subway } from './travel';
import { arena, bureau, canteen, dormitory, office, passage, studio } from './work';

const places = {
  rooftop,
  mall,
  teaStall,
  cakeShop,
  park,
  yacht,
  hotSpring,
  archery,
  studio,
  office,
  bureau,
  dormitory,
  canteen,
  campHall,
  campGround,
  arena,
  passage,
  subway,
  nightTrain,
  carInside,
  pool,
  iceRink,
  emptyIceRink,
  amusementPark,
  hospitalFront,
  hospitalTower,
  gameCity,
  chengdu,
  trainingRoom,
  newTrainingRoom,
  bedroom,
  bedroomAfterFire,
  bedroomInTheDark,
  cafe,
  consultingRoom,
  shutConsultingRoom,
  corridor,
  diningRoom,
  diningRoomBefore,
  livingRoom,
  ward,
  cafeStreet,
  shoppingStreet,
  homeStreet,
} satisfies Record<string, Place>;

export type PlaceName = keyof typeof places;
export const placeNames = Object.keys(places) as PlaceName[];

export interface PlaceOptions {
  width: number;
  height: number;
  time: Time;
  /** The point of the wide picture (2707 × 1624) that comes to stand in the middle. */
  at?: readonly [number, number];
  /** 1 shows the full height; more comes closer. */
  zoom?: number;
  /** On the windows. A street in the rain is another street. */
  rains?: boolean;
  /** Stands between the middle plane and the front one, in the pixels of the result. */
  people?: Drawing;
}

export const place = (name: PlaceName, options: PlaceOptions): Drawing => {
  const { width, height, time, zoom = 1, rains = false, people = '' } = options;
  const scale = Math.max((height / HIGH) * zoom, width / WIDE);
  const half = [width / 2 / scale, height / 2 / scale] as const;
  const [x, y] = options.at ?? [WIDE / 2, HIGH / 2];
  const left = Math.min(Math.max(x - half[0], 0), WIDE - half[0] * 2);
  const top = Math.min(Math.max(y - half[1], 0), HIGH - half[1] * 2);
  const { back, middle, front } = places[name](
    time,
    { left, top, width: half[0] * 2, height: half[1] * 2 },
    rains,
  );
  const window = (plane: Drawing) =>
    `<g transform="scale(${scale}) translate(${-left} ${-top})">${plane}</g>`;
  return (
    solid(window(back + middle)) +
    people +
    solid(window(front)) +
    vignette(width, height, '#1a1038', time === 'day' ? 0.36 : 0.55)
  );
};

/** A place at its hour, to be seen from many sides: `spot` comes to stand in the middle. */
export const scenery =
  (name: PlaceName, time: Time, rains = false) =>
  (width: number, height: number, spot: readonly [number, number], zoom = 1): Drawing =>
    place(name, { width, height, time, rains, at: spot, zoom });
