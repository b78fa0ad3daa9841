import { describe, expect, it, vi } from 'vitest';
import { queuePrompt } from '@/device/promptQueue';
import { hasPage } from '@/lib/matchRow';
import { transactionTypes } from '@/services/pendingTransactions/PendingTransaction';
import { HeaderStore } from '@/stores/HeaderStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { pageRowOf, setPageRows } from '@/stores/pages';
import type { RouteTable } from '@/ui/page/Feature';
import { promptOpens, useFakeIntervals } from '../../sandbox/testing/promptOpens';
import { features, rowsOf } from './features';
import { firstRows, guestFeatures } from './guestFeatures';
import { registerFeatures } from './start/registerFeatures';

it('guestFeatures contains all features with routes or modals for guests', () => {
  const missingEntries = features
    .filter((feature) => !guestFeatures.includes(feature))
    .flatMap(({ rows = [], modals = [] }) => [...rows, ...modals])
    .filter(({ in: tables }) => tables?.includes('guest'));
  expect(missingEntries).toEqual([]);
});

it('each transaction type is handled by exactly one feature', () => {
  const handledTypes = features.flatMap(({ transactions = {} }) => Object.keys(transactions));
  expect(handledTypes.sort()).toEqual([...transactionTypes].sort());
});

it.each([
  ['/home/full', 'own', 'CLASSIC', false],
  ['/sharings/joined', 'own', 'CLASSIC', false],
  ['/account/trust', 'NewHeader.account.trust', 'CLASSIC', false],
  ['/account/language', 'NewHeader.account.language', 'CLASSIC', false],
  ['/social/incoming', 'NewHeader.social.incoming', 'CLASSIC', true],
  ['/post/12', undefined, 'POST', true],
  ['/post/12/chat/details', undefined, 'CHAT', false],
  ['/post/12/payment', undefined, 'CHECKOUT', true],
  ['/post/12/checkout/safety', undefined, 'CHECKOUT', true],
  ['/post/12/checkout/success', undefined, 'NONE', true],
])('%s has the title %s, the header %s and a shadow: %s', (path, title, header, shadow) => {
  registerFeatures();
  HeaderStore.follow(path);
  expect([pageRowOf(path)?.title, HeaderStore.type, HeaderStore.shadow]).toEqual([title, header, shadow]);
});

describe('routes by user state', () => {
  const pathsByArea = {
    groups: [
      '/post/12',
      '/post/12/chat',
      '/post/12/checkout/invited',
      '/post/12/payment',
      '/sharings/joined',
    ],
    invitations: ['/user-invited', '/i/7/facebook', '/promo/tracking'],
    people: ['/profile/7', '/social/incoming', '/feed/requests', '/contacts', '/rules/netflix'],
    money: [
      '/account/wallet',
      '/account/settings',
      '/account/devices',
      '/pin-auth',
      '/payment-history',
      '/credit-card',
      '/promo-history',
      '/faqs',
    ],
    payout: ['/withdraw', '/payout/verification'],
    verification: ['/verification/details'],
    always: ['/invite', '/complete-sign-up', '/faqs/service-support'],
    offers: [
      '/home/full',
      '/v2/',
      '/search',
      '/create',
      '/post/12/create-success',
      '/store',
      '/referral',
      '/free4ever',
    ],
  };
  it.each<[RouteTable, string[]]>([
    ['closedMarket', ['groups', 'invitations', 'people', 'money', 'always']],
    ['forcedPayout', ['money', 'payout', 'verification', 'always']],
    ['missingData', ['verification', 'always']],
    ['normal', Object.keys(pathsByArea)],
  ])('%s: %s', (table, openAreas) => {
    const isOpen = (path: string) => hasPage(rowsOf(table), path);
    const openPaths = Object.entries(pathsByArea).map(([name, paths]) => [name, paths.filter(isOpen)]);
    const expected = Object.entries(pathsByArea).map(([name, paths]) => [
      name,
      openAreas.includes(name) ? paths : [],
    ]);
    expect(openPaths).toEqual(expected);
  });
});

it('marks payments, payouts, the PIN and support as flows without prompts', () => {
  registerFeatures();
  const flowPaths = [
    '/post/12/checkout/safety',
    '/post/12/payment',
    '/store/netflix/payment/7',
    '/withdraw',
    '/payout/verification/bank',
    '/verification/details',
    '/pin-auth',
    '/faqs/service-support',
  ];
  const otherPaths = ['/post/12', '/home/full', '/store/netflix', '/account/wallet', '/payment-history'];
  expect([...flowPaths, ...otherPaths].filter((path) => pageRowOf(path)?.blocksPrompts)).toEqual(flowPaths);
});

it.each(['success', 'payment-success'])('only the push prompt opens at checkout/%s', async (page) => {
  registerFeatures();
  window.history.replaceState(null, '', `/post/12/checkout/${page}`);
  useFakeIntervals();
  const openedPrompts: string[] = [];
  for (const name of ['card', 'push']) queuePrompt(name, { open: () => openedPrompts.push(name) });
  expect(await promptOpens(() => openedPrompts.length > 1)).toBe(false);
  expect(openedPrompts).toEqual(['push']);
  window.history.replaceState(null, '', '/post/12');
  await promptOpens(() => openedPrompts.length > 1);
  expect(openedPrompts).toEqual(['push', 'card']);
  vi.useRealTimers();
});

it('never redirects back to log-in, sign-up and landing pages, even before all features are loaded', () => {
  const authPages = [
    '/login',
    '/sign-up_2',
    '/signup/ab_test_public',
    '/forgot-password/mail',
    '/reset-password',
    '/complete-sign-up',
    '/pin-login',
    '/account/login-activity',
    '/public/search',
    '/i/7/facebook',
    '/disney-plus-landing',
    '/welcome_v2/contacts',
    '/logout',
  ];
  const others = ['/post/12', '/home/full', '/account/devices', '/invite', '/pin-auth'];
  const registrations = { first: () => setPageRows(firstRows), all: registerFeatures };
  for (const register of Object.values(registrations)) {
    register();
    expect([...authPages, ...others].filter(NavigationStore.canSetFrom)).toEqual(others);
  }
});
