/*
 * Checks that every kind of path gets the right answer from `make` and that `measure` agrees with
 * it. The tests run against the real catalogue and share its count of ids, so their order matters
 * at the start. One group points `artwork.folder` at a temporary folder, fills it with small files
 * and puts the old folder back at the end. The last test draws part of the catalogue twice to show
 * that a drawing depends on nothing but the count of ids.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { pathToFileURL } from 'node:url';
import { loadImage } from '@napi-rs/canvas';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { catalogue } from './catalogue';
import { artwork } from './own';
import { make, measure } from './pack';
import { chapterPaths, commonPaths, writtenPaths } from './paths';
import { startIds, uid } from './picture';

describe('the pack', () => {
  // Everybody who asks for one picture would wait for it, and its ids would come up again.
  test('draws nothing before somebody asks', () => {
    // Has to stay the first test: later ones draw pictures or call `startIds`, and either could
    // change the count that is looked at here.
    expect(uid('first')).toBe('first-1');
  });

  test.each([
    ['drawn', 'pack/combg/dialog1.png'],
    ['not drawn yet', 'pack/nowhere/mainbg.png'],
    ['one half of a wide place', 'pack/nowhere/screen9_1.jpg'],
  ])('makes a picture that is %s in the size that the headless game measures', async (_, path) => {
    const { width, height } = await loadImage(Buffer.from((await make(path)) ?? []));
    // `measure` reads the size from the picture's entry or its name card, `make` from the finished
    // file; the two must not drift apart.
    expect({ width, height }).toEqual(measure(path));
  });

  // The first fails at the start of its path. The other two begin with `pack/` and get past that
  // check, so what follows has to turn them down.
  test.each(['src/index.ts', 'pack/../package.json', 'pack/readme.md'])('has no file %s', async path => {
    expect(await make(path)).toBeUndefined();
  });

  test('draws everything that is on screen before a chapter', () => {
    const pictures = commonPaths().filter(path => /^pack.*(png|jpg)$/.test(path));
    // Compares lists instead of counts, so a failure names the pictures that would get a name
    // card.
    expect(pictures.filter(path => !catalogue[path])).toEqual([]);
  });

  describe('with files of your own', () => {
    const mine = {
      'pack/mine/new.png': 'a picture on a new path',
      'pack/combg/role14.png': 'a portrait',
      'res/yuyin/vr/Chap05_1.ogg': 'a voice',
      'res/music/common/music_01.mp3': 'a song',
    };
    const { folder } = artwork;

    beforeAll(() => {
      // The slash at the end matters: without it, `new URL` would replace the last folder instead
      // of going into it.
      artwork.folder = pathToFileURL(`${mkdtempSync(`${tmpdir()}/`)}/`);
      for (const path of Object.keys(mine)) {
        const file = new URL(path, artwork.folder);
        mkdirSync(new URL('./', file), { recursive: true });
        writeFileSync(file, 'mine');
      }
    });
    afterAll(() => {
      // Must come before the old folder is put back, or it would delete the real artwork.
      rmSync(artwork.folder, { recursive: true });
      artwork.folder = folder;
    });

    // The voice is written as .ogg and asked for as .mp3, so this also covers the search under the
    // other name.
    test.each(Object.entries(mine))('takes %s, %s', async path => {
      expect(`${await make(path.replace('.ogg', '.mp3'))}`).toBe('mine');
      expect(writtenPaths()).toContain(path.replace('.ogg', '.mp3'));
    });

    test('no living picture hides the portrait, and the song goes round as a whole', async () => {
      // The portrait in `pack/combg` is what makes `own` answer with an empty skeleton here.
      expect(JSON.parse(`${await make('res/swfs/role14.sk')}`)).toEqual({ parts: [], animations: [] });
      expect(JSON.parse(`${await make('res/music/loops.json')}`)).not.toHaveProperty('music_01');
    });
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
      // The count of ids starts again before both drawings; otherwise their ids alone could make
      // the texts differ.
      const [first, second] = [draw, draw].map(drawing => {
        startIds();
        return drawing();
      });
      return first !== second;
    });
    expect(changed.map(([path]) => path)).toEqual([]);
  });
});
