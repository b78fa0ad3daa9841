import { BaseStore, createStore } from '@/lib/BaseStore';
import type { SharingService } from '@/services/groups/catalogue';
import { UserStore } from '@/stores/UserStore';
import { ServiceCatalogue } from './ServiceCatalogue';

/** The services that a free promotion covers. */
export const PromotedServices = createStore(
  class PromotedServices extends BaseStore {
    freeMonthsServices!: SharingService[];

    override factory() {
      this.freeMonthsServices = [];
    }

    /** Leaves the services for which the user can have free months. */
    showFreeMonthsServices(): true {
      const tags = Object.values(UserStore.user.f4e?.details?.serviceGroupTag ?? {});
      this.freeMonthsServices = ServiceCatalogue.services.filter(({ tag }) => tags.includes(tag));
      return true;
    }

    showFreeMonthsService(tag: string) {
      this.freeMonthsServices = ServiceCatalogue.services.filter((service) => service.tag === tag);
    }
  },
);
