import { fireEvent, render, screen } from '@testing-library/react';
import { MemoryRouter } from 'react-router';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { MARCO } from '../../../sandbox/seeds/personIds';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import RefundDetails from './RefundDetails';

const sandbox = useSandbox();

it.each([
  ['/post/5/refund', '/post/5'],
  ['/account/wallet/refund', '/account/wallet'],
  ['/refund/details', '/home/full'],
])('whoever loads %s anew goes on at %s', (start, place) => {
  expect(renderInRouter(start, <RefundDetails />).address()).toBe(place);
});

it('leads on to the refund when the owner has removed the member who was writing to them', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('member@mivelo.test');
  const { joined } = storyIds;
  NavigationStore.set('params', { postId: joined });
  render(<RefundDetails />, { wrapper: MemoryRouter });
  fireEvent.click(await screen.findByRole('button', { name: 'CONTINUE' }));
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: 'Help' } });
  const isPlace = (one: { accountId: number; groupId: number }) =>
    one.accountId === MARCO && one.groupId === joined;
  Object.assign(sandbox.state.memberships.find(isPlace) ?? {}, {
    status: 'ended',
    expiresAt: new Date(0).toISOString(),
  });
  fireEvent.click(screen.getByRole('button', { name: 'SEND' }));
  await screen.findByText('How refunds work');
});
