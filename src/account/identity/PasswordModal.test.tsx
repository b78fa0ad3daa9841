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
  ['signs the user out once the mail is sent', false],
  ['keeps the user signed in if the dialog has been closed', true],
])('%s', async (_case, isClosed) => {
  await LanguageStore.init('en');
  ToastStore.reset();
  const token = await sandbox.signIn('visitor@mivelo.test');
  await UserStore.getUserInfo();
  render(<PasswordModal />);
  act(() => ModalStore.pending('password'));
  sandbox.fault({ path: '/mv-ums/ums/sendPasswordResetEmail', delay: 50 });
  fireEvent.click(screen.getByRole('button', { name: /email/i }));
  if (isClosed) act(() => ModalStore.idle('password'));
  await waitFor(() => expect(ToastStore).toMatchObject({ hint: 'Success.PasswordModal.update', opacity: 1 }));
  expect(sandbox.outbox()).toHaveLength(1);
  expect(session.token).toBe(isClosed ? token : '');
});
