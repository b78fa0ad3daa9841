import { beforeEach, expect, it, vi } from 'vitest';
import { biometricLogin } from '@/device/biometricLogin';
import { JsonStorage } from '@/device/jsonStorage';
import { registeredFlag } from '@/device/registeredFlag';
import { onSessionRefused } from '@/services/request';
import { session } from '@/services/session';
import { AppShellStore } from '@/stores/AppShellStore';
import { AuthStore } from '@/stores/auth/AuthStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { showDeleteAccountDialog, verifyAndDeleteUser } from './deleteAccount';

const sandbox = useSandbox();
const ASK = '/mv-ums/ums/user/delete/askVerificationForDelete';
const VERIFY = '/mv-ums/ums/user/delete/verifyAndDeleteUser';
const FAREWELL = 'Success.DeleteAccountModal.delete';

const find = (email: string) => sandbox.state.accounts.find((one) => one.email === email);
const lastCode = () => sandbox.outbox()[0]?.code ?? '';
/** The dialog's button. */
const confirm = () => ModalStore.dialog.onPress();

async function enter(email: string) {
  await sandbox.signIn(email);
  await AuthStore.init();
  await UserStore.getUserInfo();
  await UserStore.toStorage();
  showDeleteAccountDialog();
}

beforeEach(() => {
  ModalStore.reset();
  ToastStore.reset();
  vi.spyOn(console, 'warn').mockReturnValue();
  // As the app does.
  return onSessionRefused(() => void AppShellStore.endExpiredSession());
});

it('warns whoever has money left, and sends no code while nobody says how much there is', async () => {
  await enter('leaver@mivelo.test');
  sandbox.fault({ path: '/mv-financial/financial/wallet/getWalletBalance', status: 503 });
  await confirm();
  expect(ToastStore.hint).toBe('Error.DeleteAccountModal.balance');
  expect(sandbox.requests(ASK)).toHaveLength(0);

  await confirm();
  expect(ModalStore.dialog).toMatchObject({
    radix: 'DeleteAccountModalWithMoney',
    inject: { description: ['€\u00a027.00'] },
  });
  expect(sandbox.requests(ASK)).toHaveLength(0);

  await confirm();
  expect(sandbox.requests(ASK)).toHaveLength(1);
  expect(ModalStore.isPending('dialog')).toBe(false);
  expect(ModalStore.isPending('deleteAccountValidationModal')).toBe(true);
});

it.each([
  ['prover@mivelo.test', { kind: 'sms', to: '+393331112213' }, 'phone'],
  ['visitor@mivelo.test', { kind: 'mail', to: 'visitor@mivelo.test' }, 'email'],
])('sends %s a code, and forgets who gives it back', async (email, message, pinProvider) => {
  await enter(email);
  const id = UserStore.user.id ?? 0;
  await registeredFlag.store(true, id);
  await biometricLogin.store({ userId: String(id), pin: '1234' });
  await confirm();
  expect(sandbox.outbox()[0]).toMatchObject(message);
  expect(ModalStore.params).toEqual({ pinProvider });

  await verifyAndDeleteUser('WRONG');
  expect(ToastStore.hint).toBe('Error.Server.invalid_code');
  expect(ModalStore.isPending('deleteAccountValidationModal')).toBe(true);

  await verifyAndDeleteUser(lastCode());
  expect([ToastStore.hint, ToastStore.opacity, session.token]).toEqual([FAREWELL, 1, '']);
  expect(find(email)).toBeUndefined();
  expect(sandbox.state.formerAccounts).toMatchObject([{ id, name: '', email: '' }]);
  expect(await JsonStorage.get('lastUserInfo')).toBeNull();
  expect(await registeredFlag.read()).toBe(false);
  expect(await biometricLogin.readPin(String(id))).toBeUndefined();
});

it('leaves the PIN of somebody else on the phone', async () => {
  await enter('unconfirmed@mivelo.test');
  await registeredFlag.store(true, 200_101);
  await biometricLogin.store({ userId: '200101', pin: '1234' });
  await confirm();
  expect(ToastStore.hint).toBe(FAREWELL);
  expect(await registeredFlag.read()).toBe(true);
  expect(await biometricLogin.readPin('200101')).toBe('1234');
});

it.each([
  ['old-plan@mivelo.test', 'Error.Server.IS_ADMIN'],
  ['member@mivelo.test', 'Error.Server.IS_JOINER'],
  // With money in the wallet: no fee is named to somebody who can't leave.
  ['owner@mivelo.test', 'Error.Server.IS_ADMIN'],
])('keeps %s, on whom others count', async (email, words) => {
  await enter(email);
  await confirm();
  expect(ToastStore.hint).toBe(words);
  expect(ModalStore.isPending('dialog')).toBe(false);
  expect(find(email)).toBeDefined();
  expect(session.token).not.toBe('');
});

it.each([
  ['got lost', { lose: true }],
  ['came to a second try of the browser', { twice: true }],
])('says goodbye when the answer %s', async (_what, fault) => {
  await enter('prover@mivelo.test');
  await confirm();
  sandbox.fault({ path: VERIFY, ...fault });
  await verifyAndDeleteUser(lastCode());
  expect([ToastStore.hint, session.token]).toEqual([FAREWELL, '']);
});

it('says goodbye to somebody without a code, too, when the answer got lost', async () => {
  await enter('unconfirmed@mivelo.test');
  sandbox.fault({ path: ASK, lose: true });
  await confirm();
  expect([ToastStore.hint, session.token]).toEqual([FAREWELL, '']);
});

it('takes neither a lost request nor a session that has run out for the end of the account', async () => {
  await enter('prover@mivelo.test');
  await confirm();
  sandbox.fault({ path: VERIFY, drop: true });
  await verifyAndDeleteUser(lastCode());
  expect(ToastStore.hint).toBe('Error.DeleteAccountModal.delete');

  sandbox.fault({ path: VERIFY, lose: true });
  sandbox.fault({ path: '/mv-ums/ums/getUserInfo', status: 503 });
  await verifyAndDeleteUser('WRONG');
  expect(ToastStore.hint).toBe('Error.DeleteAccountModal.unknown');

  sandbox.state.tokenSeconds = -1;
  await sandbox.signIn('prover@mivelo.test');
  await verifyAndDeleteUser(lastCode());
  await vi.waitFor(() => expect(ToastStore.hint).toBe('Error.Auth.expiredToken'));
  expect(find('prover@mivelo.test')).toBeDefined();
});
