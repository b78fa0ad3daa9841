const texts = {
  button: 'Iniciar sesión',
  emailPlaceholder: 'Correo electrónico',
  facebook: 'Continuar con Facebook',
  forgot: '¿Has olvidado tu contraseña?',
  google: 'Continuar con Google',
  apple: 'Continuar con Apple',
  or: 'o',
  passwordPlaceholder: 'Contraseña',
  signup: 'Regístrate',
  title: 'Hola de nuevo',
  loader: 'Un momento…',
};

export default texts;
