import { screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { FeedPost } from '@/services/groups/Group';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { VerifiedUsersStore } from '@/stores/VerifiedUsersStore';
import { OLIVIA, SOFIA } from '../../sandbox/seeds/personIds';
import { offerStoryIds, storyIds } from '../../sandbox/seeds/storyIds';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { PostCard } from './card/PostCard';
import { OwnerStars } from './OwnerStars';
import { PostStore } from './PostStore';
import { SharingsStore } from './SharingsStore';

const sandbox = useSandbox();

const MEMBER = 'member@mivelo.test';

/** Data that is missing on the page, without an error message, while its request fails. */
it.each([
  [
    'the owner’s rating',
    MEMBER,
    '/mv-feedback/feedback/rating/findByAdminIds',
    () => OwnerStars.getRatingStarsDebounced([OLIVIA]),
    () => OwnerStars.starsOf(OLIVIA),
  ],
  [
    'the verification status',
    MEMBER,
    '/mv-financial/financial/verified',
    () => VerifiedUsersStore.debouncedLoad([OLIVIA]),
    () => VerifiedUsersStore.isUserVerified(OLIVIA),
  ],
  [
    'the credentials’ rating',
    MEMBER,
    '/mv-ums/ums/sharing/secrets/getStatus',
    () => SharingsStore.joined.getFirstPage(),
    () => SharingsStore.joined.data.find(({ details }) => details.id === storyIds.joined)?.rating,
  ],
  [
    'a discount',
    'history@mivelo.test',
    '/mv-retention/retention/tokens/payment',
    () => PostStore.get(storyIds.freeSlots),
    () => PostStore.promoTokens?.length || undefined,
  ],
  [
    'the owner’s free months',
    'free-months@mivelo.test',
    '/mv-retention/retention/promo/get_post_promo',
    () => PostStore.get(offerStoryIds.complete),
    () => PostStore.promo.freeMonths,
  ],
])('loads %s once the service responds again', async (_description, email, path, load, readData) => {
  await sandbox.signIn(email);
  UserStore.set('user.id', sandbox.state.accounts.find((one) => one.email === email)?.id ?? null);
  sandbox.fault({ path, status: 503, times: 99 });
  await load();
  await vi.waitFor(() => expect(sandbox.requests(path)).toMatchObject([{ status: 503 }]));
  expect(readData()).toBeUndefined();
  sandbox.state.faults = [];
  await vi.waitFor(() => {
    window.dispatchEvent(new Event('online'));
    expect(readData()).toBeDefined();
  });
});

it('shows “Not available” only for owners without ratings, not while the rating is loading', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn(MEMBER);
  const euros = { value: 5, currency: 'EUR' } as const;
  const post = {
    details: { id: 7, title: 'Series', status: 'active', frequency: 'monthly', price: euros },
    admin: { id: SOFIA, name: 'Sofia', surname: 'Greco' },
  } as FeedPost;
  const card = (stars?: number | null) => <PostCard {...post} originalPrice={euros} stars={stars} />;
  renderInRouter('/home', card());
  expect(screen.queryByText('Not available')).toBeNull();
  renderInRouter('/home', card(null));
  expect(screen.queryByText('Not available')).not.toBeNull();
});
