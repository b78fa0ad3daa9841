import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { session } from '@/services/session';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import PasswordModal from './PasswordModal';

const sandbox = useSandbox();

it.each([
  ['signs the user out once the mail is sent', 'visitor@mivelo.test', false, false],
  ['keeps the user signed in if the dialog has been closed', 'visitor@mivelo.test', true, true],
  ['keeps users signed in whose address may be mistyped', 'unconfirmed@mivelo.test', false, true],
])('%s', async (_case, email, isClosed, isKept) => {
  await LanguageStore.init('en');
  ToastStore.reset();
  const token = await sandbox.signIn(email);
  await UserStore.getUserInfo();
  render(<PasswordModal />);
  act(() => ModalStore.pending('password'));
  expect(screen.queryAllByText(/also logs you out/)).toHaveLength(
    email === 'unconfirmed@mivelo.test' ? 0 : 1,
  );
  sandbox.fault({ path: '/mv-ums/ums/sendPasswordResetEmail', delay: 50 });
  fireEvent.click(screen.getByRole('button', { name: /email/i }));
  if (isClosed) act(() => ModalStore.idle('password'));
  await waitFor(() => expect(ToastStore).toMatchObject({ hint: 'Success.PasswordModal.update', opacity: 1 }));
  expect(sandbox.outbox()).toHaveLength(1);
  expect(session.token).toBe(isKept ? token : '');
});
