import { BaseStore, createStore } from '@/lib/BaseStore';
import type { SharingService } from '@/services/groups/catalogue';
import { UserStore } from '@/stores/UserStore';
import { ServiceCatalogue } from './ServiceCatalogue';

/** The services that a free promotion covers. */
export const PromotedServices = createStore(
  class PromotedServices extends BaseStore {
    f4eServices!: SharingService[];

    override factory() {
      this.f4eServices = [];
    }

    /** Leaves the services that the user's free-forever promotion covers. */
    servicesF4E(): true {
      const tags = Object.values(UserStore.user.f4e?.details?.serviceGroupTag ?? {});
      this.f4eServices = ServiceCatalogue.services.filter(({ tag }) => tags.includes(tag));
      return true;
    }

    getAvailableF4UServices(tag: string) {
      this.f4eServices = ServiceCatalogue.services.filter((service) => service.tag === tag);
    }
  },
);
