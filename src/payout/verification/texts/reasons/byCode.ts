/** Why the payment provider refuses something: its codes, by what they mean to people. */
const codes = {
  addressMismatch: [
    'document_address_mismatch',
    'verification_document_address_mismatch',
    'verification_failed_address_match',
  ],
  birthdayMismatch: ['document_dob_mismatch', 'verification_document_dob_mismatch'],
  numberMismatch: ['document_id_number_mismatch', 'verification_document_id_number_mismatch'],
  nameMismatch: [
    'document_name_mismatch',
    'verification_document_name_mismatch',
    'verification_failed_name_match',
  ],
  nationalityMismatch: ['document_nationality_mismatch', 'verification_document_nationality_mismatch'],
  photoMismatch: ['document_photo_mismatch', 'verification_document_photo_mismatch'],
  invalidDocument: [
    'document_duplicate_type',
    'document_invalid',
    'invalid_address_city_state_postal_code',
    'verification_document_corrupt',
    'verification_document_duplicate_type',
    'verification_document_failed_test_mode',
    'verification_document_invalid',
  ],
  invalidImage: ['document_corrupt'],
  expired: ['document_expired', 'verification_document_expired'],
  grayscale: ['document_failed_greyscale', 'verification_document_failed_greyscale'],
  incomplete: ['document_incomplete', 'verification_document_incomplete'],
  unreadable: ['document_not_readable', 'verification_document_not_readable'],
  tooLarge: ['document_too_large', 'verification_document_too_large'],
  typeUnsupported: ['document_type_not_supported', 'verification_document_type_not_supported'],
  countryUnsupported: ['document_country_not_supported'],
  documentCountryUnsupported: ['verification_document_country_not_supported'],
  backMissing: ['document_missing_back'],
  frontMissing: ['document_missing_front'],
  documentBackMissing: ['verification_document_missing_back'],
  documentFrontMissing: ['verification_document_missing_front'],
  addressMissing: ['verification_document_address_missing'],
  numberMissing: ['verification_document_id_number_missing'],
  nameMissing: ['verification_document_name_missing'],
  notUploaded: ['document_not_uploaded'],
  notProvided: ['verification_document_not_uploaded'],
  invalidAddress: ['invalid_street_address'],
  invalidInformation: ['invalid_value_other'],
  nameUnverifiable: ['failed_keyed_identity'],
  keyedNameUnverifiable: ['verification_failed_keyed_identity'],
  informationUnverifiable: ['verification_failed_keyed_match'],
  informationMismatch: ['verification_failed_document_match'],
  documentNumberMismatch: ['verification_failed_id_number_match'],
  businessNumber: ['verification_failed_business_iec_number'],
  documentFailed: [
    'document_failed_copy',
    'verification_document_failed_copy',
    'verification_document_failed_other',
    'verification_document_fraudulent',
    'verification_document_manipulated',
    'verification_failed_other',
  ],
  failed: ['document_failed_other', 'document_fraudulent', 'document_manipulated', 'failed_other'],
  testMode: ['document_failed_test_mode'],
} as const;

type Meaning = keyof typeof codes;
type Code = (typeof codes)[Meaning][number];

/** The same words for every code that means the same. */
export const byCode = (words: Record<Meaning, string>): Record<Code, string> =>
  Object.fromEntries(
    Object.entries(codes).flatMap(([meaning, same]) => same.map((code) => [code, words[meaning as Meaning]])),
  ) as Record<Code, string>;
