import { BaseStore, createStore } from '@/lib/BaseStore';
import { financialClient } from '@/services/clients';
import { remoteSettings } from '@/services/remoteSettings';
import { RemoteConfiguration } from '../user/RemoteConfiguration';

/** What the payment provider still has to know about the user. */
export const RequirementsStore = createStore(
  class RequirementsStore extends BaseStore {
    /** The names of the missing data; null until the service has answered. */
    requirements!: string[] | null;

    override factory() {
      this.requirements = null;
    }

    fetchRequirements(): Promise<boolean | undefined> {
      const answer = financialClient.get<string[] | Record<string, string> | null>('requirements');
      return this.ask('requirements', answer, (requirements) => {
        this.requirements = Object.values(requirements ?? {});
      });
    }

    /** The data without which the operator lets nobody go on. */
    get urgentFields(): string[] | undefined {
      const { configurations } = RemoteConfiguration;
      return remoteSettings.json(configurations, 'frontEnd.verification.urgency.required.fields', []);
    }

    /** Whether the user has to hand something in before anything else; undefined while nobody knows. */
    get shouldAddInfo(): boolean | undefined {
      const { requirements, urgentFields } = this;
      if (urgentFields?.length === 0) return false;
      return requirements && urgentFields
        ? requirements.some((name) => urgentFields.includes(name))
        : undefined;
    }
  },
);
