/**
 * Holds the English wording for choosing, photographing and uploading a document. The names in
 * this first table are spread into two lists below, so a label changed here changes in both,
 * unless a list sets its own. The type inferred from the result is what the translations are
 * checked against. A document added here is therefore required in each language, in both lists.
 */
const accepted = {
  PASSPORT: 'Passport',
  DRIVING_LICENSE: 'Driver’s license',
  IDENTITY_CARD: 'Paper identity card',
  DIGITAL_IDENTITY_CARD: 'Digital Identity card',
  BOAT_LICENSE: 'Boat license',
  WEAPON_LICENSE: 'Weapons license',
  PENSION_BOOK: 'Pension book',
  STATE_ISSUED_CARD: 'State issued ID card',
  RESIDENT_PERMIT_US: 'Resident permit ID / U.S. Green Card',
  BORDER_CROSSING_CARD: 'Border crossing card',
  CHILD_CARD: 'Child ID card',
  NYC_CARD: 'NYC card',
  US_VISA_CARD: 'U.S. visa card',
  BIRTH_CERTIFICATE: 'Birth Certificate',
  RESIDENT_PERMIT: 'Resident permit',
  CITIZEN_CARD: 'Citizen Card',
  ELECTORAL_ID: 'Electoral ID',
  VALIDATE_UK: 'Validate UK',
};

/**
 * Both lists start with the 18 shared names. Documents adds four more, such as RENTAL_AGREEMENT,
 * and has 22. DocumentsInfo stays at 18 but replaces three: DRIVING_LICENSE is "Driver’s license"
 * in Documents and has the note about proof of identity in DocumentsInfo. The spread must come
 * first, because a later property wins; placed last, it would bring the short labels back.
 */
const texts = {
  Documents: {
    ...accepted,
    RENTAL_AGREEMENT: 'Rental agreement',
    SERVICE_ACCEPTANCE_LETTER: 'Certification letter from a streaming service',
    PRIVATE_BILL_LETTER: 'Private assurance bill',
    PHONE_BILL: 'Phone / Phone bill',
  },
  DocumentsInfo: {
    ...accepted,
    DRIVING_LICENSE: 'Driver’s license (If not already used as proof of identity)',
    IDENTITY_CARD: 'Paper identity card (If not already used as proof of identity)',
    DIGITAL_IDENTITY_CARD: 'Digital Identity card (If not already used as proof of identity)',
  },
  UploadDocumentPage: {
    title: 'Upload a document',
    others: 'Others',
    actions: {
      uploadDocument: {
        success: 'Document successfully uploaded!',
        error: 'An error occurred while uploading your document.',
      },
    },
  },
  UploadDocumentInstructions: {
    info: 'Make sure you have one of the following documents available:',
    documentsAcceptedTitle: 'Types of accepted documents',
    documentsNotAcceptedTitle: 'Types of documents not accepted',
    verifiedYetQuestion: 'Have you verified your account yet?',
    verifiedYetDescription:
      'Our financial institution, in compliance with the European standards in force from 01/01/2020, requires verification of your residential address. Please follow the next steps of the verification procedure.',
  },
  UploadDocumentType: {
    description:
      'This is an authentication step required by our payment provider service in order for you to make your first withdrawal\n\nWhich document do you want to upload?',
    select: 'Select the type of the document:',
  },
  UploadDocumentHow: {
    title: 'Remember to upload the document correctly!',
    image: {
      0: 'Make sure that the information is clearly readable and in focus',
      1: 'Lay the document on a table, with no objects surrounding it',
      2: 'Be aware of reflections and do not tilt or bend the document',
      3: "Here's how the document should be loaded",
    },
  },
  UploadDocument: {
    frontTitle: 'Upload the front of the document',
    backTitle: 'Upload the back of the document',
    additionalFrontTitle: 'Upload the front of the additional document',
    additionalBackTitle: 'Upload the back of the additional document',
    info: "The personal data on the Mivelo account must match the one on the document you are uploading; otherwise, your bank account won't be validated.\n\nThe uploaded document must contain your address of residence.\n\nRemember to upload the color photo in JPEG or PNG format.",
    pick: 'Take or choose a photo',
    change: 'Choose another photo',
    upload: 'Upload',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  // Uses typeof, so the four extra names and the numbered image captions are part of the type as
  // well, and no second list of keys has to be maintained.
  interface Texts {
    'payout/verification/documents': typeof texts;
  }
}
