import { createElement } from 'react';
import { queuePrompt } from '@/device/promptQueue';
import { GiftIllustration } from '@/icons/GiftIllustration';
import { Money } from '@/lib/Money';
import { PromoTag } from '@/services/groups/PromoToken';
import { ModalStore } from './ModalStore';
import { UserStore } from './UserStore';

/** Shows users invited by a friend the value of their promotion. */
export async function openPromoModal(): Promise<void> {
  await UserStore.getPromoTokenToUse();
  const token = UserStore.user.promoToUse;
  if (token?.promoTag !== PromoTag.VIRAL_LOOP) return;
  queuePrompt('promotion', {
    open: () =>
      ModalStore.setStandard('PromoModal', {
        image: createElement(GiftIllustration),
        inject: { description: [Money.toString(token.amount)] },
      }),
  });
}
