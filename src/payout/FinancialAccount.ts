import { type Currency, knownCurrency } from '@/lib/Money';

/** What the payment provider has to know about whoever is paid through it. */
export type RequirementType =
  'PERSONAL_DETAILS' | 'BANK_ACCOUNT' | 'IDENTITY_DOCUMENT' | 'ADDITIONAL_DOCUMENT';

/** Missing or refused, being looked at, accepted, or not asked for. */
export type RequirementStatus = 'UNVERIFIED' | 'PENDING' | 'VERIFIED' | 'NOT_NEEDED';

export interface Requirement {
  type: RequirementType;
  status: RequirementStatus;
  /** The provider's reasons for what it refused, each with the personal detail or the requirement that it is about. */
  errors?: { field: string; code: string }[];
  /** The personal details that it still asks for. */
  requiredFields?: string[];
  /** Its reason for refusing the whole. */
  detailsCode?: string;
}

/** The account through which the user is paid, as its provider sees it. */
export interface FinancialAccount {
  status: 'UNVERIFIED' | 'MISSING_INFO' | 'ERROR' | 'PENDING' | 'VERIFIED';
  marketCountry: string;
  currency: Currency;
  paymentEnabled: boolean;
  payoutEnabled: boolean;
  requirements: Requirement[];
}

/** Of somebody whom the payment provider doesn't know, the service may say nothing. */
export const unknownAccount: FinancialAccount = {
  status: 'UNVERIFIED',
  marketCountry: '',
  currency: knownCurrency(undefined),
  paymentEnabled: false,
  payoutEnabled: false,
  requirements: [],
};

/** Who the account's holder is. The social security number is never sent back. */
export interface PersonalDetails {
  firstName?: string;
  lastName?: string;
  /** YYYY-MM-DD */
  birthday?: string;
  address?: string;
  city?: string;
  postalCode?: string;
  ssnProvided?: boolean;
}

/** Where payouts go. */
export interface BankAccountInfo {
  bankName?: string;
  owner?: string;
  last4?: string;
}

/** Missing information and errors have to be mended, too. */
export const isUnverified = ({ status }: Pick<FinancialAccount, 'status'>): boolean =>
  status !== 'PENDING' && status !== 'VERIFIED';

export const isPending = ({ status, requirements }: FinancialAccount): boolean =>
  status === 'PENDING' || requirements.some((one) => one.status === 'PENDING');

export const findRequirement = (type: RequirementType, account: FinancialAccount): Requirement | undefined =>
  account.requirements.find((one) => one.type === type);

export const findFieldError = (field: string, requirement: Requirement | undefined) =>
  requirement?.errors?.find((error) => error.field === field);

/** Whether the provider still asks for a personal detail. */
function isFieldRequested(field: string, requirement: Requirement | undefined): boolean {
  if (!requirement?.requiredFields) return false;
  return requirement.requiredFields.includes(field) || findFieldError(field, requirement) !== undefined;
}

/** The provider's names of the personal details, by what people see as one. */
export const detailFields = {
  firstName: ['PERSONAL_DETAILS_FIRST_NAME'],
  lastName: ['PERSONAL_DETAILS_LAST_NAME'],
  birthday: ['PERSONAL_DETAILS_DOB_DAY', 'PERSONAL_DETAILS_DOB_MONTH', 'PERSONAL_DETAILS_DOB_YEAR'],
  address: [
    'PERSONAL_DETAILS_ADDRESS_CITY',
    'PERSONAL_DETAILS_ADDRESS_LINE1',
    'PERSONAL_DETAILS_ADDRESS_POSTAL_CODE',
    'PERSONAL_DETAILS_ADDRESS_STATE',
  ],
  ssn: ['PERSONAL_DETAILS_SSN'],
} as const;

/** Whether the provider still asks for a part of what people see as one detail, such as the address. */
export const needs = (detail: keyof typeof detailFields, requirement: Requirement | undefined): boolean =>
  detailFields[detail].some((field) => isFieldRequested(field, requirement));
