import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { buildApp, installPackages, prepareBrowser, run } from './prepare.mjs';

const REPORT = 'build/test-report.json';

installPackages();
prepareBrowser();
run('node', ['scripts/check.mjs']);
buildApp();

const { status } = spawnSync(
  'npx',
  [
    'vitest',
    'run',
    '--reporter=default',
    '--reporter=json',
    `--outputFile.json=${REPORT}`,
    ...process.argv.slice(2),
  ],
  { stdio: 'inherit' },
);
const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(REPORT, 'utf8'));
console.log(`${numPassedTests} passed, ${numFailedTests} failed`);
process.exit(status ?? 1);
