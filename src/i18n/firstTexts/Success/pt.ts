const texts = {
  VerifyEmail: {
    success: 'Email verificado!',
  },
  ForgotPassword: {
    recover: 'Enviámos-te o email de recuperação. Vê a tua caixa de entrada.',
  },
  ResetPassword: {
    resend: 'Reenviámos-te o email. Vê a tua caixa de entrada.',
    reset: 'Palavra-passe alterada!',
  },
  Touchable: {
    clipboard: 'Copiado',
  },
};

export default texts;
