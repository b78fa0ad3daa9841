import { PostStore } from '@/groups/PostStore';
import { hasPlace } from '@/kit/page/places';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { address } from '@/lib/address';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { tellInSteps } from '@/stores/tellInSteps';

/** Whoever waits for a payment may open another one meanwhile. */
type PaidGroup = typeof PostStore.group;

/** What comes after a first payment, one message after the other. */
export const tellShareSent = (group: PaidGroup): void =>
  tellInSteps('QuotaSentModal', {
    onEnd() {
      const chat = address`/post/${group.id}/chat`;
      if (!hasPlace(chat)) return;
      if (PostStore.id === group.id) PostStore.goToChat();
      else NavigationStore.stack(chat);
    },
  });

export function tellRenewed({ post, adminDetails }: PaidGroup): void {
  const { name = '', surname = '' } = adminDetails;
  ModalStore.setStandard('RenewSentModal', {
    inject: { description: [post.title ?? '', fullNameOf({ name, surname })] },
  });
}
