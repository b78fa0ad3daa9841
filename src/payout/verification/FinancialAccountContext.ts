import { createContext, type RefObject, use } from 'react';
import {
  type BankAccountInfo,
  type FinancialAccount,
  findRequirement,
  type PersonalDetails,
  type RequirementType,
} from '../FinancialAccount';
import type { TypedDetails } from './personal/TypedDetails';

/** Where the pages of the verification lie: by themselves, or on the way to a payout. */
export type VerificationBase = '/verification' | '/payout/verification';

interface FinancialAccountValue {
  financialAccount: FinancialAccount;
  personalDetails: PersonalDetails;
  /** Nothing while there is none. */
  bankAccount: BankAccountInfo | undefined;
  /** Begins the address of each page: `${base}/details`. */
  base: VerificationBase;
  isPayout: boolean;
  /** After a change: loads all three again, once the payment provider has had a moment. */
  invalidateData: () => void;
  /** That is under way. */
  isReloading: boolean;
  /** Of the personal details, for as long as the verification is open. */
  draft: RefObject<TypedDetails | undefined>;
}

export const FinancialAccountContext = createContext<FinancialAccountValue | undefined>(undefined);

/** What the pages of the verification show. */
export function useFinancialContext(): FinancialAccountValue {
  const value = use(FinancialAccountContext);
  if (!value) throw new Error('The page belongs into the verification');
  return value;
}

export const useRequirement = (type: RequirementType) =>
  findRequirement(type, useFinancialContext().financialAccount);
