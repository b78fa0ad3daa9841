const leaving =
  'Our payment institution will soon stop handling payments in your country. From then on, nobody can sign up or pay. Your active groups are suspended, and close 25 days after their last payment.';
const auto = "We'll send you the money in your wallet automatically once all your groups are closed.";
const ask = 'Once all your money can be withdrawn, ask for the transfer with the button below.';
const note = 'It may take a while until every transfer is done. Thank you for your patience.';
const title = 'Mivelo will soon no longer be available in your country';
const link = 'Click here to send a support request';
const closing = {
  title,
  description1: `${leaving}\n\n${auto}`,
  description2: note,
  button: 'OK! I got it',
  link,
};
const stop = 'Payments in your country will soon stop';

const texts = {
  AccountWallet: {
    updatedPolicy:
      'The provided document is not valid. Please upload again an identity document to be verified.',
    Error: {
      header:
        'The verification of the user and the document was not successful.\nCheck for the following error:',
      footer: 'If the reported error is not real or is persistent, contact support via the help button.',
    },
    infoBox: {
      link,
      body: {
        A: `${stop}. ${auto}`,
        B: `${stop}. You can ask for the transfer of your money once all of it can be withdrawn.`,
        J: `${stop}. ${auto}`,
        unknown: stop,
      },
    },
    'Must specify two documents of different types': 'Must specify two documents of different types.',
    'Provided identity information could not be verified':
      'Provided identity information could not be verified.',
    'The address on the document does not match the address on the account':
      'The address on the document does not match the address on the account.',
    'The dob on the document does not match the dob on the account':
      'The date of birth on the document does not match the dob on the account.',
    'The name on the document does not match the name on the account':
      'The name on the document does not match the name on the account.',
    'The document uploaded was invalid and is likely corrupted Please try uploading a new image':
      'The document uploaded was invalid and is likely corrupted. Please try uploading a new image.',
    'The document has expired': 'The document has expired.',
    'The document supplied was not readable because it was a copy of the original document':
      'The document supplied was not readable because it was a copy of the original document.',
    'The document supplied was not readable because it was grayscale Please upload a color copy instead':
      'The document supplied was not readable because it was grayscale. Please upload a color copy instead.',
    'The image supplied was not readable because it was grayscale Please upload a color copy instead':
      'The image supplied was not readable because it was grayscale. Please upload a color copy instead.',
    'Scan failed': 'Scan failed.',
    'The image supplied was identified to be fraudulent':
      'The image supplied was identified to be fraudulent.',
    'The document is cropped or incomplete': 'The document is cropped or incomplete.',
    'The document is missing the issue or expiry date': 'The document is missing the issue or expiry date.',
    'The image supplied was not a valid document': 'The image supplied was not a valid document.',
    'The image supplied was damaged or manipulated': 'The image supplied was damaged or manipulated.',
    'The document supplied was not readable because the back of the document was not provided':
      'The document supplied was not readable because the back of the document was not provided.',
    'The document supplied was not readable It may have been too blurry or not well lit':
      'The document supplied was not readable. It may have been too blurry or not well lit.',
    'The image supplied was not readable It may have been too blurry or not well lit':
      'The image supplied was not readable. It may have been too blurry or not well lit.',
    'The ID type is not supported': 'The ID type is not supported.',
    'The document supplied was not readable because the front of the document was not provided':
      'The document supplied was not readable because the front of the document was not provided.',
    'The document type is not supported': 'The document type is not supported.',
  },
  ClosedCountryNotice: {
    A: closing,
    B: { ...closing, description1: `${leaving}\n\n${ask}`, button: 'Request transfer' },
    J: closing,
  },
  ForcedPayoutNotice: {
    title: 'Warning: important notice',
    description:
      'We are reviewing your account against our Terms of Use. Until we have finished, you can only use the Wallet, verify your account and withdraw the available amount.\n\nThe shares that you received in the last 25 days are frozen. Please wait for the end of the check.',
    button: 'Ok, I understand',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'wallet/notices': typeof texts;
  }
}
