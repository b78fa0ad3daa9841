import { expect, it } from 'vitest';
import { HeaderStore } from '@/stores/HeaderStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { pageOf, setPages } from '@/stores/pages';
import { features } from './features';
import { firstFeatures, guestFeatures } from './guestFeatures';
import { openFeatures } from './start/openFeatures';

it('what guests can open stands in a feature that they load', () => {
  const lost = features
    .filter((feature) => !guestFeatures.includes(feature))
    .flatMap(({ rows = [], modals = [] }) => [...rows, ...modals])
    .filter(({ in: tables }) => tables?.includes('guest'));
  expect(lost).toEqual([]);
});

it.each([
  ['/home/full', 'own', 'CLASSIC', true],
  ['/sharings/joined', 'own', 'CLASSIC', false],
  ['/account/trust', 'NewHeader.account.trust', 'CLASSIC', false],
  ['/account/language', 'NewHeader.account.language', 'CLASSIC', false],
  ['/social/incoming', 'NewHeader.social.incoming', 'CLASSIC', true],
  ['/post/12', undefined, 'POST', true],
  ['/post/12/chat/details', undefined, 'CHAT', false],
  ['/post/12/payment', undefined, 'CHECKOUT', true],
  ['/post/12/checkout/safety', undefined, 'CHECKOUT', true],
  ['/post/12/checkout/success', undefined, 'NONE', true],
])('%s is called %s below the header %s, with a shadow: %s', (address, title, header, shadow) => {
  openFeatures();
  HeaderStore.follow(address);
  expect([pageOf(address)?.title, HeaderStore.type, HeaderStore.shadow]).toEqual([title, header, shadow]);
});

it('nobody is led back to where people come in, also before all features are there', () => {
  const entrances = [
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
  const ways = { first: () => setPages(firstFeatures.flatMap(({ rows = [] }) => rows)), all: openFeatures };
  for (const know of Object.values(ways)) {
    know();
    expect([...entrances, ...others].filter(NavigationStore.canSetFrom)).toEqual(others);
  }
});
