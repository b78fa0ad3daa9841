import { type Currency, knownCurrency } from '@/lib/Money';

/** Information that the payment provider requires from anyone who receives payouts. */
export type RequirementType =
  'PERSONAL_DETAILS' | 'BANK_ACCOUNT' | 'IDENTITY_DOCUMENT' | 'ADDITIONAL_DOCUMENT';

/** `UNVERIFIED` means missing or rejected. */
export type RequirementStatus = 'UNVERIFIED' | 'PENDING' | 'VERIFIED' | 'NOT_NEEDED';

export interface Requirement {
  type: RequirementType;
  status: RequirementStatus;
  /** The provider's reasons for a rejection, each with the field or the requirement concerned. */
  errors?: { field: string; code: string }[];
  /** Personal details that the provider still requires. */
  requiredFields?: string[];
  /** Error code that applies to the whole requirement. */
  detailsCode?: string;
}

/** The user's account at the payment provider. */
export interface FinancialAccount {
  status: 'UNVERIFIED' | 'MISSING_INFO' | 'ERROR' | 'PENDING' | 'VERIFIED';
  marketCountry: string;
  currency: Currency;
  paymentEnabled: boolean;
  payoutEnabled: boolean;
  requirements: Requirement[];
}

/** Default values: the service may return null if the payment provider doesn't know the user. */
export const unknownAccount: FinancialAccount = {
  status: 'UNVERIFIED',
  marketCountry: '',
  currency: knownCurrency(undefined),
  paymentEnabled: false,
  payoutEnabled: false,
  requirements: [],
};

/** Personal details of the account's owner. The service never returns the social security number. */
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

export interface BankAccountInfo {
  bankName?: string;
  owner?: string;
  last4?: string;
}

/** Includes accounts with missing information or errors. */
export const isUnverified = ({ status }: Pick<FinancialAccount, 'status'>): boolean =>
  status !== 'PENDING' && status !== 'VERIFIED';

export const isPending = ({ status, requirements }: FinancialAccount): boolean =>
  status === 'PENDING' || requirements.some((one) => one.status === 'PENDING');

export const findRequirement = (type: RequirementType, account: FinancialAccount): Requirement | undefined =>
  account.requirements.find((one) => one.type === type);

export const findFieldError = (field: string, requirement: Requirement | undefined) =>
  requirement?.errors?.find((error) => error.field === field);

function isFieldRequested(field: string, requirement: Requirement | undefined): boolean {
  if (!requirement?.requiredFields) return false;
  return requirement.requiredFields.includes(field) || findFieldError(field, requirement) !== undefined;
}

/** The provider's field names for each personal detail. */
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

/** Whether the provider still requires any part of a personal detail, e.g. the city of the address. */
export const isDetailRequired = (
  detail: keyof typeof detailFields,
  requirement: Requirement | undefined,
): boolean => detailFields[detail].some((field) => isFieldRequested(field, requirement));
