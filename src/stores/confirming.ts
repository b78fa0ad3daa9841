import type { ReactNode } from 'react';
import { ModalStore } from './ModalStore';
import { ToastStore } from './ToastStore';

/**
 * What the button of a confirmation does: makes the change, closes that dialog, and says so. `change` says itself why it
 * failed. Answers whether the user has waited for it.
 */
export const confirming = (change: () => Promise<boolean>, told: ReactNode) => async (): Promise<boolean> => {
  const dialog = ModalStore.opened('dialog');
  if (!(await change())) return dialog.error();
  const isAwaited = dialog.isThere();
  if (dialog.success()) ToastStore.success(told);
  return isAwaited;
};
