import type { UserRisk } from './records';

type Words<Text extends string> = Text extends `${infer First} ${infer Rest}` ? First | Words<Rest> : Text;

/** A record whose fields, named in one text, all exist and hold nothing yet. */
function empty<Names extends string>(names: Names): Record<Words<Names>, null> {
  return Object.fromEntries(names.split(' ').map((name) => [name, null])) as Record<Words<Names>, null>;
}

const user = {
  ...empty(
    'id name surname email trust cellphone verified firstTime lastLogin lastSession createdAt image country',
  ),
  ...empty('lang postCreated postJoined marketCountry facebookId googleId'),
  ...empty('promoToUse promoToUseForRenew promoToUseForFirstPayment'),
  onboarding: {} as Record<string, string | null>,
};

/** Everything is allowed until the service says otherwise. */
const userRisk: UserRisk = {
  forcedBankAccount: false,
  forcedPayout: false,
  showGroupsInNetwork: true,
  createNewGroup: true,
  updateGroup: true,
  receivePayment: true,
  doPayment: true,
  doPayout: true,
  activitySettle: true,
  newJoiner: true,
  writeInChat: true,
  motivation: 'NOT_SELECTED',
};

const interest = { data: empty('description image info'), done: null };

const interests = {
  courses: interest,
  coworking: interest,
  design: interest,
  filmSeries: interest,
  gaming: interest,
  healtFitness: interest,
  management: interest,
  marketing: interest,
  music: interest,
  photography: interest,
  sport: interest,
  tech: interest,
};

const post = {
  details: empty(
    'id image freeSlots totalSlots priceWithFee priceNoFee fee frequency subscription createdAt title description tag relation',
  ),
  admin: {
    ...empty('name surname id trust image postCreated postJoined lastSession'),
    adminIsOnline: false,
    ...empty('memberSince facebookVerified googleVerified phoneVerified'),
  },
  members: [empty('id name surname image joinerSince expiredAt expired status trust')],
  promo: { free4Ever: empty('amount bannerStatus status promoTag days') },
  me: empty('status relationWithAdmin'),
};

const contactList = {
  count: null,
  items: [
    {
      ...empty('id name surname trust userImage userLinked'),
      relation: empty('status relation sentBy'),
      social: empty('facebook google'),
    },
  ],
};

const shapes = {
  user,
  userRisk,
  categories: [empty('category description id')],
  services: [
    empty('category coverImage id price name relation frequency description totalAvailability type tag'),
  ],
  interests,
  notifications: empty(
    'emailChannel facebookChannel whatsappChannel newJoiners onMyPostCards onPayments promotions',
  ),
  privacy: empty('profile contacts'),
  profile: empty(
    'birthday cellphone city countryBirth countryResidence email facebookId googleId id name profileImage sex surname',
  ),
  post,
  contactList,
  socialLists: { requests: contactList, contacts: contactList, suggestions: contactList },
  importProviderInfo: { invitableUsers: 0, addableUsers: 0, canShowInviteAll: false, canShowAddAll: false },
  renews: {
    count: null,
    sharingPosts: [empty('adminName adminSurname amount autoRenew postTitle renewDate sharingPostId')],
  },
  referral: {
    ...empty('maxReferralsAvailable promoBalance promoBalanceExpended promoBalanceForRenew'),
    ...empty('promoBalanceExpendedForRenew referralLink usersActivated'),
    activated: {
      ...empty('count promoBalance promoBalanceForRenew'),
      users: [empty('activationDate avatar email id name surname')],
    },
  },
  savings: { services: [empty('name saving withMv withoutMv')], totalSaving: null },
};

/**
 * What stores hold before the first reply and after a reset, so that a screen finds every field it reads. Each read
 * gives a copy of its own: whatever a store does with it, the next reset starts afresh.
 */
export const storeDefaults = new Proxy(shapes, {
  get: (all, name) => JSON.parse(JSON.stringify(Reflect.get(all, name))),
});
