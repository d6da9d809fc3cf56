// Runs before `npm start` and `npm test`, possibly on an old Node and without any package: built-ins only.
import { execSync, spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readFileSync, rmSync, statSync } from 'node:fs';

/** npm writes it when all packages are there. */
const INSTALLED = 'node_modules/.package-lock.json';
const BROWSERS = ['/usr/bin/chromium', '/usr/bin/google-chrome'];
const SYSTEM = '/etc/os-release';

const run = (command) => execSync(command, { stdio: 'inherit' });

/** npm ends with us. Alone it would go on after a Ctrl+C, and at last remove what the next start installs. */
async function installPackages() {
  const isWindows = process.platform === 'win32';
  // We run on the project's own Node, once there is one, and Windows lets npm delete no running program.
  if (isWindows && process.execPath.includes('node_modules')) {
    console.error('The packages are out of date. Install them first: npm ci');
    process.exit(1);
  }
  console.log('Installing packages …');
  // Through a shell, since on Windows `npm` is a script. With NODE_ENV=production it would leave out what we start.
  const npm = spawn('npm ci --include=dev --loglevel=error --no-audit --no-fund', {
    shell: true,
    stdio: 'inherit',
    detached: !isWindows,
  });
  /** The packages may all be there, and a patch be missing. */
  const giveUp = () => {
    rmSync(INSTALLED, { force: true });
    process.exit(1);
  };
  const end = () => {
    if (isWindows) spawnSync('taskkill', ['/pid', String(npm.pid), '/t', '/f']);
    else process.kill(-npm.pid, 'SIGKILL');
    giveUp();
  };
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, end);
  // Whoever kills `npm start` itself reaches only the shell between it and us.
  const parent = process.ppid;
  setInterval(() => process.ppid === parent || end(), 500).unref();
  const [code] = await once(npm, 'exit');
  if (code !== 0) giveUp();
}

/** An install without what only development needs leaves it out. */
const OWN_NODE = 'node_modules/node';
const isInstalled =
  existsSync(OWN_NODE) &&
  existsSync(INSTALLED) &&
  statSync(INSTALLED).mtimeMs >= statSync('package-lock.json').mtimeMs;
if (!isInstalled) await installPackages();

if (process.argv.includes('--browser') && !BROWSERS.some(existsSync)) {
  const isDebian = existsSync(SYSTEM) && /^ID=debian$/m.test(readFileSync(SYSTEM, 'utf8'));
  if (isDebian && process.getuid() === 0) {
    console.log('Installing Chromium …');
    run('apt-get update -qq');
    run('apt-get install -y -qq chromium chromium-headless-shell fonts-noto-cjk');
  } else {
    try {
      // Says nothing when the browser is there.
      run('npx playwright install chromium');
    } catch {
      console.error(
        '\nThe browser tests need Chromium, and its download failed. Try again, or name a mirror in PLAYWRIGHT_DOWNLOAD_HOST.',
      );
      process.exit(1);
    }
  }
}
