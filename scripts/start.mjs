/** npm start: installs what is missing, serves the game and prints where. `-- --chapter 10005 --episode 2 --step 104` opens it there. */
import { installPackages, run } from './install.mjs';

installPackages();

const words = process.argv.slice(2);
/** Taken out of the words: the others go to the server. */
const number = name => {
  const at = words.indexOf(`--${name}`);
  return at < 0 ? undefined : Number(words.splice(at, 2)[1]);
};
const [chapter, episode = 1, step] = ['chapter', 'episode', 'step'].map(number);
if (chapter) process.env.OPEN_AT = [chapter, episode, step].join(', ');

process.exit(run('npx', 'vite', ...words));
