/*
 * Turns rows of campaign switches into cases whose arrange step sets up the world. A row names
 * only the switches it turns on; arrange fills in the rest and hands the full set to runCampaigns.
 * The account called campaigns also has its seen marks removed, so its one-time pages and dialogs
 * can appear again when a case is arranged anew.
 */
import type { Case } from '../control/cases.ts';
import { state } from '../state.ts';
import { type Campaigns, runCampaigns } from '../world/campaigns.ts';

/**
 * The base for arrange: a switch that a row leaves out is passed as false rather than left
 * undefined.
 */
const noCampaigns: Campaigns = {
  landing: false,
  crowdfunding: false,
  card: false,
  referralWidget: false,
  adBlocker: false,
};

type CaseRow = [name: string, person: string, running: Partial<Campaigns>, path: string, description: string];

const rows: CaseRow[] = [
  [
    'partner-landing',
    'campaigns',
    { landing: true },
    '/home/full',
    'A partner’s page comes before the home, once',
  ],
  [
    'partner-landing-blocked',
    'campaigns',
    { landing: true, adBlocker: true },
    '/home/full',
    'The same with an ad blocker',
  ],
  [
    'crowdfunding',
    'campaigns',
    { crowdfunding: true },
    '/home/full',
    'A dialog invites to own a part of Mivelo, once',
  ],
  [
    'advert-campaign',
    'visitor',
    { crowdfunding: true, card: true },
    '/service-network/netflix',
    'The campaign among the groups',
  ],
  [
    'advert-streaming',
    'visitor',
    { card: true },
    '/service-network/netflix',
    'A partner’s offer for Italy among the groups',
  ],
  ['advert-vpn', 'promotions', { card: true }, '/service-network/netflix', 'The offer for other countries'],
  [
    'advert-blocked',
    'visitor',
    { card: true, adBlocker: true },
    '/service-network/netflix',
    'What stands there with an ad blocker',
  ],
  [
    'referral-widget',
    'campaigns',
    { referralWidget: true },
    '/home/full',
    'An outside service invites new people to bring friends',
  ],
  ['free-forever', 'campaigns', {}, '/free4ever', 'A first group whose own share Mivelo pays'],
  ['free-forever-over', 'owner', {}, '/free4ever', 'The same page for who has a group already'],
  ['promo-history', 'promotions', {}, '/promo-history', 'Promotions of every kind and state'],
  ['promo-history-empty', 'visitor', {}, '/promo-history', 'Nobody has given this person anything yet'],
];

/** Marks the campaigns as unseen, because each account sees them only once. */
function forgetCampaigns(email: string) {
  // An unknown address, or an account without onboarding, gives a throwaway object here, so the
  // deletes below do nothing instead of failing.
  const { onboarding = {} } = state.accounts.find((one) => one.email === email) ?? {};
  delete onboarding.landedDisneyPlus;
  delete onboarding.crowdfundingModal;
}

export const cases: Case[] = rows.map(([name, person, campaigns, path, description]) => {
  const email = `${person}@mivelo.test`;
  return {
    name,
    email,
    path,
    description,
    arrange() {
      // For advert-blocked this passes card and adBlocker as true and the other three as false.
      // The row must be spread last, or the defaults would overwrite it.
      runCampaigns({ ...noCampaigns, ...campaigns });
      if (person === 'campaigns') forgetCampaigns(email);
    },
  };
});
