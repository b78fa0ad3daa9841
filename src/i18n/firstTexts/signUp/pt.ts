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
    address: 'Escreve uma morada válida',
    city: 'Escreve uma cidade válida',
    default: 'O formato não é válido',
    email: 'Escreve um email válido',
    iban: 'Só pode ter letras e números',
    name: 'Não pode ter caracteres especiais',
    number: 'Tem de ser um número',
    password: 'A palavra-passe deve ter pelo menos uma minúscula, uma maiúscula e um número',
    surname: 'Não pode ter caracteres especiais',
  },
  Validation: {
    between: 'A data tem de estar entre && e &&',
    bool: 'Tens de marcar esta caixa',
    eq: 'Tem de ser igual ao campo anterior',
    incl: 'Escolhe uma das sugestões',
    max: 'Máximo de caracteres: $$',
    maxNumber: 'O valor máximo é &&',
    min: 'Mínimo de caracteres: $$',
    minNumber: 'O valor mínimo é &&',
  },
} satisfies typeof en;
