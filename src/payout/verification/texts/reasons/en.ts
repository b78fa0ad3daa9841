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
    invalidImage: 'The image provided is invalid',
    expired: 'Document expired',
    grayscale: 'Unable to verify a grayscale document',
    incomplete: 'The document provided is incomplete',
    unreadable: 'Document provided not readable',
    tooLarge: 'Invalid document: image too large',
    typeUnsupported: 'Document type not supported',
    countryUnsupported: 'Country not supported',
    documentCountryUnsupported: 'The Country shown on the document is not supported',
    backMissing: 'Back of the document missing',
    frontMissing: 'Front of the document missing',
    documentBackMissing: 'The back of the document is missing',
    documentFrontMissing: 'The front of the document is missing',
    addressMissing: 'Address missing on the document provided',
    numberMissing: 'The document number is missing',
    nameMissing: 'Name missing on the provided document',
    notUploaded: 'Document not uploaded',
    notProvided: 'Document not provided',
    invalidAddress: 'Invalid address',
    invalidInformation: 'Invalid information',
    nameUnverifiable: 'The name provided cannot be verified',
    keyedNameUnverifiable: 'The name provided can’t be verified',
    informationUnverifiable: 'Unable to verify the information provided',
    informationMismatch: "Some information doesn't match the document",
    documentNumberMismatch: 'The number shown on the document does not match the document number provided',
    businessNumber: 'Importer Exporter Code (IEC) verification failed',
    documentFailed: 'Document verification failed',
    failed: 'Verification failed',
    testMode: 'document_failed_test_mode',
  }),
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'payout/verification/reasons': typeof texts;
  }
}
