import { BaseStore, createStore } from '@/lib/BaseStore';
import { withQuery } from '@/lib/urls';
import { networkClient, v1Client } from '@/services/clients';
import {
  readPlans,
  readServices,
  type ServiceCategory,
  type ServicePlan,
  type SharingService,
} from '@/services/groups/catalogue';
import { UserStore } from '@/stores/UserStore';
import { sortByPopularity } from '../serviceOrder';

/** Services that can be shared, their categories, and the plans of the last requested service. */
export const ServiceCatalogue = createStore(
  class ServiceCatalogue extends BaseStore {
    services!: SharingService[];
    plans!: ServicePlan[];
    categories!: ServiceCategory[];
    /** Offered to features: the selected monthly plan. */
    monthlyPlan: ServicePlan | undefined;
    status!: { services: 'PENDING' | 'SUCCESS' | 'ERROR' };
    #loading: Promise<boolean | undefined> | undefined;

    override factory() {
      this.#loading = undefined;
      this.services = [];
      this.plans = [];
      this.categories = [];
      this.monthlyPlan = undefined;
      this.status = { services: 'PENDING' };
    }

    getAvailableServices(): Promise<boolean | undefined> {
      const request = networkClient.get<Record<string, SharingService>>('sharingServices/groups');
      return this.trackRequest('status.services', request, (services) => this.saveService(services));
    }

    /** Loads the services once. Concurrent callers share the request. */
    async loadServices(): Promise<boolean | undefined> {
      if (this.status.services === 'SUCCESS') return true;
      this.#loading ??= this.getAvailableServices().finally(() => {
        this.#loading = undefined;
      });
      return this.#loading;
    }

    saveService(services: Record<string, SharingService> | SharingService[]) {
      this.services = readServices(services);
      this.status.services = 'SUCCESS';
    }

    /** Toggles whether the user is interested in a service. */
    toggleService(tag: string) {
      const service = this.services.find((one) => one.tag === tag);
      if (service) service.save = !service.save;
    }

    clearSavedServices() {
      for (const service of this.services) service.save = false;
    }

    get savedServices(): number[] {
      return this.services.filter(({ save }) => save).map(({ id }) => id);
    }

    /**
     * Loads the plans of a service. Clears those of another service immediately, so that they aren't used
     * meanwhile.
     */
    getActivableServicePlans(tag: string, onlyActivable: boolean): Promise<boolean | undefined> {
      if (this.plans.some((plan) => plan.tag !== tag)) this.plans = [];
      const request = networkClient.get<Record<string, ServicePlan>>(
        withQuery('sharingServices/plans', { tag, onlyActivable }),
      );
      return this.trackRequest('plans', request, (plans) => {
        this.plans = readPlans(plans);
      });
    }

    /** Offered to features. */
    getCategories(): Promise<boolean | undefined> {
      const request = v1Client.get<{ data?: Record<string, ServiceCategory> }>('sharing_posts/categories');
      return this.trackRequest('categories', request, ({ data }) => {
        const allCategory = { category: 'all', description: 'Shows all posts', id: 0 };
        this.categories = [allCategory, ...Object.values(data ?? {})];
      });
    }

    /** Offered to features: resets the selected plan. */
    clear() {
      this.monthlyPlan = undefined;
    }

    serviceByTag(tag: string): Partial<SharingService> {
      return this.services.find((service) => service.tag === tag) ?? {};
    }

    get _servicesForNetwork(): SharingService[] {
      return sortByPopularity(this.services, UserStore.user.country).map(withTranslatedName);
    }

    /** Offered to features. */
    get customIndex(): number {
      return this.services.findIndex(({ tag }) => tag === 'custom');
    }
  },
);

/** The custom service has a translated name. */
const withTranslatedName = (service: SharingService) =>
  service.tag === 'custom' ? { ...service, name: 'Services.custom' } : service;
