/** Which files the game asks for: those in its tables, in the catalogue, and those that its sources name. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { Tables } from '../src/base/tools/Tables';
import { heardIn } from '../src/common/kit/clips';
import { wide } from '../src/common/kit/scene';
import type { ChapterStory } from '../src/common/kit/story';
import { catalogue, catalogues } from './catalogue';
import { ownPaths } from './own';
import { keelFiles } from './skeletons';
import { LOOPS } from './sound';
import { stories, voiceMessages } from './stories';

const SOURCES = new URL('../src/', import.meta.url);
const read = (name: string): string => readFileSync(new URL(name, SOURCES), 'utf8');

const common = new Tables(read('base/resgroups/resource-lists.txt'));
const audio = new Tables(read('common/soundinfo/audio-tables.txt'));

/** Chapters 1 to 11 and the side stories. */
export const CHAPTERS = Array.from({ length: 20 }, (_, i) => i + 1);

/** What is there before any chapter: title, menus, dialogue box, phones, common sounds. */
export function commonPaths(): string[] {
  return tidy([
    'font/FZY3JW.ttf',
    LOOPS,
    ...listed(common, 'ResCommConfigs'),
    ...Object.keys({ ...catalogues.common, ...catalogues.menus, ...catalogues.cards, ...catalogues.phones }),
    ...named(undefined),
  ]);
}

export function chapterPaths(chapter: number): string[] {
  const files = new Tables(read(`hall/view/zhang_${chapter}/files.txt`));
  return tidy([
    ...listed(files, `ResGroupsConfigs${chapter}`),
    ...listed(audio, `SoundInfo${chapter}`),
    ...listed(audio, `YuYinInfo${chapter}`),
    ...Object.keys(catalogues[`chapter${chapter}`] ?? {}),
    ...speakers(chapter),
    ...heard(chapter),
    ...named(chapter),
  ]);
}

/** All that a reader can come to: chapters that are not finished yet ask for nothing. */
export function writtenPaths(): string[] {
  const isFinished = ({ chapter }: ChapterStory): boolean =>
    existsSync(new URL(`hall/view/zhang_${chapter}/index.ts`, SOURCES));
  const ahead = stories.filter(story => !isFinished(story)).map(({ folder }) => folder);
  const drawn = Object.keys(catalogue).filter(path => !ahead.some(folder => path.startsWith(folder)));
  const chapters = stories.filter(isFinished).map(({ chapter }) => chapterPaths(chapter));
  return tidy([commonPaths(), drawn, ...chapters, ownPaths()].flat());
}

export function allPaths(): string[] {
  return tidy([commonPaths(), ...CHAPTERS.map(chapterPaths)].flat());
}

const listed = (tables: Tables, owner: string): string[] =>
  tables.names(owner).flatMap(name => tables.expand(owner, name).map(({ url }) => url));

/** Whoever has something to say can be seen, in any chapter. */
function speakers(number: number): string[] {
  return stories
    .filter(({ chapter }) => chapter === number)
    .flatMap(({ episodes }) => Object.values(episodes).flat())
    .flatMap(({ speaker, seen = [] }) => (speaker ? [speaker, ...seen] : seen))
    .flatMap(({ portrait, clothes }) => {
      if (clothes) return keelFiles(`lira${clothes}`);
      return portrait ? [`pack/combg/role${portrait}.png`, ...keelFiles(`role${portrait}`)] : [];
    });
}

/** Clips that somebody says, also those of earlier chapters. */
const heard = (number: number): string[] =>
  stories
    .filter(({ chapter }) => chapter === number)
    .flatMap(story => [
      ...Object.values(story.episodes).flatMap(rows => heardIn(rows, story)),
      ...voiceMessages(story),
    ])
    .map(({ path }) => path);

/** Written out in the sources of a chapter, or in those that belong to none. */
function named(chapter: number | undefined): string[] {
  const texts = readdirSync(SOURCES, { recursive: true })
    .map(String)
    .filter(name => /(?<!\.test)\.ts$/.test(name) && chapterOf(name) === chapter)
    .map(read);
  const whole = texts.flatMap(
    text => text.match(/\b(pack|res|font)\/[\w./-]+\.(png|jpg|mp3|ogg|sk|atlas|ttf)\b/g) ?? [],
  );
  const halves = texts.flatMap(text =>
    [...text.matchAll(/\bwide\('(pack\/[\w./-]+)'\)/g)].flatMap(([, path]) => wide(path)),
  );
  return [...whole, ...halves, ...inFolders(texts)];
}

/** A chapter names its folders once, `pack3 = folder('pack/chapter4/bg_3')`, and its pictures by them. */
function inFolders(texts: string[]): string[] {
  const folders = texts.flatMap(text => [...text.matchAll(/const (\w+) = folder\('([^']+)'\)/g)]);
  return folders.flatMap(([, name, place]) => {
    const pictures = new RegExp(`(wide\\()?\\b${name}\\('([\\w./-]+)'\\)`, 'g');
    return texts
      .flatMap(text => [...text.matchAll(pictures)])
      .flatMap(([, isWide, picture]) => (isWide ? wide(picture) : picture))
      .filter(picture => /\.(png|jpg)$/.test(picture))
      .map(picture => `${place}/${picture}`);
  });
}

function chapterOf(source: string): number | undefined {
  const number = /(?:zhang|chapter)[_-]?(\d+)/i.exec(source)?.[1];
  return number ? Number(number) : undefined;
}

/** Every path once, without empty slots. A sound is one file, under its .mp3 name. */
function tidy(paths: string[]): string[] {
  return [...new Set(paths.filter(Boolean).map(path => path.replace(/\.ogg$/, '.mp3')))];
}
