import { afterAll, beforeAll, it, vi } from 'vitest';
import { buildWith, createDeployment } from './secondBuild';
import { useVisit } from './visit';

const settings = { MIVELO_BASENAME: '/app' };
const deployment = createDeployment();

beforeAll(async () => {
  const build = await buildWith(settings);
  deployment.publish(build.app);
  build.remove();
  // The sandbox server reads the variable, too.
  vi.stubEnv('MIVELO_BASENAME', settings.MIVELO_BASENAME);
}, 240_000);
afterAll(() => {
  vi.unstubAllEnvs();
  deployment.remove();
});

const visit = useVisit({ serviceWorkers: 'allow', appFolder: deployment.folder });

it('serves pages, micro-frontends and the service worker below a base path', async () => {
  const { current: app } = visit;
  await app.open('/app/account/devices');
  await app.isAt('/app/login');
  await app.submitLogIn('owner@mivelo.test');
  await app.isAt('/app/account/devices');
  await app.sees("Olivia's tablet");
  await app.page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
  await app.page.reload();
  await app.sees("Olivia's tablet");
  await app.page.context().setOffline(true);
  await app.open('/app/account/wallet');
  await app.sees(/try again/i);
});
