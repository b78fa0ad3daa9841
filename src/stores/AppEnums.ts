type Member<Group> = Group[keyof Group];

/** The five top-level places of the signed-in app. */
export const RouteId = {
  HOME: '/home',
  SHARINGS: '/sharings',
  ACCOUNT: '/account',
  CONTACTS: '/social',
  CREATE: '/create',
} as const;
export type RouteId = Member<typeof RouteId>;

/** The width in pixels from which the wide layout applies, in the style sheet as "lg-". */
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
   * SUCCESS_OB: signed in, but not through the welcome steps yet. The user's record may not be had because the session is
   * over (EXPIRED), because the service refuses it (REFUSED), or because nobody answers (ERROR).
   */
  USER: { ...loading, SUCCESS_OB: 'SUCCESS_OB', EXPIRED: 'EXPIRED', REFUSED: 'REFUSED' },
  RENEWS: loading,
  REFERRAL: loading,
  SAVINGS: loading,
} as const;
export type UserStatus = Member<typeof UserStoreStatus.USER>;
