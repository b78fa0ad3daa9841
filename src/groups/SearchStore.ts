import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { withQuery } from '@/lib/urls';
import { type ErrorValue, isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import type { FeedPost } from '@/services/groups/Group';
import { wasGroupHidden } from '@/services/groups/isGroupHidden';
import { readPosts } from '@/services/groups/readPosts';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { toFeedPosts } from '@/services/groups/toFeedPosts';
import { Pager } from '@/services/Pager';
import { AdBannerStore } from '@/stores/AdBannerStore';
import { fetchNewestGroups } from './feed/fetchGroups';
import { isSearchPathOn } from './isSearchPathOn';

const DEBOUNCE_MS = 500;

let debounceTimer: ReturnType<typeof setTimeout> | undefined;
/** Search of another page, which replaces the store's own search (see `delegateSearch`). */
let delegatedSearch: (() => void) | undefined;

function clearDebounce() {
  clearTimeout(debounceTimer);
  debounceTimer = undefined;
}

async function fetchSearchResults(q: string, page: number): Promise<FeedPost[] | ErrorValue> {
  const path = withQuery('carousel/search', { direction: 'desc', props: 'admin.trust', q, page });
  const hits = await networkClient.get<SharingPostHit[]>(path);
  return isError(hits) ? hits : toFeedPosts(hits);
}

async function fetchTitleResults(title: string, page: number): Promise<FeedPost[] | ErrorValue> {
  const posts = await networkClient.get<FeedPost[]>(withQuery('search/byTitle', { title, page }));
  return isError(posts) ? posts : readPosts(posts);
}

export const SearchStore = createStore(
  class SearchStore extends BaseStore {
    query!: string;
    /** Service tags from a link; they replace the text query. */
    services!: string[];
    posts!: Pager<FeedPost>;
    /** Query of the displayed results. `query` may have changed since. */
    searchedText!: string;

    override factory() {
      this.query = '';
      this.searchedText = '';
      this.services = [];
      this.posts = createInstance(Pager<FeedPost>, () => this.getPosts());
    }

    override reset() {
      clearDebounce();
      super.reset();
    }

    /** Sets the query without searching; call `posts.getFirstPage` for that. */
    search(text: string) {
      this.query = text;
    }

    searchServices(tags: string[]) {
      this.reset();
      this.services = tags;
      void this.posts.getFirstPage();
    }

    /** Updates the query and searches after a pause in typing. An empty query clears the results. */
    type(text: string) {
      clearDebounce();
      if (!text.trim()) this.reset();
      this.query = text;
      debounceTimer = setTimeout(this.start, DEBOUNCE_MS);
    }

    /**
     * Lets another page search instead of this store. Calls `search` immediately or, while the user is
     * typing, after the pause. Returns a function to cancel the call.
     */
    delegateSearch(search: () => void): () => void {
      if (debounceTimer === undefined) search();
      else delegatedSearch = search;
      return () => {
        delegatedSearch = undefined;
      };
    }

    /** Searches immediately, unless the query is empty. */
    start() {
      clearDebounce();
      const text = this.query.trim();
      if (delegatedSearch) delegatedSearch();
      else if (text) {
        this.services = [];
        void this.posts.getFirstPage();
        void AdBannerStore.showFor('search_bar', text.split(' '));
      }
    }

    async getPosts(): Promise<FeedPost[] | ErrorValue> {
      const page = this.posts.current;
      if (page === 0) this.searchedText = this.query;
      const text = this.searchedText;
      const search = isSearchPathOn() ? fetchSearchResults : fetchTitleResults;
      const posts = await (this.services.length
        ? fetchNewestGroups(page, this.services)
        : search(text, page));
      return isError(posts) ? posts : posts.filter(({ details }) => !wasGroupHidden(details.id));
    }
  },
);
