import { storyIds } from './storyIds.ts';

/** Sale of shares in the company. Inactive until the operator starts it. */
const crowdfunding = {
  active: false,
  amount: '€1.500.000',
  customers: '1200',
  links: {
    en: '/_sandbox/outside/site/crowdfunding/en',
    it: '/_sandbox/outside/site/crowdfunding/it',
  },
};

/** Remote settings. Configuration values are strings. Guests can read those with "public" in their key. */
export const settingSeeds = () => ({
  /** "DOWN" closes the app for all users. */
  appStatus: 'UP',
  /** Country that the IP geolocation service returns. Empty if unknown. */
  guestCountry: 'IT',
  configurations: {
    'frontEnd.public.supportedVersion.web': '0',
    'frontEnd.public.supportedVersion.android': '0',
    'frontEnd.public.supportedVersion.ios': '0',
    'frontEnd.public.bootDefault.signUp': '0',
    'frontEnd.public.login.recaptcha.enabled': '0',
    'frontEnd.public.cardForm.recaptcha.enabled': '0',
    'frontEnd.closed.countries': '["MX","AR","CO","CL","PE","EC"]',
    'frontEnd.verification.urgency.required.fields': '["birthday","address"]',
    'frontEnd.support.chat.countries': '["IT"]',
    'frontEnd.hjid.routes': '[]',
    'frontEnd.hotJarIdentityEnabled': '0',
    'frontEnd.referral.enabled': 'true',
    'frontEnd.showDisneyLandingPage': '0',
    'frontEnd.showMonoBanner': '0',
    'frontEnd.banner.card.active': '0',
    'frontEnd.crowdfunding.banners': JSON.stringify(crowdfunding),
    'frontEnd.upviral.fromId': '1',
    'frontEnd.upviral.countries': '[]',
    'frontEnd.upviral.config.en': '{"camp":"sandbox-en"}',
    'frontEnd.upviral.config.it': '{"camp":"sandbox-it"}',
    'frontEnd.query.on.es.enabled': '1',
    'frontEnd.enableDownloadReceipt': '1',
    'frontEnd.upload.images.disabled': '["spotify"]',
    'frontEnd.post.adminSessionInfo.enabled': '1',
    'frontEnd.experiences': JSON.stringify(
      Object.entries(storyIds).flatMap(([name, id]) => (name.startsWith('experience') ? id : [])),
    ),
  } as Record<string, string>,
  activeCountries: [
    { name: 'Italy', code: 'IT', stateRequired: false },
    { name: 'Spain', code: 'ES', stateRequired: false },
    { name: 'Portugal', code: 'PT', stateRequired: false },
    { name: 'France', code: 'FR', stateRequired: false },
    { name: 'Germany', code: 'DE', stateRequired: false },
    { name: 'United Kingdom', code: 'GB', stateRequired: false },
    { name: 'United States', code: 'US', stateRequired: true },
  ],
  activeStates: {
    US: [
      { code: 'CA', fullName: 'California' },
      { code: 'FL', fullName: 'Florida' },
      { code: 'IL', fullName: 'Illinois' },
      { code: 'NY', fullName: 'New York' },
      { code: 'TX', fullName: 'Texas' },
      { code: 'WA', fullName: 'Washington' },
    ],
  } as Record<string, { code: string; fullName: string }[]>,
});
