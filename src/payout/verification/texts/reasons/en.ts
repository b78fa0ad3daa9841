import { byCode } from './byCode';

const texts = {
  StripeError: byCode({
    addressMismatch: 'The address shown on the document does not match the provided address',
    birthdayMismatch: 'The date of birth shown on the document does not match the provided date of birth',
    numberMismatch: 'The document number does not match the provided document number',
    nameMismatch: 'The name shown on the document does not match the provided name',
    nationalityMismatch: 'The nationality shown on the document does not match the provided nationality',
    photoMismatch: 'The photo shown on the document does not correspond to the requested photo',
    invalidDocument: 'Invalid document',
    document_corrupt: 'The image provided is invalid',
    expired: 'Document expired',
    grayscale: 'Unable to verify a grayscale document',
    incomplete: 'The document provided is incomplete',
    unreadable: 'Document provided not readable',
    tooLarge: 'Invalid document: image too large',
    typeUnsupported: 'Document type not supported',
    document_country_not_supported: 'Country not supported',
    verification_document_country_not_supported: 'The Country shown on the document is not supported',
    document_missing_back: 'Back of the document missing',
    document_missing_front: 'Front of the document missing',
    verification_document_missing_back: 'The back of the document is missing',
    verification_document_missing_front: 'The front of the document is missing',
    verification_document_address_missing: 'Address missing on the document provided',
    verification_document_id_number_missing: 'The document number is missing',
    verification_document_name_missing: 'Name missing on the provided document',
    document_not_uploaded: 'Document not uploaded',
    verification_document_not_uploaded: 'Document not provided',
    invalid_street_address: 'Invalid address',
    invalid_value_other: 'Invalid information',
    failed_keyed_identity: 'The name provided cannot be verified',
    verification_failed_keyed_identity: 'The name provided can’t be verified',
    verification_failed_keyed_match: 'Unable to verify the information provided',
    verification_failed_document_match:
      'Some information provided does not correspond to the information shown on the document',
    verification_failed_id_number_match:
      'The number shown on the document does not match the document number provided',
    verification_failed_business_iec_number: 'Importer Exporter Code (IEC) verification failed',
    documentFailed: 'Document verification failed',
    failed: 'Verification failed',
    document_failed_test_mode: 'document_failed_test_mode',
  }),
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'payout/verification/reasons': typeof texts;
  }
}
