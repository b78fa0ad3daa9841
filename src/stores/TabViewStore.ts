import { BaseStore, createStore } from '@/lib/BaseStore';

type TabKey = string | number;

/**
 * Offered to features: the selected tab of each tabbed page, and the tabs opened so far after the first
 * seven.
 */
export const TabViewStore = createStore(
  class TabViewStore extends BaseStore {
    /** Selected tab by route. */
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
