import { fireEvent, screen, within } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { stubView } from '@/kit/lists/testing/stubView';
import { openMicroFrontend } from '@/kit/microFrontend/testing/openMicroFrontend';
import { newPromoToken } from '../../../sandbox/seeds/newPromoToken';
import { MARCO } from '../../../sandbox/seeds/personIds';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import * as network from '../index';

const sandbox = useSandbox();

beforeEach(() => void stubView(() => true));

const open = (path: string) =>
  openMicroFrontend(network, path, { name: '@mivelo/mf-network', basename: '/v2' });

const cardOf = async (title: string) =>
  within((await screen.findByText(title)).closest('article') as HTMLElement);

it('shows owners their income, and closed groups after the open ones', async () => {
  await sandbox.signIn('owner@mivelo.test');
  sandbox.fault({ path: '/mv-feedback/feedback/rating/findByAdminIds', status: 500, times: 9 });
  const { navigateToUrl } = await open('/v2/sharings/created');

  const yearlyCard = await cardOf('Nintendo con i cugini');
  yearlyCard.getByText("YOU'LL GET YEARLY");
  yearlyCard.getByText(/9\.98/);
  fireEvent.click(yearlyCard.getByRole('link', { name: 'Nintendo con i cugini Credentials not verified' }));
  expect(navigateToUrl).toHaveBeenCalledWith(expect.stringMatching(/^\/post\/\d+$/));

  const closedCard = await cardOf('Disney+ dello scorso anno');
  closedCard.getByText('Group closed');
  expect(closedCard.queryByRole('link', { name: /^Disney/ })).toBeNull();
  expect(screen.getAllByRole('article').at(-1)?.textContent).toContain('Group closed');
});

it('shows members their next payment, and falls back to the default tab for unknown ones', async () => {
  await sandbox.signIn('member@mivelo.test');
  await open('/v2/sharings/elsewhere');
  const joinedCard = await cardOf('Netflix di casa Rinaldi');
  joinedCard.getByText('MONTHLY');
  joinedCard.getByText(/5\.88/);

  fireEvent.click(screen.getByRole('tab', { name: 'Pending' }));
  const acceptedCard = await cardOf('Apple Music Family');
  acceptedCard.getByText('Accepted');
  expect(window.location.pathname).toBe('/v2/sharings/pending');
});

it('shows former members who ask to join again the price of a renewal', async () => {
  await sandbox.signIn('member@mivelo.test');
  const { state } = sandbox;
  const membership = state.memberships.find(
    ({ accountId, groupId }) => accountId === MARCO && groupId === storyIds.joined,
  );
  Object.assign(membership ?? {}, { status: 'pending', expiresAt: null });
  const amount = { value: 1, currency: 'EUR' };
  state.promoTokens = [
    newPromoToken({ accountId: MARCO, userPromotionId: 1, promoTag: 'viral_loop', amount }),
  ];
  await open('/v2/sharings/pending');
  const card = await cardOf('Netflix di casa Rinaldi');
  await card.findByText(/5\.88/);
});

it('shows "Not available" for missing details of an owner', async () => {
  await sandbox.signIn('member@mivelo.test');
  await open('/v2/sharings/joined');
  const joinedCard = await cardOf('Netflix di casa Rinaldi');
  fireEvent.click(joinedCard.getByRole('link', { name: /^Olivia Rinaldi/ }));
  await screen.findByText('Admin of:');
  expect(screen.getAllByText('Not available')).toHaveLength(2);
});

it('updates the status of a request when the page is focused again', async () => {
  await sandbox.signIn('member@mivelo.test');
  await open('/v2/sharings/pending');
  const requestCard = await cardOf('YouTube Premium Family');
  requestCard.getByText('Pending request');
  for (const membership of sandbox.state.memberships) {
    if (membership.groupId === storyIds.pending && membership.status === 'pending')
      membership.status = 'inside';
  }
  fireEvent(document, new Event('visibilitychange'));
  await requestCard.findByText('Accepted');
});
