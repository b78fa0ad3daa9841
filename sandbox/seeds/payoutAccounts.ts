import type { Account } from './accounts.ts';
import { payoutOwners } from './payoutStories.ts';

export type RequirementType =
  'PERSONAL_DETAILS' | 'BANK_ACCOUNT' | 'IDENTITY_DOCUMENT' | 'ADDITIONAL_DOCUMENT';

export interface Requirement {
  /** Missing or rejected, under review, accepted, or not required. */
  status: 'UNVERIFIED' | 'PENDING' | 'VERIFIED' | 'NOT_NEEDED';
  requiredFields: string[];
  /** Rejection codes of the payment provider, each with the field or requirement that it refers to. */
  errors: { field: string; code: string }[];
  detailsCode: string | null;
  /**
   * Decision of the payment provider that takes effect at the time `at`. The code is empty if the data is
   * accepted.
   */
  verdict?: { code: string; at: number };
}

interface PersonalDetails {
  firstName: string;
  lastName: string;
  birthday: string | null;
  address: string;
  city: string;
  postalCode: string;
  /** Whether the user has entered a social security number. Only the payment provider stores the number. */
  ssnProvided: boolean;
}

export interface BankAccount {
  bankName: string;
  owner: string;
  last4: string;
  country: string;
  currency: string;
}

/** Bank account that becomes active once the user has entered the confirmation code. */
interface UnconfirmedBankAccount extends BankAccount {
  /** Each save or resend has its own idempotency key and sends one code. */
  idempotencyIds: string[];
}

/** Account of a user at the payment provider. The verification status in the app is derived from it. */
export interface PayoutAccount {
  requirements: Record<RequirementType, Requirement>;
  /** The deadline for missing data has passed. */
  isOverdue: boolean;
  details: PersonalDetails;
  bank: BankAccount | null;
  unconfirmedBank: UnconfirmedBankAccount | null;
  /** Migration from the former payment provider to the current one. */
  migrationsStatus: 'COMPLETED' | 'TO_MIGRATE' | 'WAITING_SUPPORT';
}

const detailNames = [
  'FIRST_NAME',
  'LAST_NAME',
  'DOB_DAY',
  'DOB_MONTH',
  'DOB_YEAR',
  'ADDRESS_LINE1',
  'ADDRESS_CITY',
  'ADDRESS_POSTAL_CODE',
].map((name) => `PERSONAL_DETAILS_${name}`);

const requirement = (status: Requirement['status'], requiredFields: string[] = []): Requirement => ({
  status,
  requiredFields,
  errors: [],
  detailsCode: null,
});

type Person = Pick<Account, 'name' | 'surname' | 'birthday' | 'city' | 'marketCountry'>;

/** Creates the payout account of a user who hasn't submitted anything yet. */
export const newPayoutAccount = ({
  name,
  surname,
  birthday,
  city,
  marketCountry,
}: Person): PayoutAccount => ({
  requirements: {
    PERSONAL_DETAILS: requirement(
      'UNVERIFIED',
      marketCountry === 'US' ? [...detailNames, 'PERSONAL_DETAILS_SSN'] : detailNames,
    ),
    BANK_ACCOUNT: requirement('UNVERIFIED'),
    IDENTITY_DOCUMENT: requirement('UNVERIFIED'),
    ADDITIONAL_DOCUMENT: requirement('NOT_NEEDED'),
  },
  isOverdue: false,
  details: {
    firstName: name,
    lastName: surname,
    birthday,
    address: '',
    city: city ?? '',
    postalCode: '',
    ssnProvided: false,
  },
  bank: null,
  unconfirmedBank: null,
  migrationsStatus: 'COMPLETED',
});

/** Bank and address of verified users, by market. */
export const sampleDetailsByMarket: Record<
  string,
  { bankName: string; currency: string; address: string; postalCode: string; city: string }
> = {
  IT: {
    bankName: 'Banca Aurora',
    currency: 'EUR',
    address: 'Via dei Tigli 12',
    postalCode: '20121',
    city: 'Milano',
  },
  ES: {
    bankName: 'Banco Poniente',
    currency: 'EUR',
    address: 'Calle del Olmo 8',
    postalCode: '28012',
    city: 'Madrid',
  },
  GB: {
    bankName: 'Northgate Bank',
    currency: 'GBP',
    address: '5 Elm Row',
    postalCode: 'LS1 4AP',
    city: 'Leeds',
  },
  US: {
    bankName: 'Lakeside Bank',
    currency: 'USD',
    address: '40 Cedar Street',
    postalCode: '60601',
    city: 'Chicago',
  },
  PT: {
    bankName: 'Banco do Cais',
    currency: 'EUR',
    address: 'Rua do Sol 3',
    postalCode: '1200-456',
    city: 'Lisboa',
  },
};

function verifiedAccount(account: Account): PayoutAccount {
  const unverifiedAccount = newPayoutAccount(account);
  const country = sampleDetailsByMarket[account.marketCountry] ? account.marketCountry : 'IT';
  const { bankName, currency, address, postalCode, city } = sampleDetailsByMarket[
    country
  ] as (typeof sampleDetailsByMarket)[string];
  return {
    ...unverifiedAccount,
    requirements: {
      PERSONAL_DETAILS: requirement('VERIFIED'),
      BANK_ACCOUNT: requirement('VERIFIED'),
      IDENTITY_DOCUMENT: requirement('VERIFIED'),
      ADDITIONAL_DOCUMENT: requirement('NOT_NEEDED'),
    },
    details: {
      ...unverifiedAccount.details,
      address,
      postalCode,
      city: account.city ?? city,
      ssnProvided: country === 'US',
    },
    bank: {
      bankName,
      owner: `${account.name} ${account.surname}`,
      last4: String(account.id % 10_000).padStart(4, '0'),
      country,
      currency,
    },
  };
}

/**
 * Users with a phone number are already verified. The others start the verification with their first payout.
 */
export function payoutAccountSeeds(accounts: Account[]) {
  const payoutAccounts: Record<number, PayoutAccount> = {};
  for (const account of accounts) {
    payoutAccounts[account.id] = account.cellphone ? verifiedAccount(account) : newPayoutAccount(account);
  }
  const overdue = payoutAccounts[200_107];
  if (overdue) overdue.isOverdue = true;
  for (const { person, arrange } of payoutOwners()) {
    const account = accounts.find(({ id }) => id === person.id);
    if (!account) continue;
    const payoutAccount = verifiedAccount(account);
    arrange?.(payoutAccount);
    payoutAccounts[account.id] = payoutAccount;
  }
  return {
    payoutAccounts,
    /** Decision of the payment provider on submitted data, and its delay in seconds. */
    verdict: { code: '', seconds: 10 },
    /** Processed uploads, each as account id and idempotency key. */
    documents: [] as string[],
  };
}
