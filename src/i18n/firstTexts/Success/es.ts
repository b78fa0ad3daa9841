const texts = {
  VerifyEmail: {
    success: '¡Correo verificado!',
  },
  ForgotPassword: {
    recover: 'Te hemos enviado el correo de recuperación. Revisa tu bandeja de entrada.',
  },
  ResetPassword: {
    resend: 'Te hemos reenviado el correo. Revisa tu bandeja de entrada.',
    reset: '¡Contraseña cambiada!',
  },
  Touchable: {
    clipboard: 'Copiado',
  },
};

export default texts;
