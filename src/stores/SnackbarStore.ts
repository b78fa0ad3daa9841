import type { ComponentType, ReactNode } from 'react';
import { BaseStore, createStore } from '@/lib/BaseStore';

interface SnackbarAction {
  label: ReactNode;
  icon?: ReactNode;
  onClick: () => unknown;
}

export interface SnackbarProps {
  message?: ReactNode;
  /** One line above the message. */
  title?: ReactNode;
  /** Makes the message a button. */
  onClick?: () => unknown;
  variant?: 'info' | 'warning' | 'error' | 'success' | 'default';
  /** Counts for more than the colour of the variant. */
  color?: string;
  icon?: ComponentType | 'info' | 'warning' | 'error' | 'success' | 'logo' | 'bell' | 'settings';
  actions?: readonly SnackbarAction[];
}

/** The app's snackbar, which tells of what happened meanwhile, such as a request. A new one replaces the one before. */
export const SnackbarStore = createStore(
  class SnackbarStore extends BaseStore {
    static override readonly byReference = ['snackbar'];

    snackbar!: SnackbarProps;
    isOpen!: boolean;
    /** Rises with each snackbar, so that the same one shown twice has its full time again. */
    count = 0;

    override factory() {
      this.snackbar = {};
      this.isOpen = false;
    }

    setSnackbar(snackbar: SnackbarProps) {
      this.snackbar = snackbar;
      this.isOpen = true;
      this.count += 1;
    }

    closeSnackbar() {
      this.isOpen = false;
    }
  },
);
