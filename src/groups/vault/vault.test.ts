import { afterEach, describe, expect, it, vi } from 'vitest';
import { saveSecret } from '@/services/groups/secrets';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { MARCO, storyIds } from '../../../sandbox/seeds/groupStories';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { saveSecret as saveByOwner } from '../../../sandbox/world/vault';
import { ChatOutbox } from '../chat/ChatOutbox';
import { ChatStore } from '../chat/ChatStore';
import { PostStore } from '../PostStore';
import { CryptoStore } from './CryptoStore';
import { openJoinerEmailModal } from './openJoinerEmailModal';
import { openRateModal } from './openRateModal';
import { VaultletStore } from './VaultletStore';

const sandbox = useSandbox();
const SECRETS = '/mv-ums/ums/sharing/secrets';
const { joined, requestsWaiting, vaultEmpty } = storyIds;

afterEach(() => {
  for (const store of [PostStore, UserStore, ModalStore, ToastStore]) store.reset();
});

async function openAs(person: string, group: number) {
  const email = `${person}@mivelo.test`;
  await sandbox.signIn(email);
  UserStore.set('user.id', sandbox.state.accounts.find((one) => one.email === email)?.id ?? null);
  await PostStore.get(group);
}

const sent = () => sandbox.requests(`${SECRETS}/setSecrets`).map(({ body }) => body);

describe('the credentials of a group', () => {
  it('never show in another group, however late an answer comes', async () => {
    await openAs('owner', joined);
    await CryptoStore.getVault();
    CryptoStore.toggleMask();
    expect(CryptoStore.item.password).toBeTruthy();

    // The first group answers last.
    sandbox.fault({ path: `${SECRETS}/getSecrets/${joined}`, delay: 1200, times: 1 });
    const late = CryptoStore.getVault();
    await PostStore.get(vaultEmpty);
    const seen = () => [CryptoStore.item.password, CryptoStore.masked, CryptoStore.isVaultEmpty];
    expect(seen()).toEqual(['', true, false]);
    await CryptoStore.getVault();
    await late;
    expect(seen()).toEqual(['', true, true]);
  });

  it('are saved with their kind, and the members’ word on the former ones is gone', async () => {
    await openAs('owner', requestsWaiting);
    await VaultletStore.getRating();
    expect(VaultletStore.isRatingBad).toBe(true);
    await CryptoStore.getVault();
    CryptoStore.set('item.password', 'New-1');
    // Even when nobody can say what holds now.
    sandbox.fault({ path: `${SECRETS}/getStatus`, status: 400, times: 1 });
    expect(await CryptoStore.setVault('USERNAME_AND_PASSWORD')).toBe(true);
    expect(sent()).toMatchObject([
      { sharingPostId: String(requestsWaiting), secretType: 'USERNAME_AND_PASSWORD' },
    ]);
    await vi.waitFor(() => expect(VaultletStore.isRatingUnknown).toBe(true));

    await CryptoStore.getVault();
    expect(CryptoStore.item.password).toBe('New-1');
  });

  it('count as saved when only the answer was lost, and stay typed when they were refused', async () => {
    await openAs('owner', vaultEmpty);
    await CryptoStore.getVault();
    CryptoStore.set('item', { username: 'olivia', password: 'a' });
    sandbox.fault({ path: `${SECRETS}/setSecrets`, status: 400, times: 1 });
    expect(await CryptoStore.setVault('USERNAME_AND_PASSWORD')).toBe(false);
    expect([CryptoStore.item.username, CryptoStore.isVaultEmpty]).toEqual(['olivia', true]);

    sandbox.fault({ path: `${SECRETS}/setSecrets`, lose: true, times: 1 });
    expect(await CryptoStore.setVault('USERNAME_AND_PASSWORD')).toBe(true);
    expect(CryptoStore.isVaultEmpty).toBe(false);
  });

  it('are the newest ones for whoever comes back to them, but for what is being typed', async () => {
    await openAs('owner', joined);
    await CryptoStore.getVault();
    const save = (password: string) => saveSecret(joined, { username: 'o', password }, undefined);
    await save('New-2');
    await CryptoStore.renewVault();
    expect([CryptoStore.item.password, CryptoStore.isUnsaved]).toEqual(['New-2', false]);

    CryptoStore.set('item.password', 'Typed');
    await save('New-3');
    await CryptoStore.renewVault();
    expect(CryptoStore.item.password).toBe('Typed');

    // Only what was typed here is changed.
    await saveSecret(joined, { username: 'new', password: 'New-4' }, undefined);
    await CryptoStore.setVault('USERNAME_AND_PASSWORD');
    expect(CryptoStore.item).toEqual({ username: 'new', password: 'Typed' });
    expect(sent().at(-1)).toMatchObject({ secret: JSON.stringify(CryptoStore.item) });
  });

  it('are not empty as long as the service has not said so', async () => {
    await openAs('owner', vaultEmpty);
    sandbox.fault({ path: `${SECRETS}/sharingPostHasSecret/${vaultEmpty}`, status: 400 });
    await CryptoStore.getHasSecret();
    expect(CryptoStore.isVaultEmpty).toBe(false);
    await CryptoStore.getHasSecret();
    expect(CryptoStore.isVaultEmpty).toBe(true);
  });
});

