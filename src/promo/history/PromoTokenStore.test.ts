import { expect, it } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PromoTokenStore } from './PromoTokenStore';

const sandbox = useSandbox();
const DAY = 24 * 60 * 60 * 1000;

const lastQuery = () => sandbox.requests('/mv-retention/retention/getUserPromos').at(-1)?.query ?? {};

it('requests the history with the selected filters, including the last day', async () => {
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

it('distinguishes a failed request from an empty history', async () => {
  await sandbox.signIn('promotions@mivelo.test');
  PromoTokenStore.reset();
  sandbox.fault({ path: '/mv-retention/retention/getUserPromos', status: 500 });
  await PromoTokenStore.tokens.getFirstPage();
  expect(PromoTokenStore.tokens.isError).toBe(true);
  await PromoTokenStore.tokens.getFirstPage();
  expect(PromoTokenStore.tokens.length).toBe(2);
});
