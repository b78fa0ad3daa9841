const texts = {
  VerifyEmail: {
    success: 'Email verificata!',
  },
  ForgotPassword: {
    recover: 'Ti abbiamo inviato l’email di recupero. Controlla la posta in arrivo.',
  },
  ResetPassword: {
    resend: 'Ti abbiamo inviato di nuovo l’email. Controlla la posta in arrivo.',
    reset: 'Password reimpostata!',
  },
  Touchable: {
    clipboard: 'Copiato',
  },
};

export default texts;
