interface TestAccount {
  /** As users enter it: an IBAN, or a sort code or routing number followed by the account number. */
  number: string;
  what: string;
  /** Error code of the payment provider. */
  refusal?: string;
  /** Error code of the back end, which refuses to save the account. */
  saving?: string;
}

/** Bank accounts for testing. Any other valid number is accepted, too. */
export const testAccounts: TestAccount[] = [
  { number: 'IT60X0542811101000000123456', what: 'Works' },
  { number: '108800 00012345', what: 'Works in the United Kingdom' },
  { number: '110000000 000123456789', what: 'Works in the United States' },
  { number: 'IT10X0542811101000000000002', what: 'Declined by the bank', refusal: 'bank_account_declined' },
  { number: 'IT80X0542811101000000000003', what: 'Can’t be used', refusal: 'bank_account_unusable' },
  { number: 'IT53X0542811101000000000004', what: 'Is of another user', saving: 'BANK_ACCOUNT_ALREADY_SAVED' },
  {
    number: '108800 00012348',
    what: 'Can’t be used in the United Kingdom',
    refusal: 'bank_account_unusable',
  },
  { number: '110000000 000111111113', what: 'Closed, in the United States', refusal: 'no_account' },
];

export const testAccountOf = (number: string): TestAccount | undefined =>
  testAccounts.find((one) => one.number.split(' ').at(-1) === number.toUpperCase());
