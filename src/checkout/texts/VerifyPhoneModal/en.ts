const texts = {
  title: 'RECEIVE NOTIFICATIONS',
  descriptionPhone: 'Enter your mobile number to be able to receive your notifications via SMS',
  cellphonePrefix: 'Area Code',
  cellphonePrefixPlaceholder: 'e.g. United Kingdom (+44)',
  cellphone: 'Phone number',
  cellphonePlaceholder: 'e.g. 7700900695',
  denyWhatsapp: 'I don’t want to receive WhatsApp communications about my groups on Mivelo',
  refundDescription:
    'Providing your phone number is important in order to have a direct communication channel in case of disputes about your refund.',
  buttonPhone: 'Continue',
  descriptionCode:
    'A confirmation code should arrive on your phone shortly, enter it below to complete the verification',
  cellphoneCode: 'Confirmation Code',
  cellphoneCodePlaceholder: 'e.g. 2938',
  buttonResendCode: 'Try again',
  buttonCode: 'Confirm',
  emailNotVerifiedTitle: 'Email not verified',
  emailNotVerifiedDescription:
    'In order to receive the SMS for mobile verification, you must first verify your email. Check among the received emails, or request to resend it.',
  emailNotVerifiedResendButton: 'Resend email',
  emailNotVerifiedVerifyButton: 'Try again',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    VerifyPhoneModal: typeof texts;
  }
}
