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
    address: 'Inserisci un indirizzo valido',
    city: 'Inserisci una città valida',
    default: 'Il formato non è valido',
    email: 'Inserisci un’email valida',
    iban: 'Può contenere solo lettere e numeri',
    name: 'Non può contenere caratteri speciali',
    number: 'Deve essere un numero',
    password: 'La password deve contenere almeno una minuscola, una maiuscola e un numero',
    surname: 'Non può contenere caratteri speciali',
  },
  Validation: {
    between: 'La data deve essere compresa tra il && e il &&',
    bool: 'Devi selezionare questa casella',
    eq: 'Deve essere uguale al campo precedente',
    incl: 'Scegli uno dei suggerimenti',
    max: 'Numero massimo di caratteri: $$',
    maxNumber: 'Il valore massimo è &&',
    min: 'Numero minimo di caratteri: $$',
    minNumber: 'Il valore minimo è &&',
  },
} satisfies typeof en;
