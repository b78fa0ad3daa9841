import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { CreateStore } from '../CreateStore';

/** Asks for the group's first words, the last thing before it is open. */
export function openFirstMessage(): void {
  if (UserStore.canStartServiceFreeMonths)
    void UserStore.trackFreeMonths(undefined, CreateStore.groupTag, { firstMessageShowed: true });
  ModalStore.pending('createInfo');
}
