/*
 * These tests run SupportStore against the sandbox server, mostly after a sign-in as the owner,
 * and read what arrived at the ticket endpoint. Each test first loads what the store depends on,
 * such as the user, the language or the balance, or leaves it out to see the action refused.
 * Faults then make single steps fail, which shows what the store keeps and what it clears.
 */
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { SupportStore } from './SupportStore';
import { UserStore } from './UserStore';
import { WalletStore } from './WalletStore';

const sandbox = useSandbox();
const TICKETS = '/mv-help-desk/api/v2/tickets';

it('asks the help desk in the user’s language, and keeps the words until they have arrived', async () => {
  await sandbox.signIn('owner@mivelo.test');
  await UserStore.getUserInfo();
  await LanguageStore.init('es');
  SupportStore.set('message', '¿Dónde está mi dinero?');
  SupportStore.set('type', 'refund-requests');
  sandbox.fault({ path: TICKETS, status: 500 });
  expect([await SupportStore.sendQuestion(), SupportStore.message]).toEqual([
    false,
    '¿Dónde está mi dinero?',
  ]);
  // The same call succeeds now because the fault hit only the first attempt. The message is
  // emptied only after this success.
  expect([await SupportStore.sendQuestion(), SupportStore.message]).toEqual([true, '']);
  expect(sandbox.requests(TICKETS).at(-1)?.body).toEqual({
    description: '¿Dónde está mi dinero?',
    subject: 'User ID: 200101 - App Version: 2.812',
    email: 'owner@mivelo.test',
    group_id: 101,
    priority: 1,
    status: 2,
    tags: ['refund-requests'],
  });
});

it('asks for a payout by hand only when it knows what there is', async () => {
  await sandbox.signIn('owner@mivelo.test');
  expect(await SupportStore.sendLatamPayoutRequest()).toBe(false);
  await WalletStore.getBalance();
  expect(await SupportStore.sendLatamPayoutRequest()).toBe(true);
  expect(UserStore.hasSentLatamRequest).toBe(true);
  // One ticket after two calls: the call without a known balance was refused before anything was
  // sent.
  expect(sandbox.requests(TICKETS)).toHaveLength(1);
});

it('drops what was chosen within another category', async () => {
  await sandbox.signIn('owner@mivelo.test');
  await SupportStore.getSubSupportCategories(1);
  SupportStore.set('secondAsk', 11);
  sandbox.fault({ path: '/mv-ums/ums/support/subcategories', status: 500, times: 2 });
  expect(await SupportStore.getSubSupportCategories(2)).toBe(false);
  // The old choice and its list are gone although loading category 2 failed, so 11 can't be sent
  // along with the wrong category.
  expect([SupportStore.secondAsk, SupportStore.supportSubCategories]).toEqual(['', []]);
});
