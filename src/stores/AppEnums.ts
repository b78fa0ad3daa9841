type ValueOf<Enum> = Enum[keyof Enum];

/** Top-level routes of the signed-in app. */
export const RouteId = {
  HOME: '/home',
  SHARINGS: '/sharings',
  ACCOUNT: '/account',
  CONTACTS: '/social',
  CREATE: '/create',
} as const;
export type RouteId = ValueOf<typeof RouteId>;

/** Minimum window width for `AppShellStore.desktop`, in px. Most style sheets use 960px instead. */
export const Breakpoint = { DESKTOP: 1024 } as const;

export const HeaderType = {
  CLASSIC: 'CLASSIC',
  POST: 'POST',
  CHECKOUT: 'CHECKOUT',
  CHAT: 'CHAT',
  WITHDRAW: 'WITHDRAW',
  NONE: 'NONE',
} as const;
export type HeaderType = ValueOf<typeof HeaderType>;

export const ModalStatus = { IDLE: 0, PENDING: 1, ERROR: 2, SUCCESS: 3 } as const;
export type ModalStatus = ValueOf<typeof ModalStatus>;

const loadStatuses = { PENDING: 'PENDING', SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const;

export const AuthStatus = loadStatuses;
export type AuthStatus = ValueOf<typeof AuthStatus>;

export const UserStoreStatus = {
  /**
   * SUCCESS_OB: signed in, but the onboarding isn't finished. When the user can't be loaded: EXPIRED if the
   * session is over, REFUSED if the service rejects the request, ERROR if it doesn't respond.
   */
  USER: { ...loadStatuses, SUCCESS_OB: 'SUCCESS_OB', EXPIRED: 'EXPIRED', REFUSED: 'REFUSED' },
  RENEWS: loadStatuses,
  REFERRAL: loadStatuses,
  SAVINGS: loadStatuses,
} as const;
export type UserStatus = ValueOf<typeof UserStoreStatus.USER>;
