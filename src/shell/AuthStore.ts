import { when } from 'mobx';
import type { ErrorValue } from '@/services/AppError';
import { BaseStore, createStore } from '@/services/BaseStore';
import { session } from '@/services/session';
import { AuthStatus } from './AppEnums';
import * as passwords from './auth/passwords';
import * as registration from './auth/registration';
import { getSignUpStatus } from './auth/signUpStatus';
import * as socialSignIn from './auth/socialSignIn';
import * as verification from './auth/verification';
import { SettingStore } from './SettingStore';

/** Whether somebody is signed in, what the forms around it hold, and the requests that need no session yet. */
export const AuthStore = createStore(
  class AuthStore extends BaseStore {
    status!: AuthStatus;

    email!: string;
    cellphonePrefix!: string;
    cellphone!: string;
    denyWhatsapp!: boolean;
    cellphoneCode!: string;
    ibanCode!: string;
    /** The payment provider's token of the bank account to confirm. */
    ibanToken!: { id: string } | '';

    override factory() {
      this.token = '';
      this.status = AuthStatus.PENDING;
      this.email = '';
      this.cellphonePrefix = '';
      this.cellphone = '';
      this.denyWhatsapp = false;
      this.cellphoneCode = '';
      this.ibanCode = '';
      this.ibanToken = '';
    }

    get token(): string {
      return session.token;
    }

    set token(token: string) {
      session.hold(token);
    }

    /** Takes up the stored session. Whether its token still holds is for the user store to find out. */
    async init(): Promise<void> {
      this.set('status', (await this.fromStorage()) ? AuthStatus.SUCCESS : AuthStatus.ERROR);
    }

    /** False when nothing readable is stored, as on a guest's device. */
    async fromStorage(): Promise<boolean> {
      try {
        const { token } = await session.stored();
        this.token = typeof token === 'string' ? token : '';
        return true;
      } catch {
        return false;
      }
    }

    async toStorage(): Promise<void> {
      await session.store({ token: this.token });
    }

    override reset() {
      super.reset();
      verification.forgetVerifiedEmail();
      session.forget().catch((failure) => console.error('The stored session could not be removed', failure));
    }

    /** The countries to choose from, once `v2GetActiveCountries` has loaded them. */
    get countries(): { label: string; value: string }[] {
      return SettingStore.activeCountries.map(({ name, code }) => ({ label: name, value: code }));
    }

    async v2GetActiveCountries(): Promise<void> {
      await SettingStore.v2GetActiveCountries();
    }

    v2PrepareGoogle() {
      return socialSignIn.v2PrepareGoogle();
    }

    v2PrepareFacebook() {
      return socialSignIn.v2PrepareFacebook();
    }

    v2PrepareApple() {
      return socialSignIn.v2PrepareApple();
    }

    prepareGoogleContacts() {
      return socialSignIn.prepareGoogleContacts();
    }

    prepareFacebook() {
      return socialSignIn.prepareFacebook();
    }

    getSignUpStatus() {
      return getSignUpStatus();
    }

    /** A new account is checked with its own token, before it is signed in. */
    isRegistrationCompleted(token = this.token): Promise<true | ErrorValue> {
      return registration.isRegistrationCompleted(token);
    }

    registerMissingInfo(info: registration.MissingInfo) {
      return registration.registerMissingInfo(info);
    }

    v2RecoverAccount(email: string) {
      return passwords.v2RecoverAccount(email);
    }

    recoverAccount() {
      return passwords.recoverAccount(this.email);
    }

    resetPassword2(reset: passwords.PasswordReset) {
      return passwords.resetPassword2(reset);
    }

    resendVerificationEmail() {
      return verification.resendVerificationEmail();
    }

    /** A link may open the app before the session is restored; the user's token goes along if there is one. */
    async verifyEmail(email: string, verificationToken: string): Promise<boolean> {
      await when(() => this.status !== AuthStatus.PENDING);
      return verification.verifyEmail(email, verificationToken);
    }

    verifyPhone() {
      return verification.verifyPhone(this.cellphonePrefix + this.cellphone, !this.denyWhatsapp);
    }

    verifyPhoneCode() {
      return verification.verifyPhoneCode(this.cellphonePrefix, this.cellphone, this.cellphoneCode);
    }

    verifyIbanCode() {
      return verification.verifyIbanCode(this.ibanCode);
    }
  },
);
