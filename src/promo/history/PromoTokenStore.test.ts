import { expect, it } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PromoTokenStore } from './PromoTokenStore';

const sandbox = useSandbox();
const DAY = 24 * 60 * 60 * 1000;

const lastQuery = () => sandbox.requests('/mv-retention/retention/getUserPromos').at(-1)?.query ?? {};

it('asks for what the filters say, the last day included', async () => {
  await sandbox.signIn('promotions@mivelo.test');
  PromoTokenStore.reset();
  const { tokens } = PromoTokenStore;
  await tokens.getFirstPage();
  expect(Object.keys(lastQuery())).toEqual(['fromDate', 'toDate', 'status', 'page', 'direction', 'props']);
  expect(tokens.data.map(({ status }) => status)).toEqual(['pending', 'pending']);

  const day = new Date(2026, 5, 1);
  PromoTokenStore.set('params.toDate', day);
  PromoTokenStore.set('params.promoTag', 'free_4_ever');
  PromoTokenStore.startWithOpen();
  await tokens.getNextPage();
  expect(lastQuery()).toMatchObject({ promoTag: 'free_4_ever', status: 'PROGRESS' });
  expect(Number(lastQuery().toDate)).toBe(day.valueOf() + DAY);

  PromoTokenStore.showStatus('all');
  await tokens.getNextPage();
  expect(lastQuery()).not.toHaveProperty('status');
});

it('tells a refused request from an empty history', async () => {
  await sandbox.signIn('promotions@mivelo.test');
  PromoTokenStore.reset();
  sandbox.fault({ path: '/mv-retention/retention/getUserPromos', status: 500 });
  await PromoTokenStore.tokens.getFirstPage();
  expect(PromoTokenStore.tokens.isError).toBe(true);
  await PromoTokenStore.tokens.getFirstPage();
  expect(PromoTokenStore.tokens.length).toBe(2);
});

it('knows whether there ever was one, whatever the list is narrowed to', async () => {
  PromoTokenStore.reset();
  PromoTokenStore.set('params.toDate', new Date(2001, 0, 1));
  await sandbox.signIn('promotions@mivelo.test');
  expect(await PromoTokenStore.hasNone()).toBe(false);
  sandbox.fault({ path: '/mv-retention/retention/getUserPromos', status: 500 });
  expect(await PromoTokenStore.hasNone()).toBeUndefined();
  await sandbox.signIn('visitor@mivelo.test');
  expect(await PromoTokenStore.hasNone()).toBe(true);
});
