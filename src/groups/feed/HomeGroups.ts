import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { withQuery } from '@/lib/urls';
import { withTimeout } from '@/lib/withTimeout';
import type { FeedPost } from '@/services/groups/Group';
import { Pager } from '@/services/Pager';
import { isSearchPathOn } from '../isSearchPathOn';
import { fetchGroupList, fetchNewestGroups, type PostsResponse } from './fetchGroups';
import { ServiceCatalogue } from './ServiceCatalogue';

const allTags = () => ServiceCatalogue.services.map(({ tag }) => tag);

export const HomeGroups = createStore(
  class HomeGroups extends BaseStore {
    /** Groups of the contacts' tab. With the search service, the same as `network`. */
    feed!: Pager<FeedPost>;
    /** Groups of all users. `networkFull` lists those without free slots, after the others. */
    network!: Pager<FeedPost>;
    networkFull!: Pager<FeedPost>;
    isNetworkFull!: boolean;
    banner!: { referral: boolean };

    override factory() {
      this.feed = createInstance(Pager<FeedPost>, () => this.getPosts('feed'));
      this.network = createInstance(Pager<FeedPost>, () => this.getPosts('network'));
      this.networkFull = createInstance(Pager<FeedPost>, () => this.getFullPosts());
      this.isNetworkFull = false;
      this.banner = { referral: true };
    }

    async getPosts(list: 'feed' | 'network'): Promise<PostsResponse> {
      const page = this[list].current;
      if (!isSearchPathOn()) return fetchGroupList(withQuery(list, { page }));
      // The search service needs the service tags: without them its results are arbitrary.
      await withTimeout(ServiceCatalogue.loadServices());
      return fetchNewestGroups(
        page,
        allTags(),
        list === 'network' ? { onEnd: this.continueWithFullPosts } : {},
      );
    }

    private continueWithFullPosts(isLastPage: boolean) {
      if (isLastPage && this.networkFull.isIdle) void this.networkFull.getFirstPage();
      this.isNetworkFull = isLastPage;
    }

    getFullPosts(): Promise<PostsResponse> {
      return fetchNewestGroups(this.networkFull.current, allTags(), { onlyCompleted: true });
    }
  },
);
