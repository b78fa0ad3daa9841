import type en from './en';

export default {
  CityAutoCompleteField: {
    Errors: {
      state: 'Esta cidade não fica no estado que escolheste',
    },
  },
  MissingSignupInfoPage: {
    title: 'Conclui o registo',
    button: 'Continuar',
  },
  Regex: {
    email: 'Escreve um email válido',
  },
} satisfies typeof en;
