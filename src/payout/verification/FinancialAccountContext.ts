import { createContext, use } from 'react';
import {
  type BankAccountInfo,
  type FinancialAccount,
  findRequirement,
  type PersonalDetails,
  type RequirementType,
} from '../FinancialAccount';

/** Base path of the verification pages: standalone, or as a part of the payout flow. */
export type VerificationBase = '/verification' | '/payout/verification';

interface FinancialAccountValue {
  financialAccount: FinancialAccount;
  personalDetails: PersonalDetails;
  bankAccount: BankAccountInfo | undefined;
  base: VerificationBase;
  isPayout: boolean;
  /** Reloads all data after a change, with a short delay for the payment provider. */
  invalidateData: () => void;
  isReloading: boolean;
}

export const FinancialAccountContext = createContext<FinancialAccountValue | undefined>(undefined);

export function useFinancialContext(): FinancialAccountValue {
  const value = use(FinancialAccountContext);
  if (!value) throw new Error('Rendered outside of the verification');
  return value;
}

export const useRequirement = (type: RequirementType) =>
  findRequirement(type, useFinancialContext().financialAccount);
