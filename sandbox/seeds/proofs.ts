/** How an owner can show that the subscription is really there. */
type ProofKind = 'RECEIPT' | 'VAULTLET' | 'TRANSACTION';

export interface Proof {
  id: number;
  groupId: number;
  kind: ProofKind;
  status: 'PENDING_VERIFICATION' | 'ACCEPTED' | 'REFUSED';
  /** What the operator reads. */
  what: string;
  /** A receipt, as it was sent. */
  file?: File;
}

/** What a bank tells of an account, as the provider hands it on. */
export interface BankTransaction {
  id: number;
  valueDate: string;
  transactionAmount: { amount: string; currency: string };
  remittanceInformationUnstructured: string;
  creditorName: string | null;
  debtorName: string | null;
}

/** How the import of an account's transactions ends, if it does. */
export const importCourses = ['SUCCESS', 'FAILED', 'NO_TRANSACTIONS', 'ENDLESS'] as const;
export type ImportCourse = (typeof importCourses)[number];

/** Somebody's way to a bank. The bank sends the browser back with its reference. */
export interface BankConnection {
  ref: string;
  accountId: number;
  bankId: string;
  redirectUrl: string;
  /** What came of it at the bank; missing until somebody has agreed there. */
  course?: ImportCourse;
  /** How many times the app asks for the import before it has ended; missing until it has begun. */
  waits?: number;
  transactions: BankTransaction[];
}

export const proofSeeds = () => ({
  proofs: [] as Proof[],
  bankConnections: [] as BankConnection[],
});
