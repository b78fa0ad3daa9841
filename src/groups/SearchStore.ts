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

/** Who pauses that long has typed what they look for. */
const PAUSE_MS = 500;

let pause: ReturnType<typeof setTimeout> | undefined;
/** What takes the text over in place of the search here. */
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

/** The search for groups by text, or of several services. */
export const SearchStore = createStore(
  class SearchStore extends BaseStore {
    /** As the user typed it. */
    query!: string;
    /** The tags that a link is after in place of a text. */
    services!: string[];
    posts!: Pager<FeedPost>;
    /** What the results on screen were asked with; the user may have typed on meanwhile. */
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

    /** Takes the text over. `posts.getFirstPage` then searches. */
    search(text: string) {
      this.query = text;
    }

    /** Looks for the groups of these services. */
    searchServices(tags: string[]) {
      this.reset();
      this.services = tags;
      void this.posts.getFirstPage();
    }

    /** Takes over what somebody types, and searches once they pause. Without a word nothing is found. */
    type(text: string) {
      endPause();
      if (!text.trim()) this.reset();
      this.query = text;
      pause = setTimeout(this.start, PAUSE_MS);
    }

    /** Another search goes on with the text: now, or once who is typing it pauses. Gives the way to call that off. */
    handOver(goOn: () => void): () => void {
      if (pause === undefined) goOn();
      else successor = goOn;
      return () => {
        successor = undefined;
      };
    }

    /** Searches at once, unless there is nothing to search for. */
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
