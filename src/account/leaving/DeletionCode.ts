import { BaseStore, createStore } from '@/lib/BaseStore';

/** What was typed of the code is still there when its modal opens again. */
export const DeletionCode = createStore(
  class DeletionCode extends BaseStore {
    code!: string;

    override factory() {
      this.code = '';
    }
  },
);
