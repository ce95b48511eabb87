import { expect, test } from 'vitest';
import audio from '../../common/soundinfo/audio-tables.txt?raw';
import common from '../resgroups/resource-lists.txt?raw';
import { Tables } from './Tables';

const chapters = import.meta.glob<string>('../../hall/view/*/files.txt', {
  query: '?raw',
  import: 'default',
  eager: true,
});

test('every list of the tables has as many records as it says', () => {
  let lists = 0;
  for (const text of [common, audio, ...Object.values(chapters)]) {
    const tables = new Tables(text);
    let owner = '';
    for (const line of text.split('\n')) {
      owner = /^\[(\w+)\]/.exec(line)?.[1] ?? owner;
      const [, name, count] = /^(\w+) (\d+) = /.exec(line) ?? [];
      if (!name) continue;
      lists += 1;
      const records = tables.expand(owner, name);
      expect(records, `${owner}.${name}`).toHaveLength(Number(count));
      expect(records.filter(({ type }) => !type)).toEqual([]);
    }
  }
  expect(lists).toBeGreaterThan(200);
});

test('terms add, take away, count up and number their cues', () => {
  const tables = new Tables(
    '[A]\nall 7 = p/ .png: a1..2, b08..10x; s/ .ogg: 4..5 c_09..10\nrest 5 = EMPTYSLOT + all - p/ .png: a1..2, b09x',
  );
  expect(tables.expand('A', 'all').map(({ url }) => url)).toEqual([
    'p/a1.png',
    'p/a2.png',
    'p/b08x.png',
    'p/b09x.png',
    'p/b10x.png',
    's/c_09.ogg',
    's/c_10.ogg',
  ]);
  expect(tables.expand('A', 'rest')).toEqual([
    { url: '', type: 'image' },
    { url: 'p/b08x.png', type: 'image' },
    { url: 'p/b10x.png', type: 'image' },
    { url: 's/c_09.ogg', type: 'sound', index: 4 },
    { url: 's/c_10.ogg', type: 'sound', index: 5 },
  ]);
});
