import { BaseStore, createStore } from '@/lib/BaseStore';

/** Full-screen loader that blocks the app during a critical operation. */
export const LoaderStore = createStore(
  class LoaderStore extends BaseStore {
    visible!: boolean;
    /** Text key or plain text. */
    text!: string;

    override factory() {
      this.visible = false;
      this.text = '';
    }

    show(text: string) {
      this.visible = true;
      this.text = text;
    }

    hide() {
      this.visible = false;
    }
  },
);
