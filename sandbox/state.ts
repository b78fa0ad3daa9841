import { accessSeeds } from './seeds/access.ts';
import { accountSeeds } from './seeds/accounts.ts';
import { advertisingSeeds } from './seeds/advertising.ts';
import { campaignPeople, pastPromotions } from './seeds/campaignStories.ts';
import { chatSeeds } from './seeds/chat.ts';
import { contactSeeds } from './seeds/contacts.ts';
import { controlSeeds } from './seeds/control.ts';
import { experimentSeeds } from './seeds/experiments.ts';
import { feedbackSeeds } from './seeds/feedback.ts';
import { groupSeeds } from './seeds/groups.ts';
import { moneySeeds } from './seeds/money.ts';
import { couponSeeds } from './seeds/moneyStories.ts';
import { notificationSeeds } from './seeds/notifications.ts';
import { offerPeople, offerTokens } from './seeds/offerStories.ts';
import { openRequests } from './seeds/openRequests.ts';
import { openPayments, pastMoney } from './seeds/pastMoney.ts';
import { pastNotifications } from './seeds/pastNotifications.ts';
import { payoutAccountSeeds } from './seeds/payoutAccounts.ts';
import { payoutPeople } from './seeds/payoutStories.ts';
import { peopleSeeds } from './seeds/people.ts';
import { personalSettingsSeeds } from './seeds/personalSettings.ts';
import { planSeeds } from './seeds/plans.ts';
import { promotionSeeds } from './seeds/promotions.ts';
import { proofSeeds } from './seeds/proofs.ts';
import { ratingsOf } from './seeds/ratings.ts';
import { referralPeople, referralTokens } from './seeds/referralStories.ts';
import { serviceSeeds } from './seeds/services.ts';
import { settingSeeds } from './seeds/settings.ts';
import { storeSeeds } from './seeds/store.ts';
import { supportSeeds } from './seeds/support.ts';
import { trustPeople } from './seeds/trustStories.ts';

/** Initial records. Each feature has its own seed file. */
function initialState() {
  const accounts = [
    ...accountSeeds().accounts,
    ...payoutPeople(),
    ...offerPeople(),
    ...campaignPeople(),
    ...trustPeople(),
    ...referralPeople(),
    ...peopleSeeds(),
  ];
  const groups = groupSeeds();
  const ledger = pastMoney(groups);
  return {
    accounts,
    ...accessSeeds(),
    ...settingSeeds(),
    ...personalSettingsSeeds(),
    ...moneySeeds(),
    ...payoutAccountSeeds(accounts),
    payRequests: openPayments(),
    ledger,
    ...promotionSeeds(),
    promoTokens: [...couponSeeds(), ...offerTokens(), ...pastPromotions(), ...referralTokens()],
    services: serviceSeeds(),
    plans: planSeeds(),
    ...groups,
    ...contactSeeds(),
    notifications: [...openRequests(accounts, groups), ...pastNotifications(accounts, groups.groups, ledger)],
    ...notificationSeeds(),
    ...chatSeeds(groups),
    ...experimentSeeds(),
    ...proofSeeds(),
    ownerRatings: ratingsOf(groups.groups, groups.memberships),
    ...feedbackSeeds(),
    ...supportSeeds(),
    ...storeSeeds(),
    ...advertisingSeeds(),
    ...controlSeeds(),
  };
}

type State = ReturnType<typeof initialState>;

/** All records of the back end. They are lost when the process ends. */
export const state: State = initialState();

export function resetState(): void {
  Object.assign(state, initialState());
}
