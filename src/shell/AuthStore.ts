import { isError } from '@/services/AppError';
import { BaseStore, createStore } from '@/services/BaseStore';
import { umsClient } from '@/services/clients';
import { session } from '@/services/session';
import { AuthStatus } from './AppEnums';

interface CountryOption {
  label: string;
  value: string;
}

/** Whether somebody is signed in, and what the forms around signing in and verifying hold while they are filled in. */
export const AuthStore = createStore(
  class AuthStore extends BaseStore {
    status!: AuthStatus;

    email!: string;
    password!: string;
    confirmPassword!: string;
    currentPassword!: string;
    name!: string;
    surname!: string;
    policy!: boolean;
    newsletter!: boolean;
    birthday!: string;
    countryResidence!: string;
    promoCode!: string;
    cellphonePrefix!: string;
    cellphone!: string;
    denyWhatsapp!: boolean;
    cellphoneCode!: string;
    ibanCode!: string;
    /** The payment provider's token of the bank account to confirm. */
    ibanToken!: { id: string } | '';
    countries!: CountryOption[];

    override factory() {
      this.token = '';
      this.status = AuthStatus.PENDING;
      this.email = '';
      this.password = '';
      this.confirmPassword = '';
      this.currentPassword = '';
      this.name = '';
      this.surname = '';
      this.policy = false;
      this.newsletter = false;
      this.birthday = '';
      this.countryResidence = '';
      this.promoCode = '';
      this.cellphonePrefix = '';
      this.cellphone = '';
      this.denyWhatsapp = false;
      this.cellphoneCode = '';
      this.ibanCode = '';
      this.ibanToken = '';
      this.countries = [];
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
      session.forget().catch((failure) => console.error('The stored session could not be removed', failure));
    }

    /** Whether the account has everything that a sign-up asks for; a failed check counts as no. */
    async getSignUpStatus(): Promise<boolean> {
      const reply = await umsClient.get('user/isRegistrationCompleted', this.token);
      return !isError(reply) && Boolean(reply);
    }
  },
);
