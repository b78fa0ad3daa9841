// What every command needs first: installed packages, a current build, a browser. Plain Node.js, because on a fresh
// clone nothing is installed yet.
import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import util from 'node:util';

const { engines, dependencies, devDependencies } = JSON.parse(readFileSync('package.json', 'utf8'));

// The tools come as modules that older ones can't load.
if (!process.features.require_module) {
  console.error(`Mivelo needs Node.js ${engines.node}. This is ${process.version}.`);
  process.exit(1);
}

let fromFile = [];

/** Takes over `.env`, also when it has changed. What the shell has set goes before it. */
export function readEnvFile() {
  for (const name of fromFile) delete process.env[name];
  const values = existsSync('.env') ? util.parseEnv(readFileSync('.env', 'utf8')) : {};
  fromFile = Object.keys(values).filter((name) => !(name in process.env));
  for (const name of fromFile) process.env[name] = values[name];
}

readEnvFile();

const PACKAGES_MARK = 'node_modules/.installed';
const BUILD_MARK = 'build/.built-from';
const SOURCES = ['src', 'sandbox', 'public', 'scripts'];
const SOURCE_FILES = [
  'index.html',
  'package-lock.json',
  'settings.config.ts',
  'tsconfig.json',
  'vite.config.ts',
  'vite.sandbox.config.ts',
  '.env',
];

/** Ends everything when the command fails; `advice` then says what helps. */
export function run(command, args, advice) {
  const { status } = spawnSync(command, args, { stdio: 'inherit' });
  if (status === 0) return;
  if (advice) console.error(advice);
  process.exit(status ?? 1);
}

const textOf = (file) => (existsSync(file) ? readFileSync(file, 'utf8') : '');

/** A folder of packages that was copied or cleaned up may lack some, whatever its mark says. */
const hasAllPackages = () =>
  Object.keys({ ...dependencies, ...devDependencies }).every((name) =>
    existsSync(join('node_modules', name, 'package.json')),
  );

export function installPackages() {
  const wanted = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (textOf(PACKAGES_MARK) === wanted && hasAllPackages()) return;
  console.log('Installing packages ...');
  // What is installed already stays in place: another command may be using it.
  run('npm', [existsSync('node_modules') ? 'install' : 'ci', '--no-fund', '--no-audit', '--loglevel=error']);
  writeFileSync(PACKAGES_MARK, wanted);
}

function sourceHash() {
  const hash = createHash('sha256');
  const files = SOURCES.flatMap((folder) =>
    readdirSync(folder, { recursive: true, withFileTypes: true })
      .filter((file) => file.isFile() && !/\.test\.tsx?$/.test(file.name))
      .map((file) => join(file.parentPath, file.name)),
  );
  for (const file of [...SOURCE_FILES, ...files.sort()]) {
    if (existsSync(file)) hash.update(file).update(readFileSync(file));
  }
  for (const name of Object.keys(process.env).sort()) {
    if (name.startsWith('MIVELO_')) hash.update(`${name}=${process.env[name]}`);
  }
  return hash.digest('hex');
}

/** Builds the app and the sandbox, unless nothing they are made of has changed. */
export function buildApp() {
  installPackages();
  const wanted = sourceHash();
  if (textOf(BUILD_MARK) === wanted) return;
  console.log('Building ...');
  // A build that fails leaves nothing whole behind.
  rmSync(BUILD_MARK, { force: true });
  run('npx', ['vite', 'build', '--logLevel', 'warn']);
  run('npx', ['vite', 'build', '--logLevel', 'warn', '--config', 'vite.sandbox.config.ts']);
  mkdirSync('build', { recursive: true });
  writeFileSync(BUILD_MARK, wanted);
}

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
/** Takes a third less of the machine, but keeps no window shut. */
const HEADLESS_SHELL = 'chromium-headless-shell';

/** The browser that the variable CHROMIUM names, or an installed one. */
export function findBrowser({ isWhole = true } = {}) {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(':');
  const names = isWhole ? BROWSERS : [HEADLESS_SHELL, ...BROWSERS];
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}

/** The tests take the installed browser, or Debian's where we may install it. */
export function prepareBrowser() {
  if (!findBrowser() && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium ...');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    const quiet = { stdio: ['ignore', 'ignore', 'inherit'], env };
    const install = ['install', '-y', '-qq', '--no-install-recommends'];
    execFileSync('apt-get', ['update', '-qq'], quiet);
    execFileSync('apt-get', [...install, 'chromium'], quiet);
    // Not every release has it, and the tests can do without.
    spawnSync('apt-get', [...install, HEADLESS_SHELL], { stdio: 'ignore', env });
  }
  if (!findBrowser()) {
    console.error('The tests need Chromium: install it, or name its file in the variable CHROMIUM.');
    process.exit(1);
  }
}
