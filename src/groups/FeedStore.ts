import { withQuery } from '@/lib/address';
import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { type ErrorValue, isError } from '@/services/AppError';
import { networkClient, v1Client } from '@/services/clients';
import { addSecretStatus } from '@/services/groups/addSecretStatus';
import type { ServiceCategory, ServicePlan, SharingService } from '@/services/groups/catalogue';
import type { FeedPost } from '@/services/groups/Group';
import { isGroupHidden } from '@/services/groups/isGroupHidden';
import { type SharingPostHit, toFeedPosts } from '@/services/groups/SharingPostHit';
import { Pager } from '@/services/Pager';
import { sharedData } from '@/services/sharedData';
import { isStillHere } from '@/stores/isStillHere';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { isSearchPathOn } from './isSearchPathOn';
import { SearchStore } from './SearchStore';
import { inOrderOfCountry } from './serviceOrder';

type Posts = FeedPost[] | ErrorValue;
type PostPager = Pager<FeedPost>;

/** What the search service sends at once; a shorter page is the last one. */
const PAGE_SIZE = 24;

const newestFirst = (page: number, tags: string[], onlyCompleted?: true) =>
  withQuery('carousel/search', {
    direction: 'desc',
    props: 'createdAt',
    page,
    tags,
    size: PAGE_SIZE,
    onlyCompleted,
  });

async function searchPage(path: string): Promise<Posts> {
  const hits = await networkClient.get<SharingPostHit[]>(path);
  return isError(hits) ? hits : toFeedPosts(hits ?? []);
}

async function listPage(path: string): Promise<Posts> {
  const posts = await networkClient.get<FeedPost[]>(path);
  return isError(posts) ? posts : addSecretStatus(Object.values(posts ?? {}));
}

