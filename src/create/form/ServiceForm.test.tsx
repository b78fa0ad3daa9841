import { screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { FeedStore } from '@/groups/FeedStore';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ToastStore } from '@/stores/ToastStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { publishWithMessage } from '../publish/publishGroup';
import ServiceForm from './ServiceForm';

const sandbox = useSandbox();

it.each([
  ['a service that the user already shares', 'netflix', 'duplicateShare'],
  ['a discontinued service', 'google_play_music', 'serviceNotAllowed'],
  ['an unknown service', 'unheard_of', 'serviceNotAllowed'],
])(
  "shows why a group of %s can't be created, and redirects to the list of services",
  async (_what, tag, reason) => {
    await LanguageStore.init('en');
    await sandbox.signIn('owner@mivelo.test');
    FeedStore.reset();
    const { address } = renderInRouter(`/create/${tag}`, <ServiceForm tag={tag} />);
    await waitFor(() => expect(address()).toBe('/create'));
    expect(ToastStore.hint).toBe(`Error.CreateStore.publish.${reason}`);
  },
);

it('disables the form while the group is being created, even if the dialog was closed', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('member@mivelo.test');
  renderInRouter('/create/custom', <ServiceForm tag="custom" />);
  const name = 'Publish the group';
  await screen.findByRole('button', { name, busy: false });
  sandbox.fault({ path: '/mv-network/network/sharingPost/create', delay: 100, status: 400 });
  const publishing = publishWithMessage();
  await screen.findByRole('button', { name, busy: true });
  expect(screen.getByLabelText('Description').closest('[inert]')).not.toBeNull();
  await publishing;
  await screen.findByRole('button', { name, busy: false });
});
