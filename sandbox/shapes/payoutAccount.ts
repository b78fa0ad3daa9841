import { currencyOf } from '../money/money.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Requirement } from '../seeds/payoutAccounts.ts';
import { payoutAccountOf, verificationStatusOf } from '../world/verification.ts';

/** The provider's messages by error code. Codes may also start with "verification_". */
const sentences: Record<string, string> = {
  document_duplicate_type: 'Must specify two documents of different types.',
  document_address_mismatch: 'The address on the document does not match the address on the account.',
  document_dob_mismatch: 'The dob on the document does not match the dob on the account.',
  document_name_mismatch: 'The name on the document does not match the name on the account.',
  document_corrupt:
    'The document uploaded was invalid and is likely corrupted. Please try uploading a new image.',
  document_expired: 'The document has expired.',
  document_failed_copy:
    'The document supplied was not readable because it was a copy of the original document.',
  document_failed_greyscale:
    'The document supplied was not readable because it was grayscale. Please upload a color copy instead.',
  document_failed_other: 'Scan failed.',
  document_fraudulent: 'The image supplied was identified to be fraudulent.',
  document_incomplete: 'The document is cropped or incomplete.',
  document_invalid: 'The image supplied was not a valid document.',
  document_manipulated: 'The image supplied was damaged or manipulated.',
  document_missing_back:
    'The document supplied was not readable because the back of the document was not provided.',
  document_missing_front:
    'The document supplied was not readable because the front of the document was not provided.',
  document_not_readable:
    'The document supplied was not readable. It may have been too blurry or not well lit.',
  document_country_not_supported: 'The ID type is not supported.',
  document_type_not_supported: 'The document type is not supported.',
};

function refusalOf({ detailsCode, errors }: Requirement) {
  const code = detailsCode ?? errors[0]?.code ?? '';
  const sentence = sentences[code.replace(/^verification_/, '')];
  return { code, sentence: code && (sentence ?? 'Provided identity information could not be verified.') };
}

/** Whether data was submitted, even if it was refused. */
const isUpdated = ({ status, detailsCode, errors }: Requirement): boolean =>
  ['PENDING', 'VERIFIED'].includes(status) || Boolean(detailsCode) || errors.length > 0;

/** Verification status in the older response format. */
export function financialStatus(account: Account) {
  const payoutAccount = payoutAccountOf(account);
  const { requirements, details, migrationsStatus } = payoutAccount;
  const person = refusalOf(requirements.PERSONAL_DETAILS);
  const document = refusalOf(requirements.IDENTITY_DOCUMENT);
  const additional = refusalOf(requirements.ADDITIONAL_DOCUMENT);
  return {
    providers: [migrationsStatus === 'COMPLETED' ? 'STRIPE' : 'LEMONWAY'],
    migrationsStatus,
    status: verificationStatusOf(payoutAccount).toLowerCase(),
    isAddressUpdated: Boolean(details.address),
    isDocumentUpdated: isUpdated(requirements.IDENTITY_DOCUMENT),
    isAdditionalDocumentUpdated: isUpdated(requirements.ADDITIONAL_DOCUMENT),
    details: person.sentence,
    detailsCode: person.code,
    detailsDocument: document.sentence,
    detailsCodeDocument: document.code,
    detailsAdditional: additional.sentence,
    detailsCodeAdditional: additional.code,
  };
}

export function financialAccount(account: Account) {
  const payoutAccount = payoutAccountOf(account);
  const status = verificationStatusOf(payoutAccount);
  return {
    status,
    marketCountry: account.marketCountry,
    currency: currencyOf(account),
    paymentEnabled: !payoutAccount.isOverdue || status !== 'UNVERIFIED',
    payoutEnabled: status === 'VERIFIED' && account.risk.doPayout,
    requirements: Object.entries(payoutAccount.requirements).map(([type, { verdict: _, ...one }]) => ({
      type,
      ...one,
    })),
  };
}