/** The groups that people can discover, and the catalogue of what can be shared. */
export const FeedStore = createStore(
  class FeedStore extends BaseStore {
    /** Groups of the user's contacts. */
    feed!: PostPager;
    /** Groups of everybody, and behind them those that are complete. */
    network!: PostPager;
    networkFull!: PostPager;
    isNetworkFull!: boolean;
    /** Groups of the service `serviceTag`, and behind them those that are complete. */
    service!: PostPager;
    serviceFull!: PostPager;
    isServiceFull!: boolean;
    /** Groups of the person whose profile is open. */
    userPosts!: PostPager;
    userPostsOwner!: number | null;
    /** Groups that an invitation leads into, by id, as far as the user has opened them. */
    invitedTo!: Partial<Record<string, boolean>>;

    services!: SharingService[];
    plans!: ServicePlan[];
    categories!: ServiceCategory[];
    /** What a free promotion covers. */
    f4eServices!: SharingService[];

    serviceTag!: string;
    /** The plan that the service's groups are narrowed to; 0 stands for all. */
    servicePlan!: number | '';
    /** How many groups at the top of the service's list still have a free slot. */
    pageZeroSize: number | undefined;
    banner!: { referral: boolean };
    filter!: string;
    monthlyPlan!: ServicePlan | undefined;
    status!: { services: 'PENDING' | 'SUCCESS' | 'ERROR' };

    /** The services that each list was asked for. */
    #tags: Partial<Record<string, string[]>> = {};

    override factory() {
      const pager = (fetcher: () => Promise<Posts>) => createInstance(Pager<FeedPost>, fetcher);
      this.feed = pager(() => this.getPosts('feed'));
      this.network = pager(() => this.getPosts('network'));
      this.networkFull = pager(() => this.getFullPosts());
      this.isNetworkFull = false;
      this.service = pager(() => this.getServicePosts(this.plans.map(({ id }) => id)));
      this.serviceFull = pager(() => this.getFullServicePosts());
      this.isServiceFull = false;
      this.userPosts = pager(() => this.getUserPosts(this.userPostsOwner));
      this.userPostsOwner = null;
      this.invitedTo = {};
      this.services = [];
      this.plans = [];
      this.categories = [];
      this.f4eServices = [];
      this.serviceTag = '';
      this.servicePlan = '';
      this.pageZeroSize = undefined;
      this.banner = { referral: true };
      this.filter = 'all';
      this.monthlyPlan = undefined;
      this.status = { services: 'PENDING' };
    }

    /** After a change to any group. */
    makeListsOld() {
      const { feed, network, networkFull, service, serviceFull, userPosts } = this;
      for (const list of [feed, network, networkFull, service, serviceFull, userPosts]) list.makeOld();
    }

    async getPosts(list: 'feed' | 'network'): Promise<Posts> {
      const page = this[list].current;
      if (!isSearchPathOn()) return listPage(withQuery(list, { page }));
      const posts = await searchPage(newestFirst(page, this.tagsFor(list)));
      if (list === 'network' && !isError(posts)) this.goOnWithFullPosts(posts.length < PAGE_SIZE);
      return posts;
    }

    private goOnWithFullPosts(isOver: boolean) {
      if (isOver && this.networkFull.isIdle) void this.networkFull.getFirstPage();
      this.isNetworkFull = isOver;
    }

    getFullPosts(): Promise<Posts> {
      return searchPage(newestFirst(this.networkFull.current, this.tagsFor('networkFull'), true));
    }

    /** A service without plans has no groups. */
    async getServicePosts(planIds: readonly number[] | null | undefined): Promise<Posts> {
      if (!planIds?.length) return [];
      const page = this.service.current;
      const path = withQuery('sharingServices/posts', {
        page,
        tag: this.serviceTag,
        servicesIds: [...planIds],
      });
      const posts = await (isSearchPathOn() ? searchPage(newestFirst(page, [this.planTag])) : listPage(path));
      if (!isError(posts)) this.takeServicePage(page, posts);
      return posts;
    }

    private takeServicePage(page: number, posts: FeedPost[]) {
      if (page === 0) this.pageZeroSize = posts.filter(({ details }) => details.freeSlots > 0).length;
      if (!isSearchPathOn()) return;
      this.isServiceFull = posts.length < PAGE_SIZE;
      if (this.isServiceFull && this.serviceFull.isIdle) void this.serviceFull.getFirstPage();
    }

    getFullServicePosts(): Promise<Posts> {
      return searchPage(newestFirst(this.serviceFull.current, [this.planTag], true));
    }

    async getUserPosts(userId: number | null): Promise<Posts> {
      return userId
        ? listPage(withQuery('/getUserActivePosts', { userId, page: this.userPosts.current }))
        : [];
    }

    /** Another person: nothing of the former one stays. */
    openUser(userId: number) {
      if (userId === this.userPostsOwner) return;
      this.userPostsOwner = userId;
      this.userPosts = createInstance(Pager<FeedPost>, () => this.getUserPosts(userId));
    }

    /** Another service: nothing of the former one stays. */
    openService(tag: string) {
      if (tag === this.serviceTag) return;
      this.serviceTag = tag;
      this.servicePlan = '';
      this.plans = [];
      this.service = createInstance(Pager<FeedPost>, () =>
        this.getServicePosts(this.plans.map(({ id }) => id)),
      );
      this.serviceFull = createInstance(Pager<FeedPost>, () => this.getFullServicePosts());
      this.isServiceFull = false;
    }

    /** Shows the groups of another service or plan, from the first page on. */
    resetService() {
      this.serviceFull = createInstance(Pager<FeedPost>, () => this.getFullServicePosts());
      this.isServiceFull = false;
      this.pageZeroSize = undefined;
      return this.service.getFirstPage();
    }

    getAvailableServices(): Promise<boolean | undefined> {
      const answer = networkClient.get<Record<string, SharingService>>('sharingServices/groups');
      return this.ask('status.services', answer, (services) => this.saveService(services));
    }

    saveService(services: Record<string, SharingService> | SharingService[]) {
      this.services = Object.values(services ?? {});
      this.status.services = 'SUCCESS';
    }

    /** Marks a service as one that the user would like to share, or no longer. */
    toggleService(tag: string) {
      const service = this.services.find((one) => one.tag === tag);
      if (service) service.save = !service.save;
    }

    clearSavedServices() {
      for (const service of this.services) service.save = false;
    }

    /** The ids of the marked services. */
    get savedServices(): number[] {
      return this.services.filter(({ save }) => save).map(({ id }) => id);
    }

    /** Plans of another service are gone at once, so that nothing is asked or shown with them. */
    getActivableServicePlans(tag: string, onlyActivable: boolean): Promise<boolean | undefined> {
      if (this.plans.some((plan) => plan.tag !== tag)) this.plans = [];
      const answer = networkClient.get<Record<string, ServicePlan>>(
        withQuery('sharingServices/plans', { tag, onlyActivable }),
      );
      return this.ask('plans', answer, (plans) => {
        this.plans = Object.values(plans ?? {});
      });
    }

    getCategories(): Promise<boolean | undefined> {
      const answer = v1Client.get<{ data?: Record<string, ServiceCategory> }>('sharing_posts/categories');
      return this.ask('categories', answer, ({ data }) => {
        const all = { category: 'all', description: 'Shows all posts', id: 0 };
        this.categories = [all, ...Object.values(data ?? {})];
      });
    }

    /** Leaves the services that the user's free-forever promotion covers. */
    servicesF4E(): true {
      const tags = Object.values(UserStore.user.f4e?.details?.serviceGroupTag ?? {});
      this.f4eServices = this.services.filter(({ tag }) => tags.includes(tag));
      return true;
    }

    getAvailableF4UServices(tag: string) {
      this.f4eServices = this.services.filter((service) => service.tag === tag);
    }

    serviceByTag(tag: string): Partial<SharingService> {
      return this.services.find((service) => service.tag === tag) ?? {};
    }

    /**
     * The gate before a request to join. Where a group takes none, it says so and looks for others like it; without an
     * answer the service itself will decide. Whoever wants something else meanwhile is led nowhere.
     */
    async checkIfUserShouldJoinGroup(
      postId: number,
      route: string,
      title: string,
      isWanted = isStillHere(),
    ): Promise<boolean> {
      if (this.invitedTo[postId] || !(await isGroupHidden(postId))) return true;
      if (!isWanted()) return false;
      ToastStore.error('Post.CantReceiveRequests');
      // The list that offered it is out of date.
      if (!this.network.isIdle) void this.network.refresh();
      SearchStore.search(title);
      NavigationStore.stack(route);
      await SearchStore.posts.getFirstPage();
      return false;
    }

    /** Where somebody who follows a group's link came from. */
    async setTrackUserLoop(tracking: object): Promise<unknown> {
      const reply = await networkClient.post('userTracker/trackLoop', tracking);
      return isError(reply) ? false : reply;
    }

    clear() {
      this.monthlyPlan = undefined;
    }

    /** The home doesn't wait for the services. What the first page was asked with holds for the list: its pages have to fit. */
    private tagsFor(list: 'feed' | 'network' | 'networkFull'): string[] {
      if (this[list].current === 0) this.#tags[list] = this.services.map(({ tag }) => tag);
      return this.#tags[list] ?? [];
    }

    /** The search knows the plans of a service by tags of their own. */
    private get planTag(): string {
      return this.plans.find(({ id }) => id === this.servicePlan)?.tag ?? this.serviceTag;
    }

    get _servicesForNetwork(): SharingService[] {
      return inOrderOfCountry(this.services, UserStore.user.country).map(named);
    }

    get currentService(): Partial<SharingService> {
      return this.serviceByTag(this.serviceTag);
    }

    get customIndex(): number {
      return this.services.findIndex(({ tag }) => tag === 'custom');
    }

    get _plans(): ServicePlan[] {
      return this.plans;
    }

    get _monthlyPlan(): ServicePlan | undefined {
      return this.monthlyPlan;
    }
  },
);

sharedData.listen({
  drop(path) {
    // Among the lists of groups that a change has made old.
    if (path === '/carousel/search') FeedStore.makeListsOld();
    // The groups of contacts change with the contacts.
    if (path === '/feed') FeedStore.feed.renew();
  },
});

/** Whatever else people share goes by a name of the app's own. */
const named = (service: SharingService) =>
  service.tag === 'custom' ? { ...service, name: 'Services.custom' } : service;
