import type { AuthStore } from '@/stores/auth/AuthStore';

/** Key of the saved draft. */
export const UNCONFIRMED_ACCOUNT = 'unconfirmed-bank-account';

/** Whoever returns later has given the code up, and may want to enter another account. */
export const MAX_CODE_AGE_MS = 60 * 60 * 1000;

/**
 * The bank account whose code is being asked for. Stored while the dialog is open, since phones may end the
 * browser while the user reads the code in another app.
 */
export interface UnconfirmedAccount {
  token: typeof AuthStore.ibanToken;
  askedAt: number;
}
