import type { Settings } from '../../settings.config.ts';
import type { PreloadConfig } from '../../src/app/early/early.ts';

/*
 * The first screens of most visits. The host page requests their files and API data while the app's code is
 * loading. When another screen becomes the first one, update its row here.
 */

interface FirstScreen {
  /** Modules. Those that only one kind of visitor needs are bundled in one file. */
  code: string[];
  /** Modules with one version per language, marked by "*". They are bundled in one file per language. */
  texts: string[];
}

/** Each `user` also counts as either `phone` or `wide`. */
export type Visitor = 'guest' | 'user' | 'phone' | 'wide';

export const firstScreens: Record<Visitor, FirstScreen> = {
  guest: {
    code: ['src/app/GuestStack.tsx', 'src/auth/LoginOrSignup.tsx'],
    texts: ['src/i18n/firstTexts/*.bundle'],
  },
  user: {
    code: [
      'src/app/start/registerFeatures.ts',
      'src/app/UserStatusSwitch.tsx',
      'src/app/SignedInStack.tsx',
      'src/stores/user/UserLoading.ts',
    ],
    texts: ['src/i18n/firstTexts/*.bundle', 'src/i18n/texts/*.bundle', 'src/i18n/options/*.ts'],
  },
  phone: {
    code: [
      'src/mf-network/index.ts',
      'src/ui/microFrontend/MicroFrontendParcel.tsx',
      'src/kit/microFrontend/createParcel.tsx',
      'src/mf-network/NetworkFrame.tsx',
      'src/mf-network/home/NetworkHome.tsx',
    ],
    texts: ['src/mf-network/texts/*.ts', 'src/mf-network/texts/home/*.ts'],
  },
  wide: {
    code: ['src/groups/home/HomePage.tsx', 'src/app/frame/header/Header.tsx'],
    texts: ['src/groups/texts/*.bundle'],
  },
};

interface EarlyRequests {
  /** Paths on which the requests are sent. All paths by default. */
  at?: string[];
  /**
   * Paths exactly as the stores and data hooks request them. A test in `e2e/start.test.ts` detects duplicate
   * requests.
   */
  requests: [service: keyof Settings, path: string][];
}

const earlyRequests: Partial<Record<Visitor, EarlyRequests>> = {
  user: {
    requests: [
      ['UMS', 'getUserInfo'],
      ['UMS', 'getConfigurations'],
      ['UMS', 'user/isRegistrationCompleted'],
      ['UMS', 'getRiskManagementStatus'],
      ['FINANCIAL', 'requirements'],
      ['AB', 'user-experiments'],
    ],
  },
  phone: {
    at: ['/', '/v2/', '/home/full'],
    requests: [
      ['UMS', 'getApplicationSettings'],
      ['UMS', 'getServicesLikes'],
      ['BILLING', 'store/getUserFeatures'],
      ['RETENTION', 'tokens/getPromoTokensForFirstPayment'],
      ['NETWORK', 'carousel/getServices'],
      ['NETWORK', 'carousel/byServiceLikes?props=admin.trust&direction=desc&size=8'],
      ['NETWORK', 'carousel/byFriends?props=admin.trust&direction=desc&size=8'],
      ['NETWORK', 'carousel/search?props=createdAt&direction=desc&size=8'],
    ],
  },
  wide: {
    at: ['/', '/home/full'],
    requests: [['NETWORK', 'sharingServices/groups']],
  },
};

/** Returns `earlyRequests` with the service URLs from the settings. */
export const firstRequests = (settings: Settings): PreloadConfig['requests'] =>
  Object.fromEntries(
    Object.entries(earlyRequests).map(([visitor, { at, requests }]) => [
      visitor,
      {
        at: at?.map((path) => settings.BASENAME + path),
        addresses: requests.map(([service, path]) => settings[service] + path),
      },
    ]),
  );
