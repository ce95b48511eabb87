import { describe, expect, it } from 'vitest';
import { cast } from '#art/kit/figure/cast/cast';
import type { Look } from '#art/kit/figure/cast/look';
import { acts } from './acts';
import { bust, type Expression, type PersonName, type Pose, person } from './person';
import { poses } from './poses';

const expressions: Expression[] = [
  'neutral',
  'smile',
  'laugh',
  'angry',
  'sad',
  'surprised',
  'shy',
  'cold',
  'asleep',
  'crying',
];
const everybody = Object.entries(cast) as [PersonName, Look][];
const broken = /NaN|undefined|Infinity/;

describe('people', () => {
  it.each(everybody)('%s can be drawn in all clothes and from all sides', (name, look) => {
    for (const clothes of Object.keys(look.clothes)) {
      for (const view of ['front', 'left', 'right', 'back', 'west', 'east'] as const) {
        expect(person(name, { clothes, view })).not.toMatch(broken);
      }
    }
  });

  it('have a drawing of their own for every pose and every mood', () => {
    const drawings = [
      ...(Object.keys({ ...poses, ...acts }) as Pose[]).map(pose =>
        person('lira', { pose, expression: 'sad' }),
      ),
      ...expressions.map(expression => bust('lira', { expression })),
    ].map(drawing => drawing.replace(/-\d+(?=[")])/g, ''));
    expect(drawings.filter(drawing => broken.test(drawing))).toEqual([]);
    expect(new Set(drawings).size).toBe(drawings.length);
  });

  it('say which clothes somebody has when asked for others', () => {
    expect(() => person('halden', { clothes: 'pyjamas' })).toThrow(/white, private/);
  });
});
