import { beforeEach, expect, it, vi } from 'vitest';
import { biometricLogin } from '@/device/biometricLogin';
import { JsonStorage } from '@/device/jsonStorage';
import { registeredFlag } from '@/device/registeredFlag';
import { LanguageStore } from '@/i18n/LanguageStore';
import { onSessionRefused } from '@/services/request';
import { session } from '@/services/session';
import { AppShellStore } from '@/stores/AppShellStore';
import { AuthStore } from '@/stores/auth/AuthStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { recordTransaction } from '../../../sandbox/money/ledger';
import type { Payout } from '../../../sandbox/seeds/money';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { endSessions } from '../../../sandbox/world/endSessions';
import { showDeleteAccountDialog, verifyAndDeleteUser } from './deleteAccount';

const sandbox = useSandbox();
const ASK = '/mv-ums/ums/user/delete/askVerificationForDelete';
const VERIFY = '/mv-ums/ums/user/delete/verifyAndDeleteUser';
const BALANCE = '/mv-financial/financial/wallet/getWalletBalance';
const HISTORY = '/mv-financial/financial/wallet/getWalletHistory';
const CODE_MODAL = 'deleteAccountValidationModal';
const FAREWELL = 'Success.DeleteAccountModal.delete';

const findAccount = (email: string) => sandbox.state.accounts.find((one) => one.email === email);
const lastCode = () => sandbox.outbox()[0]?.code ?? '';
const confirm = () => ModalStore.dialog.onPress();

async function openDeletionDialog(email: string) {
  await sandbox.signIn(email);
  await AuthStore.init();
  await UserStore.getUserInfo();
  await UserStore.toStorage();
  showDeleteAccountDialog();
}

const recordPayout = (amount: number, status: Payout['status']) =>
  recordTransaction<Payout>({
    kind: 'payout',
    accountId: UserStore.user.id ?? 0,
    groupId: null,
    amount,
    currency: 'EUR',
    fee: 0,
    idempotencyId: 'withdrawal',
    last4: '7021',
    status,
    isAutomatic: false,
  });

beforeEach(async () => {
  // Some error messages are only shown if a translation exists.
  await LanguageStore.init('en');
  ModalStore.reset();
  ToastStore.reset();
  vi.spyOn(console, 'warn').mockReturnValue();
  return onSessionRefused(() => void AppShellStore.endExpiredSession());
});

it('warns about a remaining balance before a code is sent', async () => {
  await openDeletionDialog('leaver@mivelo.test');
  await confirm();
  expect(ModalStore.dialog).toMatchObject({
    radix: 'DeleteAccountModalWithMoney',
    inject: { description: ['€\u00a027.00'] },
  });
  expect(sandbox.requests(ASK)).toHaveLength(0);

  await confirm();
  expect(sandbox.requests(ASK)).toHaveLength(1);
  expect(ModalStore.isPending('dialog')).toBe(false);
  expect(ModalStore.isPending(CODE_MODAL)).toBe(true);
});

it('warns that a balance too small to withdraw will be lost', async () => {
  await openDeletionDialog('leaver@mivelo.test');
  recordPayout(2501, 'SETTLED');
  await confirm();
  expect(ModalStore.dialog).toMatchObject({
    radix: 'DeleteAccountModalWithMoney.tooLittle',
    inject: { description: ['€\u00a01.99'] },
  });
});

it.each([
  ['the wallet', BALANCE],
  ['the payouts', HISTORY],
])('sends no code when %s can’t be loaded, and one at the next attempt', async (_case, path) => {
  await openDeletionDialog('prover@mivelo.test');
  sandbox.fault({ path, status: 503 });
  await confirm();
  expect(ToastStore.hint).toBe('Error.DeleteAccountModal.balance');
  expect(sandbox.requests(ASK)).toHaveLength(0);

  await confirm();
  expect(ModalStore.isPending(CODE_MODAL)).toBe(true);
});

it('refuses to delete the account while a payout is pending', async () => {
  await openDeletionDialog('leaver@mivelo.test');
  recordPayout(2000, 'BLOCKED');
  await confirm();
  expect(ToastStore.hint).toBe('Error.DeleteAccountModal.MONEY_ON_ITS_WAY');
  expect(sandbox.requests(ASK)).toHaveLength(0);
});

it('asks for the code even if the response to the request for it is lost', async () => {
  await openDeletionDialog('prover@mivelo.test');
  sandbox.fault({ path: ASK, lose: true });
  await confirm();
  expect([ModalStore.isPending('dialog'), ModalStore.isPending(CODE_MODAL)]).toEqual([false, true]);
  expect(ModalStore.params[CODE_MODAL]).not.toHaveProperty('pinProvider');
  await verifyAndDeleteUser(lastCode());
  expect(ToastStore.hint).toBe(FAREWELL);
});

