const texts = {
  VerifyEmail: {
    success: 'Email verified successfully.',
  },
  ForgotPassword: {
    recover: 'The recovery email has been sent successfully. Please check your email inbox',
  },
  ResetPassword: {
    resend: 'We sent you the email again. Check your inbox.',
    reset: 'Your password has been successfully reset!',
  },
  Touchable: {
    clipboard: 'Successfully copied to clipboard.',
  },
};

export default texts;

type Own = typeof texts;

declare module '@/i18n/Texts' {
  interface SuccessTexts extends Own {}
}
