import type { ComponentType, ReactNode } from 'react';
import { BaseStore, createStore } from '@/lib/BaseStore';

interface SnackbarAction {
  label: ReactNode;
  icon?: ReactNode;
  onClick: () => unknown;
}

export interface SnackbarProps {
  message?: ReactNode;
  title?: ReactNode;
  onClick?: () => unknown;
  variant?: 'info' | 'warning' | 'error' | 'success' | 'default';
  /** Overrides the colour of the variant. */
  color?: string;
  icon?: ComponentType | 'info' | 'warning' | 'error' | 'success' | 'logo' | 'bell' | 'settings';
  actions?: readonly SnackbarAction[];
}

/**
 * The app's snackbar, which announces events such as a new request. A new message replaces the previous one.
 */
export const SnackbarStore = createStore(
  class SnackbarStore extends BaseStore {
    static override readonly byReference = ['snackbar'];

    snackbar!: SnackbarProps;
    isOpen!: boolean;
    /** Increases with each message, so that showing the same one again restarts its timer. */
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
