import { pageStorage } from '@/device/pageStorage';

/** Read by the dialog that waits for the verification, which may be open in another tab. */
const VERIFIED_KEY = 'VerifyEmail';

export const rememberVerifiedEmail = (): void => pageStorage.set(VERIFIED_KEY, 'true');

/** Whether an address has been verified in this browser, no matter by which user. */
export const isEmailVerifiedInBrowser = (): boolean => Boolean(pageStorage.get(VERIFIED_KEY));

/** Resets the flag, since the next user of this browser has to verify their own address. */
export function forgetVerifiedEmail(): void {
  pageStorage.remove(VERIFIED_KEY);
}
