import { afterEach, expect, it } from 'vitest';
import { ToastStore } from '@/stores/ToastStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { ToastRedirect } from './ToastRedirect';

afterEach(ToastStore.reset);

const reason = 'Error.MustPayout';

it.each([
  ['shows the reason', () => {}, reason],
  [
    'restarts the timer if the reason is already visible',
    () => ToastStore.error(reason, undefined, undefined, ''),
    reason,
  ],
  [
    'keeps a success message that is already visible',
    () => ToastStore.success('VerifyEmail.success'),
    'Success.VerifyEmail.success',
  ],
])('%s', (_case, showMessage, hint) => {
  showMessage();
  const { currentUrl } = renderInRouter(
    '/home/full',
    <ToastRedirect message={reason} to="/account/wallet" />,
  );
  expect(currentUrl()).toBe('/account/wallet');
  expect([ToastStore.hint, ToastStore.ms]).toEqual([hint, hint === reason ? 10_000 : 5000]);
});
