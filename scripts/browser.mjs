/** Finds a Chromium for the walks in a real page, and installs one where that is possible. */
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function found() {
  if (process.env.CHROMIUM && existsSync(process.env.CHROMIUM)) return process.env.CHROMIUM;
  for (const name of NAMES) {
    const { status, stdout } = spawnSync('which', [name], { encoding: 'utf8' });
    if (status === 0) return stdout.trim();
  }
  return undefined;
}

/** The path of a Chromium. Without one the tests cannot say that the game works, so that is an error. */
export function chromium() {
  const here = found();
  if (here) return here;
  if (process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0) {
    console.log('Installing Chromium…');
    spawnSync('apt-get', ['update'], { stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', 'chromium'], { stdio: 'ignore' });
  } else {
    spawnSync('npx', ['playwright-core', 'install', 'chromium'], { stdio: 'inherit' });
    const { stdout } = spawnSync(
      'node',
      ['-e', "import('playwright-core').then(p => console.log(p.chromium.executablePath()))"],
      { encoding: 'utf8' },
    );
    if (existsSync(stdout.trim())) return stdout.trim();
  }
  const installed = found();
  if (installed) return installed;
  throw new Error(
    'No Chromium was found. Install one, or name its path in CHROMIUM, and run the tests again.',
  );
}

if (process.argv[1]?.endsWith('browser.mjs')) {
  execFileSync(chromium(), ['--version'], { stdio: 'inherit' });
}
