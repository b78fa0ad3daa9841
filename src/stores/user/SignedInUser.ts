import type { CrossSelling, FreeMonths, NoPromoToken, PromoToken } from '@/services/groups/PromoToken';
import type { UserInfo } from '@/services/records';

/**
 * Time when the user completed each welcome step, tutorial or one-time dialog. Steps still to come have no
 * value.
 */
export type UserOnboarding = Record<string, string | null | undefined>;

/** User data that comes from other requests than the user's record. */
interface ExtraUserData {
  /**
   * Empty until loaded, and for users without completed steps: `UserStore.hasPassed` distinguishes the two.
   */
  onboarding: UserOnboarding;
  /** Null until loaded, like the two lists below. */
  promoToUse: PromoToken | NoPromoToken | null;
  promoToUseForFirstPayment: PromoToken[] | null;
  promoToUseForRenew: PromoToken[] | null;
  crossSelling?: CrossSelling;
  /** The user's free months. Stored on devices, so the key must not change. */
  f4e?: FreeMonths;
  /** Whether the user wants to create groups or join them. */
  choice?: string;
  payWith?: string;
}

export interface SignedInUser extends UserInfo, ExtraUserData {}

const unknownUser: Omit<SignedInUser, 'onboarding'> = {
  id: null,
  name: null,
  surname: null,
  email: null,
  trust: null,
  cellphone: null,
  verified: null,
  firstTime: null,
  lastLogin: null,
  lastSession: null,
  createdAt: null,
  image: null,
  country: null,
  lang: null,
  postCreated: null,
  postJoined: null,
  marketCountry: null,
  facebookId: null,
  googleId: null,
  promoToUse: null,
  promoToUseForRenew: null,
  promoToUseForFirstPayment: null,
};

const extraFields: Record<keyof ExtraUserData, true> = {
  onboarding: true,
  promoToUse: true,
  promoToUseForFirstPayment: true,
  promoToUseForRenew: true,
  crossSelling: true,
  f4e: true,
  choice: true,
  payWith: true,
};

/** The data to keep when the record of the same user is reloaded. All other fields are replaced. */
export const extraDataOf = (user: SignedInUser): Partial<SignedInUser> =>
  Object.fromEntries(Object.entries(user).filter(([name]) => name in extraFields));

/** Completes a partial record with null values. */
export function signedInUser(record?: unknown): SignedInUser {
  const fields: Partial<SignedInUser> = Object(record);
  return { ...unknownUser, ...fields, onboarding: { ...fields.onboarding } };
}
