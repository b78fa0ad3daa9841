import { expect, it, vi } from 'vitest';
import { UserStore } from '@/stores/UserStore';
import { storyIds } from '../../sandbox/seeds/storyIds';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { FeedStore } from './FeedStore';
import { PostStore } from './PostStore';

const sandbox = useSandbox();
const NETWORK_PATH = '/mv-network/network';
const euros = (value: number) => ({ value, currency: 'EUR' });

const groupResponse = (id: number, me: object = { status: 'visitor' }) => ({
  details: {
    id,
    title: `Group ${id}`,
    totalSlots: 4,
    freeSlots: 1,
    priceWithFee: euros(5),
    priceNoFee: euros(4),
    fee: euros(1),
    frequency: 'monthly',
    status: 'active',
    groupTag: 'netflix',
    relation: 'ROOMMATE',
  },
  admin: { id: 200101, name: 'Olivia', surname: 'Rinaldi' },
  me,
  members: { first: { id: 200102, name: 'Marco', surname: 'Ferri', joinerSince: '2026-01-01' } },
});

const mockGroupResponse = (id: number, fault: { delay?: number; status?: number; me?: object } = {}) => {
  const { me, ...rest } = fault;
  const body = rest.status ? {} : { body: groupResponse(id, me) };
  sandbox.fault({ path: `${NETWORK_PATH}/sharingPost/${id}`, ...body, ...rest });
};

async function signIn(email = 'member@mivelo.test') {
  await sandbox.signIn(email);
  UserStore.set('user.id', sandbox.state.accounts.find((one) => one.email === email)?.id ?? null);
  PostStore.reset();
}

it('combines a burst of calls into one request, for the last group', async () => {
  await signIn();
  mockGroupResponse(7);
  const results = await Promise.all([PostStore.get(5), PostStore.get(6), PostStore.get(7)]);
  expect(results).toEqual([undefined, undefined, true]);
  expect(PostStore.post.title).toBe('Group 7');
  expect(sandbox.requests().filter(({ path }) => path.includes('/sharingPost/'))).toHaveLength(1);
  expect(PostStore.joiners.map(({ name }) => name)).toEqual(['Olivia', 'Marco']);
});

it('ignores the late response of a group that the user has left', async () => {
  await signIn();
  mockGroupResponse(5, { delay: 900 });
  mockGroupResponse(7);
  const lateRequest = PostStore.get(5);
  await vi.waitFor(() => expect(sandbox.requests(`${NETWORK_PATH}/sharingPost/5`)).toHaveLength(1));
  await PostStore.get(7);
  await lateRequest;
  expect([PostStore.id, PostStore.post.id, PostStore.status]).toEqual([7, 7, 'SUCCESS']);

  mockGroupResponse(5, { delay: 300 });
  const canceledRequest = PostStore.get(5);
  PostStore.reset();
  await canceledRequest;
  expect([PostStore.id, PostStore.post]).toEqual(['', {}]);
});

it('keeps the current group when a load fails', async () => {
  await signIn();
  mockGroupResponse(7);
  await PostStore.get(7);
  mockGroupResponse(8, { status: 500 });
  expect(await PostStore.get(8)).toBe(false);
  expect([PostStore.status, PostStore.id, PostStore.post.id]).toEqual(['ERROR', 7, 7]);
  expect(await PostStore.get(undefined)).toBeUndefined();
});

it.each([
  ['a visitor', { status: 'visitor' }, '/tokens/payment'],
  ['a former member', { status: 'visitor', exJoiner: true }, '/tokens/renew'],
  ['a member', { status: 'joiner' }, '/tokens/renew'],
  ['an owner', { status: 'owner' }, undefined],
  ['a removed member', { status: 'kicked' }, undefined],
])('requests the promotions of %s', async (_who, me, path) => {
  await signIn();
  mockGroupResponse(7, { me });
  await PostStore.get(7);
  await vi.waitFor(() => expect(PostStore.promoTokens).toBeDefined());
  const tokenRequests = sandbox.requests().filter((one) => /tokens\/(payment|renew)/.test(one.path));
  expect(tokenRequests.map((one) => one.path)).toEqual(path ? [`/mv-retention/retention${path}`] : []);
  if (path)
    expect(tokenRequests[0]?.body).toEqual({ totalAmount: euros(5), fee: euros(1), frequency: 'MONTHLY' });
});

it('lets members of a household also choose “family”', async () => {
  await signIn();
  mockGroupResponse(7);
  await PostStore.get(7);
  const enabledChoices = PostStore._relationships.filter(({ disabled }) => !disabled);
  expect(enabledChoices.map(({ entry }) => entry)).toEqual(['family', 'roommate']);
  PostStore.set('relationship.family', 1);
  expect(PostStore._relationship).toBe('family');
});

