import { isError } from '@/services/AppError';
import { withQuery } from '@/services/address';
import { BaseStore, createStore } from '@/services/BaseStore';
import { retentionClient } from '@/services/clients';
import { latestOnly } from '@/services/latest';
import type { MoneyLike } from '@/services/Money';
import { NavigationStore } from '@/shell/NavigationStore';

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

/** What the service says about a promo code. */
export interface PromoCodeData {
  isValid: boolean;
  amount?: MoneyLike;
  /** "VANITY_CODE" belongs to a person, who is named in the welcome. */
  promoCodeType?: string;
}

const latestCheck = latestOnly();

/**
 * A sign-up under way. It holds a password or a provider's token, so it lives in memory only: after a reload the person
 * begins anew.
 */
export const SignUpStore = createStore(
  class SignUpStore extends BaseStore {
    payload: SignUpPayload | undefined;
    promoCode!: string;
    /** Absent while there is no code, or no answer about it. */
    promoCodeData: PromoCodeData | undefined;

    override factory() {
      this.payload = undefined;
      this.promoCode = '';
      this.promoCodeData = undefined;
    }

    /** Goes on to the second step. */
    continueWith(payload: SignUpPayload) {
      this.payload = payload;
      NavigationStore.stack('/sign-up_2');
    }

    /** Asks what the promo code is worth in a country. An overtaken answer changes nothing. */
    async checkPromoCode(marketCountry = 'it'): Promise<PromoCodeData | undefined> {
      const isCurrent = latestCheck.start();
      const { promoCode } = this;
      const path = withQuery('/isValidPromoCode', { promoCode, marketCountry });
      const reply = promoCode ? await retentionClient.get<PromoCodeData>(path) : undefined;
      const data = isError(reply) ? { isValid: false } : reply;
      if (isCurrent()) this.set('promoCodeData', data);
      return data;
    }
  },
);
