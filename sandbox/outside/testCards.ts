/** Outcome of a payment, which the app polls for. */
export interface PaymentCourse {
  /** Polls until the payment completes, or "for ever" if it stays pending. */
  waits?: number | 'for ever';
  asksBank?: boolean;
  /** Error code of the payment provider. */
  refusal?: string;
}

export interface TestCard {
  number: string;
  brand: 'visa' | 'mastercard' | 'amex';
  what: string;
  /** Outcome of saving the card. Succeeds if omitted. */
  saving?: Omit<PaymentCourse, 'waits'>;
  paying?: PaymentCourse;
}

/** Cards that the payment provider's stand-in accepts, with any future expiry date and any security code. */
export const testCards: TestCard[] = [
  { number: '4242424242424242', brand: 'visa', what: 'Pays' },
  { number: '5555555555554444', brand: 'mastercard', what: 'Pays' },
  { number: '378282246310005', brand: 'amex', what: 'Pays' },
  {
    number: '4000002500003155',
    brand: 'visa',
    what: 'The bank asks when it is saved',
    saving: { asksBank: true },
  },
  {
    number: '4000002760003184',
    brand: 'visa',
    what: 'The bank asks at each payment',
    paying: { asksBank: true },
  },
  {
    number: '4000000000000002',
    brand: 'visa',
    what: 'Declined when it is saved',
    saving: { refusal: 'card_declined' },
  },
  {
    number: '4000000000000127',
    brand: 'visa',
    what: 'Wrong security code when it is saved',
    saving: { refusal: 'incorrect_cvc' },
  },
  {
    number: '4000000000000341',
    brand: 'visa',
    what: 'Declined when it pays',
    paying: { refusal: 'card_declined' },
  },
  {
    number: '4000000000009995',
    brand: 'visa',
    what: 'Has too little money',
    paying: { refusal: 'insufficient_funds' },
  },
  {
    number: '4000000000000069',
    brand: 'visa',
    what: 'Has expired when it pays',
    paying: { refusal: 'expired_card' },
  },
  {
    number: '4000000000000077',
    brand: 'visa',
    what: 'Pays after the app has asked twelve times',
    paying: { waits: 12 },
  },
  {
    number: '4000000000005126',
    brand: 'visa',
    what: 'Never tells whether it pays',
    paying: { waits: 'for ever' },
  },
];

/** The last four digits are unique among the test cards. */
export const testCardOf = (last4: string): TestCard | undefined =>
  testCards.find(({ number }) => number.endsWith(last4));
