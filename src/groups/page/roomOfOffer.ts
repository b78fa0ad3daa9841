import { isWide } from '@/kit/isWide';
import type { PromoToken } from '@/services/groups/PromoToken';
import { UserStore } from '@/stores/UserStore';
import { hasExperienceView } from '../experience/hasExperienceView';
import { PostStore } from '../PostStore';

/** Below this width the button stands below the text. */
const IN_A_LINE = 600;

/** On phones: why the free months stopped takes three or four lines, all else two. */
const PHONE_ROOMS: Record<string, number> = { paused: 100, banned: 120, invalid: 120 };

/**
 * The height that promotions need above the open group, by what is known of it and of the user: kept from the start, nothing
 * moves once their code is there. Undefined where they may have nothing to say.
 */
export function roomOfOffer(): number | undefined {
  const { freeMonths, post, isUserAccepted, isShut } = PostStore;
  const { frequency } = (UserStore.user.promoToUse ?? {}) as Partial<PromoToken>;
  const isInLine = window.innerWidth >= IN_A_LINE;
  if (hasExperienceView()) return undefined;
  if (freeMonths) return isWide() ? 96 : (PHONE_ROOMS[freeMonths.bannerStatus ?? ''] ?? 80);
  const isSecond = UserStore.isCrossSellingVisible && PostStore.isPromoAppliable;
  if (isSecond && frequency === post.frequency?.toUpperCase()) return isInLine ? 102 : 182;
  if (isUserAccepted && !isShut) return isInLine ? 82 : 145;
  return undefined;
}
