import { afterEach, beforeEach, expect, it } from 'vitest';
import { JsonStorage } from '@/device/jsonStorage';
import { expiryOf, session } from '@/services/session';
import { forgetInvitation, inviterOf } from '@/stores/friendInvitation';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { promptOpens, useFakeIntervals } from '../../../../sandbox/testing/promptOpens';
import { useSandbox } from '../../../../sandbox/testing/useSandbox';
import { recordAppearance } from './appearances';
import { startWelcomes } from './startWelcomes';

const sandbox = useSandbox();
const SHOWN = 'referral_admin_modal_total_appearances';
const INVITED = 'referral_joiner_welcome_modal_conditions';

async function enter(email: string) {
  await sandbox.signIn(email);
  await Promise.all([UserStore.getUserInfo(), UserStore.getConfigurations()]);
  NavigationStore.set('route', '/home/full');
}

const dialogs = ['referralWelcome', 'referralJoinerWelcome'] as const;

/** Returns the dialog that has opened, if any. */
async function opened(): Promise<string | undefined> {
  await startWelcomes();
  await promptOpens(() => !ModalStore.isEveryIdle);
  return dialogs.find((name) => ModalStore.isPending(name));
}

beforeEach(() => {
  useFakeIntervals();
  ModalStore.reset();
});
afterEach(async () => {
  await Promise.all([JsonStorage.remove(SHOWN), JsonStorage.remove(INVITED)]);
});

it.each([
  ['shares', 'inviter@mivelo.test', 'referralWelcome'],
  ['has no group', 'visitor@mivelo.test', undefined],
])('suggests inviting friends only to users with a group: a user who %s', async (_who, email, expected) => {
  await enter(email);
  expect(await opened()).toBe(expected);
});

it.each([
  ['if the programme is disabled', () => UserStore.set('configurations', {})],
  ['outside the home page', () => NavigationStore.set('route', '/post/7')],
  ['if the session token is invalid', () => session.setToken('a.b.c')],
])('opens nothing %s', async (_where, arrange) => {
  await enter('inviter@mivelo.test');
  arrange();
  expect(await opened()).toBeUndefined();
});

it('suggests inviting friends three times per user, and once per session', async () => {
  await enter('inviter@mivelo.test');
  const { id } = UserStore.user;
  const expiry = expiryOf(session.token) ?? 0;
  await recordAppearance(Number(id), expiry);
  expect(await opened()).toBeUndefined();

  await JsonStorage.set(SHOWN, [{ id, appearances: [1, 2] }]);
  expect(await opened()).toBe('referralWelcome');
  ModalStore.reset();
  await recordAppearance(Number(id), 3);
  expect(await opened()).toBeUndefined();

  await enter('rival@mivelo.test');
  expect(await opened()).toBe('referralWelcome');
});

it('welcomes an invited user once, even if the e-mail address differs in case', async () => {
  const invitation = { email: 'Invited@Mivelo.test', value: { promoCode: 'MARCO-102' } };
  const other = { email: 'other@mivelo.test', value: { promoCode: 'OLIVIA' } };
  await JsonStorage.set(INVITED, [other, invitation]);
  await enter('invited@mivelo.test');
  expect(await opened()).toBe('referralJoinerWelcome');
  expect(ModalStore.params.referralJoinerWelcome).toEqual({ invitation });

  ModalStore.reset();
  await forgetInvitation(invitation.email);
  expect(await opened()).toBeUndefined();
  expect(await JsonStorage.get(INVITED)).toEqual([other]);
});

it('doesn’t promise a voucher that was already used for the first share', async () => {
  await JsonStorage.set(INVITED, [{ email: 'invited@mivelo.test', value: { promoCode: 'MARCO-102' } }]);
  await enter('invited@mivelo.test');
  UserStore.set('user.postJoined', 1);
  await JsonStorage.set(SHOWN, [{ id: UserStore.user.id, appearances: [1, 2, 3] }]);
  expect(await opened()).toBeUndefined();
  expect(await JsonStorage.get(INVITED)).toEqual([]);
});

it.each([
  ['MARCO-102', 'Marco'],
  ['OLIVIA', 'Olivia'],
  ['', ''],
])('the code "%s" belongs to "%s"', (promoCode, name) => {
  expect(inviterOf({ email: '', value: { promoCode } })).toBe(name);
});
