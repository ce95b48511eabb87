import { expect, test } from 'vitest';
import audio from '../../common/soundinfo/audio-tables.txt?raw';
import common from '../resgroups/resource-lists.txt?raw';
import { Tables } from './Tables';

const chapters = import.meta.glob<string>('../../hall/view/*/files.txt', {
  query: '?raw',
  import: 'default',
  eager: true,
});

test('every line of the tables names files of a known kind', () => {
  for (const text of [common, audio, ...Object.values(chapters)]) {
    const tables = new Tables(text);
    const lists = text.split('\n').filter(line => line && !/^[#[]/.test(line));
    const owners = text.split('\n').flatMap(line => /^\[(\w+)\]/.exec(line)?.[1] ?? []);
    expect(owners.flatMap(owner => tables.names(owner))).toHaveLength(lists.length);
    for (const owner of owners)
      for (const name of tables.names(owner)) {
        const strange = tables.expand(owner, name).filter(({ type }) => !type);
        expect(strange, `${owner}.${name}`).toEqual([]);
      }
  }
});

test('no two sounds share a number, and a comma stands between them', () => {
  const tables = new Tables(audio);
  for (const owner of audio.matchAll(/^\[(SoundInfo\w+)\]/gm)) {
    const numbers = tables.expand(owner[1], 'CT_1_Arr').map(({ index }) => index);
    expect(new Set(numbers).size, owner[1]).toBe(numbers.length);
  }
  const entries = audio.split('\n').flatMap(line => line.replace(/\S+ \.\w+: |^\w+ = /g, '').split(/[,;] /));
  expect(entries.filter(entry => /^\d\S* \S+ \S/.test(entry))).toEqual([]);
});

test('terms add, take away, count up and number their cues', () => {
  const tables = new Tables(
    '[A]\nall = p/ .png: a1..2, b08..10x; s/ .ogg: 4..5 c_09..10\nrest = EMPTYSLOT + all - p/ .png: a1..2, b09x',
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
