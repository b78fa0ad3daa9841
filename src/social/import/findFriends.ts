import { translate } from '@/i18n/Translate';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { CONTACTS_STEP } from '@/ui/page/welcomeSteps';
import type { ImportProvider, ImportSource } from './ImportProvider';

/** Whether the user is in the onboarding. */
export const isInOnboarding = (): boolean => UserStore.status.user === 'SUCCESS_OB';

/** The page with the list of providers. */
export const providerListPath = (): string => (isInOnboarding() ? CONTACTS_STEP : '/contacts');

export const openProvider = (provider: ImportProvider) =>
  NavigationStore.stack(urlPath`/contacts/${provider}`);

/** Display name of a provider. */
export const labelOf = (provider: ImportSource): string =>
  provider === 'phone_book'
    ? translate('ProviderContacts.contacts')
    : provider.charAt(0).toUpperCase() + provider.slice(1);
