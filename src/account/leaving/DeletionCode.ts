import { BaseStore, createStore } from '@/lib/BaseStore';

/** Keeps the entered code while the dialog is closed. */
export const DeletionCode = createStore(
  class DeletionCode extends BaseStore {
    code!: string;

    override factory() {
      this.code = '';
    }
  },
);
