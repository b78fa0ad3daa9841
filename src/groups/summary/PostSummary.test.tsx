import { screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { afterEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { lastCharge } from '../../../sandbox/money/ledger';
import { MARCO } from '../../../sandbox/seeds/personIds';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { findGroup } from '../../../sandbox/world/find';
import { PostStore } from '../PostStore';
import PostSummary from './PostSummary';

const sandbox = useSandbox();

afterEach(() => {
  for (const store of [PostStore, UserStore]) store.reset();
});

it.each([
  ['a year', 10, true],
  ['a year', 100, false],
  // The next share is due.
  ['a year', 370, true],
  // In February, a month ends three days after the refund period.
  ['28 days', 24, true],
  ['28 days', 26, false],
])('promises a refund to a member who paid for %s, %i days ago: %s', async (period, daysAgo, isPromised) => {
  await LanguageStore.init('en');
  const group = findGroup(storyIds.joined);
  if (period === 'a year') group.frequency = 'annual';
  const paidAt = dayjs().subtract(daysAgo, 'day');
  const end = period === 'a year' ? paidAt.add(1, 'year') : paidAt.add(28, 'day');
  const isOwn = (one: { accountId: number; groupId: number }) =>
    one.accountId === MARCO && one.groupId === group.id;
  Object.assign(sandbox.state.memberships.find(isOwn) ?? {}, { expiresAt: end.toISOString() });
  Object.assign(lastCharge(MARCO, group.id) ?? {}, { at: paidAt.toISOString() });
  await sandbox.signIn('member@mivelo.test');
  UserStore.set('user.id', MARCO);
  renderInRouter(`/post/${group.id}/summary`, <PostSummary id={String(group.id)} />);
  await screen.findByText('Total', undefined, { timeout: 4000 });
  await waitFor(() => expect(screen.queryByText(/ask for a refund/) !== null).toBe(isPromised));
});
