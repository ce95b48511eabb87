/** npm test: installs what is missing and runs every check. Given words go to the tests: npm test -- strip. */
import { installPackages, run } from './install.mjs';

installPackages();

const words = process.argv.slice(2);
// npm finds the packages' commands by their names.
const checks = [
  // Installs one if there is none; the tests only look for it.
  ['Browser', 'node', 'scripts/browser.mjs'],
  ['Types', 'tsc', '--noEmit'],
  ['Form', 'biome', 'check', '--error-on-warnings'],
  ['Tests', 'vitest', 'run', ...words],
];

const failed = checks.filter(([name, command, ...args]) => {
  console.log(`\n${name}`);
  return run(command, ...args) !== 0;
});
if (failed.length > 0) console.error(`\nNot good yet: ${failed.map(([name]) => name).join(', ')}`);
process.exit(failed.length > 0 ? 1 : 0);
