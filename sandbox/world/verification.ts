import type { Account } from '../seeds/accounts.ts';
import { newPayoutAccount, type PayoutAccount, type RequirementType } from '../seeds/payoutAccounts.ts';
import { state } from '../state.ts';

export function payoutAccountOf(account: Account): PayoutAccount {
  state.payoutAccounts[account.id] ??= newPayoutAccount(account);
  return state.payoutAccounts[account.id] as PayoutAccount;
}

/** Where the money goes says nothing about who somebody is. */
const aboutThePerson: RequirementType[] = ['PERSONAL_DETAILS', 'IDENTITY_DOCUMENT', 'ADDITIONAL_DOCUMENT'];

/** The requirement that is furthest from done speaks for the account. */
export function verificationOf({ requirements }: PayoutAccount): 'UNVERIFIED' | 'PENDING' | 'VERIFIED' {
  const found = aboutThePerson.map((type) => requirements[type].status);
  return (['UNVERIFIED', 'PENDING'] as const).find((status) => found.includes(status)) ?? 'VERIFIED';
}

/** Whether somebody is known to be who they say. */
export const isIdentified = (account: Account): boolean =>
  verificationOf(payoutAccountOf(account)) === 'VERIFIED';

/** The names by which the app hears what has to be handed in before anything else. */
export function overdueOf({ isOverdue, requirements }: PayoutAccount): string[] {
  const { PERSONAL_DETAILS: details, IDENTITY_DOCUMENT: document, ADDITIONAL_DOCUMENT: other } = requirements;
  const isMissing = (field: RegExp) =>
    details.status === 'UNVERIFIED' && details.requiredFields.some((name) => field.test(name));
  const names = {
    name: isMissing(/_NAME$/),
    birthday: isMissing(/_DOB_/),
    address: isMissing(/_ADDRESS_/),
    ssn: isMissing(/_SSN$/),
    document: document.status === 'UNVERIFIED' || other.status === 'UNVERIFIED',
  };
  return isOverdue ? Object.keys(names).filter((name) => names[name as keyof typeof names]) : [];
}
