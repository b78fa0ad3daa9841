import type { MoneyLike } from '@/lib/Money';
import { urlPath, withQuery } from '@/lib/urls';
import { isError } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { PromoTag } from '@/services/groups/PromoToken';
import { onServiceBack } from '@/services/onServiceBack';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { GroupPart } from './GroupPart';

/** Progress of the promotion that gives owners free months for a full group. */
interface GroupFreeMonths {
  amount?: MoneyLike;
  bannerStatus?: string;
  status?: string;
  promoTag?: string;
  /** Days left if the group is full. Otherwise, the days that count so far. */
  days?: number;
  redeemCounter?: number;
  userPromotionId?: number;
  termsLink?: string;
}

/** Statuses in which the promotion asks for more members. */
const INCOMPLETE_STATUSES = ['group_not_complete', 'pending_requests', 'paused'];

/** Statuses of groups that were excluded from the promotion. Their owners can't redeem anything. */
const EXCLUDED_STATUSES = ['banned', 'invalid'];

export class OwnerPromotion extends GroupPart {
  promo: { freeMonths?: GroupFreeMonths } = {};

  /**
   * Loads the promotion if the user is the owner. If the request fails, keeps the former data and retries
   * later.
   */
  async getPromo(sharingPostId: number | string, adminId: number): Promise<boolean | undefined> {
    if (adminId !== UserStore.user.id) return false;
    const path = withQuery('promo/get_post_promo', {
      sharing_post_id: sharingPostId,
      promo_tag: PromoTag.FREE_MONTHS,
    });
    const setPromo = (promo: GroupFreeMonths | null) => {
      this.promo = Object.keys(promo ?? {}).length > 0 ? { freeMonths: promo ?? {} } : {};
    };
    return this.trackRequest(
      'promo',
      retentionClient.get<GroupFreeMonths | null>(path),
      setPromo,
      (failure) => void onServiceBack(failure, () => void this.refreshPromo()),
    );
  }

  async redeemFreeMonth(): Promise<boolean> {
    const { userPromotionId, bannerStatus } = this.promo.freeMonths ?? {};
    const credit = { user_promotion_id: userPromotionId };
    // If the status has changed, the credit was redeemed, unless the group has been excluded.
    const isRedeemed = async () => {
      if (!(await this.refreshPromo())) return undefined;
      const latestStatus = this.promo.freeMonths?.bannerStatus ?? '';
      return latestStatus !== bannerStatus && !EXCLUDED_STATUSES.includes(latestStatus);
    };
    const response = await confirmChange(
      retentionClient.post('promo/apply_promo_credit', credit),
      isRedeemed,
    );
    if (isError(response)) return ToastStore.failure(response, 'F4EPostBanner.redeem');
    void this.refreshPromo();
    return ToastStore.success('F4EPostBanner.redeem');
  }

  /** Resolves to true once the banner is hidden, even if the response was lost. */
  async hideFreeMonths(): Promise<boolean> {
    const isHidden = async () => ((await this.refreshPromo()) ? !this.freeMonths : undefined);
    const hiding = retentionClient.post(urlPath`promo/hideBanner/${this.group.post.id ?? ''}`, {});
    const response = await confirmChange(hiding, isHidden);
    if (isError(response)) return ToastStore.failure(response, 'F4EPostBanner.hide');
    this.promo = {};
    return true;
  }

  private refreshPromo(): Promise<boolean | undefined> {
    return this.getPromo(this.group.id, this.group.adminDetails.id ?? 0);
  }

  /** Closed groups take no new members, but a month that was already earned can still be redeemed. */
  get freeMonths(): GroupFreeMonths | false {
    const { freeMonths } = this.promo;
    if (!freeMonths) return false;
    const isOver = this.group.isClosed && INCOMPLETE_STATUSES.includes(freeMonths.bannerStatus ?? '');
    return !isOver && freeMonths;
  }
}
