import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { CreateStore } from '../CreateStore';

export function openFirstMessage(): void {
  if (UserStore.canStartServiceFreeMonths)
    void UserStore.trackFreeMonths(undefined, CreateStore.groupTag, { firstMessageShowed: true });
  ModalStore.pending('createInfo');
}
