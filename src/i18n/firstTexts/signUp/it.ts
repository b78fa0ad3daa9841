import type en from './en';

export default {
  CityAutoCompleteField: {
    Errors: {
      state: 'Questa città non si trova nello Stato che hai scelto',
    },
  },
  MissingSignupInfoPage: {
    title: 'Completa la registrazione',
    button: 'Continua',
  },
  Regex: {
    email: 'Inserisci un’email valida',
  },
} satisfies typeof en;
