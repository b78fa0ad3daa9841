import { screen } from '@testing-library/react';
import dayjs from 'dayjs';
import { afterEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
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
  [10, true],
  [100, false],
  // The next share is due.
  [370, true],
])('promises a refund to a member who paid for a year %i days ago: %s', async (daysAgo, isPromised) => {
  await LanguageStore.init('en');
  const group = findGroup(storyIds.joined);
  group.frequency = 'annual';
  const membership = sandbox.state.memberships.find(
    ({ accountId, groupId }) => accountId === MARCO && groupId === group.id,
  );
  Object.assign(membership ?? {}, {
    expiresAt: dayjs().subtract(daysAgo, 'day').add(1, 'year').toISOString(),
  });
  await sandbox.signIn('member@mivelo.test');
  UserStore.set('user.id', MARCO);
  renderInRouter(`/post/${group.id}/summary`, <PostSummary id={String(group.id)} />);
  await screen.findByText('Total', undefined, { timeout: 4000 });
  expect(screen.queryByText(/ask for a refund/) !== null).toBe(isPromised);
});
