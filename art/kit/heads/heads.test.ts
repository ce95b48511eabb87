import { describe, expect, it } from 'vitest';
import { cast } from '#art/kit/figure/cast/cast';
import { roles } from '#art/kit/figure/cast/roles';
import { drawHead } from './character';
import { moods } from './expression';
import { drawHand, holds } from './hand';
import { sit, sitters } from './sitters';

const everybody = Object.entries(sitters);
const broken = /NaN|undefined|Infinity/;

describe('heads that turn', () => {
  it.each(everybody)('%s can be drawn from all sides and in every mood', (_, { who }) => {
    const yaws = [-90, -50, -20, 0, 20, 50, 90];
    const drawings = [
      ...yaws.flatMap(yaw =>
        [-18, 0, 18].map(pitch => drawHead(who, { yaw, pitch }, moods.neutral, who.pit)),
      ),
      ...Object.values(moods).map(mood => drawHead(who, { yaw: 30, pitch: 0 }, mood, who.pit)),
    ];
    expect(drawings.filter(layers => broken.test(Object.values(layers).join('')))).toEqual([]);
  });

  it.each(everybody)(
    '%s sits for a portrait in clothes that the figure has too, and blinks',
    (name, sitter) => {
      for (const clothes of Object.keys(sitter.portraits)) {
        const { eyelids, ...visible } = sit(sitter, clothes);
        expect(Object.values(visible).join('') + eyelids()).not.toMatch(broken);
        expect(Object.keys(cast[name as keyof typeof cast].clothes)).toContain(clothes);
      }
    },
  );

  it('have a portrait for every role, and no two people turn the same way', () => {
    const poses = Object.values(roles).flatMap(({ name, clothes }) => {
      const sitter = sitters[name];
      return sitter ? [`${name}, ${sitter.portraits[clothes ?? '']?.pose.yaw}`] : [];
    });
    expect(poses.filter(pose => pose.endsWith('undefined'))).toEqual([]);
    const turns = new Set(poses.map(pose => pose.split(', ')[1]));
    expect(turns.size).toBe(poses.length);
  });

  it('have hands for everything', () => {
    const skin = Object.values(sitters)[0]?.who.face.complexion;
    if (!skin) throw new Error('Nobody is there');
    for (const hold of Object.keys(holds) as (keyof typeof holds)[]) {
      expect(drawHand({ hold, wrist: [0, 0], angle: 40, long: 100, skin })).not.toMatch(broken);
    }
  });
});
