import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { withQuery } from '@/lib/urls';
import type { FeedPost } from '@/services/groups/Group';
import { Pager } from '@/services/Pager';
import { fetchGroupList, type PostsResponse } from './fetchGroups';

/** Groups of the user whose profile is open. */
export const ProfileGroups = createStore(
  class ProfileGroups extends BaseStore {
    userPosts!: Pager<FeedPost>;
    userPostsOwner!: number | null;

    override factory() {
      this.startWith(null);
    }

    /** Starts an empty list if the profile is of another user. */
    openUser(userId: number) {
      if (userId !== this.userPostsOwner) this.startWith(userId);
    }

    private startWith(userId: number | null) {
      this.userPostsOwner = userId;
      this.userPosts = createInstance(Pager<FeedPost>, () => this.getUserPosts(userId));
    }

    async getUserPosts(userId: number | null): Promise<PostsResponse> {
      return userId
        ? fetchGroupList(withQuery('/getUserActivePosts', { userId, page: this.userPosts.current }))
        : [];
    }
  },
);
