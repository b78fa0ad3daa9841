/**
 * Settings that are fixed when the app is built. `.env.example` describes each one. URLs that begin with "/"
 * belong to the app's own origin.
 */

type Environment = Record<string, string | undefined>;

interface Setting {
  /** Default for development: the sandbox back end that `npm start` runs on the same port. */
  sandbox: string;
  production: string;
  isMissing: (value: string | undefined, environment: Environment) => boolean;
}

const sameDefault = (value: string): Setting => ({
  sandbox: value,
  production: value,
  isMissing: () => false,
});
const required = (sandbox: string): Setting => ({ sandbox, production: '', isMissing: (value) => !value });
/** Has to be set in production. An empty value disables the feature. */
const requiredOrEmpty = (sandbox: string): Setting => ({
  sandbox,
  production: '',
  isMissing: (value) => value === undefined,
});
/** Disabled in production unless it is set. */
const optional = (sandbox: string): Setting => ({ sandbox, production: '', isMissing: () => false });

/** Keys for third-party services. A service without a key isn't used. */
const keys = {
  IP_COUNTRY_TOKEN: optional('sandbox-ip-token'),
  SUPPORT_CHAT_TOKEN: optional('sandbox-support-chat'),
  SITE_TAG: optional('sandbox-site-tag'),
  HOTJAR: optional('1'),
  ONESIGNAL: optional('sandbox-push-app'),
  GOOGLE: optional('sandbox-google-client'),
  GOOGLE_API_KEY: optional('sandbox-google-key'),
  FACEBOOK: optional('sandbox-facebook-app'),
  APPLE: optional('sandbox-apple-service'),
  RECAPTCHA: optional('sandbox-captcha-site'),
};

const forKey = (key: keyof typeof keys, sandbox: string): Setting => ({
  sandbox,
  production: '',
  isMissing: (value, environment) => value === undefined && Boolean(environment[`MIVELO_${key}`]),
});

