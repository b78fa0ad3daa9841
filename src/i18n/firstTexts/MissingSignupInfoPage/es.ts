import LoginOrSignup from '../LoginOrSignup/es';

const texts = {
  ...LoginOrSignup.CompleteSignup,
  button: 'Continuar',
  Tos: {
    first: 'Acepto los',
    second: 'Términos de uso',
    third: 'y he leído la',
    fourth: 'Política de privacidad',
  },
  Errors: LoginOrSignup.Errors,
};

export default texts;
