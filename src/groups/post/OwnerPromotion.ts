import { address, withQuery } from '@/lib/address';
import type { MoneyLike } from '@/lib/Money';
import { isError } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { PromoTag } from '@/services/groups/PromoToken';
import { whenAnswered } from '@/services/whenAnswered';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { GroupPart } from './GroupPart';

/** How far an owner has come with the free months of a group. */
interface GroupFreeMonths {
  amount?: MoneyLike | null;
  bannerStatus?: string | null;
  status?: string | null;
  promoTag?: string | null;
  /** Left while the group is full, reached while it isn't. */
  days?: number | null;
  /** For so many months. */
  redeemCounter?: number | null;
  userPromotionId?: number;
  termsLink?: string | null;
}

/** What the open group earns its owner. */
export class OwnerPromotion extends GroupPart {
  promo: { freeMonths?: GroupFreeMonths } = {};

  /** Only the owner has one. Without an answer, what was known of it goes on. */
  async getPromo(sharingPostId: number | string, adminId: number): Promise<boolean> {
    if (adminId !== UserStore.user.id) return false;
    const path = withQuery('promo/get_post_promo', {
      sharing_post_id: sharingPostId,
      promo_tag: PromoTag.FREE_MONTHS,
    });
    const take = (promo: GroupFreeMonths | null) => {
      this.promo = Object.keys(promo ?? {}).length > 0 ? { freeMonths: promo ?? {} } : {};
    };
    await this.ask(
      'promo',
      retentionClient.get<GroupFreeMonths | null>(path),
      take,
      (failure) => void whenAnswered(failure, () => void this.refreshPromo()),
    );
    return Boolean(this.freeMonths);
  }

  async redeemFreeMonth(): Promise<boolean> {
    const { userPromotionId, status } = this.promo.freeMonths ?? {};
    const credit = { user_promotion_id: userPromotionId };
    const reply = await retentionClient.post('promo/apply_promo_credit', credit);
    // It goes on to its next stage once it is redeemed, whatever became of the answer.
    await this.refreshPromo();
    if (isError(reply) && this.promo.freeMonths?.status === status)
      return ToastStore.error('F4EPostBanner.redeem');
    ToastStore.success('F4EPostBanner.redeem');
    return true;
  }

  /** True once it is gone, whatever became of the answer. */
  async hideFreeMonths(): Promise<boolean> {
    await retentionClient.post(address`promo/hideBanner/${this.group.post.id ?? ''}`, {});
    await this.refreshPromo();
    return !this.freeMonths;
  }

  private refreshPromo(): Promise<boolean> {
    return this.getPromo(this.group.id, this.group.adminDetails.id ?? 0);
  }

  get freeMonths(): GroupFreeMonths | false {
    return this.promo.freeMonths ?? false;
  }
}
