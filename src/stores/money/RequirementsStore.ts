import { BaseStore, createStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { financialClient, umsClient } from '@/services/clients';
import type { UserInfo } from '@/services/records';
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

    /** Hands in where the user lives. */
    async updateAddress(address: { line1: string; city: string; postalCode: string }) {
      // Not from the session's start: the same data may have been changed on another device.
      const user = await umsClient.get<UserInfo>('getUserInfo');
      if (isError(user)) return user;
      const { name, surname, email, birthday, country } = user;
      const { line1, city, postalCode } = address;
      const person = { name, surname, email, countryResidence: country, birthday };
      const reply = await umsClient.post('updateAccountForStripeUrgency', {
        ...person,
        address: line1,
        city,
        postalCode,
      });
      return isError(reply) ? reply : this.fetchRequirements();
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
