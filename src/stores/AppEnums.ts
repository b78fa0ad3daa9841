type Member<Group> = Group[keyof Group];

/** Top-level routes of the signed-in app. */
export const RouteId = {
  HOME: '/home',
  SHARINGS: '/sharings',
  ACCOUNT: '/account',
  CONTACTS: '/social',
  CREATE: '/create',
} as const;
export type RouteId = Member<typeof RouteId>;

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
export type HeaderType = Member<typeof HeaderType>;

export const ModalStatus = { IDLE: 0, PENDING: 1, ERROR: 2, SUCCESS: 3 } as const;
export type ModalStatus = Member<typeof ModalStatus>;

const loading = { PENDING: 'PENDING', SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const;

export const AuthStatus = loading;
export type AuthStatus = Member<typeof AuthStatus>;

export const UserStoreStatus = {
  /**
   * SUCCESS_OB: signed in, but the onboarding isn't finished. When the user can't be loaded: EXPIRED if the
   * session is over, REFUSED if the service rejects the request, ERROR if it doesn't respond.
   */
  USER: { ...loading, SUCCESS_OB: 'SUCCESS_OB', EXPIRED: 'EXPIRED', REFUSED: 'REFUSED' },
  RENEWS: loading,
  REFERRAL: loading,
  SAVINGS: loading,
} as const;
export type UserStatus = Member<typeof UserStoreStatus.USER>;
