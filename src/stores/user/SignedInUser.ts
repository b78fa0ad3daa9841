import type { CrossSelling, FreeForever, NoPromoToken, PromoToken } from '@/services/groups/PromoToken';
import type { UserInfo } from '@/services/records';
import { storeDefaults } from '@/services/storeDefaults';

/** When the user passed each welcome step, tutorial or one-time dialog; nothing for those still to come. */
export type UserOnboarding = Record<string, string | null | undefined>;

/** The user's record with what the app has learnt about the user besides. */
export interface SignedInUser extends UserInfo {
  onboarding: UserOnboarding;
  promoToUse: PromoToken | NoPromoToken | null;
  promoToUseForFirstPayment: PromoToken[] | null;
  promoToUseForRenew: PromoToken[] | null;
  crossSelling?: CrossSelling;
  f4e?: FreeForever;
  /** What the user came for: to open groups or to join them. */
  choice?: string;
  payWith?: string;
}

/** Completes a record from outside: whatever it lacks is there without value. */
export function signedInUser(record?: unknown): SignedInUser {
  const known: Partial<SignedInUser> = Object(record);
  return { ...storeDefaults.user, ...known, onboarding: { ...known.onboarding } };
}
