const texts = {
  spinnerAuth: 'A iniciar sessão…',
  spinnerUser: 'A carregar o teu perfil…',
};

export default texts;
