import { withQuery } from '@/lib/address';
import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { type ErrorValue, isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import type { FeedPost } from '@/services/groups/Group';
import { wasGroupHidden } from '@/services/groups/isGroupHidden';
import { readPosts } from '@/services/groups/readPosts';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { toFeedPosts } from '@/services/groups/toFeedPosts';
import { Pager } from '@/services/Pager';
import { AdBannerStore } from '@/stores/AdBannerStore';
import { newestGroups } from './feed/groupPages';
import { isSearchPathOn } from './isSearchPathOn';

/** Debounce of the search field. */
const PAUSE_MS = 500;

let pause: ReturnType<typeof setTimeout> | undefined;
/** Runs instead of the search here when the debounce ends (see `handOver`). */
let successor: (() => void) | undefined;

function endPause() {
  clearTimeout(pause);
  pause = undefined;
}

async function searchPage(q: string, page: number): Promise<FeedPost[] | ErrorValue> {
  const path = withQuery('carousel/search', { direction: 'desc', props: 'admin.trust', q, page });
  const hits = await networkClient.get<SharingPostHit[]>(path);
  return isError(hits) ? hits : toFeedPosts(hits);
}

async function titlePage(title: string, page: number): Promise<FeedPost[] | ErrorValue> {
  const posts = await networkClient.get<FeedPost[]>(withQuery('search/byTitle', { title, page }));
  return isError(posts) ? posts : readPosts(posts);
}

/** Search for groups by text or by services. */
export const SearchStore = createStore(
  class SearchStore extends BaseStore {
    query!: string;
    /** Service tags from a link; they replace the text query. */
    services!: string[];
    posts!: Pager<FeedPost>;
    /** Query of the displayed results. `query` may have changed since. */
    asked!: string;

    override factory() {
      this.query = '';
      this.asked = '';
      this.services = [];
      this.posts = createInstance(Pager<FeedPost>, () => this.getPosts());
    }

    override reset() {
      endPause();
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
      endPause();
      if (!text.trim()) this.reset();
      this.query = text;
      pause = setTimeout(this.start, PAUSE_MS);
    }

    /**
     * Passes the search to another page: calls `goOn` at once, or after the pause if the user is still
     * typing. Returns a function that cancels this.
     */
    handOver(goOn: () => void): () => void {
      if (pause === undefined) goOn();
      else successor = goOn;
      return () => {
        successor = undefined;
      };
    }

    /** Searches immediately, unless the query is empty. */
    start() {
      endPause();
      const text = this.query.trim();
      if (successor) successor();
      else if (text) {
        this.services = [];
        void this.posts.getFirstPage();
        void AdBannerStore.showFor('search_bar', text.split(' '));
      }
    }

    async getPosts(): Promise<FeedPost[] | ErrorValue> {
      const page = this.posts.current;
      if (page === 0) this.asked = this.query;
      const text = this.asked;
      const search = isSearchPathOn() ? searchPage : titlePage;
      const posts = await (this.services.length ? newestGroups(page, this.services) : search(text, page));
      return isError(posts) ? posts : posts.filter(({ details }) => !wasGroupHidden(details.id));
    }
  },
);
