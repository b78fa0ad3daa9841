import logIn from '../logIn/it';
import type en from './en';

const { LoginOrSignup } = logIn;

export default {
  CityAutoCompleteField: {
    Errors: {
      state: 'Questa città non si trova nello Stato che hai scelto',
    },
  },
  MissingSignupInfoPage: {
    ...LoginOrSignup.CompleteSignup,
    button: 'Continua',
    Tos: {
      first: 'Accetto i',
      second: 'Termini d’uso',
      third: 'e ho letto',
      fourth: 'l’Informativa sulla privacy',
    },
    Errors: LoginOrSignup.Errors,
  },
  Regex: {
    email: 'Inserisci un’email valida',
  },
} satisfies typeof en;
