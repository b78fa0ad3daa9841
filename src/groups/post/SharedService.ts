import { withQuery } from '@/lib/address';
import { networkClient } from '@/services/clients';
import type { ServicePlan, SharingService } from '@/services/groups/catalogue';
import type { SecretType } from '@/services/groups/Group';
import { lazySettings } from '@/services/lazySettings';
import { remoteSettings } from '@/services/remoteSettings';
import { FeedStore } from '../FeedStore';
import { GroupPart } from './GroupPart';

/** The services' own pages, as the operator has set them. */
const homePages = remoteSettings.json<Record<string, string>>(lazySettings, 'SERVICE_PAGES', {});

/** The service that the open group shares, and the plans that it may have. */
export class SharedService extends GroupPart {
  plans: ServicePlan[] = [];

  getActivableServicePlans(tag: string, onlyActivable: boolean): Promise<boolean | undefined> {
    const path = withQuery('sharingServices/plans', { tag, onlyActivable });
    return this.trackRequest('plans', networkClient.get<Record<string, ServicePlan>>(path), (plans) => {
      this.plans = Object.values(plans ?? {});
    });
  }

  /** The group's service in the catalogue, or an empty record. */
  get _service(): Partial<SharingService> {
    return FeedStore.services.find(({ id }) => id === this.group.post.serviceGroupId) ?? {};
  }

  get currentService(): Partial<SharingService> & { secretsAllowed?: SecretType[] } {
    const service = this._service;
    return service.id ? { ...service, secretsAllowed: Object.values(service.secretsAllowed ?? {}) } : {};
  }

  /** Kinds of log-in data that the group may share. */
  get activeVaultletTypes(): SecretType[] {
    return this.currentService.secretsAllowed ?? [];
  }

  get isCustom(): boolean {
    return this._service.tag === 'custom';
  }

  /** Undefined while the catalogue isn't there. */
  get isServiceSubscribable(): boolean | undefined {
    return FeedStore.status.services === 'SUCCESS' ? this._service.subscribable === true : undefined;
  }

  /** Where the service itself is at home. */
  get link(): string {
    return homePages[this.group.post.serviceTag ?? ''] ?? '';
  }
}
