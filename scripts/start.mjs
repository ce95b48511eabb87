/** npm start: installs what is missing, serves the game and prints where. */
import { installPackages, run } from './install.mjs';

installPackages();
process.exit(run('npx', 'vite', ...process.argv.slice(2)));
