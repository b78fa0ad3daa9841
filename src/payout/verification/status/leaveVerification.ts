import { RequirementsStore } from '@/stores/money/RequirementsStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { leaveFlow } from '../../leaveFlow';

/** The app goes on for somebody who has nothing to hand in any more. No step back leads to it again. */
export const leaveVerification = () =>
  leaveFlow('/verification', UserStore.isForcedPayout ? '/account/wallet' : '/home/full');

/** Somebody who was kept here until something was handed in is back in the app once that has arrived. */
export async function leaveWhenDone(): Promise<void> {
  const isKept = () => RequirementsStore.shouldAddInfo;
  if (!isKept()) return;
  await RequirementsStore.fetchRequirements();
  // Who has begun with the next thing meanwhile may finish it.
  const isResting = NavigationStore.route === '/verification/details';
  if (isKept() === false && isResting) leaveVerification();
}