it('marks no credentials that a member has not tried, and shows them', async () => {
  await openAs('member', joined);
  await CryptoStore.getVault();
  const group = sandbox.state.groups.find(({ id }) => id === joined);
  const owner = sandbox.state.accounts.find(({ id }) => id === group?.ownerId);
  if (!group || !owner) throw new Error('There is no such group');
  saveByOwner(owner, group, JSON.stringify({ username: 'o', password: 'New-1' }), undefined);

  const verdicts = () => sandbox.requests(`${SECRETS}/markSecretStatus/${joined}/VALID`).length;
  const say = async () => {
    openRateModal();
    VaultletStore.set('rating.user', 'VALID');
    await ModalStore.standard.onPress();
  };
  await say();
  expect([verdicts(), CryptoStore.item.password, VaultletStore.rating.user]).toEqual([0, 'New-1', 'UNKNOWN']);
  expect([ModalStore.isPending('standard'), ToastStore.hint]).toEqual([false, 'Info.Vaultlet.Store.changed']);

  await say();
  expect([verdicts(), ToastStore.hint]).toEqual([1, 'Success.Vaultlet.Store.setRating']);

  sandbox.fault({ path: `${SECRETS}/getSecrets/${joined}`, status: 503, times: 3 });
  await say();
  expect([verdicts(), ModalStore.isPending('standard')]).toEqual([1, true]);
});

it('tells the owner an e-mail address in the chat of the group that it is for, whichever is open by then', async () => {
  const spotify = storyIds.unnamed;
  const member = sandbox.state.memberships.find((one) => one.groupId === joined && one.accountId === MARCO);
  if (member) sandbox.state.memberships.push({ ...member, id: 1, groupId: spotify });
  await openAs('member', spotify);
  openJoinerEmailModal();
  PostStore.group.vaultlet.set('email', 'marco@music.test');
  sandbox.fault({ path: `${SECRETS}/handleJoinerEmail`, delay: 500 });
  const sending = ModalStore.form.onPress();
  await vi.waitFor(() => expect(sandbox.requests(`${SECRETS}/handleJoinerEmail`)).toHaveLength(1));
  await PostStore.open(joined);
  openJoinerEmailModal();
  await ChatStore.init();
  await sending;
  expect(ModalStore.isPending('form')).toBe(true);
  const said = sandbox.state.chatMessages.filter(({ content }) => content.includes('invite link'));
  expect([ChatOutbox.of(joined), said]).toEqual([[], []]);
  expect(ChatOutbox.of(spotify)).toMatchObject([
    { text: expect.stringContaining('marco@music.test'), isLost: true },
  ]);
});

it('lets a member say whether the credentials work', async () => {
  await openAs('member', joined);
  await VaultletStore.getJoiners();
  expect([VaultletStore.hasLoggedRated, VaultletStore.rating.user]).toEqual([false, 'UNKNOWN']);
  VaultletStore.set('rating.user', 'WRONG');
  expect(await VaultletStore.setRating()).toBe(true);
  await vi.waitFor(() => expect(VaultletStore.loggedRating).toBe('WRONG'));
  await vi.waitFor(() => expect(VaultletStore.isRatingBad).toBe(true));
});
