import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { PostStore } from '@/groups/PostStore';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ToastStore } from '@/stores/ToastStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { CheckoutStore } from '../CheckoutStore';
import RelationStep from './RelationStep';

const sandbox = useSandbox();

it('begins anew with each group, and is never further than there are steps', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('visitor@mivelo.test');
  await UserStore.init();
  await PostStore.open('400101');
  // So far the user has come with another group.
  PostStore.set('step', 'PAYMENT');
  expect([CheckoutStore.stepNumber, CheckoutStore.stepCount]).toEqual([2, 2]);
  renderInRouter('/post/400101/checkout', <RelationStep id="400101" />);
  await screen.findByRole('button', { name: /Send the request/i });
  await waitFor(() => expect(CheckoutStore.stepNumber).toBe(1));
});

it('marks what is missing until it is given', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('visitor@mivelo.test');
  await UserStore.init();
  await PostStore.open(storyIds.invited);
  renderInRouter(`/post/${storyIds.invited}/checkout`, <RelationStep id={String(storyIds.invited)} />);
  const goOn = await screen.findByRole('button', { name: /^Continue$/i });
  expect(CheckoutStore.stepCount).toBe(3);
  const wrong = () => screen.getAllByRole('checkbox').filter((box) => box.matches('[aria-invalid="true"]'));
  expect(wrong()).toEqual([]);
  fireEvent.click(goOn);
  const family = screen.getByRole('checkbox', { name: 'Family' });
  const rules = screen.getByRole('checkbox', { name: /rules/ });
  expect(wrong()).toEqual([family, rules]);
  fireEvent.click(family);
  expect(wrong()).toEqual([rules]);
});

it('wants the rules agreed to for each request', async () => {
  await sandbox.signIn('visitor@mivelo.test');
  await UserStore.init();
  await PostStore.open(storyIds.freeSlots);
  PostStore.set('relationship.friend', 1);
  PostStore.set('tos', 1);
  expect(await PostStore.join()).toBe(true);
  expect(await PostStore.cancel()).toBe(true);
  expect([PostStore.isUserOutside, PostStore.tos, PostStore._relationship]).toEqual([true, 0, '']);
});

it('leads back to a group that has closed meanwhile, and says so', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('visitor@mivelo.test');
  await UserStore.init();
  await PostStore.open(storyIds.freeSlots);
  const { address } = renderInRouter(
    `/post/${storyIds.freeSlots}/checkout`,
    <RelationStep id={String(storyIds.freeSlots)} />,
  );
  const send = await screen.findByRole('button', { name: /Send the request/i });
  for (const name of [/family/i, /rules/]) fireEvent.click(screen.getByRole('checkbox', { name }));
  const group = sandbox.state.groups.find(({ id }) => id === storyIds.freeSlots);
  if (group) group.closedAt = new Date(0).toISOString();
  fireEvent.click(send);
  await waitFor(() => expect(address()).toBe(`/post/${storyIds.freeSlots}`));
  expect(ToastStore.hint).toBe('Info.PostButton.suspended');
});

it('counts the card as the last of two steps for whoever was asked for none at first', async () => {
  await sandbox.signIn('visitor@mivelo.test');
  await UserStore.init();
  await PostStore.open(storyIds.freeSlots);
  const count = () => [CheckoutStore.stepNumber, CheckoutStore.stepCount];
  PostStore.set('step', 'CHECKOUT');
  expect(count()).toEqual([1, 2]);
  await CheckoutStore.confirmRelation();
  expect(PostStore.isUserPending).toBe(true);
  PostStore.set('step', 'PAYMENT');
  expect(count()).toEqual([2, 2]);
});
