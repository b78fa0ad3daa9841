import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { withQuery } from '@/lib/urls';
import { type ErrorValue, isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import { addSecretStatus } from '@/services/groups/addSecretStatus';
import type { OwnPost } from '@/services/groups/Group';
import { readOwnPosts } from '@/services/groups/readPosts';
import { isPaying, userGroupStatus } from '@/services/groups/userGroupStatus';
import { Pager } from '@/services/Pager';
import { sharedCache } from '@/services/sharedCache';
import { OwnerStars } from './OwnerStars';
import { nameOfGroup } from './post/nameOfGroup';

export interface SharingPost extends OwnPost {
  /** Status of the user's request. Accepted requests await payment. */
  userStatus?: 'pending' | 'accepted';
  sharingPost?: { adminId: number };
}

export const SharingsStore = createStore(
  class SharingsStore extends BaseStore {
    created!: Pager<SharingPost>;
    joined!: Pager<SharingPost>;
    pending!: Pager<SharingPost>;

    override factory() {
      this.created = createInstance(Pager<SharingPost>, () => this.getOwned());
      this.joined = createInstance(Pager<SharingPost>, () => this.getJoined());
      this.pending = createInstance(Pager<SharingPost>, () => this.getPending());
    }

    getOwned() {
      return this.getPage('mines', this.created.current);
    }

    getJoined() {
      return this.getPage('joined', this.joined.current);
    }

    getPending() {
      return this.getPage('pending', this.pending.current);
    }

    private async getPage(path: string, page: number): Promise<SharingPost[] | ErrorValue> {
      const response = await networkClient.get<Record<string, SharingPost>>(withQuery(path, { page }));
      if (isError(response)) return response;
      const posts = readOwnPosts<SharingPost>(response);
      for (const { details } of posts) details.title = nameOfGroup(details);
      OwnerStars.getRatingStarsDebounced(posts.map(({ admin }) => admin.id));
      return addSecretStatus(posts);
    }

    /** Requests that the owner has accepted and the user has to pay. */
    get accepted(): SharingPost[] {
      return this.pending.data.filter(({ userStatus }) => userStatus === 'accepted');
    }

    /** Groups that the user has asked to join and that still have free slots for friends. */
    get withFreeSlots(): SharingPost[] {
      return this.pending.data.filter((post) => {
        // The last free slot is for the user, unless their payment already occupies one.
        const ownSlots = isPaying(post) ? 0 : 1;
        const { freeSlots = Number.POSITIVE_INFINITY } = post.details;
        return freeSlots > ownSlots && ['accepted', 'asked'].includes(userGroupStatus(post));
      });
    }

    /** Offered to features: pending groups, accepted requests first. */
    get _pending(): SharingPost[] {
      return [...this.accepted, ...this.pending.data.filter((post) => !this.accepted.includes(post))];
    }

    /** Returns the user's pending request to join a group of this owner. */
    hasPendingRelation(adminId: number | string): SharingPost | undefined {
      return this.pending.data.find(
        ({ sharingPost }) => sharingPost?.adminId === Number.parseInt(String(adminId), 10),
      );
    }
  },
);

sharedCache.listen({
  drop(path) {
    if (path === '/mines') SharingsStore.created.markStale();
    if (path === '/joined') SharingsStore.joined.markStale();
    if (path === '/pending') SharingsStore.pending.markStale();
  },
});
