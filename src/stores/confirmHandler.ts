import type { ReactNode } from 'react';
import { ModalStore } from './ModalStore';
import { ToastStore } from './ToastStore';

/**
 * What the button of a confirmation does: makes the change, closes that dialog, and says so. `change` says itself why it
 * failed. A `told` that depends on the new state is a function. Once the dialog is gone, what is said names whom or what it is
 * `about`. Answers whether the user has waited for it.
 */
export const confirmHandler =
  (change: () => Promise<boolean>, told: ReactNode | (() => ReactNode), about = '') =>
  async (): Promise<boolean> => {
    const dialog = ModalStore.opened('dialog');
    ModalStore.holdDialog();
    const isDone = await change();
    const isAwaited = dialog.isOpen();
    if (!isDone) dialog.error();
    else if (dialog.success()) ToastStore.success(typeof told === 'function' ? told() : told);
    else return false;
    if (!isAwaited) ToastStore.setSubject(about);
    return isDone && isAwaited;
  };
