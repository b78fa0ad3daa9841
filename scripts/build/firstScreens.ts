import type { Settings } from '../../settings.config.ts';
import type { EarlyNeeds } from '../../src/app/early/early.ts';

/*
 * What nearly everybody sees first. The host page asks for its files and answers while the app's code is on its way. When
 * another screen becomes the first one, its row here is all that it needs to start as fast.
 */

interface FirstScreen {
  /** Modules. Each kind of visitor gets one file with all that it alone needs. */
  code: string[];
  /** Modules that every language has one of: one file a language with all of them. */
  texts: string[];
}

/** Users are on a phone or have a wide screen besides. */
export type Visitor = 'guest' | 'user' | 'phone' | 'wide';

export const firstScreens: Record<Visitor, FirstScreen> = {
  guest: {
    code: ['src/app/GuestStack.tsx', 'src/auth/LoginOrSignup.tsx'],
    texts: ['src/i18n/firstTexts/*.bundle'],
  },
  user: {
    code: [
      'src/app/start/openFeatures.ts',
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

interface Questions {
  /** The addresses that open the page with that screen; without any, all do. */
  at?: string[];
  /** What its stores and data hooks ask, word for word: a journey tells when one is asked twice as the words differ. */
  ask: [service: keyof Settings, path: string][];
}

const questions: Partial<Record<Visitor, Questions>> = {
  user: {
    ask: [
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
    ask: [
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
    ask: [['NETWORK', 'sharingServices/groups']],
  },
};

/** The same in the addresses of a build with these settings. */
export const firstQuestions = (settings: Settings): EarlyNeeds['questions'] =>
  Object.fromEntries(
    Object.entries(questions).map(([visitor, { at, ask }]) => [
      visitor,
      {
        at: at?.map((path) => settings.BASENAME + path),
        addresses: ask.map(([service, path]) => settings[service] + path),
      },
    ]),
  );
