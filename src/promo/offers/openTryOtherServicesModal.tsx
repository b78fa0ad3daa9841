import { PostStore } from '@/groups/PostStore';
import { HourglassIcon } from '@/icons/HourglassIcon';
import { expiryTime } from '@/kit/countdown';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { secondGroupPrice } from './secondGroup';
import './openTryOtherServicesModal.css';

const MINUTE = 60_000;

/** Default duration of the offer. */
const DEFAULT_DURATION_MS = 6 * 60 * MINUTE;

/** Rounded down, so that the offer is still valid within the displayed time. */
function timeLeft(end = Date.now() + DEFAULT_DURATION_MS): string {
  const minutes = Math.max(0, Math.floor((end - Date.now()) / MINUTE));
  return minutes < 60 ? `${minutes}\u00a0min` : `${Math.floor(minutes / 60)}\u00a0h`;
}

/** Explains that paying the share unlocks a second group at a reduced price. */
export function openTryOtherServicesModal(): void {
  // Not `secondGroupEnd`, which is about an earlier offer if the user has one.
  const end = expiryTime(UserStore.user.crossSelling?.expirationDate);
  if (end && end <= Date.now()) return;
  const price = secondGroupPrice();
  ModalStore.setStandard('CrossSelling.TryOtherServicesModal', {
    image: <HourglassIcon className="TryOtherServices--picture" />,
    inject: { title: [price], description: [timeLeft(end), price], button: [price] },
    closable: true,
    onPress() {
      ModalStore.idle('standard');
      PostStore.goToPayment();
    },
  });
}
