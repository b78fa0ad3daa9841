import { expect, it } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { ContactStore } from './ContactStore';
import { ToastStore } from './ToastStore';
import { UserStore } from './UserStore';

const sandbox = useSandbox();
const asked = () =>
  sandbox.state.contacts
    .filter(({ accountId, status }) => accountId === 200_103 && status === 'PENDING')
    .map(({ friendId }) => friendId);

it('links an account, and asks everybody who is found there', async () => {
  await sandbox.signIn('visitor@mivelo.test');
  await UserStore.getUserInfo();
  sandboxOutside.account = 'Olivia';
  expect(await ContactStore.connectGoogle()).toBe(true);
  expect(asked()).toEqual([200_106, 210_003, 210_007]);
  await expect.poll(() => UserStore.user.googleId).toBe('google-olivia-id');
});

it.each([
  ['that is linked with somebody else', 'Marco', 'SocialMergeErrors.FACEBOOK_ID_ALREADY_CONNECTED'],
  ['in which nobody is found', 'Silvia', 'SocialMergeErrors.NO_SOCIAL_CONTACTS'],
  ['whose people can’t be asked', 'Fabio', 'SocialMerge.genericError'],
  ['whose window was closed', null, ''],
])('says why nothing came of an address book %s', async (_which, person, reason) => {
  ToastStore.reset();
  ToastStore.set('hint', '');
  await sandbox.signIn('visitor@mivelo.test');
  const [owner, member] = sandbox.state.accounts;
  if (member) member.facebookId = 'facebook-marco-id';
  const fabio = sandbox.state.socialPeople.find(({ name }) => name === 'Fabio');
  if (fabio && owner) fabio.knows = [owner.id];
  sandbox.fault({ path: '/mv-ums/ums/createRelations', status: 500 });
  sandboxOutside.account = person;
  expect(await ContactStore.connectFacebook()).toBe(false);
  expect(ToastStore.hint).toBe(reason && `Error.${reason}`);
  expect(asked()).toEqual([]);
});
