import { expect, it } from 'vitest';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import RefundDetails from './RefundDetails';

it.each([
  ['/post/5/refund', '/post/5'],
  ['/account/wallet/refund', '/account/wallet'],
  ['/refund/details', '/home/full'],
])('whoever loads %s anew goes on at %s', (start, place) => {
  expect(renderInRouter(start, <RefundDetails />).address()).toBe(place);
});
