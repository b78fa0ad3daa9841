import { BaseStore, createStore } from '@/lib/BaseStore';

/** The loader that covers the screen while something runs that must not be disturbed. */
export const LoaderStore = createStore(
  class LoaderStore extends BaseStore {
    visible!: boolean;
    /** A text key, or a finished text. */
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
