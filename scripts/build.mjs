/** npm run build: installs what is missing and writes the whole game to dist/. */
import { installPackages, run } from './install.mjs';

installPackages();

const steps = [
  ['tsc', '--noEmit'],
  ['vite', 'build'],
  ['tsx', 'art/commands/build.ts'],
];
process.exit(steps.some(step => run('npx', ...step) !== 0) ? 1 : 0);
