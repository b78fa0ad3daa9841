const texts = {
  VerifyIBANModal: {
    title: 'SECURITY VERIFICATION',
    descriptionCode: 'We sent a verification code to the phone number %% to verify your identity.',
    codeField: 'Enter the code',
    codePlaceholder: 'e.g. ABCDE',
    buttonResendCode: 'RESEND',
    buttonCode: 'Confirm',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'payout/iban': typeof texts;
  }
}
