import { fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { storyIds } from '../../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../../sandbox/testing/useSandbox';
import { PostStore } from '../../PostStore';
import { RatingStore } from '../../RatingStore';
import { usePrompts } from '../usePrompts';
import { RatingPopup } from './RatingPopup';

const sandbox = useSandbox();
const RATE_PATH = '/mv-feedback/feedback/rating/rateUser';

const inAWeek = () => new Date(Date.now() + 7 * 86_400_000).toISOString();

const Popup = () => <RatingPopup open={RatingStore.isOpen} onClose={RatingStore.clearStore} />;

beforeEach(async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('member@mivelo.test');
  UserStore.set('user.id', 200_102);
  for (const membership of sandbox.state.memberships) membership.expiresAt = inAWeek();
  await PostStore.open(storyIds.toRenew);
});
afterEach(() => {
  for (const store of [PostStore, UserStore, ToastStore]) store.reset();
});

it('opens for members of more than a month, and keeps the stars when saving fails', async () => {
  renderHook(usePrompts);
  await waitFor(() => expect(RatingStore.canUserOpenRatingPopup).toBe(true), { timeout: 4000 });
  render(<Popup />);
  fireEvent.click(screen.getByRole('button', { name: 'SEND' }));
  await waitFor(() => expect(ToastStore.hint).toBe('Error.RatingPopup.empty'));
  ToastStore.reset();

  const [firstSlider, ...otherSliders] = screen.getAllByRole('slider');
  fireEvent.change(firstSlider as HTMLElement, { target: { value: '4.5' } });
  fireEvent.click(screen.getByRole('button', { name: 'SEND' }));
  await waitFor(() => expect(ToastStore.hint).toBe('Error.RatingPopup.empty'));
  expect(sandbox.requests(RATE_PATH)).toEqual([]);

  for (const stars of otherSliders) fireEvent.change(stars, { target: { value: '4.5' } });
  sandbox.fault({ path: RATE_PATH, status: 503 });
  fireEvent.click(screen.getByRole('button', { name: 'SEND' }));
  await waitFor(() => expect(ToastStore.hint).toBe('Error.RatingPopup.send'));
  expect(RatingStore.isOpen).toBe(true);

  await waitFor(() => expect(screen.getByRole('button', { name: 'SEND' }).ariaBusy).not.toBe('true'));
  fireEvent.click(screen.getByRole('button', { name: 'SEND' }));
  await waitFor(() => expect(RatingStore.isOpen).toBe(false));
  expect(sandbox.requests(RATE_PATH).at(-1)?.body).toEqual({
    adminId: PostStore.adminDetails.id,
    sharingPostId: storyIds.toRenew,
    starsSpeed: 4.5,
    starsKindness: 4.5,
    starsCommunication: 4.5,
  });
  expect([RatingStore.hasUserRatedGroup, RatingStore.canUserEditRatingBanner]).toEqual([true, true]);
});

it('shows pending stars as disabled when it is reopened', async () => {
  RatingStore.set('isOpen', true);
  const firstPopup = render(<Popup />);
  for (const stars of screen.getAllByRole('slider')) fireEvent.change(stars, { target: { value: '4' } });
  sandbox.fault({ path: RATE_PATH, delay: 700 });
  fireEvent.click(screen.getByRole('button', { name: 'SEND' }));
  await waitFor(() => expect(sandbox.requests(RATE_PATH)).toHaveLength(1));
  firstPopup.unmount();
  render(<Popup />);
  const sliders = screen.getAllByRole<HTMLInputElement>('slider');
  expect(sliders.map(({ value, disabled }) => [value, disabled])).toEqual(Array(3).fill(['4', true]));
  await waitFor(() => expect(RatingStore.isOpen).toBe(false));
  expect(sandbox.requests(RATE_PATH)).toHaveLength(1);
});

it('sends a new rating even if the former one can’t be loaded', async () => {
  sandbox.fault({ path: '/mv-feedback/feedback/rating/findUserRating', status: 404, times: 9 });
  RatingStore.set('hasUserRatedGroup', true);
  RatingStore.set('isOpen', true);
  render(<Popup />);
  for (const stars of screen.getAllByRole('slider')) fireEvent.change(stars, { target: { value: '3' } });
  fireEvent.click(screen.getByRole('button', { name: 'UPDATE' }));
  await waitFor(() => expect(RatingStore.isOpen).toBe(false));
  expect(sandbox.state.ownerRatings.at(-1)).toMatchObject({ speed: 3, kindness: 3, communication: 3 });
});

it('opens even if the group is reloaded before it is known whether the member has rated', async () => {
  PostStore.reset();
  sandbox.fault({ path: '/mv-feedback/feedback/rating/hasUserRated', delay: 500 });
  await PostStore.open(storyIds.toRenew);
  await PostStore.open(storyIds.toRenew);
  await waitFor(() => expect(RatingStore.isDue).toBe(true));
});
