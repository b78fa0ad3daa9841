import type { CrossSelling, FreeMonths, NoPromoToken, PromoToken } from '@/services/groups/PromoToken';
import type { UserInfo } from '@/services/records';

/** When the user passed each welcome step, tutorial or one-time dialog; nothing for those still to come. */
export type UserOnboarding = Record<string, string | null | undefined>;

/** What the app has learnt about the user besides the record. */
interface Learnt {
  /** Empty also while nobody knows yet: `UserStore.hasPassed` tells the two apart. */
  onboarding: UserOnboarding;
  /** Null until the service has answered, as the lists below. */
  promoToUse: PromoToken | NoPromoToken | null;
  promoToUseForFirstPayment: PromoToken[] | null;
  promoToUseForRenew: PromoToken[] | null;
  crossSelling?: CrossSelling;
  /** The free months that the user can have. Devices keep the record, with this name in it. */
  f4e?: FreeMonths;
  /** What the user came for: to create groups or to join them. */
  choice?: string;
  payWith?: string;
}

export interface SignedInUser extends UserInfo, Learnt {}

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

const learnt: Record<keyof Learnt, true> = {
  onboarding: true,
  promoToUse: true,
  promoToUseForFirstPayment: true,
  promoToUseForRenew: true,
  crossSelling: true,
  f4e: true,
  choice: true,
  payWith: true,
};

/** What stays when the same user's record is read anew: whatever that no longer says is gone. */
export const learntAbout = (user: SignedInUser): Partial<SignedInUser> =>
  Object.fromEntries(Object.entries(user).filter(([name]) => name in learnt));

/** Completes a record from outside: whatever it lacks is there without value. */
export function signedInUser(record?: unknown): SignedInUser {
  const known: Partial<SignedInUser> = Object(record);
  return { ...unknownUser, ...known, onboarding: { ...known.onboarding } };
}
