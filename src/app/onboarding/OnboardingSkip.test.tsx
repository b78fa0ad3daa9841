import { configure, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { resetSignedInStores } from '@/lib/BaseStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { OnboardingSkip } from './OnboardingSkip';

configure({ asyncUtilTimeout: 4000 });
const sandbox = useSandbox();

beforeEach(async () => {
  resetSignedInStores();
  await LanguageStore.init('en');
  await sandbox.signIn('newcomer@mivelo.test');
  await UserStore.init();
});

it('opens the app for a new user, also when that takes a second try', async () => {
  sandbox.fault({ path: '/mv-ums/ums/firstTime', status: 503 });
  renderInRouter('/?skipOnBoarding=true&redirect=/post/42', <OnboardingSkip />);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(UserStore.status.user).toBe('SUCCESS_OB');
  fireEvent.click(retry);
  await waitFor(() => expect(UserStore.status.user).toBe('SUCCESS'));
  expect(NavigationStore.from).toBe('/post/42');
});
