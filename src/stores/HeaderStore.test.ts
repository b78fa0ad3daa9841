import { autorun } from 'mobx';
import { expect, it } from 'vitest';
import { HeaderStore } from './HeaderStore';

it.each([
  ['/post/12', 'POST', true],
  ['/post/12/chat/details', 'CHAT', false],
  ['/post/12/payment', 'CHECKOUT', true],
  ['/post/12/checkout/safety', 'CHECKOUT', true],
  ['/post/12/checkout/success', 'NONE', true],
  ['/post/abc', 'CLASSIC', true],
  ['/welcome/share', 'NONE', true],
  ['/withdraw/latam', 'CLASSIC', true],
  ['/withdraw/document/type', 'WITHDRAW', true],
  ['/home/full', 'CLASSIC', false],
])('%s has the header %s, with a shadow: %s', (route, type, shadow) => {
  HeaderStore.calculateType(route);
  HeaderStore.calculateShadow(route);
  expect([HeaderStore.type, HeaderStore.shadow]).toEqual([type, shadow]);
});

it('is out of view where a route has no header, however often it is shown', () => {
  HeaderStore.reset();
  const seen: boolean[] = [];
  const stop = autorun(() => void seen.push(HeaderStore._visible));
  HeaderStore.show();
  HeaderStore.calculateType('/welcome/share');
  HeaderStore.show();
  stop();
  expect(seen).toEqual([false, true, false]);
});
