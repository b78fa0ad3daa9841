import { address, withQuery } from '@/lib/address';
import type { MoneyLike } from '@/lib/Money';
import { isError } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { PromoTag } from '@/services/groups/PromoToken';
import { onServiceBack } from '@/services/onServiceBack';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { GroupPart } from './GroupPart';

/** How far an owner has come with the free months of a group. */
interface GroupFreeMonths {
  amount?: MoneyLike;
  bannerStatus?: string;
  status?: string;
  promoTag?: string;
  /** Left while the group is full, reached while it isn't. */
  days?: number;
  /** For so many months. */
  redeemCounter?: number;
  userPromotionId?: number;
  termsLink?: string;
}

/** Stages that ask for more members. */
const INCOMPLETE = ['group_not_complete', 'pending_requests', 'paused'];

/** What the open group earns its owner. */
export class OwnerPromotion extends GroupPart {
  promo: { freeMonths?: GroupFreeMonths } = {};

  /** Only the owner has one. Without an answer, what was known of it goes on. */
  async getPromo(sharingPostId: number | string, adminId: number): Promise<boolean | undefined> {
    if (adminId !== UserStore.user.id) return false;
    const path = withQuery('promo/get_post_promo', {
      sharing_post_id: sharingPostId,
      promo_tag: PromoTag.FREE_MONTHS,
    });
    const take = (promo: GroupFreeMonths | null) => {
      this.promo = Object.keys(promo ?? {}).length > 0 ? { freeMonths: promo ?? {} } : {};
    };
    return this.trackRequest(
      'promo',
      retentionClient.get<GroupFreeMonths | null>(path),
      take,
      (failure) => void onServiceBack(failure, () => void this.refreshPromo()),
    );
  }

  async redeemFreeMonth(): Promise<boolean> {
    const { userPromotionId, status } = this.promo.freeMonths ?? {};
    const credit = { user_promotion_id: userPromotionId };
    // It goes on to its next stage once it is redeemed.
    const isRedeemed = async () =>
      (await this.refreshPromo()) ? this.promo.freeMonths?.status !== status : undefined;
    const reply = await confirmChange(retentionClient.post('promo/apply_promo_credit', credit), isRedeemed);
    if (isError(reply)) return ToastStore.failure(reply, 'F4EPostBanner.redeem');
    void this.refreshPromo();
    return ToastStore.success('F4EPostBanner.redeem');
  }

  /** True once it is gone, whatever became of the answer. */
  async hideFreeMonths(): Promise<boolean> {
    const isHidden = async () => ((await this.refreshPromo()) ? !this.freeMonths : undefined);
    const hiding = retentionClient.post(address`promo/hideBanner/${this.group.post.id ?? ''}`, {});
    const reply = await confirmChange(hiding, isHidden);
    if (isError(reply)) return ToastStore.failure(reply, 'F4EPostBanner.hide');
    this.promo = {};
    return true;
  }

  private refreshPromo(): Promise<boolean | undefined> {
    return this.getPromo(this.group.id, this.group.adminDetails.id ?? 0);
  }

  /** A closed group takes no new members, but a month that it has earned can still be redeemed. */
  get freeMonths(): GroupFreeMonths | false {
    const { freeMonths } = this.promo;
    if (!freeMonths) return false;
    const isOver = this.group.isClosed && INCOMPLETE.includes(freeMonths.bannerStatus ?? '');
    return !isOver && freeMonths;
  }
}
