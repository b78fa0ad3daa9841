/*
 * Describes group owners who each stand at a different point on the way to a withdrawal, and
 * derives their accounts and groups from that one list. payoutPeople turns each entry into an
 * account, and payoutStories gives each a group whose members' payments fill the wallet. The
 * `arrange` callbacks run later, in payoutAccountSeeds, on an account that is already verified, so
 * they only undo or change what makes the case special.
 */
import { type Account, establishedAccount, noRestrictions } from './accounts.ts';
import type { Story } from './groupStories.ts';
import type { PayoutAccount } from './payoutAccounts.ts';
import { shoppers } from './shoppers.ts';
import { daysAgo, inDays } from './time.ts';

/** Group owner with money in the wallet. Most have to complete a step before they can withdraw it. */
export interface PayoutOwner {
  /**
   * Fields left out here are filled in by payoutPeople and establishedAccount.
   */
  person: Partial<Account> & Pick<Account, 'id' | 'email' | 'about' | 'name' | 'surname'>;
  /** Number of months for which two members have paid `price` cents each. 0 for a group without members. */
  months?: number;
  /**
   * payoutStories uses 450 when this is missing, and 3 for missing months. Its defaults replace
   * only undefined, so an explicit 0 is kept.
   */
  price?: number;
  /** The group is closed, and its members have left. */
  isOver?: boolean;
  /** Changes the payout account, which is verified by default. */
  arrange?: (payoutAccount: PayoutAccount) => void;
}

/**
 * Clears the bank and its requirement together, so that the account doesn't count as verified
 * without one. It changes the object passed in and returns nothing.
 */
const removeBankAccount = (payoutAccount: PayoutAccount) => {
  payoutAccount.bank = null;
  payoutAccount.requirements.BANK_ACCOUNT.status = 'UNVERIFIED';
};

/**
 * Takes a verified account back to the point before any data was submitted, but keeps the name and
 * birthday.
 */
function removeSubmittedData(payoutAccount: PayoutAccount) {
  removeBankAccount(payoutAccount);
  const { requirements, details } = payoutAccount;
  // This must be read before ssnProvided is reset below. verifiedAccount sets that flag only for
  // the US, so Ruth has four missing fields and Lea three.
  const missingFields = [
    'ADDRESS_LINE1',
    'ADDRESS_CITY',
    'ADDRESS_POSTAL_CODE',
    ...(details.ssnProvided ? ['SSN'] : []),
  ];
  requirements.PERSONAL_DETAILS.status = 'UNVERIFIED';
  // The prefix gives the same names that newPayoutAccount uses, for example
  // PERSONAL_DETAILS_ADDRESS_CITY.
  requirements.PERSONAL_DETAILS.requiredFields = missingFields.map((name) => `PERSONAL_DETAILS_${name}`);
  requirements.IDENTITY_DOCUMENT.status = 'UNVERIFIED';
  // Writes into the existing details object, because the caller keeps its reference to the
  // account.
  Object.assign(details, { address: '', city: '', postalCode: '', ssnProvided: false });
}

/**
 * Each call builds new objects. The ids must be unique, since payoutAccountSeeds finds the account
 * by id and payoutStories derives the group id from it. An entry without `arrange` keeps its
 * verified payout account.
 */
