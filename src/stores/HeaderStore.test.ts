import { autorun } from 'mobx';
import { expect, it } from 'vitest';
import { HeaderStore } from './HeaderStore';
import { setPageRows } from './pages';

it('is out of view where a route has no header, however often it is shown', () => {
  setPageRows([{ path: '/post/:id/checkout/success', header: 'NONE' }]);
  HeaderStore.reset();
  const seen: boolean[] = [];
  const stop = autorun(() => void seen.push(HeaderStore._visible));
  HeaderStore.show();
  HeaderStore.calculateType('/post/12/checkout/success');
  HeaderStore.show();
  stop();
  expect(seen).toEqual([false, true, false]);
});
