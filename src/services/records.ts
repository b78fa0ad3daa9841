import type { MoneyLike } from '@/lib/Money';

/** The signed-in user. All fields are null until the service has responded. */
export interface UserInfo {
  id: number | null;
  /** The same as `id`, under the name that the request to delete the account uses. */
  userId?: number | null;
  name: string | null;
  surname: string | null;
  email: string | null;
  /** From 0 to 100. */
  trust: number | null;
  cellphone: string | null;
  verified: boolean | null;
  /** Set once the user has completed the onboarding. */
  firstTime: string | boolean | null;
  lastLogin: string | null;
  lastSession: string | null;
  createdAt: string | null;
  image: string | null;
  country: string | null;
  lang: string | null;
  postCreated: number | null;
  postJoined: number | null;
  marketCountry: string | null;
  facebookId: string | null;
  googleId: string | null;
  birthday?: string | null;
  state?: string | null;
  city?: string | null;
}

export interface PublicUser {
  name: string;
  surname: string;
  postCreated: number;
}

/** The user's permissions and obligations, set by the operator's risk rules. */
export interface UserRisk {
  forcedBankAccount: boolean;
  forcedPayout: boolean;
  showGroupsInNetwork: boolean;
  createNewGroup: boolean;
  updateGroup: boolean;
  receivePayment: boolean;
  doPayment: boolean;
  doPayout: boolean;
  activitySettle: boolean;
  newJoiner: boolean;
  writeInChat: boolean;
  motivation: string;
}

export interface ApplicationSettings {
  /** Skips decorative images to save mobile data. */
  mobileBandwidthSavings: boolean;
}

/** The operator's remote settings. All values are strings; read them with `remoteSettings`. */
export type Configurations = Record<string, string>;

/** A feature that the user has bought in the store, e.g. "NO_FEE". */
export interface StoreFeature {
  tag: string;
}

export interface NotificationsSummary {
  notRead: number;
}

/** The user's saved card. Empty if there is none. */
export interface SavedCard {
  brand?: string;
  last4?: string;
  expMonth?: number | string;
  expYear?: number | string;
  owner?: string;
  /** False if the card is needed to pay for a group. */
  detachable?: boolean;
}

/** Missing amounts are zero. */
export interface WalletBalance {
  availableBalance?: MoneyLike;
  blockedCreditBalance?: MoneyLike;
  totalBalance?: MoneyLike;
}

export interface StripeInfo {
  marketCurrency: string;
  apiKey: string;
}
