export type DocumentType =
  | 'PASSPORT'
  | 'DRIVING_LICENSE'
  | 'IDENTITY_CARD'
  | 'DIGITAL_IDENTITY_CARD'
  | 'BOAT_LICENSE'
  | 'WEAPON_LICENSE'
  | 'PENSION_BOOK'
  | 'STATE_ISSUED_CARD'
  | 'RESIDENT_PERMIT_US'
  | 'BORDER_CROSSING_CARD'
  | 'CHILD_CARD'
  | 'NYC_CARD'
  | 'US_VISA_CARD'
  | 'BIRTH_CERTIFICATE'
  | 'RESIDENT_PERMIT'
  | 'CITIZEN_CARD'
  | 'ELECTORAL_ID'
  | 'VALIDATE_UK';

const europeanDocuments: readonly DocumentType[] = ['PASSPORT', 'DRIVING_LICENSE', 'RESIDENT_PERMIT'];

const documentsByMarket: Readonly<Record<string, readonly DocumentType[]>> = {
  IT: [
    'IDENTITY_CARD',
    'DIGITAL_IDENTITY_CARD',
    'PASSPORT',
    'DRIVING_LICENSE',
    'WEAPON_LICENSE',
    'BOAT_LICENSE',
    'PENSION_BOOK',
  ],
  US: [
    'PASSPORT',
    'DRIVING_LICENSE',
    'IDENTITY_CARD',
    'STATE_ISSUED_CARD',
    'RESIDENT_PERMIT_US',
    'BORDER_CROSSING_CARD',
    'CHILD_CARD',
    'NYC_CARD',
    'US_VISA_CARD',
    'BIRTH_CERTIFICATE',
  ],
  ES: [
    'PASSPORT',
    'DRIVING_LICENSE',
    'IDENTITY_CARD',
    'RESIDENT_PERMIT',
    'CITIZEN_CARD',
    'ELECTORAL_ID',
    'VALIDATE_UK',
  ],
  GB: ['PASSPORT', 'DRIVING_LICENSE', 'IDENTITY_CARD', 'RESIDENT_PERMIT'],
  ...Object.fromEntries(
    'AT BE BG CY CZ DE DK EE FI FR GR HU IE LT LU MT NL PL PT RO SE SI SK'
      .split(' ')
      .map((country) => [country, europeanDocuments]),
  ),
};

/** Documents that the payment provider accepts in a market. */
export const acceptedDocuments = (marketCountry: string): readonly DocumentType[] =>
  documentsByMarket[marketCountry] ?? [];

/** Documents that users often send although the provider always rejects them. */
export const refusedDocuments = [
  'RENTAL_AGREEMENT',
  'SERVICE_ACCEPTANCE_LETTER',
  'PRIVATE_BILL_LETTER',
  'PHONE_BILL',
] as const;
