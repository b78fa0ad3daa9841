import { BaseStore, createStore } from '@/lib/BaseStore';
import { ChatStore } from './ChatStore';

/** Where other features find the chat of the open group. */
export const ChatStoreHolder = createStore(
  class ChatStoreHolder extends BaseStore {
    static override readonly byReference = ['store'];

    readonly store = ChatStore;
    /** The first words of an owner, written before the group exists. */
    message!: string;

    override factory() {
      this.message = '';
    }
  },
);
