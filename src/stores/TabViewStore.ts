import { BaseStore, createStore } from '@/lib/BaseStore';

type TabKey = string | number;

/** Which tab each tabbed page shows, and which tabs have been shown at all. */
export const TabViewStore = createStore(
  class TabViewStore extends BaseStore {
    /** The chosen tab by the route of its page. */
    collector!: Record<string, TabKey>;
    history!: TabKey[];

    override factory() {
      this.collector = {};
      this.history = ['contact', 'trust', 'received', 'pending', 'requests', 'private', 'available'];
    }

    init(target: string, key: TabKey) {
      this.collector[target] = key;
    }

    push(key: TabKey) {
      if (!this.has(key)) this.history.push(key);
    }

    has(key: TabKey): boolean {
      return this.history.includes(key);
    }
  },
);
