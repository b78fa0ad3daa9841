import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { UserStore } from '@/stores/UserStore';
import { MARCO } from '../../../sandbox/seeds/personIds';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';
import { GroupVault } from './GroupVault';
import { VaultletManager } from './VaultletManager';

const sandbox = useSandbox();

afterEach(() => {
  for (const store of [PostStore, UserStore]) store.reset();
});

it('shows the link to the credentials once the service responds again', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('member@mivelo.test');
  UserStore.set('user.id', MARCO);
  await PostStore.open(storyIds.joined);
  sandbox.fault({ path: '/mv-ums/ums/sharing/secrets/*', status: 503, times: 1000 });
  render(<GroupVault />);
  await waitFor(() => expect(PostStore.group.vaultlet.status).toEqual({ joiners: 'ERROR', rating: 'ERROR' }));
  expect(screen.queryByRole('button')).toBeNull();

  sandbox.state.faults = [];
  await waitFor(() => {
    window.dispatchEvent(new Event('online'));
    expect(screen.getByRole('button').textContent).toContain('Credentials saved');
  });
});

it('doesn’t show the tour to users who have already opened the credentials', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('owner@mivelo.test');
  await UserStore.init();
  await PostStore.open(storyIds.joined);
  UserStore.set('user.onboarding', {});
  render(<GroupVault />);
  fireEvent.click(await screen.findByRole('button', { name: /Credentials saved/ }));
  expect(UserStore.hasPassed('vaultlet_post_row')).toBe(true);
});

it('shows the credentials and the link to them even if their ratings can’t be loaded', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('member@mivelo.test');
  UserStore.set('user.id', MARCO);
  await PostStore.open(storyIds.joined);
  sandbox.fault({ path: '/mv-ums/ums/sharing/secrets/getStatus', status: 400, times: 1000 });
  await PostStore.group.vaultlet.getRating();
  render(<GroupVault />);
  expect(await screen.findByRole('button', { name: /Credentials saved/ })).toBeTruthy();
  render(<VaultletManager />);
  expect(await screen.findByLabelText('Username')).toBeTruthy();
});
