import { withQuery } from '@/lib/address';
import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import type { FeedPost } from '@/services/groups/Group';
import { Pager } from '@/services/Pager';
import { isSearchPathOn } from '../isSearchPathOn';
import { listedGroups, newestGroups, type Posts } from './groupPages';
import { ServiceCatalogue } from './ServiceCatalogue';

type List = 'feed' | 'network' | 'networkFull';

/** The groups that the home shows. */
export const HomeGroups = createStore(
  class HomeGroups extends BaseStore {
    /** Groups of the user's contacts. */
    feed!: Pager<FeedPost>;
    /** Groups of everybody, and behind them those that are complete. */
    network!: Pager<FeedPost>;
    networkFull!: Pager<FeedPost>;
    isNetworkFull!: boolean;
    banner!: { referral: boolean };

    /** The services that each list was asked for. */
    #tags: Partial<Record<List, string[]>> = {};

    override factory() {
      this.feed = createInstance(Pager<FeedPost>, () => this.getPosts('feed'));
      this.network = createInstance(Pager<FeedPost>, () => this.getPosts('network'));
      this.networkFull = createInstance(Pager<FeedPost>, () => this.getFullPosts());
      this.isNetworkFull = false;
      this.banner = { referral: true };
    }

    async getPosts(list: 'feed' | 'network'): Promise<Posts> {
      const page = this[list].current;
      if (!isSearchPathOn()) return listedGroups(withQuery(list, { page }));
      return newestGroups(
        page,
        this.tagsFor(list),
        list === 'network' ? { onEnd: this.goOnWithFullPosts } : {},
      );
    }

    private goOnWithFullPosts(isOver: boolean) {
      if (isOver && this.networkFull.isIdle) void this.networkFull.getFirstPage();
      this.isNetworkFull = isOver;
    }

    getFullPosts(): Promise<Posts> {
      return newestGroups(this.networkFull.current, this.tagsFor('networkFull'), { onlyCompleted: true });
    }

    /** The home doesn't wait for the services. What the first page was asked with holds for the list: its pages have to fit. */
    private tagsFor(list: List): string[] {
      if (this[list].current === 0) this.#tags[list] = ServiceCatalogue.services.map(({ tag }) => tag);
      return this.#tags[list] ?? [];
    }
  },
);
