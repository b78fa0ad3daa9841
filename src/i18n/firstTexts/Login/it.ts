const texts = {
  button: 'Accedi',
  emailPlaceholder: 'Email',
  facebook: 'Continua con Facebook',
  forgot: 'Password dimenticata?',
  google: 'Continua con Google',
  apple: 'Continua con Apple',
  or: 'o',
  passwordPlaceholder: 'Password',
  signup: 'Registrati',
  title: 'Bello rivederti',
  loader: 'Un momento…',
};

export default texts;
