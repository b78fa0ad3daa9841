import { isRouteOpen } from '@/kit/page/openRoutes';
import { NavigationStore } from '@/stores/NavigationStore';
import { CONTACTS_STEP, LAST_STEP } from '@/ui/page/welcomeSteps';

export const goToContacts = () =>
  NavigationStore.stack(isRouteOpen(CONTACTS_STEP) ? CONTACTS_STEP : LAST_STEP);
