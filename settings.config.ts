/**
 * Every setting that is fixed when the app is built, with its default: the sandbox, which `npm start` runs on the
 * same port. An address that begins with "/" is of the app's own origin. `.env.example` says what each one is.
 */
export const defaultSettings = {
  VERSION: '2.812',
  ENV: 'DEVELOPMENT',
  BASENAME: '',
  SERVER: '/v1/',
  UMS: '/mv-ums/ums/',
  NETWORK: '/mv-network/network/',
  FINANCIAL: '/mv-financial/financial/',
  RETENTION: '/mv-retention/retention/',
  BILLING: '/mv-billing/billing/',
  NOTIFICATION: '/mv-notification/notification/',
  FEEDBACK: '/mv-feedback/feedback/',
  AB: '/mv-ab-test/ab/',
  HELP_DESK: '/mv-help-desk/',
  HELP_DESK_GROUP: '102',
  HELP_DESK_SPANISH_GROUP: '101',
  HELP_DESK_PAYOUT_GROUP: '103',
  HELP_DESK_PAYOUT_MAILBOX: '201',
  CHAT_WEBSOCKET: '/mv-notification/chat',
  STATUS_FILE: '/_sandbox/outside/status/app.json',
  MAINTENANCE_PAGE: '/500.html',
  PUBLIC_SITE: '/_sandbox/outside/site/',
  PARTNER_HOSTS: 'partner.example',
  SERVICE_PAGES: JSON.stringify({
    netflix: '/_sandbox/outside/site/netflix',
    spotify: '/_sandbox/outside/site/spotify',
    now_tv: '/_sandbox/outside/site/now-tv',
    disney_plus: '/_sandbox/outside/site/disney-plus',
    disney_plus_annual_preorder: '/_sandbox/outside/site/disney-plus',
  }),
  GUIDE_VIDEO: '',
  JOINER_GUIDE_VIDEO: '',
  ADMIN_GUIDE_VIDEO: '',
  REFERRAL_VIDEO: '/_sandbox/outside/referral/welcome.mp4',
  PARTNERS: JSON.stringify({
    streaming: {
      offer: '/_sandbox/outside/site/partner/streaming',
      card: '/_sandbox/outside/images/banners/disney_plus.svg',
      impression: '/_sandbox/outside/pixel.gif',
      banners: Object.fromEntries(
        ['mobile', 'desktop'].map((size) => [
          size,
          {
            link: `/_sandbox/outside/site/partner/streaming?subid1=${size}`,
            image: `/_sandbox/outside/images/banners/disney_plus-${size}.svg`,
          },
        ]),
      ),
      plain: {
        IT: {
          mobile: '/_sandbox/outside/images/banners/disney_plus-trial-mobile.svg',
          desktop: '/_sandbox/outside/images/banners/disney_plus-trial-desktop.svg',
        },
      },
    },
    vpn: {
      offer: '/_sandbox/outside/site/partner/vpn',
      card: '/_sandbox/outside/images/banners/surfshark.svg',
      logo: '/_sandbox/outside/images/logos/vpn.svg',
    },
    crowdfunding: { logo: '/_sandbox/outside/images/logos/crowdfunding.svg' },
  }),
  REFERRAL_WIDGET_SCRIPT: '/_sandbox/outside/referral-widget.js',
  AD_BAIT: '/_sandbox/outside/ads/banner.js',
  N26_PAGE: '/_sandbox/outside/site/bank',
  BANK_DATA_PAGE: '/_sandbox/outside/site/bank-data',
  COVERS: JSON.stringify(
    ['family', 'friends', 'music', 'holidays', 'evenings', 'weekend'].map(
      (name) => `/_sandbox/outside/images/covers/${name}.svg`,
    ),
  ),
  PICTURES: '/_sandbox/outside/pictures/',
  IMAGE_CDN: '/_sandbox/outside/images/',
  PUBLIC_IP_LOOKUP: '/_sandbox/outside/ip',
  IP_COUNTRY_SERVICE: '/_sandbox/outside/ip/',
  IP_COUNTRY_TOKEN: 'sandbox-ip-token',
  PROBE_IMAGE: '/_sandbox/outside/probe.gif',
  AFFILIATE_SCRIPT: '/_sandbox/outside/affiliate.js',
  SUPPORT_CHAT_SCRIPT: '/_sandbox/outside/support-chat.js',
  SUPPORT_CHAT_TOKEN: 'sandbox-support-chat',
  SUPPORT_CHAT_HOST: '/_sandbox/outside/',
  SITE_TAG: 'sandbox-site-tag',
  SITE_TAG_SCRIPT: '/_sandbox/outside/site-tag.js',
  SOCIAL_PIXEL_IMAGE: '/_sandbox/outside/pixel.gif',
  HOTJAR: '1',
  HOTJAR_SCRIPT: '/_sandbox/outside/recorder.js',
  ONESIGNAL: 'sandbox-push-app',
  ONESIGNAL_SCRIPT: '/_sandbox/outside/push.js',
  PUSH_WORKER_SCRIPT: '/_sandbox/outside/push-worker.js',
  CAPTCHA_OFF_USER_AGENT: '',
  GOOGLE: 'sandbox-google-client',
  GOOGLE_IOS: '',
  GOOGLE_SCRIPT: '/_sandbox/outside/google.js',
  GOOGLE_API_KEY: 'sandbox-google-key',
  PLACES_SCRIPT: '/_sandbox/outside/places.js',
  FACEBOOK: 'sandbox-facebook-app',
  MESSENGER: '1234',
  FACEBOOK_SCRIPT: '/_sandbox/outside/facebook.js',
  APPLE: 'sandbox-apple-service',
  APPLE_SCRIPT: '/_sandbox/outside/apple.js',
  RECAPTCHA: 'sandbox-captcha-site',
  RECAPTCHA_SCRIPT: '/_sandbox/outside/captcha.js',
  STRIPE: 'sandbox-payment-key',
  STRIPE_SCRIPT: '/_sandbox/outside/payment.js',
  APP_STORE_ID: 'sandbox-app-store-id',
  ANDROID_APP_PAGE: '/_sandbox/outside/site/android-app',
  RATING: '4.5',
  REVIEWS: '1000',
  BONUSES_GIVEN: '20 000€+',
  MONEY_EARNED: '50 000€+',
  SECURITY_CONTACT: 'security@mivelo.test',
  BUG_BOUNTY_PAGE: '',
};

