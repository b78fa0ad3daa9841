import { readFileSync } from 'node:fs';
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { appToPublishIn, buildChanged } from './secondBuild';
import { useVisit, type Visit } from './visit';

const app = appToPublishIn();
let next: Awaited<ReturnType<typeof buildChanged>>;

/** The number of the build that runs. Any other number would open the dialog for a new version. */
const { version } = JSON.parse(readFileSync('build/app/version.json', 'utf8'));

beforeAll(async () => {
  // A screen that loads when it is opened: its file gets another name.
  next = await buildChanged('src/auth/ForgotPassword.tsx', 'alt="Mivelo"', 'alt="Mivelo anew"', '9.1');
  // A busy machine builds for minutes.
}, 240_000);
beforeEach(() => app.publish('build/app'));
afterAll(() => {
  app.remove();
  next.remove();
});

const publishNext = (number = '9.1') => app.publish(next.app, { version: number });
const screenOf = ({ page }: Visit, build: 'old' | 'new') =>
  page
    .locator('.ForgotPassword')
    .getByAltText(build === 'old' ? 'Mivelo' : 'Mivelo anew', { exact: true })
    .waitFor();

/** The worker has brought the whole build to the device. */
async function isKept({ page }: Visit) {
  const count = () =>
    page.evaluate(async () => (await (await caches.open('files')).keys()).map(({ url }) => url));
  await expect.poll(count).toContainEqual(expect.stringContaining('/mf-auth/'));
  await expect.poll(count).toContainEqual(expect.stringContaining('/index.html'));
}

describe('a second build', () => {
  const visit = useVisit({ serviceWorkers: 'allow', appFolder: app.folder });

  it('with the same number comes with the next visit, and leaves the page that is open whole', async () => {
    const { current: app } = visit;
    await app.open('/login');
    await isKept(app);
    publishNext(version);
    await app.goTo('/forgot-password');
    await screenOf(app, 'old');
    await app.page.evaluate(async () => {
      await (await navigator.serviceWorker.getRegistration())?.update();
    });
    await expect
      .poll(() => app.page.evaluate(async () => Boolean((await navigator.serviceWorker.ready).waiting)))
      .toBe(true);
    await app.open('/forgot-password');
    await screenOf(app, 'new');
    expect(await app.page.getByText('New version available').count()).toBe(0);
  });

  it('with a new number is offered, and shows how it arrives on a slow line', async () => {
    const { current: app } = visit;
    await app.open('/forgot-password');
    await isKept(app);
    publishNext();
    // Some browsers have begun with it before anybody presses.
    await app.breaks({ path: '/static/js/*', delay: 6000 });
    await app.breaks({ path: '/index.html', delay: 6000 });
    await app.open('/forgot-password');
    await screenOf(app, 'old');
    await app.press(/update now/i);
    await app.sees(/Downloading/);
    await screenOf(app, 'new');
    expect(await app.page.getByText('New version available').count()).toBe(0);
  });
});

describe('a second build where the browser keeps none', () => {
  const visit = useVisit({ appFolder: app.folder });

  it('takes the place of a page whose files are gone', async () => {
    const { current: app } = visit;
    await app.open('/login');
    publishNext(version);
    await app.goTo('/forgot-password');
    await screenOf(app, 'new');
  });

  it('asks first where something is typed', async () => {
    const { current: app } = visit;
    await app.open('/login');
    await app.page.getByLabel('Email address').fill('anna@mivelo.test');
    // What asks comes once the first screen stands: nobody types as fast as this test.
    await app.page.waitForFunction(() =>
      performance.getEntriesByType('resource').some(({ name }) => name.includes('VersionModal')),
    );
    await app.page.waitForLoadState('networkidle');
    publishNext(version);
    await app.goTo('/forgot-password');
    await app.sees("What you've typed here will be gone");
    await app.press(/update now/i);
    await screenOf(app, 'new');
  });
});
