import { act, fireEvent, screen } from '@testing-library/react';
import { runInAction } from 'mobx';
import { beforeEach, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { resetSignedInStores } from '@/lib/BaseStore';
import { RequirementsStore } from '@/stores/money/RequirementsStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { RemoteConfiguration } from '@/stores/user/RemoteConfiguration';
import { UserRights } from '@/stores/user/UserRights';
import type { Feature } from '@/ui/page/Feature';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { features } from '../features';
import { registerFeatures } from '../start/registerFeatures';
import { UserStateRoutes } from './UserStateRoutes';

const field = () => <input aria-label="field" />;
const stubFeature = {
  rows: [
    { in: ['normal'], path: '/main', title: 'own', hasNavBar: true, show: field },
    { in: ['normal'], path: '/form', title: 'own', show: field },
    { in: ['missingData', 'forcedPayout'], path: '/missing', title: 'own', show: field },
    { in: ['forcedPayout'], path: '/money', title: 'own', show: field },
  ],
} satisfies Feature;
(features as Feature[]).unshift(stubFeature);
registerFeatures();
const sandbox = useSandbox();

const WALLET = '/account/wallet';
const open = (path: string) => act(async () => renderInRouter(path, <UserStateRoutes />));
const restrict = (forcedPayout: boolean) =>
  act(async () => runInAction(() => Object.assign(UserRights.userRisk, { forcedPayout })));
const type = (value: string) => fireEvent.input(screen.getByLabelText('field'), { target: { value } });
/** Longer than the delay before a prompt opens. */
const waitForPrompts = () => act(() => vi.advanceTimersByTimeAsync(3000));

beforeEach(async () => {
  resetSignedInStores();
  await LanguageStore.init('en');
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  return () => vi.useRealTimers();
});

it("a restriction that is loaded late doesn't close a page with unsaved input", async () => {
  const { currentUrl } = await open('/form');
  await restrict(true);
  await waitForPrompts();
  expect(currentUrl()).toBe('/form');
  act(() => void NavigationStore.stack('/main'));
  type('Anna');
  await waitForPrompts();
  expect(screen.getByLabelText<HTMLInputElement>('field').value).toBe('Anna');
  type('');
  await waitForPrompts();
  expect(currentUrl()).toBe(WALLET);
  await restrict(false);
  await act(async () => NavigationStore.stack('/form'));
  expect(currentUrl()).toBe('/form');
});

it('a restriction that is known at the start applies immediately', async () => {
  await restrict(true);
  const { currentUrl } = await open('/form');
  expect(currentUrl()).toBe(WALLET);
});

it('keeps the input for missing data when the user also has to withdraw', async () => {
  await sandbox.signIn('unverified@mivelo.test');
  await Promise.all([RequirementsStore.fetchRequirements(), RemoteConfiguration.getConfigurations()]);
  const { currentUrl } = await open('/missing');
  type('Anna');
  await restrict(true);
  expect(screen.getByLabelText<HTMLInputElement>('field').value).toBe('Anna');
  await act(async () => NavigationStore.stack('/money'));
  expect(currentUrl()).toBe('/money');
});
