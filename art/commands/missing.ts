/** npm run art:missing: which pictures still show their name only. With `-- 3` those of chapter 3 by name. */
import { extname } from 'node:path';
import { catalogue } from '../catalogue';
import { CHAPTERS, chapterPaths, commonPaths } from '../paths';

const pictures = (paths: string[]): string[] =>
  paths.filter(path => ['.png', '.jpg'].includes(extname(path)) && !path.startsWith('res/swfs/'));
const undrawn = (paths: string[]): string[] => pictures(paths).filter(path => !catalogue[path]);

const chapter = process.argv[2];
if (chapter) {
  const paths = chapter === 'common' ? commonPaths() : chapterPaths(Number(chapter));
  console.log(undrawn(paths).join('\n'));
} else {
  const rows = [['common', commonPaths()] as const, ...CHAPTERS.map(n => [n, chapterPaths(n)] as const)];
  console.table(
    rows.map(([name, paths]) => ({
      chapter: name,
      pictures: pictures(paths).length,
      missing: undrawn(paths).length,
    })),
  );
}
