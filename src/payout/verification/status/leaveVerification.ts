import { RequirementsStore } from '@/stores/money/RequirementsStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { leaveFlow } from '../../leaveFlow';

/** Leaves the verification. Back navigation doesn't reopen it. */
export const leaveVerification = () =>
  leaveFlow('/verification', UserStore.isForcedPayout ? '/account/wallet' : '/home/full');

/** Leaves the verification if the app required it and nothing is missing any more. */
export async function leaveWhenDone(): Promise<void> {
  const isRequired = () => RequirementsStore.shouldAddInfo;
  if (!isRequired()) return;
  await RequirementsStore.fetchRequirements();
  // If the user has already opened the next form, it stays open.
  const isOnDetails = NavigationStore.route === '/verification/details';
  if (isRequired() === false && isOnDetails) leaveVerification();
}
