import { afterEach, expect, it } from 'vitest';
import { ToastStore } from '@/stores/ToastStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { ToastRedirect } from './ToastRedirect';

afterEach(ToastStore.reset);

const limited = 'Error.MustPayout';

it.each([
  ['shows the reason', () => {}, limited],
  [
    'restarts the timer if the reason is already visible',
    () => ToastStore.error(limited, undefined, undefined, ''),
    limited,
  ],
  [
    'keeps a success message that is already visible',
    () => ToastStore.success('VerifyEmail.success'),
    'Success.VerifyEmail.success',
  ],
])('%s', (_what, tell, hint) => {
  tell();
  const { address } = renderInRouter('/home/full', <ToastRedirect message={limited} to="/account/wallet" />);
  expect(address()).toBe('/account/wallet');
  expect([ToastStore.hint, ToastStore.ms]).toEqual([hint, hint === limited ? 10_000 : 5000]);
});
