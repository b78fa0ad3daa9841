import { combineStores } from '@/lib/combineStores';
import { sharedCache } from '@/services/sharedCache';
import { FollowedLinks } from './feed/FollowedLinks';
import { HomeGroups } from './feed/HomeGroups';
import { JoinGate } from './feed/JoinGate';
import { ProfileGroups } from './feed/ProfileGroups';
import { PromotedServices } from './feed/PromotedServices';
import { ServiceCatalogue } from './feed/ServiceCatalogue';
import { ServiceGroups } from './feed/ServiceGroups';

/**
 * The groups that people can discover, and the catalogue of what can be shared. Each matter is a store of its own in
 * `feed/`; screens find them all here.
 */
export const FeedStore = combineStores(
  ServiceCatalogue,
  HomeGroups,
  ServiceGroups,
  ProfileGroups,
  JoinGate,
  PromotedServices,
  FollowedLinks,
);

sharedCache.listen({
  drop(path) {
    const { feed, network, networkFull, service, serviceFull, userPosts } = FeedStore;
    // Among the lists of groups that a change has made old.
    if (path === '/carousel/search')
      for (const list of [feed, network, networkFull, service, serviceFull, userPosts]) list.markStale();
    // The groups of contacts change with the contacts.
    if (path === '/feed') feed.renew();
  },
});
