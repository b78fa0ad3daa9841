import { withQuery } from '@/lib/urls';
import { networkClient } from '@/services/clients';
import type { ServicePlan, SharingService } from '@/services/groups/catalogue';
import type { SecretType } from '@/services/groups/Group';
import { lazySettings } from '@/services/lazySettings';
import { remoteSettings } from '@/services/remoteSettings';
import { FeedStore } from '../FeedStore';
import { GroupPart } from './GroupPart';

/** Websites of the services by tag, from the remote settings. */
const homePages = remoteSettings.json<Record<string, string>>(lazySettings, 'SERVICE_PAGES', {});

export class SharedService extends GroupPart {
  plans: ServicePlan[] = [];

  getActivableServicePlans(tag: string, onlyActivable: boolean): Promise<boolean | undefined> {
    const path = withQuery('sharingServices/plans', { tag, onlyActivable });
    return this.trackRequest('plans', networkClient.get<Record<string, ServicePlan>>(path), (plans) => {
      this.plans = Object.values(plans ?? {});
    });
  }

  /** The service's entry in the catalogue, or an empty object. */
  get _service(): Partial<SharingService> {
    return FeedStore.services.find(({ id }) => id === this.group.post.serviceGroupId) ?? {};
  }

  get currentService(): Partial<SharingService> & { secretsAllowed?: SecretType[] } {
    const service = this._service;
    return service.id ? { ...service, secretsAllowed: Object.values(service.secretsAllowed ?? {}) } : {};
  }

  /** Types of credentials that the group can share. */
  get activeVaultletTypes(): SecretType[] {
    return this.currentService.secretsAllowed ?? [];
  }

  get isCustom(): boolean {
    return this._service.tag === 'custom';
  }

  /** Undefined until the catalogue is loaded. */
  get isServiceSubscribable(): boolean | undefined {
    return FeedStore.status.services === 'SUCCESS' ? this._service.subscribable === true : undefined;
  }

  get link(): string {
    return homePages[this.group.post.serviceTag ?? ''] ?? '';
  }
}
