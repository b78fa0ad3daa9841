const texts = {
  title: 'Ativa o Vaultlet',
  body: 'Guarda os dados de acesso a {{name}}',
  cancel: 'Cancelar',
  back: 'Voltar',
  save: 'Guardar',
  username: 'Nome de utilizador ou email',
  password: 'Palavra-passe',
  link: 'Link do convite',
  address: 'Morada de residência',
  description: {
    title: 'O que é?',
    body: 'O Vaultlet é um cofre virtual onde guardas os dados de acesso ao serviço que partilhas. Só quem pagou a sua quota os pode ver e dizer se funcionam.',
  },
  vaultletType: {
    USERNAME_AND_PASSWORD: {
      title: 'Nome de utilizador e palavra-passe',
      description: 'Se o serviço pede nome de utilizador e palavra-passe',
    },
    ADDRESS: {
      title: 'Link do convite',
      description: 'Se podes convidar os outros com um link',
    },
  },
};

export default texts;
