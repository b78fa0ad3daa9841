import { afterEach, expect, it } from 'vitest';
import { ToastStore } from '@/stores/ToastStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { ToastRedirect } from './ToastRedirect';

afterEach(ToastStore.reset);

const limited = 'Error.MustPayout';

it.each([
  ['says why, where nothing else is said', () => {}, limited],
  ['says it anew to who asks again', () => ToastStore.error(limited, undefined, undefined, ''), limited],
  [
    'leaves a success standing that has just been told',
    () => ToastStore.success('VerifyEmail.success'),
    'Success.VerifyEmail.success',
  ],
])('%s', (_what, tell, hint) => {
  tell();
  const { address } = renderInRouter('/home/full', <ToastRedirect message={limited} to="/account/wallet" />);
  expect(address()).toBe('/account/wallet');
  expect([ToastStore.hint, ToastStore.ms]).toEqual([hint, hint === limited ? 10_000 : 5000]);
});
