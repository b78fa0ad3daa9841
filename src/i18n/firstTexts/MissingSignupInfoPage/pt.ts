import LoginOrSignup from '../LoginOrSignup/pt';

const texts = {
  ...LoginOrSignup.CompleteSignup,
  button: 'Continuar',
  Tos: {
    first: 'Aceito os',
    second: 'Termos de utilização',
    third: 'e li a',
    fourth: 'Política de privacidade',
  },
  Errors: LoginOrSignup.Errors,
};

export default texts;
