/** Finds a Chromium for the walks in a real page, and installs one where that is possible. */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium as downloaded } from 'playwright-core';
import { run } from './install.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const HELP = `There is no Chromium, and without one nobody knows whether the game works in a browser.
Install Chromium or Chrome, or name the path of one in CHROMIUM, and try again.`;

function answer(command, ...args) {
  const { status, stdout } = spawnSync(command, args, { encoding: 'utf8' });
  return status === 0 ? stdout.trim() : undefined;
}

function found() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  // Some systems have a "chromium" that only says where to get one.
  const installed = NAMES.map(name => answer('which', name)).find(path => path && answer(path, '--version'));
  return installed ?? [downloaded.executablePath()].find(existsSync);
}

function install() {
  console.log('Installing Chromium…');
  const isRoot = process.getuid?.() === 0;
  if (isRoot && answer('which', 'apt-get')) {
    process.env.DEBIAN_FRONTEND = 'noninteractive';
    run('apt-get', 'update', '-qq');
    if (run('apt-get', 'install', '-qq', '--no-install-recommends', 'chromium') === 0 && found()) return;
  }
  run('npx', 'playwright-core', 'install', ...(isRoot ? ['--with-deps'] : []), 'chromium');
}

/** The path of a Chromium. */
export function chromium() {
  const path = found();
  if (!path) throw new Error(HELP);
  return path;
}

if (process.argv[1]?.endsWith('browser.mjs')) {
  if (!found()) install();
  if (!found()) {
    console.error(`\n${HELP}`);
    process.exit(1);
  }
  console.log(chromium());
}