it.each([
  ['prover@mivelo.test', { kind: 'sms', to: '+393331112213' }, 'phone'],
  ['visitor@mivelo.test', { kind: 'mail', to: 'visitor@mivelo.test' }, 'email'],
])(
  'sends %s a code, and removes their data from the device after the deletion',
  async (email, message, pinProvider) => {
    await openDeletionDialog(email);
    const id = UserStore.user.id ?? 0;
    await registeredFlag.store(true);
    await biometricLogin.store({ userId: String(id), pin: '1234' });
    await confirm();
    expect(sandbox.outbox()[0]).toMatchObject(message);
    expect(ModalStore.params[CODE_MODAL]).toMatchObject({ pinProvider });

    await verifyAndDeleteUser('WRONG');
    expect(ToastStore.hint).toBe('Error.Server.invalid_code');
    expect(ModalStore.isPending(CODE_MODAL)).toBe(true);

    await verifyAndDeleteUser(lastCode());
    expect([ToastStore.hint, ToastStore.opacity, session.token]).toEqual([FAREWELL, 1, '']);
    expect(findAccount(email)).toBeUndefined();
    expect(sandbox.state.formerAccounts).toMatchObject([{ id, name: '', email: '' }]);
    expect(await JsonStorage.get('lastUserInfo')).toBeNull();
    expect(await registeredFlag.read()).toBe(false);
    expect(await biometricLogin.readPin(String(id))).toBeUndefined();
  },
);

it('keeps the fingerprint log-in of another user on the device', async () => {
  await openDeletionDialog('unconfirmed@mivelo.test');
  await biometricLogin.store({ userId: '200101', pin: '1234' });
  await confirm();
  expect(ToastStore.hint).toBe(FAREWELL);
  expect(await biometricLogin.readPin('200101')).toBe('1234');
});

it.each([
  ['old-plan@mivelo.test', 2, 'Error.Server.IS_ADMIN'],
  ['member@mivelo.test', 1, 'Error.Server.IS_JOINER'],
])('shows why the service refuses to delete %s', async (email, confirmations, message) => {
  await openDeletionDialog(email);
  for (let left = confirmations; left > 0; left--) await confirm();
  expect(ToastStore.hint).toBe(message);
  expect(sandbox.requests(ASK)).toHaveLength(1);
  expect(findAccount(email)).toBeDefined();
  expect(session.token).not.toBe('');
});

it.each([
  ['is lost', { lose: true }],
  ['belongs to a repeated request', { twice: true }],
])('signs out when the response to the deletion %s', async (_case, fault) => {
  await openDeletionDialog('prover@mivelo.test');
  await confirm();
  sandbox.fault({ path: VERIFY, ...fault });
  await verifyAndDeleteUser(lastCode());
  expect([ToastStore.hint, session.token]).toEqual([FAREWELL, '']);
});

it('signs out users who need no code when the response to the deletion is lost', async () => {
  await openDeletionDialog('unconfirmed@mivelo.test');
  sandbox.fault({ path: ASK, lose: true });
  await confirm();
  expect([ToastStore.hint, session.token]).toEqual([FAREWELL, '']);
});

it('does not mistake a lost request or an expired session for a deletion', async () => {
  await openDeletionDialog('prover@mivelo.test');
  await confirm();
  sandbox.fault({ path: VERIFY, drop: true });
  await verifyAndDeleteUser(lastCode());
  expect(ToastStore.hint).toBe('Error.DeleteAccountModal.delete');

  sandbox.fault({ path: VERIFY, lose: true });
  sandbox.fault({ path: '/mv-ums/ums/getUserInfo', status: 503 });
  await verifyAndDeleteUser('WRONG');
  expect(ToastStore.hint).toBe('Error.DeleteAccountModal.unknown');

  endSessions(UserStore.user.id ?? 0, 0, Number.POSITIVE_INFINITY);
  await verifyAndDeleteUser(lastCode());
  await vi.waitFor(() => expect(ToastStore.hint).toBe('Error.Auth.expiredToken'));
  expect(findAccount('prover@mivelo.test')).toBeDefined();
});

it.each([
  ['members while a refund is open', 'BLOCKED_AMOUNT_POSITIVE', 'postJoined'],
  ['owners while the last payments are on their way', 'CREDIT_BLOCKED_AMOUNT_POSITIVE', 'postCreated'],
] as const)('calls people %s only if they are', async (_, message, count) => {
  await openDeletionDialog('prover@mivelo.test');
  const hints: unknown[] = [];
  for (const groups of [0, 1]) {
    UserStore.set(`user.${count}`, groups);
    sandbox.fault({ path: ASK, status: 409, body: { message } });
    await confirm();
    hints.push(ToastStore.hint);
  }
  expect(hints).toEqual(['Error.DeleteAccountModal.MONEY_ON_ITS_WAY', `Error.Server.${message}`]);
});
