import { runInAction } from 'mobx';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { session } from '@/services/session';
import { AuthStatus } from '../AppEnums';
import { forgetVerifiedEmail } from './verifiedEmail';

/** The log-in status, and the form fields of the phone and bank account verification. */
export const AuthStore = createStore(
  class AuthStore extends BaseStore {
    status!: AuthStatus;

    cellphonePrefix!: string;
    cellphone!: string;
    denyWhatsapp!: boolean;
    cellphoneCode!: string;
    ibanCode!: string;
    /** The payment provider's token of the bank account to confirm. */
    ibanToken!: { id: string; bank_account?: { last4: string } } | '';

    override factory() {
      this.token = '';
      this.status = AuthStatus.PENDING;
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
      session.setToken(token);
    }

    /** Restores the stored session. `UserStore` checks later whether its token is still valid. */
    async init(): Promise<void> {
      const isStored = await this.fromStorage();
      runInAction(() => {
        this.status = isStored ? AuthStatus.SUCCESS : AuthStatus.ERROR;
      });
    }

    /** Returns false when nothing readable is stored, e.g. for guests. */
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
      forgetVerifiedEmail();
      session.forget().catch((failure) => console.error('The stored session could not be removed', failure));
    }
  },
);
