import { hasPlace } from '@/kit/page/places';
import { NavigationStore } from '@/stores/NavigationStore';
import { CONTACTS_STEP, LAST_STEP } from '@/ui/page/welcomeSteps';

export const goToContacts = () => NavigationStore.stack(hasPlace(CONTACTS_STEP) ? CONTACTS_STEP : LAST_STEP);