/** URLs that end with "/" are prefixes: the app appends paths to them. */
const table = {
  ...keys,
  VERSION: sameDefault('2.812'),
  ENV: sameDefault('DEVELOPMENT'),
  BASENAME: sameDefault(''),
  SERVER: required('/v1/'),
  UMS: required('/mv-ums/ums/'),
  NETWORK: required('/mv-network/network/'),
  FINANCIAL: required('/mv-financial/financial/'),
  RETENTION: required('/mv-retention/retention/'),
  BILLING: required('/mv-billing/billing/'),
  NOTIFICATION: required('/mv-notification/notification/'),
  FEEDBACK: required('/mv-feedback/feedback/'),
  AB: required('/mv-ab-test/ab/'),
  HELP_DESK: required('/mv-help-desk/'),
  HELP_DESK_GROUP: required('102'),
  HELP_DESK_SPANISH_GROUP: required('101'),
  HELP_DESK_PAYOUT_GROUP: required('103'),
  HELP_DESK_PAYOUT_MAILBOX: required('201'),
  CHAT_WEBSOCKET: required('/mv-notification/chat'),
  STATUS_FILE: requiredOrEmpty('/_sandbox/outside/status/app.json'),
  MAINTENANCE_PAGE: sameDefault(''),
  PUBLIC_SITE: required('/_sandbox/outside/site/'),
  PARTNER_HOSTS: optional('partner.example'),
  SERVICE_PAGES: requiredOrEmpty(
    JSON.stringify({
      netflix: '/_sandbox/outside/site/netflix',
      spotify: '/_sandbox/outside/site/spotify',
      now_tv: '/_sandbox/outside/site/now-tv',
      disney_plus: '/_sandbox/outside/site/disney-plus',
      disney_plus_annual_preorder: '/_sandbox/outside/site/disney-plus',
    }),
  ),
  GUIDE_VIDEO: sameDefault(''),
  JOINER_GUIDE_VIDEO: sameDefault(''),
  ADMIN_GUIDE_VIDEO: sameDefault(''),
  REFERRAL_VIDEO: requiredOrEmpty('/_sandbox/outside/referral/welcome.mp4'),
  PARTNERS: requiredOrEmpty(
    JSON.stringify({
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
  ),
  REFERRAL_WIDGET_SCRIPT: requiredOrEmpty('/_sandbox/outside/referral-widget.js'),
  AD_BAIT: requiredOrEmpty('/_sandbox/outside/ads/banner.js'),
  N26_PAGE: requiredOrEmpty('/_sandbox/outside/site/bank'),
  BANK_DATA_PAGE: required('/_sandbox/outside/site/bank-data'),
  COVERS: requiredOrEmpty(
    JSON.stringify(
      ['family', 'friends', 'music', 'holidays', 'evenings', 'weekend'].map(
        (name) => `/_sandbox/outside/images/covers/${name}.svg`,
      ),
    ),
  ),
  PICTURES: requiredOrEmpty('/_sandbox/outside/pictures/'),
  IMAGE_CDN: required('/_sandbox/outside/images/'),
  PUBLIC_IP_LOOKUP: requiredOrEmpty('/_sandbox/outside/ip'),
  IP_COUNTRY_SERVICE: forKey('IP_COUNTRY_TOKEN', '/_sandbox/outside/ip/'),
  PROBE_IMAGE: requiredOrEmpty('/_sandbox/outside/probe.gif'),
  AFFILIATE_SCRIPT: requiredOrEmpty('/_sandbox/outside/affiliate.js'),
  SUPPORT_CHAT_SCRIPT: forKey('SUPPORT_CHAT_TOKEN', '/_sandbox/outside/support-chat.js'),
  SUPPORT_CHAT_HOST: forKey('SUPPORT_CHAT_TOKEN', '/_sandbox/outside'),
  SITE_TAG_SCRIPT: forKey('SITE_TAG', '/_sandbox/outside/site-tag.js'),
  SOCIAL_PIXEL_IMAGE: requiredOrEmpty('/_sandbox/outside/pixel.gif'),
  HOTJAR_SCRIPT: forKey('HOTJAR', '/_sandbox/outside/recorder.js'),
  ONESIGNAL_SCRIPT: forKey('ONESIGNAL', '/_sandbox/outside/push.js'),
  PUSH_WORKER_SCRIPT: forKey('ONESIGNAL', '/_sandbox/outside/push-worker.js'),
  CAPTCHA_OFF_USER_AGENT: sameDefault(''),
  GOOGLE_IOS: sameDefault(''),
  GOOGLE_SCRIPT: forKey('GOOGLE', '/_sandbox/outside/google.js'),
  PLACES_SCRIPT: forKey('GOOGLE_API_KEY', '/_sandbox/outside/places.js'),
  MESSENGER: optional('1234'),
  FACEBOOK_CLIENT_TOKEN: forKey('FACEBOOK', 'sandbox-facebook-client'),
  FACEBOOK_SCRIPT: forKey('FACEBOOK', '/_sandbox/outside/facebook.js'),
  APPLE_SCRIPT: forKey('APPLE', '/_sandbox/outside/apple.js'),
  RECAPTCHA_SCRIPT: forKey('RECAPTCHA', '/_sandbox/outside/captcha.js'),
  STRIPE: required('sandbox-payment-key'),
  STRIPE_SCRIPT: optional('/_sandbox/outside/payment.js'),
  APP_STORE_ID: optional('sandbox-app-store-id'),
  ANDROID_APP_PAGE: requiredOrEmpty('/_sandbox/outside/site/android-app'),
  RATING: required('4.5'),
  REVIEWS: required('1000'),
  BONUSES_GIVEN: required('20 000€+'),
  MONEY_EARNED: required('50 000€+'),
  SECURITY_CONTACT: required('security@mivelo.test'),
  BUG_BOUNTY_PAGE: sameDefault(''),
};

export type Settings = Record<keyof typeof table, string>;

/** Settings that the log-in doesn't need. They are loaded later. */
const LAZY = [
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
  'HELP_DESK_GROUP',
  'HELP_DESK_SPANISH_GROUP',
  'HELP_DESK_PAYOUT_GROUP',
  'HELP_DESK_PAYOUT_MAILBOX',
  'PUBLIC_IP_LOOKUP',
  'STRIPE',
  'STRIPE_SCRIPT',
  'SUPPORT_CHAT_TOKEN',
  'SUPPORT_CHAT_SCRIPT',
  'SUPPORT_CHAT_HOST',
  'GOOGLE_API_KEY',
  'PLACES_SCRIPT',
  'APP_STORE_ID',
] as const;
const BUILD_ONLY = ['PUSH_WORKER_SCRIPT', 'SECURITY_CONTACT', 'BUG_BOUNTY_PAGE'] as const;

export type LazySettings = Pick<Settings, (typeof LAZY)[number]>;
export type FirstSettings = Omit<Settings, (typeof LAZY | typeof BUILD_ONLY)[number]>;

/** Values of the constants `__SETTINGS__` and `__LATER_SETTINGS__` in the code. */
export function definitions(settings: Settings) {
  const lazyNames: readonly string[] = LAZY;
  const notFirstNames: readonly string[] = [...LAZY, ...BUILD_ONLY];
  const partOf = (isPart: (name: string) => boolean) =>
    JSON.stringify(Object.fromEntries(Object.entries(settings).filter(([name]) => isPart(name))));
  return {
    __SETTINGS__: partOf((name) => !notFirstNames.includes(name)),
    __LATER_SETTINGS__: partOf((name) => lazyNames.includes(name)),
  };
}

const ENVIRONMENTS = ['DEVELOPMENT', 'PRODUCTION'];

/** Adds or removes slashes, so that the app can append paths. */
function normalise(name: string, value: string): string {
  if (name === 'BASENAME') return value.replace(/^\/*/, '/').replace(/\/+$/, '');
  const isBase = table[name as keyof Settings].sandbox.endsWith('/');
  return isBase && value ? value.replace(/\/*$/, '/') : value;
}

export function buildSettings(environment: Environment): Settings {
  const isProduction = environment.MIVELO_ENV === 'PRODUCTION';
  const values = Object.entries(table).map(([name, { sandbox, production }]) => {
    const value = environment[`MIVELO_${name}`] ?? (isProduction ? production : sandbox);
    return [name, normalise(name, value)];
  });
  return Object.fromEntries(values);
}

/**
 * Problems with unknown names and invalid values. The support chat's host may be a host name without a
 * protocol.
 */
function invalidSettings(environment: Environment): string[] {
  return Object.entries(environment).flatMap(([variable, value]) => {
    if (!variable.startsWith('MIVELO_')) return [];
    const name = variable.replace('MIVELO_', '');
    if (!(name in table)) return `${variable} is not a setting: .env.example lists them all.`;
    if (!value || name === 'SUPPORT_CHAT_HOST') return [];
    const { sandbox } = table[name as keyof Settings];
    const isUrl = sandbox.startsWith('/') || /_(PAGE|VIDEO)$/.test(name);
    if (isUrl && !/^(\/|\w+:\/\/)/.test(value)) return `${variable} must begin with "https://" or "/".`;
    return /^[[{]/.test(sandbox) && !isJson(value) ? `${variable} is not valid JSON.` : [];
  });
}

function isJson(value: string): boolean {
  try {
    JSON.parse(value);
    return true;
  } catch {
    return false;
  }
}

export function settingsProblems(environment: Environment): string | undefined {
  const { MIVELO_ENV = 'DEVELOPMENT' } = environment;
  if (!ENVIRONMENTS.includes(MIVELO_ENV))
    return `MIVELO_ENV is "${MIVELO_ENV}", but can only be ${ENVIRONMENTS.join(' or ')}.`;
  const problems = invalidSettings(environment);
  const missing = Object.entries(table)
    .map(([name, { isMissing }]) => ({ name: `MIVELO_${name}`, isMissing }))
    .filter(({ name, isMissing }) => isMissing(environment[name], environment));
  if (MIVELO_ENV === 'PRODUCTION' && missing.length > 0) {
    const names = missing.map(({ name }) => name).join(', ');
    problems.push(`A production build needs ${names}. See .env.example.`);
  }
  return problems.join('\n') || undefined;
}
