// Runs before `npm start` and `npm test`, possibly on an old Node and without any package: built-ins only.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

const INSTALLED = 'node_modules/.package-lock.json';
const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome'];

const run = (command, args) => execFileSync(command, args, { stdio: 'inherit' });
const isOnPath = (command) => spawnSync('which', [command]).status === 0;

const isInstalled =
  existsSync(INSTALLED) && statSync(INSTALLED).mtimeMs >= statSync('package-lock.json').mtimeMs;
if (!isInstalled) {
  console.log('Installing packages …');
  run('npm', ['ci', '--loglevel=error', '--no-audit', '--no-fund']);
}

if (process.argv.includes('--browser') && !BROWSERS.some(isOnPath)) {
  if (process.getuid?.() !== 0 || !isOnPath('apt-get')) {
    console.error(
      'The browser tests need Chromium (or Chrome) on the path and a Chinese font. On Debian: apt-get install chromium fonts-noto-cjk',
    );
    process.exit(1);
  }
  console.log('Installing Chromium …');
  run('apt-get', ['update', '-qq']);
  run('apt-get', ['install', '-y', '-qq', 'chromium', 'chromium-headless-shell', 'fonts-noto-cjk']);
}
