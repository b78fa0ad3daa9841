/** The payment provider's error codes, grouped by meaning. */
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
  expired: ['document_expired', 'verification_document_expired'],
  grayscale: ['document_failed_greyscale', 'verification_document_failed_greyscale'],
  incomplete: ['document_incomplete', 'verification_document_incomplete'],
  unreadable: ['document_not_readable', 'verification_document_not_readable'],
  tooLarge: ['document_too_large', 'verification_document_too_large'],
  typeUnsupported: ['document_type_not_supported', 'verification_document_type_not_supported'],
  documentFailed: [
    'document_failed_copy',
    'verification_document_failed_copy',
    'verification_document_failed_other',
    'verification_document_fraudulent',
    'verification_document_manipulated',
    'verification_failed_other',
  ],
  failed: ['document_failed_other', 'document_fraudulent', 'document_manipulated', 'failed_other'],
} as const;

/**
 * The group names, from addressMismatch to failed. byCode requires a message for each of them, so
 * a group added to the table makes a call with an incomplete set of words fail to compile.
 */
type Meaning = keyof typeof codes;
/**
 * The union of the codes in all groups; "as const" above keeps them as literals, otherwise this
 * would be just string. In byCode, a group name turns into its codes: { expired: "A" } gives "A"
 * for document_expired and verification_document_expired, and no key "expired". Another name, say
 * some_code, is kept as the code itself. If a code comes up twice, the later entry wins, because
 * Object.fromEntries overwrites.
 */
type Shared = (typeof codes)[Meaning][number];

/**
 * Maps each error code to its message. `words` has one message per group in `codes`, plus messages for single
 * codes.
 */
export const byCode = <Word extends string>(
  words: Record<Meaning | Word, string>,
): Record<Shared | Exclude<Word, Meaning>, string> =>
  Object.fromEntries(
    Object.entries(words).flatMap(([name, text]) =>
      (name in codes ? codes[name as Meaning] : [name]).map((code) => [code, text]),
    ),
  ) as Record<Shared | Exclude<Word, Meaning>, string>;
