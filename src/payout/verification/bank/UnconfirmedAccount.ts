import type { AuthStore } from '@/stores/auth/AuthStore';

/** Key of the saved draft. */
export const UNCONFIRMED_ACCOUNT = 'unconfirmed-bank-account';

/**
 * The bank account whose code is being asked for. Stored while the dialog is open, since phones may end the
 * browser while the user reads the code in another app.
 */
export interface UnconfirmedAccount {
  token: typeof AuthStore.ibanToken;
}
