import { BaseStore, createStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { financialClient, umsClient } from '@/services/clients';
import { remoteSettings } from '@/services/remoteSettings';
import { RemoteConfiguration } from '../user/RemoteConfiguration';
import { UserRecord } from '../user/UserRecord';

/** User data that the payment provider still requires. */
export const RequirementsStore = createStore(
  class RequirementsStore extends BaseStore {
    /** Names of the missing data; null until loaded. */
    requirements!: string[] | null;

    override factory() {
      this.requirements = null;
    }

    fetchRequirements(): Promise<boolean | undefined> {
      const request = financialClient.get<string[] | Record<string, string> | null>('requirements');
      return this.trackRequest('requirements', request, (requirements) => {
        this.requirements = Object.values(requirements ?? {});
      });
    }

    /** Offered to features: submits the user's address. */
    async updateAddress({ line1, city, postalCode }: Record<'line1' | 'city' | 'postalCode', string>) {
      const { name, surname, email, birthday, country } = UserRecord.user;
      const person = { name, surname, email, countryResidence: country, birthday };
      const address = { address: line1, city, postalCode };
      const response = await umsClient.post('updateAccountForStripeUrgency', { ...person, ...address });
      return isError(response) ? response : this.fetchRequirements();
    }

    /** Names of the data that the operator requires before users can continue. */
    get urgentFields(): string[] | undefined {
      const { configurations } = RemoteConfiguration;
      return remoteSettings.json(configurations, 'frontEnd.verification.urgency.required.fields', []);
    }

    /** Whether the user has to submit data before continuing; undefined until loaded. */
    get shouldAddInfo(): boolean | undefined {
      const { requirements, urgentFields } = this;
      if (urgentFields?.length === 0) return false;
      return requirements && urgentFields
        ? requirements.some((name) => urgentFields.includes(name))
        : undefined;
    }
  },
);
