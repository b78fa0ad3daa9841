import { withQuery } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { latestResponse } from '@/lib/latestResponse';
import type { MoneyLike } from '@/lib/Money';
import { failureKind } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { NavigationStore } from '@/stores/NavigationStore';
import { type Birthday, firstBirthday } from '@/ui/fields/birthday';
import type { Residence } from './ResidenceFields';

/** What the first step hands to the second. */
export type SignUpPayload =
  | { provider: 'INTERNAL'; name: string; surname: string; email: string; password: string }
  | {
      provider: 'GOOGLE' | 'FACEBOOK' | 'APPLE';
      token: string;
      name?: string;
      surname?: string;
      email?: string;
    };

/** What the second step asks for. Names and address come along from the first one. */
interface SignUpDetails extends Residence {
  name: string;
  surname: string;
  email: string;
  birthday: Birthday;
  /** Wants news and offers. */
  newsletter: boolean;
  isAcceptTos: boolean;
}

/** What the service says about a promo code. */
interface PromoCodeData {
  isValid: boolean;
  amount?: MoneyLike;
  /** "VANITY_CODE" belongs to a person, who is named in the welcome. */
  promoCodeType?: string;
}

/**
 * A sign-up under way. It outlives the change of screen, so that nobody types anything twice, but lives in memory only:
 * it holds a password or a provider's token.
 */
export const SignUpStore = createStore(
  class SignUpStore extends BaseStore {
    payload: SignUpPayload | undefined;
    details!: SignUpDetails;
    promoCode!: string;
    /** Absent while there is no code, or no answer about it. */
    promoCodeData: PromoCodeData | undefined;
    /** What was asked last. */
    private checked: string | undefined;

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

    /** Goes on to the second step. */
    continueWith(payload: SignUpPayload) {
      const { name = '', surname = '', email = '' } = payload;
      this.payload = payload;
      this.fill({ name, surname, email });
      NavigationStore.stack('/sign-up_2');
    }

    fill(details: Partial<SignUpDetails>) {
      this.details = { ...this.details, ...details };
    }

    /** Asks what the promo code is worth where the person lives. Without an answer, what was known goes on. */
    checkPromoCode = latestResponse(() => this.askAboutPromoCode());

    private async askAboutPromoCode(): Promise<PromoCodeData | undefined> {
      const promoCode = this.promoCode.trim();
      const path = withQuery('/isValidPromoCode', { promoCode, marketCountry: this.details.country || 'it' });
      if (path !== this.checked) this.promoCodeData = undefined;
      this.checked = path;
      if (!promoCode) return undefined;
      const answer = retentionClient.get<PromoCodeData | null>(path, null);
      await this.trackRequest(
        'promoCodeData',
        answer,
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