export const payoutOwners = (): PayoutOwner[] => [
  {
    person: {
      id: 200_121,
      email: 'new-owner@mivelo.test',
      about: 'Has money in the wallet, and has handed in nothing yet',
      name: 'Lea',
      surname: 'Donati',
    },
    arrange: removeSubmittedData,
  },
  {
    person: {
      id: 200_122,
      email: 'refused@mivelo.test',
      about: 'Handed in a document that was refused',
      name: 'Ivo',
      surname: 'Marchesi',
    },
    // The destructured document is the same object as in the payout account, so assigning to its
    // fields changes the account itself.
    arrange({ requirements: { IDENTITY_DOCUMENT: document } }) {
      document.status = 'UNVERIFIED';
      document.errors = [{ field: 'IDENTITY_DOCUMENT', code: 'verification_document_expired' }];
    },
  },
  {
    person: {
      id: 200_123,
      email: 'no-bank@mivelo.test',
      about: 'Is verified, and has no bank account yet',
      name: 'Gaia',
      surname: 'Riva',
    },
    arrange: removeBankAccount,
  },
  {
    person: {
      id: 200_124,
      email: 'no-phone@mivelo.test',
      about: 'Is verified, and has neither a bank account nor a phone number',
      name: 'Dario',
      surname: 'Neri',
      cellphone: null,
    },
    arrange: removeBankAccount,
  },
  {
    person: {
      id: 200_125,
      email: 'small@mivelo.test',
      about: 'Has so little money that each withdrawal costs a fee',
      name: 'Tea',
      surname: 'Piras',
    },
    months: 1,
    price: 350,
  },
  {
    person: {
      id: 200_126,
      email: 'old-account@mivelo.test',
      about: 'Has an account with the former payment provider',
      name: 'Elio',
      surname: 'Costa',
    },
    // The requirements stay verified; only the migration stands between this owner and a
    // withdrawal.
    arrange(payoutAccount) {
      payoutAccount.migrationsStatus = 'TO_MIGRATE';
    },
  },
  {
    person: {
      id: 200_127,
      email: 'frozen@mivelo.test',
      about: 'Has frozen funds',
      name: 'Remo',
      surname: 'Vitale',
      risk: { ...noRestrictions, doPayout: false },
    },
  },
  {
    person: {
      id: 200_128,
      email: 'british@mivelo.test',
      about: 'Is paid in pounds, and has no bank account yet',
      name: 'Alice',
      surname: 'Whitmore',
      marketCountry: 'GB',
      cellphone: '+447700900128',
    },
    arrange: removeBankAccount,
  },
  {
    person: {
      id: 200_129,
      email: 'american@mivelo.test',
      about: 'Is paid in dollars, and has handed in nothing yet',
      name: 'Ruth',
      surname: 'Calloway',
      marketCountry: 'US',
      state: 'Illinois',
      city: 'Chicago',
      cellphone: '+13125550129',
    },
    arrange: removeSubmittedData,
  },
  {
    person: {
      id: 200_130,
      email: 'latam@mivelo.test',
      about: 'Lives where only people can send the money',
      name: 'Mateo',
      surname: 'Quiroga',
      marketCountry: 'UY',
      cellphone: '+59899112230',
    },
  },
  {
    person: {
      id: 200_131,
      email: 'leaver@mivelo.test',
      about: 'Is in no group any more, and has money in the wallet',
      name: 'Irene',
      surname: 'Sforza',
    },
    isOver: true,
  },
  {
    person: {
      id: 200_132,
      email: 'transfer@mivelo.test',
      about: 'Lives in a market that has closed, where the own group has ended',
      name: 'Ximena',
      surname: 'Rojas',
      marketCountry: 'MX',
    },
    price: 7900,
    isOver: true,
  },
  ...shoppers(),
];

export function payoutPeople(): Account[] {
  // The person is spread last, so explicit values win over the phone number built from the id.
  // That includes null, which is how Dario ends up without a phone.
  return payoutOwners().map(({ person }) =>
    establishedAccount({
      cellphone: `+39333${person.id}0`,
      country: person.marketCountry ?? 'IT',
      ...person,
    }),
  );
}

/**
 * Serves as both the closing time of the group and the expiry of its memberships, so members leave
 * exactly when it closes. With 3 months they joined 130 days ago and left 40 days ago, which is 90
 * days. In a group that still runs, they joined 95 days ago and have 25 days left.
 */
const DAYS_SINCE_CLOSING = 40;

/** Private groups that only exist to fill the wallets. */
export const payoutStories = (): Story[] =>
  payoutOwners().map(({ person: { id, name, marketCountry = 'IT' }, months = 3, price = 450, isOver }) => ({
    group: {
      id: id + 200_200,
      ownerId: id,
      planId: 22,
      title: `Netflix, ${name}`,
      description: 'Quattro schermi in Ultra HD.',
      marketCountry,
      price,
      isPublic: false,
      closedAt: isOver ? daysAgo(DAYS_SINCE_CLOSING) : null,
    },
    people: (months === 0 ? [] : marketCountry === 'GB' ? [212_001, 212_002] : [210_003, 210_004]).map(
      (accountId) => ({
        accountId,
        ...(isOver
          ? {
              status: 'ended' as const,
              joinedAt: daysAgo(30 * months + DAYS_SINCE_CLOSING),
              expiresAt: daysAgo(DAYS_SINCE_CLOSING),
            }
          : { joinedAt: daysAgo(30 * months + 5), expiresAt: inDays(25) }),
      }),
    ),
    secret: {},
  }));
