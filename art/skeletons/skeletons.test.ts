import { describe, expect, it } from 'vitest';
import { allPaths } from '#art/paths';
import type { SkeletonFile } from '#game/engine/skeleton-format';
import { makeSkeleton, skeletonPicture } from '.';

const files = allPaths().filter(path => path.startsWith('res/swfs/'));

const read = async (path: string): Promise<SkeletonFile> =>
  JSON.parse(new TextDecoder().decode(await makeSkeleton(path)));

const sheet = (path: string, page: number) =>
  skeletonPicture(path.replace('.sk', `${page ? page + 1 : ''}.png`));

describe('living pictures', () => {
  it('has every picture that the game loads beside them', () => {
    const pictures = files.filter(path => path.endsWith('.png'));
    expect(pictures.filter(path => !skeletonPicture(path))).toEqual([]);
  });

  it.each(files.filter(path => path.endsWith('.sk')))('%s is whole', async path => {
    const { parts, animations } = await read(path);
    const names = parts.map(part => part.name);
    expect(new Set(names).size, 'a name for each part').toBe(names.length);
    expect(parts.filter(({ parent }) => parent && !names.includes(parent))).toEqual([]);

    const outside = parts.filter(({ frame, picture = 0 }) => {
      if (!frame) return false;
      const [x, y, width, height] = frame;
      const page = sheet(path, picture);
      return !page || x < 0 || y < 0 || x + width > page.width || y + height > page.height;
    });
    expect(outside, 'cut from outside the picture').toEqual([]);

    const tracks = animations.flatMap(animation =>
      animation.tracks.map(track => ({ ...track, ms: animation.ms })),
    );
    expect(tracks.filter(({ part }) => !names.includes(part))).toEqual([]);
    const disordered = tracks.filter(({ keys, ms }) =>
      keys.some(([at, value], i) => !Number.isFinite(value) || at > ms || at < (keys[i - 1]?.[0] ?? 0)),
    );
    expect(disordered, 'moments out of order or after the end').toEqual([]);
  });
});
