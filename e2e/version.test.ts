import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, describe, expect, it } from 'vitest';
import { useVisit } from './visit';

const appFolder = mkdtempSync(join(tmpdir(), 'mivelo-'));
cpSync('build/app', appFolder, { recursive: true });

function change(file: string, change: (text: string) => string): void {
  const path = join(appFolder, file);
  writeFileSync(path, change(readFileSync(path, 'utf8')));
  for (const packed of ['.br', '.gz']) rmSync(path + packed, { force: true });
}

/** What a deployment changes, as far as the worker and the page can tell. */
function publish(version: string): void {
  change('version.json', () => JSON.stringify({ version }));
  change('index.html', (page) => page.replace(/(appVersion = ')[^']+/, `$1${version}`));
  change('service-worker.js', (worker) => worker.replace(/\b[\da-f]{32}\b/, '0'.repeat(32)));
}

afterAll(() => rmSync(appFolder, { recursive: true }));

describe('a newly published version', () => {
  const visit = useVisit({ serviceWorkers: 'allow', appFolder });

  it('is offered, and runs after one press', async () => {
    const { current: app } = visit;
    const version = () => app.page.evaluate(() => Object(window).appVersion).catch(() => undefined);
    await app.open('/login');
    await app.page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
    publish('9.1');
    await app.open('/login');
    expect(await version()).not.toBe('9.1');
    await app.press(/update now/i);
    await expect.poll(version, { timeout: 10_000 }).toBe('9.1');
  });
});
