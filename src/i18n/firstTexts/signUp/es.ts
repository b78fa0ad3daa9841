import logIn from '../logIn/es';
import type en from './en';

const { LoginOrSignup } = logIn;

export default {
  CityAutoCompleteField: {
    Errors: {
      state: 'Esta ciudad no está en el estado que has elegido',
    },
  },
  MissingSignupInfoPage: {
    ...LoginOrSignup.CompleteSignup,
    button: 'Continuar',
    Tos: {
      first: 'Acepto los',
      second: 'Términos de uso',
      third: 'y he leído la',
      fourth: 'Política de privacidad',
    },
    Errors: LoginOrSignup.Errors,
  },
  Regex: {
    email: 'Escribe un correo válido',
  },
} satisfies typeof en;
