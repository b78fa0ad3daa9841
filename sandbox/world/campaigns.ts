import { state } from '../state.ts';

const LANDING = 'frontEnd.showDisneyLandingPage';
const CARD = 'frontEnd.banner.card.active';
const CROWDFUNDING = 'frontEnd.crowdfunding.banners';
const WIDGET_COUNTRIES = 'frontEnd.upviral.countries';
const AD_SCRIPT = '/_sandbox/outside/ads/banner.js';

export interface Campaigns {
  /** A partner's landing page, shown once to users in Italy. */
  landing: boolean;
  crowdfunding: boolean;
  /** An advert between the groups of a list. */
  card: boolean;
  /** A third-party referral widget for new users in Italy. */
  referralWidget: boolean;
  /** Simulates an ad blocker in all browsers. */
  adBlocker: boolean;
}

const crowdfunding = () => JSON.parse(state.configurations[CROWDFUNDING] ?? '{}');

export const runningCampaigns = (): Campaigns => ({
  landing: Number(state.configurations[LANDING]) > 0,
  crowdfunding: crowdfunding().active === true,
  card: Number(state.configurations[CARD]) > 0,
  referralWidget: state.configurations[WIDGET_COUNTRIES] !== '[]',
  adBlocker: state.faults.some(({ path }) => path === AD_SCRIPT),
});

/** Starts or stops the given campaigns. Others don't change. */
export function runCampaigns(overrides: Partial<Campaigns>): void {
  const {
    landing,
    crowdfunding: hasCrowdfunding,
    card,
    referralWidget,
    adBlocker,
  } = { ...runningCampaigns(), ...overrides };
  Object.assign(state.configurations, {
    [LANDING]: landing ? '1' : '0',
    [CARD]: card ? '1' : '0',
    [WIDGET_COUNTRIES]: referralWidget ? '["IT"]' : '[]',
    [CROWDFUNDING]: JSON.stringify({ ...crowdfunding(), active: hasCrowdfunding }),
  });
  state.faults = state.faults.filter(({ path }) => path !== AD_SCRIPT);
  if (adBlocker) state.faults.push({ path: AD_SCRIPT, drop: true, times: Number.MAX_SAFE_INTEGER });
}
