/** Installs what is missing, with nothing but Node. Plain JavaScript, because nothing else is there yet. */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const MARK = 'node_modules/.velmora-lock';

export function run(command, ...args) {
  const { status } = spawnSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32' });
  return status ?? 1;
}

/** Leaves the process with an error when the packages cannot be installed. */
export function installPackages() {
  const lock = readFileSync('package-lock.json', 'utf8');
  if (existsSync(MARK) && readFileSync(MARK, 'utf8') === lock) return;
  if (run('npm', 'ci', '--no-audit', '--no-fund') !== 0) {
    console.error('The packages could not be installed. Is there a network? Then: npm ci');
    process.exit(1);
  }
  writeFileSync(MARK, lock);
}
