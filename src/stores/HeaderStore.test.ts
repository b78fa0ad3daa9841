import { autorun } from 'mobx';
import { expect, it } from 'vitest';
import { HeaderStore } from './HeaderStore';
import { setPageRows } from './pages';

it('stays hidden on routes without a header', () => {
  setPageRows([{ path: '/post/:id/checkout/success', header: 'NONE' }]);
  HeaderStore.reset();
  const visibleStates: boolean[] = [];
  const stop = autorun(() => void visibleStates.push(HeaderStore._visible));
  HeaderStore.show();
  HeaderStore.calculateType('/post/12/checkout/success');
  HeaderStore.show();
  stop();
  expect(visibleStates).toEqual([false, true, false]);
});
