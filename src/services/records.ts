import type { MoneyLike } from '@/lib/Money';

/** The user's own record. Every field is null until the service has answered. */
export interface UserInfo {
  id: number | null;
  /** What the deletion of the account calls the same id. */
  userId?: number | null;
  name: string | null;
  surname: string | null;
  email: string | null;
  /** From 0 to 100. */
  trust: number | null;
  cellphone: string | null;
  verified: boolean | null;
  /** Set once the user has been through the welcome steps. */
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

/** What another user lets everybody see. */
export interface PublicUser {
  name: string;
  surname: string;
  postCreated: number;
}

/** What the user may do and must do, as the operator's risk rules decide. */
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

/** What the user has chosen for this app. */
export interface ApplicationSettings {
  /** Leaves out pictures that aren't needed, to save mobile data. */
  mobileBandwidthSavings: boolean;
}

/** The operator's remote settings, every value a text: read them through `remoteSettings`. */
export type Configurations = Record<string, string>;

/** Something of the feature store that the user owns, such as "NO_FEE". */
export interface StoreFeature {
  tag: string;
}

export interface NotificationsSummary {
  notRead: number;
}

/** An empty record stands for no card. */
export interface SavedCard {
  brand?: string;
  last4?: string;
  expMonth?: number | string;
  expYear?: number | string;
  owner?: string;
  /** False while the card is needed for a group that the user pays for. */
  detachable?: boolean;
}

/** An amount that is missing is none. */
export interface WalletBalance {
  availableBalance?: MoneyLike;
  blockedCreditBalance?: MoneyLike;
  totalBalance?: MoneyLike;
}

/** The user's account with the payment provider. */
export interface StripeInfo {
  marketCurrency: string;
  apiKey: string;
}
