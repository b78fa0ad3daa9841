type ProofKind = 'RECEIPT' | 'VAULTLET' | 'TRANSACTION';

export interface Proof {
  id: number;
  groupId: number;
  kind: ProofKind;
  status: 'PENDING_VERIFICATION' | 'ACCEPTED' | 'REFUSED';
  /** Description for the operator. */
  what: string;
  file?: File;
}

/** Transaction of a bank account, in the format of the account information service. */
export interface BankTransaction {
  id: number;
  valueDate: string;
  transactionAmount: { amount: string; currency: string };
  remittanceInformationUnstructured: string;
  creditorName: string | null;
  debtorName: string | null;
}

/** Results of importing the transactions of an account. An "ENDLESS" import never completes. */
export const importResults = ['SUCCESS', 'FAILED', 'NO_TRANSACTIONS', 'ENDLESS'] as const;
export type ImportResult = (typeof importResults)[number];

/** Request to read a bank account. The bank redirects to the app with `ref`. */
export interface BankConnection {
  ref: string;
  accountId: number;
  bankId: string;
  redirectUrl: string;
  /** Result of the import. Undefined until the user has agreed at the bank. */
  importResult?: ImportResult;
  /** Remaining polls until the import completes. Undefined until the import has started. */
  pollsLeft?: number;
  transactions: BankTransaction[];
}

export const proofSeeds = () => ({
  proofs: [] as Proof[],
  bankConnections: [] as BankConnection[],
});
