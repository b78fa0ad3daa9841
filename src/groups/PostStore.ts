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

/** The group whose renewal a promotion pays, and when. */
export interface AutoPromoDetails {
  postId: number | string;
  postTitle?: string;
  renewDay: string;
}

/** Promotions of this kind are over a week before the renewal. */
const LAST_DAYS = 6;

/** A page that opens asks several times; one request serves all. */
const BURST_MS = 500;

/** Which group is open. Each is an object of its own: what still goes on in one that was left goes on there. */
const Opener = createStore(
  class Opener extends BaseStore {
    static override readonly byReference = ['group', 'next'];

    group!: OpenGroup;
    /** Asked for last. Until its record is there, the former group stays. */
    next!: OpenGroup;
    /** Not among the defaults: it belongs to the user, not to a group. */
    autoPromo: AutoPromoDetails | undefined;
    /** Grows whenever somebody looks at the group again. What a screen keeps of it beside the record comes anew with that. */
    looks = 0;

    override factory() {
      this.group = this.make('');
      this.next = this.group;
    }

    /** True when the group is there. Of calls that follow each other only the last one counts. */
    async get(id: GroupId | undefined): Promise<boolean | undefined> {
      const group = this.turnTo(id ?? '');
      const isThere = await this.#showSoon(group);
      return group === this.next ? isThere : undefined;
    }

    /** The same without waiting for further calls: somebody has gone to the group and looks at an empty page. */
    open(id: GroupId): Promise<boolean | undefined> {
      return this.show(this.turnTo(id));
    }

    #showSoon = debounce((group: OpenGroup) => this.show(group), BURST_MS);

    private make(id: GroupId | ''): OpenGroup {
      const group = makeGroup(id, () => {
        // Who has left a group and come back sees another object of it.
        if (group !== this.next) void this.refresh(id);
      });
      return group;
    }

    private turnTo(id: GroupId | ''): OpenGroup {
      const { group, next } = this;
      const known = [next, group].find((one) => String(one.id) === String(id)) ?? UnfinishedGroups.of(id);
      if (next !== known && next !== group) next.cancelRequests();
      this.next = known ?? this.make(id);
      return this.next;
    }

    private async show(group: OpenGroup): Promise<boolean | undefined> {
      const isThere = group === this.next ? await group.load() : undefined;
      if (group !== this.next) return undefined;
      if (isThere) this.hold(group);
      return isThere;
    }

    private hold(group: OpenGroup) {
      this.group = group;
    }

    /** Loads a group anew that has changed, if it is the open one. */
    async refresh(id: GroupId | ''): Promise<void> {
      if (!id || String(id) !== String(this.next.id)) return;
      this.countLook();
      await this.get(id);
    }

    /** Somebody looks at the open group again: others may have changed it. */
    look() {
      if (!this.asked || this.isFresh) return;
      this.countLook();
      void this.show(this.next);
    }

    countLook() {
      this.looks += 1;
    }

    /** Of the group that was asked for last. */
    get asked(): GroupId | '' {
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
      return dayjs(this.autoPromo?.renewDay).diff(dayjs(), 'day', true) <= LAST_DAYS;
    }
  },
);

/** The group that the user has open: screens find all of its matters here. Who waits for an answer holds on to `group`. */
export const PostStore = combineStores(Opener, () => Opener.group);

let stopWatching: (() => void) | undefined;
reaction(
  () => Opener.group,
  (group) => {
    stopWatching?.();
    stopWatching = group.watchPayment();
  },
);

sharedCache.listen({
  drop(path) {
    if (path === groupPath(Opener.asked)) void Opener.refresh(Opener.asked);
  },
});
