import { knownCurrency, type MoneyLike } from '@/lib/Money';
import { withIdempotencyId } from '@/services/idempotency';
import { legacyFetch } from '@/services/legacyFetch';
import type { WalletBalance } from '@/services/records';
import type { PayoutFeeDetails } from '@/stores/money/PayoutAccountStore';
import {
  type BankAccountInfo,
  type FinancialAccount,
  type PersonalDetails,
  unknownAccount,
} from './FinancialAccount';

/** What people send to have their personal details checked. */
interface PersonalDetailsUpdate {
  firstName: string;
  lastName: string;
  /** YYYY-MM-DD */
  birthday: string;
  address: string;
  city: string;
  postalCode: string;
  /** The last four digits, of Americans only. */
  ssn: string | null;
}

interface DocumentUpload {
  /** The same for as long as the same pictures are sent. */
  idempotencyId: string;
  purpose: 'IDENTITY_DOCUMENT' | 'ADDITIONAL_VERIFICATION';
  documentType?: string | undefined;
  file1: File;
  file2: File;
  additional: boolean;
}

const get = <Answer>(path: string) => legacyFetch.financial(path) as Promise<Answer>;

const post = <Answer = unknown>(path: string, record: object) =>
  legacyFetch.financial(path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(record),
  }) as Promise<Answer>;

function formOf(record: object): FormData {
  const form = new FormData();
  for (const [name, value] of Object.entries(record)) {
    if (value instanceof File) form.append(name, value, value.name);
    else if (value !== undefined && value !== null) form.append(name, String(value));
  }
  return form;
}

/** The user's account with the payment provider, as its pages ask for it. Everything raises on failure. */
export const FinancialApi = {
  getAccount: async (): Promise<FinancialAccount> => {
    const account = await get<Partial<FinancialAccount> | null>('v2/getAccount');
    return { ...unknownAccount, ...account, currency: knownCurrency(account?.currency) };
  },
  getPersonalDetails: async () => (await get<PersonalDetails | null>('v2/getPersonalDetails')) ?? {},
  updatePersonalDetails: (details: PersonalDetailsUpdate) => post('v2/updatePersonalDetails', details),
  uploadDocument: (document: DocumentUpload) =>
    legacyFetch.financial('v2/uploadDocument', { method: 'POST', body: formOf(document) }),

  /** Nothing while there is none. */
  getBankAccount: async () => {
    const account = await get<BankAccountInfo | null>('v2/getBankAccount');
    return account && Object.keys(account).length > 0 ? account : undefined;
  },

  /** Has a code sent by text message, with which the account behind the provider's token is confirmed. */
  saveBankAccount: (token: string) =>
    withIdempotencyId(
      {
        purpose: 'bank account',
        asked: token,
        draw: () => `saveBankAccount-${crypto.randomUUID()}`,
        isRepeated: true,
      },
      (idempotencyId) => post('v2/saveBankAccount?new=true', { token, idempotencyId }),
    ),

  getWalletBalance: async () => (await get<WalletBalance | null>('wallet/getWalletBalance')) ?? {},
  getPayoutFeeDetails: async () => (await get<PayoutFeeDetails | null>('getPayoutFeeDetails')) ?? {},

  /** The same id means the same payout. Gives the name under which it runs. */
  startPayout: async ({ value, currency }: MoneyLike, idempotencyId: string) => {
    const { uuid } = await post<{ uuid: string }>('v2/payout', {
      amount: { value, currency },
      idempotencyId,
    });
    return uuid;
  },

  checkPayoutStatus: (uuid: string) =>
    get<{ status: string }>(`checkPayoutStatus/${encodeURIComponent(uuid)}`),

  askMigration: () => legacyFetch.financial('askMigration', { method: 'POST' }),
};
