import type { Account } from './accounts.ts';
import { payoutOwners } from './payoutStories.ts';

/** What the payment provider has to know about whoever receives money. */
export type RequirementType =
  'PERSONAL_DETAILS' | 'BANK_ACCOUNT' | 'IDENTITY_DOCUMENT' | 'ADDITIONAL_DOCUMENT';

export interface Requirement {
  /** Nothing handed in or refused, being looked at, accepted, or not asked for. */
  status: 'UNVERIFIED' | 'PENDING' | 'VERIFIED' | 'NOT_NEEDED';
  /** Single personal details that are still to come, or that were refused. */
  requiredFields: string[];
  /** The provider's reasons for what it refused, each with the detail or the requirement that it is about. */
  errors: { field: string; code: string }[];
  /** Its reason for refusing the whole. */
  detailsCode: string | null;
  /** What the provider is going to say of what was handed in: the code of a refusal, or an empty one. */
  verdict?: { code: string; at: number };
}

interface PersonalDetails {
  firstName: string;
  lastName: string;
  birthday: string | null;
  address: string;
  city: string;
  postalCode: string;
  /** The number itself stays with the provider. */
  ssnProvided: boolean;
}

/** Where payouts go. */
export interface BankAccount {
  bankName: string;
  owner: string;
  last4: string;
  country: string;
  currency: string;
}

/** One that counts as soon as its code has come back. */
interface UnconfirmedBankAccount extends BankAccount {
  /** Each save or resend has an id, and sends one code. */
  idempotencyIds: string[];
}

/** Somebody's account with the payment provider. All that the app hears about a verification follows from it. */
export interface PayoutAccount {
  requirements: Record<RequirementType, Requirement>;
  /** The time to hand in what is missing is over. */
  isOverdue: boolean;
  details: PersonalDetails;
  bank: BankAccount | null;
  unconfirmedBank: UnconfirmedBankAccount | null;
  /** Whether it has moved from the former provider to today's. */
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

/** Of somebody who has handed in nothing yet. */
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

/** A bank and an address of each market. */
export const places: Record<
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

function verified(account: Account): PayoutAccount {
  const fresh = newPayoutAccount(account);
  const country = places[account.marketCountry] ? account.marketCountry : 'IT';
  const { bankName, currency, address, postalCode, city } = places[country] as (typeof places)[string];
  return {
    ...fresh,
    requirements: {
      PERSONAL_DETAILS: requirement('VERIFIED'),
      BANK_ACCOUNT: requirement('VERIFIED'),
      IDENTITY_DOCUMENT: requirement('VERIFIED'),
      ADDITIONAL_DOCUMENT: requirement('NOT_NEEDED'),
    },
    details: {
      ...fresh.details,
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

/** Whoever gave a phone number has been through the verification, too. The others begin with their first payout. */
export function payoutAccountSeeds(accounts: Account[]) {
  const payoutAccounts: Record<number, PayoutAccount> = {};
  for (const account of accounts) {
    payoutAccounts[account.id] = account.cellphone ? verified(account) : newPayoutAccount(account);
  }
  const overdue = payoutAccounts[200_107];
  if (overdue) overdue.isOverdue = true;
  for (const { person, arrange } of payoutOwners()) {
    const account = accounts.find(({ id }) => id === person.id);
    if (!account) continue;
    const payoutAccount = verified(account);
    arrange?.(payoutAccount);
    payoutAccounts[account.id] = payoutAccount;
  }
  return {
    payoutAccounts,
    /** How the payment provider decides on what people hand in, and how long that takes it. */
    verdict: { code: '', seconds: 10 },
    /** Accounts with the ids of the documents that have arrived. */
    documents: [] as string[],
  };
}
