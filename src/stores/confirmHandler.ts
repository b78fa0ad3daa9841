import type { ReactNode } from 'react';
import { ModalStore } from './ModalStore';
import { ToastStore } from './ToastStore';

/**
 * Returns the press handler of a confirmation: runs `change`, closes the dialog and shows a success message.
 * `change` shows its own error messages. Pass the message as a function if it depends on the result. If the
 * user has closed the dialog meanwhile, the message names its subject `subject`.
 *
 * The handler resolves to true if the change succeeded and the dialog was still open.
 */
export const confirmHandler =
  (change: () => Promise<boolean>, message: ReactNode | (() => ReactNode), subject = '') =>
  async (): Promise<boolean> => {
    const dialog = ModalStore.opened('dialog');
    ModalStore.freezeDialog();
    const isDone = await change();
    const isStillOpen = dialog.isOpen();
    if (!isDone) dialog.error();
    else if (dialog.success()) ToastStore.success(typeof message === 'function' ? message() : message);
    else return false;
    if (!isStillOpen) ToastStore.setSubject(subject);
    return isDone && isStillOpen;
  };
