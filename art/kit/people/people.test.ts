import { describe, expect, it } from 'vitest';
import { people } from './cast/cast';
import { faceOf } from './cast/faces';
import { roles } from './cast/roles';
import { moods } from './head/moods';
import { type Acting, closeUp, person, personNames } from './person';
import { portraitParts } from './portrait';
import { acts } from './stances/acts';
import { couples } from './stances/couples';
import { stances } from './stances/flat';
import { together } from './together';

/** Where a drawing speaks of numbers that are none. */
function fault(drawing: string): string | undefined {
  const found = /NaN|undefined|Infinity/.exec(drawing);
  return found ? drawing.slice(Math.max(0, found.index - 90), found.index + found[0].length) : undefined;
}

const names = <Name extends string>(of: Record<Name, unknown>): Name[] => Object.keys(of) as Name[];
const at = [300, 900] as const;

describe('people', () => {
  it.each(personNames)('%s can be drawn in all clothes and from all sides', name => {
    const clothes = [undefined, ...Object.keys(people[name].wardrobe)] as Acting['wearing'][];
    const drawings = [
      ...clothes.map(wearing => person(name, { at, wearing })),
      ...(['front', 'side', 'back'] as const).map(seen => person(name, { at, seen })),
    ];
    expect(drawings.flatMap(drawing => fault(drawing) ?? [])).toEqual([]);
  });

  it('have a drawing of their own for every stance and every mood', () => {
    const drawings = [
      ...[...names(stances), ...names(acts)].map(stance => person('lira', { at, stance, facing: 'right' })),
      ...names(moods).map(mood => closeUp('lira', { at, head: 400, mood })),
    ].map(drawing => drawing.replace(/-\d+(?=[")])/g, ''));
    expect(drawings.flatMap(drawing => fault(drawing) ?? [])).toEqual([]);
    expect(new Set(drawings).size).toBe(drawings.length);
  });

  it.each(names(couples))('two can be drawn together: %s', name => {
    const drawing = together(name, { who: ['halden', 'lira'], at, height: 700, facing: 'right' });
    expect(fault(drawing)).toBeUndefined();
  });

  it.each(Object.entries(roles))(
    'role %s stands in the dialogue box, blinks and feels',
    (_, { name, ...acting }) => {
      const { lids, felt, others, shoulder, ...visible } = portraitParts(name, acting);
      const { face, brows } = felt(faceOf(name, 'caught', acting.look?.yaw));
      expect(fault([...Object.values(visible), lids(), face, brows].join(''))).toBeUndefined();
      expect(lids().length).toBeGreaterThan(0);
    },
  );
});
