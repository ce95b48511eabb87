/** The crack fetches him: like a picture that has not loaded, first a corner, then a hand, then he. */
import { dice, glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { closeUp, person } from '#art/kit/people/person';
import { stack } from '#art/kit/shapes';
import { type Drawing, uid } from '#art/picture';

const TILE = 34;
const colours = ['#e0402c', '#8a1c30', '#ffb45a', '#3a2a6c', '#7fd0ff', '#f4d0b8'];

/** What is left of a drawing when `gone`, a share between 0 and 1, is missing at each place; some tiles fly off. */
const unloaded = (drawing: Drawing, gone: (x: number, y: number) => number): Drawing => {
  const roll = dice(35);
  const [mask, kept, loose] = [uid('kept'), [] as Drawing[], [] as Drawing[]];
  for (let y = 0; y < HEIGHT; y += TILE)
    for (let x = 0; x < WIDTH; x += TILE) {
      const [share, luck, flies, way, colour] = [gone(x, y), roll(), roll(), roll(), roll()];
      if (luck >= share) kept.push(`M${x} ${y}h${TILE + 0.5}v${TILE + 0.5}h-${TILE + 0.5}z`);
      else if (flies > 0.6 && share < 0.9)
        loose.push(
          `<rect x="${x + Math.round(way * 40)}" y="${y - Math.round(way * 30)}" width="${TILE * (0.5 + way / 2)}" height="${TILE * (0.5 + way / 2)}" fill="${colours[Math.floor(colour * colours.length)]}"/>`,
        );
    }
  return `<mask id="${mask}" maskUnits="userSpaceOnUse" x="0" y="0" width="${WIDTH}" height="${HEIGHT}"><path d="${kept.join('')}" fill="#ffffff"/></mask><g mask="url(#${mask})">${drawing}</g>${loose.join('')}`;
};

const room = (): Drawing =>
  behind('bedroomAfterFire', 5, { time: 'night', rains: true, at: [1900, 780], zoom: 1.3 });

const clamped = (share: number): number => Math.min(1, Math.max(0, share));
/** A hole with a soft edge. */
const hole =
  (x: number, y: number, radius: number) =>
  (atX: number, atY: number): number =>
    clamped(1.4 * (1 - Math.hypot(atX - x, atY - y) / radius));

/** He hasn't noticed. */
const corner = (): Drawing =>
  stack(
    behind('bedroomAfterFire', 3, { time: 'night', rains: true, at: [2537, 1255], zoom: 2.2 }),
    '<ellipse cx="356" cy="916" rx="150" ry="20" fill="#2a1440" fill-opacity=".4"/>',
    unloaded(
      person('varen', {
        wearing: 'drenched',
        stance: 'hip',
        seen: 'front',
        at: [370, 920],
        height: 710,
        mood: { smile: 0.9, open: 0.7, brow: 0.3 },
        light: 'lamp',
      }),
      hole(484, 790, 130),
    ),
  );

/** It begins with his hand, and doesn't like to wait. */
const torn = (isLeaving: boolean): Drawing =>
  stack(
    room(),
    isLeaving ? glow(700, 480, 420, '#bfe8ff', 0.8) : '',
    unloaded(
      stack(
        closeUp('varen', {
          wearing: 'drenched',
          at: [300, 410],
          head: 370,
          look: { yaw: -26, pitch: isLeaving ? 0 : -12, tilt: 4 },
          eyes: isLeaving ? 'reader' : 'ahead',
          mood: isLeaving
            ? { open: 1.25, brow: 0.9, gape: 0.7, smile: -0.2, lean: 0 }
            : { open: 0.9, brow: 0.5, lean: 0 },
          reach: [undefined, { to: [590, 690], hold: 'open', angle: -86 }],
          light: 'lamp',
        }),
      ),
      isLeaving ? x => clamped((x - 330) / 330) : hole(630, 570, 160),
    ),
  );

/** Only tiles are left of him. */
const nobody = (): Drawing =>
  stack(room(), glow(430, 480, 330, '#bfe8ff', 0.5), unloaded('', hole(400, 520, 420)));

export const tornAway = inFolder('pack/bg_1_3', {
  corner: whole(corner),
  hand: whole(() => torn(false)),
  torn: whole(() => torn(true)),
  nobody: whole(nobody),
});
