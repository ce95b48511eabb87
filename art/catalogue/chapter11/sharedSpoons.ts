/** Halden's route, the morning of the final: one pot, two spoons, and three things that he would like to have. */
import { thermos } from '#art/catalogue/album/keepsakes';
import { inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { bench, park, sunrise } from './onHerShoulder';

interface Faces {
  hers?: Partial<Expression>;
  his?: Partial<Expression>;
}

/** Their knees come towards us. */
const lap = (x: number, colour: string): Drawing =>
  [0, 206]
    .map(more =>
      at(
        x + more,
        0,
        surface(path('-104,1420 -70,1320 0,1286 74,1320 106,1420 104,1700! -104,1700!'), dyed(colour), {
          depth: 34,
          folds: [[path('-80,1400 0,1372 78,1404'), 12]],
        }),
      ),
    )
    .join('');

/** Side by side, and each turned to the other. */
const two = ({ hers, his }: Faces, ...between: Drawing[]): Drawing =>
  stack(
    park(),
    bench(),
    closeUp('halden', {
      wearing: 'private',
      at: [556, 390],
      head: 380,
      look: { yaw: 30, pitch: -4, tilt: 3 },
      eyes: 'ahead',
      mood: { open: 0.8, smile: 0.2, lean: 0, frown: -0.4, brow: 0.2, ...his },
      light: sunrise,
    }),
    closeUp('lira', {
      at: [190, 440],
      head: 370,
      facing: 'right',
      look: { yaw: -30, pitch: 4, tilt: -3 },
      eyes: 'ahead',
      mood: { open: 0.9, smile: 0.5, lean: 0, frown: -0.5, brow: 0.3, ...hers },
      light: sunrise,
    }),
    lap(546, '#3a4060'),
    lap(98, '#4a72b8'),
    ...between,
  );

/** Its bowl is at 0, 0, and the handle comes from the right. */
const spoon = (isFull: boolean): Drawing =>
  stack(
    `<path d="M36 8L190 74" ${pen(24, '#4a3a54')}/><path d="M36 8L190 74" ${pen(14, '#fff8f0')}/><ellipse rx="52" ry="28" fill="#fff8f0" ${pen(5)}/>`,
    isFull ? '<circle cy="-16" r="28" fill="#fffdf8" stroke="#b89a80" stroke-width="4"/>' : '',
  );

const hisSpoon = (x: number, y: number, isFull = false): Drawing =>
  stack(
    at(x, y, spoon(isFull)),
    closeHand('halden', {
      wearing: 'private',
      hold: 'pinch',
      wrist: [x + 240, y + 116],
      angle: -154,
      arm: 44,
      long: 180,
      light: sunrise,
    }),
  );

/** She has it on her knees. */
const pot = (): Drawing => {
  const hers = { hold: 'cup', wrist: [236, 930], angle: -24, arm: 150, long: 210, light: sunrise } as const;
  return stack(
    closeHand('lira', hers),
    at(370, 860, thermos(), 0.94, -3),
    closeHand('lira', { ...hers, part: 'fingers' }),
  );
};

const bothSpoons = (faces: Faces = {}, his = hisSpoon(420, 640, true)): Drawing => two(faces, pot(), his);

/** He has rehearsed it on the train, with his fingers. */
const counts = (hold: 'hush' | 'two', his: Partial<Expression> = {}): Drawing =>
  stack(
    park(),
    bench(),
    closeUp('halden', {
      wearing: 'private',
      at: [420, 390],
      head: 460,
      look: { yaw: 12, pitch: -4, tilt: -3 },
      mood: { open: 0.85, smile: 0.1, lean: 0, frown: -0.5, brow: 0.3, ...his },
      light: sunrise,
    }),
    at(0, -330, lap(262, '#3a4060'), 1.25),
    closeHand('halden', {
      wearing: 'private',
      hold,
      wrist: [180, 860],
      angle: -84,
      arm: 100,
      long: 270,
      light: sunrise,
    }),
  );

export const sharedSpoons = inFolder('pack/chapter11/bg_7/spoons', {
  lastOne: whole(() => bothSpoons()),
  eats: piece([330, 200, 420, 680], () =>
    bothSpoons({ his: { open: 0, smile: 0.6, blush: 0.6 } }, hisSpoon(430, 560)),
  ),
  asks: piece([330, 460, 420, 400], () => bothSpoons({}, '')),
  first: whole(() => counts('hush')),
  second: piece([60, 200, 560, 680], () =>
    counts('two', { open: 0.7, gaze: [-0.6, 0.5], blush: 1, frown: -0.9 }),
  ),
  shy: piece([380, 220, 350, 360], () =>
    bothSpoons({ his: { open: 0.7, gaze: [0.7, 0.6], blush: 1, frown: -0.9 } }, ''),
  ),
  remembers: piece([380, 220, 350, 360], () =>
    bothSpoons({ his: { open: 0.6, smile: -0.4, gaze: [0, 0.8], frown: -1, brow: 0.3 } }, ''),
  ),
});
