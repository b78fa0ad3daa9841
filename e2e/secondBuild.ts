import { execFile } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

const SOURCES = ['src', 'public', 'scripts', 'sandbox', 'index.html', 'tsconfig.json', 'package.json'];
const CONFIGS = ['vite.config.ts', 'settings.config.ts'];

/** Copies the built app to a temporary folder, where `publish` deploys other builds. */
export function createDeployment() {
  const folder = mkdtempSync(join(tmpdir(), 'mivelo-app-'));
  const publish = (build: string, changes: { version?: string } = {}) => {
    rmSync(folder, { recursive: true, force: true });
    cpSync(build, folder, { recursive: true });
    const versionFile = join(folder, 'version.json');
    writeFileSync(
      versionFile,
      JSON.stringify({ ...JSON.parse(readFileSync(versionFile, 'utf8')), ...changes }),
    );
  };
  publish('build/app');
  return { folder, publish, remove: () => rmSync(folder, { recursive: true }) };
}

/** Builds the app with other settings, or from modified sources. */
export async function buildWith(settings: Record<string, string>, change?: (folder: string) => void) {
  const folder = mkdtempSync(join(tmpdir(), 'mivelo-sources-'));
  for (const name of [...SOURCES, ...CONFIGS]) cpSync(name, join(folder, name), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  change?.(folder);
  await promisify(execFile)('npx', ['vite', 'build', '--logLevel', 'error'], {
    cwd: folder,
    env: { ...process.env, NODE_ENV: 'production', ...settings },
  });
  return { app: join(folder, 'build/app'), remove: () => rmSync(folder, { recursive: true }) };
}

export const buildWithChangedText = (file: string, oldText: string, newText: string, version: string) =>
  buildWith({ MIVELO_VERSION: version }, (folder) => {
    const path = join(folder, file);
    const source = readFileSync(path, 'utf8');
    if (!source.includes(oldText)) throw new Error(`${file} doesn't say "${oldText}"`);
    writeFileSync(path, source.replace(oldText, newText));
  });
