import type { Account } from '../seeds/accounts.ts';
import {
  newPayoutAccount,
  type PayoutAccount,
  type Requirement,
  type RequirementType,
} from '../seeds/payoutAccounts.ts';
import { state } from '../state.ts';

/** Fields that an error code refers to. Other codes concern all personal details. */
const fieldsByCode: [RegExp, string][] = [
  [/address/, 'ADDRESS_LINE1'],
  [/dob/, 'DOB_DAY'],
  [/id_number/, 'SSN'],
  [/name|keyed_identity/, 'FIRST_NAME'],
];

function rejectRequirement(type: RequirementType, requirement: Requirement, code: string): void {
  requirement.status = 'UNVERIFIED';
  if (type !== 'PERSONAL_DETAILS') {
    requirement.errors = [{ field: type, code }];
    return;
  }
  const detailName = fieldsByCode.find(([pattern]) => pattern.test(code))?.[1];
  const field = `PERSONAL_DETAILS_${detailName}`;
  requirement.requiredFields = detailName ? [field] : [];
  requirement.errors = detailName ? [{ field, code }] : [];
  requirement.detailsCode = detailName ? null : code;
}

/** The user's account with the payment provider, including verification results that are due. */
export function payoutAccountOf(account: Account): PayoutAccount {
  state.payoutAccounts[account.id] ??= newPayoutAccount(account);
  const payoutAccount = state.payoutAccounts[account.id] as PayoutAccount;
  for (const [type, requirement] of Object.entries(payoutAccount.requirements)) {
    const { verdict } = requirement;
    if (!verdict || verdict.at > Date.now()) continue;
    delete requirement.verdict;
    if (verdict.code) rejectRequirement(type as RequirementType, requirement, verdict.code);
    else requirement.status = 'VERIFIED';
  }
  return payoutAccount;
}

export function submitRequirement(account: Account, type: RequirementType): void {
  const { code, seconds } = state.verdict;
  payoutAccountOf(account).requirements[type] = {
    status: 'PENDING',
    requiredFields: [],
    errors: [],
    detailsCode: null,
    verdict: { code, at: Date.now() + seconds * 1000 },
  };
}

/** Requirements for a verified identity. The bank account isn't one of them. */
const identityRequirements: RequirementType[] = [
  'PERSONAL_DETAILS',
  'IDENTITY_DOCUMENT',
  'ADDITIONAL_DOCUMENT',
];

/** The requirement with the least progress determines the status. */
export function verificationStatusOf({ requirements }: PayoutAccount): 'UNVERIFIED' | 'PENDING' | 'VERIFIED' {
  const statuses = identityRequirements.map((type) => requirements[type].status);
  return (['UNVERIFIED', 'PENDING'] as const).find((status) => statuses.includes(status)) ?? 'VERIFIED';
}

export const hasVerifiedIdentity = (account: Account): boolean =>
  verificationStatusOf(payoutAccountOf(account)) === 'VERIFIED';

/** Names of overdue data, as the app expects them. */
export function overdueDataOf({ isOverdue, requirements }: PayoutAccount): string[] {
  const {
    PERSONAL_DETAILS: personalDetails,
    IDENTITY_DOCUMENT: identityDocument,
    ADDITIONAL_DOCUMENT: additionalDocument,
  } = requirements;
  const isMissing = (pattern: RegExp) =>
    personalDetails.status === 'UNVERIFIED' &&
    personalDetails.requiredFields.some((name) => pattern.test(name));
  const missingData = {
    name: isMissing(/_NAME$/),
    birthday: isMissing(/_DOB_/),
    address: isMissing(/_ADDRESS_/),
    ssn: isMissing(/_SSN$/),
    document: identityDocument.status === 'UNVERIFIED' || additionalDocument.status === 'UNVERIFIED',
  };
  return isOverdue
    ? Object.keys(missingData).filter((name) => missingData[name as keyof typeof missingData])
    : [];
}
