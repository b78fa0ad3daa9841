import { BaseStore, createStore } from '@/lib/BaseStore';
import type { SharingService } from '@/services/groups/catalogue';
import { UserStore } from '@/stores/UserStore';
import { ServiceCatalogue } from './ServiceCatalogue';

export const PromotedServices = createStore(
  class PromotedServices extends BaseStore {
    freeMonthsServices!: SharingService[];

    override factory() {
      this.freeMonthsServices = [];
    }

    /** Selects the services for which the user can get free months. */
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
