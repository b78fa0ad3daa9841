import LoginOrSignup from '../LoginOrSignup/it';

const texts = {
  ...LoginOrSignup.CompleteSignup,
  button: 'Continua',
  Tos: {
    first: 'Accetto i',
    second: 'Termini d’uso',
    third: 'e ho letto',
    fourth: 'l’Informativa sulla privacy',
  },
  Errors: LoginOrSignup.Errors,
};

export default texts;
