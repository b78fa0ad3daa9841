import dayjs from 'dayjs';
import { reaction } from 'mobx';
import { BaseStore, createStore, type LoadStatus } from '@/lib/BaseStore';
import { combineStores } from '@/lib/combineStores';
import { debounce } from '@/lib/debounce';
import { groupPath } from '@/services/groups/groupLists';
import { sharedCache } from '@/services/sharedCache';
import type { GroupId } from './post/fetchGroup';
import { makeGroup, type OpenGroup } from './post/OpenGroup';
import { UnfinishedGroups } from './post/UnfinishedGroups';

/** Group whose renewal is paid by a promotion, with the date of that renewal. */
export interface AutoPromoDetails {
  postId: number | string;
  postTitle?: string;
  renewDay: string;
}

/** The promotion expires this many days before the renewal. */
const PROMO_EXPIRY_DAYS = 6;

/**
 * Several changes and push messages can reload the group at once; the debounce combines them into one
 * request.
 */
const BURST_MS = 500;

/**
 * Selects the open group. Each group has its own instance, so that late responses for the previous group
 * don't affect the new one.
 */
const GroupSelection = createStore(
  class GroupSelection extends BaseStore {
    static override readonly byReference = ['group', 'next'];

    group!: OpenGroup;
    /** The last requested group. Replaces `group` once it has loaded. */
    next!: OpenGroup;
    /** The user's group whose renewal is paid by a promotion. It may be another one than the open group. */
    autoPromo: AutoPromoDetails | undefined;
    /**
     * Incremented when the group's data may be outdated, e.g. when the user returns to it. Screens then
     * reload what isn't part of the group record.
     */
    visits = 0;

    override factory() {
      this.group = this.make('');
      this.next = this.group;
    }

    /**
     * Loads a group, debounced. Resolves to true on success, and to undefined if another group was requested
     * meanwhile.
     */
    async get(id: GroupId | undefined): Promise<boolean | undefined> {
      const group = this.select(id ?? '');
      const isLoaded = await this.#showDebounced(group);
      return group === this.next ? isLoaded : undefined;
    }

    /** Loads a group without the debounce, for pages that are still empty. */
    open(id: GroupId): Promise<boolean | undefined> {
      return this.show(this.select(id));
    }

    #showDebounced = debounce((group: OpenGroup) => this.show(group), BURST_MS);

    private make(id: GroupId | ''): OpenGroup {
      const group = makeGroup(id, () => {
        // If another instance of the same group is open, reload that one, too.
        if (group !== this.next) void this.refresh(id);
      });
      return group;
    }

    private select(id: GroupId | ''): OpenGroup {
      const { group, next } = this;
      const cached = [next, group].find((one) => String(one.id) === String(id)) ?? UnfinishedGroups.of(id);
      if (next !== cached && next !== group) next.cancelRequests();
      this.next = cached ?? this.make(id);
      return this.next;
    }

    private async show(group: OpenGroup): Promise<boolean | undefined> {
      const isLoaded = group === this.next ? await group.load() : undefined;
      if (group !== this.next) return undefined;
      if (isLoaded) this.setGroup(group);
      return isLoaded;
    }

    private setGroup(group: OpenGroup) {
      this.group = group;
    }

    async refresh(id: GroupId | ''): Promise<void> {
      if (!id || String(id) !== String(this.next.id)) return;
      this.countVisit();
      await this.get(id);
    }

    /** Reloads the group when the user returns to it, unless it was loaded a moment ago. */
    refreshOnReturn() {
      if (!this.requestedId || this.isFresh) return;
      this.countVisit();
      void this.show(this.next);
    }

    countVisit() {
      this.visits += 1;
    }

    get requestedId(): GroupId | '' {
      return this.next.id;
    }
    get status(): LoadStatus {
      return this.next.status;
    }
    get failure(): Error | undefined {
      return this.next.failure;
    }
    get isFresh(): boolean {
      return this.next.isFresh;
    }

    get isAutoPromo(): boolean {
      return this.autoPromo !== undefined && String(this.autoPromo.postId) === String(this.group.id);
    }
    get isAutoPromoExpired(): boolean {
      return dayjs(this.autoPromo?.renewDay).diff(dayjs(), 'day', true) <= PROMO_EXPIRY_DAYS;
    }
  },
);

/**
 * The open group, with all of its data and actions. Code that awaits a response should keep a reference to
 * `group`, as the user may open another one meanwhile.
 */
export const PostStore = combineStores(GroupSelection, () => GroupSelection.group);

let stopWatching: (() => void) | undefined;
reaction(
  () => GroupSelection.group,
  (group) => {
    stopWatching?.();
    stopWatching = group.watchPayment();
  },
);

sharedCache.listen({
  drop(path) {
    if (path === groupPath(GroupSelection.requestedId))
      void GroupSelection.refresh(GroupSelection.requestedId);
  },
});
