import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { withQuery } from '@/lib/urls';
import { isError } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { Pager } from '@/services/Pager';
import { type ActivatedUser, readFriends } from '@/services/referral';

const PAGE_SIZE = 10;

/** Friends who have signed up with the user's referral code. */
export const InvitedFriends = createStore(
  class InvitedFriends extends BaseStore {
    all!: Pager<ActivatedUser>;
    found!: Pager<ActivatedUser>;
    query!: string;

    override factory() {
      const createPager = (path: string, pagerOf: () => Pager<ActivatedUser>) =>
        createInstance(Pager<ActivatedUser>, async () => {
          const { current: page } = pagerOf();
          const q = this.query || undefined;
          const response = await retentionClient.get<ActivatedUser[] | null>(
            withQuery(path, { q, page, size: PAGE_SIZE }),
          );
          return isError(response) ? response : readFriends(response);
        });
      this.query = '';
      this.all = createPager('/referral_promo/activatedUsers', () => this.all);
      this.found = createPager('/referral_promo/searchInActivatedUsers', () => this.found);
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
