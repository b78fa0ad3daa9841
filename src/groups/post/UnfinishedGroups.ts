import { createStore, SimpleStore } from '@/lib/BaseStore';
import type { GroupId } from './fetchGroup';
import type { OpenGroup } from './OpenGroup';

/**
 * Groups with credentials that are being saved or couldn't be saved. When the user opens such a group again,
 * the input is still there.
 */
export const UnfinishedGroups = createStore(
  class UnfinishedGroups extends SimpleStore {
    #groups = new Map<string, OpenGroup>();

    override factory() {
      this.#groups.clear();
    }

    keep(group: OpenGroup) {
      this.#groups.set(String(group.id), group);
    }

    release({ id }: OpenGroup) {
      this.#groups.delete(String(id));
    }

    of(id: GroupId | ''): OpenGroup | undefined {
      return this.#groups.get(String(id));
    }
  },
);
