import { withQuery } from '@/lib/address';
import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { Pager } from '@/services/Pager';
import { type ActivatedUser, readFriends } from '@/services/referral';

const SIZE = 10;

/** Friends who have signed up with the user's referral code. */
export const InvitedFriends = createStore(
  class InvitedFriends extends BaseStore {
    all!: Pager<ActivatedUser>;
    found!: Pager<ActivatedUser>;
    query!: string;

    override factory() {
      const pager = (path: string, pagerOf: () => Pager<ActivatedUser>) =>
        createInstance(Pager<ActivatedUser>, async () => {
          const { current: page } = pagerOf();
          const q = this.query || undefined;
          const reply = await retentionClient.get<ActivatedUser[] | null>(
            withQuery(path, { q, page, size: SIZE }),
          );
          return isError(reply) ? reply : readFriends(reply);
        });
      this.query = '';
      this.all = pager('/referral_promo/activatedUsers', () => this.all);
      this.found = pager('/referral_promo/searchInActivatedUsers', () => this.found);
    }

    search(query: string) {
      if (query === this.query) return;
      this.query = query;
      if (query) void this.found.getFirstPage();
    }

    get shown(): Pager<ActivatedUser> {
      return this.query ? this.found : this.all;
    }
  },
);
