/**
 * Reads the compact tables of files that every chapter loads, frees and plays; the head of a table explains
 * how it is written. A list is expanded when somebody first asks for it, and kept.
 */
import type { LoadRecord } from '#engine';

export interface TableRecord extends LoadRecord {
  /** The cue number, in a table of sounds that are asked for by number. */
  index?: number;
}

export class Tables {
  private written = new Map<string, Map<string, string>>();

  constructor(text: string) {
    let lists = new Map<string, string>();
    for (const line of text.split('\n')) {
      const owner = /^\[(\w+)\]/.exec(line)?.[1];
      if (owner) {
        lists = new Map();
        this.written.set(owner, lists);
      }
      const [, name, terms] = /^(\w+) = (.*)/.exec(line) ?? [];
      if (name) lists.set(name, terms);
    }
  }

  /** Gives a class the lists written under a name as static members, and returns it. */
  give<Class extends object>(owner: string, found: Class): Class {
    for (const name of this.names(owner)) {
      let list: TableRecord[] | undefined;
      const get = (): TableRecord[] => {
        list ??= this.expand(owner, name);
        return list;
      };
      Object.defineProperty(found, name, { get });
    }
    return found;
  }

  names(owner: string): string[] {
    return [...(this.written.get(owner)?.keys() ?? [])];
  }

  expand(owner: string, name: string): TableRecord[] {
    const terms = this.written.get(owner)?.get(name) ?? '';
    let records: TableRecord[] = [];
    for (const [, sign, term] of ` + ${terms}`.matchAll(/ ([+-]) (.+?)(?= [+-] |$)/g)) {
      const named = this.written.get(owner)?.has(term) ? this.expand(owner, term) : readGroups(term);
      if (sign === '+') records.push(...named);
      else records = records.filter(record => !named.some(({ url }) => url === record.url));
    }
    return records;
  }
}

/** "folder/ .extension: stems; folder/ .extension: stems" */
function readGroups(groups: string): TableRecord[] {
  // An entry without a file: loading and freeing it does nothing.
  if (groups === 'EMPTYSLOT') return [{ url: '', type: 'image' }];
  return groups.split('; ').flatMap(group => {
    const [place, stems] = group.split(': ');
    const [folder, extension] = place.split(' ');
    return stems.split(', ').flatMap(entry => {
      const [stem, cues] = entry.split(' ').reverse();
      const numbers = cues ? range(cues).map(Number) : [];
      return range(stem).map((name, i) => {
        const record: TableRecord = { url: folder + name + extension, type: TYPES[extension] };
        if (cues) record.index = numbers[i];
        return record;
      });
    });
  });
}

/** "long1..7" is long1 to long7; leading zeros stay, and so does what follows the numbers. */
function range(written: string): string[] {
  const [, stem, first, last, rest] = /^(.*?)(\d+)\.\.(\d+)(.*)$/.exec(written) ?? [];
  if (!first) return [written];
  const numbers = Array.from({ length: Number(last) - Number(first) + 1 }, (_, i) => Number(first) + i);
  return numbers.map(number => stem + String(number).padStart(first.length, '0') + rest);
}

const TYPES: Record<string, LoadRecord['type']> = {
  '.png': 'image',
  '.jpg': 'image',
  '.atlas': 'atlas',
  '.ogg': 'sound',
  '.mp3': 'sound',
  '.sk': 'arraybuffer',
};
