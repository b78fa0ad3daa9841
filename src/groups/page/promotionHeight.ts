import { isWide } from '@/kit/isWide';
import type { PromoToken } from '@/services/groups/PromoToken';
import { UserStore } from '@/stores/UserStore';
import { hasExperienceView } from '../experience/hasExperienceView';
import { PostStore } from '../PostStore';

/** In narrower windows, the promotion's button wraps below its text. */
const INLINE_MIN_WIDTH = 600;

/**
 * Heights on phones, by status of the free months. These statuses have longer texts than the others, as they
 * explain why the free months were stopped.
 */
const PHONE_HEIGHTS: Record<string, number> = { paused: 100, banned: 120, invalid: 120 };

/**
 * Height to reserve above the group for a promotion, or for the banner that asks accepted users to pay, so
 * that the page doesn't move when its code has loaded. Undefined if no banner is expected.
 */
export function promotionHeight(): number | undefined {
  const { freeMonths, post, isUserAccepted, isShut, concernsSecondGroupOffer } = PostStore;
  const { frequency } = (UserStore.user.promoToUse ?? {}) as Partial<PromoToken>;
  const isInline = window.innerWidth >= INLINE_MIN_WIDTH;
  if (hasExperienceView()) return undefined;
  if (freeMonths) return isWide() ? 96 : (PHONE_HEIGHTS[freeMonths.bannerStatus ?? ''] ?? 80);
  const hasSecondGroupOffer =
    UserStore.isCrossSellingVisible && PostStore.isPromoAppliable && concernsSecondGroupOffer;
  if (hasSecondGroupOffer && frequency === post.frequency?.toUpperCase()) return isInline ? 102 : 182;
  if (isUserAccepted && !isShut) return isInline ? 82 : 145;
  return undefined;
}