export type Settings = typeof defaultSettings;
type Name = keyof Settings;

/** What the log-in doesn't read, so that it needn't carry it. */
const LATER = [
  'SERVICE_PAGES',
  'COVERS',
  'PARTNERS',
  'AD_BAIT',
  'REFERRAL_WIDGET_SCRIPT',
  'REFERRAL_VIDEO',
  'GUIDE_VIDEO',
  'JOINER_GUIDE_VIDEO',
  'ADMIN_GUIDE_VIDEO',
  'N26_PAGE',
  'BANK_DATA_PAGE',
  'ANDROID_APP_PAGE',
  'MESSENGER',
] as const;
/** What only the build itself reads. */
const FOR_BUILD = ['PUSH_WORKER_SCRIPT', 'SECURITY_CONTACT', 'BUG_BOUNTY_PAGE'] as const;

export type LaterSettings = Pick<Settings, (typeof LATER)[number]>;
export type FirstSettings = Omit<Settings, (typeof LATER | typeof FOR_BUILD)[number]>;

/** The settings as the code finds them, in two parts. */
export function definitions(settings: Settings) {
  const later: readonly string[] = LATER;
  const others: readonly string[] = [...LATER, ...FOR_BUILD];
  const partOf = (isPart: (name: string) => boolean) =>
    JSON.stringify(Object.fromEntries(Object.entries(settings).filter(([name]) => isPart(name))));
  return {
    __SETTINGS__: partOf((name) => !others.includes(name)),
    __LATER_SETTINGS__: partOf((name) => later.includes(name)),
  };
}

/** Outside services that are asked only where we have a key for them. */
const KEYS: Partial<Record<Name, Name>> = {
  IP_COUNTRY_SERVICE: 'IP_COUNTRY_TOKEN',
  SUPPORT_CHAT_SCRIPT: 'SUPPORT_CHAT_TOKEN',
  SUPPORT_CHAT_HOST: 'SUPPORT_CHAT_TOKEN',
  SITE_TAG_SCRIPT: 'SITE_TAG',
  HOTJAR_SCRIPT: 'HOTJAR',
  ONESIGNAL_SCRIPT: 'ONESIGNAL',
  PUSH_WORKER_SCRIPT: 'ONESIGNAL',
  GOOGLE_SCRIPT: 'GOOGLE',
  PLACES_SCRIPT: 'GOOGLE_API_KEY',
  FACEBOOK_SCRIPT: 'FACEBOOK',
  APPLE_SCRIPT: 'APPLE',
  RECAPTCHA_SCRIPT: 'RECAPTCHA',
  STRIPE_SCRIPT: 'STRIPE',
};

const isAddress = (value: string) => /^\/|"\//.test(value) && value !== defaultSettings.MAINTENANCE_PAGE;
const isKey = (name: Name) =>
  Object.values(KEYS).includes(name) || defaultSettings[name].startsWith('sandbox-');
const isSandbox = (name: Name) => isAddress(defaultSettings[name]) || isKey(name);

/** Takes each setting from the environment where it is set there. Production has nothing of the sandbox. */
export function buildSettings(environment: Record<string, string | undefined>): Settings {
  const isProduction = environment.MIVELO_ENV === 'PRODUCTION';
  const settings = { ...defaultSettings };
  for (const name of Object.keys(defaultSettings) as Name[]) {
    const byDefault = isProduction && isSandbox(name) ? '' : defaultSettings[name];
    settings[name] = environment[`MIVELO_${name}`] ?? byDefault;
  }
  return settings;
}

/** The addresses that a build for production has to be told. One that is set to nothing is switched off on purpose. */
export function missingSettings(environment: Record<string, string | undefined>): string[] {
  if (environment.MIVELO_ENV !== 'PRODUCTION') return [];
  const settings = buildSettings(environment);
  return (Object.keys(defaultSettings) as Name[])
    .filter((name) => isAddress(defaultSettings[name]) && environment[`MIVELO_${name}`] === undefined)
    .filter((name) => !KEYS[name] || settings[KEYS[name]])
    .map((name) => `MIVELO_${name}`);
}
