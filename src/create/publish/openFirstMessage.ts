import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { CreateStore } from '../CreateStore';

/** Opens the last dialog before the group is created. */
export function openFirstMessage(): void {
  if (UserStore.canStartServiceFreeMonths)
    void UserStore.trackFreeMonths(undefined, CreateStore.groupTag, { firstMessageShowed: true });
  ModalStore.pending('createInfo');
}