it.each([
  ['TEAMMATE', ['teammate']],
  [null, ['friend', 'family', 'roommate', 'teammate']],
])('offers the relations that a custom group with the relation %j allows', async (relation, entries) => {
  await signIn('visitor@mivelo.test');
  await FeedStore.loadServices();
  const { details, ...group } = groupResponse(7);
  const serviceGroupId = FeedStore.serviceByTag('custom').id;
  const body = { ...group, details: { ...details, relation, serviceGroupId } };
  sandbox.fault({ path: `${NETWORK_PATH}/sharingPost/7`, body });
  await PostStore.get(7);
  const enabledChoices = PostStore._relationships.filter(({ disabled }) => !disabled);
  expect(enabledChoices.map(({ entry }) => entry)).toEqual(entries);
});

it.each([
  ['was made', { lose: true }, true],
  ['was not made', { drop: true }, false],
])('detects whether a change without a response %s', async (_description, fault, isMade) => {
  await signIn('owner@mivelo.test');
  await PostStore.get(storyIds.unnamed);
  sandbox.fault({ path: `${NETWORK_PATH}/sharingPost/update`, ...fault });
  expect(await PostStore.editTitle('Musica per tutti')).toBe(isMade);
  expect(PostStore.post.title).toBe(isMade ? 'Musica per tutti' : 'Spotify Family');
});

it('keeps unsaved settings when the group reloads, until they are saved', async () => {
  await signIn('owner@mivelo.test');
  await PostStore.get(storyIds.unnamed);
  const group = sandbox.state.groups.find(({ id }) => id === storyIds.unnamed);
  if (!group) throw new Error('There is no such group');
  PostStore.set('settings.title', ' Musica ');
  group.description = 'Changed elsewhere';
  await PostStore.reload();
  expect(PostStore.settings).toMatchObject({ title: ' Musica ', description: 'Changed elsewhere' });

  sandbox.fault({ path: `${NETWORK_PATH}/sharingPost/update`, status: 500 });
  expect(await PostStore.edit()).toBe(false);
  expect(PostStore.settings.title).toBe(' Musica ');
  expect(await PostStore.edit()).toBe(true);
  expect(PostStore.settings.title).toBe('Musica');
  expect(await PostStore.editTitle('Altra musica')).toBe(true);
  expect(group).toMatchObject({ title: 'Altra musica', description: 'Changed elsewhere' });
});

it('doesn’t take a cover chosen on another device for the uploaded photo', async () => {
  await signIn('owner@mivelo.test');
  await PostStore.get(storyIds.unnamed);
  const group = sandbox.state.groups.find(({ id }) => id === storyIds.unnamed);
  Object.assign(group ?? {}, { image: 'covers/other.png' });
  PostStore.set('settings.file', { file: new File(['photo'], 'photo.jpg') });
  sandbox.fault({ path: `${NETWORK_PATH}/sharingPost/update`, status: 500 });
  expect(await PostStore.edit()).toBe(false);
});

it('confirms a change without a response while other events reload the group', async () => {
  await signIn('owner@mivelo.test');
  await PostStore.open(storyIds.unnamed);
  const path = `${NETWORK_PATH}/sharingPost/${storyIds.unnamed}`;
  sandbox.fault({ path: `${NETWORK_PATH}/sharingPost/update`, lose: true });
  const change = PostStore.editTitle('Musica per tutti');
  await vi.waitFor(() => expect(sandbox.requests(`${NETWORK_PATH}/sharingPost/update`)).toHaveLength(1));
  sandbox.fault({ path, delay: 300 });
  await vi.waitFor(() => expect(sandbox.state.faults).toEqual([]));
  for (let count = 0; count < 2; count += 1) void PostStore.open(storyIds.unnamed);
  expect(await change).toBe(true);
});

it('suggests people only for the open group', async () => {
  await signIn('owner@mivelo.test');
  expect(await PostStore.getSuggestionsAdmin()).toBe(false);
  expect(sandbox.requests().filter(({ path }) => path.includes('/suggested/'))).toEqual([]);
  await PostStore.get(storyIds.freeSlots);
  const path = `${NETWORK_PATH}/suggested/${storyIds.freeSlots}`;
  sandbox.fault({ path, status: 500 });
  expect(await PostStore.getSuggestionsJoiner()).toBe(false);
  sandbox.fault({ path, body: { 9: { id: 9, name: 'Ada', surname: 'Amato' } } });
  expect(await PostStore.getSuggestionsAdmin()).toBe(true);
  expect(PostStore.suggestions).toEqual({ admin: [{ id: 9, name: 'Ada', surname: 'Amato' }] });
  expect(sandbox.requests(path).map(({ query }) => query.byAdmin)).toEqual(['false', 'true']);
});

it('toggles the automatic renewal of a share', async () => {
  await signIn();
  await PostStore.get(storyIds.joined);
  const loadAutoRenew = async () => {
    await UserStore.getRenews();
    return UserStore.renews.sharingPosts.find(({ sharingPostId }) => sharingPostId === storyIds.joined)
      ?.autoRenew;
  };
  const previousAutoRenew = await loadAutoRenew();
  expect(await PostStore.updateAutorenew()).toBe(true);
  expect(await loadAutoRenew()).toBe(!previousAutoRenew);
  sandbox.fault({ path: `/v1/sharing_post/${storyIds.joined}/update_autorenew`, status: 500 });
  expect(await PostStore.updateAutorenew()).toBe(false);
});
