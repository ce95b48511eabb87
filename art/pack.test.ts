import { loadImage } from '@napi-rs/canvas';
import { describe, expect, test } from 'vitest';
import { catalogue } from './catalogue';
import { make, measure } from './pack';
import { chapterPaths, commonPaths } from './paths';
import { startIds } from './picture';

describe('the pack', () => {
  test.each([
    ['drawn', 'pack/combg/dialog1.png'],
    ['not drawn yet', 'pack/nowhere/mainbg.png'],
    ['one half of a wide place', 'pack/nowhere/screen9_1.jpg'],
  ])('makes a picture that is %s in the size that the headless game measures', async (_, path) => {
    const { width, height } = await loadImage(Buffer.from((await make(path)) ?? []));
    expect({ width, height }).toEqual(measure(path));
  });

  test.each(['src/index.ts', 'pack/../package.json', 'pack/readme.md'])('has no file %s', async path => {
    expect(await make(path)).toBeUndefined();
  });

  test('draws everything that is on screen before a chapter', () => {
    const pictures = commonPaths().filter(path => /^pack.*(png|jpg)$/.test(path));
    expect(pictures.filter(path => !catalogue[path])).toEqual([]);
  });

  test('knows a sound by one name', () => {
    const sounds = chapterPaths(1).filter(path => /(mp3|ogg)$/.test(path));
    expect(sounds).toContain('res/music/common/music_01.mp3');
    expect(sounds.filter(path => path.endsWith('.ogg'))).toEqual([]);
  });

  test('draws the same picture twice with the same text, so that it is kept', () => {
    // Every fifth of them: what would make one differ lies in the kit that all of them share.
    const some = Object.entries(catalogue).filter((_, i) => i % 5 === 0);
    const changed = some.filter(([, { draw }]) => {
      const [first, second] = [draw, draw].map(drawing => {
        startIds();
        return drawing();
      });
      return first !== second;
    });
    expect(changed.map(([path]) => path)).toEqual([]);
  });
});
