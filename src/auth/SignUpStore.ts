import { reaction } from 'mobx';
import { visitStorage } from '@/device/visitStorage';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { latestResponse } from '@/lib/latestResponse';
import type { MoneyLike } from '@/lib/Money';
import { withQuery } from '@/lib/urls';
import { failureKind } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { NavigationStore } from '@/stores/NavigationStore';
import { type Birthday, firstBirthday } from '@/ui/fields/birthday';
import type { Residence } from './ResidenceFields';

export type SignUpPayload =
  | { provider: 'INTERNAL'; name: string; surname: string; email: string; password: string }
  | {
      provider: 'GOOGLE' | 'FACEBOOK' | 'APPLE';
      token: string;
      name?: string;
      surname?: string;
      email?: string;
    };

/** Fields of the second step. Names and e-mail address are prefilled from the first one. */
interface SignUpDetails extends Residence {
  name: string;
  surname: string;
  email: string;
  birthday: Birthday;
  newsletter: boolean;
  isAcceptTos: boolean;
}

interface PromoCodeData {
  isValid: boolean;
  amount?: MoneyLike;
  /** "VANITY_CODE" is the personal code of a user. The welcome message names this user. */
  promoCodeType?: string;
}

const PROMO_CODE_KEY = 'signUpPromoCode';

/**
 * State of an unfinished sign-up. Kept in memory across screens. Only the promo code is stored, as the rest contains
 * a password or a provider's token.
 */
export const SignUpStore = createStore(
  class SignUpStore extends BaseStore {
    payload: SignUpPayload | undefined;
    details!: SignUpDetails;
    promoCode!: string;
    /** Undefined without a code, or until it has been checked. */
    promoCodeData: PromoCodeData | undefined;
    private lastCheckPath: string | undefined;

    override factory() {
      this.payload = undefined;
      this.details = {
        name: '',
        surname: '',
        email: '',
        birthday: firstBirthday(),
        country: '',
        state: '',
        city: '',
        newsletter: false,
        isAcceptTos: false,
      };
      this.promoCode = '';
      this.promoCodeData = undefined;
    }

    continueWith(payload: SignUpPayload) {
      const { name = '', surname = '', email = '' } = payload;
      this.payload = payload;
      this.fill({ name, surname, email });
      NavigationStore.stack('/sign-up_2');
    }

    fill(details: Partial<SignUpDetails>) {
      this.details = { ...this.details, ...details };
    }

    /**
     * Checks the promo code for the selected country. If this fails, keeps an earlier result for the same
     * code and country.
     */
    checkPromoCode = latestResponse(() => this.fetchPromoCodeData());

    private async fetchPromoCodeData(): Promise<PromoCodeData | undefined> {
      const promoCode = this.promoCode.trim();
      const path = withQuery('/isValidPromoCode', { promoCode, marketCountry: this.details.country || 'it' });
      if (path !== this.lastCheckPath) this.promoCodeData = undefined;
      this.lastCheckPath = path;
      if (!promoCode) return undefined;
      const request = retentionClient.get<PromoCodeData | null>(path, null);
      await this.trackRequest(
        'promoCodeData',
        request,
        (data) => {
          this.promoCodeData = { isValid: false, ...data };
        },
        (failure) => {
          if (failureKind(failure) === 'refused') this.promoCodeData = { isValid: false };
        },
      );
      return this.promoCodeData;
    }
  },
);

// After a reload, the address no longer has the code of the link, whose discount the user has already seen.
SignUpStore.set('promoCode', visitStorage.get(PROMO_CODE_KEY) ?? '');
reaction(
  () => SignUpStore.promoCode,
  (promoCode) => visitStorage.set(PROMO_CODE_KEY, promoCode),
);
