const texts = {
  back: 'Voltar',
  home: 'Início',
  title: 'Admin',
};

export default texts;
