import logIn from '../logIn/pt';
import type en from './en';

const { LoginOrSignup } = logIn;

export default {
  CityAutoCompleteField: {
    Errors: {
      state: 'Esta cidade não fica no estado que escolheste',
    },
  },
  MissingSignupInfoPage: {
    ...LoginOrSignup.CompleteSignup,
    button: 'Continuar',
    Tos: {
      first: 'Aceito os',
      second: 'Termos de utilização',
      third: 'e li a',
      fourth: 'Política de privacidade',
    },
    Errors: LoginOrSignup.Errors,
  },
  Regex: {
    email: 'Escreve um email válido',
  },
} satisfies typeof en;
