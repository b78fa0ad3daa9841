import { withQuery } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { networkClient, v1Client } from '@/services/clients';
import {
  readPlans,
  readServices,
  type ServiceCategory,
  type ServicePlan,
  type SharingService,
} from '@/services/groups/catalogue';
import { UserStore } from '@/stores/UserStore';
import { inOrderOfCountry } from '../serviceOrder';

/** What can be shared: the services, their categories, and the plans of the one that was last asked for. */
export const ServiceCatalogue = createStore(
  class ServiceCatalogue extends BaseStore {
    services!: SharingService[];
    plans!: ServicePlan[];
    categories!: ServiceCategory[];
    /** Offered to features: the monthly plan that somebody has chosen. */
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
      const answer = networkClient.get<Record<string, SharingService>>('sharingServices/groups');
      return this.trackRequest('status.services', answer, (services) => this.saveService(services));
    }

    /** For who needs them, but not whether they have changed. Whoever comes meanwhile waits for the same answer. */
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
      return this.trackRequest('plans', answer, (plans) => {
        this.plans = readPlans(plans);
      });
    }

    /** Offered to features. */
    getCategories(): Promise<boolean | undefined> {
      const answer = v1Client.get<{ data?: Record<string, ServiceCategory> }>('sharing_posts/categories');
      return this.trackRequest('categories', answer, ({ data }) => {
        const all = { category: 'all', description: 'Shows all posts', id: 0 };
        this.categories = [all, ...Object.values(data ?? {})];
      });
    }

    /** Offered to features: forgets the chosen plan. */
    clear() {
      this.monthlyPlan = undefined;
    }

    serviceByTag(tag: string): Partial<SharingService> {
      return this.services.find((service) => service.tag === tag) ?? {};
    }

    get _servicesForNetwork(): SharingService[] {
      return inOrderOfCountry(this.services, UserStore.user.country).map(named);
    }

    /** Offered to features. */
    get customIndex(): number {
      return this.services.findIndex(({ tag }) => tag === 'custom');
    }
  },
);

/** Whatever else people share goes by a name of the app's own. */
const named = (service: SharingService) =>
  service.tag === 'custom' ? { ...service, name: 'Services.custom' } : service;
