import { withQuery } from '@/lib/address';
import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import type { SharingService } from '@/services/groups/catalogue';
import type { FeedPost } from '@/services/groups/Group';
import { wasGroupHidden } from '@/services/groups/isGroupHidden';
import { Pager } from '@/services/Pager';
import { isSearchPathOn } from '../isSearchPathOn';
import { listedGroups, newestGroups, type Posts } from './groupPages';
import { ServiceCatalogue } from './ServiceCatalogue';

/** The groups of one service. */
export const ServiceGroups = createStore(
  class ServiceGroups extends BaseStore {
    serviceTag!: string;
    /** The plan that the groups are narrowed to; 0 stands for all. */
    servicePlan!: number | '';
    service!: Pager<FeedPost>;
    /** Those that are complete, behind the others. */
    serviceFull!: Pager<FeedPost>;
    isServiceFull!: boolean;
    /** How many groups at the top of the list still have a free slot. */
    pageZeroSize: number | undefined;

    override factory() {
      this.serviceTag = '';
      this.servicePlan = '';
      this.pageZeroSize = undefined;
      this.startLists();
    }

    private startLists() {
      this.service = createInstance(Pager<FeedPost>, () => this.getServicePosts(this.wantedPlans));
      this.startFullList();
    }

    private startFullList() {
      this.serviceFull = createInstance(Pager<FeedPost>, () => this.getFullServicePosts());
      this.isServiceFull = false;
    }

    /** Another service: nothing of the former one stays. */
    openService(tag: string) {
      if (tag === this.serviceTag) return;
      this.serviceTag = tag;
      this.servicePlan = '';
      ServiceCatalogue.set('plans', []);
      this.startLists();
    }

    /** Shows the groups of another service or plan, from the first page on. */
    resetService() {
      this.startFullList();
      this.pageZeroSize = undefined;
      return this.service.getFirstPage();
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
      const posts = await (isSearchPathOn()
        ? newestGroups(page, [this.planTag], { onEnd: this.goOnWithFullGroups })
        : listedGroups(path));
      if (isError(posts)) return posts;
      if (page === 0) this.countOpen(posts);
      return posts.filter(({ details }) => !wasGroupHidden(details.id));
    }

    private countOpen(posts: FeedPost[]) {
      this.pageZeroSize = posts.filter(({ details }) => details.freeSlots !== 0).length;
    }

    private goOnWithFullGroups(isOver: boolean) {
      if (isOver && this.serviceFull.isIdle) void this.serviceFull.getFirstPage();
      this.isServiceFull = isOver;
    }

    getFullServicePosts(): Promise<Posts> {
      return newestGroups(this.serviceFull.current, [this.planTag], { onlyCompleted: true });
    }

    /** The chosen plan, or all. */
    private get wantedPlans(): number[] {
      const ids = ServiceCatalogue.plans.map(({ id }) => id);
      return ids.filter((id) => !this.servicePlan || id === this.servicePlan);
    }

    /** The search knows the plans of a service by tags of their own. */
    private get planTag(): string {
      return ServiceCatalogue.plans.find(({ id }) => id === this.servicePlan)?.tag ?? this.serviceTag;
    }

    get currentService(): Partial<SharingService> {
      return ServiceCatalogue.serviceByTag(this.serviceTag);
    }
  },
);
