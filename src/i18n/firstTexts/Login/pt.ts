const texts = {
  button: 'Iniciar sessão',
  emailPlaceholder: 'Email',
  facebook: 'Continuar com o Facebook',
  forgot: 'Esqueceste-te da palavra-passe?',
  google: 'Continuar com o Google',
  apple: 'Continuar com a Apple',
  or: 'ou',
  passwordPlaceholder: 'Palavra-passe',
  signup: 'Regista-te',
  title: 'Olá de novo',
  loader: 'Só um momento…',
};

export default texts;
