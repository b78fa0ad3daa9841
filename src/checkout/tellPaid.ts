import { PostStore } from '@/groups/PostStore';
import { hasPlace } from '@/kit/page/places';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { address } from '@/lib/address';
import { ModalStore } from '@/stores/ModalStore';

/** What comes after a first payment, one message after the other. They outlive the page that opened them. */
export function tellShareSent(place: 0 | 1 | 2 = 0): void {
  const next = () => {
    if (place < 2) {
      tellShareSent((place + 1) as 1 | 2);
      return;
    }
    ModalStore.success('standard');
    if (hasPlace(address`/post/${PostStore.id}/chat`)) PostStore.goToChat();
  };
  ModalStore.setStandard('QuotaSentModal', {
    title: `title${place}`,
    description: `description${place}`,
    button: place < 2 ? 'button' : 'buttonEnd',
    closable: true,
    onPress: next,
  });
}

export function tellRenewed(): void {
  const { post, adminDetails } = PostStore;
  const admin = fullNameOf({ name: adminDetails.name ?? '', surname: adminDetails.surname ?? '' });
  ModalStore.setStandard('RenewSentModal', { inject: { description: [post.title ?? '', admin] } });
}
