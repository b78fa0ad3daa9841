import { JobQueue } from '@/lib/JobQueue';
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

interface PersonalDetailsUpdate {
  firstName: string;
  lastName: string;
  /** YYYY-MM-DD */
  birthday: string;
  address: string;
  city: string;
  postalCode: string;
  /** The last four digits. Only for the US market. */
  ssn: string | null;
}

interface DocumentUpload {
  /** Stays the same if the same pictures are sent again. */
  idempotencyId: string;
  purpose: 'IDENTITY_DOCUMENT' | 'ADDITIONAL_VERIFICATION';
  documentType?: string | undefined;
  file1: File;
  file2: File;
  additional: boolean;
}

const get = <Result>(path: string) => legacyFetch.financial(path) as Promise<Result>;

const post = <Result = unknown>(path: string, record: object) =>
  legacyFetch.financial(path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(record),
  }) as Promise<Result>;

function toFormData(record: object): FormData {
  const form = new FormData();
  for (const [name, value] of Object.entries(record)) {
    if (value instanceof File) form.append(name, value, value.name);
    else if (value !== undefined && value !== null) form.append(name, String(value));
  }
  return form;
}

/** Sends one bank account after the other, because the service keeps the one that it receives last. */
const bankAccountQueue = new JobQueue();

/** Requests about the user's account at the payment provider. All of them reject on failure. */
export const FinancialApi = {
  getAccount: async (): Promise<FinancialAccount> => {
    const account = await get<Partial<FinancialAccount> | null>('v2/getAccount');
    return { ...unknownAccount, ...account, currency: knownCurrency(account?.currency) };
  },
  getPersonalDetails: async () => (await get<PersonalDetails | null>('v2/getPersonalDetails')) ?? {},
  updatePersonalDetails: (details: PersonalDetailsUpdate) => post('v2/updatePersonalDetails', details),
  uploadDocument: (document: DocumentUpload) =>
    legacyFetch.financial('v2/uploadDocument', { method: 'POST', body: toFormData(document) }),

  /** Resolves to undefined if the user has no bank account yet. */
  getBankAccount: async () => {
    const account = await get<BankAccountInfo | null>('v2/getBankAccount');
    return account && Object.keys(account).length > 0 ? account : undefined;
  },

  /**
   * Saves the bank account behind a token of the payment provider. The service then sends the user a text
   * message with a confirmation code.
   */
  saveBankAccount: (token: string) =>
    bankAccountQueue.add(() =>
      withIdempotencyId(
        {
          purpose: 'bank account',
          payload: token,
          createId: () => `saveBankAccount-${crypto.randomUUID()}`,
          isRepeated: true,
        },
        (idempotencyId) => post('v2/saveBankAccount?new=true', { token, idempotencyId }),
      ),
    ),

  getWalletBalance: async () => (await get<WalletBalance | null>('wallet/getWalletBalance')) ?? {},
  getPayoutFeeDetails: async () => (await get<PayoutFeeDetails | null>('getPayoutFeeDetails')) ?? {},

  /** Requests with the same id start only one payout. Resolves with the payout's uuid. */
  startPayout: async ({ value, currency }: MoneyLike, idempotencyId: string) => {
    const { uuid } = await post<{ uuid: string }>('v2/payout', {
      amount: { value, currency },
      idempotencyId,
    });
    return uuid;
  },

  checkPayoutStatus: (uuid: string) =>
    get<{ status?: string } | null>(`checkPayoutStatus/${encodeURIComponent(uuid)}`),

  askMigration: () => legacyFetch.financial('askMigration', { method: 'POST' }),
};
