import type { Token } from '@stripe/stripe-js';
import { loadPaymentProvider } from '@/kit/payment/paymentProvider';
import type { BankNumber } from '@/lib/Money';
import { legacyFetch } from '@/services/legacyFetch';
import type { StripeInfo } from '@/services/records';
import type { FinancialAccount } from '../../FinancialAccount';

type BankAccount = Record<'accountHolder' | BankNumber, string>;

/**
 * Sends a bank account to the payment provider and resolves with a token for it. Our own services only
 * receive the token. Rejects with the provider's error, or if the provider can't be reached.
 */
export async function createBankToken(
  { accountHolder, iban, sortCode, routingNumber, accountNumber }: BankAccount,
  { currency, marketCountry }: Pick<FinancialAccount, 'currency' | 'marketCountry'>,
): Promise<Token> {
  const { apiKey } = (await legacyFetch.financial('getStripeInfo')) as StripeInfo;
  const provider = await loadPaymentProvider(apiKey);
  const bankCode = sortCode || routingNumber;
  const { token, error } = await provider.createToken('bank_account', {
    currency,
    country: iban.slice(0, 2) || marketCountry,
    account_holder_name: accountHolder,
    account_holder_type: 'individual',
    account_number: iban || accountNumber,
    ...(bankCode && { routing_number: bankCode }),
  });
  if (!token) throw error;
  return token;
}
