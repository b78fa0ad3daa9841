import { runInAction } from 'mobx';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { session } from '@/services/session';
import { AuthStatus } from '../AppEnums';
import { forgetVerifiedEmail } from './verification';

/**
 * Whether somebody is signed in, and the fields of the forms around it with the requests that send them. Requests that
 * need no field of this store are functions of their own in `auth/`.
 */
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
      session.hold(token);
    }

    /** Takes up the stored session. Whether its token still holds is for the user store to find out. */
    async init(): Promise<void> {
      const isStored = await this.fromStorage();
      runInAction(() => {
        this.status = isStored ? AuthStatus.SUCCESS : AuthStatus.ERROR;
      });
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
      forgetVerifiedEmail();
      session.forget().catch((failure) => console.error('The stored session could not be removed', failure));
    }
  },
);
