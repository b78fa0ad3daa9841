import { PostStore } from '@/groups/PostStore';
import { hasPlace } from '@/kit/page/places';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { address } from '@/lib/address';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';

/** Whoever waits for a payment may open another one meanwhile. */
type PaidGroup = typeof PostStore.group;

/** What comes after a first payment, one message after the other. They outlive the page that opened them. */
export function tellShareSent(group: PaidGroup, place: 0 | 1 | 2 = 0): void {
  const next = () => {
    if (place < 2) {
      tellShareSent(group, (place + 1) as 1 | 2);
      return;
    }
    ModalStore.success('standard');
    const chat = address`/post/${group.id}/chat`;
    if (!hasPlace(chat)) return;
    if (PostStore.id === group.id) PostStore.goToChat();
    else NavigationStore.stack(chat);
  };
  ModalStore.setStandard('QuotaSentModal', {
    title: `title${place}`,
    description: `description${place}`,
    button: place < 2 ? 'button' : 'buttonEnd',
    closable: true,
    onPress: next,
  });
}

export function tellRenewed({ post, adminDetails }: PaidGroup): void {
  const { name = '', surname = '' } = adminDetails;
  ModalStore.setStandard('RenewSentModal', {
    inject: { description: [post.title ?? '', fullNameOf({ name, surname })] },
  });
}
