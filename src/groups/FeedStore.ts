import { combineStores } from '@/lib/combineStores';
import { sharedCache } from '@/services/sharedCache';
import { FollowedLinks } from './feed/FollowedLinks';
import { HomeGroups } from './feed/HomeGroups';
import { JoinGate } from './feed/JoinGate';
import { ProfileGroups } from './feed/ProfileGroups';
import { ServiceCatalogue } from './feed/ServiceCatalogue';
import { ServiceGroups } from './feed/ServiceGroups';

/** Groups that the user can discover, and the catalogue of services. Combines the stores in `feed/`. */
export const FeedStore = combineStores(
  ServiceCatalogue,
  HomeGroups,
  ServiceGroups,
  ProfileGroups,
  JoinGate,
  FollowedLinks,
);

sharedCache.listen({
  drop(path) {
    const { feed, network, networkFull, service, serviceFull, userPosts } = FeedStore;
    // The path `/carousel/search` marks all group lists as outdated.
    if (path === '/carousel/search')
      for (const list of [feed, network, networkFull, service, serviceFull, userPosts]) list.markStale();
    if (path === '/feed') feed.renew();
  },
});
