import { act, screen } from '@testing-library/react';
import { Suspense } from 'react';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { setOpenRoutes } from '@/kit/page/openRoutes';
import { sleep } from '@/lib/sleep';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { setScreenWidth } from '../../../sandbox/testing/setScreenWidth';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { orNetworkScreen } from './orNetworkScreen';

const sandbox = useSandbox();
const NETWORK_PATH = '/v2/sharings/:route';
const { show, shortcut } = orNetworkScreen(
  () => 'the older screen',
  ({ route = 'joined' }) => `/v2/sharings/${route}`,
);

beforeEach(() => sandbox.signIn('owner@mivelo.test'));
afterEach(() => {
  setScreenWidth(1024);
  UserStore.reset();
});

async function open() {
  const cache = new Map();
  const { currentUrl } = await act(async () =>
    renderInRouter(
      '/sharings',
      <MVCacheConfig provider={() => cache}>
        <Suspense>
          <ExperimentsProvider>{show({})}</ExperimentsProvider>
        </Suspense>
      </MVCacheConfig>,
    ),
  );
  await act(() => sleep(300));
  return currentUrl();
}

it.each([
  ['a phone', 390, 'A', NETWORK_PATH, '/v2/sharings/joined'],
  ['a phone without a micro-frontend version', 390, 'A', '/v2/search', '/sharings'],
  ['a wide screen', 1280, 'A', NETWORK_PATH, '/sharings'],
  ['a wide screen in the A/B test', 1280, 'B', NETWORK_PATH, '/v2/sharings/joined'],
])('%s gets the right version of the screen', async (_who, width, variant, path, expectedPath) => {
  setScreenWidth(width);
  sandbox.state.experiments.MF_NETWORK_DESKTOP = variant;
  setOpenRoutes([{ path: '/sharings' }, { path }]);
  expect(await open()).toBe(expectedPath);
  // The shortcut opens the same route without a redirect.
  expect(shortcut?.({}) ?? '/sharings').toBe(expectedPath);
});

const EXPERIMENTS_PATH = '/mv-ab-test/ab/user-experiments';

describe('on wide screens, if the list of experiments fails', () => {
  beforeEach(() => {
    setScreenWidth(1280);
    sandbox.state.experiments.MF_NETWORK_DESKTOP = 'B';
    sandbox.fault({ path: EXPERIMENTS_PATH, status: 500 });
    setOpenRoutes([{ path: NETWORK_PATH }]);
  });

  it('waits for the request of the single variant', async () => {
    sandbox.fault({ path: `${EXPERIMENTS_PATH}/MF_NETWORK_DESKTOP`, delay: 100 });
    expect(await open()).toBe('/v2/sharings/joined');
  });

  it('stays in the main app if that request fails, too', async () => {
    sandbox.fault({ path: `${EXPERIMENTS_PATH}/MF_NETWORK_DESKTOP`, status: 500, times: 9 });
    expect(await open()).toBe('/sharings');
    await screen.findByText('the older screen');
  });
});

it('keeps the main app’s screen in a closed market', async () => {
  setScreenWidth(390);
  setOpenRoutes([{ path: NETWORK_PATH }]);
  UserStore.set('configurations', { 'frontEnd.closed.countries': '["IT"]' });
  UserStore.set('user.marketCountry', 'IT');
  expect(await open()).toBe('/sharings');
});
